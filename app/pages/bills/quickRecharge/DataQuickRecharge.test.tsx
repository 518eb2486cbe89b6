/*
 * Plays the purchase of a data bundle, where number, operator and package depend on each other and
 * are loaded at different times. Many tests hold a reply back with `later` and let it go after the
 * user has moved on, to show that a late answer changes neither the page nor the order. Others let
 * the offer run out, by the clock, by the countdown or by a reply without one. `requests(ORDER)`
 * is the final proof, since it shows what would have been charged.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { wait } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { quickRecharge } from '../../../../simulator/backend/quickRecharge'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'

// Undoes both a moved clock and faked intervals, even if the test failed halfway.
afterEach(() => void vi.useRealTimers())

const API = '/api/scene-data-product/gather/page'
const ORDER = `${API}/gatherPageCreateOrder` as const
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
/** An impatient user, as soon as nothing covers the button. */
const pay = async () => {
  const button = await screen.findByRole('button', { name: /^Pay/ })
  // A loader covers the button while offers load, and a press would then be lost. Tests about a
  // press during loading use `press` instead.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  fireEvent.click(button)
  fireEvent.click(button)
}
/**
 * Opens the list through the button of the current operator, whichever that is, and picks from it.
 * The packages of the new operator may still be loading afterwards.
 */
const choose = async (operator: string) => {
  await press(/^Operator/)
  await press(operator)
}
/**
 * Replaces the whole text of the field at once, as a paste would, not digit by digit.
 */
const enter = (text: string) =>
  fireEvent.change(screen.getByLabelText('Enter Mobile Number'), { target: { value: text } })
/**
 * Keeps the page's own events, in the order they were sent, and leaves out what else the host was
 * told.
 */
const logged = () => host.events.map(({ name }) => name).filter(name => /^DataQuick/.test(name))
const open = async () => {
  await openPage('DataQuickRecharge')
  await screen.findByText('1.5GB - 30 Days')
}

test('a friend from the contacts gets a bundle of their own network, however often pay is pressed', async () => {
  await open()
  const contacts = screen.getByRole('button', { name: 'Contacts' })
  fireEvent.click(contacts)
  // The second press must not open the contacts again: once the first is answered, the host shows
  // nothing.
  fireEvent.click(contacts)
  await host.answer('Emeka Nwosu')
  expect(host.showing).toBeUndefined()
  expect(await screen.findByDisplayValue('081 2330 9956')).toBeTruthy()
  await screen.findByText('2GB - 30 Days')
  expect(screen.getByRole('button', { name: 'Operator: Palmnet' })).toBeTruthy()

  await press(/^Recharge Package/)
  fireEvent.click(await screen.findByRole('radio', { name: '4.5GB - 30 Days' }))
  await press('Confirm')
  // ₦2,000.00 less the discount is ₦1,925.00. The order carries the full 200_000 with the coupon
  // code, the checkout the reduced 192_500.
  expect(await screen.findByRole('button', { name: 'Pay ₦1,925.00' })).toBeTruthy()
  await pay()
  await waitFor(() => expect(host.showing).toBeTruthy())
  // Pressed while the checkout is showing, which must not add to the list of orders.
  fireEvent.click(screen.getByRole('button', { name: /^Pay/ }))
  expect(requests(ORDER)).toEqual([
    {
      billerId: 'PLM',
      billerName: 'Palmnet',
      icon: expect.stringContaining('palmnet'),
      customerId: '08123309956',
      paymentItemId: 'PLM102',
      paymentItemName: '4.5GB - 30 Days',
      businessAmount: 200_000,
      couponCode: 'QR-SAVE',
      verifyNetwork: true,
      businessType: 5,
      categoryID: '6',
      isBlackBox: true,
      blackBox: expect.anything(),
      sourceCategoryId: 'BillerCombo',
    },
  ])
  expect(host.commandsSent('new_cashier/open')).toEqual([
    {
      orderNo: 'QR26061800100',
      transType: '34',
      orderAmount: 192_500,
      orderType: '999',
      calculationExtInfo: 'QR26061800100',
      subTransType: '34_07',
      showCashierPreview: false,
      jsonExtras: '[]',
      payeeAccountType: '',
      displayOrderAmount: '',
      stableAmountTitle: '',
    },
  ])
})

