/*
 * Runs the countdown hook under fake timers and checks its clock text, its finished flag and how
 * often `onFinish` is called. `count` mounts the hook and returns readers of its latest result,
 * and `pass` moves the fake clock inside `act`, so that state updates are rendered before the next
 * check.
 */
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { useCountdown } from '..'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const count = (milliseconds: number) => {
  const onFinish = vi.fn()
  const hook = renderHook(props => useCountdown({ onFinish, ...props }), { initialProps: { milliseconds } })
  // Reads `hook.result.current` at each call: a value taken once would stay at the render it came
  // from.
  const shown = () => {
    const { hours, minutes, seconds } = hook.result.current
    return `${hours}:${minutes}:${seconds}`
  }
  return { ...hook, onFinish, shown, now: () => hook.result.current }
}
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms))

test.each([
  [90_061_000, '25:01:01'],
  [360_000_000, '100:00:00'],
  [1_999, '00:00:01'],
  [0, '00:00:00'],
  [-5, '00:00:00'],
])('%i ms read %s', (milliseconds, text) => {
  const { shown, now, onFinish } = count(milliseconds)
  expect(shown()).toBe(text)
  expect(now().isFinished).toBe(milliseconds <= 0)
  expect(onFinish).toHaveBeenCalledTimes(milliseconds <= 0 ? 1 : 0)
})

test('a deadline that passed while no tick ran ends the count at the next one, once', () => {
  const { shown, now, onFinish } = count(60_000)
  pass(1000)
  expect(shown()).toBe('00:00:59')
  // Moves the clock without firing a timer: 101 s have now gone by against a deadline of 60 s. The
  // first tick in `pass` clears the interval, so the seconds after it cannot finish a second time.
  vi.setSystemTime(Date.now() + 100_000)
  pass(5000)
  expect(now()).toMatchObject({ isFinished: true, remaining: 0 })
  expect(onFinish).toHaveBeenCalledTimes(1)
})

test('it can be held, put back and started again, and follows a new time', () => {
  const { shown, now, onFinish, rerender, unmount } = count(10_000)
  pass(3000)
  act(() => now().stop())
  pass(3000)
  expect(shown()).toBe('00:00:07')
  act(() => now().reset())
  pass(3000)
  expect(shown()).toBe('00:00:10')
  act(() => now().start())
  pass(1000)
  expect(shown()).toBe('00:00:09')
  // A new time runs the effect again, which clears the old interval and counts from 5 s.
  rerender({ milliseconds: 5000 })
  expect(shown()).toBe('00:00:05')
  unmount()
  pass(10_000)
  expect(onFinish).not.toHaveBeenCalled()
})
