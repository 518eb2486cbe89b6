import { afterEach, expect, test, vi } from 'vitest'
import { isFastClick, resetLastTime } from '..'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('a burst of taps counts once, until it pauses', () => {
  vi.useFakeTimers()
  resetLastTime()
  const tapAfter = (ms: number, update?: boolean) => {
    vi.advanceTimersByTime(ms)
    return isFastClick(800, update)
  }
  expect([tapAfter(0), tapAfter(500), tapAfter(500), tapAfter(800)]).toEqual([false, true, true, false])
  // Without an update the tap that was counted goes on setting the pace.
  expect([tapAfter(500, false), tapAfter(300, false)]).toEqual([true, false])
  resetLastTime()
  expect(tapAfter(0)).toBe(false)
  // The phone's clock was set back.
  vi.setSystemTime(Date.now() - 86_400_000)
  expect(tapAfter(0)).toBe(false)
})
