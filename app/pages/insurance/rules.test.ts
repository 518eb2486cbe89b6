/*
 * Checks the insurance form rules, the age and share limits, the choice of product screen and the
 * grouping of lists by letter. Most tests are tables of an input and its expected result, chosen
 * to sit on both sides of a limit.
 */
import type { Navigation } from 'app/bridge'
import dayjs from 'dayjs'
import { afterEach, expect, test, vi } from 'vitest'
import { birthDayError } from './insured/model'
import { shareError, totalShare } from './life/model'
import { groupByFirstLetter } from './motor/model'
import { openProduct } from './navigation'
import { fullName, nameError, phoneError } from './rules'

// The age test fixes the date, which would otherwise leak into the tests after it.
afterEach(() => void vi.useRealTimers())

// "Joee" has two equal letters and passes, "Joeee" has three. "Aaa" expects the vowel error,
// though repeats are checked first, so a capital and a small letter do not count as equal.
test.each([
  ['Joee', undefined],
  [' ', 'empty'],
  ['A ', 'Name should not be less than 2 characters'],
  ['Joeee', 'Name cannot have more than three repeated letters in a row'],
  ['Aaa', 'Name cannot be all vowels or consonants'],
  ['Lynn', 'Name cannot be all vowels or consonants'],
])('the name "%s"', (name, error) => expect(nameError(name, 'empty')).toBe(error))

test('a record as the server sent it may have null for a last name', () => {
  expect(fullName(JSON.parse('{"firstName":"Chidinma","lastName":null}'))).toBe('Chidinma ')
})

// Ten digits pass, eleven pass only with a leading 0, and nine are too few.
test.each([
  ['8031647725', true],
  ['08031647725', true],
  ['18031647725', false],
  ['803164772', false],
])('the phone %s', (phone, passes) => expect(!phoneError(phone)).toBe(passes))

test.each([
  [18, 0, true],
  [18, 1, false],
  [71, 1, true],
  [71, 0, false],
])('ages are completed years: %i in %i days', (years, days, passes) => {
  // With today at 5 May 2026, the row 18 and 1 gives a birth date of 6 May 2008: still 17, so
  // refused. The row 71 and 1 is still 70 and passes.
  vi.setSystemTime('2026-05-05T12:00:00')
  const birthDay = dayjs().add(days, 'day').subtract(years, 'year').format('YYYY-MM-DD')
  expect(!birthDayError(birthDay, 'axa_ywx_018')).toBe(passes)
})

// `toBe(100)` allows no rounding remainder from adding the fractions.
test('shares add up exactly, and a lone point is no share', () => {
  expect(totalShare(['10.1', '66.6', '23.3'].map(percent => ({ percent })))).toBe(100)
  expect(['.', '0.0', '100.5', '.5'].map(share => !shareError(share))).toEqual([false, false, false, true])
})

// Type 1 wins over the code, while type 0 falls back on it. With neither a known type nor such a
// code, `navigate` is not called, hence undefined.
test.each([
  [1, 'mb_ywx_1', 'InsurancePreview'],
  [4, 'mb_ywx_1', 'LifeInsurancePreview'],
  [0, 'mb_ywx_1', 'LifeInsurancePreview'],
  [2, 'mb_ywx_1', 'MotorInsurancePreview'],
  [0, 'axa', undefined],
])('type %i with the code %s opens %s', (type, insuranceCode, route) => {
  const navigate = vi.fn()
  openProduct({ navigate } as unknown as Navigation, type, { insuranceCode })
  expect(navigate.mock.calls[0]?.[0]).toBe(route)
})

// "Alfa" opens a second A section, because only neighbours are grouped; the space and small letter
// of " audi" do not matter.
test('sections follow the order given', () => {
  const entries = [' audi', 'Acura', 'BMW', 'Alfa'].map(stateName => ({ stateName, stateCode: 1 }))
  expect(groupByFirstLetter(entries).map(({ title, data }) => title + data.length)).toEqual(['A2', 'B1', 'A1'])
})