/**
 * Whether each order asked for the check of the network, oldest first.
 */
const checked = () => requests(ORDER).map(order => (order as { verifyNetwork: boolean }).verifyNetwork)

test('a number of another network is asked about, until the user is sure', async () => {
  await open()
  await choose('Palmnet')
  await screen.findByText('2GB - 30 Days')
  await pay()
  await screen.findByText(/seems to be a Wavecord number/)
  await press('Change')
  await waitFor(() => expect(screen.queryByText('Confirm Mobile Information')).toBeNull())
  await pay()
  await press('Continue')
  await host.answer('paid')
  await host.leave()
  // The offer is read again on the return.
  await waitFor(() => expect(requests(`${API}/getGatherPageByBiller`)).toHaveLength(2))
  await pay()
  await host.leave()
  // In turn: the first payment, whose question ended in 'Change'; the second one; its repetition
  // after 'Continue'; and the payment after the return, which goes without a check because the
  // number was confirmed.
  expect(checked()).toEqual([true, true, false, false])
  expect(logged()).toEqual(['Change', 'Continue'].map(choice => `DataQuickRecharge_PhonePopUp_${choice}`))
})

test('to be sure of one number is not to be sure of the next', async () => {
  await open()
  // The reply depends on the order: with the check it raises the question, without it the order is
  // refused. That way the confirmed order leaves the page open for another number.
  server.use(post(ORDER, ({ body }) => fail(body.verifyNetwork ? 'CFRONT_800101' : 'BILL_0003', 'Hm')))
  await pay()
  await press('Continue')
  await waitFor(() => expect(host.toasts).toEqual(['Hm']))
  // Differs from the confirmed number in its last digit alone, which is enough for the check to
  // come back.
  enter('0803 164 7726')
  await pay()
  await screen.findByText('Confirm Mobile Information')
  expect(checked()).toEqual([true, false, true])
})

/**
 * Returns a function that ends the offer. Until it is called, the countdown does not run, however slow the machine is.
 */
async function chooseDuringOffer() {
  // Only intervals are faked, so the countdown stands still while timeouts and promises go on as
  // usual.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  await open()
  await press(/^Recharge Package/)
  fireEvent.click(await screen.findByRole('radio', { name: '500MB - 1 Day' }))
  return () => {
    // The simulated backend has to see the offer as over too, or the reload at the end of the
    // countdown would bring it back. Only then may the 15 minutes pass on the page.
    quickRecharge.openedAt -= 900_000
    act(() => void vi.advanceTimersByTime(900_000))
    vi.useRealTimers()
  }
}

test.each(['normal', 'offline'] as const)('when the offer runs out, its discount is gone; network: %s', async mode => {
  const runOut = await chooseDuringOffer()
  network.mode = mode
  expect(screen.getByText('-₦100.00')).toBeTruthy()
  runOut()
  await waitFor(() => expect(screen.queryByText('Special offer ends in')).toBeNull())
  await waitFor(() => expect(screen.queryByText('Discount Amount')).toBeNull())
  network.mode = 'normal'
  await pay()
  // The chosen package costs ₦200.00 in full, ₦100.00 more than during the offer. The empty coupon
  // code below shows that the backend was not asked for the discount either.
  await waitFor(() => expect(host.showing).toMatchObject({ order: { amount: 20_000 } }))
  expect(requests(ORDER)).toMatchObject([{ couponCode: '' }])
})

