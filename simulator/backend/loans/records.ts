/*
 * Turns the loans and repayments of the book into replies about a single loan, the list of loans
 * and the changes of the limit. Amounts and states are worked out from the bills at each request,
 * so a repayment or a moved due date shows up without further bookkeeping. What the bills do not
 * hold lies in history.terms, which is filled by loan number and which detailOf lays over its own
 * result.
 */
import { PRODUCT_TYPE, REPAYMENT_STATUS } from 'app/constants'
import type { LoanCosts, LoanDetail } from 'app/pages/loan/api/recordsService'
import { DAY } from 'app/utils'
import { sum } from '../lists'
import { fail, get, ok, post, remember } from '../reply'
import { isKeptHere } from './bank'
import { accountOf, type Bill, book, currentBills, isOverdue, type Loan, loansOf, owedOn, runningWaiver } from './book'
import { waiverInfoOn } from './homeData'

// Replies of the loan book for the pages about single loans.

export const RECEIVING_ACCOUNT = 'Kovalo Balance'
export const STAMP_DUTY_TEXT =
  'The Federal Government charges a stamp duty of ₦50 on every loan of ₦10,000 or more. We pass it on in full.'

export const history = remember(() => ({
  /** The data of a loan's order that is not in its bills, by loan number. */
  terms: {} as Record<string, LoanDetail>,
  limitChanges: [
    { desc: 'On-time repayment reward', createTime: Date.now() - 6 * DAY, changeQuota: 1_500_000 },
    { desc: 'Temporary limit expired', createTime: Date.now() - 41.3 * DAY, changeQuota: -500_000 },
    { desc: 'Temporary limit granted', createTime: Date.now() - 71.6 * DAY, changeQuota: 500_000 },
    { desc: 'Credit line opened', createTime: Date.now() - 130.2 * DAY, changeQuota: 6_500_000 },
  ],
}))

/** A payment is used for the late fee, the interest and the service fee, in this order. */
export function costsOf(bills: Bill[]): LoanCosts {
  // Limits a payment's share to the range from 0 to what is owed. For a bill with a penalty of
  // 100, interest of 300 and a fee of 200, a payment of 250 covers the penalty and 150 of the
  // interest; the negative rest for the fee becomes 0. Anything paid beyond the three costs is
  // left out of these figures.
  const part = (paid: number, owed: number) => Math.min(Math.max(paid, 0), owed)
  const paidPenalty = sum(bills, ({ paid, penalty }) => part(paid, penalty))
  const paidInterest = sum(bills, ({ paid, penalty, interest }) => part(paid - penalty, interest))
  const paidServiceFee = sum(bills, ({ paid, penalty, interest, fee }) => part(paid - penalty - interest, fee))
  return {
    paidPenalty,
    paidInterest,
    paidServiceFee,
    unpaidPenalty: sum(bills, bill => bill.penalty) - paidPenalty,
    unpaidInterest: sum(bills, bill => bill.interest) - paidInterest,
    unpaidServiceFee: sum(bills, bill => bill.fee) - paidServiceFee,
  }
}

export function statusOf(bills: Bill[]) {
  // One overdue bill decides for the whole list. detailOf passes a list with one bill to get the
  // state of a single term.
  if (bills.some(isOverdue)) return REPAYMENT_STATUS.Overdue
  return sum(bills, owedOn) > 0 ? REPAYMENT_STATUS.Unpaid : REPAYMENT_STATUS['Paid Off']
}

/**
 * The last entry that names the bill counts, since a bill can be paid in parts. Without such an
 * entry the due date is used.
 */
const settledAt = (bill: Bill) =>
  book.repayments.findLast(({ billIds }) => billIds.includes(bill.billId))?.paidAt ?? bill.dueAt

export function detailOf({ loanNo, accountType, amount, borrowedAt, bills }: Loan): LoanDetail {
  const loanEndDate = bills.at(-1)?.dueAt ?? borrowedAt
  // The discount is taken out of the terms because it is also added to the unpaid interest below.
  // The remaining terms are spread last and win over computed fields: an extension replaces the
  // loanType of 0 this way.
  const { discountInterestSum = 0, ...terms } = history.terms[loanNo] ?? {}
  const costs = costsOf(bills)
  return {
    loanNo,
    accountType,
    loanType: 0,
    productSubId: bills.length > 1 ? PRODUCT_TYPE.INSTALLMENT : PRODUCT_TYPE.CASH,
    loanAmount: amount,
    loanAccount: RECEIVING_ACCOUNT,
    loanStartDate: borrowedAt,
    loanEndDate,
    repaymentDate: loanEndDate,
    loanDays: Math.round((loanEndDate - borrowedAt) / DAY),
    interestRatio: accountOf(accountType)?.dailyRate,
    ...costs,
    // The interest in the bills includes the discount; the loan's own figure does not.
    unpaidInterest: (costs.unpaidInterest ?? 0) + discountInterestSum,
    discountInterestSum,
    stampDutyText: STAMP_DUTY_TEXT,
    unpaidAmount: sum(bills, owedOn),
    waiverInfo: runningWaiver()?.accountType === accountType ? waiverInfoOn(sum(bills, owedOn)) : undefined,
    totalTerm: bills.length,
    repaymentPlanList: bills.map(bill => ({
      currentTerm: bill.term,
      repaymentStatus: statusOf([bill]),
      repaymentDate: bill.dueAt,
      settlementTime: owedOn(bill) ? undefined : settledAt(bill),
      principal: bill.principal,
      ...costsOf([bill]),
    })),
    ...terms,
  }
}

/** The loan and the bill of an account that have to be repaid next. */
export function currentRepaymentOf(accountType: number) {
  // The date and the loan number come from the first current bill, but the amount covers the whole
  // list. The loan is found by object identity, so currentBills has to return the book's own bill
  // objects, not copies.
  const bills = currentBills(accountType)
  const [bill] = bills
  if (!bill) return undefined
  return {
    loanNo: loansOf(accountType).find(loan => loan.bills.includes(bill))?.loanNo,
    repaymentDate: bill.dueAt,
    cashRepaymentInfo: { billId: bill.billId, outstandingAmount: sum(bills, owedOn), currentCleared: false },
  }
}

export const handlers = [
  post<{ loanNo: string }>('/api/cfront/cashLoan/query/borrow_detail', ({ body, headers }) => {
    const loan = book.loans.find(({ loanNo }) => loanNo === body.loanNo)
    return loan && isKeptHere(loan.accountType, headers)
      ? ok(detailOf(loan))
      : fail('CL000414', 'We cannot find this loan')
  }),
  post<{ pageSize: number }>('/api/cfront/cashLoan/query/borrow_record', ({ body: { pageSize = 20 } }) => {
    // toSorted leaves the book's own order alone. The cut comes after the sort, so the page holds
    // the newest loans. A loan with nothing owed gets the status 0 without a call to statusOf.
    const list = book.loans
      .toSorted((one, other) => other.borrowedAt - one.borrowedAt)
      .slice(0, pageSize)
      .map(({ loanNo, amount, borrowedAt, bills }) => ({
        loanNo,
        loanAmount: amount,
        createTime: borrowedAt,
        unpaidAmount: sum(bills, owedOn),
        repaymentStatus: sum(bills, owedOn) ? statusOf(bills) : 0,
      }))
    return ok({ list })
  }),
  get('/api/loan/api/v1/cashLoan/queryRaiseRecord', () => ok(history.limitChanges)),
]
