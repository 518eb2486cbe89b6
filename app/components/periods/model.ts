/** Signed minor units, as a number or a text. "/" marks a figure that is not there yet. */
export type MinorUnits = number | string | null | undefined

/** One period's figure. `day` is whatever names the period: a day of the month, a month from 1 to 12, or a year. */
export interface ChartPoint {
  day: number
  dailyIncome?: MinorUnits
}

export const NOT_YET = '/'

/** Nothing for what is missing, empty or no number. */
export function numberOf(figure: MinorUnits): number | undefined {
  const number = String(figure ?? '').trim() === '' ? Number.NaN : Number(figure)
  return Number.isFinite(number) ? number : undefined
}

/** ₦100,000, from which on a cell has no room for all digits. */
export const COMPACT_FROM = 10_000_000

/** In thousands of naira, "123.46k"; nothing for an amount that fits a cell as it is. */
export function compactAmount(amount: number, withPlus: boolean): string | undefined {
  if (Math.abs(amount) < COMPACT_FROM) return undefined
  return `${withPlus && amount > 0 ? '+' : ''}${(amount / 100_000).toFixed(2)}k`
}

export const monthAbbreviations = 'Jan. Feb. Mar. Apr. May. Jun. Jul. Aug. Sep. Oct. Nov. Dec.'.split(' ')

/** Bars that could not be seen are drawn thirty times as high, even where that takes them past larger ones. */
export const magnified = (height: number) => (height > 1 ? height : Math.max(height * 30, 1))
