/*
 * Renders a due date through the day hook and checks that its text changes with the calendar day,
 * both by timer and on return to the app.
 */
import { act, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../../simulator/testing'
import { fetchShareDateWithColor, useToday } from '..'

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59) }))
afterEach(() => void vi.useRealTimers())

const due = new Date(2026, 2, 8, 12).getTime()

function Due() {
  return <p>{fetchShareDateWithColor(due, useToday())[1]}</p>
}

test('what is drawn follows the day, after midnight and after a night in the background', async () => {
  render(<Due />)
  screen.getByText('Due date Mar 08 (in 3 days)')
  // The timer is due between 00:01:00 and 00:01:30; this reaches 00:02.
  act(() => vi.advanceTimersByTime(3 * 60_000))
  screen.getByText('Due date Mar 08 (in 2 days)')

  await host.show('another app')
  // Moving the clock fires no timers, so returning must trigger the update.
  act(() => vi.setSystemTime(new Date(2026, 2, 8, 8)))
  await host.show('this app')
  expect(screen.getByText('Due Date (Today)')).toBeTruthy()
})
