import { ACCOUNT_TYPE } from 'app/constants'
import { digitsOnly } from 'app/utils'
import { formatLoanHomeAmount } from '../../shared/amounts'
import { AMOUNT_STEP, CASH_ACCOUNT_MIN_LOAN_AMT_CENTS } from '../constants'
import type { BorrowableAccount, CardLoanItem } from '../service'

/** An amount text is whole naira in plain digits. All other amounts here are minor units. */

/** Kobo are cut off: "2,500.00" is pasted as 2500. */
export const normalizeAmountInput = (value?: string | number | null) =>
  digitsOnly(String(value ?? '').split('.')[0]).replace(/^0+/, '')

/** NaN unless the text is an amount above 0. */
export function inputYuanToCentsInt(value?: string | number | null) {
  const naira = Number(value)
  return Number.isFinite(naira) && naira > 0 ? Math.round(naira * 100) : Number.NaN
}

export const centsToInputYuan = (amount: number) => normalizeAmountInput(Math.floor(amount / 100))

export const floorMaxLoanAmt = (amount: number | string = 0) =>
  Math.max(Math.floor(Number(amount) / AMOUNT_STEP) * AMOUNT_STEP || 0, 0)

export const isWholeStep = (amount: number) => amount % AMOUNT_STEP === 0

export interface AmountRange {
  minimum: number
  maximum: number
}

export function rangeOf({ accountType, minLoanAmt = 0, maxLoanAmt }: BorrowableAccount): AmountRange {
  const floor = accountType === ACCOUNT_TYPE.CASH_LOAN ? CASH_ACCOUNT_MIN_LOAN_AMT_CENTS : 0
  return { minimum: Math.max(minLoanAmt, floor), maximum: floorMaxLoanAmt(maxLoanAmt) }
}

const candidatesOf = (accounts: BorrowableAccount[]) =>
  accounts.flatMap(({ can, cardNo, ...account }) => (can !== false && cardNo ? { cardNo, ...rangeOf(account) } : []))

/** From the lowest minimum to the highest maximum of all accounts. */
export function widestRange(accounts: BorrowableAccount[]): AmountRange {
  const ranges = candidatesOf(accounts)
  return {
    minimum: ranges.length ? Math.min(...ranges.map(range => range.minimum)) : 0,
    maximum: Math.max(0, ...ranges.map(range => range.maximum)),
  }
}

type AmountVerdict =
  | { valid: false; errorType: 'below_all_min' | 'above_all_max' }
  | { valid: true; cardLoanItems: CardLoanItem[]; useBorrowAll: boolean }

/** Asks for plans on every account, even if the amount is outside its range: the back-end decides. */
export function resolveManualAmountCardLoanItems(accounts: BorrowableAccount[], loanAmount: number): AmountVerdict {
  const candidates = candidatesOf(accounts)
  if (candidates.every(({ minimum }) => loanAmount < minimum)) return { valid: false, errorType: 'below_all_min' }
  if (candidates.every(({ maximum }) => loanAmount > maximum)) return { valid: false, errorType: 'above_all_max' }
  return {
    valid: true,
    cardLoanItems: candidates.map(({ cardNo }) => ({ loanAmount, cardNo })),
    useBorrowAll: candidates.some(({ maximum }) => maximum === loanAmount),
  }
}

/** Why nothing can be borrowed, when the remaining limit is less than the minimum loan. */
export function shortfallOf({ minimum, maximum }: AmountRange) {
  if (maximum >= Math.max(minimum, AMOUNT_STEP)) return undefined
  return maximum
    ? `You can borrow ${formatLoanHomeAmount(minimum)} or more, but only ${formatLoanHomeAmount(maximum)} of your limit is left.`
    : ''
}

/** The hint of the amount field for a range. */
export const fieldRules = ({ minimum, maximum }: AmountRange) => ({
  minAmountCents: minimum,
  maxAmountCents: maximum,
  minAmountError: `The minimum amount is ${formatLoanHomeAmount(minimum)}`,
  maxAmountError: `The maximum amount is ${formatLoanHomeAmount(maximum)}`,
  validate: (amount: number) => (isWholeStep(amount) ? undefined : 'Please enter a multiple of ₦100'),
})
