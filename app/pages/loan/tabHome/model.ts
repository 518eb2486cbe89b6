/*
 * Answers the questions that the loan tabs ask about their data: what a product's status allows,
 * how amounts and due dates read, and which repayment cards to show. Everything here is a function
 * of its arguments, apart from the date and the platform. For repayments, the list is first
 * filtered and split into cards, and each card then takes its amounts from the one bill that
 * `firstDetail` picks.
 */
import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { amountFormat, daysFromToday, formatLocalTime, type Time, type Today } from 'app/utils'
import { isIOS } from 'design-kit'
import { isRepaidByLoan } from '../actions/debts'
import { formatLoanHomeAmount as formatLoanTabAmount } from '../shared/amounts'
import type { LoanTabProduct, LoanTabRepaymentItem } from './service'

// Products

export {
  isKovaloCard,
  isProductAssessment as isAssessment,
  isProductFrozen as isFrozen,
  isProductNeedApply as isNeedApply,
} from '../shared/homeModel'

/**
 * Kept to two fields so that the checks below accept repayment items as well as products.
 */
type Product = Pick<LoanTabProduct, 'loanProduct' | 'accountType'>

export const isVelto = ({ accountType }: Product) => accountType === ACCOUNT_TYPE.VELTO
export const isCash = ({ accountType }: Product) => accountType === ACCOUNT_TYPE.CASH_LOAN
export const isInstallment = ({ accountType }: Product) => accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN
/** Decides by the product; the older home decides by the account. */
export const isBusinessLoan = ({ loanProduct }: Product) => loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
/**
 * Either field is enough, so an item that carries only one of the two is still recognised.
 */
export const isIntegratedCardProduct = ({ accountType, loanProduct }: Product) =>
  accountType === ACCOUNT_TYPE.KOVALO_CARD || loanProduct === LOAN_PRODUCT.KOVALO_CARD

export const canBorrow = ({ status }: LoanTabProduct) => status === 'canBorrow'
export const isBorrowed = ({ status }: LoanTabProduct) => status === 'borrowed'
export const hasLimit = (product: LoanTabProduct) => canBorrow(product) || isBorrowed(product)
export const isUnusable = ({ status }: LoanTabProduct) => status === 'frozen' || status === 'disable'
export const hasButton2 = ({ button2 }: LoanTabProduct) => !!button2
/**
 * Only the number 1 enables. A missing flag counts as disabled.
 */
export const isEnabled = (flag?: number) => flag === 1

/**
 * Anything that does not give a usable number becomes 1: '3' gives 3, while undefined, text and 0
 * all give 1.
 */
export const resolveProductSubId = (product?: LoanTabProduct) => Number(product?.productSubId) || 1

// Amounts, in minor units

export { formatLoanTabAmount }

/** The number of decimals to show. */
export const formatLoanTabAmountFixed = (minor?: number) => (Number(minor) % 100 ? 2 : 0)

/**
 * Shows decimals only when they say something: 15000 is formatted with none, 15050 with two. A
 * missing amount gives '--'. Null is not caught by this test, since Number(null) is 0.
 */
export const formatLoanTabAmountNumber = (minor?: number) =>
  Number.isNaN(Number(minor)) ? '--' : amountFormat(minor, formatLoanTabAmountFixed(minor))

// Due dates

export type DueKind = 'unknown' | 'overdue' | 'dueSoon' | 'normal'

/** Counts calendar days of the phone. */
export function calcDueStatus(date: Time, today: Today): { kind: DueKind; days: number; dateText: string } {
  // Negative days lie in the past. Today (0) and the seventh day both count as 'dueSoon', and 8 is
  // the first 'normal' day.
  const days = daysFromToday(date, today)
  if (days === undefined) return { kind: 'unknown', days: 0, dateText: '' }
  const kind = days < 0 ? 'overdue' : days <= 7 ? 'dueSoon' : 'normal'
  // The sign is dropped, so `days` has a meaning only together with `kind`: -3 becomes 'overdue'
  // with 3 days.
  return { kind, days: Math.abs(days), dateText: formatLocalTime(date, 'MMM DD') }
}

export const isUrgent = (kind: DueKind) => kind === 'overdue' || kind === 'dueSoon'

export const dayLabel = (days: number) => (days > 1 ? 'days' : 'day')

/**
 * Expects the values of `calcDueStatus`. 'dueSoon' with 0 days reads 'Today', with 1 'In 1 day'
 * and with 5 'In 5 days'. 'unknown' gives an empty text. The penalty is used only when overdue.
 */
export function dueCopy(kind: DueKind, days: number, dateText: string, penalty?: number) {
  const span = `${days} ${dayLabel(days)}`
  if (kind === 'overdue') return `Due on ${dateText}, Late Repayment Fee ${formatLoanTabAmount(penalty)} for ${span}`
  if (kind === 'dueSoon') return days ? `In ${span}` : 'Today'
  return kind === 'normal' ? `Due on ${dateText} (in ${span})` : ''
}

// Repayments

export const isMobileInstallmentRepaymentItem = ({ accountType, loanProduct }: LoanTabRepaymentItem) =>
  accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT || loanProduct === LOAN_PRODUCT.HIRE_PURCHASE

/** If two loans of an account have open bills, each gets its own card, because a card can only repay one bill. */
function byLoan(item: LoanTabRepaymentItem): LoanTabRepaymentItem | LoanTabRepaymentItem[] {
  // Compares with `false` exactly, so a bill that does not say whether it is cleared is not taken
  // as open.
  const open = item.detailList?.filter(bill => bill.currentCleared === false) ?? []
  // A Set keeps the order of first appearance, so the cards follow the order of the bills.
  const loans = [...new Set(open.map(bill => bill.loanNo))]
  // Below two open loans the item is returned as it came, cleared bills included. After a split
  // only open bills remain: open bills of loans A, B and A plus a cleared one give two cards, A
  // with two bills and B with one.
  if (loans.length < 2 || !isRepaidByLoan(item)) return item
  return loans.map((loanNo, index) => ({
    ...item,
    detailList: open.filter(bill => bill.loanNo === loanNo),
    // A waiver for the whole account shows only once.
    waiverInfo: index ? undefined : item.waiverInfo,
  }))
}

/** Only Android has financed phones. */
export const visibleRepaymentList = (items: LoanTabRepaymentItem[] = []) =>
  items.filter(item => !isIOS() || !isMobileInstallmentRepaymentItem(item)).flatMap(byLoan)

/** The bill that a card shows. */
export const firstDetail = ({ detailList = [] }: LoanTabRepaymentItem) =>
  detailList.find(bill => bill.currentCleared === false) ?? detailList[0]

/**
 * Uses `??`, so a next instalment of 0 is kept and does not fall back to the outstanding amount.
 * Without any bill the result is undefined.
 */
export function nextAmountOf(item: LoanTabRepaymentItem) {
  const bill = firstDetail(item)
  return bill?.nextCycleInstallmentAmount ?? bill?.currentOutstandingAmount
}

export const isRepaidInTerms = (item: Product) =>
  item.loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN || isBusinessLoan(item)

/**
 * The row is useful only if more is owed than the next payment. With 90000 in total and 30000 next
 * it shows; with 30000 and 30000 it does not. Missing amounts count as 0, so an item without bills
 * never shows it.
 */
export const shouldShowOutstandingRow = (item: LoanTabRepaymentItem) =>
  (isRepaidInTerms(item) || isInstallment(item) || item.accountType === ACCOUNT_TYPE.BUSINESS_LOAN) &&
  (firstDetail(item)?.totalOutstandingAmount ?? 0) > (nextAmountOf(item) ?? 0)
