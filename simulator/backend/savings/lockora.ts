/*
 * Answers the simulator's Lockora calls from two sources: the ledger, which holds entries and
 * balances, and `memory`, which holds the auto-save plan and the rule for free withdrawal days.
 * Past entries are registered with addPast, and new orders are added through placeOrder, so
 * history, interest and balances rest on the same ledger. The handlers read `memory` at the time
 * of the call, so a changed free day shows in the next fee. The examples prepare a page by
 * changing the same shared state. Amounts are in hundredths of a naira.
 */
import type { AutoSavePlan, FlowQuery, HeldPlan, PlanRequest } from 'app/pages/lockora/service'
import { nigerianDay } from 'app/utils'
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { whenPaid } from '../payments'
import { fail, get, ok, post, remember } from '../reply'
import { interestSwitchStatus, orderDetail } from './common'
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

const NO_ORDER = '14051004'
/**
 * A yearly fraction. The sentence in `interestDesc` spells out the 20% by hand, so the two must
 * change together.
 */
const RATE = 0.2
const FEE_RATE = 0.015
/**
 * This is ₦5,000,000.00. The refusal message of createDepositOrder has the figure as plain text
 * and must follow a change here.
 */
const LIMIT = 500_000_000
const QUICK_AMOUNTS = [200_000, 500_000, 1_000_000]
const DAY = 'YYYY-MM-DD'

/**
 * These templates are spread into entries. `to` and `from` name the account that money enters or
 * leaves; createDepositOrder adds the other side with `from: 'balance'`.
 */
const DEPOSIT = { kind: 'deposit', transType: 'bf', title: 'Lockora Deposit', to: 'lockora' } as const
const WITHDRAWAL = { kind: 'withdrawal', transType: 'bg', title: 'Lockora Withdrawal', from: 'lockora' } as const
const INTEREST = { kind: 'interest', transType: 'bh', title: 'Lockora Interest', to: 'lockora' } as const

const PLAN = { saveAmount: 200_000, savingFrequencyType: 2, savingFrequencyDate: 5, savingTimeHour: 8, payType: 3 }

/**
 * `periodType` is the number of months between free days. `nextFreeDay` is kept as text in the DAY
 * format because isFreeDay compares it as text.
 */
const memory = remember(() => ({
  plan: { status: 0 } as HeldPlan,
  periodType: 3,
  nextFreeDay: dayjs().add(23, 'day').format(DAY),
  pastDays: 100,
}))

// Interest follows `ago % 100`, giving 2132 at 1 day ago, 368 at 99 and 2150 again at 100, so it
// stays positive even over the 1850 days of the long example. The oldest day gets a deposit
// whatever the 14-day pattern says. The withdrawal 67 days ago must agree with `lastWithdrawDate`
// in freeDaysPlan.
addPast(() =>
  eachDay(memory.pastDays, (day, ago) => [
    { ...INTEREST, amount: 2150 - (ago % 100) * 18, time: day.hour(5).valueOf() },
    (ago % 14 === 2 || ago === memory.pastDays) && { ...DEPOSIT, amount: 600_000, time: day.hour(11).valueOf() },
    ago % 90 === 67 && { ...WITHDRAWAL, amount: 900_000, time: day.hour(14).valueOf() },
  ]),
)

const isFreeDay = () => memory.nextFreeDay === nigerianDay()
/**
 * Nothing is charged on a free day. Otherwise the fee is at least 1: an amount of 500_000 costs
 * 7500, while 20 gives 0.3, which rounds to 0 and is raised to 1.
 */
const feeOn = (amount = 0) => (isFreeDay() ? 0 : Math.max(1, Math.round(amount * FEE_RATE)))

/**
 * Simple interest without compounding: 1_000_000 earns 16_667 in a month, 50_000 in three months
 * and 200_000 in a year.
 */
const incomeOn = (amount = 0) => ({
  oneMonthIncome: Math.round((amount * RATE) / 12),
  threeMonthIncome: Math.round((amount * RATE) / 4),
  oneYearIncome: Math.round(amount * RATE),
})

/**
 * Counts each date from `first`, not from the date before, so a short month does not shift the
 * later ones: 31 January with a period of 3 gives 01-31, 04-30, 07-31 and 10-31. The year is
 * dropped, and sorting the zero-padded text gives calendar order, so `first` need not come first
 * in the list.
 */