test('a chosen package that ends with the offer is not replaced by another one, nor when the next offer ends', async () => {
  const runOut = await chooseDuringOffer()
  const reads = `${API}/getGatherPageByBiller` as const
  const rest = [{ itemId: 'X', itemName: '75GB - 30 Days', businessAmount: 1_800_000 }]
  const next = { remainSeconds: 1, gatherPageItemRight: { itemList: rest, discountItem: '-₦1.00' } }
  // The first read brings an offer of one second, the next one the same package without an offer.
  // The package chosen before is in neither of them.
  server.use(get(reads, () => ok(requests(reads).length > 1 ? { gatherPageItemRight: { itemList: rest } } : next)))
  runOut()
  await screen.findByText('-₦1.00')
  // The new offer of one second runs out in real time, hence the longer timeout.
  await expect.poll(() => requests(reads), { timeout: 3000 }).toHaveLength(2)
  await waitFor(() => expect(screen.queryByText('-₦1.00')).toBeNull())
  // Gives a wrong replacement time to appear. The user chose 500MB, and paying for 75GB unasked
  // would be worse than having to choose again.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)))
  expect(screen.getByText('Choose Offer')).toBeTruthy()
  await pay()
  expect(requests(ORDER)).toEqual([])
})

test('an offer that is over before it is drawn ends too', async () => {
  const home = `${API}/getGatherPageHomeInfo` as const
  // The offer lasts one millisecond, so it is over by the first drawing. The page must notice that
  // by itself, without waiting for a countdown that passes zero.
  const offer = { remainSeconds: 0.001, gatherPageItemRight: { discountItem: '-₦1.00' } }
  server.use(get(home, () => ok(requests(home).length > 1 ? {} : offer)))
  await openPage('DataQuickRecharge')
  await screen.findByText('-₦1.00')
  await waitFor(() => expect(screen.queryByText('-₦1.00')).toBeNull(), { timeout: 3000 })
})

test('a reply without offers keeps those of the operator at their full price, but brings none for another one', async () => {
  await open()
  // The reply names the operator but has no packages. Those on the page stay, without their
  // discount, as nothing confirms it any longer.
  server.use(get(`${API}/getGatherPageByBiller`, () => ok({ operatorCode: 'WVC' })))
  await host.show('another app')
  // Coming back to the front makes the page read its offer again, which is how the reply above
  // gets in.
  await host.show('this app')
  await screen.findByRole('button', { name: 'Pay ₦1,200.00' })
  expect(screen.queryByText('Discount Amount')).toBeNull()
  screen.getByText('1.5GB - 30 Days')
  await choose('Palmnet')
  // The packages that were kept belong to Wavecord. Showing them for Palmnet would sell a bundle
  // of the wrong network.
  await screen.findByText('Choose Offer')
})

test('the packages of an operator may stand in the reply itself', async () => {
  await open()
  const itemList = [{ itemId: 'PLM101', itemName: 'Plain', businessAmount: 50_000 }]
  // Here the list and the coupon stand directly in the reply, not in `gatherPageItemRight`; the
  // order below must still carry both.
  server.use(get(`${API}/getGatherPageByBiller`, () => ok({ itemList, couponCode: 'C1' })))
  await choose('Palmnet')
  await screen.findByText('Plain')
  await pay()
  await press('Continue')
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
  expect(requests(ORDER).at(-1)).toMatchObject({ billerId: 'PLM', paymentItemId: 'PLM101', couponCode: 'C1' })
})

test('while another operator loads, nothing is paid', async () => {
  await open()
  const { answer, reply } = later(ok({ gatherPageItemRight: { itemList: [{ itemId: 'P', itemName: 'Late' }] } }))
  server.use(get(`${API}/getGatherPageByBiller`, reply))
  await choose('Palmnet')
  await waitFor(() => expect(reply).toHaveBeenCalled())
  // A single press that does not wait for the loader, unlike `pay`, because the press during
  // loading is what is tested.
  await press(/^Pay/)
  answer()
  await screen.findByText('Late')
  expect(requests(ORDER)).toEqual([])
})

test('time in another app counts for the offer', async () => {
  await open()
  await host.show('another app')
  // The clock jumps by 15 minutes but no timer runs, so the end can only be found by comparing
  // with the time of day.
  vi.setSystemTime(Date.now() + 900_000)
  await host.show('this app')
  await waitFor(() => expect(screen.queryByText('Special offer ends in')).toBeNull())
})

test('who leaves a running offer is asked once', async () => {
  await open()
  await host.back()
  // Closes the question and keeps the page. The next way out is not questioned again, even though
  // the offer still runs.
  await press('Get it now')
  await waitFor(() => expect(screen.queryByText('Offer expires in')).toBeNull())
  expect(host.showsLayer).toBe(true)
  await press('Back')
  expect(host.showsLayer).toBe(false)
})

