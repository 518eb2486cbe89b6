/*
 * Answers the requests about a phone that is paid off by the day, and takes the repayments for it.
 * The handlers get the loan through withLoan, which fails if the book has none. priceOf splits an
 * amount into interest, arrears and days; order places the payment with that split, and its onPaid
 * step moves the lock time and lowers the arrears. The shared phone state holds these two values,
 * and financed fills it for the examples by placing and paying real orders.
 */
import { ACCOUNT_TYPE, REPAY_FLAG } from 'app/constants'
import type { PlanRequest, RepayOrderRequest } from 'app/pages/loan/repayment/service'
import { DAY } from 'app/utils'
import type { Examples, Pages } from '..'
import { rowsOfPage, sum } from '../lists'
import { fail, ok, post, type Reply, remember } from '../reply'
import { autoRepayment } from './autoRepayment'
import { book, type Loan, loansOf, newAccount, owedOn } from './book'
import { repayDataOf } from './debts'
import { borrowed } from './members'
import { detailOf, statusOf } from './records'
import { checkedOut, placeRepayOrder } from './repayOrders'

// A financed phone. Its debt is in the loan book. Each payment also changes the time at which it locks.

const { MOBILE_INSTALLMENT } = ACCOUNT_TYPE
const DAY_PRICE = 100_000
/** For each day on which the phone is locked. */
const DEFAULT_INTEREST = 2000

/**
 * lockAt is a time in ms, and arrears is in minor units. tempUnlock is a number that also serves
 * as a flag: anything but 0 turns the term unit from days to months.
 */
const phone = remember(() => ({ lockAt: 0, arrears: 0, tempUnlock: 0 }))

/**
 * Counts full days: a phone that locked 3.3 days ago gives 3, and one that locks in the future
 * gives 0.
 */
const lockedDays = () => Math.max(Math.floor((Date.now() - phone.lockAt) / DAY), 0)

const withLoan = (answer: (loan: Loan) => Reply) => {
  // Just the first phone loan in the book is used.
  const [loan] = loansOf(MOBILE_INSTALLMENT)
  return loan ? answer(loan) : fail('HP000404', 'You have no financed phone')
}

/**
 * The fields of the phone come after those of the loan and replace them where the names are equal.
 * overDueStatus turns to 1 as soon as the lock time has passed, while lockDay stays 0 until a full
 * day is over.
 */
const infoOf = (loan: Loan) => ({
  ...repayDataOf(loan),
  marketName: 'Nuvo S12 Pro',
  dayRepayAmount: DAY_PRICE,
  repayPlanAmount: repayDataOf(loan).unpaidAmount,
  loanTermSpanUnit: phone.tempUnlock ? REPAY_FLAG.MONTH : REPAY_FLAG.DAY,
  tempUnlock: phone.tempUnlock,
  overDueStatus: Number(phone.lockAt < Date.now()),
  lockDay: lockedDays(),
  remainingDays: Math.max(Math.floor((phone.lockAt - Date.now()) / DAY), 0),
  lockDate: phone.lockAt,
  virtualAccount: VIRTUAL_ACCOUNT,
})

/** A payment covers the default interest and half a day of the arrears. The rest buys days. */
function priceOf(loan: Loan, { unlockDay, repayAmount = 0 }: Partial<PlanRequest>) {
  const [interest, catchUp] = [lockedDays() * DEFAULT_INTEREST, Math.min(phone.arrears, DAY_PRICE / 2)]
  // With a number of days, the price is worked out from them; otherwise the given amount is split.
  // For 2 days on a phone locked for 3, with arrears of 300_000, it is 200_000 + 6_000 + 50_000 =
  // 256_000. The debt that is left is the upper limit.
  const unpaidAmount = unlockDay
    ? Math.min(unlockDay * DAY_PRICE + interest + catchUp, sum(loan.bills, owedOn))
    : repayAmount
  // The order matters: interest first, then arrears, then days. Each part takes at most what
  // remains, so none is negative. With 6_000 of interest and 50_000 to catch up, a payment of
  // 40_000 gives 6_000, 34_000 and 0.
  const penalty = Math.min(interest, unpaidAmount)
  const backWardSettleAmount = Math.min(catchUp, unpaidAmount - penalty)
  // A rest smaller than the price of a day buys nothing, as the days are rounded down.
  const totalDayRepayAmount = unpaidAmount - penalty - backWardSettleAmount
  return {
    unpaidAmount,
    penalty,
    backWardSettleAmount,
    totalDayRepayAmount,
    unlockDay: unlockDay ?? Math.floor(totalDayRepayAmount / DAY_PRICE),
  }
}

