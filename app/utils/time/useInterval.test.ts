/*
 * Drives the interval hook through a new callback, a pause, a restart and an unmount, and reads
 * from the recorded names which callback each tick reached.
 */
import { act, renderHook } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { useInterval } from '..'

afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('an interval calls the newest callback, pauses without a delay and ends with the screen', () => {
  vi.useFakeTimers()
  const calls: string[] = []
  const { rerender, unmount } = renderHook(({ name, delay }) => useInterval(() => void calls.push(name), delay), {
    initialProps: { name: 'a', delay: 100 as number | null },
  })
  const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms))
  pass(150)
  // The delay stays the same, so the timer keeps its rhythm: it fires at 100 ms with 'a' and at
  // 200 ms with 'b'.
  rerender({ name: 'b', delay: 100 })
  pass(50)
  rerender({ name: 'b', delay: null })
  pass(500)
  rerender({ name: 'c', delay: 100 })
  pass(100)
  unmount()
  pass(500)
  expect(calls).toEqual(['a', 'b', 'c'])
})
