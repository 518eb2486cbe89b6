import dayjs, { type Dayjs } from 'dayjs'
import utc from 'dayjs/plugin/utc'
import { palette } from 'design-kit/palette'
import { ordinalOf } from '../text/numbers'

dayjs.extend(utc)

/** In ms. */
export const HOUR = 3_600_000
export const DAY = 24 * HOUR

/** Milliseconds since the epoch, also as text, or a text like "2024-03-05 14:07:09". Phones cannot read "Mar 5, 2024". */
export type Time = number | string | Date | null | undefined

/** In the phone's time zone. Nothing when the time is missing or cannot be read. */
// UNCONFIRMED(back-end): the zone of the midnight at which due dates and months are stamped.
function read(time: Time): Dayjs | undefined {
  if (!time) return undefined
  const date = dayjs(typeof time === 'string' && /^\d{10,}$/.test(time) ? Number(time) : time)
  return date.isValid() ? date : undefined
}

/** Any time on the day that counts as today. While rendering, pass `useToday()`: anything else would be memoised. */
export type Today = NonNullable<Time>

/** Whole calendar days from `time` to today; negative when it lies ahead. */
const daysAgo = (time: Dayjs, today: Today) => dayjs(today).startOf('day').diff(time.startOf('day'), 'day')

/** Calendar days on the phone's clock from today to `time`: 1 tomorrow, -1 yesterday. Nothing for a missing time. */
export function daysFromToday(time: Time, today: Today): number | undefined {
  const date = read(time)
  return date && 0 - daysAgo(date, today)
}

export const isToday = (time: Time, today: Today) => daysFromToday(time, today) === 0

export const isYesterday = (time: Time, today: Today) => daysFromToday(time, today) === -1

/** "Today 2:07 PM", "Mar 05, 2:07 PM" in this year, otherwise both patterns. A missing time comes back as it is. */
export function formatDateTimeFriendly<T extends Time>(
  time: T,
  datePattern = 'YYYY-MM-DD',
  timePattern = 'h:mm A',
  today: Today = Date.now(),
): string | T {
  const date = read(time)
  if (!date) return time
  const day = new Map([
    [0, 'Today'],
    [1, 'Yesterday'],
    [-1, 'Tomorrow'],
  ]).get(daysAgo(date, today))
  if (day) return `${day} ${date.format(timePattern)}`
  return date.format(date.year() === dayjs(today).year() ? 'MMM DD, h:mm A' : `${datePattern} ${timePattern}`)
}

const dueText = (due: Dayjs) => `Due date ${due.format('MMM DD')}`

const overdueText = (days: number) => `Overdue ${days} ${days > 1 ? 'days' : 'day'}`

/** Whether a due time has passed, and the text that says so. The due day itself is not overdue. */
export function fetchShareDateWithOverdue(dueTime: Time, today: Today): [isOverdue: boolean, text: string] {
  const due = read(dueTime)
  if (!due) return [false, '']
  const days = daysAgo(due, today)
  return days > 0 ? [true, overdueText(days)] : [false, dueText(due)]
}

/** A due time as a text and its colour. */
export function fetchShareDateWithColor(dueTime: Time, today: Today): [color: string, text: string] {
  const due = read(dueTime)
  if (!due) return ['', '']
  const days = -daysAgo(due, today)
  if (days < 0) return [palette.red, overdueText(-days)]
  if (days === 0) return [palette.red, 'Due Date (Today)']
  if (days === 1) return [palette.orange, 'Due Date (Tomorrow)']
  if (days <= 3) return [palette.orange, `${dueText(due)} (in ${days} days)`]
  return [palette.purple, dueText(due)]
}

/** A time as the phone's own clock shows it, in a pattern of the date library; nothing for a missing time. */
export const formatLocalTime = (time: Time, pattern: string) => read(time)?.format(pattern) ?? ''

/** "Mar 5, 2024 2:07:09 PM". */
export const getDateFormatAbsolute = (time: Time) => formatLocalTime(time, 'MMM D, YYYY h:mm:ss A')

/** The date and time in lists and results: "Mar 05, 2024, 02:07 PM". */
export const dateFmt = (time: Time) => formatLocalTime(time, 'MMM DD, YYYY, hh:mm A')

export enum DisplayFormatEnum {
  NUMERIC,
  ENGLISH,
}

export enum HourFormatEnum {
  H24,
  H12,
}

/** Fills the first "YYYY", "MM", "DD", "HH", "mm" and "ss" of the pattern. */
export function formatTimestamp(
  time: Time = Date.now(),
  pattern = 'YYYY-MM-DD HH:mm:ss',
  display = DisplayFormatEnum.NUMERIC,
  hours = HourFormatEnum.H24,
): string {
  const date = read(time)
  if (!date) return ''
  const isEnglish = display === DisplayFormatEnum.ENGLISH
  const isH12 = hours === HourFormatEnum.H12
  const fields = {
    YYYY: 'YYYY',
    MM: isEnglish ? 'MMM' : 'MM',
    DD: isEnglish ? 'D' : 'DD',
    HH: isH12 ? 'hh' : 'HH',
    mm: 'mm',
    ss: 'ss',
  }
  let text = pattern
  for (const [field, token] of Object.entries(fields)) text = text.replace(field, date.format(token))
  return isH12 && /HH|mm|ss/.test(pattern) ? `${text} ${date.format('A')}` : text
}

/** Minutes ahead of UTC; none of these countries has summer time. */
const COUNTRY_OFFSETS: Record<string, number> = { NG: 60, GH: 0, TZ: 180, AO: 60 }

/** A time as the clocks of that country show it; Nigeria unless given. */
export const formatDateTime = (time: Time, pattern: string, countryCode = 'NG') =>
  read(time)
    ?.utcOffset(COUNTRY_OFFSETS[countryCode] ?? 60)
    .format(pattern) ?? ''

/** The Nigerian calendar day, "2024-03-05": what "once a day" is counted by. */
export const nigerianDay = (time: Time = Date.now()) => formatDateTime(time, 'YYYY-MM-DD')

/** Nigerian calendar days between two times. Infinity when one of them cannot be read. */
export function intervalDiffDays(from: Time, to: Time): number {
  const [first, last] = [nigerianDay(from), nigerianDay(to)]
  return first && last ? Math.abs(dayjs.utc(last).diff(dayjs.utc(first), 'day')) : Number.POSITIVE_INFINITY
}

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** "Monday" for 1 to "Sunday" for 7. */
export const getDayWithCode = (code: number | string | null | undefined): string | undefined =>
  WEEKDAYS[Number(code) - 1]

/** A day of the month as the day pickers list it: "1st", "22nd". */
export const obtainDayInMonth = (day: number) => ordinalOf(day >= 1 && day <= 31 ? day : 1)

/** The day that such a label names: "5th" is 5; 0 when it names none. */
export const getMonthData = (label: string | null | undefined) => Number.parseInt(label ?? '', 10) || 0
