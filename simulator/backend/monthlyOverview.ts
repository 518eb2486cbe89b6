/*
 * Answers the requests of the monthly overview with the made-up income and expenses of one
 * household. Two tables hold the usual entries of each category, and listOf turns one category and
 * one month into transactions. The category totals, the monthly totals and the insight text are
 * all computed from these lists, so they agree with the rows a user opens. Amounts and times come
 * from a hash of month, category and position, so repeated requests show the same past. No state
 * is kept here, but months are counted back from today, and the current month also takes in paid
 * orders from the history.
 */
import { staticFile } from 'app/constants'
import type { MonthSummary } from 'app/pages/transactions/overview/chart/months'
import { TabType, WEALTH_EARNING } from 'app/pages/transactions/overview/constants'
import { formatNaira, readMonth, toMonth } from 'app/pages/transactions/overview/model'
import type {
  CategoryOverviewDTO,
  TransactionDetailDTO,
  TransactionQuery,
} from 'app/pages/transactions/overview/service'
import { amountFormat } from 'app/utils'
import dayjs from 'dayjs'
import type { Pages } from '.'
import { historyOf, REMIT, RIDE, titleOf } from './history'
import { rowsOfPage, totalOf } from './lists'
import { ok, post } from './reply'
import { earnedIn } from './savings/earnings'

const picture = (name: string) => staticFile(`categories/${name}.png`)

/** One transaction: its title, and an approximate amount in naira. */
type Entry = [title: string, naira: number]

/**
 * One row of the overview. Its amount is not stored but summed from the month's transactions, so a
 * category without any in a month is left out of the reply.
 */
interface Category {
  title: string
  icon: string
  /**
   * The position of an entry is part of the hash for its amount and time, so inserting one in
   * front changes the generated values of all that follow.
   */
  entries: Entry[]
  /** Includes the payments of this type since the start. */
  transType?: string
}
/**
 * The key is the businessFlag that the app sends back to list a category's transactions. It also
 * goes into the hash and into the order numbers, where only its first three characters are used.
 */
type Side = Record<string, Category>

/**
 * The copies do not end up identical: each has its own index in the flattened list, and listOf
 * derives amount, day and time from that index.
 */
const repeat = (times: number, entries: Entry[]) => Array.from({ length: times }, () => entries).flat()

/** The household of a seamstress and a civil servant with two children, in Ikeja. */
const income: Side = {
  SALARY: {
    title: 'Salary',
    icon: 'salary',
    entries: [
      ['Lagos State payroll', 286_400],
      ['Lagos State payroll, leave allowance', 24_000],
    ],
  },
  TRANSFER_IN: {
    title: 'Transfers',
    icon: 'transfer-in',
    entries: [
      ['Emeka Okafor', 60_000],
      ['Mrs Adebayo, wedding gowns', 85_000],
      ['Halima Sani, school uniforms', 42_500],
      ['Ngozi Eze', 15_000],
      ['Tunde Bakare, trousers', 9_500],
      ['Ajo group, May hand', 30_000],
      ['Blessing Udo', 6_000],
    ],
  },
  [WEALTH_EARNING]: {
    title: 'Savings earnings',
    icon: 'savings',
    entries: [],
  },
  REFUND: {
    title: 'Refunds',
    icon: 'refund',
    entries: [
      ['Airtime refund', 500],
      ['Electricity token refund', 3_000],
    ],
  },
}

/**
 * Money put into savings counts as an expense here, so the net savings in totalsOf are what is
 * left after it.
 */
