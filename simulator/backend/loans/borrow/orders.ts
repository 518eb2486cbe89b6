/*
 * Takes a borrow order from its request to a booked loan. The handler checks the amount and the
 * plan, place stores the order and registers payOut with the payments, and payOut books the loan
 * with its terms and spends the coupon. Until then the order can be queried while no loan exists
 * for it. The result screen then asks borrowAgain which account to offer next. The examples take
 * the same path through ordered, which settles the payment itself.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT, PAY_STATUS, WITHDRAW_STATUS } from 'app/constants'
import type { EarlyDeductResultInfo } from 'app/pages/loan/api/recordsService'
import type { BorrowOrder, ScheduleRow } from 'app/pages/loan/borrow/service'
import { withLoanNumbers } from 'app/pages/loan/shared/numbers'
import { accountTypeToLoanProduct, loanProductToAccountType } from 'app/pages/loan/shared/products'
import { DAY } from 'app/utils'
import { getAmountWithCurrency } from 'app/utils/money/amounts'
import type { Examples, Pages } from '../..'
import { sum } from '../../lists'
import { describeOrder, type Outcome, paymentOf, settlePayment, whenPaid } from '../../payments'
import { fail, ok, post, type Reply, remember } from '../../reply'
import { type Account, accountOf, availableOn, book, lend, newAccount, priceBills, standingOf } from '../book'
import { multiLoanOffer } from '../homeData'
import { members } from '../members'
import { preCheck } from '../preCheck'
import { history } from '../records'
import { offers, payoutChargesOn, pricePlan } from './pricing'

// Borrow orders: turns the plan of an order into a loan in the book.

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE

/**
 * Order numbers are counted from the placed orders, so removing one would let a number be used
 * twice.
 */
export const orders = remember(() => ({
  placed: {} as Record<string, BorrowOrder>,
  /** The refusal of the next order. */
  refusal: undefined as Reply | undefined,
}))

/**
 * The request as it is sent. Numbers may arrive as texts, so the handler converts the body before
 * it is used.
 */
interface OrderBody {
  amount: number
  loanProduct?: string
  couponId?: string
  orderExtend: {
    largeRepaymentPlan?: ScheduleRow[]
    productSubId?: number
    earlyDeductType?: number | string
    earlyDeductAmount?: number | string
    earlyDeductRatio?: number
  }
}

/**
 * Describes early deduction for the order and for the terms of the loan. Without a type there is
 * none; the number 1 means daily, and another type means weekly.
 */
function earlyDeductionOf(extend: OrderBody['orderExtend']): EarlyDeductResultInfo | undefined {
  const { earlyDeductType, earlyDeductAmount, earlyDeductRatio = 0, largeRepaymentPlan = [] } = extend
  if (!earlyDeductType) return undefined
  const [often, deductUnit] = earlyDeductType === 1 ? ['Daily', 'day'] : ['Weekly', 'week']
  // What the deductions do not cover stays due at the end. With a ratio of 0.8, a plan of
  // 6,000,000 leaves about 1,200,000; without a ratio the whole plan is left.
  const left = sum(largeRepaymentPlan, row => row.outstandingAmount ?? 0) * (1 - earlyDeductRatio)
  return {
    selectedDesc: `Pay ${often}`,
    deductLabel: `${often} Deduction:`,
    earlyDeductAmount: Number(earlyDeductAmount),
    deductUnit,
    leftOnDueDateDesc: `About ${getAmountWithCurrency(left, true, 0)}`,
  }
}

/**
 * Books the loan once the order is paid. The plan becomes the bills as it was sent, so the member
 * owes exactly what the screen showed, discount included.
 */
function payOut(account: Account, { amount, couponId, orderExtend }: OrderBody) {
  const { largeRepaymentPlan: rows = [], productSubId, earlyDeductType } = orderExtend
  const bills = rows.map(({ repaymentDate = 0, principal = 0, interest = 0, serviceFee = 0 }, index) => ({
    ...{ term: index + 1, dueAt: repaymentDate, principal, interest, fee: serviceFee, penalty: 0, paid: 0 },
  }))
  // Lending comes first, because it gives the number under which the terms are stored.
  const { loanNo } = lend(account, amount, { bills })
  // Recovers the length of a term from the first due date. Rounding is needed because some time
  // has passed since the plan was priced.
  const termDays = Math.round(((rows[0]?.repaymentDate ?? 0) - Date.now()) / DAY)
  // Prices the same loan again without a discount. If that gives 90,000 interest and the bills
  // carry 81,000, the discount was 9,000.
  const fullInterest = sum(priceBills(account, amount, { terms: rows.length, termDays }), bill => bill.interest)
  const { managementFeeSum: managementFee, stampDuty } = payoutChargesOn(account.accountType, amount)
  // A missing type turns into NaN or 0 as a number, and is then stored as undefined.
  history.terms[loanNo] = {
    ...{ productSubId, couponId, managementFee, stampDuty, largeLoanTerm: rows.length },
    discountInterestSum: fullInterest - sum(bills, bill => bill.interest),
    earlyDeductType: Number(earlyDeductType) || undefined,
    earlyDeductResultInfo: earlyDeductionOf(orderExtend),
  }
  // The coupon is spent here and not when the order is placed, so a refused payment leaves it
  // usable. An order without a coupon removes none.
  offers.coupons = offers.coupons.filter(coupon => coupon.couponId !== couponId)
}

