/*
 * Drives the home page through whole rides against a simulated server and host, and watches it
 * mainly through the requests it sends. The home polls for a code and for the result of a ride,
 * stops while a result, an error or something else covers it, and acknowledges results by order
 * number. Tests queue rides or replace a handler, sometimes holding a reply back to let another
 * event overtake it. The simulator's state is shared within a test, so the order of those steps is
 * what is being tested. Short poll intervals keep the waits brief.
 */
import { cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { wait } from 'app/utils'
import { afterEach, expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { zubi } from '../../../simulator/backend/vozurir'
import { CONTAINER_ENDS } from '../../../simulator/host/stage'
import { host, later, network, openPage, requests, server } from '../../../simulator/testing'
import { setVozuRirAuthCache } from './cache'
import { NETWORK_STATUS_NOTICE, NOTICE_PAY_RESULT_TO_RN, VOZURIR_PAY_RESULT_NOTICE_NAME } from './constants'

/**
 * This one request brings both the code and the result of a ride, so counting it counts the polls.
 */
const ASK = '/api/finance-qrc-product/zbCar/getQrCode'
const TAKEN = '/api/finance-qrc-product/zbCar/qrCodeOrderResult'
const STANDING = '/api/finance-qrc-product/zbCar/getAuthInfo'
const polls = () => requests(ASK).length
const press = async (text: string) => fireEvent.click(await screen.findByText(text))

/** Asks often, so that a test need not wait. */
const INTERVAL = 20
/** Requests of the home that are still running must not reach the next test. */
afterEach(async () => {
  // Unmounting comes first, so that the wait lets running requests end without new polls being
  // started.
  cleanup()
  await wait(50)
})

const pollsAgain = async () => {
  // Asks for two more requests, because a single one might have been under way already; the second
  // shows that the loop goes on.
  const before = polls()
  await waitFor(() => expect(polls()).toBeGreaterThan(before + 1))
}
const isSilent = async () => {
  // Running requests may still end.
  await wait(60)
  // The count is taken after the pause, then must stand still for five intervals, 100 ms. That
  // proves something only if the test has set the short interval.
  const before = polls()
  await wait(INTERVAL * 5)
  expect(polls()).toBe(before)
}

test('a new passenger activates the code, pays a ride and goes on', async () => {
  zubi.authStatus = 0
  zubi.pollInterval = INTERVAL
  await openPage('VozuRirHome')
  await press('Active My Account')
  await press('Agree and Get Started')
  await host.answer()
  await screen.findByText('Tap QR code to refresh')
  await pollsAgain()

  // The ride is queued while the home is polling, so its result has to arrive through a poll. The
  // poll then rests until Complete is pressed.
  zubi.rides.push('discount')
  await screen.findByText('₦500.00')
  expect(screen.getByText('-₦200.00')).toBeTruthy()
  await isSilent()
  await press('Complete')
  await pollsAgain()
  expect(requests(TAKEN)).toHaveLength(1)
})

test('a code that was activated on another phone is not asked for again', async () => {
  await setVozuRirAuthCache(0)
  // The held reply makes the order certain: the home first acts on the cached 0, and the server's
  // 1 corrects it afterwards.
  const { answer, reply } = later(ok({ authStatus: 1 }))
  server.use(get(STANDING, reply))
  await openPage('VozuRirHome')
  await screen.findByText('Enable Now')
  answer()
  await screen.findByText('Tap QR code to refresh')
  expect(screen.queryByText('Active My Account')).toBeNull()
  await waitFor(() => expect(polls()).toBe(1))
})

/**
 * Each entry pairs a way to cover or cut off the home with the way back. The key completes the
 * name of the test.
 */
const hidings: Record<string, [hide: () => Promise<unknown>, show: () => Promise<unknown>]> = {
  'under another screen': [() => press('Settings'), () => host.back()],
  'behind another app': [() => host.show('another app'), () => host.show('this app')],
  'without a network': [
    () => host.notify(NETWORK_STATUS_NOTICE, { connected: false }),
    () => host.notify(NETWORK_STATUS_NOTICE, { connected: true }),
  ],
  'behind an error': [
    async () => {
      zubi.rides.push('limit')
      await screen.findByText('Daily Limit Reached')
    },
    async () => fireEvent.click(screen.getByLabelText('Close')),
  ],
  'under a page of the host, which a double tap opens once': [
    async () => {
      // Both taps land before the page of the host is open. A single leave must bring the home
      // back, which would fail if two pages had been opened.
      const link = await screen.findByText('Transaction History')
      fireEvent.click(link)
      fireEvent.click(link)
    },
    () => host.leave(),
  ],
}

for (const platform of ['android', 'ios'] as const) {
  // test.for hands over the entry as one argument instead of spreading it, hence the nested
  // pattern.
  test.for(Object.entries(hidings))(`on ${platform} the home asks nothing %s`, async ([, [hide, show]]) => {
    zubi.pollInterval = INTERVAL
    await openPage('VozuRirHome', {}, { platform })
    // Polling is proved before hiding; otherwise a home that had never started would pass as
    // silent.
    await pollsAgain()
    await hide()
    await isSilent()
    await show()
    await pollsAgain()
  })
}

const processing = (orderId: number | string) => ok({ qrCodeOrderDTO: { orderId, orderStatus: 3, amount: 50000 } })

test('a result whose acknowledgement was lost shows once, and does not keep back the next ride', async () => {
  zubi.pollInterval = INTERVAL
  zubi.rides.push('plain', 'discount')
  // The acknowledgement fails, so the server does not learn that the first result was seen. The
  // second home must still recognise it and, once the handlers are reset, go on to the discounted
  // ride.
  server.use(post(TAKEN, () => fail('SYS_0500')))
  const first = await openPage('VozuRirHome')
  await press('Complete')
  await pollsAgain()
  first.unmount()
  await openPage('VozuRirHome')
  await pollsAgain()
  expect(screen.queryByText('Complete')).toBeNull()
  server.resetHandlers()
  await screen.findByText('-₦200.00')
})

test('a result that the server repeats although it was acknowledged shows once, and ends the poll', async () => {
  // Every poll returns the same finished order. The first shows it, the second after Complete
  // finds it known and stops, and the third comes from the reopened home. One acknowledgement is
  // sent for the three replies, with the numeric order id as text.
  server.use(post(ASK, () => ok({ qrCodeOrderDTO: { orderId: 4711, orderStatus: 1, payAmount: 50000 } })))
  const first = await openPage('VozuRirHome')
  await press('Complete')
  await waitFor(() => expect(polls()).toBe(2))
  first.unmount()
  await openPage('VozuRirHome')
  await waitFor(() => expect(polls()).toBe(3))
  await isSilent()
  expect(screen.queryByText('Complete')).toBeNull()
  expect(requests(TAKEN)).toEqual([{ orderId: '4711' }])
})

test('an acknowledgement that waits for its answer is not sent again, and holds up no new code', async () => {
  zubi.pollInterval = INTERVAL
  zubi.rides.push('plain')
  // This reply is never released, so the acknowledgement stays open for the whole test. A forced
  // new code must be requested all the same.
  const { reply } = later(ok())
  server.use(post(TAKEN, reply))
  await openPage('VozuRirHome')
  await press('Complete')
  await pollsAgain()
  await press('Tap QR code to refresh')
  await waitFor(() => expect(requests(ASK)).toContainEqual(expect.objectContaining({ forceNew: true })))
  expect(reply).toHaveBeenCalledTimes(1)
})

test('a code that the host has covered with another one leaves the result of the ride to that one', async () => {
  zubi.pollInterval = INTERVAL
  await openPage('VozuRirHome')
  await pollsAgain()
  const above = await openPage('VozuRirHome')
  await pollsAgain()
  zubi.rides.push('plain')
  // Both homes are mounted, so the search is limited to the upper one. The silence afterwards
  // covers both, as their requests are counted together.
  await within(above.container).findByText('Complete')
  await isSilent()
})

test('a payment that is processing tells its end too, and is not processing again after it', async () => {
  zubi.pollInterval = INTERVAL
  zubi.rides.push('processing')
  await openPage('VozuRirHome')
  await screen.findByText('Processing')
  await press('Complete')
  await screen.findByText('Successful')
  // The order number is read from the acknowledgement, so that the server can report the same
  // order as processing after it has ended. Such a late report must not reopen the result.
  const [taken] = requests(TAKEN) as [{ orderId: string }]
  server.use(post(ASK, () => processing(taken.orderId)))
  const before = polls()
  await press('Complete')
  await waitFor(() => expect(polls()).toBeGreaterThan(before))
  // Leaves time for the reply to be drawn, since the check below looks just once.
  await wait(50)
  expect(screen.queryByText('Processing')).toBeNull()
})

test('a lost reply leaves the code that a rider may be scanning; several in a row take it away, with one word', async () => {
  zubi.pollInterval = INTERVAL
  await openPage('VozuRirHome')
  await pollsAgain()
  const code = ok({ qrCodeDTO: { qrCode: 'new', pollInterval: INTERVAL } })
  // Every second request fails, so two failures never follow one another and the code stays
  // without a message. When all of them fail, the code gives way to Tap to Refresh, with a single
  // toast for the whole row.
  server.use(post(ASK, () => (polls() % 2 ? fail('SYS_0500', 'Busy') : code)))
  for (let turn = 0; turn < 3; turn++) await pollsAgain()
  expect([screen.queryByText('Tap to Refresh'), host.toasts]).toEqual([null, []])

  server.use(post(ASK, () => fail('SYS_0500', 'Busy')))
  await screen.findByText('Tap to Refresh')
  expect(host.toasts).toEqual(['Busy'])
  server.resetHandlers()
  await press('Tap to Refresh')
  await screen.findByText('Tap QR code to refresh')
})

test('a result that arrives after the home has closed waits for the next home', async () => {
  const { answer, reply } = later(processing(4712))
  server.use(post(ASK, reply))
  await openPage('VozuRirHome')
  await waitFor(() => expect(reply).toHaveBeenCalled())
  // The home closes before the reply is released. The result must then be neither shown nor
  // acknowledged, or the passenger would miss it; the next home gets it and acknowledges it.
  await host.back()
  answer()
  await wait(CONTAINER_ENDS)
  expect([polls(), requests(TAKEN)]).toEqual([1, []])

  await openPage('VozuRirHome')
  await press('Complete')
  expect(requests(TAKEN)).toEqual([{ orderId: '4712' }])
})

test('a result that arrives under another screen is there on the way back', async () => {
  const { answer, reply } = later(processing(4713))
  await openPage('VozuRirHome')
  await screen.findByText('Tap QR code to refresh')
  // The handler is replaced after the first code has come, so the held reply belongs to the
  // refresh. It is acknowledged while the settings are on top, and the result still waits below
  // them.
  server.use(post(ASK, reply))
  await press('Tap QR code to refresh')
  await press('Settings')
  await screen.findByText('Turn Off VozuRir')
  answer()
  await waitFor(() => expect(requests(TAKEN)).toEqual([{ orderId: '4713' }]))
  await host.back()
  await press('Complete')
})

test('a code that was turned off is not asked for, however quickly the settings were opened again', async () => {
  await openPage('VozuRirHome')
  await press('Settings')
  // The status request made on the way back is held until the settings are open again. Its 1 is
  // out of date once the code is turned off, so it must not start a poll when the home returns.
  const { answer, reply } = later(ok({ authStatus: 1 }))
  server.use(get(STANDING, reply))
  await host.back()
  await press('Settings')
  answer()
  await waitFor(() => expect(requests(STANDING)).toHaveLength(2))
  server.resetHandlers()
  zubi.authStatus = 2
  const before = polls()
  await host.back()
  await screen.findByText('Enable Now')
  expect([polls(), host.toasts]).toEqual([before, []])
})

test('a refusal without a code leaves no spinner behind', async () => {
  // The reply has an error and no qrCode. After OK the home asks again and gets the same answer,
  // and the loading sign must go although no code has come.
  server.use(post(ASK, () => ok({ qrCodeDTO: { error: { title: 'No rides today' } } })))
  await openPage('VozuRirHome')
  await press('OK')
  await waitFor(() => expect(polls()).toBe(2))
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull())
})

test('a member who signs in over the open home starts without the code of the one before', async () => {
  await openPage('VozuRirHome')
  await waitFor(() => expect(polls()).toBe(1))
  await host.show('another app')
  // The member changes while the app is in the background, so the home stays mounted and has to
  // notice on its return. The next request must not carry the former member's code.
  host.facts.user = { memberId: '7' }
  await host.show('this app')
  await waitFor(() => expect(polls()).toBe(2))
  expect(requests(ASK).at(-1)).not.toHaveProperty('qrCode')
})

test('a code that comes after its member has signed out reaches nobody', async () => {
  const { answer, reply } = later(ok({ qrCodeDTO: { qrCode: 'theirs' } }))
  await setVozuRirAuthCache(1)
  server.use(get(ASK, reply), post(ASK, reply))
  const { unmount } = await openPage('VozuRirHome')
  await waitFor(() => expect(reply).toHaveBeenCalled())
  unmount()
  // The member signs out before the reply is released, and the next one signs in after it has been
  // handled. In another order the code would arrive with somebody signed in, which is a different
  // case.
  host.facts.user = undefined
  answer()
  await wait(50)
  host.facts.user = { memberId: '7' }
  server.resetHandlers()
  await openPage('VozuRirHome')
  await waitFor(() => expect(polls()).toBe(2))
  expect(requests(ASK).at(-1)).not.toHaveProperty('qrCode')
})

test('a payment above the limit is checked by the host, and its result follows', async () => {
  zubi.rides.push('pin')
  await openPage('VozuRirHome')
  await host.answer()
  await screen.findByText('₦6,200.00')
  const [check] = host.commandsSent('verification/checkPayment') as { jsonString: string }[]
  // The coupon must be written out as null. JSON.stringify drops undefined properties, so the key
  // would be missing from the text.
  expect(check?.jsonString).toContain('"coupon":null')
})

test('a failed payment can be tried again with a new code', async () => {
  zubi.rides.push('failed')
  await openPage('VozuRirHome')
  await press('Refresh')
  // Refresh has to ask for a new code explicitly; an ordinary poll would not satisfy this check.
  await waitFor(() => expect(requests(ASK).at(-1)).toMatchObject({ forceNew: true }))
  await screen.findByText('Tap QR code to refresh')
})

test('a passenger without money can copy the account number, and goes to add some', async () => {
  zubi.rides.push('balance')
  await openPage('VozuRirHome')
  await press('8031647725')
  await screen.findByText('Account Number Copied')
  await press('Add Money')
  // Adding money opens a page of the host and also closes the dialog, so it is not waiting on the
  // way back.
  expect(host.pages).toEqual([{ path: '/cashin_out/add_money', params: {} }])
  expect(screen.queryByText('Insufficient Balance.')).toBeNull()
})

test('one refusal after the other is shown, and logged with the button that closed it', async () => {
  zubi.rides.push('limit', 'yourself')
  await openPage('VozuRirHome')
  await press('Got it')
  await screen.findByText('Invalid Payment')
  // More than one Close can be on the page while dialogs follow each other; the last one belongs
  // to the newest. Closing this way is logged as close, while a button is logged by its title.
  fireEvent.click(screen.getAllByLabelText('Close').at(-1) as HTMLElement)
  const logged = host.events.filter(({ name }) => name.includes('_popup_'))
  expect(logged.map(({ name, record }) => [name, (record as { button_name?: string }).button_name])).toEqual([
    ['zubi_pay_limit_popup_show', undefined],
    ['zubi_pay_limit_popup_click', 'Got it'],
    ['zubi_pay_sameid_popup_show', undefined],
    ['zubi_pay_sameid_popup_click', 'close'],
  ])
})

test('the host tells of a payment: the home asks at once', async () => {
  await openPage('VozuRirHome')
  await waitFor(() => expect(polls()).toBe(1))
  zubi.rides.push('free')
  const result = { resultNoticeName: VOZURIR_PAY_RESULT_NOTICE_NAME }
  // The name of the notice sits inside a JSON text, as the host sends it. The short interval is
  // not set here, so the free ride should show because of the notice and not of a quick poll.
  await host.notify(NOTICE_PAY_RESULT_TO_RN, { rn_key_params: JSON.stringify(result) })
  await screen.findByText('Congrats! Your Order is Free!')
})

test('a code that is off is turned on with one PIN, however often the button is pressed', async () => {
  zubi.authStatus = 2
  await openPage('VozuRirHome')
  const button = await screen.findByText('Enable Now')
  // Both presses come before the PIN is answered. One PIN page and one status change must result,
  // and no second page may be left showing.
  fireEvent.click(button)
  fireEvent.click(button)
  await host.answer()
  await screen.findByText('Tap QR code to refresh')
  expect(host.showing).toBeUndefined()
  expect(host.commandsSent('verification/start')).toEqual([{ flowCode: 'ZUBI_AUTH', scene: 'enable' }])
  expect(requests('/api/finance-qrc-product/zbCar/updateCodeStatus')).toMatchObject([{ codeStatus: 1 }])
})

test('a code that was turned on without a reply is not shown as off', async () => {
  zubi.authStatus = 2
  await openPage('VozuRirHome')
  await press('Enable Now')
  // The network is cut after the PIN page has opened, so the loss hits what follows the PIN. The
  // home cannot tell whether the code is on, and offers a retry instead of claiming that it is
  // off.
  network.mode = 'lost'
  await host.answer()
  const retry = await screen.findByText('Tap to Refresh')
  expect(screen.queryByText('Enable Now')).toBeNull()
  network.mode = 'normal'
  fireEvent.click(retry)
  await screen.findByText('Tap QR code to refresh')
})

test('the home goes on after the sign-in of an ended session', async () => {
  server.use(get(STANDING, () => fail('CFRONT_000002')))
  await openPage('VozuRirHome')
  await screen.findByText('Tap to Refresh')
  // The handlers are reset before the sign-in page closes, because the home asks for the status
  // again as soon as it is back.
  server.resetHandlers()
  await host.leave()
  await screen.findByText('Tap QR code to refresh')
})