const expenses: Side = {
  MARKET: {
    title: 'Market and food',
    icon: 'market',
    entries: repeat(4, [
      ['Mile 12 market, tomatoes and pepper', 8_400],
      ['Mama Ngozi provisions', 5_250],
      ['Rice, half a bag', 21_000],
      ['Oyingbo market, fish', 6_800],
      ['Bread and eggs', 2_450],
      ['Suya, Allen roundabout', 3_000],
    ]),
  },
  TRANSFER_OUT: {
    title: 'Transfers',
    icon: 'transfer-out',
    transType: REMIT,
    entries: [
      ['Mama, Enugu', 30_000],
      ['Landlord, service charge', 25_000],
      ['Fabric, Balogun market', 48_000],
      ['Chike, school lunch', 6_000],
      ['Ajo group', 10_000],
    ],
  },
  SAVINGS: {
    title: 'Savings',
    icon: 'savings',
    entries: [
      ['School fees goal', 25_000],
      ['Fixed savings', 20_000],
      ['School fees goal', 10_000],
    ],
  },
  BILLS: {
    title: 'Electricity and TV',
    icon: 'electricity',
    entries: [
      ['Prepaid meter 0417 2209 381', 15_000],
      ['Prepaid meter 0417 2209 381', 10_000],
      ['Family TV package', 12_500],
    ],
  },
  AIRTIME: {
    title: 'Airtime and data',
    icon: 'airtime',
    entries: repeat(2, [
      ['Airtime 0803 164 7725', 1_000],
      ['Data 10 GB, 0803 164 7725', 4_500],
      ['Airtime 0816 220 9134', 500],
    ]),
  },
  TRANSPORT: { title: 'Transport', icon: 'transport', entries: [], transType: RIDE },
  BETTING: {
    title: 'Betting',
    icon: 'betting',
    entries: [
      ['Super Eagles to win', 2_000],
      ['Weekend accumulator', 1_500],
      ['Weekend accumulator', 1_000],
    ],
  },
}

/** In months ago. In one month nothing happened, because the family was away. In another they sold a plot of land. */
const EMPTY = 8
/**
 * Both transfer categories get an extra entry in this month, see specialsOf.
 */
const LAND_SALE = 6
/**
 * The current month is 0, so the overview covers twelve months, and listOf returns nothing for
 * older ones.
 */
const OLDEST = 11

/** Returns a fraction that is always the same for the same texts, so that a month never changes. */
function chance(...words: unknown[]): number {
  // The words are joined with commas, so their order matters: listOf passes the same three words
  // in a different order to get an amount and a day that are independent of each other. The
  // remainder keeps the hash below 100,003, so the products stay exact integers.
  let hash = 7
  for (const letter of words.join()) hash = (hash * 31 + letter.charCodeAt(0)) % 100_003
  // Texts that differ by one in the last character have hashes that differ by one, which would
  // give almost equal fractions. Multiplying by 7919 moves them about 0.08 apart. The remainder is
  // below the divisor, so the result never reaches 1.
  return ((hash * 7919) % 100_003) / 100_003
}

/**
 * 0 for the current month, negative for later ones. A month that cannot be read also gives 0,
 * because dayjs takes undefined as now, so listOf has to check the parsed month as well.
 */
const monthsAgo = (month: string) => dayjs().startOf('month').diff(readMonth(month), 'month')

/** Unusual income and expenses. */
const specialsOf = (ago: number, businessFlag: string): Entry[] => {
  // Specials are put in front of the usual entries, which shifts the index of those and so gives
  // them other amounts in this month.
  if (ago !== LAND_SALE) return []
  // Far above the 200,000 naira from which listOf keeps an amount unvaried, so the sale shows
  // exactly this price.
  if (businessFlag === 'TRANSFER_IN') return [['Plot 14, Ibeju-Lekki: sale', 48_500_000]]
  return businessFlag === 'TRANSFER_OUT' ? [['Okafor Builders, first stage', 31_245_000]] : []
}

