/*
 * Works out what the member earned per product and day, and serves it as totals, calendars,
 * breakdowns and a monthly report. Interest from the ledger is joined with earnings that the
 * ledger does not hold, such as funds and targets, into one list that is built on first use and
 * then kept in `memory`. The replies pick rows from it by the start of their `day` and add them
 * up. The ranking of savers is computed separately from a formula.
 */
import { staticFile } from 'app/constants'
import type { IntelligentRecommendation } from 'app/pages/earnings/reportService'
import dayjs, { type Dayjs } from 'dayjs'
import type { Examples } from '..'
import { dailyIncomesOf, tradedFunds } from '../funds/book'
import { rowsOfPage, sum } from '../lists'
import { get, ok, post, remember } from '../reply'
import { screenLink } from '../security/links'
import { type Account, balanceOf, beNewMember, entriesOf, saver } from './ledger'
import { allTargets, earnedBy } from './targets'

/**
 * The position sets `productType` in the replies, so Tillora is 1 and Mutual Funds 7. Insert or
 * reorder rows only if those numbers may change.
 */
const PRODUCTS: [account: Account, productName: string, screen: string][] = [
  ['tillora', 'Tillora', 'SavingHome'],
  ['spendSave', 'Spend & Save', 'SpendSaveHome'],
  ['target', 'Target Savings', 'TargetSaving'],
  ['fixed', 'Fixed Savings', 'SavingHome'],
  ['lockora', 'Lockora', 'LockoraHome'],
  ['wisegain', 'Wisegain', 'TilloraPlusHome'],
  ['fund', 'Mutual Funds', 'MutualFundHome'],
]

/** The layer only follows the link for its own platform. */
export const linksTo = (screen: string) => ({ iosUrl: screenLink(screen), androidUrl: screenLink(screen) })

/**
 * Both flags only take effect if they are set before `earnings` is filled, because the list is not
 * built again.
 */
const memory = remember(() => ({
  /** Yesterday's earnings have not been worked out yet. */
  isLate: false,
  hasSoldFunds: false,
  earnings: undefined as Earning[] | undefined,
}))

/** `day` is YYYYMMDD, so it starts with its month and its year. */
type Earning = { account: Account; day: string; amount: number }

/**
 * Also the first year of the yearly calendar.
 */
const FIRST_DAY = dayjs('2024-01-01')
/** Nothing was invested in this month. */
const GAP = '202408'

/**
 * The fixed width makes a plain string comparison of two days follow the calendar.
 */
const dayOf = (time: Dayjs | number) => dayjs(time).format('YYYYMMDD')

/** Fixed plans that were paid out long ago. */
const MATURED: Earning[] = [
  { account: 'fixed', day: '20250314', amount: 12_345_678 },
  { account: 'fixed', day: '20241105', amount: 1_840_035 },
]

/** The daily gains and losses of funds that were held in 2024 and 2025. The fund pages no longer show them. */
const soldFunds = () =>
  Array.from({ length: 731 }, (_, index): Earning => {
    // Index 0 is 1 January 2024. As 2024 has 366 days, index 730 is 31 December 2025.
    const day = dayOf(FIRST_DAY.add(index, 'day'))
    const slump = day.startsWith('202504') ? -19_000 : 0
    // The waves replace random numbers, so each run gives the same amounts. The first day gives
    // exactly 9,000, and the wave can outweigh the slowly rising base, which makes some days a
    // loss.
    const swing = Math.round(9_000 + index * 6 + 34_000 * Math.sin(index * 1.7) * Math.cos(index * 0.6))
    return { account: 'fund', day, amount: swing + slump }
  }).filter(({ day }) => !day.startsWith(GAP))

