/*
 * Plays the purchase of airtime from the simulated home data to the checkout, with the
 * interruptions that may come between. `pay` presses the button twice, so the tests that count
 * orders also show that an impatient user is charged once. A replaced reply for `ORDER` decides
 * how the backend takes the order. Tests that pass through a question or a page on top wait for it
 * to come or go before the next step, as the button is out of reach until then.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { wait } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'

// Some tests move the clock with `setSystemTime`; left as it is, the next test would start 15
// minutes ahead. `void` keeps the hook from returning a value.
afterEach(() => void vi.useRealTimers())

const ORDER = '/api/airtime/gather/page/gatherPageCreateOrder'
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
const pay = async () => {
  // The pattern fits the button with an amount and without one, so a test need not know the price.
  const button = await screen.findByRole('button', { name: /^Pay/ })
  fireEvent.click(button)
  fireEvent.click(button)
}

test.each(['android', 'ios'] as const)('a number of the last recharges is topped up, on %s', async platform => {
  await openPage('AirtimeQuickRecharge', {}, { platform })
  await screen.findByText('₦500.00 Airtime')
  await press('081 2330 9956')
  await screen.findByRole('button', { name: 'Operator: Palmnet' })
  // The reply deliberately differs from the request: 49_000 instead of 50_000, and another
  // `transType`. The checkout has to take both from the reply, as the last check shows.
  server.use(post(ORDER, () => ok({ orderNo: 'A1', amount: 49_000, transType: '0x' })))
  await pay()
  await waitFor(() => expect(host.showing).toBeTruthy())
  // Pressed again while the checkout is up; the list of orders below must still have one entry.
  await pay()
  await host.answer('paid')
  expect(requests(ORDER)).toEqual([
    {
      billerId: 'PLM',
      network: 'PALMNET',
      icon: expect.stringContaining('palmnet'),
      transType: '04',
      phone: '08123309956',
      amount: 50_000,
      couponCode: 'QR-SAVE',
      verifyNetwork: true,
      sourceCategoryId: 'BillerCombo',
    },
  ])
  expect(host.commandsSent('new_cashier/open')).toMatchObject([
    { orderNo: 'A1', orderAmount: 49_000, transType: '0x', subTransType: '04_03', showCashierPreview: false },
  ])
})

test('the last recharges may stand in a record', async () => {
  server.use(get('/api/airtime/recharge/records/latest/v2', () => ok({ records: [{ phone: '08123309956' }] })))
  await openPage('AirtimeQuickRecharge')
  await screen.findByRole('button', { name: '081 2330 9956' })
})

test('an amount that the button has not named opens the checkout in the same way', async () => {
  await openPage('AirtimeQuickRecharge')
  await screen.findByRole('button', { name: 'Pay ₦490.00' })
  // The button promised ₦490.00, but the order comes back at ₦500.00. The checkout gets no preview
  // in this case either.
  server.use(post(ORDER, () => ok({ orderNo: 'A1', amount: 50_000, transType: '04' })))
  await pay()
  await waitFor(() => expect(host.commandsSent('new_cashier/open')).toMatchObject([{ showCashierPreview: false }]))
})

test('a discount serves once: who has paid sees the full price, and may leave unasked', async () => {
  await openPage('AirtimeQuickRecharge')
  await press('Pay ₦490.00')
  await host.answer('paid')
  await host.leave()
  // The discount of ₦10.00 is gone after the payment. With no offer running, the way back needs no
  // question.
  await screen.findByRole('button', { name: 'Pay ₦500.00' })
  await press('Back')
  expect(host.showsLayer).toBe(false)
})

test('a contact that cannot be recharged leaves no number behind', async () => {
  await openPage('AirtimeQuickRecharge')
  await screen.findByDisplayValue('080 3164 7725')
  await press('Contacts')
  await host.answer('Zainab in London')
  await waitFor(() => expect(host.toasts).toEqual([expect.stringContaining('no valid mobile number')]))
  await waitFor(() => expect(requests('/api/airtime/gather/page/getGatherPageHomeInfo')).toHaveLength(2))
  // Leaves the second read time to arrive. It must not fill in the last recharged number again:
  // the page keeps an erased number as '', which is not the same as one never set.
  await act(() => wait(50))
  expect((screen.getByLabelText('Enter Mobile Number') as HTMLInputElement).value).toBe('')
})

test('a question waits until its page is in front again', async () => {
  const { answer, reply } = later(fail('CFRONT_800101', 'Another network'))
  server.use(post(ORDER, reply))
  await openPage('AirtimeQuickRecharge')
  await press('Pay ₦490.00')
  await waitFor(() => expect(reply).toHaveBeenCalledOnce())
  // Another page now covers this one, so the refusal that follows finds its page out of sight.
  await openPage('BillHistory')
  answer()
  await act(() => wait(50))
  expect(screen.queryByText('Another network')).toBeNull()
  await host.back()
  await screen.findByText('Another network')
})

test('a confirmed number goes without the check once; the next payment checks again', async () => {
  await openPage('AirtimeQuickRecharge')
  await screen.findByText('₦500.00 Airtime')
  server.use(post(ORDER, () => fail('CFRONT_800101', 'Another network')))
  await pay()
  await screen.findByText('Another network')
  await press('Continue')
  // The confirmed order is refused with the same code, but now as a toast: asking the same
  // question again would lead the user in a circle.
  await waitFor(() => expect(host.toasts).toEqual(['Another network']))
  await waitFor(() => expect(screen.queryByText('Confirm Mobile Information')).toBeNull())
  await pay()
  await screen.findByText('Confirm Mobile Information')
  await press('Close')
  expect(requests(ORDER).map(order => (order as { verifyNetwork: boolean }).verifyNetwork)).toEqual([true, false, true])
  expect(host.events.map(({ name }) => name).filter(name => /PopUp/.test(name))).toEqual([
    'AirtimeQuickRecharge_PhonePopUp_Continue',
    'AirtimeQuickRecharge_PhonePopUp_Close',
  ])
})

test('a discount that ends without a network is neither shown nor ordered', async () => {
  await openPage('AirtimeQuickRecharge')
  await screen.findByText('-₦10.00')
  await host.show('another app')
  // The offer ends while the app is out of sight and offline. No reload can replace it, so the
  // page has to drop the discount by itself and order without a coupon.
  vi.setSystemTime(Date.now() + 900_000)
  network.mode = 'offline'
  await host.show('this app')
  await waitFor(() => expect(screen.queryByText('Discount Amount')).toBeNull())
  network.mode = 'normal'
  await pay()
  await waitFor(() => expect(requests(ORDER)).toMatchObject([{ couponCode: '' }]))
})

test('who leaves the offer can go on to all airtime products', async () => {
  await openPage('AirtimeQuickRecharge')
  await screen.findByText('Special offer ends in')
  await press('Back')
  await press('Other Products')
  // The path for Android; iOS has one of its own.
  await waitFor(() => expect(host.pages).toMatchObject([{ path: '/airtime/top_up_airtime' }]))
})

test('who had to sign in again can pay then', async () => {
  await openPage('AirtimeQuickRecharge', {}, { platform: 'ios' })
  await screen.findByText('₦500.00 Airtime')
  server.use(post(ORDER, () => fail('CFRONT_000002')))
  await pay()
  // Stands for the sign-in that the refusal brings up. The order is not repeated by itself: the
  // user presses again.
  await host.answer()
  server.resetHandlers()
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  await pay()
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
})

test('nothing is ordered while the amount is not known', async () => {
  // The item has no amount, so the button reads just 'Pay' and is disabled, and two presses order
  // nothing.
  server.use(
    get('/api/airtime/gather/page/getGatherPageHomeInfo', () =>
      ok({ billerList: [{ billerId: 'PLM' }], gatherPageItem: {} }),
    ),
  )
  await openPage('AirtimeQuickRecharge')
  await pay()
  expect((await screen.findByRole('button', { name: 'Pay' })).getAttribute('aria-disabled')).toBe('true')
  expect(requests(ORDER)).toEqual([])
})
