/*
 * Handles buying and redeeming funds and withdrawing the cash that redemptions leave on hold. The
 * refuse functions return either a failure or false, so a handler writes `refuse… || ok(…)` and
 * its order is placed only when nothing objects. Orders are built with the helpers in book.ts and
 * recorded with `placeOrder`, after which holdings and daily totals change by themselves, since
 * both are computed from the ledger. The limits apply until `investor.isUpgraded` is set by the
 * review in account.ts.
 */
import dayjs from 'dayjs'
import type { Examples, Pages } from '..'
import { fail, get, ok, post } from '../reply'
import {
  entriesOf,
  entryOf,
  type Order,
  placeOrder,
  RESULT_STATUS,
  type Status,
  saver,
  totalsOf,
} from '../savings/ledger'
import {
  cashOnHold,
  FEE_RATE,
  feeOf,
  fundOf,
  holdingOf,
  investor,
  LIMITS,
  ON_HOLD,
  purchaseOf,
  redemptionOf,
  tradeOf,
} from './book'
import { named } from './market'

export function levelCheckOf(amount = 0) {
  // Checked first, because upgrading the account does not help an app that is too old.
  if (investor.hasOldApp)
    return { code: 'LOW_VERSION', content: 'Please update your Kovalo app to invest in this fund.' }
  // Exactly 50,000,000 still passes. An empty object means there is no objection.
  return amount > LIMITS.single && !investor.isUpgraded ? { code: 'UPGRADE', upgrade: true } : {}
}

/**
 * A missing id falls back to AGF, which is open. Of the catalogue, only ARMEF is closed.
 */
export const refuseClosed = (fundId?: string) => !fundOf(fundId).allowSubscription && fail('14030055')

function refuseAboveLimit(amount: number) {
  // Counts from midnight, and the new amount is added before comparing. With 9,000,000 already out
  // today, another 1,000,000 just passes.
  const { moneyOut } = totalsOf(entriesOf('fund', { startTime: dayjs().startOf('day').valueOf() }))
  return (
    !investor.isUpgraded &&
    moneyOut + amount > LIMITS.redeemedInADay &&
    fail('14030024', 'Daily redemption limit exceeded')
  )
}

interface Redemption {
  fundId: string
  units: string
  receiveAccountTyp: number
  isJoinRanking: boolean
}

function refuseRedemption({ fundId, units }: Partial<Redemption>) {
  const held = holdingOf(fundOf(fundId))
  // Written as a negation so that units which are missing or not a number are refused too: every
  // comparison with NaN is false.
  if (!(Number(units) > 0 && Number(units) <= held.units)) return fail('14030011', 'You do not have that many units')
  // The limit applies to the value before any penalty. For AGF at 4,668, 2,142 units (9,998,856)
  // pass and 2,143 (10,003,524) do not.
  return refuseAboveLimit(Number(units) * held.sellPrice)
}

/** For units that are less than 30 days old. */
const penaltyOf = (held: ReturnType<typeof holdingOf>, units: number) =>
  held.days < 30 ? Math.round(units * held.sellPrice * 0.01) : 0

/**
 * Any other type, or none, pays into the balance. The two request bodies spell this field
 * differently, `receiveAccountTyp` and `receiveAccountType`, and each handler must read its own.
 */
const accountOf = (type?: number) => (type === 40 ? 'tillora' : 'balance')

/**
 * Takes cash out of the on-hold account and touches no units. The handler adds the account that
 * receives it.
 */
const withdrawalOf = (amount: number): Order => ({
  kind: 'withdrawal',
  transType: 'T7',
  title: 'Fund Redeem (Withdraw On-hold)',
  amount,
  from: ON_HOLD,
  more: { subTransType: 'x7_02', fee: 0 },
})

