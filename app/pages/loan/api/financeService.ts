import { listWith, type ResponseEnvelope } from 'app/request'
import { loanRequest } from '../bank/request'
import type { OutstandingAccount } from '../shared/homeModel'
import type { CreditChange } from './recordsService'

/** The endpoints of the loan home's pop-ups, of the credit-limit centre and of the records of raised limits. */

// Pop-ups. Amounts are minor units.

/** The debt on the cash loan, or on the card-credit line. */
export interface RepaymentCardInfo {
  cardNo?: string
  accountType?: number
  /** 1: overdue. */
  status?: number | string
  /** Days until the due date, or since it when overdue. */
  day?: number | string | null
  /** The late fee of one day. */
  penalty?: number
  unpaidPenalty?: number
  tempQuota?: number
}

export interface RepaymentInfo {
  cashCardInfo?: RepaymentCardInfo | null
  veltoCardInfo?: RepaymentCardInfo | null
}

/** A reminder to repay, with the benefit for the member. */
interface RepayPromotion {
  amountToBeRepaid?: number
  mayBeIncreaseAmount?: number
  couponDiscountAmount?: number
  overdueDays?: number
  overdueFee?: number
  /** In ms. */
  repaymentDate?: number
  outstandingAccounts?: OutstandingAccount[]
}

/** The reasons for a pop-up. Only an exact `true` counts. */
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

export interface ContactVerifyJob {
  /** 2: it has ended with a result to show. 3: the contacts could not be verified. */
  raiseJobStatus?: number
  /** The increase. UNCONFIRMED(back-end): this field. */
  creditQuota?: number | null
}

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
    // UNCONFIRMED(back-end): a fraction, as the result of a repayment reads it, or a percentage. The home's alerts read both.
    interestRatio?: number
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
  raiseJobContactVerifyDto?: ContactVerifyJob | null
}

/** Keeps its nulls: a `day` that is null means today, a missing one means no due date. */
export const queryPopUpsV2 = (params: { queryCoupon: boolean; queryRepaymentInfo: boolean }, hideErrorToast = false) =>
  loanRequest<LoanHomePopUps | null>({
    url: '/api/loan/api/v1/velto2023/queryPopUpsV2',
    method: 'get',
    params,
    hideErrorToast,
    keepsNulls: true,
  })

/** Marks a pop-up as shown, so that it does not come again. */
export const readPopUps = (data: object) =>
  loanRequest({ url: '/api/loan/api/v1/velto2023/readPopUps', method: 'post', data })

/** The last change of one account's limit and rates. */
export interface QuotaLog {
  /** A code, or a name. */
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

const records = (url: string) => loanRequest<CreditChange[]>({ url, method: 'get', alwaysSettles: true })

export const financeCashRecord = () => records('/api/loan/api/v1/cashLoan/queryRaiseRecord')

export const financeVeltoRecord = () => records('/api/cfront/yacard/queryRaiseRecord')

const post = <T>(url: string, data?: object, hideErrorToast = false) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, hideErrorToast })

/** For a list of tasks under an unknown name: puts the one in which an entry has this field under `name`. */
const findTasks =
  <Data extends object>(name: keyof Data, field: string) =>
  ({ data, ...reply }: ResponseEnvelope<Data>): ResponseEnvelope<Data> => ({
    ...reply,
    data: data && { ...data, [name]: listWith<Record<string, unknown>>(data, field) ?? data[name] },
  })

// UNCONFIRMED(back-end): the fields of this reply.
export const financeIncreaseInfo = () =>
  post<{ cashQuota?: number; veltoQuota?: number }>('/api/loan/v1/credit-limit-management')

export interface LoanAmountTask {
  type?: number
  title?: string
  iconUrl?: string
  /** 0 not started, 5 being verified, 10 done. */
  jobStatus?: number
  /** What the task has changed; it may be negative. */
  creditQuota?: number
  canClick?: boolean
  complete?: boolean
  /** Why it cannot be started now. */
  errorText?: string
}

// UNCONFIRMED(back-end): the body, and the name of `missionList`.
export const financeIncreaseTask = (data: object) =>
  post<{ missionList?: LoanAmountTask[] }>('/api/velto-service/api/cfront/yacard/query/raiseMissionV2', data).then(
    findTasks('missionList', 'jobStatus'),
  )

