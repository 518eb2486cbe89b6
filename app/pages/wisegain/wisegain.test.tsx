/*
 * Runs the Wisegain screens for saves, withdrawals and recurring plans against a simulated server
 * and host, after one table that checks how history entries read. A page test opens a screen,
 * types and presses as a user would, and lets `host` answer the checkout or the PIN. It then
 * checks the screen, the toasts or the recorded requests. `network.mode` and replaced `server`
 * handlers bring about failures, so the moment at which a test switches them decides which request
 * fails.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { fundOrderAmount } from 'app/components/savings'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, later, layOut, network, openPage, requests, server } from '../../../simulator/testing'

const order = (name: string) => `/api/finance-fund-product/v1/smartSavingOrder/${name}` as const
const plans = (name: string) => `/api/finance-fund-product/v1/smart/saving/autoInvestment/${name}`
/**
 * Takes the last match, because a confirmation can repeat the text of the button that opened it:
 * the withdrawal tests press "Withdraw" on the page and then again in the dialog.
 */
const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

// Amounts are minor units, so 500,000 reads 5,000.00. Units are rounded to four decimals without
// padding: 12.3456789 gives 12.3457 and 5 stays 5. Direction 1 gives the plus sign, 2 the minus.
test.each([
  [{ transactionDirection: 1, amount: 500_000 }, '+5,000.00'],
  [{ transactionDirection: 1, subTransType: 'x7_01', units: 12.3456789 }, '+12.3457 Units'],
  [{ transactionDirection: 2, subTransType: 'x7_01', units: 5 }, '-5 Units'],
])('%o reads %s', (entry, text) => expect(fundOrderAmount(entry)).toBe(text))

test('a first save pays the total with its fee, once, and leads to the holding', async () => {
  await openPage('TilloraPlusHome', {}, { example: 'newMember' })
  await screen.findByText('Save and Earn Now')
  await type('Save Amount', '20000')
  const button = screen.getByText('Save and Earn Now')
  fireEvent.click(button)
  resetLastTime()
  // The second click comes before the checkout has been answered, and must not place a second
  // order.
  fireEvent.click(button)
  await host.answer('paid')
  await screen.findByText('Successful')
  // 20,000 typed is 2,000,000 minor units, and the fee adds 10,000. The checkout takes the sum,
  // while the holding below shows the saved amount without the fee.
  expect(host.commandsSent('new_cashier/open')).toMatchObject([{ orderAmount: 2_010_000, transType: 'ai' }])
  expect(requests(order('createPurchaseOrder'))).toHaveLength(1)
  resetLastTime()
  await press('Complete')
  await screen.findByText('Holding Amount')
  expect(screen.getByText('₦20,000.00')).toBeTruthy()
})

test('a first save that the fund has not booked yet leaves no amount to order again', async () => {
  await openPage('TilloraPlusHome', {}, { example: 'newMember' })
  await type('Save Amount', '20000')
  // The account still reads as a new customer after the payment, so the page goes on offering the
  // first save. Only the emptied field then keeps the same amount from being ordered twice.
  const account = later(ok({ isNewCustomer: true }))
  server.use(get('/api/finance-fund-product/v1/smart/saving/accountInfo', account.reply))
  await press('Save and Earn Now')
  await host.answer('paid')
  await screen.findByText('Successful')
  await host.back()
  // Wait for a second read since the handler was replaced, and only then release the held reply.
  await expect.poll(() => account.reply.mock.calls.length).toBeGreaterThan(1)
  await act(async () => account.answer())
  expect(await screen.findByLabelText('Save Amount')).toHaveProperty('value', '')
})

// An account that could not be read must not pass for that of a new customer.
test('a saver whose account was not read is offered no first save', async () => {
  await openPage('TilloraPlusHome', {}, { example: 'default', backend: 'offline' })
  const retry = await screen.findByText('Retry')
  expect(screen.queryByText('Save and Earn Now')).toBeNull()
  network.mode = 'normal'
  fireEvent.click(retry)
  await screen.findByText('My Wisegain')
})

// The level check runs before the order is created, so a refusal must leave no order behind.
test('a save that the level check stops makes no order', async () => {
  await openPage('TilloraPlusDeposit', {}, { example: 'needsUpgrade' })
  await press('Next')
  await screen.findByText('Upgrade Portfolio Account')
  expect(requests(order('createPurchaseOrder'))).toEqual([])
})

