/*
 * Walks through a transfer from the amount, over the recipient, to the order and its payment,
 * against a simulated backend and host. The helpers type, press and read fields by what the member
 * sees; tests then judge by the requests sent, the toasts and the state of the buttons. Some tests
 * replace one reply for their own case, or hold it back with `later`, to fix the order in which
 * answers and presses meet.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { afterEach, expect, test, vi } from 'vitest'
import { remit } from '../../../simulator/backend/remit'
import { fail, ok, post } from '../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../simulator/testing'
import type { NewOrder } from './service'

const API = '/api/transfer-product/cross-border'
/**
 * Sets the whole text in one change, like pasting, so no half-typed states occur.
 */
const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } })
const shown = (label: string) => (screen.getByLabelText(label) as HTMLInputElement).value
const buttonOf = (title: HTMLElement) => title.closest('button') as HTMLButtonElement
const isOff = (title: string) => buttonOf(screen.getByText(title)).disabled
const choose = (option: string) => fireEvent.click(screen.getByText(option))

/**
 * Clears the time of the last press before every click, so that `times = 2` gives two clicks that
 * both pass the double-tap guard. What then stops the second must be something else, such as a
 * request under way.
 */
async function press(title: string, times = 1) {
  const button = buttonOf(await screen.findByText(title))
  for (let time = 0; time < times; time++) {
    resetLastTime()
    fireEvent.click(button)
  }
}

/**
 * Waits for the rate before typing, and for the name at the end: the step opens with a recipient
 * filled in, and its account counts as checked once the name shows.
 */
async function openRecipientStep() {
  await openPage('RemitHome')
  await screen.findByText(/Exchange rate/)
  type('You pay', '50000')
  await press('Add Recipient')
  await screen.findByText('Name: Ama Serwaa Mensah')
}

afterEach(() => void vi.useRealTimers())

test('money goes abroad, from the amount to the end of a payment that takes a while', async () => {
  // The faked timers let the test skip the waiting for the payment, while `shouldAdvanceTime`
  // keeps time running for the search helpers.
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] })
  await openRecipientStep()
  fireEvent.click(screen.getByText('Gift'))
  await press('Continue', 2)
  expect(await screen.findByText('605.84')).toBeTruthy()
  // Two presses, one order. Amounts are in hundredths: ₦50,000.00 is 5,000,000 and 605.84 is
  // 60,584.
  expect(requests(`${API}/createOrder`)).toEqual([
    expect.objectContaining({
      targetCountry: 'GH',
      sourceCountry: 'NG',
      sourceAmount: 5_000_000,
      targetAmount: 60_584,
      inputType: 2,
      rateQuery: '0.0123',
      remark: 'Gift',
      isBlackBox: true,
      accountType: 81,
      bankInfo: expect.objectContaining({ bankCode: 'GH310', bankAccount: '1441002387651' }),
    }),
  ])

  await press('Pay ₦50,000.00', 2)
  await host.answer('running')
  expect(await screen.findByText('Pending')).toBeTruthy()
  expect(requests(`${API}/compareRate`)).toHaveLength(1)
  expect(host.commandsSent('new_cashier/open')).toEqual([
    expect.objectContaining({ transType: 'ct', orderAmount: 5_000_000, payeeAccountType: '81' }),
  ])

  // Moves the clock on by a second per attempt, so a result that takes a while to turn up arrives
  // quickly in real time.
  await vi.waitFor(
    async () => {
      await vi.advanceTimersByTimeAsync(1000)
      expect(screen.getByText('Successful')).toBeTruthy()
    },
    { interval: 10, timeout: 10_000 },
  )
  expect(screen.getByText('The money has arrived.')).toBeTruthy()

  await press('Complete')
  await screen.findByLabelText('You pay')
  await host.back()
  // The way back from the first step ends at the host's home tab, not at the finished payment.
  expect(host.pages).toEqual([{ path: '/main/home', params: { tab: 'home' } }])
})

