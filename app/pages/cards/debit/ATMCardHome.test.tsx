/*
 * Runs the debit card home against a simulated backend and host app, and judges it by the texts on
 * the screen, the requests that were sent and the host pages or commands that followed. A test
 * first sets the backend's state or picks an example, then opens the page, presses controls by
 * their accessible names and waits for the outcome. The helpers do the waiting, so steps can
 * follow each other without fixed delays. Changing a label or an accessible name in the components
 * therefore breaks these tests too.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { expect, test } from 'vitest'
import { debitCards } from '../../../../simulator/backend/debitCards'
import { fail, get } from '../../../../simulator/backend/reply'
import { enterContainer, host, network, openPage, paste, requests, server } from '../../../../simulator/testing'
import { CardShipperStatusEnum, CardType, EventType } from './constants'

const API = '/api/finance-qrc-product/qbCard'
const open = (example: string) => openPage('ATMCardHome', {}, { example })

/**
 * Waits until the control exists, so a press may directly follow a step that still loads
 * something. The role has to be given for anything but a button, such as the radios of the card
 * kinds.
 */
async function press(name: string, role = 'button') {
  const control = await screen.findByRole(role, { name })
  resetLastTime()
  fireEvent.click(control)
}

/**
 * The host page opens asynchronously. Leaving before it shows would return from nothing, and the
 * home would not see a return.
 */
async function leaveHostPage() {
  await expect.poll(() => host.showing).toBeTruthy()
  await host.leave()
}

test('an ordered card ships, and brings the credit offer, which opens the account once', async () => {
  await open('noCard')
  await press('Apply Now')
  await leaveHostPage()
  await screen.findByText('Shipping')
  await press('Open VeltoPay')
  await press('Open VeltoPay')
  await host.answer('Done')
  await screen.findByText('Available Limit')
  // For an array, toMatchObject also compares the length, so a second command to open the credit
  // would fail here even though only one field is named.
  expect(host.commandsSent('credit/open')).toMatchObject([{ channelEnum: 'KOVALO_CARD_OPEN_PURPLE' }])
})

test('a new holder pays with the credit line, repays, and is led back to cards that show it', async () => {
  debitCards.statuses = { [CardType.PurpleCard]: CardShipperStatusEnum.已收货 }
  await openPage('ATMCardHome')
  await press('Activate Card')
  await leaveHostPage()
  await press('Open VeltoPay')
  await host.answer('Done')
  await screen.findByText('₦87,550.00')
  await screen.findByText('Marina Foodmart')
  await press('Repay')
  await screen.findByText('Total Outstanding')
  await press('Repay')
  await host.answer('paid')
  await enterContainer()
  await press('Confirm')
  // The first figure was ₦87,550.00. Waiting for a different one makes sure that the home shows
  // values read after the repayment, not those it already had.
  await screen.findByText('₦100,000.00')
  expect(requests('/api/cfront/yacard/v2/createOrder')).toMatchObject([{ amount: 1_319_700 }])
})

test.each([
  ['tier1', 'Upgrade your KYC Level', EventType.kyc需要升级],
  ['soldOut', 'Sold Out for Today', EventType.库存不足],
  ['faceHasCard', 'Application Failed', EventType.人脸识别不通过],
  ['ninFailed', 'Your NIN could not be verified.', EventType.nin认证不通过],
])('%s is told why, and goes no further', async (example, text, checkType) => {
  await open(example)
  await press('Apply Now')
  await screen.findByText(text)
  // The report has no effect on the screen, so it is polled. The exact comparison also fails if
  // the same refusal is reported twice.
  await expect.poll(() => requests(`${API}/eventReport`)).toEqual([{ checkType }])
  // No host page and no toast: the dialog's text is the single thing the member gets.
  expect([host.pages, host.toasts]).toEqual([[], []])
})

test("who accepts another card for the black one orders it, without the black card's credit", async () => {
  debitCards.home = { hasBlackCardDayStock: false }
  await openPage('ATMCardHome')
  await press('Kovalo Black Card', 'radio')
  await press('Apply Now')
  await press('Confirm & Buy')
  await expect.poll(() => JSON.stringify(host.pages)).toContain('/kovalo-card/apply?cardType=1')
  // The query must name the accepted card. If the black card's choice were still in use,
  // isBlackCard would be true here.
  expect(requests(`${API}/queryMemberCardInfo`)).toEqual([{ isBlackCard: false, cardType: CardType.PurpleCard }])
})

test('the retain dialog holds back the first press of the day alone', async () => {
  await open('coupon')
  await press('Use Now')
  await press('Back')
  await press('Continue Applying')
  // The first Back only opened the dialog, so the page's layer is still there. The second Back
  // finds the day's turn used up and leaves at once.
  expect(host.showsLayer).toBe(true)
  await press('Back')
  await expect.poll(() => host.showsLayer).toBe(false)
})

test('the numbers show after the right code alone', async () => {
  await open('default')
  await press('Card Details')
  await screen.findByText(/Resend in/)
  const enter = (value: string) => {
    paste(screen.getByRole('textbox'), value)
    return press('Verify')
  }
  await enter('9999')
  await screen.findByText('The code is incorrect or has expired')
  // A wrong code must stop before the numbers are requested, not merely keep them off the screen.
  expect(requests(`${API}/getQbCardV3`)).toEqual([])
  // The space and the dash are there on purpose: pasted text has to be reduced to its digits, here
  // 1234.
  await enter(' 12-34')
  await screen.findByText('500 0001 2345 6789 0123')
  expect(screen.getByText('481')).toBeTruthy()
})

test('a due date that comes as a text counts the days', async () => {
  await openPage('ATMCardHome', {}, { example: 'overdue', backend: 'texts' })
  await screen.findByText('Overdue interest ₦450 for 3 days.')
})

test('a failed first load is not "no card", and a failed balance is not zero', async () => {
  await openPage('ATMCardHome', {}, { example: 'default', backend: 'offline' })
  await screen.findByRole('button', { name: 'Retry' })
  expect(screen.queryByText('Apply Now')).toBeNull()
  network.mode = 'normal'
  // Only the second request is made to fail, so the cards load while the balance does not, which
  // is the state that shows "--".
  server.use(get(`${API}/getQbCardHomeInfoOther`, () => fail('500')))
  await press('Retry')
  await screen.findByText('Marina Foodmart')
  expect(screen.getByText('--')).toBeTruthy()
})

test('who leaves the sign-in is not sent there again, and the next return loads as ever', async () => {
  const HOME = `${API}/getQbCardHomeInfo`
  await open('default')
  await screen.findByText('Marina Foodmart')
  server.use(get(HOME, () => fail('CFRONT_000002', 'Signed out')))
  await press('Customer service')
  await leaveHostPage()
  // The first request came from opening the page and the second from returning to it. The second
  // one gets the signed-out reply, which brings up the sign-in.
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  await expect.poll(() => host.showing).toBeTruthy()
  await act(() => wait(100))
  await host.leave()
  // That something does not happen cannot be polled for, so the test gives a repeated sign-in time
  // to appear before it checks that none did.
  await act(() => wait(300))
  expect(host.showing).toBeFalsy()
  await press('Customer service')
  await leaveHostPage()
  await expect.poll(() => requests(HOME).length > 2 || host.showing).toBeTruthy()
})
