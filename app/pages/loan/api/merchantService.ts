import { is_obj } from 'app/utils'
import { businessLoanRequest } from '../bank/request'
import { get, post, QUIET } from './merchantRequest'

/** The endpoints of a business loan that belong to all loans. `businessLoan/api` has the rest, and hands these on. */

interface BusinessRouteRequest {
  product: string
  channelEnum: string
}

/** The page tells of a refusal. */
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
  /** 2 finished, 1 under way, anything else still ahead. */
  status?: number
  nodeOrder?: number
}

export interface ApprovedNode {
  /** Written out for display. */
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

/** Where a business-loan application stands. A node of `midSection` comes before the record's own. */
export interface LoanRouteDetail extends RouteDetailNodes {
  applyId?: string
  riskResultReceived?: boolean
  /** 1 approved, 2 and 5 rejected, 3 returned. */
  checkStatus?: number
  bankName?: string
  bankAccount?: string
  /** The host link to leave for. */
  exitUrl?: string
  headerSection?: RouteDetailHeader
  midSection?: RouteDetailNodes
  bottomSection?: RouteDetailBottom
  /** Comes before that of `bottomSection`. */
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
  /** Written out for display. */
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
  })

// UNCONFIRMED(back-end): the methods and paths of all below but those of `querySysConfig`.

/** A state, one of its local government areas, or an area of that. */
export interface AreaNode {
  areaCode: string
  areaName: string
  children?: AreaNode[]
}

export const queryAllByCountry = (params?: object) =>
  get<AreaNode[]>('/api/business-bff-product/merchant/platform/area/queryAllByCountry', params, QUIET)

/** A setting that operations keep as JSON text. */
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
  /** Comes before `agreementUrl`. */
  templateUrl?: string
  agreementUrl?: string
  templateParams?: Record<string, unknown>
}

export const issueGuarantorAgreement = (query: { sceneType: number }) =>
  post<GuarantorAgreement>('/api/business-bff-product/merchant/loan/guarantor/agreement/issue', query)

/** `agreementUrl` is the private address of the signed page. */
export const submitGuarantorAgreementReport = (body: { sceneType: number; agreementUrl: string }) =>
  post<unknown>('/api/business-bff-product/merchant/loan/guarantor/agreement/report', body)

/** What a merchant was about when they are asked why they leave, or reminded of something. */
// UNCONFIRMED(back-end): the values.
export const BizType = { MERCHANT_LOAN: 'MERCHANT_LOAN', CREDIT: 'CREDIT', INCREASE_AMOUNT: 'INCREASE_AMOUNT' } as const
export type BizType = keyof typeof BizType

/** From a page's scenario word, in any case. */
export function bizTypeOf(scenario?: string | null): BizType {
  const word = scenario?.toUpperCase() ?? ''
  if (['APPLYFORCREDIT', 'CREDIT_APPROVAL', 'CREDIT'].includes(word)) return BizType.CREDIT
  if (['INCREASEAMOUNT', 'INCREASE_AMOUNT', 'INCREASE'].includes(word)) return BizType.INCREASE_AMOUNT
  return BizType.MERCHANT_LOAN
}

export interface KBLReason {
  /** 4 takes the merchant's own words as its `reason`. */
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

/** What the back-end has to say to a merchant who is about to leave. */
export interface RemainUserInfo {
  need?: boolean
  businessValidation?: BusinessValidation
  scenario?: string
}

/** Nothing when no reminder is due, or when that cannot be told. */
export async function queryDueRemainUserInfo(bizType: BizType): Promise<RemainUserInfo | undefined> {
  const reply = await queryRemainUserInfoForBusinessLoan({ bizType }).catch(() => undefined)
  const info = reply?.data ?? (reply as RemainUserInfo | undefined)
  return info?.need && is_obj(info.businessValidation, true) ? info : undefined
}