const freeDays = (months = memory.periodType, first = memory.nextFreeDay) =>
  Array.from({ length: 12 / months }, (_, index) =>
    dayjs(first)
      .add(index * months, 'month')
      .format('MM-DD'),
  ).sort()

const freeDaysPlan = () => ({
  nextWithdrawDate: memory.nextFreeDay,
  isFreeWithdrawDate: isFreeDay(),
  allWithdrawDate: freeDays(),
  withdrawFeeRate: FEE_RATE,
  lastWithdrawDate: saver.isNew ? null : dayjs().subtract(67, 'day').format(DAY),
  periodType: memory.periodType,
})

function setPlan({ saveAmount, savingFrequencyType, savingFrequencyDate, savingTimeHour, payType }: AutoSavePlan) {
  // Refuses zero as well as a missing amount. A stored `saveAmount` also marks that a plan was
  // once set, which isNewUser and getDefaultAutoConfig rely on.
  if (!saveAmount) return fail('14051002', 'Please enter the amount to deposit.')
  memory.plan = {
    status: 1,
    saveAmount,
    savingFrequencyType,
    savingFrequencyDate: Number(savingFrequencyDate),
    savingTimeHour: Number(savingTimeHour),
    payType: Number(payType),
  }
  return ok()
}

function interestByMonth() {
  const days = entriesOf('lockora').filter(({ kind }) => kind === 'interest')
  const monthOf = (time: number) => dayjs(time).startOf('month').valueOf()
  // A month is identified by the timestamp of its start, so May of two different years stays
  // apart. The Set keeps the order in which months first appear in the ledger's entries.
  return [...new Set(days.map(({ time }) => monthOf(time)))].map(monthDate => {
    const own = days.filter(({ time }) => monthOf(time) === monthDate)
    return {
      monthDate,
      totalIncome: sum(own, row => row.amount),
      dailyIncomeList: own.map(({ time, amount, orderNo }) => ({ date: time, income: amount, orgOrderNo: orderNo })),
    }
  })
}

/** The day of `endTime` is included. */
function accountFlow({ pageNum = 1, pageSize = 5, transactionDirection, transType, endTime = -1 }: FlowQuery) {
  // A missing, zero or negative `endTime` is passed on as -1; a positive one is moved forward a
  // day. A direction that is missing or converts to 0 lets both directions through.
  const found = entriesOf('lockora', { endTime: endTime > 0 ? dayjs(endTime).add(1, 'day').valueOf() : -1 })
    .filter(({ direction }) => !Number(transactionDirection) || direction === Number(transactionDirection))
    .filter(entry => !transType || entry.transType === transType)
  // Direction 1 keeps its sign and the other is shown as negative. The balance is asked for one
  // millisecond after the entry, to get the figure that follows it.
  const list = pageOf(found, pageNum, pageSize).list.map(entry => ({
    orderNo: entry.orderNo,
    transType: entry.transType,
    title: entry.title,
    createTime: entry.time,
    amount: entry.direction === 1 ? entry.amount : -entry.amount,
    balanceAmount: balanceOf('lockora', entry.time + 1),
    transactionStatus: HISTORY_STATUS[entry.status],
  }))
  return { list, totalCount: found.length, pageIndex: pageNum }
}

type Choice = { periodType: number; firstWithdrawDate: string }

