/*
 * Tests the Velto home against a simulated host and backend. They cover the key of the week, the
 * upgrade on both platforms, limits missing from a reply, and the offer that opens by itself.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { APPLY_STATUS } from 'app/constants'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../simulator/testing'
import { getVeltoQBCardPopupWeekKey } from './useVeltoHome'

// ISO weeks belong to the year of their Thursday. 3 January 2027 is a Sunday whose Thursday is 31
// December 2026, hence W53 of 2026; the next day starts W01.
test.each([
  ['2027-01-03', '2026-W53'],
  ['2027-01-04', '2027-W01'],
])('%s lies in week %s', (day, key) => expect(getVeltoQBCardPopupWeekKey(dayjs(day))).toBe(key))

test.each([
  ['android', 'credit/open'],
  ['ios', 'notify/send'],
] as const)('on %s the offer opens the card credit once, and is gone after it', async (platform, command) => {
  await openPage('LoanVelto', {}, { platform })
  const button = await screen.findByRole('button', { name: 'Upgrade Now' })
  fireEvent.click(button)
  // The second press comes while the first is still running. The expected array has one entry, so
  // a second command would fail the test.
  fireEvent.click(button)
  await host.answer()
  expect(host.commandsSent(command)).toMatchObject([
    { loanProduct: 'KOVALO_CARD', channelEnum: 'KOVALO_CARD_OPEN_VELTO' },
  ])
  await waitFor(() => expect(screen.queryByText(/on your card/)).toBeNull())
})

test('limits that the reply does not name are no zeros', async () => {
  server.use(
    post('/api/cfront/yacard/queryFinancePage', () => ok({ yaCardAccount: { applyStatus: APPLY_STATUS.ACTIVE } })),
  )
  await openPage('LoanVelto')
  expect(await screen.findByText('Total Limit --')).toBeTruthy()
  expect(screen.queryByText(/₦0/)).toBeNull()
})

test('the offer comes by itself once a week', async () => {
  await openPage('LoanVelto')
  await screen.findByText('Upgrade Now')
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  await host.show('another app')
  await host.show('this app')
  // Waits for the second load; without it, the missing offer below would prove nothing.
  await expect.poll(() => requests('/api/cfront/yacard/queryFinancePage')).toHaveLength(2)
  await waitFor(() => expect(screen.queryByText('Upgrade Now')).toBeNull())
  // The weekly limit holds only for opening by itself: a press still opens the offer.
  fireEvent.click(screen.getByText(/on your card/))
  expect(await screen.findByText('Upgrade Now')).toBeTruthy()
})
