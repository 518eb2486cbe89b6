import RNBridge from 'app/bridge'
import { formatLocalTime, type Time } from 'app/utils'
import dayjs from 'dayjs'

export const MONTH_HEADER = 1

/** A line of a history. `month` is "YYYY-MM" on the phone's clock. */
export type HistoryLine<Row> = { itemType: 1; month: string } | { itemType: 0; month: string; row: Row }

const monthOf = (time: Time) => formatLocalTime(time, 'YYYY-MM')

/**
 * The rows in their order, with a header wherever the month changes. A row without a time stays in the month before it.
 * With `ignoresYear` one January goes on under the header of another.
 */
export function constructorList<Row>(rows: Row[], timeOf: (row: Row) => Time, ignoresYear = false) {
  const lines: HistoryLine<Row>[] = []
  for (const row of rows) {
    const before = lines.at(-1)?.month
    const month = monthOf(timeOf(row)) || before || monthOf(Date.now())
    const goesOn = ignoresYear ? month.slice(-2) === before?.slice(-2) : month === before
    if (!goesOn) lines.push({ itemType: MONTH_HEADER, month })
    lines.push({ itemType: 0, month, row })
  }
  return lines
}

/** The lone header of an empty history, by which another month can still be picked; -1 is the present month. */
export const constructorHeader = (time: number): HistoryLine<never>[] => [
  { itemType: MONTH_HEADER, month: monthOf(time > -1 ? time : Date.now()) },
]

/** In ms on the phone's clock; `end` is the first instant of the next month. */
export function spanOfMonth(month: string | number) {
  const start = dayjs(month).startOf('month')
  return { start: start.valueOf(), end: start.add(1, 'month').valueOf() }
}

export type MonthSpan = ReturnType<typeof spanOfMonth>

/** The host's picker, opened at `month`. Nothing when the member leaves it. */
export function pickMonth(month: string, startDate: number): Promise<MonthSpan | undefined> {
  const selectDate = spanOfMonth(month).start
  const title = formatLocalTime(selectDate, 'MMM YYYY')
  return RNBridge.showDatePicker({ selectDate, startDate, endDate: Date.now(), title }).then(
    time => (Number.isFinite(time) ? spanOfMonth(time) : undefined),
    () => undefined,
  )
}
