import type { BusinessValidation } from '../api/merchantService'
import type { EarlyDeductResultInfo } from '../api/recordsService'
import { loanRequest } from '../bank/request'
import type { TicketCoupon } from '../components/LoanCouponTicket'
import type { EarlyDeduct } from './agreements'

/**
 * The endpoints of a borrowing, from the amount to the payout. Amounts are minor units, rates daily fractions, times
 * ms.
 */
// UNCONFIRMED(back-end): the paths of this file.

const QUIET = { hideErrorToast: true }

const post = <T>(url: string, data: object = {}, options?: typeof QUIET) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })

export interface BorrowableAccount {
  /** Only `false` means that the member cannot borrow on this account. */
  can?: boolean
  msg?: string
  accountType?: number
  cardNo?: string
  minLoanAmt?: number
  maxLoanAmt?: number
  productSubIdList?: number[]
}

export const canBorrowVeltoLoan = () =>
  post<{ items?: BorrowableAccount[] }>('/api/velto-service/v3/velto/canBorrowAll')

export interface CreditValidity {
  validityPeriod?: unknown
  daysUntilValidityExpiry?: number | string
  creditReevaluationAdvanceDays?: number | string
}

export interface IncreaseOffer {
  isIncreaseAmount?: boolean
  increaseAmountDto?: BusinessValidation
}

export interface SignPrompt {
  signDto?: { picture?: string; title?: string; message?: string }
}

/** UNCONFIRMED(back-end): that this reply carries the credit's validity, the offer and the prompt. */
export type BorrowConfig = BorrowableAccount & CreditValidity & IncreaseOffer & SignPrompt

export const canBorrow = (accountType: number) =>
  post<BorrowConfig>('/api/velto-service/v3/velto/canBorrow', { accountType })

export interface BorrowCoupon extends TicketCoupon {
  couponId?: string
  /** 1: days free of interest. 2: per cent off it. */
  discountType?: number
  couponDiscountInfo?: number
  /** The maximum discount. */
  nominaValue?: number
  /** The discount on the plan that has the coupon. */
  actualDiscountAmount?: number
}

export interface ScheduleRow {
  repaymentDate?: number
  /** The whole amount that is due on that day. */
  outstandingAmount?: number
  principal?: number
  principalAmount?: number
  loanAmount?: number
  interest?: number
  serviceFee?: number
}

/** One way to borrow an amount. */
export interface RepaymentPlan {
  accountType?: number
  productSubId?: number
  /** The back-end proposes this plan. */
  select?: boolean
  /** False: locked for this member. */
  available?: boolean
  recommend?: boolean
  tag?: string
  loanAmount?: number
  loanDays?: number
  /** The number of terms. `term` has the same value, for orders and contracts. */
  loanTerm?: number
  term?: number
  /** The length of one term: in days when the unit is "D", otherwise in months. */
  termSpan?: number
  termSpanUnit?: string
  repaymentDate?: number
  repaymentPlanList?: ScheduleRow[]
  outstandingAmountSum?: number
  interestSum?: number
  /** For one day. */
  interest?: number
  interestRatio?: number
  /** Before and after the repayment date. */
  originInterestRatio?: number
  penaltyRatio?: number
  /** Both are taken off the payout. */
  managementFeeSum?: number
  stampDuty?: number
  stampDutyText?: string
  reductionWay?: number
  discountType?: number
  discountRatio?: number
  discountInterestSum?: number
  coupon?: BorrowCoupon
  loanAccount?: string
  earlyDeductInfo?: EarlyDeduct[]
}

export interface PlanGroup {
  accountType?: number
  productSubId?: number
  calcRepayPlanForFCAndCouponDTOS?: RepaymentPlan[]
}

export interface PlanReply {
  repayPlanAndCouponList?: PlanGroup[]
  accountType?: number
  loanProduct?: string
  /** The loan uses a temporary limit, and needs the guarantor addendum. */
  useTempQuota?: boolean
  /** Markup. UNCONFIRMED(back-end): this field. */
  couponTip?: string
}

export interface DiscountWish {
  ifUseBorrowAllDiscount: boolean
  couponId?: string
  ifUseCoupon?: boolean
}

const WITH_COUPONS = { ifQueryCoupon: true, queryAllCoupon: true }

export interface CardLoanItem {
  loanAmount: number
  cardNo: string
}

/** Prices an amount on several accounts at once. */
export const queryVeltoLoanRepaymentPlan = (request: DiscountWish & { cardLoanItems: CardLoanItem[] }) =>
  post<PlanReply>('/api/velto-service/v4/velto/repayment-plans', { ...request, ...WITH_COUPONS })

export const queryRepaymentPlan = (request: DiscountWish & { loanAmount: number; cardNo?: string }) =>
  post<PlanReply>('/api/velto-service/v4/velto/repayment-plan', { ...request, ...WITH_COUPONS })

export interface BorrowAllDiscount {
  /** The member gets a discount for borrowing the whole limit. */
  ifMatchTag?: boolean
  discountLimit?: number
}

export const queryBorrowAllDiscountConfig = (productSubId?: number) =>
  post<BorrowAllDiscount>('/api/velto-service/v3/velto/borrowAllDiscountConfig', { productSubId }, QUIET)

export const queryBorrowCouponList = (plan: RepaymentPlan) =>
  post<BorrowCoupon[]>('/api/velto-service/mainLoan/coupon/borrowList', plan)

interface BetterLoan {
  hasBetterOption?: boolean
  savedAmount?: number
  loanDays?: number
  interestDailyRate?: number
  totalInterest?: number
  accountType?: number
  loanTerm?: number
  loanAmount?: number
}

export const queryBetterLoan = (request: {
  cardNo: string
  loanAmount: number
  accountType: number
  productSubId: number
  loanDays: number
  interestDailyRate: number
  totalFee: number
  totalInterest: number
}) => post<BetterLoan>('/api/velto-service/v3/velto/queryBetterLoan', request, QUIET)

/** The caller reports a refusal: some have a dialog. */
export const createBorrowOrder = (body: object) =>
  post<{ orderId?: string }>('/api/cfront/cashLoan/withdraw/v3', body, QUIET)

export interface NonBorrowReasons {
  showFlag?: boolean
  reasonList?: { reasonId?: number | string; reasonDesc?: string }[]
}

export const queryNonBorrowReasons = (data: { accountType?: number }) =>
  post<NonBorrowReasons>('/api/velto-service/mainLoan/nonBorrowReason/query', data, QUIET)

export const submitNonBorrowReason = (data: { accountType?: number; reasonId: number }) =>
  post<unknown>('/api/velto-service/mainLoan/nonBorrowReason/submit', data, QUIET)

/** UNCONFIRMED(back-end): the last three fields. */
export interface BorrowOrder {
  orderNo?: string
  payId?: string
  /** Of `PAY_STATUS` and `WITHDRAW_STATUS`. */
  payStatus?: number | string
  withdrawStatus?: number
  transAmount?: number
  currency?: string
  errorMsg?: string
  largeRepaymentPlan?: ScheduleRow[]
  earlyDeductResultInfo?: EarlyDeductResultInfo
}

export const queryBorrowOrder = (orderId: string) =>
  post<BorrowOrder>('/api/cfront/cashLoan/query/withdraw_order', { orderId }, QUIET)

export const queryIFirstLoan = (data: { payId: string }) =>
  post<{ ifPopUp?: boolean; ifFirstTrade?: boolean }>('/api/velto-service/mainLoan/queryIfFirstLoan', data, QUIET)
