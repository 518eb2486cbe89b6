import type { IncomeMonth } from 'app/components/savings'
import { savingsRequest } from 'app/components/savings/service'

// UNCONFIRMED(back-end): the paths and methods of this file, and the names under which plain arguments are sent.
// Amounts are minor units, rates fractions, days "YYYY-MM-DD", and the free days of a year "MM-DD".

/** The request layer reports a refusal, unless `hideErrorToast` is set. */
const get = <T>(url: string, hideErrorToast = false) => savingsRequest<T>({ url, method: 'get', hideErrorToast })
const post = <T>(url: string, data: object, hideErrorToast = false) =>
  savingsRequest<T>({ url, method: 'post', data, hideErrorToast })
const quiet = true

/** True for a member who has never used Lockora. */
export const isNewUser = () => get<boolean>('/api/finance-saving-product/v1/lockora/isNewUser', quiet)

export interface NewMemberOffer {
  productRate?: number
  /** The suggested first deposit, and its interest in a year. */
  saveAmount?: number
  yearlyInterest?: number
  allWithdrawDate?: string[]
  nextWithdrawDate?: string
  // UNCONFIRMED(back-end): that these say whether the member may choose the free days, and how many at most.
  customWithdraw?: boolean
  customWithdrawCount?: number
}

export const getNewMemberSaveInfo = () =>
  get<NewMemberOffer>('/api/finance-saving-product/v1/lockora/getNewMemberSaveInfo')

// UNCONFIRMED(back-end): the fields of this reply and of the next.
export const queryAccountInfo = () =>
  get<{ yesterdayInterest?: number; totalInterest?: number; productRate?: number; interestSwitchStatus?: number }>(
    '/api/finance-saving-product/v1/lockora/queryAccountInfo',
    quiet,
  )

export const queryInterestDetail = () =>
  get<{ totalInterest?: number; yesterdayInterest?: number; monthList?: IncomeMonth[] }>(
    '/api/finance-saving-product/v1/lockora/queryInterestDetail',
  )

/** Codes are texts in requests, numbers in replies. */
export interface AutoSavePlan {
  saveAmount?: number
  /** A `SaveFrequency`. */
  savingFrequencyType?: number
  /** The weekday from 1, Monday, or the day of the month; 0 for a daily plan. */
  savingFrequencyDate?: number | string
  /** 0 to 23. */
  savingTimeHour?: number | string
  /** A code from `fundingSourceArry`. */
  payType?: number | string
}

export interface HeldPlan extends AutoSavePlan {
  /** 1 while it is running. */
  status?: number
}

/** `source` is the page on which the plan was set. */
export type PlanRequest = AutoSavePlan & { source: string }

/** With `enableType` 2 the suggestion changes an existing plan. */
export const getDefaultAutoConfig = () =>
  get<AutoSavePlan & { enableType?: number }>('/api/finance-saving-product/v1/lockora/getDefaultAutoConfig', quiet)

export const getAutoSaveBeforeCreate = () =>
  get<{ autoSaveAmount?: number; depositLimitAmount?: number; defaultAmountList?: number[] }>(
    '/api/finance-saving-product/v1/lockora/getAutoSaveBeforeCreate',
    quiet,
  )

export const queryAutoSaveConfig = () =>
  get<HeldPlan>('/api/finance-saving-product/v1/lockora/queryAutoSaveConfig', quiet)

export const enableAutoSave = (plan: PlanRequest) =>
  post('/api/finance-saving-product/v1/lockora/enableAutoSave', plan, quiet)

export const updateAutoSaveConfig = (plan: PlanRequest) =>
  post('/api/finance-saving-product/v1/lockora/updateAutoSaveConfig', plan, quiet)

export const disableAutoSave = (body: object) =>
  post('/api/finance-saving-product/v1/lockora/disableAutoSave', body, quiet)

export interface DepositContext {
  /** The Kovalo balance. */
  balanceAmount?: number
  tilloraAmount?: number
  depositLimitAmount?: number
  defaultAmountList?: number[]
  interestSwitchStatus?: number
  nextWithdrawDate?: string
  /** The rate of the fee for an early withdrawal. */
  withdrawRate?: number
  interestDesc?: string
}

