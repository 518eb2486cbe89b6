/*
 * Pins down the calculations behind the fund pages with worked figures: fees, units, prices,
 * shortened amounts, chart geometry, plan dates, once-per-period notices and signature paths. Most
 * cases call a function directly and compare its whole result. The tests that depend on the
 * calendar set the clock themselves, and a shared hook restores it.
 */
import { dayIncomesOf } from 'app/components/funds'
import { getFrequency, getNextMonthDay } from 'app/components/savings'
import { readText, writeText } from 'app/platform/storage'
import { isDueOncePer } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { privatePathOf, storedPathOf } from './account/signature'
import { MFFundCircleModel } from './charts/circleModel'
import { MFFundBuildPath, MFFundTrendModel } from './charts/trendModel'
import { formatNairaShort, shortIncome } from './leaderboard/format'
import { previewTexts, purchaseFee, shareOfUnits, unitsError } from './trade/model'

// Without this, a date set by one test would still be in force in the next.
afterEach(() => void vi.useRealTimers())

// 99,999 is below the minimum purchase, so there is no fee at all, not a fee of 0. 1% of 123,450
// is 1,234.5 and rounds to 1,235. 1% of 50,000,000 would be 500,000, but the fee stops at 200,000.
test.each([
  [99_999, undefined],
  [100_000, 1000],
  [123_450, 1235],
  [50_000_000, 200_000],
])('the fee of %i is %s', (amount, fee) =>
  expect(purchaseFee(amount, { fundConfig: { purchaseFeeRate: 0.01, purchaseMinAmount: 100_000 } })).toBe(fee),
)

test('units stay within what is held', () => {
  // The fifth decimal is cut off. Rounding would give 1.2346, more than the 1.23459 held.
  expect(shareOfUnits(1.23459, 1)).toBe('1.2345')
  // Typed commas are accepted. Exactly 1,000 passes, while 0.0001 more does not.
  expect(['', '1,000.0001', '0.0', '1,000'].map(typed => unitsError(typed, 1000))).toEqual([
    'Enter up to 1,000 units',
    'Enter up to 1,000 units',
    'Please input redeem ',
    undefined,
  ])
})

test('a preview is a range only while the price is', () => {
  const preview = {
    minSellPrice: 10_000,
    maxSellPrice: 10_100,
    minEstimatedAmount: 500_000,
    maxEstimatedAmount: 505_000,
  }
  expect(previewTexts(preview)).toEqual({ sellPrice: '100.0000-101.0000', estimatedAmount: '5,000.00-5,050.00' })
  // The two amounts still differ here. Equal prices alone reduce the text to the lower amount.
  expect(previewTexts({ ...preview, maxSellPrice: 10_000 }).estimatedAmount).toBe('5,000.00')
})

// The suffix is chosen before rounding: 99,999,999 is 999,999.99 naira, still under a million, so
// it shows as 1,000.00K and not as 1.00M. 999,999 stays just below the ten thousand naira from
// which figures are shortened.
test.each([
  [0, '₦0.00', '+₦0.00'],
  [-150, '-₦1.50', '-₦1.50'],
  [999_999, '+₦9,999.99', '+₦9,999.99'],
  [1_012_500, '+₦10.13K', '+₦10.13K'],
  [99_999_999, '+₦1,000.00K', '+₦1000.00K'],
  [-123_456_789, '-₦1.23M', '-₦1.23M'],
])('%i is shortened to %s, in the market to %s', (amount, board, market) =>
  expect([formatNairaShort(amount), shortIncome(amount)]).toEqual([board, market]),
)

