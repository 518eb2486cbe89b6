import { amountFormat, numberFmt } from 'app/utils'

export const dateTypeText = (code = 0) => ['All Time', 'Past Week', 'Past Month'][code - 1]

export const rankTypeText = (code = 0) => ['Return Rate', 'Total Return'][code - 1]

/** Minor units in millions of naira, or in thousands from ten thousand on. */
function shorten(amount: number): [size: number, suffix: string] {
  const naira = Math.abs(amount) / 100
  if (naira >= 1_000_000) return [naira / 1_000_000, 'M']
  return naira >= 10_000 ? [naira / 1000, 'K'] : [naira, '']
}

/** "+₦12.35K"; undefined for a missing amount. */
export function formatNairaShort(amount: number | undefined, decimals = 2, signed = true) {
  if (amount === undefined) return undefined
  const [size, suffix] = shorten(amount)
  const sign = signed && amount !== 0 ? (amount > 0 ? '+' : '-') : ''
  return `${sign}₦${numberFmt(size, decimals, decimals > 0)}${suffix}`
}

/** The format of the market: zero has a plus, and a shortened figure has no commas. */
export function shortIncome(amount: number | undefined) {
  if (amount === undefined) return '--'
  const [size, suffix] = shorten(amount)
  return `${amount < 0 ? '-' : '+'}₦${suffix ? size.toFixed(2) + suffix : amountFormat(Math.abs(amount))}`
}
