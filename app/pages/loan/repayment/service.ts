import { type LoanRequestConfig, loanRequest } from '../bank/request'
import type { TicketCoupon } from '../components/LoanCouponTicket'
import type { FullExemptionParams } from '../waiver'

// Amounts are minor units, times ms.
// UNCONFIRMED(back-end): the paths of this file but that of `queryRepaymentHistory`.

export type RequestOptions = Pick<LoanRequestConfig, 'useMobileInstallmentDomain' | 'hideErrorToast'>

export const post = <T>(url: string, data: object, options?: RequestOptions) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })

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

/** What is owed on one loan: `unpaid…` for the current period, `totalUnpaid…` in all. */
export interface RepayData extends Debts {
  accountType?: number
  loanNo?: string
  cardNo?: string
  unpaidAmount?: number
  totalUnpaidAmount?: number
  totalUnpaidPrincipal?: number
  totalUnpaidInterest?: number
  totalUnpaidServiceFee?: number
  totalUnpaidPenalty?: number
  /** The number of terms. */
  largeLoanTerm?: number
  currentTerm?: number
  /** Of a financed phone only. */
  lastTerm?: boolean
  /** 1: the due date can be put off. */
  extensionTag?: number
  repaymentPlanBOList?: (Debts & { repaymentStatus?: number })[]
  /** For `useWaiverInfo`. */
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

export const queryCurrentRepay = (data: RepayDataRequest) =>
  post<RepayData>('/api/cfront/cashLoan/queryCurrentRepay', data)

/** `calcType` 1 prices `repayAmount`, 2 prices `unlockDay`. */
export interface PlanRequest {
  loanNo?: string
  calcType: 1 | 2
  unlockDay?: number
  repayAmount?: number
}

/** Of a financed phone: what is owed, or what a payment would buy. */
export const queryCurrentRepaymentPlan = <Plan = RepayData>(
  data: RepayDataRequest | PlanRequest,
  options?: RequestOptions,
) => post<Plan>('/api/velto-service/hirePurchase/queryCurrentRepaymentPlan', data, options)

/** UNCONFIRMED(back-end): the fields of the reply. */
export const queryExtensionInfo = (data: { loanNo?: string }) =>
  post<{ extensionAmount?: number; extensionDays?: number }>('/api/cfront/cashLoan/queryExtensionInfo', data, {
    hideErrorToast: true,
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
export const createRepayOrder = (data: RepayOrderRequest) =>
  post<CreatedOrder>('/api/cfront/cashLoan/createRepayOrder', data)

/** `triggerStatus` 1: the loan is cleared. */
export const triggerFullExemption = (data: FullExemptionParams) =>
  post<{ triggerStatus?: number; promptMessage?: string }>('/api/velto-service/waiver/triggerFullExemption', data)

export interface RepaymentOrder {
  /** One of `REPAYMENT_STATUS_ENUM`. */
  status?: number | string
  errorMsg?: string
  accountType?: number | string
  cashierExtendInfo?: unknown
  amountInfo?: { amount?: number }
  /** From here on, of a financed phone. */
  loanTermSpanUnit?: string
  lockDate?: number | string
  backWardAmount?: number
}

export const queryDetail = (data: { orderId: string; transType: null }, options?: RequestOptions) =>
  post<RepaymentOrder>('/api/cfront/cashLoan/repayOrder/queryDetail', data, options)

export interface RepaymentHistoryEntry {
  payId?: string
  cardNo?: string
  amount?: number
  createTime?: number
  bizDesc?: string
  unlockDays?: number
}

/** The latest 100 repayments of a loan. */
export const queryRepaymentHistory = (loanNo: string, options?: RequestOptions) =>
  post<{ list?: RepaymentHistoryEntry[] }>(
    '/api/cfront/cashLoan/queryRepayOrder',
    { loanNo, operationType: '2,4,26,27', pageNum: 1, pageSize: 100, repaymentDateStamp: 0 },
    options,
  )

export const uploadDeviceLocation = (data: { source: string; locateTime: number }) =>
  post<unknown>('/api/velto-service/mainLoan/uploadDeviceLocation', data, { hideErrorToast: true })

export const getLoadEmailGuideAddPop = () =>
  post<{ addition?: unknown }>('/api/velto-service/mainLoan/loadEmailGuideAddPop', {}, { hideErrorToast: true })

// Payment links

export type LinkScope = { paymentLinkAccountType: 'single'; cardNo?: string } | { paymentLinkAccountType: 'multiple' }

export interface OutstandingEntry {
  /** Empty while there is none. */
  paymentLink: string
  expiryTime: number
  accountType: number
  repaymentDate: number
  billOutstandingAmount: number
  cardNo: string
}

export interface PaymentLinks {
  /** 1: a link is live. */
  existPaymentLink?: number
  accountRepayPlanOutstandingList?: Partial<OutstandingEntry>[]
}

export const queryOutstanding = (data: LinkScope) =>
  post<PaymentLinks>('/api/velto-service/paymentLink/queryOutstanding', data)

export const paymentLinkReCreate = (data: LinkScope) =>
  post<PaymentLinks>('/api/velto-service/paymentLink/reCreate', data)

export const paymentLinkCreate = (data: { cardNo: string; amount: number; repaymentDate: number }) =>
  post<unknown>('/api/velto-service/paymentLink/create', data)
