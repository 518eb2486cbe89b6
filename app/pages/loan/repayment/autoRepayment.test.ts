import { act, renderHook, waitFor } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { expect, test, vi } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, server } from '../../../../simulator/testing'
import { onRepayNow, useAutomaticallyRepayment } from './autoRepayment'

test('a card counts once, and the reminder is switched', async () => {
  const creditCardList = [
    { cardNo: 'A', accountType: 6 },
    { cardNo: 'A', accountType: 7, accountId: '1' },
  ]
  server.use(post('/api/velto-service/autoDebit/queryDeduceDate', () => ok({ creditCardList })))
  const { result } = renderHook(() => useAutomaticallyRepayment())
  await waitFor(() => expect(result.current.loading).toBe(false))
  await act(() => result.current.updateCalendarStatus())
  expect(result.current).toMatchObject({ hasVeltoAccount: false, hasCashLoanAccount: true, calendarStatus: 1 })
  expect(result.current.deduce.creditCardList).toHaveLength(1)
})

test.each([
  [{ veltoBillOutstandingAmount: 1, installmentLoanBillOutstandingAmount: 1 }, 'LoanRepayMix'],
  [{ veltoBillOutstandingAmount: 1 }, '/credit_score/ya_repay_activity'],
  [{ veltoCashBillOutstandingAmount: 1 }, 'LoanRepayHome'],
])('%j is repaid on %s', (bills, page) => {
  const navigate = vi.fn()
  onRepayNow({ navigate } as unknown as Navigation, bills)
  expect([...navigate.mock.calls.map(([name]) => name), ...host.pages.map(({ path }) => path)]).toEqual([page])
})