export const handlers = [
  get('/api/finance-saving-product/v1/lockora/isNewUser', () =>
    ok(!memory.plan.saveAmount && entriesOf('lockora').every(({ status }) => status !== 'successful')),
  ),
  get('/api/finance-saving-product/v1/lockora/getNewMemberSaveInfo', () =>
    ok({
      productRate: RATE,
      saveAmount: 1_000_000,
      yearlyInterest: incomeOn(1_000_000).oneYearIncome,
      allWithdrawDate: freeDays(),
      nextWithdrawDate: memory.nextFreeDay,
      customWithdraw: true,
      customWithdrawCount: 12,
    }),
  ),
  get('/api/finance-saving-product/v1/lockora/queryAccountInfo', () =>
    ok({
      yesterdayInterest: yesterdayInterestOf('lockora'),
      totalInterest: interestOf('lockora'),
      productRate: RATE,
      interestSwitchStatus: interestSwitchStatus(),
    }),
  ),
  get('/api/finance-saving-product/v1/lockora/queryInterestDetail', () =>
    ok({
      totalInterest: interestOf('lockora'),
      yesterdayInterest: yesterdayInterestOf('lockora'),
      monthList: interestByMonth(),
    }),
  ),
  post<FlowQuery>('/api/finance-saving-product/v1/lockora/queryAccountFlow', ({ body }) => ok(accountFlow(body))),
  post('/api/finance-saving-product/v1/lockora/exportStatement', () => ok()),

  get('/api/finance-saving-product/v1/lockora/getDefaultAutoConfig', () =>
    ok({ ...PLAN, enableType: memory.plan.saveAmount ? 2 : 1 }),
  ),
  get('/api/finance-saving-product/v1/lockora/getAutoSaveBeforeCreate', () =>
    ok({ autoSaveAmount: 200_000, depositLimitAmount: LIMIT, defaultAmountList: QUICK_AMOUNTS }),
  ),
  get('/api/finance-saving-product/v1/lockora/queryAutoSaveConfig', () => ok(memory.plan)),
  post<PlanRequest>('/api/finance-saving-product/v1/lockora/enableAutoSave', ({ body }) => setPlan(body)),
  post<PlanRequest>('/api/finance-saving-product/v1/lockora/updateAutoSaveConfig', ({ body }) => setPlan(body)),
  post('/api/finance-saving-product/v1/lockora/disableAutoSave', () => {
    // Keeps the other fields, so after switching off, `saveAmount` is still there and
    // getDefaultAutoConfig goes on answering with `enableType` 2.
    memory.plan = { ...memory.plan, status: 0 }
    return ok()
  }),

  get('/api/finance-saving-product/v1/lockora/getBeforeDeposit', () =>
    ok({
      balanceAmount: balanceOf('balance'),
      tilloraAmount: balanceOf('tillora'),
      depositLimitAmount: LIMIT,
      defaultAmountList: QUICK_AMOUNTS,
      interestSwitchStatus: interestSwitchStatus(),
      nextWithdrawDate: memory.nextFreeDay,
      withdrawRate: FEE_RATE,
      interestDesc: 'Interest is worked out daily on your balance, at 20% a year, and paid the next morning.',
    }),
  ),
  post<{ principal: number }>('/api/finance-saving-product/v1/lockora/incomeTrialCal', ({ body }) =>
    ok(incomeOn(body.principal)),
  ),
  post<{ principal: number }>(
    '/api/finance-saving-product/v1/lockora/createDepositOrder',
    ({ body: { principal = 0 } }) =>
      principal > 0 && principal <= LIMIT
        ? ok({ orderId: placeOrder({ ...DEPOSIT, from: 'balance', amount: principal }) })
        : fail('14051001', 'Please enter an amount between ₦0.01 and ₦5,000,000.00.'),
  ),
  get('/api/finance-saving-product/v1/lockora/depositOrderDetail', ({ query }) => orderDetail(query.orderId, NO_ORDER)),

  get('/api/finance-saving-product/v1/lockora/getBeforeWithdraw', () =>
    ok({
      isTilloraNewCustomer: !saver.isTilloraOpen,
      nextWithdrawDate: memory.nextFreeDay,
      lockoraBalance: balanceOf('lockora'),
      // The order pays into Tillora, whichever account is first in this list.
      payeeAccountList: [
        { accountType: 1, accountName: 'Kovalo Balance' },
        { accountType: 40, accountName: 'Tillora' },
      ],
      withdrawRate: FEE_RATE,
    }),
  ),
  post<{ withdrawAmount: number }>('/api/finance-saving-product/v1/lockora/withdrawTrialCal', ({ body }) =>
    ok({ ...incomeOn(body.withdrawAmount), withdrawFee: feeOn(body.withdrawAmount) }),
  ),
  post<{ principal: number }>(
    '/api/finance-saving-product/v1/lockora/createWithdrawOrder',
    ({ body: { principal = 0 } }) => {
      // Withdrawn money goes to Tillora, so that account must be open. Both checks come before
      // placeOrder, and a refused request leaves no entry.
      if (!saver.isTilloraOpen) return fail('14051005', 'Please open your Tillora account first.')
      if (principal > balanceOf('lockora')) return fail('14051003', 'The amount is above your Lockora balance.')
      // The fee is fixed when the order is made. For 500_000 on an ordinary day it is 7500, so the
      // order records 500_000 and 492_500 arrives in Tillora.
      const withdrawFee = feeOn(principal)
      const orderId = placeOrder({ ...WITHDRAWAL, amount: principal, more: { withdrawFee } })
      // `from: undefined` cancels the source inherited from WITHDRAWAL. The first order already
      // takes the full amount out of Lockora, and this entry must not take it again.
      const arrival = { ...WITHDRAWAL, from: undefined, to: 'tillora', amount: principal - withdrawFee } as const
      whenPaid(orderId, () => placeOrder(arrival, 'successful'))
      return ok({ orderId, totalAmount: principal })
    },
  ),
  get('/api/finance-saving-product/v1/lockora/withdrawOrderDetail', ({ query }) =>
    orderDetail(query.orderId, NO_ORDER),
  ),

  get('/api/finance-saving-product/v1/lockora/withdrawDateInfoDetail', () => ok(freeDaysPlan())),
  post<Choice>('/api/finance-saving-product/v1/lockora/withdrawDateTrial', ({ body }) =>
    ok(freeDays(body.periodType, body.firstWithdrawDate)),
  ),
  post<Choice>('/api/finance-saving-product/v1/lockora/setWithdrawDateConfig', ({ body }) => {
    // The date must be in the DAY format, or isFreeDay would not match it on the day itself.
    Object.assign(memory, { periodType: body.periodType, nextFreeDay: body.firstWithdrawDate })
    return ok()
  }),
]

