import { type AboutDebt, loanRequest, QUIET } from '../bank/request'
import type { TicketCoupon } from '../components/LoanCouponTicket'
import type { FullExemptionParams } from '../waiver'

// Amounts are minor units, times ms.
// UNCONFIRMED(back-end): the paths of this file but that of `queryRepaymentHistory`.

/** Financed phones have their own system. The account type in `about` selects it, for every request about a debt. */
export const post = <T>(url: string, data: object, about: AboutDebt) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...about })

export type Debts = Partial<Record<`unpaid${'Principal' | 'Interest' | 'ServiceFee' | 'Penalty'}`, number>>

export interface RepaymentCoupon extends TicketCoupon {
  consumeAmt?: number
  couponDesc?: string
}

export interface StampDuty {
  promptText?: string
  /** Both ends count from 1, and both belong to the range. */
  highlightRanges?: { startIndex?: number; endIndex?: number }[]
}

/** The debt on one loan: `unpaid…` for the current period, `totalUnpaid…` for all of it. */
export interface RepayData extends Debts {
  accountType?: number
  loanNo?: string
  cardNo?: string
  // UNCONFIRMED(back-end): that a partial waiver is taken off this one and `totalUnpaidAmount` already. If not, see
  // `lessWaived`.
  unpaidAmount?: number
  totalUnpaidAmount?: number
  totalUnpaidPrincipal?: number
  totalUnpaidInterest?: number
  totalUnpaidServiceFee?: number
  totalUnpaidPenalty?: number
  /** The number of terms. */
  largeLoanTerm?: number
  currentTerm?: number
  /** Only for a financed phone. */
  lastTerm?: boolean
  /** 1: the due date can be postponed. */
  extensionTag?: number
  repaymentPlanBOList?: (Debts & { repaymentStatus?: number })[]
  /** For `useWaiverInfo`. `withWaiver` adds it. */
  waiverInfo?: unknown
  /** UNCONFIRMED(back-end): the fields from here on. */
  repaymentDate?: number
  couponList?: RepaymentCoupon[]
  stampDutyInfo?: StampDuty
}

export interface RepayDataRequest {
  billId?: string | number
  loanNo?: string
  cardNo?: string
}

export const queryCurrentRepay = (data: RepayDataRequest, about: AboutDebt) =>
  post<RepayData>('/api/cfront/cashLoan/queryCurrentRepay', data, about)

/** `calcType` 1 calculates a plan for `repayAmount`, 2 for `unlockDay`. */
export interface PlanRequest {
  loanNo?: string
  calcType: 1 | 2
  unlockDay?: number
  repayAmount?: number
}

/** For a financed phone: the debt, or the effect of a payment. */
export const queryCurrentRepaymentPlan = <Plan = RepayData>(data: RepayDataRequest | PlanRequest, about: AboutDebt) =>
  post<Plan>('/api/velto-service/hirePurchase/queryCurrentRepaymentPlan', data, about)

/** UNCONFIRMED(back-end): the fields of the reply. */
export const queryExtensionInfo = (data: { loanNo?: string }, about: AboutDebt) =>
  post<{ extensionAmount?: number; extensionDays?: number }>('/api/cfront/cashLoan/queryExtensionInfo', data, {
    hideErrorToast: true,
    ...about,
  })

export interface RepayOrderRequest {
  amount: number
  cardNo?: string
  billId: 0
  operateType: 2
  loanProduct?: string
  /** JSON text. */
  extensionInfo: string
}

export interface CreatedOrder {
  orderId?: string
  calculationExtInfo?: string
}

// UNCONFIRMED(back-end): that a second payment is refused or refunded while the first is "Processing".
export const createRepayOrder = (data: RepayOrderRequest, about: AboutDebt) =>
  post<CreatedOrder>('/api/cfront/cashLoan/createRepayOrder', data, about)

/** `triggerStatus` 1: the loan is cleared. */
export const triggerFullExemption = (data: FullExemptionParams) =>
  post<{ triggerStatus?: number; promptMessage?: string }>('/api/velto-service/waiver/triggerFullExemption', data, {
    accountType: data.accountType,
  })

export interface RepaymentOrder {
  /** One of `REPAYMENT_STATUS_ENUM`. */
  status?: number | string
  errorMsg?: string
  accountType?: number | string
  cashierExtendInfo?: unknown
  amountInfo?: { amount?: number }
  /** From here on only for a financed phone. */
  loanTermSpanUnit?: string
  lockDate?: number | string
  backWardAmount?: number
}

export const queryDetail = (data: { orderId: string; transType: null }, about: AboutDebt) =>
  post<RepaymentOrder>('/api/cfront/cashLoan/repayOrder/queryDetail', data, about)

export interface RepaymentHistoryEntry {
  payId?: string
  cardNo?: string
  amount?: number
  createTime?: number
  bizDesc?: string
  unlockDays?: number
}

/** The last 100 repayments of a loan. */
export const queryRepaymentHistory = (loanNo: string, about: AboutDebt) =>
  post<{ list?: RepaymentHistoryEntry[] }>(
    '/api/cfront/cashLoan/queryRepayOrder',
    { loanNo, operationType: '2,4,26,27', pageNum: 1, pageSize: 100, repaymentDateStamp: 0 },
    about,
  )

export const uploadDeviceLocation = (data: { source: string; locateTime: number }) =>
  loanRequest<unknown>({
    url: '/api/velto-service/mainLoan/uploadDeviceLocation',
    method: 'post',
    data,
    ...QUIET,
  })

export const getLoadEmailGuideAddPop = () =>
  loanRequest<{ addition?: unknown }>({
    url: '/api/velto-service/mainLoan/loadEmailGuideAddPop',
    method: 'post',
    data: {},
    ...QUIET,
  })

// Payment links

/** For one account, or for all. */
export type LinkScope =
  | { paymentLinkAccountType: 'single'; cardNo?: string; accountType: number | undefined }
  | { paymentLinkAccountType: 'multiple'; accountType?: undefined }

export interface OutstandingEntry {
  /** Empty if there is none. */
  paymentLink: string
  expiryTime: number
  accountType: number
  repaymentDate: number
  billOutstandingAmount: number
  cardNo: string
}

export interface PaymentLinks {
  /** 1: there is an active link. */
  existPaymentLink?: number
  accountRepayPlanOutstandingList?: Partial<OutstandingEntry>[]
}

export const queryOutstanding = ({ accountType, ...scope }: LinkScope) =>
  post<PaymentLinks>('/api/velto-service/paymentLink/queryOutstanding', scope, { accountType })

export const paymentLinkReCreate = ({ accountType, ...scope }: LinkScope) =>
  post<PaymentLinks>('/api/velto-service/paymentLink/reCreate', scope, { accountType })

export const paymentLinkCreate = (data: { cardNo: string; amount: number; repaymentDate: number }, about: AboutDebt) =>
  post<unknown>('/api/velto-service/paymentLink/create', data, about)
