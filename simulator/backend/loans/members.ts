import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import { DAY } from 'app/utils'
import { handIn } from '../businessLoan/merchant'
import { type Account, accountOf, book, daysUntil, isOverdue, lend, newAccount, type Standing } from './book'
import { credit } from './credit'
import { history } from './records'
import { cardHolders } from './veltoPayAccount'

const { CASH_LOAN, INSTALLMENT_LOAN, BUSINESS_LOAN, VELTO, MOBILE_INSTALLMENT } = ACCOUNT_TYPE

/** The part of a bill's principal that is charged for each day of delay. */
export const LATE_FEE_RATE = 0.01

/** A loan whose first bill is due in `dueInDays` days. If that is negative, the bill has a late fee. */
export function borrowed(accountType: Parameters<typeof newAccount>[0], amount: number, dueInDays: number) {
  const account = accountOf(accountType) ?? newAccount(accountType)
  if (!book.accounts.includes(account)) book.accounts.push(account)
  const loan = lend(account, amount, { borrowedAt: Date.now() + (dueInDays - account.termDays) * DAY })
  for (const bill of loan.bills.filter(isOverdue)) {
    bill.penalty = Math.round(bill.principal * LATE_FEE_RATE * -daysUntil(bill))
  }
  return loan
}

const has = (...accounts: Account[]) => {
  book.accounts = accounts
}

const applicant = (standing: Standing) => () => {
  has(newAccount(CASH_LOAN, { standing }), newAccount(BUSINESS_LOAN, { standing: 'needApply' }))
  history.limitChanges = []
}

function waived(type: 'FULL' | 'PARTIAL') {
  const [bill] = borrowed(CASH_LOAN, 4_000_000, -12).bills
  if (!bill) return
  const costs = bill.interest + bill.fee + bill.penalty
  const amount = type === 'FULL' ? bill.principal + costs : bill.penalty
  book.waiver = { accountType: CASH_LOAN, type, amount, validUntil: Date.now() + DAY / 4 }
}

/** Types of members, for the `given` of an example: `{ given: members.overdue }`. Each starts with a new book. */
export const members = {
  new: applicant('needApply'),
  underReview() {
    applicant('needApply')()
    credit.applications.push({ applyId: 'CA2606170033', product: 'CASH_LOAN', status: APPLY_STATUS.PENDING, told: [] })
  },
  declined: applicant('declined'),
  canBorrow() {},
  oneLoan() {
    borrowed(INSTALLMENT_LOAN, 12_000_000, 12)
  },
  severalLoans() {
    borrowed(CASH_LOAN, 2_500_000, -2)
    borrowed(INSTALLMENT_LOAN, 12_000_000, 2)
    borrowed(VELTO, 1_845_050, 16)
  },
  /** Two loans of the same product; one is overdue. */
  twoLoans() {
    borrowed(INSTALLMENT_LOAN, 12_000_000, 9)
    borrowed(INSTALLMENT_LOAN, 6_000_000, -4)
  },
  phone() {
    borrowed(MOBILE_INSTALLMENT, 13_500_000, 6)
  },
  cardAndPhone() {
    cardHolders.twoBills()
    members.phone()
  },
  everyProduct() {
    members.severalLoans()
    borrowed(BUSINESS_LOAN, 90_000_000, 5)
    members.cardAndPhone()
  },
  overdue() {
    borrowed(CASH_LOAN, 4_000_000, -5)
  },
  waiver: () => waived('PARTIAL'),
  fullWaiver: () => waived('FULL'),
  frozen() {
    has(newAccount(CASH_LOAN, { standing: 'frozen' }), newAccount(VELTO, { standing: 'frozen' }))
    borrowed(CASH_LOAN, 4_000_000, -35)
  },
  merchant: () => has(newAccount(BUSINESS_LOAN), newAccount(CASH_LOAN)),
  merchantUnderReview() {
    has(newAccount(CASH_LOAN), newAccount(BUSINESS_LOAN, { standing: 'needApply' }))
    handIn()
  },
}