function detailOf({ query }: { query: Record<string, string> }) {
  const entry = entryOf(query.orderId)
  if (!entry) return fail('14030002', 'The order does not exist')
  // A purchase entry includes its fee, so the fee is taken off again for the purchase amount:
  // 2,010,000 paid is 2,000,000 plus 10,000. Redemptions have a fee of 0, so both amounts are
  // equal.
  const { fundId, fee, units } = tradeOf(entry)
  return ok({
    status: RESULT_STATUS[entry.status],
    fundName: fundOf(fundId).fundName,
    purchaseAmount: entry.amount - fee,
    processingFee: fee,
    paymentAmount: entry.amount,
    createTime: entry.time,
    transType: entry.transType,
    units,
  })
}

type Purchase = { fundId: string; amount: number }

export const handlers = [
  get('/api/finance-fund-product/v1/fund/getFundLastPrice', ({ query }) => {
    const { fundType, buyPrice, sellPrice } = fundOf(query.fundId)
    return ok({ fundType, lastBuyPrice: buyPrice, lastSellPrice: sellPrice })
  }),
  get('/api/finance-fund-product/v1/order/getProductBeforeOrder', () =>
    ok({
      fundConfig: { purchaseFeeRate: FEE_RATE, purchaseMinAmount: 100_000 },
      cashLevel: [500_000, 1_000_000, 2_000_000, 5_000_000],
    }),
  ),
  get('/api/finance-fund-product/v1/fund/riskRemind', ({ query }) =>
    ok({
      showContent: query.fundId === 'ARMDF',
      riskRemindContent:
        'This fund carries more risk than your risk assessment suggests. Its price can fall as well as rise.',
    }),
  ),
  post<Purchase>('/api/finance-fund-product/v1/order/purchaseTrialCal', ({ body: { amount = 0 } }) =>
    ok({ feeAmount: feeOf(amount), totalAmount: amount + feeOf(amount) }),
  ),
  post<Purchase>('/api/finance-fund-product/v1/order/checkPreOrder', ({ body }) => ok(levelCheckOf(body.amount))),
  post<Purchase>('/api/finance-fund-product/v1/order/createPurchaseOrder', ({ body: { fundId = '', amount = 0 } }) => {
    // Building the order records nothing yet; `placeOrder` is only reached if the fund is open.
    const order = purchaseOf(fundId, amount)
    return refuseClosed(fundId) || ok({ orderId: placeOrder({ ...order, from: 'balance' }), totalAmount: order.amount })
  }),
  post<Redemption>('/api/finance-fund-product/v1/order/redeemPreview', ({ body }) => {
    const held = holdingOf(fundOf(body.fundId))
    const units = Number(body.units)
    // The final price of a priced fund is not known yet, so the preview gives a range of 0.5%
    // either way: 4,644.66 to 4,691.34 for AGF. An income fund has a single price.
    const spread = held.fundType === 1 ? 0.005 : 0
    const [minSellPrice, maxSellPrice] = [held.sellPrice * (1 - spread), held.sellPrice * (1 + spread)]
    // Based on today's sell price and taken off both ends of the range. All 24.6167 ARMDF units,
    // worth about 1,940,000 and bought four days ago, cost 19,400.
    const penaltyFee = penaltyOf(held, units)
    // The refusal must come first: it guarantees that `held.units` is above 0 before the dividend
    // is divided by it. The rate is read through `fundOf` because `held.returnRate` is the
    // member's own return.
    return (
      refuseRedemption(body) ||
      ok({
        minSellPrice,
        maxSellPrice,
        minEstimatedAmount: Math.round(units * minSellPrice) - penaltyFee,
        maxEstimatedAmount: Math.round(units * maxSellPrice) - penaltyFee,
        returnRate: fundOf(body.fundId).returnRate,
        penaltyFee,
        penaltyFeeDesc: 'Units that are redeemed within 30 days of their purchase carry a penalty of 1%.',
        penaltyMsg: penaltyFee ? 'A penalty applies: these units are less than 30 days old.' : '',
        occuredDividendAmount: Math.round((held.quarterlyDividendAmount * units) / held.units),
      })
    )
  }),
  post<Redemption>(
    '/api/finance-fund-product/v1/order/checkRedeemAmountLimit',
    ({ body }) => refuseRedemption(body) || ok(),
  ),
  post<Redemption>('/api/finance-fund-product/v1/order/createRedeemOrder', ({ body }) => {
    // Redeeming can add the member to the leaderboard but never remove them; a false value keeps
    // the earlier choice.
    investor.isJoined ||= !!body.isJoinRanking
    const { fundId = '', units } = body
    const order = redemptionOf(fundId, Number(units))
    // The penalty lowers the money that is paid out, while the order still takes the full number
    // of units.
    const amount = order.amount - penaltyOf(holdingOf(fundOf(fundId)), Number(units))
    const paid = { ...order, amount, to: accountOf(body.receiveAccountTyp) } as const
    // The order starts as processing, yet its units leave the holding at once, because
    // `positionOf` counts every redemption that has not failed.
    return refuseRedemption(body) || ok({ orderId: placeOrder(paid, 'processing') })
  }),
  post<{ amount: number; receiveAccountType: number }>(
    '/api/finance-fund-product/v1/order/createWithdrawOrder',
    ({ body: { amount = 0, receiveAccountType } }) => {
      // A missing amount defaults to 0 and is refused here.
      if (amount <= 0 || amount > cashOnHold()) return fail('14030012', 'Invalid withdrawal amount')
      const order = { ...withdrawalOf(amount), to: accountOf(receiveAccountType) } as const
      // Withdrawals share the daily limit with redemptions, but they complete immediately.
      return refuseAboveLimit(amount) || ok({ orderId: placeOrder(order, 'successful') })
    },
  ),
  get('/api/finance-fund-product/v1/order/purchaseDetail', detailOf),
  get('/api/finance-fund-product/v1/order/redeemDetail', detailOf),
]

