/*
 * Drives whole pages as a member would, against a simulated host and server. `openPage` mounts a
 * page, `tap` and `type` act on it, and `host.answer` or `host.leave` ends what the host shows,
 * such as a face capture, a PIN or a picker. The tests then compare the texts on the screen with
 * the bodies collected by `requests`. Many steps wait for a text first, because the pages load and
 * save asynchronously.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { CONTACTS } from 'app/constants/contacts'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { tap, type } from '../testing'

/**
 * The bodies sent to these addresses are read back below. SWITCH serves both the USSD lock and the
 * location guard.
 */
const BULK = '/api/member-product/setting/bulkTradeProtection'
const NIGHT = '/api/member-product/setting/nightTradeProtection'
const SWITCH = '/api/wallet-base-service/securityCenter/updateWalletSwitch'
const CARDS = '/api/finance-qrc-product/qbCard/lockAllQbCard'
const faceToken = 'face-token-1'

const entry = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value
/**
 * The prefix has 22 characters, so 'TransactionProtection_USSD_View' becomes 'USSD_View'.
 */
const tracked = () =>
  host.events
    .map(({ name }) => name)
    .filter(name => name.startsWith('TransactionProtection_'))
    .map(name => name.slice(22))
/**
 * `queryByText` returns null where `getByText` would throw, so the wait can end on an absent text.
 */
const gone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull())

test('large transactions are turned on with the terms and a face, and the home follows', async () => {
  await openPage('TransactionProtection')
  // The home has several such buttons; the first belongs to the large transactions, as the tracked
  // click at the end confirms.
  fireEvent.click((await screen.findAllByText('Turn on'))[0] as HTMLElement)
  // Sign, comma and decimals are accepted: the entry is sent as '150000', which is 1,500 naira in
  // minor units.
  await type('Single', ' ₦1,500.00')
  await tap('Turn on')
  await screen.findByText('Please tick to agree first')
  await tap('I agree')
  // Pressed twice in a row, yet one face capture and one request are expected, as `toMatchObject`
  // also compares the length of the lists.
  await tap('Turn on')
  await tap('Turn on')
  await host.answer(true)
  await screen.findByText('Successful')
  expect(host.commandsSent('faceCapture/open')).toMatchObject([{ scene: '42' }])
  expect(requests(BULK)).toMatchObject([
    { singleLimit: '150000', dailyLimit: '10000000', monthlyLimit: '100000000', status: '1', faceToken },
  ])

  // Also when the result is left by its arrow.
  await tap('Back')
  await screen.findByText('Modify Settings')
  await gone('Successful')
  await tap('Back')
  // Two, because the night protection is on from the start.
  await expect.poll(() => screen.getAllByText('On')).toHaveLength(2)
  expect(tracked()).toEqual(['MainPage_View', 'MainPage_Large_Click'])
})

test('turning off sends the saved limits, and a face that fails sends nothing', async () => {
  await openPage('LargeTransaction', {}, { example: 'on' })
  await type('Single', '900')
  await tap('Turn off')
  await host.answer(false)
  await tap('Turn off')
  await host.answer(true)
  await screen.findByText('Turn on')
  // The 900 just typed is not sent: turning off uses the saved 50,000 naira, '5000000' in minor
  // units. The single entry also shows that the failed face sent nothing.
  expect(requests(BULK)).toMatchObject([{ singleLimit: '5000000', status: '0' }])
  await expect.poll(() => entry('Single')).toBe('50,000')
})

test.each(['android', 'ios'] as const)('the entries outlast the authentication page on %s', async platform => {
  await openPage('LargeTransaction', {}, { platform, example: 'authenticationFirst' })
  await type('Single', '700')
  await tap('Turn on')
  expect(host.showing?.kind).toBe('web')
  await host.leave()
  // The second read shows that the page has loaded its settings again on return. The 700 must
  // survive that, as it is sent as '70000' at the end.
  await expect.poll(() => requests('/api/member-product/setting/queryNightAndBulkSettings')).toHaveLength(2)
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  await tap('I agree')
  await tap('Turn on')
  await host.answer(true)
  await expect.poll(() => requests(BULK)).toMatchObject([{ singleLimit: '70000' }])
})

test('leaving with changes asks first, and "Save" sends no limit that is out of range', async () => {
  await openPage('LargeTransaction')
  await type('Single', '499')
  await screen.findByText('The single limit must be at least ₦500')
  await tap('I agree')
  await host.back()
  await tap('Save')
  await gone('Unsaved Changes')
  // No face capture may open for a limit that would be refused.
  expect(host.showing).toBeUndefined()
  await host.back()
  await tap('Exit')
  // Polled, since the page is popped only half a second after "Exit".
  await expect.poll(() => host.showsLayer).toBe(false)
})

test("a failed load hides the host's loader and offers only a retry", async () => {
  await openPage('NightGuard', { useLoading: true }, { backend: 'offline' })
  await screen.findByText('Loading Failed')
  // The loader belongs to the host and would stay over the page if only a successful load hid it.
  expect(host.commandsSent('loadingDialog/hide')).toHaveLength(1)
  expect(screen.queryByText('Turn on')).toBeNull()
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('23:00')
})

