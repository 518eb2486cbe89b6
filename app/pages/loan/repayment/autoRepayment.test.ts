/*
 * Checks the hook's merged card list, account flags and reminder switch against a simulated reply.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { server } from '../../../../simulator/testing'
import { useAutomaticallyRepayment } from './autoRepayment'

test('a card counts once, and the reminder is switched', async () => {
  // Deduplication keeps the first entry, which lacks an `accountId`. The flags read the full list,
  // so the second entry still counts.
  const creditCardList = [
    { cardNo: 'A', accountType: 6 },
    { cardNo: 'A', accountType: 7, accountId: '1' },
  ]
  server.use(post('/api/velto-service/autoDebit/queryDeduceDate', () => ok({ creditCardList })))
  const { result } = renderHook(() => useAutomaticallyRepayment())
  // Switching earlier would start from the unknown status.
  await waitFor(() => expect(result.current.loading).toBe(false))
  await act(() => result.current.updateCalendarStatus())
  expect(result.current).toMatchObject({ hasVeltoAccount: false, hasCashLoanAccount: true, calendarStatus: 1 })
  expect(result.current.deduce.creditCardList).toHaveLength(1)
})
