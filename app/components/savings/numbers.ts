import { numbersIn } from 'app/request'

/**
 * By how their names end. "transType", "orgTransactionType" and their like are texts, as are numbers of accounts, orders
 * and plans.
 */
const NAMES = [
  'amount interest income earning principal payback fee price balance limit cost level moneyIn moneyOut',
  'rate ratio percent proportion progress units? (?<!ac)count times days? hour time date status switch',
  '(?<!trans|transaction)type sign direction ranking processingOrder targetSchedule allowSubscription',
  'total totalPage autoInvestmentOpen isAutoTransfer reserveSet tilloraIsOpen featuredFirst perDayMax',
  'perWeekMax perMonthMax',
]
const NUMBER = new RegExp(`(${NAMES.join(' ').replaceAll(' ', '|')})$`, 'i')

/** For the replies of all savings products and funds. */
export const withSavingsNumbers = numbersIn(field => NUMBER.test(field))
