/*
 * Checks the date helpers against a clock frozen at 14:07 on 5 March 2024. Due dates and friendly
 * times are built in the local zone, because those helpers count calendar days on the phone's
 * clock. The Nigerian cases start from UTC instants instead, so their results do not depend on the
 * zone of the machine that runs them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  DisplayFormatEnum,
  fetchShareDateWithColor,
  fetchShareDateWithOverdue,
  formatDateTime,
  formatDateTimeFriendly,
  formatTimestamp,
  getDateFormatAbsolute,
  getDayWithCode,
  getMonthData,
  HourFormatEnum,
  intervalDiffDays,
  isToday,
  isYesterday,
  nigerianDay,
  obtainDayInMonth,
} from '..'

/** On the phone's clock. */
const at = (day: number, hour = 12, minute = 0) => new Date(2024, 2, day, hour, minute).getTime()

// Helpers that default to the current time read this frozen clock too.
beforeEach(() => {
  vi.useFakeTimers({ now: at(5, 14, 7) })
})
afterEach(() => {
  vi.useRealTimers()
})

// Days are counted between midnights, not in spans of 24 hours: midnight tomorrow is under ten
// hours away and still counts as one day. Yesterday's time is passed as text, which is read as
// milliseconds because it has ten digits or more.
test.each([
  ['none', undefined, [false, ''], ['', '']],
  ['earlier today', at(5, 1), [false, 'Due date Mar 05'], ['#FE5455', 'Due Date (Today)']],
  ['tomorrow', at(6, 0), [false, 'Due date Mar 06'], ['#FF9900', 'Due Date (Tomorrow)']],
  ['in three days', at(8, 23), [false, 'Due date Mar 08'], ['#FF9900', 'Due date Mar 08 (in 3 days)']],
  ['in four days', at(9, 0), [false, 'Due date Mar 09'], ['#6A35FF', 'Due date Mar 09']],
  ['yesterday', String(at(4, 23)), [true, 'Overdue 1 day'], ['#FE5455', 'Overdue 1 day']],
  ['two days ago', at(3, 23), [true, 'Overdue 2 days'], ['#FE5455', 'Overdue 2 days']],
])('due %s', (_, due, overdue, color) => {
  expect(fetchShareDateWithOverdue(due, Date.now())).toEqual(overdue)
  expect(fetchShareDateWithColor(due, Date.now())).toEqual(color)
})

test('a time in words', () => {
  const lastYear = new Date(2023, 11, 31, 9, 5).getTime()
  expect(
    [at(5, 0), at(4, 23, 59), at(6, 0), at(8, 15), lastYear, null].map(time => formatDateTimeFriendly(time)),
  ).toEqual([
    'Today 12:00 AM',
    'Yesterday 11:59 PM',
    'Tomorrow 12:00 AM',
    'Mar 08, 3:00 PM',
    '2023-12-31 9:05 AM',
    null,
  ])
  // An unreadable time gives undefined, which equals neither 0 nor -1. The last case passes its
  // own today, so 3 March is yesterday despite the frozen clock.
  expect([
    isToday(at(5, 0), Date.now()),
    isToday(at(4, 23), Date.now()),
    isToday('oops', Date.now()),
    isYesterday(at(4, 0), Date.now()),
    isYesterday(at(3, 23), '2024-03-04'),
  ]).toEqual([true, false, false, true, true])
})

// AM or PM is appended only if the pattern has hours, minutes or seconds, so the last row gets
// none despite H12.
test.each([
  [undefined, DisplayFormatEnum.ENGLISH, HourFormatEnum.H24, '2024-Mar-5 14:07:09'],
  ['MM DD,YYYY, HH:mm:ss', DisplayFormatEnum.ENGLISH, HourFormatEnum.H12, 'Mar 5,2024, 02:07:09 PM'],
  ['YYYY-MM-DD', DisplayFormatEnum.NUMERIC, HourFormatEnum.H12, '2024-03-05'],
])('the pattern %s', (pattern, display, hours, text) => {
  expect(formatTimestamp(new Date(2024, 2, 5, 14, 7, 9), pattern, display, hours)).toBe(text)
})

test('midnight is twelve', () => {
  const midnight = new Date(2024, 2, 5, 0, 5, 9)
  expect(formatTimestamp(midnight, 'HH:mm', DisplayFormatEnum.NUMERIC, HourFormatEnum.H12)).toBe('12:05 AM')
  expect(getDateFormatAbsolute(midnight)).toBe('Mar 5, 2024 12:05:09 AM')
  expect(getDateFormatAbsolute('')).toBe('')
})

test('the Nigerian day begins an hour before the universal one', () => {
  const lateMonday = Date.UTC(2024, 2, 4, 22, 59)
  const earlyTuesday = Date.UTC(2024, 2, 4, 23, 0)
  // Nigeria is 60 minutes ahead: 22:59 UTC is 23:59 on Monday, and 23:00 UTC is already Tuesday.
  expect([nigerianDay(lateMonday), nigerianDay(earlyTuesday)]).toEqual(['2024-03-04', '2024-03-05'])
  expect(formatDateTime(earlyTuesday, 'DD MMM, YYYY HH:mm', 'NG')).toBe('05 Mar, 2024 00:00')
  // One minute apart, but on two calendar days.
  expect(intervalDiffDays(lateMonday, earlyTuesday)).toBe(1)
  expect(intervalDiffDays(String(lateMonday), Date.UTC(2024, 2, 12, 8))).toBe(8)
  // A reminder whose stored time is unreadable is due.
  expect(intervalDiffDays('oops', earlyTuesday)).toBe(Number.POSITIVE_INFINITY)
})

test('days by number', () => {
  // The code minus 1 is the index, so 0 and 8 fall outside the list.
  expect([getDayWithCode(1), getDayWithCode('7'), getDayWithCode(0), getDayWithCode(8)]).toEqual([
    'Monday',
    'Sunday',
    undefined,
    undefined,
  ])
  // Days outside 1 to 31 are labelled as the first.
  const labels = [0, 1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31, 32].map(obtainDayInMonth)
  expect(labels.join(' ')).toBe('1st 1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 31st 1st')
  expect([getMonthData('28th'), getMonthData(''), getMonthData(undefined)]).toEqual([28, 0, 0])
})
