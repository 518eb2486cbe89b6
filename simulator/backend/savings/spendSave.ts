/*
 * Simulates Spend & Save, which sets aside a share of what the member spends. The ledger holds
 * deposits, interest and withdrawals, and the history, totals and order details are read from it.
 * `memory` holds what the member has changed: the plan, the state of residence and, for some
 * examples, a refusal to give instead of opening. A plan change goes through isNeedVerify, which
 * either applies it at once or hands it to a risk check. Amounts are in hundredths of a naira.
 */
import { FB_OPEN_ERROR_CODE, TRANS_TYPE } from 'app/constants'
import { OperateType, PayoutOptionType, SavingPlanType } from 'app/pages/tillora/spendSave/constants'
import type {
  AccountState,
  HistoryQuery,
  Order,
  PlanChange,
  SwitchConfig,
  Withdrawal,
} from 'app/pages/tillora/spendSave/service'
import dayjs from 'dayjs'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { fail, get, ok, post, type Reply, remember } from '../reply'
import { askForRiskCheck } from '../riskChecks'
import { interestSwitchStatus } from './common'
import {
  addPast,
  balanceOf,
  beNewMember,
  eachDay,
  entriesOf,
  entryOf,
  HISTORY_STATUS,
  interestOf,
  type PastEntry,
  placeOrder,
  type Status,
  saver,
  totalsOf,
  yesterdayInterestOf,
} from './ledger'

/**
 * A yearly fraction, used by trialCalculation as simple interest over 365 days: 1_000_000 for 30
 * days earns 12_329. SpendSaveWithdraw repeats the rate as the text '15'.
 */
const RATE = 0.15

const PLAN: SwitchConfig = {
  configSwitch: 1,
  savingPlanType: SavingPlanType.FIXED_PERCENT,
  fixedAmount: 0,
  percent: 10,
  payerAccountType: 3,
}
const LAGOS = { stateName: 'Lagos', stateCode: 'LA' }

const STATES = Object.entries({
  AB: 'Abia',
  AN: 'Anambra',
  DE: 'Delta',
  ED: 'Edo',
  EN: 'Enugu',
  FC: 'Federal Capital Territory',
  KD: 'Kaduna',
  KN: 'Kano',
  LA: 'Lagos',
  OG: 'Ogun',
  OY: 'Oyo',
  RI: 'Rivers',
}).map(([stateCode, stateName]) => ({ stateName, stateCode }))

const memory = remember(() => ({
  /** Undefined until the member changes it. */
  plan: undefined as SwitchConfig | undefined,
  state: LAGOS as AccountState,
  refusal: undefined as Reply | undefined,
}))

/**
 * The member's own change comes first, even one that switched saving off. Without a change, a new
 * member has it off and an existing one has PLAN.
 */
const plan = () => memory.plan ?? (saver.isNew ? { configSwitch: 0 } : PLAN)

const DEPOSIT = {
  kind: 'deposit',
  transType: TRANS_TYPE.SPEND_SAVE_DEPOSIT,
  title: 'Spend & Save Deposit',
  to: 'spendSave',
} as const
const INTEREST = {
  kind: 'interest',
  transType: TRANS_TYPE.SPEND_SAVE_INTEREST,
  title: 'Interest Earned',
  to: 'spendSave',
} as const
const WITHDRAWAL = {
  kind: 'withdrawal',
  transType: TRANS_TYPE.SPEND_SAVE_WITHDRAW,
  title: 'Withdrawal',
  from: 'spendSave',
} as const

/**
 * Purchase amounts that the past deposits cycle through. Each divides evenly by 10, so a deposit
 * of 10% is a whole number.
 */
const SPENT = [150_000, 420_000, 85_000, 1_250_000, 200_000, 50_000, 365_000]

/** Some 500 entries. */
addPast(() =>
  eachDay(230, (day, ago): (PastEntry | false)[] => {
    // `turn` picks the purchase and `ago` the minute. At 9 days ago, the 13:00 deposit takes index
    // 2, a purchase of 85_000, and so saves 8500 at 13:33.
    const deposit = (hour: number, turn: number) => {
      const spendAmount = SPENT[turn % SPENT.length] ?? 0
      const time = day
        .hour(hour)
        .minute((ago * 17) % 60)
        .valueOf()
      return { ...DEPOSIT, amount: spendAmount / 10, time, more: { spendAmount } }
    }
    const withdrawn = { ...WITHDRAWAL, amount: 600_000, time: day.hour(20).minute(12).valueOf() }
    // Interest grows towards today, from 8 at 230 days ago to 1840 at 1 day ago. The midday
    // deposit fails at 9, 50, 91 days ago and so on. A second deposit comes every seventh day.
    // Withdrawals fall on days 3, 33 and so on up to 183; the limit of 200 leaves out day 213,
    // near the start of the history.
    return [
      { ...INTEREST, amount: (231 - ago) * 8, time: day.hour(5).minute(30).valueOf() },
      { ...deposit(13, ago), status: ago % 41 === 9 ? 'failed' : 'successful' },
      ago % 7 === 1 && deposit(18, ago * 3),
      ago % 30 === 3 && ago < 200 && withdrawn,
    ]
  }),
)

