import { loanRequest } from './bank/request'
import type { OutstandingAccount } from './cards/model'

/** The endpoints of the loan home's pop-ups, of the credit-limit centre and of the records of raised limits. */

/** A reply whose fields no screen reads yet. */
type Unread = object

// Pop-ups. Amounts are minor units.

/** What is due on the cash loan, or on the card-credit line. */
export interface RepaymentCardInfo {
  cardNo?: string
  accountType?: number
  /** 1: overdue. */
  status?: number | string
  /** Days until the due date; when overdue, days since. */
  day?: number | string | null
  /** The late fee of one day. */
  penalty?: number
  unpaidPenalty?: number
  tempQuota?: number | string
}

export interface RepaymentInfo {
  cashCardInfo?: RepaymentCardInfo | null
  veltoCardInfo?: RepaymentCardInfo | null
}

/** A reminder to repay, with what the member gains by it. */
export interface RepayPromotion {
  amountToBeRepaid?: number
  mayBeIncreaseAmount?: number
  couponDiscountAmount?: number
  overdueDays?: number
  overdueFee?: number
  /** In ms. */
  repaymentDate?: number
  outstandingAccounts?: OutstandingAccount[]
}

/** The reasons for a pop-up. Each counts only when it is exactly true. */
export type PopUpFlag =
  | 'prejyMigrateRaiseAmount'
  | 'prejyMigrateLoanTermExtension'
  | 'prejyMigrateBorrowCoupon'
  | 'calcReturnSendCoupon'
  | 'unloanInactiveUserSendCoupon'
  | 'migrateAppSendCoupon'
  | 'hasAvailableCoupon'
  | 'multiCouponSendSuccess'
  | 'cashMarketingRepayCoupon'
  | 'cashMarketingNotifyOnlyA'
  | 'cashMarketingNotifyOnlyB'
  | 'installmentLoanOpen'
  | 'cashOpen'
  | 'veltoOpen'
  | 'cashUnFrozen'
  | 'veltoUnFrozen'
  | 'quotaChange'
  | 'borrowCycleChange'

export interface LoanHomePopUps extends Partial<Record<PopUpFlag, boolean>> {
  loanProduct?: string
  repaymentInfo?: RepaymentInfo | null
  businessInfo?: {
    checkSuccessFlag?: boolean
    trafficChannel?: string
    cashCreditQuota?: number
    btnText?: string
    jumpType?: string
    jumpPath?: string
    jumpParams?: string
  }
  installmentLoanInfo?: {
    checkSuccessFlag?: boolean
    trafficChannel?: string
    creditQuota?: number
    loanAmount?: number
    interestRatio?: number | string
    maxLoanDays?: number
    term?: number
    termSpan?: number
    termSpanUnit?: string
  }
  installmentCreditIncreaseWhitelistHit?: boolean
  /** In days. UNCONFIRMED(back-end): this field and its members. */
  borrowCycleInfo?: { extendedDays?: number; termDays?: number }
  /** For an interest discount, `nominaValue` is hundredths of a percent. */
  couponDto?: { nominaValue?: number; maxReduceValue?: number }
  cashMarketingRepayCouponData?: RepayPromotion
  cashMarketingNotifyOnlyAData?: RepayPromotion
  cashMarketingNotifyOnlyBData?: RepayPromotion
  /** For `parseMultiLoanInfo`. */
  multiLoanInfo?: unknown
  raiseJobContactVerifyDto?: { raiseJobStatus?: number }
}

/** Keeps its nulls: a `day` that is null means today, one that is missing means no due date. */
export const queryPopUpsV2 = (params: { queryCoupon: boolean; queryRepaymentInfo: boolean }, hideErrorToast = false) =>
  loanRequest<LoanHomePopUps | null>({
    url: '/api/loan/api/v1/velto2023/queryPopUpsV2',
    method: 'get',
    params,
    hideErrorToast,
    keepsNulls: true,
  })

/** Tells that a pop-up has shown, so that it does not come again. */
export const readPopUps = (data: object) =>
  loanRequest({ url: '/api/loan/api/v1/velto2023/readPopUps', method: 'post', data })

/** The last change of one account's limit and rates. */
export interface QuotaLog {
  accountType?: number | string
  changeQuota?: number
  currQuota?: number
  interestRatio?: number
  preInterestRatio?: number
  serviceFeeRatio?: number
  preServiceFeeRatio?: number
  exceptSaveAmount?: number
  exceptSaveServiceFeeAmount?: number
  /** Of a temporary increase. */
  remainingDays?: number
}

export interface QuotaChangeLog {
  yaCardQuotaLogList?: QuotaLog[]
}

export const quotaDoubleIncreaseInfo = () =>
  loanRequest<QuotaChangeLog>({ url: '/api/loan/v2/log/quota/query', method: 'post', data: {} })

// Raised limits

export const financeAmountRecord = () =>
  loanRequest<Unread>({ url: '/api/loan/v1/queryUserNewestRaiseRecord', method: 'get' })

export const financeCashRecord = () =>
  loanRequest<object[]>({ url: '/api/loan/api/v1/cashLoan/queryRaiseRecord', method: 'get' })

export const financeVeltoRecord = () =>
  loanRequest<object[]>({ url: '/api/cfront/yacard/queryRaiseRecord', method: 'get' })

const post = <T = Unread>(url: string, data?: object) => loanRequest<T>({ url, method: 'post', data })

export const financeIncreaseInfo = () => post('/api/loan/v1/credit-limit-management')

export const financeIncreaseTask = (data: object) =>
  post('/api/velto-service/api/cfront/yacard/query/raiseMissionV2', data)

// The credit-limit centre

export const queryCreditLimitCenterHome = (data: object) =>
  post('/api/scene-lending-product/creditLimitCenter/home', data)

export const queryCreditLimitCenterBankList = () =>
  post<object[]>('/api/scene-lending-product/creditLimitCenter/bankList')

export interface CreditEnhancement {
  accountType: string
  materialType: string | number
  /** One of the three, by the material. */
  fileUrls?: string[]
  selectedBankCode?: string
  contacts?: object[]
}

export const queryCreditLimitCenterApply = (data: CreditEnhancement) =>
  post<{ flowId?: string }>('/api/scene-lending-product/creditLimitCenter/creditEnhancement/apply', data)

export const queryCreditLimitApplyStatus = (data: object) =>
  post('/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryApplyStatus', data)

export const queryRaiseSuccessAmountPopup = (data: object) =>
  post('/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryRaiseSuccessAmountPopup', data)

export const queryCreditLimitCenterHistory = (data: { accountType: number | string }) =>
  post<object[]>('/api/scene-lending-product/creditLimitCenter/creditLimitAdjustmentLog/queryRaiseRecord', data)

export const queryCreditLimitCenterOcrApplyDetail = (data: { flowId: string }) =>
  post('/api/scene-lending-product/creditLimitCenter/ocrApply/detail', data)

export interface PersonalInfoDetail {
  workAddress?: unknown
  businessAddress?: unknown
  homeAddress?: unknown
  incomeProofImages?: string[]
  cacImages?: string[]
  workStatus?: string | number
  maritalStatus?: string | number
  incomeRange?: string | number
}

export const queryCreditLimitCenterPersonalInfoDetail = (data: { flowId: string }) =>
  post<PersonalInfoDetail>('/api/scene-lending-product/creditLimitCenter/personalInfo/detail', data)

export { convertPrivateLink } from 'app/components/photos/service'