// An empty reply and a code without content both count as passed, so the order goes on to its
// price and the checkout. Going back from the result must then lead to the home and not to the
// form.
test.each([undefined, { code: 'PASS' }])('a save checked with %o is paid, and leaves no form', async check => {
  server.use(post(order('checkPreOrder'), () => ok(check)))
  await openPage('TilloraPlusHome', {}, { example: 'default' })
  await press('Deposit')
  await press('Next')
  await host.answer('paid')
  await screen.findByText('Wisegain Save')
  await host.back()
  await screen.findByText('My Wisegain')
  expect(screen.queryByText('Save to Wisegain')).toBeNull()
})

test.each([
  ['TilloraPlusDeposit', 'default', 'Next'],
  ['TilloraPlusHome', 'newMember', 'Save and Earn Now'],
])('%s: after a checkout without an outcome, no save is left to order again', async (page, example, button) => {
  // Leaving the checkout tells the page nothing about the payment. The amount is cleared, since a
  // second order could pay twice.
  await openPage(page, {}, { example })
  await type('Save Amount', '20000')
  await press(button)
  await host.leave()
  await screen.findByDisplayValue('')
  // The cleared field must not be judged as if the user had typed a wrong amount.
  expect(screen.queryByText(/^(The minimum amount|Please enter)/)).toBeNull()
})

test('a double tap opens a web page once', async () => {
  await openPage('TilloraPlusHome', {}, { example: 'default' })
  for (const link of [
    screen.findByLabelText('FAQ'),
    screen.findByText('Details'),
    screen.findByText(/save without a fee/),
  ]) {
    // Once for each link, so that its first click does not count as a repeat of the click on the
    // link before. The two clicks that follow have no reset between them: six clicks open three
    // pages.
    resetLastTime()
    for (const _ of [1, 2]) fireEvent.click(await link)
  }
  expect(host.pages).toHaveLength(3)
})

test('an instant withdrawal stays within its limit', async () => {
  await openPage('TilloraPlusWithdraw')
  await screen.findByRole('button', { name: 'Withdraw' })
  await screen.findByText('Tillora')
  await screen.findByText('21.34%')
  await press('Instant Withdrawal')
  // One minor unit above the limit of 50,000 is refused with a toast; exactly 50,000 goes through
  // below, as 5,000,000 minor units.
  await type('Withdrawal Amount', '50000.01')
  await press('Withdraw')
  await expect.poll(() => host.toasts).toEqual(['Please Select Standard Withdrawal'])
  await type('Withdrawal Amount', '50000')
  await press('Withdraw')
  // The first press only opens a dialog that quotes the rate, which is why the test waited for the
  // rate to load. The second press leads to the host's prompt.
  await screen.findByText(/^Wisegain has achieved 21.34% 30-day/)
  await press('Withdraw')
  await host.answer()
  await screen.findByText('Successful')
  expect(requests(order('createRedeemOrder'))).toMatchObject([
    { redeemAmount: 5_000_000, receiveAccountType: 40, isFastMode: true },
  ])
})

test('a withdrawal whose reply was lost leaves the new balance, and is not offered as one to try again', async () => {
  await openPage('TilloraPlusWithdraw')
  await screen.findByText('Tillora')
  await screen.findByText('21.34%')
  await type('Withdrawal Amount', '5000')
  const before = (await screen.findByText(/^Available: ₦/)).textContent
  await press('Withdraw')
  await screen.findByText('Keep')
  await press('Withdraw')
  await expect.poll(() => host.showing).toBeTruthy()
  // Switched only once the PIN is showing, so that the requests before it succeed and the order is
  // the one that loses its reply.
  network.mode = 'lost'
  await host.answer()
  await screen.findByText('Retry')
  expect(host.toasts).toEqual([expect.stringContaining('check your history before you try again')])
  network.mode = 'normal'
  await press('Retry')
  // The server carried out the withdrawal although its reply was lost, so a fresh read must give
  // another balance.
  expect((await screen.findByText(/^Available: ₦/)).textContent).not.toBe(before)
})

