import { is_obj } from 'app/utils'
import { isNonBlank } from '../shared/texts'

/** One answer from a dictionary: the item's code, and the name that is shown. */
export interface OptionValue {
  code: number
  value: string
}

export const emptyOption = (): OptionValue => ({ code: 0, value: '' })

/** `areaName` and `areaCode` hold the Local Government Area, `lgaName` and `lgaCode` the area within it. */
export const INITIAL_ADDRESS_DATA = {
  stateName: '',
  stateCode: '',
  lgaName: '',
  lgaCode: '',
  areaName: '',
  areaCode: '',
  addressDetail: '',
}

export type Address = typeof INITIAL_ADDRESS_DATA

export const ADDRESS_KEYS = Object.keys(INITIAL_ADDRESS_DATA) as (keyof Address)[]

export const createBusinessInfo = () => ({
  businessName: '',
  businessTypeName: '',
  businessTypeCode: '',
  businessCategoryCode: '',
  businessCategoryName: '',
  businessSubCategoryCode: '',
  businessSubCategoryName: '',
  ...INITIAL_ADDRESS_DATA,
  firstName: '',
  lastName: '',
  mobileNum: '',
  /** As the merchant typed it, or as the back-end stores it: starting with "0234". */
  whatsapp: '',
  businessPremiseCode: '',
  businessPremiseName: '',
  businessOwnership: emptyOption(),
  yearOfBusinessStarted: '',
  /** The size of the store. */
  businessArea: emptyOption(),
  /** Replaced by the yearly revenue: these two are sent empty. */
  categoryOfBusinessByAnnualTurnoverCode: '',
  categoryOfBusinessByAnnualTurnoverName: '',
  /** Naira with commas. Sent in kobo, as `annualTurnover1`. */
  annualTurnover: '',
  employmentCategoryName: '',
  employmentCategoryCode: '',
  businessAddressPhoto: '',
  statementProof: '',
  cacCertificatePhoto: '',
  cacStatusReportPhoto: '',
  isChainStore: emptyOption(),
  chainStoreNumber: emptyOption(),
  /** "Yes": the merchant has POS machines other than Kovalo's. */
  isQbPos: emptyOption(),
  posName: [] as OptionValue[],
  otherPosName: '',
})

export const initialBusinessInfo: Readonly<BusinessInfoFields> = createBusinessInfo()

export type BusinessInfoFields = ReturnType<typeof createBusinessInfo>

/** The record, or a part of it. Any field may be missing after a load. Other fields of a reply are kept. */
export type BusinessInfo = Partial<BusinessInfoFields> & Record<string, unknown>

export type OnDataChange = (changes: BusinessInfo) => void

export const isFilledOption = (option: unknown): option is OptionValue => is_obj(option) && isNonBlank(option.value)

/** `hasNoAreas`: the Local Government Area has none to choose. */
export const isAddressComplete = (fields: BusinessInfo, hasNoAreas = false) =>
  ADDRESS_KEYS.every(key => isNonBlank(`${fields[key] ?? ''}`) || (hasNoAreas && key.startsWith('lga')))

/** The subset of the keys that the record has. */
export const pick = (record: BusinessInfo, keys: readonly string[]): BusinessInfo =>
  Object.fromEntries(keys.filter(key => record[key] !== undefined).map(key => [key, record[key]]))

export interface ContactOnlyParams {
  displayMode?: string
  isStep2Only?: unknown
  STEP2_ONLY?: unknown
}

/** Whether the page only shows the contact step. */
export const isContactOnly = (params?: ContactOnlyParams) =>
  !!params?.isStep2Only || !!params?.STEP2_ONLY || params?.displayMode === 'STEP2_ONLY'
