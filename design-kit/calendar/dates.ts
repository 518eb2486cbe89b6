import dayjs, { type Dayjs } from 'dayjs'

const DAY_FORMAT = 'YYYY-MM-DD'

/** A calendar day as callbacks get it. */
export type DayData = {
  year: number
  /** 1 to 12. */
  month: number
  day: number
  /** The day's local midnight. */
  timestamp: number
  /** "YYYY-MM-DD". */
  dateString: string
}

export const dateFormat = (date?: Dayjs | null, format = DAY_FORMAT) => (date ? date.format(format) : '')

export const toDayData = (date: Dayjs): DayData => ({
  year: date.year(),
  month: date.month() + 1,
  day: date.date(),
  timestamp: date.startOf('day').valueOf(),
  dateString: dateFormat(date),
})

/** Counts whole days cut toward zero, so that a moment within the same 24 hours counts as equal. */
export const isGTE = (a: Dayjs, b: Dayjs) => a.diff(b, 'day') > -1
export const isLTE = (a: Dayjs, b: Dayjs) => isGTE(b, a)

/** The days from one to the other, both included. */
export function fromTo(a: Dayjs, b: Dayjs) {
  const days: Dayjs[] = []
  for (let day = a; isLTE(day, b); day = day.add(1, 'day')) days.push(day)
  return days
}

/** Every day of the date's month. */
export const month = (date: Dayjs) => {
  const first = date.startOf('month')
  return Array.from({ length: date.daysInMonth() }, (_, index) => first.add(index, 'day'))
}

const weekStart = (firstDay: number) => (7 + firstDay) % 7

/** The names in the order of a row that begins on `firstDay`. */
export const rotateWeek = <T>(names: T[], firstDay = 0) => {
  const start = weekStart(firstDay)
  return [...names.slice(start), ...names.slice(0, start)]
}

/** How many days of the previous month are in the first week. */
const daysBefore = (date: Dayjs, firstDay: number) => (date.startOf('month').day() + 7 - weekStart(firstDay)) % 7

/** How many weeks the month's own days touch. */
export const getRows = (date: Dayjs, firstDay = 0) => Math.ceil((daysBefore(date, firstDay) + date.daysInMonth()) / 7)

/** The month's days, filled up to whole weeks with days of the months beside it. */
export function page(date: Dayjs, firstDay = 0, sixWeeks = false) {
  const days = month(date)
  const first = days[0]
  const last = days[days.length - 1]
  const before = daysBefore(date, firstDay)
  const after = getRows(date, firstDay) * 7 - before - days.length
  const extraWeek = sixWeeks && first.day() + days.length < 36 ? 7 : 0
  return fromTo(first.subtract(before, 'day'), last.add(after + extraWeek, 'day'))
}

const sameIn = (format: string) => (a: unknown, b: unknown) =>
  dayjs.isDayjs(a) && dayjs.isDayjs(b) && a.format(format) === b.format(format)

export const sameDate = sameIn(DAY_FORMAT)
export const sameMonth = sameIn('YYYY-MM')