/**
 * Places the repayment and returns the order's id. The days of the caller win over those that the
 * amount would buy, which a temporary unlock needs.
 */
function order(loan: Loan, amount: number, days?: number) {
  const price = priceOf(loan, { repayAmount: amount })
  const unlockDay = days ?? price.unlockDay
  return placeRepayOrder({
    accountType: MOBILE_INSTALLMENT,
    amount,
    detail: { ...price, unlockDay, dayRepayAmount: price.totalDayRepayAmount },
    // A function, so the lock time and the arrears are read when it is called and not when the
    // order is placed.
    record: () => ({
      loanTermSpanUnit: infoOf(loan).loanTermSpanUnit,
      lockDate: phone.lockAt,
      backWardAmount: phone.arrears,
    }),
    onPaid() {
      // Days are added to those that are left, or count from now if the phone is locked. With 5.3
      // days left, 2 more give 7.3; after three locked days, 2 give 2.
      if (unlockDay) phone.lockAt = Math.max(phone.lockAt, Date.now()) + unlockDay * DAY
      // Lowers the arrears by the share that was worked out when the order was placed.
      phone.arrears -= price.backWardSettleAmount
    },
  })
}

const VIRTUAL_ACCOUNT = {
  virtualAccountNo: '7720418365',
  accountName: 'Velto / Adaeze Okafor',
  bankName: 'Savanna Bank',
}

const FAQ = [
  [
    'When is my repayment debited?',
    'On each due date, first from your Kovalo balance and then from your auto-debit accounts.',
  ],
  [
    'Why is my phone locked?',
    'The days that you have paid for are over. It unlocks within minutes of your next repayment.',
  ],
  ['Can I repay early?', 'Yes. Repay any amount at any time: each repayment adds days of use.'],
].map(([question, answer]) => ({ question, answer }))

export const handlers = [
  post('/api/velto-service/hirePurchase/queryRepaymentInfo', () => withLoan(loan => ok(infoOf(loan)))),
  post<PlanRequest>('/api/velto-service/hirePurchase/queryCurrentRepaymentPlan', ({ body }) =>
    withLoan(loan => ok({ ...infoOf(loan), ...(body.calcType && priceOf(loan, body)) })),
  ),
  post<RepayOrderRequest>(
    '/api/velto-service/hirePurchase/createRepayOrder',
    ({ body: { amount = 0, extensionInfo = '{}' } }) => {
      // The extra data arrives as JSON text. If it is left out, there are no days, and order
      // derives them from the amount.
      const { unlockDay, tempUnlockDay } = JSON.parse(extensionInfo)
      return withLoan(loan => {
        // Without unlockDay any amount from 1 minor unit is accepted. The upper limit leaves less
        // than one naira above the debt, so that a sum rounded up to whole naira still passes.
        const price = unlockDay ? priceOf(loan, { unlockDay }).unpaidAmount : 1
        // Payments for phones are whole naira.
        const isPriced = amount >= price && amount < sum(loan.bills, owedOn) + 100
        if (!isPriced) return fail('HP000422', 'This is not the price')
        return ok({ orderId: order(loan, amount, unlockDay ?? tempUnlockDay), calculationExtInfo: extensionInfo })
      })
    },
  ),
  post('/api/velto-service/hirePurchase/queryLoanDetail', () =>
    withLoan(loan =>
      ok({
        ...detailOf(loan),
        loanAccount: 'Nuvo Store, Ikeja',
        orderAmount: loan.amount + 4_500_000,
        downPayment: 4_500_000,
        managementFee: 300_000,
        membershipFee: 100_000,
        guaranteeDepositFee: 500_000,
        totalAmount: sum(loan.bills, bill => owedOn(bill) + bill.paid),
        serviceFeeRate: 0.02,
        maxServiceFee: 500_000,
        minServiceFee: 100_000,
        interestPrompt:
          'Interest is charged for each day on the principal that is still owed.\\n\\nRepaying early lowers it.',
        repaymentPlanList: loan.bills.map(bill => ({
          currentTerm: bill.term,
          repaymentDate: bill.dueAt,
          repaymentStatus: statusOf([bill]),
          paidAmount: bill.paid,
          unpaidAmount: owedOn(bill),
          unPaidReschedulingFee: bill.penalty,
        })),
      }),
    ),
  ),
  post<{ pageNum: number; pageSize: number }>(
    '/api/velto-service/hirePurchase/queryRepayTransactions',
    ({ body: { pageNum = 1, pageSize = 10 } }) => {
      // The filter comes first, so the index counts payments for phones alone. The third, seventh
      // and eleventh get a failed debit 72 minutes earlier, so 12 payments make 15 rows. Reversing
      // the list puts the last repayment on top, with its failed debit below it.
      const all = book.repayments
        .filter(({ accountType }) => accountType === MOBILE_INSTALLMENT)
        .flatMap(({ amount, paidAt }, index) => [
          // Some debits have failed shortly before.
          ...(index % 4 === 2 ? [{ totalAmount: amount, createTime: paidAt - DAY / 20, status: 2 }] : []),
          { totalAmount: amount, createTime: paidAt, status: 1 },
        ])
        .toReversed()
      return ok({ list: rowsOfPage(all, { pageNum, pageSize }), total: all.length })
    },
  ),
  post<{ scenes: string[] }>('/api/velto-service/mainLoan/v1/queryBusinessConfig', () =>
    ok({ NG_KOVALO_REPAYMENT_MANAGEMENTS_FAQ: JSON.stringify(FAQ) }),
  ),
]