test('the night ends after it begins, and must change before it is saved', async () => {
  await openPage('NightGuard')
  // The box is not ticked yet either, so the message shows that the timeframe is checked before
  // the terms.
  await tap('Modify Settings')
  await screen.findByText('Please change the timeframe first')
  await tap('23:00')
  await host.answer('03:00')
  await screen.findByText('03:00')
  await tap('05:00')
  await host.answer('07:00')
  // With 03:00 as the beginning, the end starts one hour later and stops at 07:00.
  expect(host.commandsSent('picker/cascade').at(-1)).toMatchObject({
    data: ['04:00', '05:00', '06:00', '07:00'].map(name => ({ name })),
  })
  await screen.findByText('07:00')
  await tap('I agree')
  await tap('Modify Settings')
  await host.answer(true)
  // The hours are sent as text without a leading zero: '03:00' becomes '3'.
  await expect.poll(() => requests(NIGHT)).toMatchObject([{ timeBegin: '3', timeEnd: '7', status: '1', faceToken }])
})

test('USSD is locked, and stays so when enabling is refused', async () => {
  await openPage('UssdTransactionLock')
  await tap('Lock USSD Transactions')
  await tap('Lock')
  await host.answer(true)
  await screen.findByText('USSD transactions are locked')
  expect(tracked()).toEqual(['USSD_View', 'USSD_Switch_Click', 'USSD_LockPopUp_View', 'USSD_LockPopUp_Lock_Click'])

  // From here the server refuses the change. The request is still recorded, so two are expected
  // below, while the page must go on showing the lock.
  server.use(post(SWITCH, () => fail('SEC_1', 'Not now')))
  // The first question has to be gone before the switch is pressed again.
  await gone('Lock USSD transactions?')
  await tap('Lock USSD Transactions')
  await tap('Enable')
  await host.answer(true)
  await expect.poll(() => host.toasts).toEqual(['Not now'])
  expect(requests(SWITCH)).toMatchObject([{ switchFlag: 1 }, { switchFlag: 0 }])
  expect(screen.getByText('USSD transactions are locked')).toBeTruthy()
})

test('the location guard takes six states, saves a change, and turns off without them', async () => {
  await openPage('LocationGuard')
  await tap('Add States')
  // Seven names: the last one meets a full selection and raises the message, so six are sent.
  for (const state of ['Lagos', 'Abia', 'Edo', 'Imo', 'Kano', 'Oyo', 'Yobe']) await tap(state)
  await screen.findByText('You can select up to 6 states')
  await tap('Confirm')
  await gone('Select State')
  await tap('I agree')
  await tap('Turn on')
  await host.answer(true)
  await screen.findByText('Save')
  // Nothing has changed since the guard was turned on, so "Save" must not open a face capture.
  await tap('Save')
  expect(host.showing).toBeUndefined()

  await tap('Remove Abia')
  await tap('Save')
  await host.answer(true)
  // A return that a busy machine hears of late reads the page once more.
  const reads = () => requests('/api/wallet-base-service/securityCenter/querySecurityItemPage').length
  // Each saved change makes the page read again. The wait for these reads and for the loader keeps
  // the next press from hitting a page that is about to be replaced.
  await expect.poll(reads).toBeGreaterThan(2)
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())
  await tap('Turn off')
  await screen.findByText('Keep On')
  // The first press only asks, with "Keep On" as the way back; this one confirms.
  await tap('Turn off')
  await host.answer(true)
  await screen.findByText('Turn on')
  const sent = requests(SWITCH) as { switchFlag: number; configData?: { states: object[] } }[]
  // Turning off carries no `configData`, hence the undefined length.
  expect(sent.map(({ switchFlag, configData }) => [switchFlag, configData?.states.length])).toEqual([
    [1, 6],
    [1, 5],
    [0, undefined],
  ])
})

test('an active location guard never reads off, whatever its lists are called', async () => {
  const PAGE = '/api/wallet-base-service/securityCenter/querySecurityItemPage'
  const states = [{ stateName: 'Edo' }, { stateName: 'Lagos' }]
  // The first item has a `content` list but no switch; the second carries the switch and the
  // chosen state. The page has to find the guard in the second.
  const items = [
    { content: ['A'], operatorContent: [] },
    { switchFlag: 1, operatorContent: ['Lagos'] },
  ]
  server.use(post(PAGE, () => ok({ states, items })))
  const { unmount } = await openPage('LocationGuard')
  await screen.findByText('Turn off')
  await tap('Edit States')
  await screen.findByText('Edo')
  unmount()

  // Without its switch, the guard can be turned on and off.
  server.use(post(PAGE, () => ok({ items: [{ operatorContent: ['Lagos'] }] })))
  const { unmount: leave } = await openPage('LocationGuard')
  await screen.findByText('Turn off')
  await screen.findByText('Turn on')
  leave()

  // A guard that was never set up may have only a title.
  const fresh = [
    { title: 'If Activated', content: ['A'] },
    { title: 'Your usual states', content: [] },
  ]
  // The order of the items and of the keys in the reply must not matter, so both are turned round.
  for (const lists of [
    { states, items: fresh },
    { items: fresh.toReversed(), states },
  ]) {
    server.use(post(PAGE, () => ok(lists)))
    const { unmount: close } = await openPage('LocationGuard')
    await screen.findByText('Turn off')
    await screen.findByText('Your usual states')
    await tap('Add States')
    await tap('Edo')
    close()
  }

  // A reply without items tells nothing of the guard, so it counts as a failed load and not as a
  // guard that is off.
  server.use(post(PAGE, () => ok({ states })))
  await openPage('LocationGuard')
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('Turn on')).toBeNull()
})

