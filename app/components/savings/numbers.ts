import { numbersIn } from 'app/request'

/**
 * By how their names end. "transType", "orgTransactionType" and their like are texts, as are numbers of orders and of
 * plans.
 */
const NAMES = [
  'amount interest income earning principal payback fee price balance limit cost level moneyIn moneyOut',
  'rate ratio percent proportion progress units? count times days? hour time date status switch',
  '(?<!trans|transaction)type sign direction ranking processingOrder targetSchedule allowSubscription',
  'total totalPage autoInvestmentOpen isAutoTransfer reserveSet tilloraIsOpen featuredFirst perDayMax',
  'perWeekMax perMonthMax',
]
const NUMBER = new RegExp(`(${NAMES.join(' ').replaceAll(' ', '|')})$`, 'i')

/** "20261205" and "202612" are dates, unlike a day of the month and a time in ms. */
const COMPACT_DATE = /^\d{6}(\d\d)?$/

/** For the replies of all savings products and funds. */
export const withNumbers = numbersIn(
  (field, text) => NUMBER.test(field) && !(/date$/i.test(field) && COMPACT_DATE.test(text)),
)