/** A phone that locks in this many days, after this many repayments. Negative days are in the past. */
function financed(lockInDays: number, payments = 12) {
  // With payments the first bill is 8 days overdue; without them it is due in 30 days.
  const loan = borrowed(MOBILE_INSTALLMENT, 13_500_000, payments ? -8 : 30)
  // borrowed has put late fees on overdue bills. The phone charges interest for locked days
  // instead, so they are cleared.
  for (const bill of loan.bills) bill.penalty = 0
  // Keeps the phone from counting as locked while the past payments are placed, so they carry no
  // default interest.
  phone.lockAt = Date.now()
  // Counts down to place the oldest payment first. For a phone that is not locked, 12 payments run
  // from 32 days ago to 0.1 days ago.
  for (let count = payments; count > 0; count--) {
    checkedOut(
      order(loan, ((count % 3) + 2) * DAY_PRICE),
      'paid',
      Date.now() + (Math.min(lockInDays, 0) - count * 2.9 + 2.8) * DAY,
    )
  }
  // Must follow the loop, because paid orders move the lock time. The extra 0.3 of a day keeps the
  // rounded counts steady: 5 becomes 5.3 and shows 5 days left, and -3 becomes -3.3 and shows 3
  // locked days.
  phone.lockAt = Date.now() + (lockInDays + Math.sign(lockInDays) * 0.3) * DAY
  // One day's price for each locked day: -3 gives 300_000, and a phone that is still open gives 0.
  phone.arrears = Math.max(-lockInDays, 0) * DAY_PRICE
  return loan
}

const active = { given: () => financed(5) }
/**
 * Just bought: no repayments yet, which the empty histories need.
 */
const bought = { given: () => financed(30, 0) }
const loan = { loanNo: 'LN260000041001', cardNo: newAccount(MOBILE_INSTALLMENT).cardNo }

export const pages: Pages = {
  MobileInstallmentDailyRepaymentHistory: loan,
  MobileInstallmentOverview: loan,
  MobileInstallmentLoanAmountDetails: loan,
}

/**
 * The amount in LoanRepayResult buys a round number of days: 756_000 less 6_000 of interest and
 * 50_000 of arrears leaves 700_000, which is 7 days.
 */
export const examples: Examples = {
  MobileInstallmentVaRepaymentGuide: { default: active },
  MobileInstallmentDailyRepaymentHome: {
    default: active,
    locked3Days: { given: () => financed(-3) },
    locked20Days: { given: () => financed(-20) },
    repayAll: { ...active, params: { repayAllFlag: true } },
  },
  MobileInstallmentRepayHome: {
    default: {
      given() {
        financed(-3)
        // Set after financed, on a phone that is locked for three days. The term unit in the
        // replies becomes a month.
        phone.tempUnlock = 1
      },
    },
    withoutUnlock: active,
  },
  MobileInstallmentDailyRepaymentHistory: { default: active, empty: bought },
  MobileInstallmentTransactions: { default: active, empty: bought },
  MobileInstallmentOverview: { default: active, overdue: { given: () => financed(-3, 5) } },
  MobileInstallmentLoanAmountDetails: { default: active },
  MobileInstallmentRepayment: { default: active },
  MobileInstallmentAutoDebitAccounts: { empty: { given: () => Object.assign(autoRepayment, { accounts: [] }) } },
  LoanRepayHome: {
    phone: { ...active, params: { ...loan, loanProduct: 'HIRE_PURCHASE', accountType: MOBILE_INSTALLMENT } },
  },
  LoanRepayResult: { phone: { given: () => checkedOut(order(financed(-3, 0), 756_000)) } },
}
