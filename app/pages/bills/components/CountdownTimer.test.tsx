/*
 * Runs the countdown on fake timers, so that time moves only through `pass`. The tests compare the
 * text on screen and the order of the callbacks, gathered in the shared `calls`, which a test
 * empties first.
 */
import { act, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../../../simulator/testing'
import { CountdownTimer } from './CountdownTimer'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const calls: string[] = []
const Timer = ({ milliseconds }: { milliseconds: number }) => (
  <CountdownTimer
    milliseconds={milliseconds}
    onStart={() => calls.push('start')}
    onTick={left => calls.push(`tick ${left}`)}
    onFinish={() => calls.push('finish')}
  />
)
const shown = () => screen.getByRole('timer').textContent
const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms))

test('takes off a second with each tick, and tells of its end once', () => {
  calls.length = 0
  const { rerender, unmount } = renderInKit(<Timer milliseconds={2500} />)
  const texts = [shown()]
  for (let tick = 0; tick < 3; tick++) {
    pass(1000)
    texts.push(shown())
  }
  // 2500 leaves 1500, 500 and 0; part of a second is cut off, so 500 shows as zero.
  expect(texts).toEqual(['00:00:02', '00:00:01', '00:00:00', '00:00:00'])
  expect(calls).toEqual(['start', 'tick 1500', 'tick 500'])
  pass(100)
  expect(calls.slice(3)).toEqual(['finish', 'tick 0'])

  rerender(<Timer milliseconds={1000} />)
  pass(1000)
  rerender(<Timer milliseconds={60_000} />)
  pass(1000)
  expect(shown()).toBe('00:00:59')
  // The 1000 run reached zero, but the new value came within the pause before its `finish`, which
  // was therefore dropped.
  expect(calls.slice(5)).toEqual(['start', 'start', 'tick 59000'])
  unmount()
  pass(60_000)
  expect(calls).toHaveLength(8)
})

test('without any time it shows zeros and tells nothing', () => {
  calls.length = 0
  renderInKit(<Timer milliseconds={-1} />)
  pass(3000)
  expect(shown()).toBe('00:00:00')
  expect(calls).toEqual([])
})
