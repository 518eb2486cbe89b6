import { get, post, QUIET } from 'app/pages/loan/api/merchantRequest'

// UNCONFIRMED(back-end): the methods of this file, its paths but `QUERY_COMMON_CONFIG`, and the fields of
// `HeaderSection` and `FaqSection`.

/** The merchant's application, as the landings receive it. */
export interface ApplyInfo {
  applyId?: string
  /** A `BusinessLoanApplyStatus`. */
  businessLoanStatus?: number
  /** True when missing. */
  buttonCanClick?: boolean
  buttonText?: string
  showAgreement?: boolean
  /** Days until a merchant who was declined may apply again. */
  remainingDate?: number
}

export interface HeaderSection {
  icon?: string
  title?: string
  subTitle?: string
  /** As text, ready to display: "₦5,000,000". */
  totalCreditLimit?: string
}

/** One term of the offer: its name, its value, and a word above the value. */
export interface PrivilegeCell {
  title?: string
  subTitle?: string
  upText?: string
}

export interface MidSectionV2 {
  /** A warning above the terms. */
  tips?: string
  descList?: { title?: string; value?: string; desc?: string }[]
  buttonList?: unknown[]
}

export interface FeatureItem {
  title?: string
  subTitle?: string
  icon?: string
  iconDark?: string
}

export interface ProcessingSection extends FeatureItem {
  nodeOrder?: number
  status?: number
}

export interface AntiFraud {
  display?: boolean
  bodyContents?: string[]
  bottomContent?: string
}

export interface LandingPageData {
  headerSection?: HeaderSection
  midSection?: PrivilegeCell[]
  midSectionV2?: MidSectionV2
  bottomSection?: FeatureItem[]
  processingSections?: ProcessingSection[]
  supportContent?: string
  applyInfo?: ApplyInfo
  antiFraud?: AntiFraud
}

/** `userId` may be the host's whole record of the user, so it is sent in the body, never in a URL. */
export const queryPreCreditLandingPageRouteType = (query: { userId: string; systemType: 'android' }) =>
  post<{ routeType?: number }>('/api/business-bff-product/merchant/loan/preCredit/landingPageRouteType', query, QUIET)

export const queryPreCreditHome = <Home = LandingPageData>() =>
  get<Home>('/api/business-bff-product/merchant/loan/preCredit/home')

export const queryProgressPageInfo = (options?: { hideErrorToast: boolean }) =>
  get<LandingPageData>('/api/business-bff-product/merchant/loan/queryProgressPageInfo', undefined, options)

export interface PendingApplyPageInfo {
  headerSection?: HeaderSection
  processingSections?: ProcessingSection[]
  bottomSection?: { title?: string; subTitle?: string; bottomText?: string }
}

export const queryPendingApplyPageInfo = (query: { applyId: string }) =>
  post<PendingApplyPageInfo>('/api/business-bff-product/merchant/loan/queryPendingApplyPageInfo', query)

export interface RejectionReason {
  secondReasonCode?: string
  secondReasonDesc?: string
  remark?: string
}

export interface AuditResult {
  ngReturnResultDetailList?: RejectionReason[]
  remark?: string
}

export const queryAuditResult = (query: { applyId: string }) =>
  post<AuditResult>('/api/business-bff-product/merchant/loan/queryAuditResult', query)

export interface VersionControlParams {
  channelEnum: string
  /** The page's release tag. */
  version: string
}

export const queryBusinessLoanVersionControl = (query: VersionControlParams) =>
  post<{ isGray?: boolean }>('/api/business-bff-product/merchant/loan/versionControl', query, QUIET)

export interface FaqSection {
  question?: string
  answer?: string
}

export const queryBusinessLoanFaq = () =>
  get<{ faqSections?: FaqSection[] }>('/api/business-bff-product/merchant/loan/queryFaq', undefined, QUIET)

export const API_ENDPOINTS = { QUERY_COMMON_CONFIG: '/api/merchant/micro/loan/queryCommonConfig' } as const

export const queryCommonConfig = () => get<unknown>(API_ENDPOINTS.QUERY_COMMON_CONFIG, undefined, QUIET)
