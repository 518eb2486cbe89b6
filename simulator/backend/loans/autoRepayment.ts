/*
 * Answers requests about automatic repayment, the calendar reminder and what is owed now. The
 * settings are kept in `autoRepayment`, of which the handlers change only `calendar`. Debts and
 * card numbers are read from the loan book at each request, so they follow every loan and
 * repayment.
 */
import { ACCOUNT_TYPE, CALENDAR_REMIND_STATUS, staticFile } from 'app/constants'
import { get, ok, post, remember } from '../reply'
import { accountOf, book, openBills } from './book'
import { currentRepaymentOf } from './records'

/** The member's settings for automatic repayment and for the calendar reminder. */
export const autoRepayment = remember(() => ({
  accounts: [{ icon: staticFile('banks/savanna-logo.png'), accountName: 'Savanna Bank', accountNo: '0123456789' }],
  unauthorisedCards: [] as object[],
  calendar: CALENDAR_REMIND_STATUS.OFF as number,
}))

/**
 * Puts the prefix into the field names so that several accounts fit into one flat reply: `velto`
 * gives `veltoBillId`, `veltoCash` gives `veltoCashBillId`. With nothing to repay the amount is 0,
 * and the bill id and loan number are undefined.
 */
function billOf(prefix: string, loanNoField: string, accountType: number) {
  const { loanNo, cashRepaymentInfo } = currentRepaymentOf(accountType) ?? {}
  return {
    [`${prefix}BillOutstandingAmount`]: cashRepaymentInfo?.outstandingAmount ?? 0,
    [`${prefix}BillId`]: cashRepaymentInfo?.billId,
    [`${prefix}CardNo`]: accountOf(accountType)?.cardNo,
    [loanNoField]: loanNo,
  }
}

/**
 * `openBills` sorts by due date, so its first bill gives the next deduction date, or undefined
 * without debts.
 */
export const handlers = [
  get('/api/velto-service/api/v1/velto/query/auto-debit/account/list', () =>
    ok({ accountList: autoRepayment.accounts }),
  ),
  post('/api/velto-service/autoDebit/unAuthUnrealNameBankList', () => ok(autoRepayment.unauthorisedCards)),
  post('/api/velto-service/autoDebit/queryDeduceDate', () =>
    ok({
      creditCardList: book.accounts.map(({ accountType, cardNo }) => ({
        accountType,
        cardNo,
        accountId: `AC${cardNo}`,
      })),
      deduceDate: openBills(ACCOUNT_TYPE.MOBILE_INSTALLMENT)[0]?.dueAt,
    }),
  ),
  post('/api/velto-service/repayCalendar/queryRemindState', () =>
    ok({ repayCalendarRemindState: autoRepayment.calendar }),
  ),
  post<{ repayCalendarRemindState: number }>('/api/velto-service/repayCalendar/updateRemindState', ({ body }) => {
    // A request without a state keeps the current one, while a state of 0 is stored.
    autoRepayment.calendar = body.repayCalendarRemindState ?? autoRepayment.calendar
    return ok()
  }),
  post('/api/velto-service/mainLoan/queryOutstandingInfo', () =>
    ok({
      ...billOf('velto', 'veltoLoanNo', ACCOUNT_TYPE.VELTO),
      ...billOf('veltoCash', 'veltoCashLoanNo', ACCOUNT_TYPE.CASH_LOAN),
      ...billOf('installmentLoan', 'installmentLoanNo', ACCOUNT_TYPE.INSTALLMENT_LOAN),
    }),
  ),
]
