/*
 * Runs a payment or a ride through the screens and the simulated host, then checks that it turns
 * up in the transaction history with the right amount. The transfer is also looked up in the
 * monthly overview.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { zubi } from '../../../simulator/backend/vozurir'
import { enterContainer, host, openPage } from '../../../simulator/testing'

/**
 * The last click time is reset right before the click, after the wait for the text. Presses that
 * follow each other faster than a user's would otherwise be dropped as double taps.
 */
async function press(text: string | RegExp) {
  const found = await screen.findByText(text)
  resetLastTime()
  fireEvent.click(found)
}

/**
 * Answers the host with the title of an entry, enters the container and waits until that title is
 * on the page. The caller can then check the amount at once.
 */
async function openFromHistory(title: string) {
  await host.answer(title)
  await enterContainer()
  await screen.findByText(title)
}

test.each(['android', 'ios'] as const)('a transfer shows in the history and in its month on %s', async platform => {
  await openPage('RemitHome', {}, { platform })
  await screen.findByText(/Exchange rate/)
  fireEvent.change(screen.getByLabelText('You pay'), { target: { value: '50000' } })
  await press('Add Recipient')
  await screen.findByText('Name: Ama Serwaa Mensah')
  await press('Continue')
  await press('Pay ₦50,000.00')
  await host.answer('paid')
  await press('Complete')
  const history = await screen.findByLabelText('Transaction history')
  resetLastTime()
  fireEvent.click(history)
  await openFromHistory('Transfer to Ama Serwaa Mensah')
  expect(screen.getByText('-₦50,000.00')).toBeTruthy()

  // Unmounts the first page, so that its texts cannot satisfy the queries below. The transfer made
  // above has to outlive this, as the overview is expected to list it.
  cleanup()
  await openPage('MonthlyOverviewPage', {}, { platform })
  await screen.findByText('Breakdown')
  fireEvent.click(screen.getAllByText('Expenses').at(-1) as HTMLElement)
  await screen.findByText('Market and food')
  await press('Transfers')
  await screen.findByText('Transfer to Ama Serwaa Mensah')
})

test('a ride shows in the history with what was paid for it', async () => {
  // Has to come before the page opens, so that the ride is already there when the page asks for
  // it.
  zubi.rides.push('discount')
  await openPage('VozuRirHome')
  await press('Complete')
  await press('Transaction History')
  await openFromHistory('Tricycle ride')
  expect(screen.getByText('-₦500.00')).toBeTruthy()
})
