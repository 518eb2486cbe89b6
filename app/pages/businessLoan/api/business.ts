import { get, post, QUIET } from 'app/pages/loan/api/merchantRequest'
import { isVerdict, type ResponseEnvelope } from 'app/request'

// UNCONFIRMED(back-end): the paths of this file but those of `queryBusinessInformation`,
// `saveOrUpdateBusinessInformation` and `queryCommonDict`, and every method but that of `queryCommonDict`.

/** A merchant's business information: mostly texts, by field name. */
export type BusinessInformation = Record<string, unknown>

export const queryBusinessInformation = <Information = BusinessInformation>(
  query?: { source?: string },
  options?: { hideErrorToast: boolean },
) => post<Information>('/api/velto-service/cfront/user/info/queryBusinessInfo', query, options)

/** If `data` is false, nothing was saved. */
export const saveOrUpdateBusinessInformation = (record: object) =>
  post<unknown>('/api/velto-service/cfront/user/info/saveOrUpdateBusinessInfo', record, QUIET)

/** Resolves for a refused name too, without a toast. A rejection means that the name could not be checked. */
export const checkBusinessName = (query: { content: string }) =>
  post<unknown>('/api/business-bff-product/merchant/platform/checkBusinessName', query, QUIET).catch(
    (error: unknown) => (isVerdict(error) ? (error as ResponseEnvelope) : Promise.reject(error)),
  )

/** The dictionaries of `getBusinessDict`. */
export enum DictType {
  BusinessType = 1,
  BusinessPremise = 2,
  CateGoryOfBusinessByAnnualTurnover = 3,
  EmploymentCateGory = 4,
  BusinessCateGory = 5,
}

export interface DictEntry {
  code?: string
  name?: string
  /** Some dictionaries have these two instead of `code` and `name`. */
  dictCode?: string
  dictName?: string
  /** The sub-categories of a business category. */
  // UNCONFIRMED(back-end): that they come in this field.
  children?: DictEntry[]
  /** "input": the merchant describes this category in their own words. */
  type?: string
  disabled?: boolean
}

export const getBusinessDict = (dictType: DictType) =>
  get<DictEntry[]>('/api/business-bff-product/merchant/platform/businessDict', { dictType })

/** The dictionaries of `queryCommonDict`. */
// UNCONFIRMED(back-end): the values.
export const DICT_FIELD_NAMES = {
  BUSINESS_OWNERSHIP: 'business_ownership',
  IS_CHAIN_STORE: 'is_chain_store',
  CHAIN_STORE_NUMBER: 'chain_store_number',
  IS_QB_POS: 'is_qb_pos',
  POS_NAME: 'pos_name',
  BUSINESS_AREA: 'business_area',
} as const

export interface CommonDictItem {
  code: string
  name: string
  /** The dictionary's name; the typo is the back-end's. */
  filedName?: string
  icon?: string
}

/** Use the list only if `status` is true, which may come as 1 or as a text. */
export const queryCommonDict = (
  type?: string | number,
  fieldNames?: readonly string[],
  searchTerm?: string,
): Promise<ResponseEnvelope<CommonDictItem[]> & { status?: unknown }> =>
  get<CommonDictItem[]>(
    '/api/business-bff-product/merchant/platform/commonDict/query',
    {
      ...(type != null && { type }),
      ...(fieldNames?.length && { fieldNames: fieldNames.join(',') }),
      ...(searchTerm?.trim() && { searchTerm: searchTerm.trim() }),
    },
    QUIET,
  )

/** If `data` has a value, the photo of the premises is accepted. */
export const merchantDoorOcr = (query: { fileName: string[]; isCacOnBoarding: boolean }) =>
  post<unknown>('/api/business-bff-product/merchant/loan/ocr/merchantDoor', query, QUIET)

export interface CacProof {
  cacProof: string
  scene: number
  applyId?: string
}

/** `ocrIsSuccess`: the photo could be read. `authIsSuccess`: the certificate is real. */
export const cacProofAuthenticate = (query: CacProof) =>
  post<{ ocrIsSuccess?: boolean; authIsSuccess?: boolean }>(
    '/api/business-bff-product/merchant/loan/cacProofAuthenticate',
    query,
    QUIET,
  )

export interface PdfProof {
  applyId?: string
  pdfUrlList: string[]
  bankCode?: string
}

export const pdfProofAuthenticate = (query: PdfProof) =>
  post<unknown>('/api/business-bff-product/merchant/loan/pdfProofAuthenticate', query, QUIET)

export const querySameBankWithinMonthTip = (query: { bankCode: string; bankName: string }) =>
  post<{ sameBankWithinMonthTip?: string }>(
    '/api/business-bff-product/merchant/loan/sameBankWithinMonthTip',
    query,
    QUIET,
  )