/**
 * Shared by the withdrawal, deposit and history detail routes, so the kind of entry decides the
 * account names. An order that is pending or failed has no `completeTime`, and `more` adds extras
 * such as `spendAmount`.
 */
function orderOf({ orderNo }: Record<string, string>) {
  const entry = entryOf(orderNo)
  if (!entry) return fail('14003001', 'This order does not exist')
  const { title, status, amount, kind, to, time, more } = entry
  const paidOutTo = to === 'tillora' ? 'Tillora' : 'Kovalo Balance'
  return ok({
    orderNo,
    transactionName: title,
    amount,
    payerAccountName: kind === 'deposit' ? 'Kovalo Balance' : undefined,
    payeeAccountName: kind === 'withdrawal' ? paidOutTo : 'Spend & Save',
    createTime: time,
    completeTime: status === 'successful' ? time : undefined,
    ...more,
  } satisfies Order)
}

/**
 * `isOpen` turns true for a new member as soon as a plan is stored. `totalSaved` takes interest
 * off the money that came in, since interest is an incoming entry too.
 */
export const handlers = [
  get('/api/finance-account-core/v1/spendSave/account/getAccountForSpendSave', () =>
    ok({
      isOpen: !saver.isNew || !!memory.plan,
      cid: 'SS256621090418',
      ...memory.state,
      balance: balanceOf('spendSave'),
      totalSaved: totalsOf(entriesOf('spendSave')).moneyIn - interestOf('spendSave'),
      totalInterest: interestOf('spendSave'),
      yesterdayInterest: yesterdayInterestOf('spendSave'),
      interestSwitchStatus: interestSwitchStatus(),
      buyMinLimit: 100,
      buyMaxLimit: 100_000_000,
    }),
  ),
  get('/api/finance-saving-product/v1/spendSave/product/getAllRateConfig', () => ok({ annualRate: RATE })),
  get('/api/finance-saving-product/v1/spendSave/config/get', () => ok(plan())),
  post<PlanChange>('/api/finance-saving-product/v1/spendSave/config/isNeedVerify', ({ body }) => {
    // Checked first, so a refused member's plan stays as it was.
    if (memory.refusal) return memory.refusal
    const { operateType, savingPlanType, fixedAmount, percent, payerAccountType = plan().payerAccountType } = body
    const configSwitch = operateType === OperateType.CLOSE ? 0 : 1
    // Kept as a function so that it can run later. For OPEN it is handed to askForRiskCheck and
    // not run here; closing or editing calls it straight away. A body without a payer account
    // keeps the present one.
    const change = () => {
      memory.plan = { configSwitch, savingPlanType, fixedAmount, percent, payerAccountType }
    }
    if (operateType === OperateType.OPEN) return ok({ isNeedVerify: true, ...askForRiskCheck(change) })
    change()
    return ok({ isNeedVerify: false })
  }),
  post<SwitchConfig>('/api/finance-saving-product/v1/spendSave/config/updatePayerAccount', ({ body }) => {
    if (body.payerAccountType === 2 && !saver.isTilloraOpen) return fail('14003070', 'Open a Tillora account first')
    // Builds on plan(), so a member who has changed nothing yet gets a copy of PLAN with the new
    // payer, and PLAN itself stays untouched.
    memory.plan = { ...plan(), payerAccountType: body.payerAccountType }
    return ok()
  }),
  get('/api/finance-saving-product/cash/saving/stateInfo', () => ok(STATES)),
  post<AccountState>('/api/velto-service/v1/financialAccount/updateStateInfo', ({ body: { stateName, stateCode } }) => {
    memory.state = { stateName, stateCode }
    return ok()
  }),

  post<HistoryQuery>('/api/finance-account-core/v1/spendSave/transactionHistory/queryList', ({ body }) =>
    ok({
      list: entriesOf('spendSave', body)
        .slice(0, body.pageSize)
        .map(({ orderNo, title, time, amount, direction, status, transType }) => ({
          payId: `PAY${orderNo}`,
          transactionName: title,
          gmtCreated: time,
          amount,
          transactionDirection: direction,
          transactionStatus: HISTORY_STATUS[status],
          orgOrderNo: orderNo,
          orgTransactionType: transType,
        })),
    }),
  ),
  post<HistoryQuery>('/api/finance-account-core/v1/spendSave/transactionHistory/queryStat', ({ body }) => {
    // Takes the same filters as queryList but does not cut to a page, so the totals cover more
    // than the rows on screen.
    const { moneyIn, moneyOut } = totalsOf(entriesOf('spendSave', body))
    return ok({ totalMoneyIn: moneyIn, totalMoneyOut: moneyOut })
  }),
  get('/api/finance-saving-product/v1/spendSave/order/withdrawalOrderDetails', ({ query }) => orderOf(query)),
  get('/api/finance-saving-product/v1/spendSave/order/depositOrderDetails', ({ query }) => orderOf(query)),
  get('/api/finance-account-core/v1/spendSave/transactionHistory/detail', ({ query }) => orderOf(query)),

  post<{ amount: number }>(
    '/api/finance-account-core/v1/spendSave/account/trialCalculation',
    ({ body: { amount = 0 } }) =>
      ok(
        Object.entries({ '1 day': 1, '30 days': 30, '1 year': 365 }).map(([daysDesc, days]) => ({
          daysDesc,
          interest: Math.round((amount * RATE * days) / 365),
        })),
      ),
  ),
  post<Withdrawal>('/api/finance-saving-product/v1/spendSave/order/createWithdrawalOrder', ({ body }) => {
    const { principal: amount = 0, payoutOptionType } = body
    // Any option other than TILLORA pays into the main balance.
    const to = payoutOptionType === PayoutOptionType.TILLORA ? 'tillora' : 'balance'
    if (amount > balanceOf('spendSave')) return fail('14003011', 'Your Spend & Save balance is not enough')
    if (to === 'tillora' && !saver.isTilloraOpen) return fail('14003070', 'Open a Tillora account first')
    // One entry carries both `from` and `to` with the full amount. Unlike a Lockora withdrawal,
    // there is no fee and no separate arrival.
    return ok({ orderId: placeOrder({ ...WITHDRAWAL, amount, to }) })
  }),
]