test('either amount gives the other; an erased or forbidden one leads nowhere', async () => {
  await openPage('RemitHome')
  // The rate may come after the amount.
  type('Recipient gets', '50')
  await waitFor(() => expect(shown('You pay')).toBe('4,126.48'))
  expect(screen.getByText('Fee: ₦60.98')).toBeTruthy()
  expect(isOff('Add Recipient')).toBe(false)

  type('Recipient gets', '')
  // Erasing one amount empties the other, so no stale pair can be sent on.
  expect(shown('You pay')).toBe('')
  expect(isOff('Add Recipient')).toBe(true)

  type('You pay', '999')
  expect(screen.getByText('The minimum is ₦1,000.00')).toBeTruthy()
  expect(isOff('Add Recipient')).toBe(true)

  // Moving to the other field clears an amount that was refused.
  fireEvent.focus(screen.getByLabelText('Recipient gets'))
  expect(shown('You pay')).toBe('')
})

test('a double tap on the way to the recipient orders nothing', async () => {
  // With `Date` standing still, the two presses fall into the same moment for the guard; real
  // timers keep the page working.
  vi.useFakeTimers({ toFake: ['Date'] })
  await openPage('RemitHome')
  await screen.findByText(/Exchange rate/)
  type('You pay', '50000')
  await press('Add Recipient')
  await screen.findByText('Name: Ama Serwaa Mensah')
  // A plain click, as `press` would clear the guard's time.
  fireEvent.click(buttonOf(screen.getByText('Continue')))
  await wait(50)
  expect(requests(`${API}/createOrder`)).toEqual([])
})

test('a name holds for the account that was checked, and for no other', async () => {
  await openRecipientStep()
  // Collects the open checks, so that they can be answered in another order than they were asked.
  const answers: ((name: string) => void)[] = []
  server.use(
    post(
      `${API}/bankValidate`,
      () => new Promise(resolve => answers.push(accountName => resolve(ok({ accountName, accountType: 81 })))),
    ),
  )
  type('Account Number', '1441-0023-8765-2')
  expect(screen.queryByText(/^Name:/)).toBeNull()

  // The first press finds out whose account it is.
  await press('Continue')
  await waitFor(() => expect(answers).toHaveLength(1))
  type('Account Number', '1441002387653')
  fireEvent.blur(screen.getByLabelText('Account Number'))
  await waitFor(() => expect(answers).toHaveLength(2))
  // The check of the newer number is answered first. The late name for the older one must then not
  // take its place.
  answers[1]?.('Akosua Owusu-Ansah')
  expect(await screen.findByText('Name: Akosua Owusu-Ansah')).toBeTruthy()
  answers[0]?.('Kofi Boateng')
  await expect(screen.findByText('Name: Kofi Boateng', {}, { timeout: 200 })).rejects.toThrow()

  // The same number at another bank is another account.
  fireEvent.click(screen.getByLabelText('Bank'))
  fireEvent.click(await screen.findByText('Adinkra Bank'))
  expect(screen.queryByText(/^Name:/)).toBeNull()
  await waitFor(() => expect(answers).toHaveLength(3))
  // An empty name counts as the verdict that the account is invalid; leaving the field does not
  // ask again, and the button stays off.
  answers[2]?.('')
  expect(await screen.findByText(/^Invalid account/)).toBeTruthy()
  fireEvent.blur(screen.getByLabelText('Account Number'))
  expect(isOff('Continue')).toBe(true)
  expect(requests(`${API}/createOrder`)).toEqual([])

  type('Account Number', '144100238')
  fireEvent.blur(screen.getByLabelText('Account Number'))
  expect(screen.getByText(/^Invalid account/)).toBeTruthy()
  // Nine digits are found invalid without a request, so there are still the three checks from
  // before.
  expect(answers).toHaveLength(3)
})

