import { numbersIn } from 'app/request'
import { is_obj } from 'app/utils'
import { businessLoanRequest } from '../bank/request'
import { get, post, QUIET } from './merchantRequest'

/** The endpoints of a business loan that all loans use. `businessLoan/api` has the others, and re-exports these. */

interface BusinessRouteRequest {
  product: string
  channelEnum: string
}

/** The page reports a refusal. */
export const preVerifyRequest = (
  data?: BusinessRouteRequest & { applicationLatitude?: number | string; applicationLongitude?: number | string },
) =>
  businessLoanRequest<object>({
    url: '/api/business-bff-product/merchant/loan/route/preCheck',
    method: 'post',
    data,
    ...QUIET,
  })

export type RouteDetailHeader = Partial<Record<'icon' | 'headerPic' | 'title' | 'subTitle', string>>

export interface RouteDetailBottom {
  title?: string
  /** Rich texts. */
  subTitle?: string
  bottomText?: string
  buttonText?: string
  /** True or 1. */
  showButton?: boolean | number
  jumpUrl?: string
}

/** A step of the review. */
export interface ProcessingNode {
  title?: string
  subTitle?: string
  /** 2 finished, 1 in progress, any other value not started. */
  status?: number
  nodeOrder?: number
}

export interface ApprovedNode {
  /** As text, ready to display. */
  amount?: string
  sheetNodeList?: Partial<
    Record<'item' | 'label' | 'title' | 'name' | 'before' | 'oldValue' | 'now' | 'newValue', string | number>
  >[]
}

interface RouteDetailNodes {
  processingNodeList?: ProcessingNode[]
  approvedNode?: ApprovedNode
  rejectNode?: { subTitle?: { msg?: string }[]; remark?: string }
}

/** The status of a business-loan application. The nodes of `midSection` take precedence over the record's own. */
export interface LoanRouteDetail extends RouteDetailNodes {
  applyId?: string
  riskResultReceived?: boolean
  /** 1 approved, 2 and 5 rejected, 3 returned. */
  checkStatus?: number
  bankName?: string
  bankAccount?: string
  /** The host link that closes the page. */
  exitUrl?: string
  headerSection?: RouteDetailHeader
  midSection?: RouteDetailNodes
  bottomSection?: RouteDetailBottom
  /** Takes precedence over the `bottomText` of `bottomSection`. */
  bottomText?: string
}

export const queryLoanRouteDetail = (
  data: BusinessRouteRequest & { applyId: string; showButton: boolean },
  options?: { hideErrorToast?: boolean },
) =>
  businessLoanRequest<LoanRouteDetail>({
    url: '/api/business-bff-product/merchant/loan/route/detail',
    method: 'post',
    data,
    alwaysSettles: true,
    ...options,
  })

export interface BusinessApplicationRecord {
  applyId?: string | number
  /** 1 is approved, 2 and 5 have failed. */
  applyStatus?: number | string
  /** In seconds or in ms. */
  applyCreateTime?: number | string
  /** As text, ready to display. */
  raiseCreditLimit?: string
}

/** One page of the merchant's applications. */
export const queryLoanRoutePage = (
  data: BusinessRouteRequest & { pageNum: number; pageSize: number; start?: number; end?: number },
) =>
  businessLoanRequest<{ list?: BusinessApplicationRecord[]; totalPage?: number; curPage?: number }>({
    url: '/api/business-bff-product/merchant/loan/route/page',
    method: 'post',
    data,
    ...QUIET,
  })

export const requestLoanCreditHome = <Home = object>() =>
  businessLoanRequest<Home>({
    url: '/api/business-bff-product/merchant/loan/credit/home',
    method: 'get',
    alwaysSettles: true,
  }).then(numbersIn(field => field === 'businessLoanStatus'))

// UNCONFIRMED(back-end): the methods of all below, and all paths but that of `querySysConfig`.

/** A state, one of its local government areas, or an area within one of those. */
export interface AreaNode {
  areaCode: string
  areaName: string
  children?: AreaNode[]
}

