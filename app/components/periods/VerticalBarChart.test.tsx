/*
 * Renders the chart with the default earnings look and checks its first selection, its bar heights
 * and its reports after scrolling. Selection runs on real timers, hence the waiting.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../../simulator/testing'
import type { MinorUnits } from '.'
import { VerticalBarChart } from './VerticalBarChart'

function draw(figures: MinorUnits[]) {
  const onSelect = vi.fn()
  const data = figures.map((dailyIncome, index) => ({ day: index + 1, dailyIncome }))
  renderInKit(<VerticalBarChart data={data} type={2} onSelectCallBack={point => onSelect(point?.day)} />)
  return onSelect
}

// `null` is not 0, so day 1 is chosen although it has no figure to show. With zeros alone no index
// is found, and the callback gets no point.
test.each<[MinorUnits[], number | undefined, string]>([
  [[0, 0, 500], 3, '₦5.00'],
  [[null, 700], 1, '--'],
  [[0, 0], undefined, '--'],
])('%j starts at the earliest point that is not 0', async (figures, day, header) => {
  const onSelect = draw(figures)
  await waitFor(() => expect(onSelect.mock.calls).toEqual([[day]]))
  await waitFor(() => expect(screen.getByTestId('chart-value').textContent).toBe(header))
})

// Heights follow the share of the largest magnitude: 1470 of 49000 is 0.03, and 0.03 of 49 is
// 1.47.
test('small bars are magnified, numeric texts count, and "/" draws nothing', () => {
  draw(['49000', -1470, 980, 30, '/'])
  const heights = screen.getAllByTestId('bar').map(bar => Number.parseFloat(bar.style.height).toFixed(2))
  expect(heights).toEqual(['49.00', '1.47', '29.40', '1.00'])
})

test('a scroll reports once, where it comes to rest', async () => {
  const onSelect = draw([1, 2, 3, 4, 5])
  // The first selection must be over, or its report could mix with that of the scroll.
  await waitFor(() => expect(onSelect).toHaveBeenCalled())
  // Each event restarts the rest timer, so only the last offset selects a bar.
  for (const scrollLeft of [30, 70, 94]) fireEvent.scroll(screen.getByTestId('chart-strip'), { target: { scrollLeft } })
  await waitFor(() => expect(onSelect.mock.calls).toEqual([[1], [4]]))
})