test('an account that nobody has judged is no invalid one: the next press asks again', async () => {
  await openRecipientStep()
  network.mode = 'offline'
  type('Account Number', '1441002387653')
  fireEvent.blur(screen.getByLabelText('Account Number'))
  await waitFor(() => expect(host.toasts).toEqual(['Network error, please try again.']))
  expect(screen.queryByText(/^Invalid account/)).toBeNull()
  // This failure says nothing about the account, so its message is shown and the account stays
  // unjudged.
  server.use(post(`${API}/bankValidate`, () => fail('SYS_0500', 'Busy')))
  network.mode = 'normal'
  await press('Continue')
  await waitFor(() => expect(host.toasts).toContain('Busy'))
  expect(screen.queryByText(/^Invalid account/)).toBeNull()
  server.use(post(`${API}/bankValidate`, () => fail('CFRONT_000002', 'Signed out')))
  await press('Continue')
  await waitFor(() => expect(host.showing).toBeTruthy())
  await host.leave()
  server.resetHandlers()
  await press('Continue')
  expect(await screen.findByText('Name: Akosua Owusu-Ansah')).toBeTruthy()
  network.mode = 'offline'
  await press('Continue')
  // Two toasts for being offline and one for `Busy`; the signed-out reply added none.
  await waitFor(() => expect(host.toasts).toHaveLength(3))
})

test.each<[way: string, leave: () => unknown, comeBack: () => unknown]>([
  ['another method', () => choose('Mobile Wallet'), () => choose('Bank Account')],
  ['the way back', () => host.back(), () => press('Add Recipient')],
])('a running check is not repeated, and given up by %s', async (_, leave, comeBack) => {
  await openRecipientStep()
  const { answer, reply } = later(ok({ accountName: 'Yaw Darko Asante' }))
  server.use(post(`${API}/bankValidate`, reply))
  type('Account Number', '1441002387654')
  await press('Continue')
  // Leaving the field would start a check of its own, but one for this number is running.
  fireEvent.blur(screen.getByLabelText('Account Number'))
  await waitFor(() => expect(reply).toHaveBeenCalled())
  expect(isOff('Continue')).toBe(true)

  await leave()
  answer()
  await wait(50)
  expect(reply).toHaveBeenCalledTimes(1)
  // From here on the backend refuses the account. Seeing it invalid after the return proves that a
  // new check was made and that the late name was dropped.
  server.use(post(`${API}/bankValidate`, () => fail('1', 'Closed')))
  await comeBack()
  expect(await screen.findByText(/^Invalid account/)).toBeTruthy()
})

test('rates and banks that could not be read can be asked for again', async () => {
  await openPage('RemitHome', {}, { backend: 'offline' })
  const retry = () => screen.findByText('Retry')
  network.mode = 'normal'
  fireEvent.click(await retry())
  await screen.findByText(/Exchange rate/)
  type('You pay', '50000')
  await press('Add Recipient')
  fireEvent.click(await screen.findByLabelText('Bank'))
  // The network is back, yet the bank list needs its own retry.
  fireEvent.click(await retry())
  expect(await screen.findByText('Adinkra Bank')).toBeTruthy()
})

test('a wallet is checked at its last digit, and the order names it with the code of the country', async () => {
  await openRecipientStep()
  fireEvent.click(screen.getByText('Mobile Wallet'))
  expect(await screen.findByText('Name: Kofi Boateng')).toBeTruthy()
  type('Mobile Wallet Number', '+233 24 471 8305')
  // Neither a press nor a blur is needed here: the complete number starts the check.
  expect(await screen.findByText('Name: Efua Nyarko')).toBeTruthy()
  expect(shown('Mobile Wallet Number')).toBe('244 718 305')

  // The way back keeps what was entered.
  await host.back()
  await press('Add Recipient')
  expect(await screen.findByText('Name: Efua Nyarko')).toBeTruthy()
  await press('Continue')
  await screen.findByText('Confirm the Details')
  const [order] = requests(`${API}/createOrder`) as NewOrder[]
  // The phone is 0, the country's 233 and the nine digits 244718305; the country code typed with
  // the number is not doubled.
  expect(order?.walletInfo).toEqual({ accountName: 'Efua Nyarko', walletPhone: '0233244718305', accountType: 82 })
  expect(order?.bankInfo).toBeUndefined()
})

