/*
 * Answers the checks that a borrower meets before taking a loan, and supplies account figures and
 * a price preview to the loan pages. The checks draw on two sources: the loan book, for arrears
 * and open bills, and the preCheck state, for hindrances the book does not express. Account data
 * is built first, joined with constants or preCheck fields, and then handed to withDebts. The
 * examples bring one of the two sources into the state that leads to a particular answer.
 */
import { ACCOUNT_TYPE } from 'app/constants'
import type { WithdrawPreCheck } from 'app/pages/loan/api/homeService'
import { loanProductToAccountType } from 'app/pages/loan/shared/products'
import { LOAN_SWITCHES } from 'app/pages/loan/shared/switches'
import type { Examples } from '..'
import { sum } from '../lists'
import { fail, ok, post, remember } from '../reply'
import {
  type Account,
  accountOf,
  applicationFor,
  availableOn,
  book,
  isOverdue,
  openBills,
  priceBills,
  standingOf,
} from './book'
import { withDebts } from './debts'
import { outstandingInfo } from './homeData'
import { borrowed, members } from './members'
import { currentRepaymentOf } from './records'

// The checks before a loan.

const { CASH_LOAN, INSTALLMENT_LOAN } = ACCOUNT_TYPE

/** Reasons that prevent the member's next loan, besides the book. */
export const preCheck = remember(() => ({
  mustSignAutoRepayment: false,
  needRoute: false,
  /** For the installment loan's landing page: the days before the member may apply again. */
  daysToReapply: 0,
  /** Why the member cannot borrow now. */
  obstacle: undefined as string | undefined,
  /** The offer of another installment loan. */
  multiLoanInfo: undefined as object | undefined,
  /** A part of the cash limit that is temporary. */
  temporary: undefined as { tempQuota: number; tempQuotaExpirationDate: number } | undefined,
}))

/** Arrears prevent every loan. A cash loan has to be repaid before the next one. */
function canCredit(accountType?: number): WithdrawPreCheck['canCredit'] {
  // Arrears are looked for in the whole book, so an overdue business loan also stops a cash loan.
  const hasArrears = book.loans.some(({ bills }) => bills.some(isOverdue))
  const owed = outstandingInfo()
  // Both refusals need the outstanding info, because the dialog is filled from it. An open cash
  // bill counts only when the cash loan itself is asked for: with a cash loan due in 9 days and no
  // arrears, the cash check is refused as an upcoming repayment, while the installment check goes
  // on to the obstacle below.
  if (owed && (hasArrears || (accountType === CASH_LOAN && openBills(CASH_LOAN).length))) {
    const repaymentDate = owed.outstandingAccounts?.[0]?.repaymentDateStamp
    const dialogSubTitle = hasArrears ? 'Overdue Amount' : 'Upcoming Repayment'
    return { can: false, outstandingContentInfo: { ...owed, repaymentDate, dialogSubTitle } }
  }
  // Debts are reported before the obstacle. While the obstacle is undefined, can is true and msg
  // stays undefined.
  return { can: !preCheck.obstacle, msg: preCheck.obstacle }
}

function check({ body }: { body: { loanProduct?: string } }) {
  // A request whose product gives no account type is checked as a cash loan. An account that is
  // missing or not open ends the check before canCredit is asked.
  const account = accountOf(loanProductToAccountType(body.loanProduct) ?? CASH_LOAN)
  if (!account || standingOf(account) !== 'open') return fail('VL000420', 'This loan account is not active')
  const { accountType, cardNo } = account
  const signList = [{ signType: 1, signStatus: preCheck.mustSignAutoRepayment ? 1 : 2 }]
  return ok({
    loanPreCheck: { accountType, cardNo, needRoute: preCheck.needRoute, signList },
    canCredit: canCredit(accountType),
    firstLoan: { firstLoanFlag: !book.loans.length },
  })
}

/**
 * The example loan of 1,000,000 is ₦10,000, as amounts are in hundredths of a naira. At a daily
 * rate of 0.003 it costs 3,000 a day, or ₦30.
 */
const subProductOf = (account: Account, productSubId: number) => ({
  productSubId,
  availableBalance: availableOn(account),
  exampleAmount: 1_000_000,
  exampleLoanDailyAmount: 1_000_000 * account.dailyRate,
})

/**
 * Without an open account the result is empty rather than a failure, so the handlers still reply
 * with the debts and their own extra fields.
 */
