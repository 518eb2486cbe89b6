import { ACCOUNT_TYPE, CALENDAR_REMIND_STATUS } from 'app/constants'
import { useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import {
  type DebitOptions,
  getAutoDebitAccountList,
  queryDeduceDate,
  queryOutstandingInfo,
  queryRepaymentCalendarStatus,
  unAuthUnrealNameBankList,
  updateRepaymentCalendarStatus,
} from '../api/autoRepaymentService'

/** Neither on nor off: the state has not been read. */
const CALENDAR_UNKNOWN = 2

/** What the pages about automatic repayment show. */
export function useAutomaticallyRepayment(about: DebitOptions = {}) {
  const ofAccount = { key: about, keepsFresh: true }
  const accounts = useLoad(() => getAutoDebitAccountList(about), ofAccount)
  const dates = useLoad(() => queryDeduceDate(about), ofAccount)
  const calendar = useLoad(() => queryRepaymentCalendarStatus(about), ofAccount)
  // Nothing that is asked for waits for these two.
  const quiet = { ...about, hideErrorToast: true } as const
  const bills = useLoad(() => queryOutstandingInfo({}, quiet), ofAccount)
  const unauthorised = useLoad(() => unAuthUnrealNameBankList(quiet), ofAccount)
  const switching = useOneAtATime()

  const loads = [accounts, dates, calendar, bills, unauthorised]
  const reload = () => Promise.all(loads.map(load => load.reload()))

  const calendarStatus = calendar.data?.data?.repayCalendarRemindState ?? CALENDAR_UNKNOWN
  const cards = dates.data?.data?.creditCardList ?? []
  const hasAccount = (...types: number[]) =>
    cards.some(({ accountType = 0, cardNo, accountId }) => types.includes(accountType) && !!cardNo && !!accountId)

  return {
    bankCardList: accounts.data?.data?.accountList ?? [],
    deduce: {
      ...dates.data?.data,
      creditCardList: cards.filter((card, index) => cards.findIndex(({ cardNo }) => cardNo === card.cardNo) === index),
    },
    financeData: bills.data?.data ?? {},
    calendarStatus,
    isCalendarRead: !!calendar.data,
    showUnAuthEntry: !!unauthorised.data?.data?.length,
    hasVeltoAccount: hasAccount(ACCOUNT_TYPE.VELTO),
    hasCashLoanAccount: hasAccount(ACCOUNT_TYPE.CASH_LOAN, ACCOUNT_TYPE.INSTALLMENT_LOAN),
    /** The first load that fails ends it. */
    loading: switching.isRunning || (loads.some(load => load.isLoading) && !loads.some(load => load.error)),
    /** The accounts or their dates could not be read: the time for the failure view, with `reload`. */
    hasFailed: accounts.hasFailed || dates.hasFailed,
    reload,
    queryCalendarStatus: calendar.reload,
    /** Turns the reminder on or off, and reads it again. Rejects when the change fails: without a reply it may be made. */
    updateCalendarStatus() {
      const { ON, OFF } = CALENDAR_REMIND_STATUS
      const next = calendarStatus === ON ? OFF : ON
      return switching.run(() =>
        updateRepaymentCalendarStatus(next, about).finally(calendar.doubt).finally(calendar.refresh),
      )
    },
  }
}
