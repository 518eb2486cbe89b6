/*
 * Runs whole pages against a simulated back-end and a simulated host app. A test opens a page,
 * presses what a member would see, and then checks the screen, the requests that reached the
 * server and the commands sent to the host. Single replies are replaced through server.use, lost
 * ones come from network.mode, and host.answer settles a page that the host has opened. Replies
 * that a page needs on opening must be set before openPage.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post, type Reply } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'

const HOME = '/api/social-product/lottery/homepage'
const INFO = '/api/social-product/lottery/info'
const ORDER = '/api/social-product/lottery/createOrder'
const RESULT = '/api/social-product/lottery/lottery/orderPayResult'
const SWITCH = '/api/social-product/lottery/autoSwitch'

/**
 * Waits until the text is there and takes its first match unless another place is given. Many rows
 * of the home share a label, so the order of the draws matters to the tests.
 */
const press = async (text: string, place = 0) =>
  fireEvent.click((await screen.findAllByText(text))[place] as HTMLElement)
/**
 * Fakes only the two timer functions. The fake clock also moves along with real time, since
 * waiting for elements would otherwise hang.
 */
const ownTheClock = () => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true })
/**
 * Goes forward one second at a time, so that a timer started by a reply is in place before the
 * next second passes. The short wait in each round gives the simulated reply time to arrive.
 */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await act(() => vi.advanceTimersByTimeAsync(1000))
    await act(() => new Promise(resolve => setTimeout(resolve, 1)))
  }
}
// Runs after a failed test as well, so faked timers do not reach the next one.
afterEach(() => void vi.useRealTimers())

test('an entry is ordered once, paid, and then awaits its draw', async () => {
  await openPage('KovaPrize')
  await press('Enter')
  await press('Make a Wish')
  const confirm = await screen.findByRole('button', { name: 'Confirm' })
  fireEvent.click(confirm)
  // Follows with no wait in between, as a hasty double press would. The flag in the number's sheet
  // has to stop it.
  fireEvent.click(confirm)
  await host.answer('paid')
  await screen.findByText('Successful')
  // An array given to toMatchObject must also match in length, so a second order would fail here.
  // The number was not typed but comes filled in.
  expect(requests(ORDER)).toMatchObject([{ lotteryId: 'L101', phoneNumber: '08031647725' }])
  expect(host.commandsSent('new_cashier/open')).toMatchObject([{ orderAmount: 10_000, transType: 'au' }])
  await press('Complete')
  await screen.findByText('Awaiting Draw')
})

// The reply names its list "draws" instead of lotteryDTOList, and drawsIn has to find it by the
// lotteryId of its entries. The list of pictures beside it must not be mistaken for draws.
test('the draws may have any name; a notice without a win opens no dialog', async () => {
  server.use(
    get(HOME, () => ok({ pictures: ['a.png'], draws: [{ lotteryId: 'L1', prizeContent: 'A Fridge' }] })),
    get('/api/social-product/lottery/lotteryNotification', () => ok({ lotteryId: 'L1', content: 'New draws' })),
  )
  await openPage('KovaPrize')
  await screen.findByText('A Fridge')
  // A dialog that should not appear cannot be waited for, so the notice gets a fixed time to
  // arrive.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(screen.queryByText('Claim Now')).toBeNull()
})

test('a refused order closes the sheet, tells why, and has the draw read again', async () => {
  server.use(post(ORDER, () => fail('1', 'Too late')))
  await openPage('KovaPrizeDetail', { lotteryId: 'L101' })
  await press('Make a Wish')
  // Set only after the first reading has shown its button, so "Entries Closed" can only come from
  // a second reading.
  server.use(get(INFO, () => ok({ detailButtonDTO: { buttonName: 'Entries Closed' } })))
  await press('Confirm')
  await expect.poll(() => host.toasts).toEqual(['Too late'])
  await expect.poll(() => screen.queryByText('Please confirm the number')).toBeNull()
  await screen.findByText('Entries Closed')
})

