/*
 * Serves the repayment pages with what is owed on a loan, coupons, extensions and waivers, and
 * creates repayment orders. A request for an order finds its loan, is checked against the debt and
 * then goes to placeRepayOrder; the book follows when the checkout has settled the order. A visit
 * to the host's extension page moves due dates directly, without an order. Many examples use the
 * same orders through paid, which places one and settles it at once.
 */
import { ACCOUNT_TYPE, LOAN_TYPE, staticFile } from 'app/constants'
import type { RepayDataRequest, RepayOrderRequest } from 'app/pages/loan/repayment/service'
import { DAY } from 'app/utils'
import { onVisit } from '../../host/visits'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { fail, ok, post, remember } from '../reply'
import { isKeptHere } from './bank'
import { accountOf, type Loan, newAccount, owedOn, repay, runningWaiver, unpaidOf } from './book'
import { findLoan, repayDataOf } from './debts'
import { multiLoanOffer } from './homeData'
import { borrowed, members } from './members'
import { news } from './popUps'
import { preCheck } from './preCheck'
import { history } from './records'
import { checkedOut, placeRepayOrder } from './repayOrders'

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN, VELTO } = ACCOUNT_TYPE

/**
 * While this is true, the e-mail guide is sent as a JSON string inside another JSON string, so a
 * reader has to parse twice.
 */
const memory = remember(() => ({ asksForEmail: false }))

const NO_LOAN = fail('CL000414', 'We cannot find this loan')

const COUPONS = [
  { couponName: 'On-time repayment reward', consumeAmt: 20_000, limitAmt: 1_000_000, from: -3 },
  { couponName: 'Late fee relief', consumeAmt: 50_000, limitAmt: 0, from: 2 },
]

/**
 * The field from is the start in days from now and is left out of the reply. Each coupon runs for
 * 14 days: -3 gives one that began three days ago and ends in 11 days, 2 gives one that starts in
 * two days and ends in 16.
 */
const couponList = () =>
  COUPONS.map(({ from, ...coupon }) => ({
    ...coupon,
    startTime: Date.now() + from * DAY,
    endTime: Date.now() + (from + 14) * DAY,
    couponDesc: 'Choose it at the checkout. It counts for one repayment, and not together with other coupons.',
  }))

/**
 * The range counts positions in promptText, so a change to the text before the amount has to move
 * it as well.
 */
const STAMP_DUTY = {
  promptText: 'A stamp duty of ₦50 applies to transfers of ₦10,000 or more.',
  highlightRanges: [{ startIndex: 17, endIndex: 19 }],
}

const EMAIL_GUIDE = {
  title: 'Add your e-mail address',
  topIcon: staticFile('loan/cards/email.png'),
  message: '<p>Get your receipts and due dates by e-mail.</p>It takes less than a minute.',
  mainButtonText: 'Add E-mail',
  mainButtonIosLink: 'kovalo://account/email',
  mainButtonAndroidLink: '/account/email',
}

const EXTENSION_DAYS = 7

// Loans are extended on a page of the host.
onVisit(address => {
  // Both spellings of the parameter are accepted. For an address that does not match, loanNo stays
  // undefined and the visit is ignored.
  const [, loanNo] =
    address.match(/(?:extension_repayment|cl_repayment_extend_activity)\?.*(?:loanNo|loan_no)=(\w+)/) ?? []
  const loan = loanNo && findLoan({ loanNo })
  if (!loan) return
  // Paid bills keep their dates. The unpaid ones are moved in place by 7 days, so a bill due in 9
  // days is then due in 16. The extension's date is read after the loop and is therefore the new
  // one.
  const bills = loan.bills.filter(bill => owedOn(bill) > 0)
  for (const bill of bills) bill.dueAt += EXTENSION_DAYS * DAY
  const extension = { loanType: LOAN_TYPE.Extension, extensionRepaymentDate: bills[0]?.dueAt }
  // Merging keeps terms that were stored earlier, such as a management fee.
  history.terms[loanNo] = { ...history.terms[loanNo], ...extension }
})

