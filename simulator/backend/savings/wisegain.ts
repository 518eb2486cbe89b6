/*
 * Simulates a savings fund with purchases, redemptions, daily income and recurring plans. Orders
 * and income are entries in the shared ledger, from which balances, history and the daily limit
 * are worked out, while plans and the switches for special replies sit in memory. A purchase
 * places its order first and adds the fee once that order is paid. A redemption is checked against
 * the day's limit before it is placed. Creating and updating a plan both go through savePlan,
 * whose outcome depends on memory.planStatus. The examples set that state before a page opens.
 */
import type { PreCheck, RecurringPlan, RecurringPlanChange } from 'app/pages/wisegain/service'
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { investor } from '../funds/book'
import { whenPaid } from '../payments'
import { fail, get, ok, post, remember } from '../reply'
import { askForRiskCheck } from '../riskChecks'
import { orderDetail, PAYEE_ACCOUNTS } from './common'
import {
  addPast,
  balanceOf,
  beNewMember,
  eachDay,
  entriesOf,
  HISTORY_STATUS,
  interestOf,
  pageOf,
  placeOrder,
  type Status,
  saver,
  yesterdayInterestOf,
} from './ledger'

const NO_ORDER = '14030004'
const RATE = 0.2134
/**
 * The fee that is charged. FULL_FEE_RATE only produces the higher figure shown beside it, and no
 * order uses it.
 */
const FEE_RATE = 0.005
const FULL_FEE_RATE = 0.01
const INSTANT_LIMIT = 5_000_000
const HIGH_LEVEL = 'Hold ₦500,000 or more to save without a fee'

const SAVE = { kind: 'deposit', transType: 'ai', title: 'Wisegain Save', to: 'wisegain' } as const
const WITHDRAWAL = { kind: 'withdrawal', transType: 'ah', title: 'Wisegain Withdraw', from: 'wisegain' } as const
const INCOME = { kind: 'interest', transType: 'aj', title: 'Wisegain Income', to: 'wisegain' } as const

/**
 * Serves both as the stored plan of the examples and as route parameters. Its id equals the
 * starting value of memory.lastPlan, so the first new plan becomes WG1002 and doesn't collide with
 * it.
 */
const PLAN = { autoSaveTaskId: 'WG1001', autoSaveAmount: 1_000_000, savingFrequencyType: 3, savingFrequencyDate: 5 }

/**
 * planStatus decides what savePlan does: 1 stores the plan, 0 asks for a risk check first and 2
 * refuses. Amounts are in hundredths of a naira, so the daily limit is ₦100,000.
 */
const memory = remember(() => ({
  plans: [] as RecurringPlan[],
  lastPlan: 1001,
  /** The reply of the level checks. */
  level: {} as PreCheck,
  /** The `status` in the reply about a plan. */
  planStatus: 1,
  /** The maximum withdrawal per day until the account is upgraded. */
  dailyLimit: 10_000_000,
}))

// Income shrinks with age and wobbles in steps of 310: one day ago gives 7400 - 36 + 620 = 7984.
// The formula can go below zero for a longer history, for example -160 at 210 days. Saves fall on
// every sixth day, and those 12, 54, 96 and so on days ago failed. Since 42 is a multiple of 6,
// each of these failures lands on a save day.
addPast(() =>
  eachDay(180, (day, ago) => [
    { ...INCOME, amount: 7400 - ago * 36 + ((ago * 7) % 5) * 310, time: day.hour(6).valueOf() },
    ago % 6 === 0 && {
      ...SAVE,
      amount: 500_000,
      time: day.hour(10).valueOf(),
      status: ago % 42 === 12 ? 'failed' : 'successful',
    },
    ago % 45 === 9 && { ...WITHDRAWAL, amount: 300_000, time: day.hour(15).valueOf() },
  ]),
)

/**
 * Income is left out here, so it neither appears in the transaction history nor counts when
 * deciding whether the customer is new.
 */
const orders = () => entriesOf('wisegain').filter(({ kind }) => kind !== 'interest')
const feeOn = (amount: number) => Math.round(amount * FEE_RATE)

/**
 * Adds the requested amount to what has left the fund since midnight. With 9,700,000 already
 * redeemed, another 300,000 just reaches the default limit and passes, while 300,001 does not. An
 * upgraded investor has no limit.
 */
function withinDailyLimit(amount = 0) {
  if (investor.isUpgraded) return true
  const today = entriesOf('wisegain', { startTime: dayjs().startOf('day').valueOf() })
  // The sum starts from the requested amount, so the new withdrawal is counted before it has an
  // entry. Direction 2 marks money going out.
  return today.reduce((sum, entry) => sum + (entry.direction === 2 ? entry.amount : 0), amount) <= memory.dailyLimit
}
const overTheLimit = () => fail('14030024', 'You have reached your daily redemption limit.')

