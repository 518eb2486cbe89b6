/*
 * Opens pages of several features without a network, then restores it and presses "Retry", to
 * check that a failed load shows only the failure and can be repeated.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { network, openPage } from '../../simulator/testing'

test.each([
  ['CommonDetail', /^Successful$/],
  ['TransactionReceiptPage', /^Successful$/],
  ['TransferSafeguardRefundPage', /₦/],
  ['MonthlyOverviewPage', /^Salary/],
  ['RechargeToCashTariffPlanPage', /Wavecord Share/],
  ['KovaSafeFeedback', /KS240618002/],
])('without a network %s says so, shows nothing that was not read, and loads on "Retry"', async (page, content) => {
  await openPage(page, {}, { example: 'default', backend: 'offline' })
  await screen.findByText('Loading Failed')
  // Exactly one: parts of a page that fail separately must not each offer their own.
  await expect.poll(() => screen.getAllByText('Retry')).toHaveLength(1)
  expect(screen.queryByText(/₦|No Data|Share|error/)).toBeNull()

  network.mode = 'normal'
  fireEvent.click(screen.getByText('Retry'))
  await screen.findAllByText(content)
  expect(screen.queryByText('Retry')).toBeNull()
})
