import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import { BusinessLoanApplyStatus } from 'app/pages/businessLoan/shared/status'
import { loanProductToAccountType } from 'app/pages/loan/shared/products'
import { DAY } from 'app/utils'
import { daysFromToday } from 'app/utils/time/dates'
import { merchant } from '../businessLoan/merchant'
import { sum } from '../lists'
import { remember } from '../reply'
import { credit, DECLINED } from './credit'

// The member's loans, of all products. All replies about loans are computed from it. Amounts are minor units, times ms.

export type Standing = 'needApply' | 'underReview' | 'declined' | 'open' | 'frozen'

/** A credit line. If a product has no account, it is not offered to the member. */
export interface Account {
  accountType: number
  cardNo: string
  /** Read this with `standingOf`, because an application can change it. */
  standing: Standing
  limit: number
  /** Fractions: `dailyRate` of the principal per day, `feeRate` of the amount, once. */
  dailyRate: number
  feeRate: number
  /** The longest plan: the number of bills, and the days between them. */
  terms: number
  termDays: number
}

export interface Bill {
  billId: number
  /** From 1. */
  term: number
  dueAt: number
  principal: number
  interest: number
  fee: number
  /** The late fee. */
  penalty: number
  /** The repaid or waived amount. It reduces the costs first, then the principal. */
  paid: number
}

export interface Loan {
  loanNo: string
  accountType: number
  amount: number
  borrowedAt: number
  bills: Bill[]
}

export interface Repayment {
  orderNo: string
  accountType: number
  amount: number
  paidAt: number
  billIds: number[]
}

/** Reduces the debt on the account by this amount, if the rest is repaid in time. */
interface Waiver {
  accountType: number
  type: 'FULL' | 'PARTIAL'
  amount: number
  validUntil: number
}

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN, VELTO, KOVALO_CARD, MOBILE_INSTALLMENT } = ACCOUNT_TYPE

const TERMS = {
  [CASH_LOAN]: { limit: 8_000_000, dailyRate: 0.006, feeRate: 0.02, terms: 1, termDays: 30 },
  [INSTALLMENT_LOAN]: { limit: 30_000_000, dailyRate: 0.003, feeRate: 0.02, terms: 4, termDays: 30 },
  [BUSINESS_LOAN]: { limit: 250_000_000, dailyRate: 0.002, feeRate: 0.01, terms: 6, termDays: 30 },
  [VELTO]: { limit: 5_000_000, dailyRate: 0, feeRate: 0, terms: 1, termDays: 30 },
  [KOVALO_CARD]: { limit: 10_000_000, dailyRate: 0, feeRate: 0, terms: 1, termDays: 30 },
  [MOBILE_INSTALLMENT]: { limit: 18_000_000, dailyRate: 0.002, feeRate: 0, terms: 6, termDays: 30 },
}

/** An open account with the product's usual terms. */
export const newAccount = (accountType: keyof typeof TERMS, changes: Partial<Account> = {}): Account => ({
  accountType,
  cardNo: `62${String(accountType).padStart(2, '0')}256621090418`,
  standing: 'open',
  ...TERMS[accountType],
  ...changes,
})

/** A member who can borrow and has no debts. `members` has other members. */
export const book = remember(() => ({
  accounts: [newAccount(INSTALLMENT_LOAN), newAccount(CASH_LOAN), newAccount(VELTO)],
  loans: [] as Loan[],
  repayments: [] as Repayment[],
  waiver: undefined as Waiver | undefined,
}))

// Reading

export const accountOf = (accountType?: number) => book.accounts.find(account => account.accountType === accountType)

/** The latest submitted application. */
export const applicationFor = (accountType: number) =>
  credit.applications.findLast(
    ({ product, status }) => loanProductToAccountType(product) === accountType && status !== APPLY_STATUS.INACTIVE,
  )

/** The status of an account. If it is not open yet, that of the latest application. */
export function standingOf({ accountType, standing }: Account): Standing {
  if (standing === 'open' || standing === 'frozen') return standing
  if (accountType === BUSINESS_LOAN && merchant.status === BusinessLoanApplyStatus.CREDIT_REVIEW) return 'underReview'
  const application = applicationFor(accountType)
  if (application?.status === APPLY_STATUS.PENDING) return 'underReview'
  // Every member has the old declined application, even a new one.
  if (application?.status === APPLY_STATUS.FAILED && application.applyId !== DECLINED) return 'declined'
  return application?.status === APPLY_STATUS.ACTIVE ? 'open' : standing
}