export const handlers = [
  post<RepayDataRequest>('/api/cfront/cashLoan/queryCurrentRepay', ({ body, headers }) => {
    const loan = findLoan(body)
    if (!loan || !isKeptHere(loan.accountType, headers)) return NO_LOAN
    const extensionTag = Number(loan.accountType === CASH_LOAN)
    return ok({ ...repayDataOf(loan), extensionTag, couponList: couponList(), stampDutyInfo: STAMP_DUTY })
  }),
  post<{ loanNo: string }>('/api/cfront/cashLoan/queryExtensionInfo', ({ body }) =>
    ok({ extensionAmount: Math.round((findLoan(body)?.amount ?? 0) * 0.05), extensionDays: EXTENSION_DAYS }),
  ),
  post<RepayOrderRequest>('/api/cfront/cashLoan/createRepayOrder', ({ body, headers }) => {
    const { amount = 0, cardNo, extensionInfo = '{}' } = body
    // The loan number travels inside extensionInfo, a JSON string. Without that field the default
    // leaves loanNo undefined, and the request ends as an unknown loan.
    const { loanNo } = JSON.parse(extensionInfo)
    const loan = loanNo && findLoan({ loanNo, cardNo })
    if (!loan || !cardNo || !isKeptHere(loan.accountType, headers)) return NO_LOAN
    // A part of the debt may be paid, but not 0 or less and not more than the loan owes. This has
    // to come before placeRepayOrder, which stores the amount it is given without a check.
    if (amount <= 0 || amount > sum(loan.bills, owedOn)) return fail('CL000422', 'This is not what you owe')
    const orderId = placeRepayOrder({ accountType: loan.accountType, amount, bills: unpaidOf(loan) })
    return ok({ orderId, calculationExtInfo: JSON.stringify({ loanNo: loan.loanNo }) })
  }),
  post<{ accountType: number }>(
    '/api/velto-service/waiver/triggerFullExemption',
    ({ body: { accountType = 0 }, headers }) => {
      const waiver = runningWaiver()
      // The waiver has to be a full one, still running and for this very account. Otherwise the
      // reply is ok with triggerStatus 0, not a failure.
      if (waiver?.type !== 'FULL' || !isKeptHere(accountType, headers) || waiver.accountType !== accountType) {
        return ok({ triggerStatus: 0, promptMessage: 'This offer has ended' })
      }
      // The amount is 0 and no order is placed, so this number has no entry among the repayment
      // orders.
      repay(accountType, 0, 'WV260000000001')
      return ok({ triggerStatus: 1 })
    },
  ),
  post('/api/velto-service/mainLoan/uploadDeviceLocation', () => ok()),
  post('/api/velto-service/mainLoan/loadEmailGuideAddPop', () =>
    ok(
      memory.asksForEmail
        ? { addition: JSON.stringify({ type: 'dialog_style_1', content: JSON.stringify(EMAIL_GUIDE) }) }
        : {},
    ),
  ),
]

// The numbers of the first loan, bill and order in a new book.
const FIRST = { loanNo: 'LN260000041001', billId: 7001 }
/**
 * This is the number placeRepayOrder gives out while no order exists, so an example has to place
 * the order it wants to show first.
 */
const orderNo = 'RP260000073001'

const cash = { ...FIRST, cardNo: newAccount(CASH_LOAN).cardNo, accountType: CASH_LOAN, loanProduct: 'CASH_LOAN' }
const installment = {
  ...FIRST,
  cardNo: newAccount(INSTALLMENT_LOAN).cardNo,
  accountType: INSTALLMENT_LOAN,
  loanProduct: 'INSTALLMENT_LOAN',
}

/** An order for this amount, or for the whole loan, after its checkout. */
function paid(loan: Loan, amount = sum(loan.bills, owedOn), outcome?: Parameters<typeof checkedOut>[1]) {
  // An undefined outcome lets checkedOut use its default, which is paid. The order names all bills
  // of the loan, even if the amount covers just the first term.
  checkedOut(placeRepayOrder({ accountType: loan.accountType, amount, bills: loan.bills }), outcome)
  return loan
}
const firstTermPaid = (loan: Loan) => paid(loan, sum(loan.bills.slice(0, 1), owedOn))

const cashLoan = () => borrowed(CASH_LOAN, 2_500_000, 9)
const installmentLoan = (dueInDays = 12) => borrowed(INSTALLMENT_LOAN, 12_000_000, dueInDays)

