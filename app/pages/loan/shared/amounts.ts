import { accMul, amountFmt, getAmountWithCurrency } from 'app/utils'

/** One that the back-end has left out is not known, and no zero. */
export const amountText = (amount?: number) => amountFmt(amount) || '--'

/** Minor units as most loan screens write them: whole naira have no decimals. 500 is "₦5", 550 is "₦5.50". */
export const formatLoanHomeAmount = (amount: number | string | null | undefined, withSymbol = true) =>
  getAmountWithCurrency(amount, withSymbol, Number(amount ?? 0) % 100 ? 2 : 0)

/** The same for an amount that may be missing. */
export const amountOrDash = (amount?: number) => (amount === undefined ? '--' : formatLoanHomeAmount(amount))

/** A fraction with all its digits: 0.00125 is "0.125%". */
export const percentText = (ratio?: number) => (ratio === undefined ? '--' : `${accMul(ratio, 100)}%`)