// The credit-limit centre

/** One task. */
export interface CreditLimitCenterMaterial {
  /** A `CreditLimitCenterMaterialType`. */
  code?: string
  name?: string
  tag?: string
  desc?: string
  buttonName?: string
  /** A `CreditLimitCenterApplySimpleStatus`. */
  applySimpleStatus?: string
  flowId?: string
  /** The promised increase, as text. */
  quotaBoost?: string
}

// UNCONFIRMED(back-end): the body and the fields of this reply.
export const queryCreditLimitCenterHome = (data: { accountType?: number }) =>
  post<{ creditLimit?: number; maxCreditLimit?: number; materialList?: CreditLimitCenterMaterial[] }>(
    '/api/scene-lending-product/creditLimitCenter/home',
    data,
  ).then(findTasks('materialList', 'applySimpleStatus'))

export interface CreditLimitCenterBank {
  bankCode?: string
  bankName?: string
  iconUrl?: string
  iconUrlDark?: string
  /** How to get a statement from this bank. */
  content?: string
}

export const queryCreditLimitCenterBankList = () =>
  post<CreditLimitCenterBank[]>('/api/scene-lending-product/creditLimitCenter/bankList')

export interface CreditLimitApplyRequest {
  accountType: string
  materialType: string
  /** The other fields depend on the material. */
  fileUrls?: string[]
  selectedBankCode?: string
  contacts?: object[]
  personalInfo?: object
}

export const queryCreditLimitCenterApply = (data: CreditLimitApplyRequest) =>
  post<{ flowId?: string }>('/api/scene-lending-product/creditLimitCenter/creditEnhancement/apply', data)

export interface CreditLimitReviewResult {
  applySimpleStatus?: string
  title?: string
  description?: string
  /** Other tasks that the member can do. */
  guideMaterialList?: CreditLimitCenterMaterial[]
}

// UNCONFIRMED(back-end): the body, and that the reply is the review result.
/** Polled, so the page reports a failure. */
export const queryCreditLimitApplyStatus = (data: { accountType?: number; flowId?: string }) =>
  post<CreditLimitReviewResult>(
    '/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryApplyStatus',
    data,
    true,
  )

// UNCONFIRMED(back-end): the body, `limitAmount`, and that an increase is told only once.
export const queryRaiseSuccessAmountPopup = (data: { accountType?: number }) =>
  post<{ limitAmount?: number }>(
    '/api/scene-lending-product/creditLimitCenter/creditEnhancement/queryRaiseSuccessAmountPopup',
    data,
  )

export interface CreditLimitRaiseRecord extends CreditChange {
  /** 2: an automatic increase. */
  raiseCategory?: number
  title?: string
}

export const queryCreditLimitCenterHistory = (data: { accountType?: number }) =>
  post<CreditLimitRaiseRecord[]>(
    '/api/scene-lending-product/creditLimitCenter/creditLimitAdjustmentLog/queryRaiseRecord',
    data,
  )

/** An application with documents. Times are ms. */
export interface CreditLimitOcrApplyDetail
  extends Pick<CreditLimitCenterMaterial, 'code' | 'applySimpleStatus' | 'buttonName'> {
  failReason?: string
  accountType?: number
  gmtCreated?: number
  fileUrls?: string[]
  resubmitAllowed?: boolean
  resubmitAvailableTime?: number
}

export const queryCreditLimitCenterOcrApplyDetail = (data: { flowId: string }) =>
  post<CreditLimitOcrApplyDetail>('/api/scene-lending-product/creditLimitCenter/ocrApply/detail', data)

export interface PersonalInfoDetail {
  workStatus?: string
  maritalStatus?: string
  incomeRange?: string
  incomeType?: string
  companyName?: string
  /** The rest are JSON texts. */
  workAddress?: string
  businessAddress?: string
  homeAddress?: string
  incomeProofImages?: string
  cacImages?: string
}

export const queryCreditLimitCenterPersonalInfoDetail = (data: { flowId: string }) =>
  post<PersonalInfoDetail>('/api/scene-lending-product/creditLimitCenter/personalInfo/detail', data)

export { convertPrivateLink } from 'app/components/photos/service'
