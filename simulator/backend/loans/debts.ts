import { ACCOUNT_STATUS, ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import type { BusinessAccount, CashAccount, InstallmentAccount } from 'app/pages/loan/repayment/accounts'
import type { RepayData, RepayDataRequest } from 'app/pages/loan/repayment/service'
import { sum } from '../lists'
import {
  type Account,
  accountOf,
  availableOn,
  type Bill,
  book,
  daysUntil,
  dueOf,
  isOverdue,
  type Loan,
  loansOf,
  openBills,
  owedOn,
  runningWaiver,
  standingOf,
  unpaidOf,
} from './book'
import { waiverInfoOn } from './homeData'
import { costsOf, currentRepaymentOf, statusOf } from './records'

// Replies of the loan book for the repayment screens.

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN } = ACCOUNT_TYPE

/** The loan in a request, found by its number or a bill. Otherwise the loan on the card's account that is due first. */
export function findLoan({ loanNo, billId, cardNo }: RepayDataRequest) {
  const dueAt = (loan: Loan) => unpaidOf(loan)[0]?.dueAt ?? Number.MAX_SAFE_INTEGER
  const isNamed = (loan: Loan) =>
    loanNo ? loan.loanNo === loanNo : !Number(billId) || loan.bills.some(bill => bill.billId === Number(billId))
  const isOnCard = (loan: Loan) => !cardNo || accountOf(loan.accountType)?.cardNo === cardNo
  if (!loanNo && !Number(billId) && !cardNo) return undefined
  return book.loans
    .filter(loan => isNamed(loan) && isOnCard(loan))
    .toSorted((one, other) => dueAt(one) - dueAt(other))[0]
}

function debtsOf(bills: Bill[]) {
  const { unpaidInterest = 0, unpaidServiceFee = 0, unpaidPenalty = 0 } = costsOf(bills)
  const unpaidAmount = sum(bills, owedOn)
  const unpaidPrincipal = unpaidAmount - unpaidInterest - unpaidServiceFee - unpaidPenalty
  return { unpaidAmount, unpaidPrincipal, unpaidInterest, unpaidServiceFee, unpaidPenalty }
}

const waiverOf = (loan?: Loan) =>
  runningWaiver()?.accountType === loan?.accountType ? waiverInfoOn(sum(dueOf(loan), owedOn)) : undefined

/** The waived amount counts as paid here. The offer itself is only in the data of the account. */
export function repayDataOf(loan: Loan): RepayData {
  const waiverInfo = waiverOf(loan)
  const [first] = unpaidOf(loan)
  const net = (bills: Bill[]) =>
    bills.map(bill => (bill === first ? { ...bill, paid: bill.paid + (waiverInfo?.waiverAmount ?? 0) } : bill))
  const total = debtsOf(net(unpaidOf(loan)))
  return {
    loanNo: loan.loanNo,
    accountType: loan.accountType,
    cardNo: accountOf(loan.accountType)?.cardNo,
    ...debtsOf(net(dueOf(loan))),
    totalUnpaidAmount: total.unpaidAmount,
    totalUnpaidPrincipal: total.unpaidPrincipal,
    totalUnpaidInterest: total.unpaidInterest,
    totalUnpaidServiceFee: total.unpaidServiceFee,
    totalUnpaidPenalty: total.unpaidPenalty,
    largeLoanTerm: loan.bills.length,
    currentTerm: dueOf(loan).at(-1)?.term,
    lastTerm: unpaidOf(loan).length === 1,
    repaymentDate: first?.dueAt,
    repaymentPlanBOList: net(unpaidOf(loan)).map(bill => ({ repaymentStatus: statusOf([bill]), ...debtsOf([bill]) })),
  }
}

function billOf(loan?: Loan) {
  const [bill] = dueOf(loan)
  if (!loan || !bill) return undefined
  const { unpaidAmount, unpaidPenalty } = debtsOf(dueOf(loan))
  const before = loan.bills[bill.term - 2]
  return {
    loanNo: loan.loanNo,
    billId: bill.billId,
    outstandingAmount: unpaidAmount,
    unpaidPenalty,
    repaymentDate: bill.dueAt,
    // The previous term is paid, and its last day is not over yet.
    currentCleared: !!before && daysUntil(before) >= 0,
    waiverInfo: waiverOf(loan),
  }
}

const cardOf = ({ accountType, cardNo }: Account) => ({
  cardNo,
  accountStatus: openBills(accountType).some(isOverdue) ? ACCOUNT_STATUS.OVERDUE : ACCOUNT_STATUS.NORMAL,
})

const offerOf = (account: Account) => ({
  availableAmount: availableOn(account),
  maxLoanDays: account.terms * account.termDays,
  exampleAmount: 100_000,
  exampleLoanDailyAmount: Math.round(100_000 * account.dailyRate),
})

function cashAccount(account: Account): CashAccount {
  const bill = billOf(findLoan(account))
  const { availableAmount, maxLoanDays, ...example } = offerOf(account)
  return {
    ...example,
    currentCashLoanBill: bill,
    creditCard: { ...cardOf(account), repaymentDateStamp: bill?.repaymentDate },
    productSubs: [{ productSubId: 1, maxLoanAmt: availableAmount, maxLoanDay: maxLoanDays }],
  }
}

function installmentAccount(account: Account): InstallmentAccount {
  const loanAreasDetailList = loansOf(INSTALLMENT_LOAN).flatMap(loan => {
    const bill = billOf(loan)
    if (!bill) return []
    const { outstandingAmount: currentOutstandingAmount, repaymentDate: repaymentDateStamp, ...rest } = bill
    return { ...rest, currentOutstandingAmount, repaymentDateStamp, totalOutstandingAmount: sum(loan.bills, owedOn) }
  })
  return {
    currentRepaymentDetail: loanAreasDetailList.length ? { loanAreasDetailList } : undefined,
    installmentLoanCardInfo: { cardNo: account.cardNo },
    loanConfig: offerOf(account),
  }
}

function businessAccount(account: Account): BusinessAccount {
  const bill = billOf(findLoan(account))
  return {
    currentRepaymentDetail: bill && {
      ...currentRepaymentOf(BUSINESS_LOAN),
      unpaidAmount: bill.outstandingAmount,
      unpaidPenalty: bill.unpaidPenalty,
      cashRepaymentInfo: bill,
    },
    currentLoanCardInfo: { ...cardOf(account), billId: bill?.billId },
    loanConfig: offerOf(account),
  }
}

/** Merges `more` into `record`, at every depth. */
function merged(record: unknown, more: unknown): unknown {
  if (typeof record !== 'object' || typeof more !== 'object' || !record || !more) return more ?? record
  const all = Object.assign(Array.isArray(record) ? [] : {}, record) as Record<string, unknown>
  for (const [field, value] of Object.entries(more)) all[field] = merged(all[field], value)
  return all
}

/** The reply for an account, with its debts. */
export function withDebts(accountType: number, reply: object) {
  const account = accountOf(accountType)
  if (!account || !['open', 'frozen'].includes(standingOf(account))) return reply
  const debts = (
    accountType === CASH_LOAN ? cashAccount : accountType === BUSINESS_LOAN ? businessAccount : installmentAccount
  )(account)
  return merged({ applyStatus: APPLY_STATUS.ACTIVE, cardNo: account.cardNo, ...debts }, reply)
}