/**
 * Finds the next date on which a plan saves. The search starts tomorrow, so a plan for the 5th
 * that is asked about on the 5th gives the 5th of next month.
 */
function nextDateOf({ savingFrequencyType: type, savingFrequencyDate: date }: RecurringPlan) {
  let day = dayjs().add(1, 'day')
  // Type 1 takes tomorrow, type 2 matches a weekday and other types match a day of the month.
  // dayjs numbers Sunday 0, which becomes 7 here. The loop ends only on a match, so the date must
  // be 1 to 7 for a weekday or 1 to 31 for a month. A plan for the 31st skips shorter months: from
  // 10 April the answer is 31 May.
  while (type !== 1 && (type === 2 ? day.day() || 7 : day.date()) !== (Number(date) || 1)) day = day.add(1, 'day')
  return day.format('YYYY-MM-DD')
}

/**
 * Stores a new or changed plan and builds the reply. An existing id means a change, and without
 * one the next number is taken, even if the plan is then not kept.
 */
function savePlan({
  autoSaveTaskId,
  autoSaveAmount = 0,
  savingFrequencyType,
  savingFrequencyDate,
  saveNow,
}: Partial<RecurringPlanChange>) {
  const id = autoSaveTaskId ?? `WG${++memory.lastPlan}`
  const plan = {
    autoSaveTaskId: id,
    autoSaveAmount,
    savingFrequencyType,
    savingFrequencyDate: Number(savingFrequencyDate),
  }
  // Kept as a function so that it can run at once or be handed to the risk check. It drops a plan
  // with the same id before putting the new one first, so an edit never leaves two copies.
  function keep() {
    memory.plans = [plan, ...memory.plans.filter(other => other.autoSaveTaskId !== id)]
    if (saveNow) placeOrder({ ...SAVE, from: 'balance', amount: autoSaveAmount }, 'successful')
  }
  const status = memory.planStatus
  if (status === 1) keep()
  // A refusal returns early: no plan is stored and the reply carries no next date.
  if (status === 2) return { ...ok({ status }), respMsg: '' }
  // With status 0 nothing has been stored yet. keep is passed to askForRiskCheck, whose result is
  // merged into this reply. For status 1 the spread of false adds nothing.
  return ok({
    status,
    nextPurchaseDate: nextDateOf(plan),
    isShowHighLevelCustomer: true,
    highLevelCustomerText: HIGH_LEVEL,
    ...(status === 0 && askForRiskCheck(keep)),
  })
}

type Amount = { amount: number }
type Redemption = { redeemAmount: number; receiveAccountType?: number; isFastMode?: boolean }
type HistoryQuery = { pageNum: number; pageSize: number; transType: string; transactionStatus: string; endTime: number }