/**
 * Shared by the page parameters and the example orders, so that the result page asks for the order
 * that the example has placed.
 */
const ORDER_NO = 'BF26010870000001'

export const pages: Pages = {
  LockoraTransResult: { transType: 'bf', orderId: ORDER_NO },
  LockoraDownloadStatementResult: { email: 'adaeze.okafor@example.com' },
  LockoraSetFreeWithdrawalDays: { detail: freeDaysPlan() },
}

const withPlan = () => setPlan(PLAN)
/**
 * Returns `memory` itself, which lets the freeToday example set `periodType` on the result.
 */
const onFreeDay = () => Object.assign(memory, { nextFreeDay: nigerianDay() })
const interestOff = () => Object.assign(saver, { isInterestOff: true })
/**
 * Returns a function, so the order is placed when the example is prepared and not while the table
 * is being built.
 */
const deposited = (status: Status) => () => placeOrder({ ...DEPOSIT, orderNo: ORDER_NO, amount: 1_000_000 }, status)

export const examples: Examples = {
  LockoraHome: {
    newMember: { given: beNewMember },
    planOn: { given: withPlan },
    interestOff: { given: interestOff },
  },
  LockoraSave: { interestOff: { given: interestOff } },
  LockoraWithdraw: {
    freeDay: { given: onFreeDay },
    tilloraNewcomer: { given: () => Object.assign(saver, { isTilloraOpen: false }) },
    olderHost: { given: () => Object.assign(facts, { version: '6.13.0' }) },
  },
  LockoraTransResult: {
    default: { given: deposited('successful') },
    failed: { given: () => [withPlan(), deposited('failed')()] },
    processing: { given: () => [withPlan(), deposited('processing')()] },
    withdrawal: {
      params: { transType: 'bg' },
      given: () =>
        placeOrder({ ...WITHDRAWAL, orderNo: ORDER_NO, amount: 500_000, more: { withdrawFee: 7500 } }, 'successful'),
    },
  },
  LockoraAutoDeposit: { edit: { params: { data: { ...PLAN, status: 1 } }, given: withPlan } },
  LockoraAutoDepositDetail: { default: { given: withPlan } },
  LockoraFreeWithdrawalDays: {
    freeToday: { given: () => Object.assign(onFreeDay(), { periodType: 1 }) },
  },
  LockoraTransationHistory: {
    empty: { given: beNewMember },
    long: { given: () => Object.assign(memory, { pastDays: 1850 }) },
  },
  LockoraTotalInterest: { empty: { given: beNewMember } },
}
