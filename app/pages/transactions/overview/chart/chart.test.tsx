/*
 * Checks the chart from its calculations up to the rendered component. The first tests call the
 * pure functions for the choice of months, the scale and the label places with small numbers. The
 * last two render the whole summary at a fixed width, because the positions, and so the expected
 * taps, depend on it.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { layOut, renderInKit } from '../../../../../simulator/testing'
import { buildMonthXPositions, buildSeriesPoints, getBubbleTops, toPathSegments } from './geometry'
import { LineChartSummary } from './LineChartSummary'
import { getDefaultSelectedIndex, getShownMonths, type MonthSummary } from './months'

/** Months in 2026, from January on. */
const months = (...totals: [income: number | null, expense: number | null, savings?: number][]): MonthSummary[] =>
  totals.map(([monthlyIncome, monthlyExpense, monthLyNetSavings = null], index) => ({
    yearMonth: new Date(2026, index, 1).getTime(),
    monthlyIncome,
    monthlyExpense,
    monthLyNetSavings,
  }))

/**
 * The tuple type is needed: a bare [null, null] would be inferred as an array of any length, which
 * `months` does not accept.
 */
const NONE: [null, null] = [null, null]

// Each row gives the data, the expected places in that data, and the selected index. That index
// counts among the shown months: in the second row, 2 means the month at place 3. Zero counts as a
// value, and an empty month between two others stays.
test.each([
  [
    'the last six of eight',
    months(...Array.from({ length: 8 }, () => [1, 1] as [number, number])),
    [2, 3, 4, 5, 6, 7],
    5,
  ],
  ['none before the first with a value', months(NONE, [1, null], NONE, [0, 0]), [1, 2, 3], 2],
  ['the only one with a value', months(NONE, [5, 2], NONE), [1], 0],
  ['savings alone are a value, but are not selected', months([1, 1], [null, null, 7]), [0, 1], 0],
  ['nothing', months(NONE, NONE), [], 0],
])('shown: %s', (_, data, shown, selected) => {
  expect(getShownMonths(data).map(({ sourceIndex }) => sourceIndex)).toEqual(shown)
  expect(getDefaultSelectedIndex(getShownMonths(data))).toBe(selected)
})

// The scale runs from 100 at y = 76 to 500 at y = 20, over both series. So 300 lies halfway at 48,
// and 200 at 20 + 0.75 * 56 = 62.
test('both lines share one scale, and break where an amount is missing', () => {
  const positions = buildMonthXPositions(4, 200)
  const [income = [], expense = []] = buildSeriesPoints(positions, [100, 300, null, 500], [200, null, null, 100])
  expect(toPathSegments(income)).toEqual(['M 20.00 76.00 L 73.00 48.00', 'M 180.00 20.00'])
  expect(toPathSegments(expense)).toEqual(['M 20.00 62.00', 'M 180.00 76.00'])
  // With equal amounts the range is zero; the points go to the bottom instead of dividing by it.
  expect(buildSeriesPoints([10], [7], [7])).toEqual([[{ x: 10, y: 76 }], [{ x: 10, y: 76 }]])
})

// A label above its point starts 20 higher (gap 4, height 16), one below starts 4 lower: 30 gives
// 10 and 50 gives 54. A series without a point keeps 0.
test.each([
  ['income is higher', 30, 50, { income: 10, expense: 54 }],
  ['expenses are higher', 50, 30, { income: 54, expense: 10 }],
  ['both are equal', 76, 76, { income: 56, expense: 80 }],
  ['income alone', 20, undefined, { income: 0, expense: 0 }],
  ['expenses alone', undefined, 40, { income: 0, expense: 44 }],
])('the labels do not cover each other: %s', (_, income, expense, tops) => {
  const at = (y?: number) => (y === undefined ? undefined : { x: 0, y })
  expect(getBubbleTops(at(income), at(expense))).toEqual(tops)
})

test('the user picks a month on the chart; the totals above stay those of the last one', async () => {
  layOut(200)
  const data = months([2_000_000, 1_100_000], [3_000_000, 1_200_000], [4_000_000, 1_300_000])
  const onMonthSelect = vi.fn()
  renderInKit(<LineChartSummary data={data} onMonthSelect={onMonthSelect} />)
  // Waits for the name, as the months appear only after the layout has given a width.
  fireEvent.click(await screen.findByText('Jan'))
  expect(onMonthSelect).toHaveBeenLastCalledWith({ index: 0, sourceIndex: 0, item: data[0] })
  screen.getByText('₦20k')
  // One match is the total above; a second would mean that the chart still labels March.
  expect(screen.getAllByText('₦40k')).toHaveLength(1)

  // Halfway between January (20) and February (100) the left one wins.
  const canvas = screen.getByTestId('chart')
  const tap = (clientX: number) => {
    fireEvent.mouseDown(canvas, { clientX, buttons: 1 })
    fireEvent.mouseUp(canvas, { clientX })
  }
  // January is 41 away and February 39, so February wins.
  tap(61)
  expect(onMonthSelect).toHaveBeenLastCalledWith({ index: 1, sourceIndex: 1, item: data[1] })
  tap(60)
  expect(onMonthSelect).toHaveBeenLastCalledWith({ index: 0, sourceIndex: 0, item: data[0] })
})

test('very large amounts stay on the card', async () => {
  layOut(256)
  renderInKit(<LineChartSummary data={months([123_456_789_000, 1], [1, 123_456_789_000])} />)
  const leftEdge = (text: string) => {
    // The total above shows the same amount and comes first in the document, so the last match is
    // the chart's label. Its parent carries the position.
    const label = screen.getAllByText(text).at(-1)?.parentElement
    const chart = screen.getByTestId('chart').parentElement
    return Number.parseFloat(label?.style.left ?? '') + Number.parseFloat(chart?.style.marginLeft ?? '')
  }
  // January is at the left edge, while the default selection is the last month.
  fireEvent.click(await screen.findByText('Jan'))
  // The label is 14 * 6 + 8 = 92 wide and starts at 20 - 46 = -26 within the chart. The side
  // margin must bring it past -16, the card's padding.
  expect(leftEdge('₦1,234,567.89k')).toBeGreaterThan(-16)
})
