/*
 * Drives the account pages against a simulated host, network and backend the way a member would:
 * open a page, press or type, then look at what came of it. A settings change is judged by the
 * request bodies sent, the toasts and the events that reach the host. Replies come asynchronously,
 * so a test waits for a text or toast before it reads those records; reading sooner could find
 * them empty.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { get, ok } from '../../../../simulator/backend/reply'
import { saver } from '../../../../simulator/backend/savings/ledger'
import { host, layOut, network, openPage, renderInKit, requests, server } from '../../../../simulator/testing'
import { InterestView } from '../components/accountViews'

const UPDATE = '/api/finance-saving-product/autoTransfer/update'
const TURN_ON = 'Accept & Turn on Auto Save'

const press = async (text: string) => fireEvent.click(await screen.findByText(text))
/**
 * Replaces the whole value. The lookup does not wait, so callers first await something that shows
 * the page has loaded.
 */
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })

test('auto-save is turned on with a quick amount, and the host is told', async () => {
  await openPage('TilloraAutoSaveSettings', {}, { platform: 'ios' })
  await press('₦1,000')
  await press(TURN_ON)
  await expect.poll(() => host.showsLayer).toBe(false)
  // Amounts travel in hundredths: ₦1,000 is sent as 1000 × 100 = 100000.
  expect(requests(UPDATE)).toEqual([
    { isAutoTransfer: 1, reserveSet: 1, reserveAmount: 100000, source: 'auto_save_setting' },
  ])
  expect(host.toasts).toEqual(['Auto Save Turned on Successfully'])
  // iOS gets the event by name; the lost-reply test, which sets no platform, expects the code
  // 2457.
  expect(host.commandsSent('event/send')).toEqual([{ eventCode: 'TilloraAutoSaveSettingsUpdated', params: '1' }])
})

test('the host hears of a change that got no reply, too, and the page shows it', async () => {
  await openPage('TilloraAutoSaveSettings')
  await press('₦1,000')
  // Lost only for the update. The network is back before the return to the app, so the page can
  // read that the change was made after all.
  network.mode = 'lost'
  await press(TURN_ON)
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  await host.show('another app')
  await host.show('this app')
  await screen.findByText('Submit')
  expect(host.commandsSent('event/send')).toEqual([{ eventCode: 2457, params: '1' }])
})

test('an entered 0 keeps nothing in the balance', async () => {
  await openPage('TilloraAutoSaveSettings', {}, { example: 'on' })
  await screen.findByDisplayValue('1,000.00')
  type('0')
  await press('Submit')
  await expect.poll(() => host.toasts).toEqual(['Submit Successfully'])
  expect(requests(UPDATE)).toEqual([{ isAutoTransfer: 1, reserveSet: 0, reserveAmount: 0 }])
})

test.each([
  ['', 'Please enter an amount you want keep in Kovalo Balance'],
  ['5000000', 'Please enter amount less than ₦5000000'],
])('"%s" is not sent', async (amount, error) => {
  await openPage('TilloraAutoSaveSettings')
  await screen.findByText(TURN_ON)
  type(amount)
  await press(TURN_ON)
  await screen.findByText(error)
  // Tells something only once the error has shown, because by then the press has been handled. The
  // limit itself is refused: 5000000 is not less than 5000000.
  expect(requests(UPDATE)).toEqual([])
})

test('who has no settings yet turns auto-save on with the agreement', async () => {
  await openPage('TilloraAutoSaveSettings', {}, { backend: 'empty' })
  await screen.findByText(TURN_ON)
  await screen.findByText(/Automatic Saving Service Agreement/)
})

test('the link turns auto-save off, also when it is off already', async () => {
  await openPage('TilloraAutoSaveSettings', { canCloseAutoSave: '1' })
  await screen.findByText(TURN_ON)
  await press('I still want to turn off Auto Save')
  await expect.poll(() => host.toasts).toEqual(['Turn Off Successfully'])
  expect(requests(UPDATE)).toEqual([{ isAutoTransfer: 0, closeReason: 'I don’t want all my money moved to Tillora' }])
})

test('the interest tag follows the switch on a return to the app', async () => {
  // The backend has interest on while the prop below says off (1), so the tag can reach the rate
  // only by asking again on return.
  saver.isInterestOff = false
  renderInKit(<InterestView interestRate="15% p.a." interestSwitchStatus={1} />)
  // The second half of a double tap opens nothing.
  for (const _ of [1, 2]) await press('Interest off')
  expect(host.pages).toMatchObject([{ params: { url: expect.stringContaining('/tillora/interest-setting') } }])
  await host.show('another app')
  await host.leave()
  await host.show('this app')
  await screen.findByText('15% p.a.')
})

test('each cycle of a plan tells what it has earned', async () => {
  layOut(360, 2000)
  const recordList = [
    { isCash: true, earning: 12345, annualizedIncomeRatio: 0.07 },
    { isCash: true, interestSwitchStatus: 1 },
    { isCash: false },
  ]
  server.use(get('/api/finance-saving-product/fixed/saving/renewRecordList', () => ok({ recordList })))
  await openPage('FixedSavingsRenewalRecord', { orderId: 'R1' })
  for (const text of ['Principal Amount', '7% p.a.', '₦123.45', 'Disabled', 'In Progress'])
    await screen.findByText(text)
  // A findByText fails on two matches, so one cycle is headed Principal Amount and the other two
  // Renewal Amount.
  expect(screen.getAllByText('Renewal Amount')).toHaveLength(2)
})
