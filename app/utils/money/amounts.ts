import { plainAmount } from 'design-kit/input/formats'
import { Exact, readDecimal } from './decimals'

/** Minor units (kobo) unless said otherwise; the back-end sends them as numbers or as numeric text. */
type Amount = number | string | null | undefined

/** The exact sum of amounts; one that is missing counts as 0. */
export const sumOf = (...amounts: Amount[]) =>
  Exact.sum(0, ...amounts.map(amount => readDecimal(amount) ?? 0)).toNumber()

/** Commas between groups of three digits before the point. */
const group = (text: string) => text.replace(/^-?\d+/, digits => digits.replace(/\B(?=(\d{3})+$)/g, ','))

/** A number with that many decimals; what rounds to nothing has no minus. What is missing or no number counts as 0. */
export function numberFmt(value: Amount, decimals = 2, separators = true): string {
  const number = Number(value)
  const text = (Number.isFinite(number) ? number : 0).toFixed(decimals).replace(/^-(?=[0.]+$)/, '')
  return separators ? group(text) : text
}

/** Minor units as naira, without the sign: 150050 is "1,500.50". What is missing or no number counts as 0. */
export const amountFormat = (amount: Amount, decimals = 2, separators = true): string =>
  numberFmt(Number(amount) / 100, decimals, separators)

/** Minor units as naira with the sign: 150050 is "₦1,500.50". Only an explicit false leaves the sign out. */
export const getAmountWithCurrency = (amount: Amount, withSign = true, decimals = 2) =>
  (withSign === false ? '' : '₦') + amountFormat(amount, decimals)

/** Rounded to whole naira: 150050 is "₦1,501". */
export const wholeNaira = (amount: Amount) => getAmountWithCurrency(amount, true, 0)

/** What has to be paid, as whole naira: 133333 is 1334, for ₦1,333 would leave a rest. 0 when it is missing. */
export const payableNaira = (amount: Amount) => Math.max(readDecimal(amount)?.div(100).ceil().toNumber() ?? 0, 0)

/** Without kobo when there are none: "1,500", but "1,500.50". */
export const shortAmount = (amount: Amount) => amountFormat(amount).replace('.00', '')

/** The same with the sign: "₦1,500". */
export const shortNaira = (amount: Amount) => `₦${shortAmount(amount)}`

/** The amount in a small card. */
export const fmtNum = (amount: Amount, separators = false) => amountFormat(amount, 2, separators)

/** Puts what belongs between the sign and the digits of a formatted number; with `withPlus` gains show their sign too. */
function signed(text: string, withPlus: boolean, currency = '') {
  const digits = text.replace('-', '')
  const plus = withPlus && /[1-9]/.test(digits) ? '+' : ''
  return (digits === text ? plus : '-') + currency + digits
}

/**
 * Minor units as naira: "₦1,500.50", signed "+₦1,500.50", bare "1,500.50", ungrouped "₦1500.50". Nothing for a missing
 * amount; a marker such as "/" stays as it is.
 */
export function amountFmt(amount: Amount, withPlus = false, bare = false, ungrouped = false): string {
  if (amount === null || amount === undefined || amount === '') return ''
  if (!Number.isFinite(Number(amount))) return typeof amount === 'string' ? amount : ''
  return signed(amountFormat(amount, 2, !ungrouped), withPlus, bare ? '' : '₦')
}

/** A fraction as a percentage: 0.0523 is "5.23%", signed "+5.23%". Nothing for a missing rate. */
export function rateFmt(rate: Amount, withPlus = false): string {
  const percent = numToCents(rate)
  return percent === undefined ? '' : `${signed(numberFmt(percent), withPlus)}%`
}

/** Commas between groups of three integer digits; decimals stay as typed. */
export const thousandNumberFilter = (value: Amount) => group(removeThousandNumberFilter(value))

export const removeThousandNumberFilter = (value: Amount) => String(value ?? '').replace(/,/g, '')

/**
 * What an amount field shows after a change: the typed or pasted naira with separators. Nothing when the change is
 * refused: no number, more than two decimals, or more than 15 characters.
 */
export function acceptTypedAmount(text: string): string | undefined {
  const typed = plainAmount(text, 2)
  return typed !== undefined && typed.length <= 15 ? thousandNumberFilter(typed) : undefined
}

/** Naira, or a rate, times 100: "0.25" is 25. Nothing when it cannot be read. */
export const numToCents = (value: Amount) => readDecimal(value)?.times(100).toNumber()

/** Typed naira as whole minor units; 0 when it cannot be read. */
export const decimalToCents = (text: Amount) => Math.round(numToCents(text) ?? 0)

/** Minor units as plain naira text, as an amount field takes it: 150050 is "1500.5". */
export const numToYuan = (amount: Amount) => (readDecimal(amount)?.div(100) ?? 0).toString()