test('a rate that has moved starts the amount anew', async () => {
  await openRecipientStep()
  remit.moves++
  await press('Continue')
  await screen.findByText('Exchange Rate Updated')
  await press('Refresh Rate')
  expect(await screen.findByText(/₦80.65/)).toBeTruthy()
  // The amounts were reckoned with the old rate, so both are emptied.
  expect([shown('You pay'), shown('Recipient gets')]).toEqual(['', ''])
})

test('an account that the order is refused for cannot be sent again', async () => {
  await openRecipientStep()
  server.use(post(`${API}/createOrder`, () => fail('10001067', 'This account cannot receive money')))
  await press('Continue')
  expect(await screen.findByText(/^Invalid account/)).toBeTruthy()
  expect(host.toasts).toEqual(['This account cannot receive money'])
  expect(isOff('Continue')).toBe(true)
})

test.each([ok({ orderId: 'CT1', createStatus: 1 }), fail('10001067', 'This account cannot receive money')])(
  'an order that the member has gone back from is not gone on with, and no second one is created beside it: %j',
  async outcome => {
    await openRecipientStep()
    const { answer, reply } = later(outcome)
    server.use(post(`${API}/createOrder`, reply))
    await press('Continue')
    await waitFor(() => expect(reply).toHaveBeenCalled())
    await host.back()
    await press('Add Recipient')
    // While the first order is unanswered the title `Continue` is gone, so no second order can be
    // sent.
    expect(screen.queryByText('Continue')).toBeNull()
    answer()
    await screen.findByText('Continue')
    expect(screen.queryByText('Confirm the Details')).toBeNull()
    // Even the refusal leaves the button on, since it reached a member who had already gone back.
    expect(isOff('Continue')).toBe(false)
  },
)

test('a created order waits for the member, who is on another page of the layer', async () => {
  await openRecipientStep()
  const { answer, reply } = later(ok({ createStatus: 2 }))
  server.use(post(`${API}/createOrder`, reply))
  await press('Continue')
  await waitFor(() => expect(reply).toHaveBeenCalled())
  await openPage('RemitConfirmDetails')
  answer()
  await wait(100)
  expect(screen.queryByText('Exchange Rate Updated')).toBeNull()
  await host.back()
  await screen.findByText('Exchange Rate Updated')
})

test('without a BVN the way leads to the identity page, and only the return from there reads the rate anew', async () => {
  remit.needsBvn = true
  await openPage('RemitHome')
  await screen.findByText(/Exchange rate/)
  type('You pay', '50000')
  await press('Add Recipient')
  await press('Add BVN')
  expect(host.pages[0]?.params).toMatchObject({
    url: expect.stringMatching(/\/settings\/upgrape-kyc\/verify\?type=3&scene=Remit$/),
    navigationBarHidden: 'true',
  })
  await host.leave()
  // One reading at the opening and one on the return; switching apps below adds none.
  await waitFor(() => expect(requests(`${API}/queryRate`)).toHaveLength(2))
  await host.show('another app')
  await host.show('this app')
  await wait(100)
  expect(requests(`${API}/queryRate`)).toHaveLength(2)
  expect(shown('You pay')).toBe('50,000.00')
})

test.each([
  ['android', 'arouter://main/trans_history?extra_data='],
  ['ios', 'kovalo://home/trans_history?filterCodes='],
] as const)('the history on %s shows these transfers alone', async (platform, path) => {
  server.use(post('/api/bill/v2/globals/conditions/get/code', () => ok({ transType: ['ct'], category: null })))
  await openPage('RemitHome', {}, { platform })
  // The second click follows at once, and still one history page is opened.
  for (const _ of [1, 2]) fireEvent.click(await screen.findByLabelText('Transaction history'))
  // The filter is the reply's data written out as JSON, null included.
  await waitFor(() =>
    expect(host.pages.map(page => page.path)).toEqual([`${path}{"transType":["ct"],"category":null}`]),
  )
})