export const getBeforeDeposit = () => get<DepositContext>('/api/finance-saving-product/v1/lockora/getBeforeDeposit')

export interface InterestProjection {
  oneMonthIncome?: number
  threeMonthIncome?: number
  oneYearIncome?: number
}

export const incomeTrialCal = (amount: number) =>
  post<InterestProjection>('/api/finance-saving-product/v1/lockora/incomeTrialCal', { principal: amount }, quiet)

export const createDepositOrder = (amount: number) =>
  post<{ orderId?: string }>(
    '/api/finance-saving-product/v1/lockora/createDepositOrder',
    { principal: amount, isBlackBox: true },
    quiet,
  )

interface WithdrawalContext {
  isTilloraNewCustomer?: boolean
  nextWithdrawDate?: string
  lockoraBalance?: number
  withdrawRate?: number
}

export const getBeforeWithdraw = () =>
  get<WithdrawalContext>('/api/finance-saving-product/v1/lockora/getBeforeWithdraw', quiet)

export const withdrawTrialCal = (body: { withdrawAmount: number }) =>
  post<InterestProjection & { withdrawFee?: number }>(
    '/api/finance-saving-product/v1/lockora/withdrawTrialCal',
    body,
    quiet,
  )

export const createWithdrawOrder = (body: { principal: number; isBlackBox: true }) =>
  post<{ orderId?: string; totalAmount?: number }>(
    '/api/finance-saving-product/v1/lockora/createWithdrawOrder',
    body,
    quiet,
  )

/** The result page loads these itself, with the query `orderId`. */
export const DEPOSIT_DETAIL = '/api/finance-saving-product/v1/lockora/depositOrderDetail'
export const WITHDRAWAL_DETAIL = '/api/finance-saving-product/v1/lockora/withdrawOrderDetail'

// UNCONFIRMED(back-end): these fields.
export interface LockoraOrder {
  /** A `ResultStatus`. */
  status?: number
  paymentAmount?: number
  withdrawFee?: number
  completionTime?: number
  failReason?: string
}

export interface FreeDaysPlan {
  nextWithdrawDate?: string
  /** Today is a free day. */
  isFreeWithdrawDate?: boolean
  allWithdrawDate?: string[]
  withdrawFeeRate?: number
  lastWithdrawDate?: string
  /** A free day every 1 to 4 months. */
  periodType?: number
}

export const withdrawDateInfoDetail = () =>
  get<FreeDaysPlan>('/api/finance-saving-product/v1/lockora/withdrawDateInfoDetail')

/** The free days per year with this choice. */
export const withdrawDateTrial = (periodType: number, firstWithdrawDate: string) =>
  post<string[]>('/api/finance-saving-product/v1/lockora/withdrawDateTrial', { periodType, firstWithdrawDate })

export const setWithdrawDateConfig = (periodType: number, firstWithdrawDate: string) =>
  post('/api/finance-saving-product/v1/lockora/setWithdrawDateConfig', { periodType, firstWithdrawDate })

export interface LockoraEntry {
  orderNo?: string
  transType?: string
  title?: string
  icon?: string
  createTime?: number
  // UNCONFIRMED(back-end): that a withdrawal's amount is negative.
  amount?: number
  /** Lockora's balance afterwards. */
  balanceAmount?: number
  transactionStatus?: number
}

export interface FlowQuery {
  pageNum?: number
  pageSize?: number
  /** "1" in, "2" out; "0" or empty for both. */
  transactionDirection?: string
  transType?: string
  endTime?: number
}

/** An empty query returns the latest entries. Do not request a page number above `totalCount`. */
export const queryAccountFlow = (query: FlowQuery) =>
  post<{ list?: LockoraEntry[]; totalCount?: number; pageIndex?: number }>(
    '/api/finance-saving-product/v1/lockora/queryAccountFlow',
    query,
  )

/** `rangeType` 0 is a month, 1 a year, 2 the time between the two dates. */
export const exportStatement = (body: { email: string; rangeType: number; startTime?: number; endTime?: number }) =>
  post('/api/finance-saving-product/v1/lockora/exportStatement', body, quiet)
