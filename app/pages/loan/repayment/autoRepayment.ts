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

/** The status has not been loaded. */
const CALENDAR_UNKNOWN = 2

/** The data of the pages about automatic repayment. */
export function useAutomaticallyRepayment(about: DebitOptions = {}) {
  const ofAccount = { key: about, keepsFresh: true }
  const accounts = useLoad(() => getAutoDebitAccountList(about), ofAccount)
  const dates = useLoad(() => queryDeduceDate(about), ofAccount)
  const calendar = useLoad(() => queryRepaymentCalendarStatus(about), ofAccount)
  // The page does not wait for these two, and a failure shows no toast.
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
    /** False as soon as one load has failed. */
    loading: switching.isRunning || (loads.some(load => load.isLoading) && !loads.some(load => load.error)),
    /** The accounts or their dates could not be loaded: show the failure view, with `reload`. */
    hasFailed: accounts.hasFailed || dates.hasFailed,
    reload,
    queryCalendarStatus: calendar.reload,
    /**
     * Switches the reminder, then loads its status. Rejects when the change fails; after a lost reply it may have been
     * made.
     */
    updateCalendarStatus() {
      const { ON, OFF } = CALENDAR_REMIND_STATUS
      const next = calendarStatus === ON ? OFF : ON
      return switching.run(() =>
        updateRepaymentCalendarStatus(next, about).finally(calendar.doubt).finally(calendar.refresh),
      )
    },
  }
}