/**
 * Stores the order and returns its number. It checks nothing itself: the handler does that before
 * the call.
 */
function place(account: Account, body: OrderBody) {
  // The first order gets CL2606180700, the second CL2606180701.
  const orderNo = `CL2606180${700 + Object.keys(orders.placed).length}`
  const { largeRepaymentPlan } = body.orderExtend
  const earlyDeductResultInfo = earlyDeductionOf(body.orderExtend)
  orders.placed[orderNo] = {
    orderNo,
    transAmount: body.amount,
    currency: 'NGN',
    largeRepaymentPlan,
    earlyDeductResultInfo,
  }
  describeOrder(orderNo, { accountType: account.accountType })
  // The account and the body are held by this callback until the payment succeeds, so the loan is
  // built from the order as it was placed.
  whenPaid(orderNo, () => payOut(account, body))
  return orderNo
}

/**
 * Keyed by the outcome of the payment. An order without an outcome yet is shown as running.
 */
const STATES = {
  paid: { payStatus: PAY_STATUS.SUCCESS, withdrawStatus: 1 },
  refused: { payStatus: PAY_STATUS.FAILED, errorMsg: 'The bank has declined the payout. Please try again later.' },
  running: { payStatus: 3 },
}

/**
 * Chooses the account to offer after a loan. The type just used is left out, and installment is
 * tried before cash.
 */
function borrowAgain(currentLoanAccountType?: number) {
  const others = [INSTALLMENT_LOAN, CASH_LOAN].filter(type => type !== currentLoanAccountType)
  // A type that the member lacks is dropped by the empty list. The rest must be open and have
  // something left to borrow.
  const next = others.flatMap(type => accountOf(type) ?? []).find(one => standingOf(one) === 'open' && availableOn(one))
  // The upgrade is for a cash borrower who has no installment account at all, not for one whose
  // account is used up.
  const canUpgrade = currentLoanAccountType === CASH_LOAN && !accountOf(INSTALLMENT_LOAN)
  // With no account to offer, a new installment account still supplies the figures, while
  // borrowAgainAble stays false.
  const offered = next ?? newAccount(INSTALLMENT_LOAN)
  // After a business loan the answer is no, even if another account is open. An account of 4 terms
  // of 30 days gives 120 as maxLoanDays.
  return {
    borrowAgainAble: !!next && currentLoanAccountType !== BUSINESS_LOAN,
    availableOpenInstallmentLoan: canUpgrade,
    canBorrowAccountType: offered.accountType,
    loanConfig: {
      availableAmount: availableOn(offered),
      maxLoanDays: offered.terms * offered.termDays,
      loanRatio: offered.dailyRate,
      loanProduct: accountTypeToLoanProduct(offered.accountType),
      riskLevelResp: { term: offered.terms },
    },
    creditCard: { productSubId: 1 },
  }
}

export const handlers = [
  post<OrderBody>('/api/cfront/cashLoan/withdraw/v3', request => {
    // The plan comes back as it was sent, maybe with texts for numbers.
    const body = withLoanNumbers(request.body)
    const { amount = 0, orderExtend = {} } = body
    const account = accountOf(loanProductToAccountType(body.loanProduct))
    // Comes before the checks of the limit and the plan, so an example shows its refusal whatever
    // the amount.
    if (orders.refusal) return orders.refusal
    if (!account || amount > availableOn(account)) return fail('CL000431', 'This amount is above your limit')
    // The principal of the rows must add up exactly: three rows of 2,000,000 fit an order of
    // 6,000,000. Interest and fees do not count.
    if (sum(orderExtend.largeRepaymentPlan ?? [], row => row.principal ?? 0) !== amount) {
      return fail('CL000432', 'The repayment plan does not match the amount')
    }
    // The amount and the extension are passed again with their defaults, since the body may lack
    // them.
    return ok({ orderId: place(account, { ...body, amount, orderExtend }) })
  }),
  post<{ orderId: string }>('/api/cfront/cashLoan/query/withdraw_order', ({ body: { orderId = '' } }) => {
    const order = orders.placed[orderId]
    if (!order) return fail('CL000433', 'We cannot find this order')
    // The stored order is spread last, so a status written on it wins over the one from the
    // payment. The payoutFailed example relies on this.
    return ok({ payId: `PAY${orderId}`, ...STATES[paymentOf(orderId) ?? 'running'], ...order })
  }),
  post('/api/velto-service/mainLoan/queryIfFirstLoan', () =>
    ok({ ifPopUp: book.loans.length === 1, ifFirstTrade: book.loans.length === 1 }),
  ),
  post<{ currentLoanAccountType: number }>('/api/velto-service/mainLoan/queryCanBorrowAgain', ({ body }) =>
    ok(borrowAgain(body.currentLoanAccountType)),
  ),
]

