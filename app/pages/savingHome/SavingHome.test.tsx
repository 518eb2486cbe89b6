/*
 * Opens the savings home against a simulated backend, and checks what its cards show, where a tap
 * leads and how the page recovers from a failed load.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ok, post } from '../../../simulator/backend/reply'
import { host, network, openPage, server } from '../../../simulator/testing'

test('a card shows its balance or "Save Now", and opens the link for this platform', async () => {
  const links = { iosJumpUrl: 'ios/page', androidJumpUrl: '/android/page' }
  server.use(
    post('/api/finance-bff-product/v1/savingPage/listModule', () =>
      ok([
        { moduleType: 5, productList: [{ title: 'Unknown' }] },
        { moduleType: 2, products: [{ title: 'Spend & Save', amount: 1, ...links }, { amount: 0 }] },
      ]),
    ),
  )
  // Type 5 is unknown to the page, so its product must stay hidden. The other module names its
  // list `products` instead of `productList`, and is expected to show all the same.
  await openPage('SavingHome')
  fireEvent.click(await screen.findByText('₦0.01'))
  expect(screen.getByText('Save Now')).toBeTruthy()
  expect(screen.queryByText('Unknown')).toBeNull()
  expect(JSON.stringify(host.pages)).toContain('/android/page')
  // The event name is the title without its spaces: "Spend & Save" gives "Spend&Save".
  expect(JSON.stringify(host.events)).toContain('SavingsPage_Spend&Save_Click')
})

test('a failed first load can be tried again', async () => {
  await openPage('SavingHome', {}, { backend: 'offline' })
  const retry = await screen.findByText('Retry')
  network.mode = 'normal'
  fireEvent.click(retry)
  await screen.findByText('Lockora')
  await screen.findByText('Tillora')
})