/** The transactions of a category, newest first. Those of this month are between its first day and now. */
function listOf(month: string, businessFlag: string, { icon, entries, transType }: Category): TransactionDetailDTO[] {
  const ago = monthsAgo(month)
  const start = readMonth(month)
  // Unreadable, future and too old months and the empty one have no transactions. The totals and
  // the insight are built on this list, so they follow without checks of their own.
  if (!start || ago < 0 || ago > OLDEST || ago === EMPTY) return []
  // Savings earnings come from the savings part of the simulator, product by product, so the table
  // has no entries for them and the amounts are taken over unvaried.
  if (businessFlag === WEALTH_EARNING) {
    // Earnings are dated at the end of the month, or now while the month is still running, so that
    // none lies in the future.
    const createTime = Math.min(start.endOf('month').valueOf(), Date.now())
    return earnedIn(month).map(({ productType, productName, amount }) => ({
      orderNo: `${month}EAR${productType}`,
      transType: '01',
      title: `${productName} earnings`,
      amount,
      icon: picture(icon),
      createTime,
    }))
  }
  // The current month has only the days up to today to spread its entries over.
  const days = ago === 0 ? dayjs().date() : start.daysInMonth()
  // The history is asked for a type only in the current month, and only for a category with a
  // transType, here TRANSFER_OUT and TRANSPORT. Orders that were refused or are still running do
  // not count as spent.
  const paid = historyOf(ago === 0 && transType ? [transType] : [])
    .filter(({ outcome }) => outcome === 'paid')
    .map(order => {
      const { orderNo, transType, amount, paidAt } = order
      return { orderNo, transType, title: titleOf(order), amount, icon: picture(icon), createTime: paidAt }
    })
  const usual = [...specialsOf(ago, businessFlag), ...entries]
    .map(([title, naira], index) => {
      // Amounts vary between 70% and 130% of the entry, except above 200,000 naira, so the salary
      // is the same each month. The result is in hundredths of a naira, rounded to 50 naira: 8,400
      // with a factor of 0.9 is 7,560, which is 151.2 steps of 50, rounded to 151 and stored as
      // 755,000.
      const about = naira > 200_000 ? 1 : 0.7 + 0.6 * chance(month, businessFlag, index)
      // Prices are round, interest is not.
      const amount = naira % 1 ? Math.round(naira * about * 100) : Math.round((naira * about) / 50) * 5000
      // The fraction is below 1, so the day is from 1 to `days` and never runs into the next
      // month.
      const day = start.date(1 + Math.floor(days * chance(index, businessFlag, month)))
      // From 7:00 to 20:59. Today's entries can still come out later than now, so createTime is
      // capped below.
      const minutes = 7 * 60 + Math.floor(14 * 60 * chance(index, month))
      return {
        orderNo: `${month}${businessFlag.slice(0, 3)}${100 + index}`,
        transType: businessFlag === 'AIRTIME' ? '04' : '01',
        title,
        amount,
        icon: picture(icon),
        createTime: Math.min(day.add(minutes, 'minute').valueOf(), Date.now()),
      }
    })
    .sort((one, other) => other.createTime - one.createTime)
  return [...paid, ...usual]
}

/** The categories of income or expenses with their totals, the largest first. */
const categoriesOf = (month: string, side: Side): CategoryOverviewDTO[] =>
  Object.entries(side)
    .map(([businessFlag, category]) => ({
      businessFlag,
      title: category.title,
      amount: totalOf(listOf(month, businessFlag, category)),
      icon: picture(category.icon),
      iconDarkModeUrl: picture(`${category.icon}-dark`),
    }))
    .filter(({ amount }) => amount > 0)
    .sort((one, other) => other.amount - one.amount)

/**
 * The empty month gets no totals at all instead of zeros, so its fields are undefined and readers
 * need a default, as in insightOf.
 */
function totalsOf(month: string): MonthSummary {
  // The start of the month in milliseconds, or 0 if the month cannot be read.
  const yearMonth = readMonth(month)?.valueOf() ?? 0
  if (monthsAgo(month) === EMPTY) return { yearMonth }
  const monthlyIncome = totalOf(categoriesOf(month, income))
  const monthlyExpense = totalOf(categoriesOf(month, expenses))
  // Negative if more was spent than came in.
  return { yearMonth, monthlyIncome, monthlyExpense, monthLyNetSavings: monthlyIncome - monthlyExpense }
}

function insightOf(month: string): string {
  // The categories are sorted by amount, so the first one is the largest. It is undefined if
  // nothing was spent.
  const [largest] = categoriesOf(month, expenses)
  const { monthLyNetSavings = 0 } = totalsOf(month)
  const name = readMonth(month)?.format('MMMM')
  if (!largest) return `Nothing came in or went out in ${name}.`
  // A month with a loss or an even balance leaves this sentence out and starts with the largest
  // expense.
  const kept = (monthLyNetSavings ?? 0) > 0 ? `You kept ${formatNaira(monthLyNetSavings)} in ${name}. ` : ''
  return `${kept}Most went to ${largest.title?.toLowerCase()}: ${formatNaira(largest.amount)}.`
}

/**
 * Each tip has two addresses, so change both when its target moves. The tips are the same for
 * every month.
 */
