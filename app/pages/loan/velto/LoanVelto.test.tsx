import { fireEvent, screen, waitFor } from '@testing-library/react'
import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { host, openPage, requests } from '../../../../simulator/testing'
import { getVeltoQBCardPopupWeekKey } from './useVeltoHome'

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
  fireEvent.click(button)
  await host.answer()
  expect(host.commandsSent(command)).toMatchObject([
    { loanProduct: 'KOVALO_CARD', channelEnum: 'KOVALO_CARD_OPEN_VELTO' },
  ])
  await waitFor(() => expect(screen.queryByText(/on your card/)).toBeNull())
})

test('the offer comes by itself once a week', async () => {
  await openPage('LoanVelto')
  await screen.findByText('Upgrade Now')
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  await host.show('another app')
  await host.show('this app')
  await expect.poll(() => requests('/api/cfront/yacard/queryFinancePage')).toHaveLength(2)
  await waitFor(() => expect(screen.queryByText('Upgrade Now')).toBeNull())
  fireEvent.click(screen.getByText(/on your card/))
  expect(await screen.findByText('Upgrade Now')).toBeTruthy()
})
