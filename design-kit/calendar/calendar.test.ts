/*
 * Pins down the date arithmetic and the period marks with fixed dates, without rendering anything.
 * The month tables fix how weeks are filled and counted, and the tests after them fix comparing,
 * formatting and rotating. The last ones replay presses through `pressPeriod` and compare marks.
 */
import dayjs from 'dayjs'
import { describe, expect, test } from 'vitest'
import { dateFormat, getRows, isGTE, isLTE, page, rotateWeek, sameDate, sameMonth, toDayData } from './dates'
import { type Marks, pressPeriod, sameMarks } from './marks'

const day = (text: string) => dayjs(text)

// First days wrap round the week: 8 counts as 1, and -1 as 6. March 2025 begins on a Saturday, so
// from Sunday it takes 6 + 31 + 5 = 42 days. Lengthening adds a week if the first day's weekday,
// counted from Sunday, plus the month's length is under 36: June 2025 has 0 + 30 and goes from six
// weeks to seven, August has 5 + 31 and stays at five.
test.each([
  // month, first weekday, lengthened, first and last day, weeks
  ['2025-03', 0, false, '2025-02-23', '2025-04-05', 6],
  ['2025-03', 1, false, '2025-02-24', '2025-04-06', 6],
  ['2025-03', 8, false, '2025-02-24', '2025-04-06', 6],
  ['2025-03', -1, false, '2025-03-01', '2025-04-04', 5],
  ['2015-02', 0, false, '2015-02-01', '2015-02-28', 4],
  ['2015-02', 7, false, '2015-02-01', '2015-02-28', 4],
  ['2015-02', 0, true, '2015-02-01', '2015-03-07', 5],
  ['2025-06', 1, true, '2025-05-26', '2025-07-13', 7],
  ['2025-08', 1, true, '2025-07-28', '2025-08-31', 5],
])('%s in weeks from day %i (lengthened: %s) runs from %s to %s', (month, firstDay, sixWeeks, from, to, weeks) => {
  const days = page(day(month), firstDay, sixWeeks).map(date => dateFormat(date))
  expect([days[0], days.at(-1), days.length]).toEqual([from, to, weeks * 7])
  // The ends and the count could agree with one day repeated and another skipped; this rules that
  // out.
  expect(new Set(days).size).toBe(days.length)
})

// From Monday, February 2015 has 6 days before it, and 34 / 7 rounds up to 5 weeks; from Sunday it
// has none, and 28 / 7 is 4.
test.each([
  ['2025-03', 0, 6],
  ['2025-03', 1, 6],
  ['2015-02', 0, 4],
  ['2015-02', 1, 5],
])('%s touches, in weeks from day %i, %i weeks', (month, firstDay, rows) => {
  expect(getRows(day(month), firstDay)).toBe(rows)
})

test('days are compared in whole days cut toward zero', () => {
  // The difference is -6 hours, which is cut to 0; the full day in the next check gives -1.
  expect(isLTE(day('2025-03-11'), day('2025-03-10T18:00'))).toBe(true)
  expect(isLTE(day('2025-03-11'), day('2025-03-10'))).toBe(false)
  expect(isGTE(day('2025-03-10'), day('2025-03-10T23:59'))).toBe(true)
  expect(isGTE(day('2025-03-09'), day('2025-03-10T00:00'))).toBe(false)
  expect(sameDate(day('2025-03-10T01:00'), day('2025-03-10T23:00'))).toBe(true)
  expect(sameMonth(day('2025-03-10'), day('2024-03-10'))).toBe(false)
  expect(sameDate('2025-03-10', '2025-03-10')).toBe(false)
})

test('a day is handed over with its local midnight, and no date gives no text', () => {
  expect(toDayData(day('2025-03-12T15:30'))).toEqual({
    year: 2025,
    month: 3,
    day: 12,
    timestamp: new Date(2025, 2, 12).getTime(),
    dateString: '2025-03-12',
  })
  expect(dateFormat(undefined)).toBe('')
})

test.each([
  [0, 'SMTWTFS'],
  [1, 'MTWTFSS'],
  [7, 'SMTWTFS'],
  [-1, 'SSMTWTF'],
])('a week from day %i reads %s', (firstDay, names) => {
  expect(rotateWeek([...'SMTWTFS'], firstDay).join('')).toBe(names)
})

describe('periods', () => {
  const selected = true
  const press = (...days: string[]) => days.reduce<Marks>((marks, text) => pressPeriod(marks, day(text)), {})
  const tenToTwelve = {
    '2025-03-10': { selected, startingDay: true },
    '2025-03-11': { selected },
    '2025-03-12': { selected, endingDay: true },
  }

  // The period of one has just an end, because both ends share a key and the end is written last.
  test.each([
    ['a first press begins one', ['2025-03-10'], { '2025-03-10': { selected, startingDay: true } }],
    ['a later day ends it', ['2025-03-10', '2025-03-12'], tenToTwelve],
    ['an earlier day turns it round', ['2025-03-12', '2025-03-10'], tenToTwelve],
    [
      'the same day makes a period of one',
      ['2025-03-10', '2025-03-10'],
      { '2025-03-10': { selected, endingDay: true } },
    ],
    [
      'a third press begins another',
      ['2025-03-10', '2025-03-12', '2025-03-20'],
      { '2025-03-20': { selected, startingDay: true } },
    ],
  ])('%s', (_, days, marks) => expect(press(...days)).toEqual(marks))

  test('marks without a start or an end do not anchor one', () => {
    expect(pressPeriod({ '2025-03-01': { extra: '₦5' } }, day('2025-03-10'))).toEqual({
      '2025-03-10': { selected, startingDay: true },
    })
  })
})

test('marks are the same when each field of each day is', () => {
  const extra = { type: 'element' } as never
  expect(sameMarks({ a: { extra, selected: true } }, { a: { selected: true, extra } })).toBe(true)
  expect(sameMarks({ a: { extra } }, { a: { extra: { ...(extra as object) } as never } })).toBe(false)
  // Both markings are empty, so it is the missing key alone that tells them apart.
  expect(sameMarks({ a: {} }, { b: {} })).toBe(false)
  expect(sameMarks(undefined, {})).toBe(true)
})