test('cards are locked only after the PIN', async () => {
  await openPage('CardPhoneStolen')
  await screen.findByRole('switch')
  await tap('Lock All Cards')
  await tap('Lock')
  // Leaving the PIN sends nothing; the single request expected at the end comes from the second
  // attempt.
  await host.leave()
  await tap('Lock All Cards')
  await tap('Lock')
  await host.answer()
  await screen.findByRole('switch', { checked: true })
  expect(requests(CARDS)).toMatchObject([{ lock: true }])
})

test('locked cards can be unlocked, also when the reply does not say that they are locked', async () => {
  const INFO = '/api/finance-qrc-product/qbCard/getStolenLockInfo'
  // The state is understood as `locked` or as `lock`, and the text 'false' counts as not locked.
  server.use(get(INFO, () => ok({ locked: true })))
  const { unmount } = await openPage('CardPhoneStolen')
  await screen.findByRole('switch', { checked: true })
  unmount()

  server.use(get(INFO, () => ok({ lock: 'false' })))
  const { unmount: leave } = await openPage('CardPhoneStolen')
  await screen.findByRole('switch', { checked: false })
  leave()

  // This reply names neither field. The page then still offers "Unlock", so that locked cards are
  // not stuck.
  server.use(get(INFO, () => ok({ cards: 2 })))
  await openPage('CardPhoneStolen')
  await tap('Unlock')
  await screen.findByText('Unlock Card?')
  await tap('Unlock')
  await host.answer()
  await expect.poll(() => requests(CARDS)).toMatchObject([{ lock: false }])
  await screen.findByText('Lock')
})

test('cards can be locked before their state is read, and when it cannot be', async () => {
  // `reply` is held back until `answer` is called, which keeps the first read pending while "Lock"
  // is pressed.
  const { answer, reply } = later(fail('CARD_1', 'Busy'))
  server.use(get('/api/finance-qrc-product/qbCard/getStolenLockInfo', reply))
  await openPage('CardPhoneStolen')
  await tap('Lock')
  expect(screen.queryByRole('progressbar')).toBeNull()
  answer()
  // The question comes after the read has ended, even though it ended with an error.
  await screen.findByText('Lock Card Now?')
  await tap('Lock')
  await host.answer()
  await expect.poll(() => requests(CARDS)).toMatchObject([{ lock: true }])
  await screen.findByText('Unlock')
  // The state was never read, so no switch is drawn, though the cards were locked.
  expect(screen.queryByRole('switch')).toBeNull()
})

test('a lock code that nobody has given is not offered', async () => {
  CONTACTS.ACCOUNT_LOCK_CODE = ''
  const { unmount } = await openPage('CardPhoneStolen')
  // Without the account code only its own row goes; the one for the cards stays.
  expect(await screen.findByText('Lock your cards')).toBeTruthy()
  expect(screen.queryByText('Lock your account')).toBeNull()
  unmount()
  CONTACTS.CARDS_LOCK_CODE = ''
  await openPage('CardPhoneStolen')
  await screen.findByRole('switch')
  // With both codes taken away, no text on the page speaks of dialling.
  expect(screen.queryByText(/Dial/)).toBeNull()
})

test('after a change whose reply was lost the old state is gone, and a retry shows the new one', async () => {
  await openPage('UssdTransactionLock')
  await tap('Lock USSD Transactions')
  await tap('Lock')
  // The change reaches the server but its reply does not come back, so the page cannot know the
  // new state and must not show the old one.
  network.mode = 'lost'
  await host.answer(true)
  await screen.findByText('Loading Failed')
  expect(screen.queryByRole('switch')).toBeNull()
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('USSD transactions are locked')
  // "Retry" only reads again; sending the change once more would make this two.
  expect(requests(SWITCH)).toHaveLength(1)
})

test('a link cannot put its words on the page of a success', async () => {
  await openPage('GuardOpenResult', { title: 'Your account is at risk', content: 'Call 0800 1234' })
  // The page shows its own words, and neither the title nor the content given when it was opened.
  await screen.findByText('Turned on Successful')
  expect(screen.queryByText(/at risk|0800/)).toBeNull()
})