test('the number’s sheet cannot be left while the order is on its way', async () => {
  // The reply is held back until answer is called, which keeps the order under way for as long as
  // the test needs.
  const { answer, reply } = later(ok({ orderNo: 'KP1', orderAmount: 100 }))
  server.use(post(ORDER, reply))
  await openPage('KovaPrizeDetail', { lotteryId: 'L101' })
  await press('Make a Wish')
  await press('Confirm')
  // Going back any earlier could come before the order is sent, when the sheet may still be left.
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  await host.back()
  fireEvent.click(screen.getByLabelText('Close'))
  expect(screen.getByText('Please confirm the number')).toBeTruthy()
  // Lets the order through, and the refused payment then ends the flow, so nothing stays pending
  // after the test.
  answer()
  await host.answer('refused')
})

test('another draw takes the old one’s button away at once', async () => {
  await openPage('KovaPrizeDetail', { lotteryId: 'L101' })
  await screen.findByText('Make a Wish')
  // Held back so that the moment between two draws can be observed. A button still showing then
  // would belong to the wrong draw.
  const { answer, reply } = later(ok({ prizeContent: 'The other one' }))
  server.use(get(INFO, reply))
  await press('Check')
  expect(screen.queryByText('Make a Wish')).toBeNull()
  answer()
  await screen.findByText('The other one')
})

test('a countdown at the turn of a day reads the detail again, a second later', async () => {
  // Takes a second off for each reading on record, so a later reading yields a new value and
  // starts a new countdown.
  server.use(get(INFO, () => ok({ drawCountDown: 3 * 86_400_000 - requests(INFO).length * 1000 })))
  await openPage('KovaPrizeDetail', { lotteryId: 'L101' })
  await screen.findByText('3 Days 00:00:00')
  // A clock that stands at zero must not trigger a reading at once, which could turn into a rapid
  // chain of requests.
  expect(requests(INFO)).toHaveLength(1)
  await screen.findByText(/^2 Days 23:59/)
})

test('a reminder marks its own draw, offers Premium, or has the list read again', async () => {
  await openPage('KovaPrize', {}, { example: 'notPremium' })
  await press('Remind Me')
  await screen.findByText('Subscribed')
  // The first draw now reads "Subscribed", so the same label leads to the next one, which this
  // example member is refused without Premium.
  await press('Remind Me')
  await screen.findByRole('button', { name: 'Go' })
  server.use(get('/api/social-product/lottery/subscribe', () => fail('10200055', 'Changed')))
  await press('Remind Me')
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  // The changed draw is answered by the reload alone, with no toast for its "Changed".
  expect(host.toasts).toEqual([])
})

test('a reminder that got no reply has the draws read again', async () => {
  await openPage('KovaPrize')
  await screen.findAllByText('Remind Me')
  // Switched only after the home has loaded, so the reminder is the first request to be lost.
  network.mode = 'lost'
  await press('Remind Me')
  // The reminder may have been set although its reply was lost, so the home has to ask again.
  // Unlike a changed draw, this failure also shows a toast.
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  expect(host.toasts).toHaveLength(1)
})

test('automatic entry is switched only with a token of the PIN page', async () => {
  await openPage('KovaPrize')
  const toggle = await screen.findByRole('switch', { name: 'Auto Enter' })
  // Kept so that the working PIN page can be put back after the attempt with an empty token.
  const start = host.commands['verification/start']
  host.commands['verification/start'] = () => ({ token: '' })
  fireEvent.click(toggle)
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  Object.assign(host.commands, { 'verification/start': start })
  fireEvent.click(toggle)
  await host.answer()
  await expect.poll(() => toggle.getAttribute('aria-checked')).toBe('true')
  // The exact comparison covers both attempts: the one without a token must not have sent
  // anything.
  expect(requests(SWITCH)).toEqual([{ autoType: 1, autoSwitch: '1', pinToken: 'pin-token-1' }])
})

