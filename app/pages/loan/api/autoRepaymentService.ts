import { type LoanRequestConfig, loanRequest } from '../bank/request'

// UNCONFIRMED(back-end): the paths of this file but that of `getAutoDebitAccountList`.

type DomainOptions = Pick<LoanRequestConfig, 'useMobileInstallmentDomain' | 'hideErrorToast'>

const post = <T>(url: string, options?: DomainOptions, data: object = {}) =>
  loanRequest<T>({ url, method: 'post', data, alwaysSettles: true, ...options })

export interface DebitAccount {
  icon?: string
  accountName?: string
  accountNo?: string
}

export const getAutoDebitAccountList = (options?: DomainOptions) =>
  loanRequest<{ accountList?: DebitAccount[] }>({
    url: '/api/velto-service/api/v1/velto/query/auto-debit/account/list',
    alwaysSettles: true,
    ...options,
  })

interface CreditAccount {
  cardNo?: string
  accountType?: number
  accountId?: string
  /** The next deduction, in ms. */
  deduceDate?: number
}

export const queryDeduceDate = (options?: DomainOptions) =>
  post<{ creditCardList?: CreditAccount[] }>('/api/velto-service/autoDebit/queryDeduceDate', options)

/** The state is one of `CALENDAR_REMIND_STATUS`. */
export const queryRepaymentCalendarStatus = (options?: DomainOptions) =>
  post<{ repayCalendarRemindState?: number }>('/api/velto-service/repayCalendar/queryRemindState', options)

// UNCONFIRMED(back-end): the body.
export const updateRepaymentCalendarStatus = (repayCalendarRemindState: number, options?: DomainOptions) =>
  post<unknown>('/api/velto-service/repayCalendar/updateRemindState', options, { repayCalendarRemindState })

type Product = 'velto' | 'veltoCash' | 'installmentLoan'

/** The bill that is due of the card credit, the cash loan and the installment loan. Amounts are minor units. */
export type OutstandingBills = Partial<
  Record<`${Product}BillOutstandingAmount`, number> &
    Record<`${Product}CardNo` | 'veltoCashLoanNo' | 'installmentLoanNo', string> &
    Record<`${Product}BillId`, string | number>
>

export const queryOutstandingInfo = (data: object = {}, options?: DomainOptions) =>
  post<OutstandingBills>('/api/velto-service/mainLoan/queryOutstandingInfo', options, data)

/** The member's bank cards that may not be debited yet. */
export const unAuthUnrealNameBankList = (options?: DomainOptions) =>
  post<object[]>('/api/velto-service/autoDebit/unAuthUnrealNameBankList', options)