/**
 * Built once on load, with that day's date in it. The pages and examples must share it to show the
 * same order.
 */
const ORDER_NO = `S${dayjs().format('YYMMDD')}70004821`

export const pages: Pages = {
  SpendSaveSettings: { rspSwitchConfig: PLAN, rateConfig: { annualRate: RATE }, state: LAGOS, cid: 'SS256621090418' },
  SpendSaveWithdraw: { rate: '15' },
  SpendSaveDetail: { orderNo: ORDER_NO, transType: DEPOSIT.transType },
  SpendSaveResult: { orderNo: ORDER_NO },
}

/**
 * Makes the member new first, because the refusal is given in answer to a plan change, the step by
 * which a new member opens the account.
 */
const refusedWith = (code: string, message: string) => () => {
  beNewMember()
  memory.refusal = fail(code, message)
}

const withdrawn = (status: Status) => () =>
  placeOrder({ ...WITHDRAWAL, orderNo: ORDER_NO, amount: 500_000, to: 'balance' }, status)

export const examples: Examples = {
  SpendSaveHome: {
    newMember: { given: beNewMember },
    refused: { given: refusedWith('14003064', 'Spend & Save is not available for your account tier.') },
    bankRefuses: {
      given: refusedWith(FB_OPEN_ERROR_CODE, 'Your savings account could not be opened. Please try again tomorrow.'),
    },
    turnedOff: { given: () => Object.assign(memory, { plan: { ...PLAN, configSwitch: 0 } }) },
    interestOff: { given: () => Object.assign(saver, { isInterestOff: true }) },
  },
  SpendSaveHistoryPage: { empty: { given: beNewMember } },
  SpendSaveDetail: {
    default: {
      // The deposit is 10% of the purchase, as in PLAN; both figures are given by hand because
      // placeOrder is not told the percentage.
      given: () =>
        placeOrder({ ...DEPOSIT, orderNo: ORDER_NO, amount: 42_000, more: { spendAmount: 420_000 } }, 'successful'),
    },
    interest: {
      params: { transType: INTEREST.transType },
      // Equals the past interest of 1 day ago, (231 - 1) × 8 = 1840.
      given: () => placeOrder({ ...INTEREST, orderNo: ORDER_NO, amount: 1840 }, 'successful'),
    },
    withdrawal: { params: { transType: WITHDRAWAL.transType }, given: withdrawn('processing') },
  },
  SpendSaveWithdraw: {
    tilloraNewcomer: { given: () => Object.assign(saver, { isTilloraOpen: false }) },
    olderHost: { given: () => Object.assign(facts, { version: '6.13.0' }) },
  },
  SpendSaveResult: {
    default: { given: withdrawn('successful') },
    refused: { given: withdrawn('failed') },
    running: { given: withdrawn('processing') },
  },
}