export const handlers = [
  get('/api/finance-fund-product/v1/smart/saving/accountInfo', () =>
    ok({
      isNewCustomer: orders().every(({ status }) => status !== 'successful'),
      holdingAmount: balanceOf('wisegain'),
      availableAmount: balanceOf('wisegain'),
      yesterdayIncome: yesterdayInterestOf('wisegain'),
      totalIncome: interestOf('wisegain'),
      autoInvestmentOpen: memory.plans.length ? 1 : 0,
      highLevelCustomerText: HIGH_LEVEL,
    }),
  ),
  get('/api/finance-fund-product/v1/smart/saving/productInfo', () =>
    ok({
      yearReturnRate: RATE,
      tagInfoList: [{ tag: 'Low Risk', color: '#1BC286' }, { tag: 'Exclusive Access' }],
    }),
  ),
  get('/api/finance-fund-product/v1/smart/saving/dailyIncomeList', () =>
    ok(
      entriesOf('wisegain')
        .filter(({ kind }) => kind === 'interest')
        .slice(0, 7)
        .map(({ time, amount }) => ({ date: dayjs(time).format('YYYY-MM-DD'), dailyIncome: amount })),
    ),
  ),
  get('/api/finance-fund-product/v1/smart/saving/allPayeeAccount', () =>
    ok(PAYEE_ACCOUNTS.slice(saver.isTilloraOpen ? 0 : 1)),
  ),
  post<HistoryQuery>('/api/finance-account-core/v1/smartSaving/TransactionHistory/queryList', ({ body }) => {
    // An endTime of -1 sets no bound, otherwise the whole of that day is included. Status 0
    // matches every order because 0 is in each comparison list. The filters run before paging, so
    // page numbers count matching orders only.
    const records = orders()
      .filter(({ time }) => body.endTime === -1 || !dayjs(time).isAfter(body.endTime, 'day'))
      .filter(({ transType }) => !body.transType || transType === body.transType)
      .filter(({ status }) => [0, HISTORY_STATUS[status]].includes(Number(body.transactionStatus)))
      .map(entry => ({
        transactionName: entry.title,
        transType: entry.transType,
        transactionStatus: HISTORY_STATUS[entry.status],
        transactionDirection: entry.direction,
        amount: entry.amount,
        gmtCreated: entry.time,
        orgOrderNo: entry.orderNo,
      }))
    return ok(pageOf(records, body.pageNum, body.pageSize))
  }),

  get('/api/finance-fund-product/v1/smartSavingOrder/getBeforePurchaseOrder', () =>
    ok({
      minPurchaseAmount: 100_000,
      maxPurchaseAmount: 500_000_000,
      defaultDepositAmount: 500_000,
      cashLevel: [500_000, 1_000_000, 3_000_000, 5_000_000],
      balanceAmount: balanceOf('balance'),
      tilloraAmount: balanceOf('tillora'),
      premiumSign: 0,
      processFeeDesc: '0.5% of the amount',
      purchaseFeeRate: FEE_RATE,
      underlinedPurchaseFeeRate: FULL_FEE_RATE,
    }),
  ),
  post<Amount>('/api/finance-fund-product/v1/smartSavingOrder/incomeTrialCal', ({ body: { amount = 0 } }) =>
    ok({
      dayIncomeAmount: Math.round((amount * RATE) / 365),
      monthIncomeAmount: Math.round((amount * RATE) / 12),
      yearIncomeAmount: Math.round(amount * RATE),
    }),
  ),
  post<Amount>('/api/finance-fund-product/v1/smartSavingOrder/purchaseTrialCal', ({ body: { amount = 0 } }) =>
    ok({
      totalAmount: amount + feeOn(amount),
      feeAmount: feeOn(amount),
      underlinedFeeAmount: Math.round(amount * FULL_FEE_RATE),
    }),
  ),
  post('/api/finance-fund-product/v1/smartSavingOrder/getProcessFeeDesc', () =>
    ok({ describeText: 'The fund manager charges 1% of each save. This month you pay half of that.' }),
  ),
  post('/api/finance-fund-product/v1/smartSavingOrder/checkPreOrder', () => ok(memory.level)),
  post<Amount>('/api/finance-fund-product/v1/smartSavingOrder/createPurchaseOrder', ({ body: { amount = 0 } }) => {
    // Has to agree with maxPurchaseAmount, which tells the page the same limit. Exactly
    // 500,000,000 is still accepted.
    if (amount > 500_000_000) return fail('14030011', 'You can save ₦5,000,000.00 at most at a time.')
    const orderId = placeOrder({ ...SAVE, from: 'balance', amount })
    // Overriding to with undefined removes the destination copied from SAVE. Otherwise the fee
    // would be recorded as going into the fund.
    const fee = { ...SAVE, title: 'Wisegain Fee', from: 'balance', to: undefined, amount: feeOn(amount) } as const
    // The fee waits for the payment, so an order that is never paid leaves no fee entry.
    whenPaid(orderId, () => placeOrder(fee, 'successful'))
    return ok({ orderId })
  }),
  get('/api/finance-fund-product/v1/smartSavingOrder/purchaseDetail', ({ query }) =>
    orderDetail(query.orderId, NO_ORDER),
  ),

  get('/api/finance-fund-product/v1/smartSavingOrder/getBeforeWithdrawOrder', () =>
    ok({ fastModeMaxAmount: INSTANT_LIMIT, standardMaxAmount: INSTANT_LIMIT, unlimitedMaxAmount: 50_000_000 }),
  ),
  post<Redemption>('/api/finance-fund-product/v1/smartSavingOrder/checkRedeemAmountLimit', ({ body }) =>
    withinDailyLimit(body.redeemAmount) ? ok() : overTheLimit(),
  ),
  post<Redemption>('/api/finance-fund-product/v1/smartSavingOrder/createRedeemOrder', ({ body }) => {
    const { redeemAmount: amount = 0, receiveAccountType, isFastMode } = body
    // Checked again although checkRedeemAmountLimit does the same, because that call reserves
    // nothing and other withdrawals may have come in between.
    if (!withinDailyLimit(amount)) return overTheLimit()
    const to = receiveAccountType === 40 ? 'tillora' : 'balance'
    // Fast mode completes at once, while a standard withdrawal is left processing.
    const status = isFastMode ? 'successful' : 'processing'
    return ok({ orderId: placeOrder({ ...WITHDRAWAL, to, amount, more: { isFastMode } }, status) })
  }),
  get('/api/finance-fund-product/v1/smartSavingOrder/redeemDetail', ({ query }) =>
    orderDetail(query.orderId, NO_ORDER),
  ),

  post('/api/finance-fund-product/v1/smart/saving/autoInvestment/checkPreAuto', () => ok(memory.level)),
  post<RecurringPlanChange>(
    '/api/finance-fund-product/v1/smart/saving/autoInvestment/createAutoInvestment',
    ({ body }) => savePlan(body),
  ),
  post<RecurringPlanChange>(
    '/api/finance-fund-product/v1/smart/saving/autoInvestment/updateAutoInvestment',
    ({ body }) => {
      // Operation 2 deletes the plan, and any other value saves it. Deleting an unknown id leaves
      // the list as it was and still succeeds.
      if (body.operateType !== 2) return savePlan(body)
      memory.plans = memory.plans.filter(plan => plan.autoSaveTaskId !== body.autoSaveTaskId)
      return ok()
    },
  ),
  post('/api/finance-fund-product/v1/smart/saving/autoInvestment/myAutoInvestmentList', () =>
    ok(memory.plans.map(plan => ({ ...plan, nextPurchaseDate: nextDateOf(plan) }))),
  ),
]

