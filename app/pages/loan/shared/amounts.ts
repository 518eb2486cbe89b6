import { accMul, amountFmt, getAmountWithCurrency } from 'app/utils'

/** A missing amount is unknown, not zero. */
export const amountText = (amount?: number) => amountFmt(amount) || '--'

/** Formats minor units as most loan screens do: without decimals for whole naira. 500 is "₦5", 550 is "₦5.50". */
export const formatLoanHomeAmount = (amount: number | string | null | undefined, withSymbol = true) =>
  getAmountWithCurrency(amount, withSymbol, Number(amount ?? 0) % 100 ? 2 : 0)

/** The same for an amount that may be missing. */
export const amountOrDash = (amount?: number) => (amount === undefined ? '--' : formatLoanHomeAmount(amount))

/** A fraction as a percentage with all its digits: 0.00125 is "0.125%". */
export const percentText = (ratio?: number) => (ratio === undefined ? '--' : `${accMul(ratio, 100)}%`)