/** One term is paid, one is overdue, two are in the future. */
function midway() {
  // With terms of 30 days, a first due date 33 days ago puts the second at 3 days ago and the
  // others 27 and 57 days ahead.
  const loan = firstTermPaid(installmentLoan(-33))
  history.terms[loan.loanNo] = { managementFee: 120_000, stampDuty: 5000 }
}

function fourProducts() {
  borrowed(CASH_LOAN, 2_500_000, -3)
  // Gives loans of 4,000,000 due today, 5,000,000 due in two days and 8,500,000 due in nine.
  for (const days of [0, 2, 9]) borrowed(INSTALLMENT_LOAN, 4_000_000 + days * 500_000, days)
  firstTermPaid(borrowed(INSTALLMENT_LOAN, 6_000_000, 4))
  borrowed(BUSINESS_LOAN, 90_000_000, 1)
  borrowed(VELTO, 1_845_050, 16)
}

export const pages: Pages = {
  LoanRepayHome: installment,
  LoanOutstandingBill: installment,
  LoanOverview: FIRST,
  LoanRepayResult: { orderNo },
  LoanFullWaiverClearedResult: { accountType: CASH_LOAN, loanProduct: 'CASH_LOAN' },
  RepaymentDetails: { orderNo, orderType: 'j7', cardNo: installment.cardNo },
}

const waivers = {
  waiver: { params: cash, given: members.waiver },
  fullWaiver: { params: cash, given: members.fullWaiver },
}

export const examples: Examples = {
  LoanHome: { fourProducts: { given: fourProducts } },
  LoanRepayMix: {
    default: { given: fourProducts },
    everyProduct: { given: members.everyProduct },
    cardAndPhone: { given: members.cardAndPhone },
    waiver: { given: members.waiver },
    nothingOwed: {},
  },
  LoanRepayHome: {
    default: { given: () => installmentLoan() },
    overdueCash: { params: cash, given: members.overdue },
    repayAll: { params: { repayAllFlag: true }, given: midway },
    ...waivers,
    lessThanMinimum: {
      params: cash,
      given() {
        // A rest of 5,050 stays owed, which is ₦50.50, so the loan is not paid off.
        const loan = cashLoan()
        paid(loan, sum(loan.bills, owedOn) - 5050)
      },
    },
    repaid: { params: cash, given: () => paid(cashLoan()) },
  },
  LoanOutstandingBill: { default: { given: midway }, ...waivers },
  LoanOverview: {
    default: { given: midway },
    waiver: waivers.waiver,
    paidOff: { given: () => paid(installmentLoan()) },
    extended: {
      given() {
        // The 16 days are the 9 days of the cash loan and the 7 of an extension. Here just the
        // loan's terms say so; the bill's own due date is not moved.
        history.terms[cashLoan().loanNo] = {
          loanType: LOAN_TYPE.Extension,
          extensionRepaymentDate: Date.now() + 16 * DAY,
        }
      },
    },
  },
  LoanRepayResult: {
    default: { given: () => paid(cashLoan(), 1_000_000) },
    failed: { given: () => paid(cashLoan(), 1_000_000, 'refused') },
    processing: { given: () => paid(cashLoan(), 1_000_000, 'running') },
    cashCleared: { given: () => paid(cashLoan()) },
    installmentCleared: { given: () => paid(installmentLoan()) },
    businessCleared: { given: () => paid(borrowed(BUSINESS_LOAN, 90_000_000, 1)) },
    furtherLoan: {
      given() {
        firstTermPaid(installmentLoan())
        const account = accountOf(INSTALLMENT_LOAN) ?? newAccount(INSTALLMENT_LOAN)
        // The offer reaches the pages through preCheck, from which the installment data reply
        // takes it.
        preCheck.multiLoanInfo = { ...multiLoanOffer(account), badgeText: '2 more loans', ctaText: 'Borrow Again' }
      },
    },
    installmentOpened: {
      given() {
        paid(cashLoan())
        const installmentLoanInfo = { creditQuota: 30_000_000, term: 4, maxLoanDays: 120, interestRatio: 0.003 }
        news.popUps = { installmentLoanOpen: true, installmentLoanInfo }
      },
    },
    asksForEmail: {
      given() {
        paid(installmentLoan())
        memory.asksForEmail = true
      },
    },
  },
  RepaymentDetails: { default: { given: midway } },
}