export const loansOf = (accountType?: number) => book.loans.filter(loan => loan.accountType === accountType)

export const owedOn = ({ principal, interest, fee, penalty, paid }: Bill) => principal + interest + fee + penalty - paid

export const isOverdue = (bill: Bill) => owedOn(bill) > 0 && daysUntil(bill) < 0

/** Calendar days; negative once it has passed. */
export const daysUntil = ({ dueAt }: Bill) => daysFromToday(dueAt, Date.now()) ?? 0

/** The unpaid bills of an account, the earliest first. */
export const openBills = (accountType?: number) =>
  loansOf(accountType)
    .flatMap(({ bills }) => bills.filter(bill => owedOn(bill) > 0))
    .sort((one, other) => one.dueAt - other.dueAt)

export const unpaidOf = (loan?: Loan) => loan?.bills.filter(bill => owedOn(bill) > 0) ?? []

/** A loan's overdue bills, or else its next one. */
export const dueOf = (loan?: Loan) =>
  unpaidOf(loan).some(isOverdue) ? unpaidOf(loan).filter(isOverdue) : unpaidOf(loan).slice(0, 1)

/** The next bills to be repaid on an account, the earliest first. */
export const currentBills = (accountType?: number) =>
  loansOf(accountType)
    .flatMap(dueOf)
    .sort((one, other) => one.dueAt - other.dueAt)

/** The limit minus the principal that is still to be repaid. */
export const availableOn = ({ accountType, limit }: Account) =>
  Math.max(limit - sum(openBills(accountType), bill => Math.min(bill.principal, owedOn(bill))), 0)

export const runningWaiver = () => (book.waiver && book.waiver.validUntil > Date.now() ? book.waiver : undefined)

// Functions that change the book. Call them when an order is paid: `whenPaid(orderNo, () => lend(…))` of `../payments`.

type Plan = Partial<Pick<Account, 'terms' | 'termDays' | 'dailyRate' | 'feeRate'>> & { borrowedAt?: number }

/** The bills of a loan that does not exist yet: equal parts of the principal, and interest on what remains. */
export function priceBills(account: Account, amount: number, plan: Plan = {}): Omit<Bill, 'billId'>[] {
  const { terms, termDays, dailyRate, feeRate, borrowedAt = Date.now() } = { ...account, ...plan }
  const share = Math.floor(amount / terms / 100) * 100
  return Array.from({ length: terms }, (_, index) => {
    const out = amount - share * index
    return {
      term: index + 1,
      dueAt: borrowedAt + (index + 1) * termDays * DAY,
      principal: index === terms - 1 ? out : share,
      interest: Math.round(out * dailyRate * termDays),
      fee: index ? 0 : Math.round(amount * feeRate),
      penalty: 0,
      paid: 0,
    }
  })
}

/** Pays a loan out. Pass `bills` if it has another price. */
export function lend(account: Account, amount: number, plan: Plan & { bills?: Omit<Bill, 'billId'>[] } = {}): Loan {
  const { borrowedAt = Date.now(), bills = priceBills(account, amount, plan) } = plan
  const firstId = 7001 + sum(book.loans, loan => loan.bills.length)
  const loan = {
    loanNo: `LN26${String(41_001 + book.loans.length).padStart(10, '0')}`,
    accountType: account.accountType,
    amount,
    borrowedAt,
    bills: bills.map((bill, index) => ({ ...bill, billId: firstId + index })),
  }
  book.loans.push(loan)
  return loan
}

/** Uses a payment for bills, in their order: by default those of the account. Ends a freeze because of arrears. */
export function repay(accountType: number, amount: number, orderNo: string, bills = openBills(accountType)): Repayment {
  const repayment = { orderNo, accountType, amount, paidAt: Date.now(), billIds: [] as number[] }
  const waiver = runningWaiver()
  const isWaived =
    waiver?.accountType === accountType && amount + waiver.amount >= sum(currentBills(accountType), owedOn)
  if (isWaived) book.waiver = undefined

  const wasOverdue = openBills(accountType).some(isOverdue)
  let left = amount + (isWaived ? waiver.amount : 0)
  for (const bill of bills) {
    const part = Math.min(left, owedOn(bill))
    if (!part) continue
    bill.paid += part
    left -= part
    repayment.billIds.push(bill.billId)
  }
  book.repayments.push(repayment)

  const account = accountOf(accountType)
  if (account?.standing === 'frozen' && wasOverdue && !openBills(accountType).some(isOverdue)) account.standing = 'open'
  return repayment
}