/**
 * Must equal the number that place gives to the first order, because the result page opens with
 * it.
 */
const FIRST_ORDER = 'CL2606180700'

/** An order after its checkout. */
function ordered(accountType: number, amount: number, outcome: Outcome = 'paid') {
  const account = accountOf(accountType)
  if (!account) return
  // At most three terms of 30 days. The empty wish mentions no coupon, so the first valid one is
  // applied.
  const plan = pricePlan(account, amount, { terms: Math.min(account.terms, 3), termDays: 30 }, {})
  // The second early deduction is the weekly one. Plans outside business loans have none, and then
  // nothing is spread.
  const orderExtend = { largeRepaymentPlan: plan.repaymentPlanList, ...plan.earlyDeductInfo?.[1] }
  const orderNo = place(account, { amount, couponId: plan.coupon?.couponId, orderExtend })
  // Settling comes after place, which has registered the payout by then.
  settlePayment({ orderNo, transType: 'j6', amount, lines: [] }, outcome)
}

/** The member has had an earlier loan, and has repaid it. */
function hadLoan() {
  // Makes the later order the second loan in the book, so it no longer counts as the first trade.
  const { bills } = lend(newAccount(CASH_LOAN), 1_000_000, { borrowedAt: Date.now() - 90 * DAY })
  for (const bill of bills) bill.paid = bill.principal + bill.interest + bill.fee
}

/**
 * An example of the result screen. The preparation has to run before the order, because ordered
 * does nothing if the account type is missing.
 */
const after = (accountType: number, amount: number, before?: () => unknown, outcome?: Outcome) => ({
  params: { accountType },
  given() {
    before?.()
    ordered(accountType, amount, outcome)
  },
})

const installment = (before?: () => unknown, outcome?: Outcome) => after(INSTALLMENT_LOAN, 6_000_000, before, outcome)

/**
 * The older loan is lent before the order, so the business loan is the later of the two.
 */
const business = after(BUSINESS_LOAN, 80_000_000, () => {
  members.merchant()
  hadLoan()
})

/**
 * Leaves the member with a single account. With cash alone this opens the upgrade; with
 * installment alone there is no other account to offer.
 */
const only = (accountType: typeof CASH_LOAN | typeof INSTALLMENT_LOAN) => () => {
  book.accounts = [newAccount(accountType)]
  hadLoan()
}

export const pages: Pages = {
  LoanBorrowResult: { orderNo: FIRST_ORDER, accountType: INSTALLMENT_LOAN },
  LoanAmountDetails: { loanNo: 'LN260000041001' },
  AboutInstallmentLoan: { amount: 500_000 },
}

export const examples: Examples = {
  LoanBorrowResult: {
    default: installment(only(INSTALLMENT_LOAN)),
    firstLoan: installment(),
    besideOlderLoan: installment(() => {
      // The loan is lent on the same account that was put in the book, so it lowers what the
      // following order can use.
      const account = newAccount(INSTALLMENT_LOAN)
      book.accounts = [account]
      lend(account, 2_000_000, { borrowedAt: Date.now() - 10 * DAY })
    }),
    borrowAgainCash: installment(hadLoan),
    borrowAgainInstallment: after(CASH_LOAN, 2_500_000, hadLoan),
    upgrade: after(CASH_LOAN, 2_500_000, only(CASH_LOAN)),
    multiLoan: installment(() => {
      hadLoan()
      preCheck.multiLoanInfo = {
        ...multiLoanOffer(newAccount(INSTALLMENT_LOAN, { limit: 24_000_000 })),
        showPopup: true,
        popupSummary: 'You can take <font color="#FF9900">2 more loans</font> beside this one',
        popupCtaText: 'Claim & Borrow',
        loanProduct: LOAN_PRODUCT.INSTALLMENT_LOAN,
      }
    }),
    business,
    refused: installment(undefined, 'refused'),
    running: installment(undefined, 'running'),
    payoutFailed: {
      // The payment is left running so that no loan is booked. The states written on the order
      // then show it as paid with a failed withdrawal.
      given() {
        ordered(INSTALLMENT_LOAN, 6_000_000, 'running')
        const states = { payStatus: PAY_STATUS.SUCCESS, withdrawStatus: WITHDRAW_STATUS.FAILED }
        orders.placed[FIRST_ORDER] = { ...orders.placed[FIRST_ORDER], ...states }
      },
    },
  },
  LoanAmountDetails: { default: installment(), business: { ...business, params: { loanNo: 'LN260000041002' } } },
}