/** Earnings that are not in the ledger. The products' own pages show the same amounts. */
const unbooked = (): Earning[] => [
  ...MATURED,
  ...(memory.hasSoldFunds ? soldFunds() : []),
  ...tradedFunds().flatMap(fund =>
    dailyIncomesOf(fund).map(
      (amount, index): Earning => ({ account: 'fund', day: dayOf(dayjs().subtract(index + 1, 'day')), amount }),
    ),
  ),
  ...allTargets()
    .map((target): Earning => ({ account: 'target', day: dayOf(target.incomeEndDate), amount: earnedBy(target) }))
    .filter(({ amount }) => amount),
]

/**
 * Only interest that went into the account counts. Entries of a single plan, such as 'target/7',
 * are included under their product.
 */
const booked = () =>
  PRODUCTS.flatMap(([account]) =>
    entriesOf(account)
      .filter(({ kind, status, direction }) => kind === 'interest' && status === 'successful' && direction === 1)
      .map(({ time, amount }) => ({ account, amount, day: dayOf(time) })),
  )

/** Only includes days up to yesterday, so the member's actions do not change them. */
function earnings() {
  // Returns before the list is stored, so nothing is remembered for a new member.
  if (saver.isNew) return []
  // The end is not included. On 10 June the list normally runs to 9 June, and with `isLate` to 8
  // June.
  const end = dayOf(dayjs().subtract(memory.isLate ? 1 : 0, 'day'))
  memory.earnings ??= [...booked(), ...unbooked()].filter(({ day }) => day < end)
  return memory.earnings
}

const within = (period: string, all = earnings()) => all.filter(({ day }) => day.startsWith(period))

/** Null if there are no rows. */
const sumOf = (list: { amount: number }[]) => (list.length ? sum(list, row => row.amount) : null)

/** The sum of each day, month or year since `first`. The latest one is "/" until it has earnings. */
function series(first: Dayjs, count: number, unit: 'day' | 'month' | 'year') {
  // Read once here and passed to `within` for each period.
  const all = earnings()
  const digits = { day: 'YYYYMMDD', month: 'YYYYMM', year: 'YYYY' }[unit]
  const latest = dayjs().subtract(1, 'day')
  // Periods that start in the future are dropped. An empty period before yesterday's gets null,
  // and yesterday's or a later one gets "/". On 1 June, when yesterday is 31 May, an empty April
  // is null, while May and June both show "/".
  return Array.from({ length: count }, (_, index) => first.add(index, unit))
    .filter(date => !date.isAfter(dayjs()))
    .map(date => ({
      date,
      sum: sumOf(within(date.format(digits), all)) ?? (date.isBefore(latest, unit) ? null : '/'),
    }))
}

/**
 * The numbers are given before the filter, so products without an amount leave gaps and do not
 * shift the others. Losses stay in, since only 0 and null are dropped.
 */
const lines = (amountOf: (account: Account) => number | null) =>
  PRODUCTS.map(([account, productName, screen], index) => ({
    productType: index + 1,
    productName,
    amount: amountOf(account) ?? 0,
    ...linksTo(screen),
  })).filter(({ amount }) => amount)

/** By product. `period` is YYYY, YYYYMM or YYYYMMDD. */
export function earnedIn(period: string) {
  const list = within(period)
  return lines(account => sumOf(list.filter(earning => earning.account === account)))
}

/**
 * `monthsAgo(0)` is the start of this month, which also serves as the end of last month.
 */
const monthsAgo = (count: number) => dayjs().startOf('month').subtract(count, 'month')
/**
 * Falls back to 0 so that months without earnings can still be subtracted from each other.
 */
const incomeOf = (month: Dayjs) => sumOf(within(month.format('YYYYMM'))) ?? 0
const summary = () => ({ title: `${monthsAgo(1).format('MMMM')} Earnings`, monthIncome: incomeOf(monthsAgo(1)) })

/**
 * `gain` and `rate` are ready-made texts, not worked out from the member's earnings.
 */