export const queryAllByCountry = (params?: object) =>
  get<AreaNode[]>('/api/business-bff-product/merchant/platform/area/queryAllByCountry', params, QUIET)

/** A setting that operations store as JSON text. */
const querySysConfig = (query: { system: string; group: string }) =>
  post<{ keyValueJson?: string; tipsUrl?: string }>(
    '/api/velto-service/api/v1/velto/querySysConfigTemplate',
    query,
    QUIET,
  )

/** The texts and pictures of the result page, under the group "NG_KOVALO_BUSINESS_LOAN_RESULT_CONFIG". */
export const queryApplicationResultDetail = querySysConfig

/** The banks whose statements are accepted. `tipsUrl`, followed by a bank's name, is the address of its help page. */
// UNCONFIRMED(back-end): the group.
export const queryPdfBankList = () => querySysConfig({ system: 'VELTO', group: 'NG_KOVALO_BUSINESS_LOAN_PDF_BANKS' })

interface GuarantorAgreement {
  // UNCONFIRMED(back-end): this field.
  agreementId?: string
  /** Takes precedence over `agreementUrl`. */
  templateUrl?: string
  agreementUrl?: string
  templateParams?: Record<string, unknown>
}

export const issueGuarantorAgreement = (query: { sceneType: number }) =>
  post<GuarantorAgreement>('/api/business-bff-product/merchant/loan/guarantor/agreement/issue', query)

/** `agreementUrl` is the private address of the signed page. */
export const submitGuarantorAgreementReport = (body: { sceneType: number; agreementUrl: string }) =>
  post<unknown>('/api/business-bff-product/merchant/loan/guarantor/agreement/report', body)

/** What a merchant was doing when they are asked why they leave, or are reminded of something. */
// UNCONFIRMED(back-end): the values.
export const BizType = { MERCHANT_LOAN: 'MERCHANT_LOAN', CREDIT: 'CREDIT', INCREASE_AMOUNT: 'INCREASE_AMOUNT' } as const
export type BizType = keyof typeof BizType

/** From a page's scenario, in upper or lower case. */
export function bizTypeOf(scenario?: string | null): BizType {
  const word = scenario?.toUpperCase() ?? ''
  if (['APPLYFORCREDIT', 'CREDIT_APPROVAL', 'CREDIT'].includes(word)) return BizType.CREDIT
  if (['INCREASEAMOUNT', 'INCREASE_AMOUNT', 'INCREASE'].includes(word)) return BizType.INCREASE_AMOUNT
  return BizType.MERCHANT_LOAN
}

export interface KBLReason {
  /** With type 4, `reason` is in the merchant's own words. */
  type?: number
  reason?: string
}

export const queryKBLReasonList = (query: { bizType: BizType }) =>
  post<KBLReason[]>('/api/business-bff-product/merchant/loan/reason/list', query)

/** Saved only when `data` is true. */
export const saveReasonForKBL = (body: { bizType: BizType; reasonList: KBLReason[] }) =>
  post<boolean>('/api/business-bff-product/merchant/loan/reason/save', body)

export type BusinessValidation = Partial<
  Record<'title' | 'message' | 'picture' | `${'jump' | 'ignore'}Btn${'Text' | 'IosLink' | 'AndroidLink'}`, string>
>

/** A reminder is due when the reply has both fields. */
export const queryRemainUserInfoForBusinessLoan = (query: { bizType: BizType }) =>
  post<{ need?: boolean; businessValidation?: BusinessValidation }>(
    '/api/business-bff-product/merchant/loan/remainUserInfo',
    query,
    QUIET,
  )

/** A reminder for a merchant who is about to leave. */
export interface RemainUserInfo {
  need?: boolean
  businessValidation?: BusinessValidation
  scenario?: string
}

/** Returns undefined when no reminder is due, and when the request fails. */
export async function queryDueRemainUserInfo(bizType: BizType): Promise<RemainUserInfo | undefined> {
  const reply = await queryRemainUserInfoForBusinessLoan({ bizType }).catch(() => undefined)
  const info = reply?.data ?? (reply as RemainUserInfo | undefined)
  return info?.need && is_obj(info.businessValidation, true) ? info : undefined
}
