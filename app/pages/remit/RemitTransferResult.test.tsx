/*
 * Opens the result page against a simulated back-end and counts its status queries. The table
 * covers payments that need no query, that settle and that never do; the last test closes the page
 * early.
 */
import { screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { fail, ok, post, type Reply } from '../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../simulator/testing'

const QUERY = '/api/cashier/pay/queryPayRlt'
const pending = { transType: 'ct', payStatus: 3, orderNo: 'CT1', payId: 'PAY1' }

// Only these two functions are faked. The fake clock also moves along with real time.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true }))
afterEach(() => void vi.useRealTimers())

/** Lets the seconds pass until it is so. */
const inTime = (isSo: () => void) =>
  vi.waitFor(
    async () => {
      // Each attempt moves the clock by a second, so waits of several seconds pass quickly.
      await vi.advanceTimersByTimeAsync(1000)
      isSo()
    },
    { interval: 10, timeout: 10_000 },
  )

test.each<{ case: string; payResult: object; reply?: Reply; queries: number; shows: string }>([
  { case: 'paid', payResult: { ...pending, payStatus: 1 }, queries: 0, shows: 'Successful' },
  { case: 'nothing to ask about', payResult: { ...pending, payId: '' }, queries: 0, shows: 'Pending' },
  { case: 'never settled', payResult: pending, reply: ok({ payStatus: 3 }), queries: 5, shows: 'Pending' },
  { case: 'refused queries', payResult: pending, reply: fail('500', 'Busy'), queries: 5, shows: 'Pending' },
  { case: 'settled', payResult: pending, reply: ok({ status: 'FAIL', failReason: 'Late' }), queries: 1, shows: 'Late' },
  { case: 'signed out', payResult: pending, reply: fail('CFRONT_000002'), queries: 1, shows: 'Pending' },
])('$case: asks $queries times and shows "$shows"', async ({ payResult, reply = ok(), queries, shows }) => {
  server.use(post(QUERY, () => reply))
  await openPage('RemitTransferResult', { payResult })
  await inTime(() => expect(requests(QUERY)).toHaveLength(queries))
  await inTime(() => expect(screen.getByText(shows)).toBeTruthy())
  // Ten more seconds show that the queries have really stopped: "never settled" stays at 5.
  await vi.advanceTimersByTimeAsync(10_000)
  expect(requests(QUERY)).toHaveLength(queries)
  // Refused queries must stay silent as well.
  expect(host.toasts).toEqual([])
})

test('a page that has closed asks no more', async () => {
  const { unmount } = await openPage('RemitTransferResult', { payResult: pending })
  // The list must be empty at the end, so the first query may not come within these two seconds
  // either.
  await vi.advanceTimersByTimeAsync(2000)
  unmount()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(requests(QUERY)).toEqual([])
})