test('who has chosen another operator by then is not told that one has no packages, on a slow network neither', async () => {
  await open()
  await choose('Sahel Mobile')
  await screen.findByText('Choose Offer')
  const itemList = [{ itemId: 'P', itemName: 'Slow' }]
  server.use(
    get(`${API}/getGatherPageByBiller`, async () => {
      // Longer than the pause before the dialog, so the dialog about Sahel Mobile would come up
      // while Palmnet still loads, unless the new choice calls it off.
      await wait(1700)
      return ok({ gatherPageItemRight: { itemList } })
    }),
  )
  // Within the pause before the dialog, on a busy machine too: by role they are found slowly.
  fireEvent.click(screen.getByLabelText(/^Operator/))
  fireEvent.click(await screen.findByText('Palmnet'))
  await screen.findByText('Slow')
  expect(screen.queryByText('No Available Product')).toBeNull()
})

test('an operator without packages leads to all data offers', async () => {
  await open()
  await choose('Sahel Mobile')
  await screen.findByText('Choose Offer')
  await press(/^Recharge Package/)
  await pay()
  await screen.findByText('No Available Product')
  await press('Data Page')
  // The number goes along as bare digits, so it need not be typed again on the other page.
  await waitFor(() =>
    expect(host.pages).toEqual([{ path: '/quick_teller/buy_bundle_ng', params: { phone_number: '08031647725' } }]),
  )
  expect(requests(ORDER)).toEqual([])
  expect(logged()).toEqual(['DataQuickRecharge_ClickRechargePackage', 'DataQuickRecharge_BillerPopUp_DataPage'])
})

test('only the newest choice of an operator counts, and one that fails changes nothing', async () => {
  await open()
  const palmnet = later(ok({ gatherPageItemRight: { itemList: [{ itemId: 'P', itemName: 'Late' }] } }))
  const sahel = { gatherPageItemRight: { itemList: [{ itemId: 'S', itemName: 'Newest' }] } }
  server.use(
    get(`${API}/getGatherPageByBiller`, ({ query }) => {
      // One handler serves three operators: one fails, one answers at once, and Palmnet waits
      // until the test lets it go.
      if (query.billerId === 'LGN') return fail('BILL_0002', 'Not now')
      return query.billerId === 'SHL' ? ok(sahel) : palmnet.reply()
    }),
  )
  await choose('Palmnet')
  await choose('Sahel Mobile')
  await screen.findByText('Newest')
  // Palmnet was chosen first and is answered last. Its packages must not take the place of the
  // newer choice.
  palmnet.answer()
  await choose('Lagoon Mobile')
  await waitFor(() => expect(host.toasts).toEqual(['Not now']))
  expect(screen.getByText('Newest')).toBeTruthy()
  // The operator is still the one whose packages are shown: a failed choice must not leave the
  // name of one beside the bundles of another.
  expect(screen.getByRole('button', { name: 'Operator: Sahel Mobile' })).toBeTruthy()
})

test('who goes back while another operator loads pays the one that is shown', async () => {
  await open()
  const { answer, reply } = later(ok({}))
  server.use(get(`${API}/getGatherPageByBiller`, reply))
  await choose('Palmnet')
  await screen.findByRole('progressbar')
  // Gives up the choice of Palmnet and takes the loader away. The answer that comes afterwards has
  // to be ignored.
  await host.back()
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  answer()
  await pay()
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
  expect(requests(ORDER)).toMatchObject([{ billerId: 'WVC', paymentItemName: '1.5GB - 30 Days' }])
  screen.getByRole('button', { name: 'Operator: Wavecord' })
})

test('an operator that is found only after the question changes nothing of what was confirmed', async () => {
  await open()
  const { answer, reply } = later(ok('Palmnet'))
  // Holds back the lookup that finds the operator of a typed number, so that it can arrive in the
  // middle of an order.
  server.use(get('/api/cfront/quickteller/resolve/network/query', reply))
  enter('0812 330 9956')
  await pay()
  await screen.findByText('Confirm Mobile Information')
  answer()
  await press('Continue')
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
  // The user confirmed a Wavecord bundle for this number. Both orders have to name it, although
  // Palmnet is known by the second one.
  expect(requests(ORDER)).toMatchObject([{ billerId: 'WVC' }, { billerId: 'WVC', paymentItemName: '1.5GB - 30 Days' }])
  screen.getByRole('button', { name: 'Operator: Wavecord' })
})

