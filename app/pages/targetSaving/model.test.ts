/*
 * Pins the edge cases of the figures that target savings show: where a unit starts, what is cut or
 * rounded, and how progress is limited. Amounts are in minor units, so 150 stands for 1.5.
 */
import { expect, test } from 'vitest'
import { scheduleLineOf } from './detail/target'
import { formatNumber, formatNumber1, getInterestValue, getProgress, getValue } from './model'

test.each([
  [undefined, '0'],
  ['abc', '0'],
  [7, '0'],
  [150, '1.5'],
  [999_999, '9999.9'],
  [1_000_000, '10K'],
  [1_005_000, '10.0K'],
  [99_999_999, '999.9K'],
  [123_456_789_000, '1,234.5M'],
  [200_000_000_000, '2,000M'],
])('%s minor units are shortened to %s', (amount, text) => expect(formatNumber(amount)).toBe(text))

// A whole value loses its decimals only when it has a unit: "1500.0" but "10K".
test.each([
  [0, 1, '0.0'],
  [150_000, 1, '1500.0'],
  [123_456_789_000, 1, '1234.5M'],
  [1_234_567, 2, '12.34K'],
  [1_000_000, 2, '10K'],
])('%s with %s decimals is %s', (amount, digits, text) => expect(formatNumber1(amount, 100, digits)).toBe(text))

// The unit is picked before rounding, so 999.99999 thousand becomes "1000.00K" and not "1.00M".
test('the leaderboard rounds what it shortens', () =>
  expect([999_999, 99_999_999, 100_000_000].map(getValue)).toEqual(['9,999.99', '1000.00K', '1.00M']))

// 999,990 would round to 1 but is held at 0.9999 while the goal is not reached. 30 rounds to 0 and
// is lifted to 0.0001 only if the server's own progress is below that; a missing one counts as 1.
test.each([
  [999_990, undefined, 0.9999],
  [2_000_000, undefined, 1],
  [30, 0, 0.0001],
  [30, undefined, 0],
  [500_000, 0, 0.5],
])('%s of a million, with %s from the server, is %s', (actualSaveTotalAmount, save_progress, progress) =>
  expect(getProgress({ actualSaveTotalAmount, save_progress, targetAmount: 1_000_000 })).toBe(progress),
)

// The first row shows that an active target gives its days before the interest switch is looked
// at.
test.each([
  [{ savingStatus: 1, interestSwitchStatus: 1, remainIncomeDays: 12 }, 12],
  [{ savingStatus: 4, interestSwitchStatus: 1 }, 'Disabled'],
  [{ savingStatus: 4, actualTotalIncome: 150_000 }, '₦1,500'],
  [{ savingStatus: 5, penaltyInterest: 150_050 }, '₦1,500.50'],
  [{ savingStatus: 6, actualTotalIncome: 5 }, '₦0'],
])('the last figure of the card %j', (target, value) => expect(getInterestValue(target)).toBe(value))

test('only a public target that is active, not met or broken has a line about its schedule', () => {
  // The filter tests for a truthy line, so the wording is left open.
  const tells = (status: number) => scheduleLineOf({ status, targetType: 2, targetSchedule: 0 })
  expect([1, 2, 3, 4, 5, 6].filter(tells)).toEqual([1, 3, 5])
})