// A smaller y is higher up. For type 1 the colour follows the direction of the prices, and a tiny
// rise spans 91 to 36 where a large change spans 91 to 9. Type 2 keeps its colour even when prices
// fall. In type 3, half the top price stands at half the height, 50 between 91 and 9.
test.each([
  [[1, 1.001, 1.002], 1, '#1BC286', [91, 64, 36]],
  [[2.5, 2.5], 1, '#9CA2AA', [50, 50]],
  [[2, 1], 1, '#FE5455', [9, 91]],
  [[2, 1], 2, '#1BC286', [9, 91]],
  [[1, 2], 3, '#1BC286', [50, 9]],
])('the curve of %j, of type %i', (prices, type, color, heights) => {
  const model = new MFFundTrendModel(
    100,
    100,
    prices.map(price => ({ date: '', price })),
    type,
  )
  expect([model.color, model.list.map(({ y }) => Math.round(y))]).toEqual([color, heights])
  // Two or three points stand 20 apart and don't fill the width of 100, so a touch at 99 has to
  // find the last one.
  expect(model.pointAt(99)).toMatchObject({ x: 20 * (prices.length - 1) })
})

// Each control point has the y of its own end, which makes the curve horizontal there.
test('a path is level at its points', () =>
  expect(
    MFFundBuildPath([
      { x: 0, y: 5 },
      { x: 100, y: 9 },
    ]),
  ).toBe('M 0 5 C 6 5, 94 9, 100 9'))

test.each([
  [
    [1 / 3, 1 / 3, 1 / 3],
    [3333, 3333, 3334],
  ],
  [
    [0.5, 0.4],
    [5000, 4000],
  ],
])('a ring of %j closes only what rounding left open', (rates, whole) => {
  // Three thirds round to 9,999, and the last part takes the missing 1. Rates of 0.5 and 0.4 leave
  // a real gap of 1,000, which must stay open.
  const { list } = new MFFundCircleModel(
    rates.map(rate => ({ rate, color: '' })),
    290,
  )
  expect(list.map(({ intRate }) => intRate)).toEqual(whole)
})

// A loss gets a positive share too. The largest bar is 300 / 318, so it stays short of the full
// length.
test('daily bars are measured against the largest gain or loss', () =>
  expect(dayIncomesOf([100, -300, 0].map(dailyIncome => ({ dailyIncome }))).map(day => day.share)).toEqual([
    100 / 318,
    300 / 318,
    0,
  ]))

test('the next day of a monthly plan is never today', () => {
  vi.setSystemTime(new Date(2026, 0, 31))
  // Day 28 has passed on January 31, so the date moves into February. On March 5, day 5 is already
  // a month away, but day 6 is tomorrow.
  expect(getNextMonthDay(28)).toBe('Feb 28, 2026')
  vi.setSystemTime(new Date(2026, 2, 5))
  expect([5, 6].map(getNextMonthDay)).toEqual(['Apr 05, 2026', 'Mar 06, 2026'])
  expect([getFrequency(2, '7'), getFrequency(3, 22), getFrequency(9)]).toEqual(['Every Sunday', 'Every 22nd', ''])
})

test('a notice is due once in each period, and when its record cannot be read', async () => {
  const isDueOn = (month: number, day: number) => {
    vi.setSystemTime(new Date(2026, month, day))
    return isDueOncePer('month', 'notice')
  }
  // The order matters: each answer depends on the record that the calls before it left.
  expect([await isDueOn(0, 1), await isDueOn(0, 31), await isDueOn(1, 1)]).toEqual([true, false, true])
  await writeText('notice', 'abc')
  // February 1 is already recorded as shown, so only the unreadable text makes the notice due
  // again. The check then replaces that text with the current time.
  expect(await isDueOn(1, 2)).toBe(true)
  expect(await readText('notice')).toBe(String(Date.now()))
})

// A path is stored only if `private/` occurs once. With two, the part from the last one is asked
// for, but the full address is stored.
test.each([
  ['https://s/private/a.jpg', 'private/a.jpg', 'private/a.jpg'],
  ['https://s/private/b/private/a.jpg', 'private/a.jpg', 'https://s/private/b/private/a.jpg'],
  ['https://s/a.jpg', undefined, 'https://s/a.jpg'],
])('the signature at %s', (url, asked, stored) =>
  expect([privatePathOf(url), storedPathOf(url)]).toEqual([asked, stored]),
)