const ORDER_NO = 'AI26010870000001'

/**
 * The result page takes the amount as text in whole naira: '10000' is PLAN's 1,000,000 divided by
 * 100.
 */
export const pages: Pages = {
  TilloraPlusTransResult: { transType: 'ai', orderId: ORDER_NO },
  TilloraPlusInvestResult: {
    ...PLAN,
    autoSaveAmount: '10000',
    nextPurchaseDate: nextDateOf(PLAN),
    isShowHighLevelCustomer: true,
    highLevelCustomerText: HIGH_LEVEL,
  },
}

/**
 * Wraps a state change in given, so it is applied when the example is chosen and not when the
 * module loads.
 */
const set = (state: Partial<typeof memory>) => ({ given: () => Object.assign(memory, state) })
const noPopUp = () => Object.assign(facts, { hasPopUpAds: false })
const withPlan = set({ plans: [PLAN] })
const saved = (status: Status) => ({ given: () => placeOrder({ ...SAVE, orderNo: ORDER_NO, amount: 500_000 }, status) })

/**
 * Both pre-checks return memory.level unchanged, so one set of states serves the deposit page and
 * the plan page.
 */
const LEVELS = {
  needsUpgrade: set({ level: { code: 'UPGRADE', upgrade: true } }),
  oldVersion: set({ level: { code: 'LOW_VERSION', content: 'Please update the app to go on.' } }),
  needsMoney: set({
    level: { code: 'WISEGAIN_NOT_MATCH_HIGH_LEVEL', content: 'Add ₦20,000.00 to your balance to unlock Wisegain.' },
  }),
  otherCode: set({ level: { code: 'SUSPENDED', content: 'Wisegain takes no saves until Monday.' } }),
}

export const examples: Examples = {
  TilloraPlusHome: {
    default: { given: noPopUp },
    newMember: { given: () => [noPopUp(), beNewMember()] },
    planOn: { given: () => [noPopUp(), withPlan.given()] },
    advertisement: {},
  },
  TilloraPlusDeposit: { needsUpgrade: LEVELS.needsUpgrade },
  TilloraPlusWithdraw: { limitReached: set({ dailyLimit: 0 }) },
  TilloraPlusTransResult: {
    default: saved('successful'),
    failed: saved('failed'),
    processing: saved('processing'),
    instantWithdrawal: {
      params: { transType: 'ah' },
      // Placed as processing directly, a state in which createRedeemOrder does not leave a fast
      // withdrawal.
      given: () =>
        placeOrder({ ...WITHDRAWAL, orderNo: ORDER_NO, amount: 300_000, more: { isFastMode: true } }, 'processing'),
    },
  },
  TilloraPlusHistory: { empty: { given: beNewMember } },
  TilloraPlusInvestCreate: {
    edit: { ...withPlan, params: { ...PLAN, status: 1 } },
    ...LEVELS,
    needsRiskCheck: set({ planStatus: 0 }),
    refusedForRisk: set({ planStatus: 2 }),
  },
  TilloraPlusInvestPlan: { default: withPlan, empty: {} },
}
