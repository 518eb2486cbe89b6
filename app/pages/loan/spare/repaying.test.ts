/*
 * Covers the choice of repayment page, the checkout address and the day with its ordinal.
 */
import type { Navigation } from 'app/bridge'
import { expect, test, vi } from 'vitest'
import { host } from '../../../../simulator/testing'
import { callCommonH5Cashier, getDateWithFullMonth, onRepayNow } from './repaying'

// Pages open through the navigator or through the host. Both records are joined, so a single
// expected entry also rules out a second opening by the other way.
test.each([
  [{ veltoBillOutstandingAmount: 1, installmentLoanBillOutstandingAmount: 1 }, 'LoanRepayMix'],
  [{ veltoBillOutstandingAmount: 1 }, '/credit_score/ya_repay_activity'],
  [{ veltoCashBillOutstandingAmount: 1 }, 'LoanRepayHome'],
])('%j is repaid on %s', (bills, page) => {
  const navigate = vi.fn()
  onRepayNow({ navigate } as unknown as Navigation, bills)
  expect([...navigate.mock.calls.map(([name]) => name), ...host.pages.map(({ path }) => path)]).toEqual([page])
})

test('the web checkout of the card credit', () => {
  callCommonH5Cashier({ orderNo: 'A1', orderAmount: 5000 })
  // The closing quote shows that the address ends at `orderType`, without a callback.
  expect(JSON.stringify(host.pages)).toContain(
    '/single-page/checkout?orderAmount=5000&orderNo=A1&showDetails=true&transType=g7&orderType=33"',
  )
})

test('a day with the full name of its month', () => {
  // Month 7 is August, as months count from zero.
  expect([new Date(2025, 7, 22), 'never'].map(getDateWithFullMonth)).toEqual(['August 22nd', ''])
})