function accountData(accountType: number) {
  const account = accountOf(accountType)
  if (!account || standingOf(account) !== 'open') return {}
  const { cardNo, dailyRate, terms, termDays } = account
  const availableBalance = availableOn(account)
  const currentRepaymentDetail = currentRepaymentOf(accountType)
  if (accountType === CASH_LOAN) {
    const currentCashLoanBill = currentRepaymentDetail && {
      loanNo: currentRepaymentDetail.loanNo,
      billId: currentRepaymentDetail.cashRepaymentInfo.billId,
    }
    // The result page of a raised installment limit shows the first of these.
    const raised = applicationFor(INSTALLMENT_LOAN)?.isRaise && accountOf(INSTALLMENT_LOAN)
    // raised is falsy unless the application is a raise and the installment account exists; the
    // cash product is then the single entry.
    const productSubs = [...(raised ? [subProductOf(raised, 3)] : []), subProductOf(account, 1)]
    return { productSubs, currentCashLoanBill, creditCard: { interestRatio: dailyRate }, ...preCheck.temporary }
  }
  return {
    currentRepaymentDetail,
    multiLoanInfo: preCheck.multiLoanInfo,
    productSubs: [{ productSubId: 3, availableBalance }],
    installmentLoanCardInfo: { cardNo, availableBalance, ifJointDebit: 1 },
    loanConfig: {
      loanRatio: dailyRate,
      maxLoanDays: terms * termDays,
      riskLevelResp: { term: terms, termSpan: termDays, termSpanUnit: 'D' },
    },
  }
}

/**
 * Terms for the cash page that do not depend on the member's account. maxLoanDays has to agree
 * with the terms: 4 times 30 days make 120.
 */
const ADVERTISED = {
  creditLimit: 80_000_000,
  loanMinRatio: 0.0025,
  term: 4,
  termSpan: 30,
  termSpanUnit: 'D',
  maxLoanDays: 120,
}

export const handlers = [
  post('/api/velto-service/api/231215/queryWithdrawPreCheckV1', check),
  post('/api/velto-service/api/231215/queryWithdrawPreCheckV3', check),
  post('/api/velto-service/mainLoan/queryCashLoanData', () =>
    ok(withDebts(CASH_LOAN, { ...accountData(CASH_LOAN), config: ADVERTISED })),
  ),
  post('/api/velto-service/mainLoan/queryInstallmentLoanData', () =>
    ok(withDebts(INSTALLMENT_LOAN, { ...accountData(INSTALLMENT_LOAN), remainingDate: preCheck.daysToReapply })),
  ),
  post('/api/velto-service/mainLoan/queryCommonOutstanding', () => ok(withDebts(ACCOUNT_TYPE.BUSINESS_LOAN, {}))),
  post<{ loanAmount: number }>('/api/velto-service/v3/velto/cash/repayment-plan', ({ body: { loanAmount = 0 } }) => {
    const account = accountOf(CASH_LOAN)
    if (!account) return fail('VL000420', 'This loan account is not active')
    const bills = priceBills(account, loanAmount)
    // For a loanAmount of 2,500,000 the plan says 25,000 naira and a stamp duty of 5,000, which is
    // ₦50. The duty starts at exactly 1,000,000; at 999,999 it is 0.
    const plan = {
      select: true,
      productSubId: 1,
      // In naira, unlike the other amounts.
      loanAmount: loanAmount / 100,
      repaymentPlanList: bills.map(({ dueAt }) => ({ repaymentDate: dueAt })),
      stampDuty: loanAmount >= 1_000_000 ? 5000 : 0,
      stampDutyText: 'The government levies ₦50 on loans of ₦10,000 and more.',
      loanDays: account.terms * account.termDays,
      interestSum: sum(bills, bill => bill.interest),
      serviceFeeSum: sum(bills, bill => bill.fee),
    }
    return ok({ cashRepayPlanAndCoupon: { calcRepayPlanForFCAndCouponDTOS: [plan] } })
  }),
]

/** The layer itself runs the check after a press on "Borrow". */
const checked = (given: () => unknown) => ({
  given() {
    LOAN_SWITCHES.USE_RN_BORROW_PREPARE = true
    given()
  },
})

export const examples: Examples = {
  LoanHome: {
    checkPasses: checked(members.canBorrow),
    checkAsksToSign: checked(() => Object.assign(preCheck, { mustSignAutoRepayment: true })),
    checkAsksForSteps: checked(() => Object.assign(preCheck, { needRoute: true })),
    checkFindsLoan: checked(() => borrowed(CASH_LOAN, 2_500_000, 9)),
    checkFindsArrears: checked(members.overdue),
    checkRefuses: checked(() => Object.assign(preCheck, { obstacle: 'Loans are paid out again from 6:00 AM' })),
  },
}