test('a switch holds through a reply that does not carry it', async () => {
  // This reply carries no state of the switch at all, so a second reading must not be taken as
  // "off".
  server.use(get(HOME, () => ok({ lotteryDTOList: [] })))
  await openPage('KovaPrize')
  await press('Turn on')
  const toggle = await screen.findByRole('switch', { name: 'Wish Reminder' })
  expect(toggle.getAttribute('aria-checked')).toBe('true')
  fireEvent.click(screen.getByLabelText('Menu'))
  await press('My Wishes')
  await screen.findByText('All')
  // Coming back from another page makes the home read again, which is the reply that the switch
  // has to survive.
  await host.back()
  await expect.poll(() => requests(HOME)).toHaveLength(2)
  // Waits until the reading is over, as the check would otherwise see the state from before the
  // reply.
  await expect.poll(() => screen.queryByRole('progressbar')).toBeNull()
  expect(toggle.getAttribute('aria-checked')).toBe('true')
  // Only the path of the switch loses its replies, so the home itself can still be read.
  Object.assign(network, { mode: 'lost', only: SWITCH })
  fireEvent.click(toggle)
  await expect.poll(() => screen.queryAllByText('Turn off')).toHaveLength(2)
})

test('a switch whose change got no reply is read again before it shows', async () => {
  await openPage('KovaPrize')
  const toggle = await screen.findByRole('switch', { name: 'Wish Reminder' })
  network.mode = 'lost'
  fireEvent.click(toggle)
  // After a lost reply the real state is unknown, so the page asks for another reading instead of
  // showing a guess.
  await screen.findByText('Retry')
  network.mode = 'normal'
  await press('Retry')
  await expect
    .poll(() => screen.getByRole('switch', { name: 'Wish Reminder' }).getAttribute('aria-checked'))
    .toBe('false')
})

// Each row holds a name, the reply and the number of queries expected. An order in process, or a
// refusal that tells nothing of an order, is asked for again. The rest settle the matter with the
// first reply, including a refusal that brings a finished order along.
test.each<[string, Reply, number]>([
  ['processing', ok({ orderStatus: 3 }), 3],
  ['refused without an order', fail('500', 'Busy'), 3],
  ['failed', ok({ orderStatus: 7 }), 1],
  ['of an unknown status', ok({ orderStatus: 5 }), 1],
  ['refused with a finished order', fail('500', 'Busy', { data: { orderStatus: 2 } }), 1],
  ['left to the sign-in', fail('CFRONT_000002'), 1],
])('a result that is %s is asked for so often in 13 seconds', async (_, reply, queries) => {
  // Has to come before the page opens, so that the page's own timers run on the fake clock.
  ownTheClock()
  server.use(post(RESULT, () => reply))
  await openPage('KovaPrizeTransactionResult', { orderId: 'KP1' })
  // The first reply must be in before the seconds are counted.
  await expect.poll(() => screen.queryByRole('progressbar')).toBeNull()
  await pass(13)
  expect(requests(RESULT)).toHaveLength(queries)
})

test('whoever comes back from the sign-in gets the result, and is not led there again', async () => {
  server.use(
    post(RESULT, () =>
      requests(RESULT).length < 2 ? fail('CFRONT_000002') : ok({ orderStatus: 1, orderStatusDesc: 'Paid' }),
    ),
  )
  await openPage('KovaPrizeTransactionResult', { orderId: 'KP1' })
  await host.leave()
  await expect.poll(() => requests(RESULT)).toHaveLength(2)
  // A second trip away and back shows whether the page would open the sign-in again. The last
  // check allows that only once.
  await host.show('another app')
  await host.show('this app')
  await screen.findByText('Paid')
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

test('an entry that could not be read has no badge', async () => {
  await openPage('KovaPrizeWishDetail', { lotteryId: 'unknown' })
  await screen.findByText('Loading Failed')
  // Checked only after the failure shows, because the badge would also be absent while the page
  // still loads.
  expect(screen.queryByTestId('outcome-badge')).toBeNull()
})

test('a consolation reward is claimed after the question, and the card goes', async () => {
  await openPage('PrizeHistory')
  await press('Claim')
  // The sentence comes from selectionSentence and has to appear before anything is claimed.
  await screen.findByText("You've selected Airtime:₦50 as your Consolation Reward")
  await press('Confirm')
  await expect.poll(() => screen.queryByText('pick a reward')).toBeNull()
  // The exact list shows that one claim was sent, with the draw and the kind of reward.
  expect(requests('/api/social-product/lottery/selectReturnRight')).toEqual([{ lotteryId: 'L001', rightType: 1 }])
})
