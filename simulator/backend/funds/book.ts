/*
 * Holds the fund catalogue, the investor's flags and limits, and the arithmetic that turns ledger
 * entries into holdings. Purchases and redemptions are built here as ledger orders, and a set of
 * past ones is registered when the module loads. No holding is stored: `positionOf` works out
 * units, cost and gain from the entries each time, `dailyIncomesOf` spreads the gain over days,
 * and `holdingOf` joins both for the handlers. Amounts are in minor units, and units are rounded
 * to four decimals throughout.
 */
import dayjs from 'dayjs'
import { sum } from '../lists'
import { remember } from '../reply'
import { addPast, balanceOf, type Entry, eachDay, entriesOf, type Order } from '../savings/ledger'

/** Prices are minor units. An income fund's unit is always one naira. */
const fund = (fundId: string, name: string, returnRate: number, buyPrice = 100, riskLevel = 1) => ({
  fundId,
  fundName: `Olbrix ${name} Fund`,
  fundType: buyPrice === 100 ? 2 : 1,
  returnType: buyPrice === 100 ? 'Annual Yield' : 'YTD',
  fundManager: 'Olbrix Asset Management',
  allowSubscription: fundId === 'ARMEF' ? 0 : 1,
  sellPrice: buyPrice === 100 ? 100 : Math.round(buyPrice * 97) / 100,
  returnRate,
  buyPrice,
  riskLevel,
})

const MORE =
  'Balanced, Halal, Eurobond, Infrastructure, Real Estate, Agriculture, Banking, Energy, Dividend, Education, Retirement, Treasury, Consumer, Technology, Healthcare, Gold, Frontier, Index'

/**
 * The order matters: rankings and the leaderboard pick funds by position, and returns fall from
 * first to last. Only ARMMMF has a price of 100, which makes it the one income fund. The others
 * sell at 97% of their buy price, so AGF costs 4,812.37 and sells at 4,668. The generated rates
 * drop by 0.007 each, from 0.098 for OF10 to -0.021 for OF27.
 */
export const FUNDS = [
  fund('AGF', 'Aggressive Growth', 0.3864, 4_812.37, 4),
  fund('ARMDF', 'Discovery', 0.2941, 81_245.6, 3),
  fund('ARMEF', 'Ethical', 0.2417, 6_530.18),
  fund('ARMMMF', 'Money Market', 0.2105, 100, 5),
  fund('ARMFIF', 'Fixed Income', 0.1288, 121.54, 2),
  fund('ARMSTBF', 'Short Term Bond', 0.1032, 109.81, 2),
  ...MORE.split(', ').map((name, index) => fund(`OF${index + 10}`, name, (98 - index * 7) / 1000, 1_050 + index * 317)),
]

export type Fund = ReturnType<typeof fund>

/**
 * An unknown or missing id gives the first fund, AGF, so callers need no check, but a mistyped id
 * goes unnoticed.
 */
export const fundOf = (fundId: unknown) => FUNDS.find(entry => entry.fundId === fundId) ?? (FUNDS[0] as Fund)

/** The member's actions besides orders. */
export const investor = remember(() => ({
  isJoined: false,
  isUpgraded: false,
  /** The host is too old for fund orders. */
  hasOldApp: false,
}))

/** The limits until the account is upgraded, in minor units. */
export const LIMITS = { single: 50_000_000, holding: 500_000_000, redeemedInADay: 10_000_000 }
export const FEE_RATE = 0.005
/**
 * The cap is reached at 40,000,000: a purchase of 2,000,000 costs 10,000, one of 50,000,000 costs
 * 200,000 instead of 250,000.
 */
export const feeOf = (amount: number) => Math.min(Math.round(amount * FEE_RATE), 200_000)

export const ON_HOLD = 'fund/onHold'

interface Trade {
  fundId: string
  subTransType: string
  units: number
  fee: number
}

/**
 * An unchecked cast. Withdrawals of cash on hold carry no `fundId` or `units`, so both are
 * undefined for them.
 */
export const tradeOf = ({ more }: Entry) => more as unknown as Trade

/** `priceShare` is the purchase price of a unit, as a fraction of today's price. */
export function purchaseOf(fundId: string, amount: number, { priceShare = 1, isAutomatic = false } = {}): Order {
  const fee = feeOf(amount)
  // The fee buys no units; it is added on top of the amount. With a price share of 0.78,
  // 20,000,000 in AGF buys 20,000,000 / 3,753.6486 = 5,328.1493 units, and 20,100,000 is paid.
  const units = Number((amount / (fundOf(fundId).buyPrice * priceShare)).toFixed(4))
  return {
    kind: 'deposit',
    transType: 'x6',
    title: isAutomatic ? 'Mutual Fund Auto-Invest' : 'Mutual Fund Purchase',
    amount: amount + fee,
    to: `fund/${fundId}`,
    more: { fundId, subTransType: isAutomatic ? 'x6_01' : 'x6_02', units, fee },
  }
}

/**
 * Uses the sell price and charges no fee: 312.5 AGF units give 1,458,750. A penalty for early
 * redemption is taken off in orders.ts.
 */
export const redemptionOf = (fundId: string, units: number): Order => ({
  kind: 'withdrawal',
  transType: 'x7',
  title: 'Mutual Fund Redeem',
  amount: Math.round(units * fundOf(fundId).sellPrice),
  from: `fund/${fundId}`,
  more: { fundId, subTransType: 'x7_01', units, fee: 0 },
})