const ORDER = 'FUND0000001'

/**
 * The fixed order number appears both in the screen's parameters and in the placed order, so that
 * `detailOf` can find the entry when the result screen asks for it.
 */
const ended = (order: Order, status: Status, params = {}) => ({
  params: { transType: order.transType, orderId: ORDER, ...params },
  given: () => placeOrder({ ...order, orderNo: ORDER }, status),
})

/**
 * These match the past orders in book.ts: 5,328.1493 AGF units bought less 312.5 redeemed, and the
 * 1,458,750 which that redemption put on hold.
 */
export const pages: Pages = {
  FundPurchase: named('AGF'),
  FundRedeem: { ...named('AGF'), units: 5015.6493 },
  FundWithdrawOnHold: { amount: redemptionOf('AGF', 312.5).amount },
}

/**
 * The redemption examples use whole holdings: 24.6167 ARMDF units, recent enough for a penalty,
 * and 29 automatic purchases of 5,000 ARMMMF units. If the past orders shrink, these amounts are
 * refused.
 */
export const examples: Examples = {
  FundPurchase: {
    riskReminder: { params: named('ARMDF') },
    income: { params: named('ARMMMF') },
    closed: { params: named('ARMEF') },
    lowVersion: { given: () => Object.assign(investor, { hasOldApp: true }) },
  },
  FundRedeem: {
    initialLossAndPenalty: { params: { ...named('ARMDF'), units: 24.6167 } },
    income: { params: { ...named('ARMMMF'), units: 145_000 } },
  },
  FundWithdrawOnHold: { tilloraNewcomer: { given: () => Object.assign(saver, { isTilloraOpen: false }) } },
  MutualFundTransResult: {
    default: ended(purchaseOf('AGF', 2_000_000), 'successful'),
    refused: ended(purchaseOf('AGF', 2_000_000), 'failed'),
    running: ended(purchaseOf('AGF', 2_000_000), 'processing'),
    withdrawal: ended(withdrawalOf(500_000), 'successful'),
  },
  FundRedeemResult: {
    default: ended(redemptionOf('AGF', 250), 'processing'),
    joined: ended(redemptionOf('AGF', 250), 'successful', { isJoinRanking: true }),
  },
}