const tips = [
  {
    icon: picture('savings'),
    title: 'Fixed savings',
    content: 'Lock ₦50,000 away and earn 18% a year.',
    buttonName: 'Save now',
    jumpUrl: '/finance/fixed_savings',
    iosJumpUrl: 'kovalo://finance/fixed_savings',
  },
  {
    icon: picture('goal'),
    title: 'School fees',
    content: 'Set ₦2,500 aside every day until September.',
    buttonName: 'Set a goal',
    jumpUrl: 'arouter://coreImpl/rn_host?rn_module_name=TargetSaving',
    iosJumpUrl: 'coreImpl/rn_host?rn_module_name=TargetSaving',
  },
]

const coupons = [
  {
    couponIcon: picture('airtime'),
    nominaValue: 20_000,
    couponName: 'Off airtime of ₦1,000 or more',
    iosLinkUrl: 'kovalo://airtime/home',
    androidLinkUrl: '/airtime/home',
  },
  {
    couponIcon: picture('electricity'),
    nominaValue: 50_000,
    couponName: 'Off your next electricity token',
    iosLinkUrl: 'kovalo://bills/electricity',
    androidLinkUrl: '/bills/electricity',
  },
]

/**
 * Hides the global URL class in this module.
 */
const URL = '/api/scene-order-history-service/monthly/bill'
interface Month {
  /**
   * Months are compared as text in the first handler, so the format must sort in the order of
   * time, and it has to be the one that toMonth writes and readMonth reads.
   */
  selectDate: string
}

/**
 * The first handler returns the months from the oldest up to the selected one: index 0 goes back
 * eleven months, index 11 none. Its insight is about the selected month only. If no month is sent,
 * it takes the current one, while the other handlers then find no transactions.
 */
export const handlers = [
  post<Month>(`${URL}/totalOverview`, ({ body: { selectDate = toMonth() } }) =>
    ok({
      monthlyBillSummaryDTOList: Array.from({ length: OLDEST + 1 }, (_, index) =>
        toMonth(
          dayjs()
            .startOf('month')
            .subtract(OLDEST - index, 'month')
            .valueOf(),
        ),
      )
        .filter(month => month <= selectDate)
        .map(totalsOf),
      aiInsight: insightOf(selectDate),
    }),
  ),
  post<Month>(`${URL}/incomeOverview`, ({ body: { selectDate = '' } }) =>
    ok({ commonIncomeOverviewDTOList: categoriesOf(selectDate, income), growTipsDTOList: tips }),
  ),
  post<Month>(`${URL}/expenseOverview`, ({ body: { selectDate = '' } }) =>
    ok({
      commonExpenseOverviewDTOList: categoriesOf(selectDate, expenses),
      couponList: coupons,
      rewardUsed: categoriesOf(selectDate, expenses).length * 12_500,
    }),
  ),
  post<TransactionQuery>(`${URL}/listTransactionDetail`, ({ body }) => {
    const { pageNum = 1, pageSize = 20, businessFlag = '', tabType, selectDate = '' } = body
    // Any tab other than the expenses is treated as income. A businessFlag that this side does not
    // have gives an empty list instead of an error.
    const category = (tabType === TabType.EXPENSE ? expenses : income)[businessFlag]
    const rows = category ? listOf(selectDate, businessFlag, category) : []
    // The count is that of all rows, not of the page, so that the app knows whether more pages
    // follow.
    return ok({
      count: rows.length,
      transactionDetailDTOList: rowsOfPage(rows, { pageNum, pageSize }).map(row => ({ ...row, remark: null })),
    })
  }),
  post(`${URL}/overviewShareContent`, () => {
    // The totals are defined here, because the current month is never the empty one.
    const { monthlyIncome, monthlyExpense, monthLyNetSavings } = totalsOf(toMonth())
    return ok({
      shareContent: [
        `My ${dayjs().format('MMMM')} with Kovalo`,
        `Income: ₦${amountFormat(monthlyIncome)}`,
        `Expenses: ₦${amountFormat(monthlyExpense)}`,
        `Saved: ₦${amountFormat(monthLyNetSavings)}`,
      ].join('\n'),
    })
  }),
]

export const pages: Pages = { MonthlyOverviewPage: {} }