test('a balance from before a withdrawal that failed does not stay, also when it was read after the PIN', async () => {
  const account = '/api/finance-fund-product/v1/smart/saving/accountInfo'
  const slow = later(fail('1', 'Busy'))
  server.use(post(order('createRedeemOrder'), slow.reply))
  await openPage('TilloraPlusWithdraw')
  await screen.findByText('Tillora')
  await screen.findByText('21.34%')
  await type('Withdrawal Amount', '5000')
  await press('Withdraw')
  await screen.findByText('Keep')
  await press('Withdraw')
  await host.answer()
  // The first read belongs to the opening of the page. The second comes after the PIN while the
  // order is still held back, so its balance may be out of date once the order ends.
  await expect.poll(() => requests(account)).toHaveLength(2)
  await screen.findByText(/^Available: ₦/)
  // Offline before the order fails, so that the read after the failure cannot succeed. "Retry"
  // then shows that the page dropped the balance of the second read.
  network.mode = 'offline'
  await act(async () => slow.answer())
  await screen.findByText('Retry')
})

// A refused request and an empty list come to the same: there is no account to send the money to.
test.each([
  ['refused', fail('1', 'No accounts')],
  ['empty', ok([])],
])('a withdrawal waits for the account that it goes to: %s', async (_, accounts) => {
  server.use(get('/api/finance-fund-product/v1/smart/saving/allPayeeAccount', () => accounts))
  await openPage('TilloraPlusWithdraw')
  await screen.findByText('Retry')
  // Removes the replaced handler, so that a later read finds the usual accounts.
  server.resetHandlers()
  await type('Withdrawal Amount', '500')
  await press('Withdraw')
  expect(host.toasts.at(-1)).toMatch(/receiving account has not loaded/)
  await press('Retry')
  await screen.findByText('Tillora')
  resetLastTime()
  await press('Withdraw')
  await expect.poll(() => requests(order('checkRedeemAmountLimit'))).toMatchObject([{ receiveAccountTyp: 40 }])
})

test('whoever presses again while that account is read does not start over', async () => {
  const accounts = later(ok([{ accountType: 40, accountName: 'Tillora' }]))
  server.use(get('/api/finance-fund-product/v1/smart/saving/allPayeeAccount', accounts.reply))
  await openPage('TilloraPlusWithdraw')
  await screen.findByRole('button', { name: 'Withdraw' })
  await type('Withdrawal Amount', '500')
  // The account's reply is held back throughout. Each press gets its own toast, but neither sends
  // the request again.
  for (const times of [1, 2]) {
    resetLastTime()
    await press('Withdraw')
    await expect.poll(() => host.toasts).toHaveLength(times)
  }
  expect(accounts.reply).toHaveBeenCalledTimes(1)
  await act(async () => accounts.answer())
  await screen.findByText('Tillora')
})

test.each([
  ['needsMoney', 'Add Money'],
  ['otherCode', 'Wisegain takes no saves until Monday.'],
])('a plan with the level check %s never reaches the PIN', async (example, text) => {
  await openPage('TilloraPlusInvestCreate', {}, { example })
  await press('₦5,000')
  // Wait for the total, 5,000 and a fee of 25, before confirming.
  await screen.findByText('₦5,025.00')
  await press('Confirm')
  await screen.findByText(text)
  expect(host.showing).toBeFalsy()
})

test('a plan that was set up without a reply is not offered once more', async () => {
  await openPage('TilloraPlusHome', {}, { example: 'default' })
  await press('Set Now')
  await press('₦5,000')
  await screen.findByText('₦5,025.00')
  await press('Confirm')
  await expect.poll(() => host.showing).toBeTruthy()
  // The plan may exist although no reply came. Back on the home, the page must ask for a retry and
  // not offer "Set Now", which could create a second plan.
  network.mode = 'lost'
  await host.answer()
  await expect.poll(() => host.toasts).toEqual([expect.stringContaining('check your plans before you try again')])
  await host.back()
  await screen.findByText('Retry')
  expect(screen.queryByText('Set Now')).toBeNull()
})

test('a plan is ceased without a question', async () => {
  layOut()
  await openPage('TilloraPlusInvestPlan', {}, { example: 'default' })
  await screen.findByText('5th of Every Month')
  await press(/Next Save Date/)
  await press('Cease')
  await screen.findByText('No Data')
  // Exactly one update is sent, with the type that cancels, and no dialog is answered between
  // "Cease" and the empty list.
  expect(requests(plans('updateAutoInvestment'))).toMatchObject([{ operateType: 2, autoSaveTaskId: 'WG1001' }])
})