test('an operator that is found during an order shows once that is given up', async () => {
  await open()
  const { answer, reply } = later(ok('Palmnet'))
  server.use(get('/api/cfront/quickteller/resolve/network/query', reply))
  enter('0812 330 9956')
  await pay()
  await screen.findByText('Confirm Mobile Information')
  answer()
  // Time enough for the found operator to be drawn, if the page did not keep it back during the
  // order.
  await act(() => wait(100))
  screen.getByRole('button', { name: 'Operator: Wavecord' })
  await press('Change')
  await screen.findByRole('button', { name: 'Operator: Palmnet' })
})

test.each([
  ['a refusal', () => fail('BILL_0003', 'Try later'), ['Try later']],
  ['a refusal without a reason', () => fail('BILL_0003'), ['Failed to create order, please try again.']],
  ['a reply without an order', () => ok({}), []],
])('%s leaves the page ready for the next order', async (_, reply, toasts) => {
  await open()
  server.use(post(ORDER, reply))
  await pay()
  // Has to come first: in the last case no toast is expected, which would also be true before the
  // order was sent.
  await waitFor(() => expect(requests(ORDER)).toHaveLength(1))
  await waitFor(() => expect(host.toasts).toEqual(toasts))
  server.resetHandlers()
  await pay()
  await waitFor(() => expect(host.showing?.kind).toBe('checkout'))
})

test.each([
  ['checkout', ok({ orderNo: 'Q1' })],
  ['question', fail('CFRONT_800101', 'Another network?')],
])('who leaves while the order is made sees no %s', async (_, outcome) => {
  const { answer, reply } = later(outcome)
  server.use(post(ORDER, reply))
  // The offer is over before the page opens, so 'Back' leaves at once and no question stands in
  // the way.
  quickRecharge.openedAt -= 900_000
  await openPage('UssdService')
  const { container } = await openPage('DataQuickRecharge')
  await screen.findByText('1.5GB - 30 Days')
  await pay()
  await waitFor(() => expect(reply).toHaveBeenCalled())
  // The page opened before has a 'Back' of its own, so the search is limited to the container of
  // this one.
  fireEvent.click(within(container).getByRole('button', { name: 'Back' }))
  await waitFor(() => expect(screen.queryByText('1.5GB - 30 Days')).toBeNull())
  answer()
  // Both checks below are for something absent, so a checkout or a question first gets the time to
  // appear.
  await wait(400)
  expect(host.commandsSent('new_cashier/open')).toEqual([])
  expect(screen.queryByText('Another network?')).toBeNull()
})

test('offers that did not load can be asked for again', async () => {
  server.use(get(`${API}/getGatherPageHomeInfo`, () => fail('BILL_0009', 'Busy')))
  await openPage('DataQuickRecharge')
  await screen.findByText('Loading Failed')
  expect(host.toasts).toEqual(['Busy'])
  // Without offers there is no price to show, not even one of zero.
  expect(screen.queryByText(/₦/)).toBeNull()
  server.resetHandlers()
  await press('Retry')
  await screen.findByText('1.5GB - 30 Days')
  expect(screen.queryByText('Retry')).toBeNull()
})

test('an operator whose packages are null sells none', async () => {
  // Null is not the same as a missing list: a default value in a destructuring steps in for
  // undefined only.
  server.use(get(`${API}/getGatherPageHomeInfo`, () => ok({ gatherPageItemRight: { itemList: null } })))
  await openPage('DataQuickRecharge')
  await waitFor(() => expect(requests(`${API}/getGatherPageHomeInfo`)).toHaveLength(1))
  // The loader goes away only if the reply was taken in, so 'Choose Offer' is then the settled
  // state of the page.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  screen.getByText('Choose Offer')
})