const recommendation = (
  productName: string,
  gain: string,
  rate: string,
  bgColor?: string[],
): IntelligentRecommendation => ({
  productName,
  majorTitle: [{ text: 'You could earn ' }, { text: gain, fontFamily: true }, { text: ' more' }],
  secondaryTitle: [
    { text: rate, fontFamily: true, fontSize: 20 },
    { text: ' p.a., paid daily', color: '#6F7B85' },
  ],
  tagList: [
    ['padlock', 'Insured'],
    ['limit', 'From ₦1,000'],
    ['check', 'No fees'],
  ].map(([icon, name]) => ({ name, icon: staticFile(`icons/${icon}.png?ink=6A35FF`) })),
  bgColor,
  androidJumpUrl: screenLink('SavingHome'),
})

/** Last month has a full ranking, the one before a short one, and the third none. */
const EARNERS = [100, 45, 0]

/**
 * `yesterdayIncome` stays null when yesterday has no rows, as with `isLate`, while the other sums
 * fall back to 0. The yearly calendar counts from 2024, so a `query.year` of 2026 asks for three
 * years.
 */
export const handlers = [
  get('/api/finance-bff-product/v1/saving/finance/totalIncome', () =>
    ok({
      isNoTotalIncome: saver.isNew,
      totalIncome: sumOf(earnings()) ?? 0,
      yesterdayIncome: sumOf(within(dayjs().subtract(1, 'day').format('YYYYMMDD'))),
      monthIncome: incomeOf(dayjs()),
    }),
  ),
  get('/api/finance-bff-product/v1/saving/finance/incomeCalendarYear', ({ query }) =>
    ok(
      series(FIRST_DAY, Number(query.year) - FIRST_DAY.year() + 1, 'year').map(({ date, sum }) => ({
        year: date.year(),
        yearIncome: sum,
      })),
    ),
  ),
  get('/api/finance-bff-product/v1/saving/finance/incomeCalendarMonth', ({ query }) =>
    ok(
      series(dayjs(`${query.year}-01-01`), 12, 'month').map(({ date, sum }) => ({
        month: date.month() + 1,
        monthIncome: sum,
      })),
    ),
  ),
  post<{ year: number; month: number }>(
    '/api/finance-bff-product/v1/saving/finance/monthlyIncome',
    ({ body: { year = 0, month = 1 } }) => {
      // The body counts months from 1, but `Date` counts from 0.
      const first = dayjs(new Date(year, month - 1))
      // `series` still includes today, which is removed here: on 10 June the days are 1 to 9.
      const days = series(first, first.daysInMonth(), 'day').filter(({ date }) => date.isBefore(dayjs(), 'day'))
      return ok(days.map(({ date, sum }) => ({ day: date.date(), dailyIncome: sum })))
    },
  ),
  post<{ date: number }>('/api/finance-bff-product/v1/saving/finance/incomeBreakdown', ({ body }) =>
    ok(earnedIn(String(body.date)).map(({ amount, ...line }) => ({ ...line, income: amount }))),
  ),

  get('/api/finance-bff-product/v1/saving/monthReport/getMonthReport', () => ok(saver.isNew ? null : summary())),
  get('/api/finance-bff-product/v1/saving/monthReport/getMonthReportEarning', () => {
    const list = earnedIn(monthsAgo(1).format('YYYYMM'))
    // Lines with an equal best amount all get the badge. An empty list gives -Infinity, but then
    // there is no line to compare.
    const best = Math.max(...list.map(({ amount }) => amount))
    const topEarnerPic = staticFile('earnings/top-earner-badge-42x42.png')
    return ok({
      ...summary(),
      profitDifference: incomeOf(monthsAgo(1)) - incomeOf(monthsAgo(2)),
      compareMonth: monthsAgo(2).format('MMMM'),
      productMonthList: list.map(line => (line.amount === best ? { ...line, topEarnerPic } : line)),
    })
  }),
  get('/api/finance-bff-product/v1/saving/monthReport/getMonthReportInvest', () => {
    // Movements from this month's first midnight on are left out, so these are the balances at the
    // end of last month.
    const productMonthList = lines(account => balanceOf(account, monthsAgo(0).valueOf()))
    return ok({
      monthEndTotalInvest: sumOf(productMonthList) ?? 0,
      investTipsShow: {
        tips: 'Money in your Kovalo balance earns nothing. Put it to work.',
        androidJumpUrl: screenLink('SavingHome'),
      },
      productMonthList,
    })
  }),
  get('/api/finance-bff-product/v1/saving/monthReport/getIntelligentRecommendationList', () =>
    ok([
      recommendation('Lockora', '₦1,250.00', '20%'),
      {
        ...recommendation('Target Savings', '₦860.00', '12%', ['#E4F5F1', '#E4F5F1', '#fff']),
        buttonContent: 'Set a Target',
      },
    ]),
  ),
  get('/api/finance-bff-product/v1/saving/monthReport/getLastMonthConfig', () =>
    ok({
      lastMonthList: [1, 2, 3]
        .map(monthsAgo)
        .map(date => ({ monthDesc: date.format('MMM YYYY'), year: date.year(), month: date.month() + 1 })),
      rankingBottomAd: {
        icon: staticFile('earnings/coin.png'),
        title: 'Climb the ranking',
        subTitle: 'Earn up to 20% p.a.',
        buttonContent: 'Save Now',
        iosJumpUrl: screenLink('SavingHome'),
        androidJumpUrl: screenLink('SavingHome'),
      },
    }),
  ),
  post<{ year: number; month: number; pageNum: number; pageSize: number }>(
    '/api/finance-bff-product/v1/saving/monthReport/getSavingIncomeRanking',
    ({ body: { year, month = 1, pageNum = 1, pageSize = 20 } }) => {
      // Seen from June, April gives 2. Without a year, last month is used.
      const ago = year ? monthsAgo(0).diff(new Date(year, month - 1), 'month') : 1
      // This month gives index -1 and older months run past the end, so both have no ranking.
      const totalCount = EARNERS[ago - 1] ?? 0
      // The divisor grows with the index, so the rows are already in ranking order. Last month's
      // first row has 284,650,075 - 9,130,011 = 275,520,064.
      const all = Array.from({ length: totalCount }, (_, index) => ({
        mobileNo: `0${[803, 816, 705, 902, 813][(index + ago) % 5]}****${String(((index + ago) * 7919) % 1000).padStart(3, '0')}`,
        monthIncome: Math.round((284_650_075 - ago * 9_130_011) / (1 + index * 0.37)),
      }))
      // Spreading 0 adds nothing, so an empty ranking has no `myRanking`. For last month it is
      // 1284 + 97 = 1381. `totalCount` covers all pages.
      return ok({
        ...(totalCount && { myRanking: 1284 + ago * 97, encourageText: 'You earned more than 86% of all savers' }),
        incomeRankingList: { list: rowsOfPage(all, { pageNum, pageSize }), totalCount },
      })
    },
  ),
]

/**
 * Pairs the parameters of an example with a history that reaches back to 2024.
 */
const since2024 = (params: Record<string, number>) => ({
  params,
  given: () => Object.assign(memory, { hasSoldFunds: true }),
})

/**
 * `lossAndPayout` opens March 2025, which holds the fixed payout of 12,345,678, and `gap` opens
 * the month that `soldFunds` leaves out.
 */
export const examples: Examples = {
  FinanceEarnings: {
    noEarnings: { given: beNewMember },
    notYet: { given: () => Object.assign(memory, { isLate: true }) },
    lossAndPayout: since2024({ chooseYear: 2025, chooseMonth: 3, typeIndex: 1 }),
    gap: since2024({ chooseYear: 2024, chooseMonth: 8, typeIndex: 1 }),
    firstMonth: since2024({ chooseYear: 2024, chooseMonth: 1, typeIndex: 0 }),
    years: since2024({ typeIndex: 2 }),
  },
}
