import { type AboutDebt, loanRequest } from '../bank/request'

// UNCONFIRMED(back-end): the paths of this file but that of `getAutoDebitAccountList`.

/** A financed phone needs its `accountType`. */
export type DebitOptions = Partial<AboutDebt>

const post = <T>(url: string, options?: DebitOptions, data: object = {}) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })

export interface DebitAccount {
  icon?: string
  accountName?: string
  accountNo?: string
}

export const getAutoDebitAccountList = (options?: DebitOptions) =>
  loanRequest<{ accountList?: DebitAccount[] }>({
    url: '/api/velto-service/api/v1/velto/query/auto-debit/account/list',
    alwaysSettles: true,
    ...options,
  })

interface CreditAccount {
  cardNo?: string
  accountType?: number
  accountId?: string
}

interface Deduction {
  creditCardList?: CreditAccount[]
  /** The next one, in ms. */
  // UNCONFIRMED(back-end): this field.
  deduceDate?: number
}

export const queryDeduceDate = (options?: DebitOptions) =>
  post<Deduction>('/api/velto-service/autoDebit/queryDeduceDate', options)

/** The state is one of `CALENDAR_REMIND_STATUS`. */
export const queryRepaymentCalendarStatus = (options?: DebitOptions) =>
  post<{ repayCalendarRemindState?: number }>('/api/velto-service/repayCalendar/queryRemindState', options)

// UNCONFIRMED(back-end): the body.
export const updateRepaymentCalendarStatus = (repayCalendarRemindState: number, options?: DebitOptions) =>
  post<unknown>('/api/velto-service/repayCalendar/updateRemindState', options, { repayCalendarRemindState })

type Product = 'velto' | 'veltoCash' | 'installmentLoan'

/** The bills that are due on the card credit, the cash loan and the installment loan. Amounts are minor units. */
export type OutstandingBills = Partial<
  Record<`${Product}BillOutstandingAmount`, number> &
    Record<`${Product}CardNo` | 'veltoCashLoanNo' | 'installmentLoanNo', string> &
    Record<`${Product}BillId`, string | number>
>

export const queryOutstandingInfo = (data: object = {}, options?: DebitOptions) =>
  post<OutstandingBills>('/api/velto-service/mainLoan/queryOutstandingInfo', options, data)

/** The member's bank cards that may not be debited yet. */
export const unAuthUnrealNameBankList = (options?: DebitOptions) =>
  post<object[]>('/api/velto-service/autoDebit/unAuthUnrealNameBankList', options)
