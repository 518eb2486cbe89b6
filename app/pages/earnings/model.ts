import type { MinorUnits } from 'app/components/periods'
import { amountFormat } from 'app/utils'
import dayjs, { type Dayjs } from 'dayjs'
import { palette } from 'design-kit'

export enum Frame {
  Day,
  Month,
  Year,
}

export enum TypeStyle {
  Grid,
  Chart,
}

/** There are no earnings before January of this year. */
export const FIRST_YEAR = 2024

/** The period of the breakdown. `date` is YYYYMMDD, YYYYMM or YYYY, for `type` 1, 2 or 3. */
export interface Period {
  date: number
  type: number
  label: string
}

const period =
  (type: number, digits: string, label: string) =>
  (date: Dayjs): Period => ({ date: Number(date.format(digits)), type, label: date.format(label) })

export const periodOf = {
  [Frame.Day]: period(1, 'YYYYMMDD', 'MMM DD, YYYY'),
  [Frame.Month]: period(2, 'YYYYMM', 'MMM, YYYY'),
  [Frame.Year]: period(3, 'YYYY', 'YYYY'),
}

/** `month` counts from 1. */
export const firstOfMonth = (year: number, month: number) => dayjs(new Date(year, month - 1))

/** "20241" is January 2024. */
export const readMonthText = (text: string) => firstOfMonth(Number(text.slice(0, 4)), Number(text.slice(4)))

/** The day of that month which is nearest to today. Yesterday instead of today, which has no earnings yet. */
export function startDateOf(year?: number, month?: number): Dayjs {
  const today = dayjs().startOf('day')
  const first = year && month ? firstOfMonth(year, month) : today.startOf('month')
  if (first.isSame(today, 'month')) return today.date(Math.max(1, today.date() - 1))
  return first.isBefore(today) ? first.date(first.daysInMonth()) : first
}

/** The initial period of a view, before it has reported one. */
export function startPeriodOf(frame: Frame, year?: number, month?: number): Period {
  const now = dayjs()
  if (frame === Frame.Day) return periodOf[frame](startDateOf(year, month))
  return periodOf[frame](frame === Frame.Month ? firstOfMonth(year ?? now.year(), month ?? now.month() + 1) : now)
}

/** Parses a start parameter, which is a text in a link. Undefined unless it is a whole number within the limits. */
export function wholeWithin(value: unknown, least: number, most: number) {
  const number = Number(value)
  return Number.isInteger(number) && number >= least && number <= most ? number : undefined
}

export const isLoss = (amount: MinorUnits) => String(amount).startsWith('-')

/** Always with a sign: "+₦0.00" for 0 and for a missing amount. */
export const setProfitDifference = (amount: MinorUnits) =>
  `${isLoss(amount) ? '-' : '+'}₦${amountFormat(String(amount ?? '').replace('-', ''))}`

/** For the product types 1 to 7. */
const PRODUCT_COLORS = [palette.purple, '#BF35FF', '#354DFF', '#FFA435', '#30E582', '#21BCFF', '#009548']

export const getColorByType = (productType: unknown) =>
  (typeof productType === 'number' && PRODUCT_COLORS[productType - 1]) || '#000000'

/** Returns an empty list if the server has not sent a list. */
export const listOf = <Entry>(list: Entry[] | undefined) => (Array.isArray(list) ? list.filter(Boolean) : [])
