import { accMul, getAmountWithCurrency } from 'app/utils'

/** Minor units as loan screens write them: whole naira have no decimals. 500 is "₦5", 550 is "₦5.50". */
export const formatLoanHomeAmount = (amount: number | string | null | undefined, withSymbol = true) =>
  getAmountWithCurrency(amount, withSymbol, Number(amount ?? 0) % 100 ? 2 : 0)

/** A fraction with all its digits: 0.00125 is "0.125%". One that is missing is "0%". */
export const percentText = (ratio?: number) => `${accMul(ratio, 100)}%`