addPast(() =>
  eachDay(200, (day, ago) => {
    // The weekly rule matches days 3, 10 and so on up to 199, which is 29 purchases of 5,000
    // units. The AGF redemption must stay later than the AGF purchase that covers it. The ARMDF
    // purchase is recent enough to carry a penalty.
    const time = day.hour(9).minute(12).valueOf()
    return [
      ago % 7 === 3 && { ...purchaseOf('ARMMMF', 500_000, { isAutomatic: true }), time },
      ago === 190 && { ...purchaseOf('AGF', 20_000_000, { priceShare: 0.78 }), time },
      ago === 75 && { ...purchaseOf('ARMEF', 3_000_000, { priceShare: 0.9 }), time },
      ago === 40 && { ...redemptionOf('AGF', 312.5), to: ON_HOLD, time },
      ago === 12 && { ...purchaseOf('AGF', 5_000_000), status: 'failed', time },
      ago === 4 && { ...purchaseOf('ARMDF', 2_000_000), time },
    ]
  }),
)

export const cashOnHold = () => balanceOf(ON_HOLD)

/** The return of a fund on one day, as a fraction. Always the same for the same day. */
const dailyRate = ({ returnRate, fundType }: Fund, ago: number) =>
  (returnRate / 365) * (1 + (fundType === 1 ? 3 : 0.1) * Math.sin(ago * 1.7) * Math.cos(ago * 0.6))

/** Now, or just before `endTime`. */
function positionOf(held: Fund, endTime?: number) {
  const entries = entriesOf(`fund/${held.fundId}`, { endTime })
  // Purchases count once they succeed, but redemptions count unless they failed, so units in a
  // running redemption cannot be redeemed again.
  const bought = entries.filter(({ direction, status }) => direction === 1 && status === 'successful')
  const sold = entries.filter(({ direction, status }) => direction === 2 && status !== 'failed')
  const unitsOf = (trades: Entry[]) => sum(trades.map(entry => tradeOf(entry).units))
  // Rounding removes floating-point residue, so a fund that was sold completely has exactly 0
  // units and drops out of `holdings`.
  const units = Number((unitsOf(bought) - unitsOf(sold)).toFixed(4))
  // The average over all purchases without fees; sales do not change it. The fallback to 1 avoids
  // 0 / 0 for a fund that was never bought.
  const costPerUnit = sum(bought.map(entry => entry.amount - tradeOf(entry).fee)) / (unitsOf(bought) || 1)
  const amount = Math.round(units * held.sellPrice)
  const days = dayjs().diff(dayjs(bought.at(-1)?.time).startOf('day'), 'day')
  // Half of the yearly return, in proportion to the days and for 91 days at most. Priced funds get
  // none.
  const dividend = held.fundType === 2 ? Math.round((amount * held.returnRate * Math.min(days, 91)) / 730) : 0
  // For AGF this is 23,413,051 - 18,826,985 = 4,586,066.
  const gain = amount - Math.round(units * costPerUnit) + dividend
  return { entries, units, costPerUnit, amount, days, dividend, gain }
}

/**
 * The earnings of a holding on each day up to yesterday, newest first. They vary from day to day, and add up to its
 * gain at midnight, so today's orders do not change them.
 */
export function dailyIncomesOf(held: Fund) {
  const { amount, days, gain } = positionOf(held, dayjs().startOf('day').valueOf())
  const swings = Array.from({ length: days }, (_, index) => Math.round(amount * dailyRate(held, index + 1)))
  const rest = gain - sum(swings)
  // Rounds the running total instead of each share, so the parts add up to `rest` exactly: 10 over
  // 3 days gives 3, 4 and 3. With no days the list is empty and this never divides.
  const restUpTo = (count: number) => Math.round((rest * count) / days)
  return swings.map((swing, index) => swing + restUpTo(index + 1) - restUpTo(index))
}

export function holdingOf(held: Fund) {
  const { entries, units, costPerUnit, amount, days, dividend } = positionOf(held)
  const incomes = dailyIncomesOf(held)
  const totalReturn = sum(incomes)
  // `returnRate` here replaces the fund's yearly rate with the member's own return on cost. Use
  // `fundOf` where the fund's rate is needed. Without units it is 0 rather than a division by
  // zero.
  return {
    ...held,
    units,
    amount,
    costPerUnit,
    days,
    totalReturn,
    returnRate: units && totalReturn / (units * costPerUnit),
    yesterdayReturnAmount: incomes[0] ?? 0,
    quarterlyDividendAmount: dividend,
    dividendContent: dividend
      ? `A dividend of ₦${(dividend / 100).toFixed(2)} is expected at the end of this quarter.`
      : '',
    processingOrder: entries.filter(({ status }) => status === 'processing').length,
  }
}

export function tradedFunds() {
  // Entries without a fund add undefined to the set, which matches no fund in the catalogue.
  const traded = new Set(entriesOf('fund').map(entry => tradeOf(entry).fundId))
  return FUNDS.filter(({ fundId }) => traded.has(fundId))
}

export const holdings = () =>
  tradedFunds()
    .map(holdingOf)
    .filter(({ units }) => units > 0)

/** The value of all holdings, in minor units. */
export const holdingAmount = () => sum(holdings().map(({ amount }) => amount))

/** Includes a fund that was sold completely today. */
export const totalOf = (field: 'totalReturn' | 'yesterdayReturnAmount') =>
  sum(tradedFunds().map(fund => holdingOf(fund)[field]))
