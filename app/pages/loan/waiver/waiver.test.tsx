/*
 * Checks the parsing of waivers, their countdown texts, the parameters of a full waiver, and how
 * the hook and the countdown behave as time passes. Fake timers start at a fixed moment before
 * each test, so every end is given relative to NOW and time moves only when a test moves it.
 */
import { act, renderHook, screen } from '@testing-library/react'
import { Profiler } from 'react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host, renderInKit } from '../../../../simulator/testing'
import {
  buildTriggerFullExemptionParams,
  getWaiverCountdownParts,
  getWaiverHomeCountdownText,
  getWaiverNonHomeCountdownText,
  parseWaiverInfo,
  useWaiverInfo,
  WaiverHomeCountdown,
} from '.'

/**
 * Months count from 0, so this is 5 March 2026, at midnight UTC.
 */
const NOW = Date.UTC(2026, 2, 5)
const HOUR = 3_600_000
const DAY = 24 * HOUR

/**
 * A valid full waiver with an hour left. The given fields come last and replace the defaults, so
 * each case names only what differs.
 */
const raw = (fields: object = {}) => ({
  waiverType: 'FULL',
  waiverEnable: true,
  originalOutstandingAmount: 5000,
  currentOutstandingAmount: 0,
  waiverAmount: 5000,
  validUntil: NOW + HOUR,
  ...fields,
})
/**
 * Wrapped in act so that state set by the timers is rendered before the next assertion.
 */
const pass = (time: number) => act(() => void vi.advanceTimersByTime(time))

beforeEach(() => void vi.useFakeTimers({ now: NOW }))
afterEach(() => void vi.useRealTimers())

// The end in seconds is below 1e12 and gets multiplied by 1000, which gives NOW again. A badge
// text that is a number becomes empty and does not reject the record.
test('figures may come as texts, and the end in seconds', () => {
  const waiver = parseWaiverInfo(raw({ waiverAmount: ' 12.5 ', validUntil: String(NOW / 1000), badgeText: 7 }))
  expect(waiver).toMatchObject({ waiverAmount: 12.5, validUntil: NOW, badgeText: '' })
})

test.each([
  { waiverType: 'full' },
  { waiverEnable: 'true' },
  { currentOutstandingAmount: -1 },
  { currentOutstandingAmount: ' ' },
  { currentOutstandingAmount: null },
  { validUntil: 0 },
  { validUntil: '12 days' },
])('a record with %o is no waiver', fields => {
  expect(parseWaiverInfo(raw(fields))).toBeUndefined()
})

test.each([
  [500, undefined, 'Ends in 00:00:00'],
  [DAY, undefined, 'Ends in 24:00:00'],
  [DAY + 1000, 'Ends in 1 day', 'Ends in 1 day 00:00:01'],
  [DAY + HOUR, 'Ends in 1 day 1 hour', 'Ends in 1 day 01:00:00'],
  [2 * DAY + 5 * HOUR + 61_000, 'Ends in 2 days 5 hours', 'Ends in 2 days 05:01:01'],
])('%d ms before the end', (left, home, elsewhere) => {
  const parts = getWaiverCountdownParts(NOW + left)
  expect(parts && [getWaiverHomeCountdownText(parts), getWaiverNonHomeCountdownText(parts)]).toEqual([home, elsewhere])
})

test.each([
  [
    { accountType: '9', loanNo: ' L1 ', billId: 4 },
    { accountType: 9, loanNo: 'L1' },
  ],
  [{ accountType: 7, loanNo: ' ', billId: 4 }, { accountType: 7 }],
  [
    { accountType: 6, loanNo: 'L1', billId: '4' },
    { accountType: 6, billId: 4 },
  ],
  [{ accountType: 6, billId: '0' }, { accountType: 6 }],
])('a full waiver names the loan %o', (loan, params) => {
  expect(buildTriggerFullExemptionParams(loan)).toEqual(params)
})

// 30 days are 2,592,000,000 ms, above the timer limit of 2,147,483,647. The hook's first timer
// therefore wakes it after almost 25 days, with the waiver still active, and a second one covers
// the rest.
test('a waiver ends on time, also beyond the reach of one timer', () => {
  const record = { waiverInfo: raw({ validUntil: NOW + 30 * DAY }) }
  const { result } = renderHook(() => useWaiverInfo(record))
  pass(30 * DAY - 1000)
  expect(result.current.isActive).toBe(true)
  pass(1000)
  expect(result.current).toEqual({ waiverInfo: undefined, isActive: false, isExpired: true })
})

test('a waiver that ended while the timers stood still ends when the app comes back', async () => {
  const { result } = renderHook(() => useWaiverInfo({ waiverInfo: raw() }))
  // Moves the clock without running any timer, so only the return of the app can make the hook
  // look again.
  vi.setSystemTime(NOW + HOUR)
  await host.show('another app')
  await host.show('this app')
  expect(result.current.isExpired).toBe(true)
})

// The second record ends in the future but is switched off. The hook reports it as expired too,
// since isExpired covers any readable offer that is not active.
test.each([{ validUntil: NOW + HOUR }, { validUntil: NOW + DAY, waiverEnable: false }])(
  'a waiver that arrives two hours later with %o is not offered',
  fields => {
    const { result, rerender } = renderHook(record => useWaiverInfo(record), { initialProps: {} })
    expect(result.current.isExpired).toBe(false)
    pass(2 * HOUR)
    rerender({ waiverInfo: raw(fields) })
    expect(result.current).toEqual({ waiverInfo: undefined, isActive: false, isExpired: true })
  },
)

test('the countdown is drawn anew only when it reads otherwise', () => {
  const onRender = vi.fn()
  renderInKit(
    <Profiler id="clock" onRender={onRender}>
      <WaiverHomeCountdown validUntil={NOW + DAY + 10_000} />
    </Profiler>,
  )
  // Forgets the first render, so that only redraws caused by the countdown count.
  onRender.mockClear()
  // Leaves a day and one second, which still reads as one day.
  pass(9000)
  expect(screen.getByRole('timer').textContent).toBe('Ends in 1 day')
  expect(onRender).not.toHaveBeenCalled()
  // Leaves 86,399 seconds, so the clock has replaced the text. Label and boxes are separate
  // elements, hence no space in the joined text.
  pass(2000)
  expect(screen.getByRole('timer').textContent).toBe('Ends in23:59:59')
  pass(DAY)
  expect(screen.queryByRole('timer')).toBeNull()
})
