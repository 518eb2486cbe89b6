/*
 * Drives the withdrawal pages in a rendered app, with a simulated back end and host in place of
 * the real ones. The helpers enter an amount and press the button; the host's answer, or leaving
 * its checkout, then ends the attempt. Assertions look at what the member sees, and at the
 * requests and host commands that were recorded. Tests change shared state such as `network.mode`
 * and the server's handlers midway, so the order of the steps within a test matters.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { getAmountWithCurrency, resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { balanceOf } from '../../../../simulator/backend/savings/ledger'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { normaliseAmount } from './withdrawal'

const CREATE = '/api/finance-saving-product/v1/spendSave/order/createWithdrawalOrder'
const TRIAL = '/api/finance-account-core/v1/spendSave/account/trialCalculation'
const OPEN_TILLORA = '/api/finance-saving-product/cash/saving/openTilloraAccount'

const press = async (text: string) => fireEvent.click(await screen.findByText(text))
/**
 * The last match is taken, since more than one button with this name may be on the screen.
 */
const button = () => screen.getAllByRole('button', { name: 'Withdraw' }).at(-1) as HTMLElement
const type = async (value: string) =>
  fireEvent.change(await screen.findByLabelText('Amount to withdraw'), { target: { value } })
const isDisabled = () => button().getAttribute('aria-disabled') === 'true'

/**
 * The button may still be disabled just after typing, so the click waits until it is enabled.
 */
async function withdraw(amount: string) {
  await type(amount)
  await expect.poll(isDisabled).toBe(false)
  fireEvent.click(button())
}

// Surplus decimals are cut, not rounded: 12.345 gives 12.34. A comma after the point is refused,
// because dropping it from 2.500,00 would leave 2.50 instead of 2500.
test.each([
  ['12.345', '12.34'],
  ['₦1,000', '1000'],
  ['.5', '0.5'],
  ['.', '0.'],
  ['000', '0'],
  ['0.00', '0.00'],
  ['1.2.', undefined],
  ['2.500,00', undefined],
])('%s is entered as %s', (typed, text) => expect(normaliseAmount(typed)).toBe(text))

test('what was paid out has left the main page’s balance, once', async () => {
  await openPage('SpendSaveHome')
  const before = balanceOf('spendSave')
  await press('Withdraw')
  await withdraw('1234.56')
  // This second press comes while the first is under way and must not create a second order; the
  // single-element array expected below checks that.
  fireEvent.click(button())
  // A result for a different order must not end this one.
  await host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify({ orderNo: 'another' }) })
  await host.answer('paid')
  await screen.findByText('Successful')
  // ₦1,234.56 is sent as 123456 minor units.
  expect(requests(CREATE)).toMatchObject([{ principal: 123456, payoutOptionType: 1 }])
  expect(host.commandsSent('new_withdrawal_cashier/open')).toMatchObject([
    { orderAmount: 123456, payerAccountType: '45', payeeAccountType: '1' },
  ])
  resetLastTime()
  await press('Complete')
  await screen.findByText(getAmountWithCurrency(before - 123456))
  await screen.findByText('-₦1,234.56')
})

// The rows lie on both sides of a version boundary: 6.15.0 on iOS, 6.14.0 on Android. Older
// versions open a host page with the given path; for newer ones no path is expected.
test.each([
  ['ios', '6.14.9', '/manage_money/spend_save_preview_activity', 'refused', 'Transaction Failed'],
  ['android', '6.13.9', '/core/rn_preview', 'running', 'Processing'],
  ['ios', '6.15.0', undefined, 'paid', 'Successful'],
  ['android', '6.14.0', undefined, 'paid', 'Successful'],
] as const)('%s %s opens its own checkout', async (platform, version, path, outcome, result) => {
  host.facts.version = version
  await openPage('SpendSaveWithdraw', {}, { platform })
  await withdraw('500')
  await host.answer(outcome)
  await screen.findByText(result)
  expect(screen.getByText('₦500.00')).toBeTruthy()
  expect(host.pages[0]?.path).toBe(path)
})

test('whoever left the checkout finds no amount to order again', async () => {
  await openPage('SpendSaveWithdraw')
  await withdraw('1500.5')
  await expect.poll(() => host.showing).toBeTruthy()
  // The connection fails before the member returns, so the reload on return fails and offers
  // Retry.
  network.mode = 'offline'
  await host.leave()
  const retry = await screen.findByText('Retry')
  network.mode = 'normal'
  fireEvent.click(retry)
  // The typed 1500.5 is gone after the reload, so one more press cannot order it again.
  await screen.findByDisplayValue('')
  expect(isDisabled()).toBe(true)
})

test('a newcomer accepts the terms, and has an account before the order', async () => {
  server.use(post(OPEN_TILLORA, () => fail('1', 'Not today')))
  await openPage('SpendSaveWithdraw', {}, { example: 'tilloraNewcomer' })
  await withdraw('500')
  await press('Withdraw to')
  await press('Tillora Balance')
  await press('Agree')
  fireEvent.click(button())
  // The first toast answers the press before the terms were accepted, the second the refused
  // account opening. Neither attempt may reach the order request.
  await expect.poll(() => host.toasts).toEqual(['Please Accept Terms and Conditions', 'Not today'])
  expect(requests(CREATE)).toEqual([])

  server.resetHandlers()
  await act(async () => {})
  fireEvent.click(button())
  await host.leave()
  expect(host.commandsSent('new_withdrawal_cashier/open')).toMatchObject([{ payeeAccountType: '40' }])
  // Once the account exists, the terms are no longer asked for.
  expect(screen.queryByRole('checkbox')).toBeNull()
})

test('an account that was opened although no reply came is not opened again', async () => {
  await openPage('SpendSaveWithdraw', {}, { example: 'tilloraNewcomer' })
  await type('500')
  fireEvent.click(await screen.findByRole('checkbox'))
  await expect.poll(isDisabled).toBe(false)
  // The estimate for the typed amount is not to be lost too.
  await expect.poll(() => screen.queryByText('--')).toBeNull()
  // The request takes effect but its reply is lost, so the page sees a failure although the
  // account now exists.
  network.mode = 'lost'
  fireEvent.click(button())
  await expect.poll(() => host.toasts).toHaveLength(1)
  expect(requests(CREATE)).toEqual([])
  network.mode = 'normal'
  await act(async () => {})
  fireEvent.click(button())
  await expect.poll(() => requests(CREATE)).toHaveLength(1)
  // Still one toast: the second press went on to the order without another failure.
  expect(host.toasts).toHaveLength(1)
})

test('nothing goes into Tillora while nobody knows whether the member has an account there', async () => {
  const NEWCOMER = '/api/postpay-virtual-bank/v1/postpay/account/isTilloraNewcomer'
  server.use(get(NEWCOMER, () => fail('1', 'Not now')))
  await openPage('SpendSaveWithdraw', {}, { example: 'tilloraNewcomer' })
  await press('Withdraw to')
  await press('Tillora Balance')
  await withdraw('500')
  // The handler is replaced only after three failed queries, so the press above found the newcomer
  // state unknown.
  await expect.poll(() => requests(NEWCOMER)).toHaveLength(3)
  server.resetHandlers()
  await act(async () => {})
  fireEvent.click(button())
  await expect.poll(() => host.toasts.at(-1)).toBe('Please Accept Terms and Conditions')
  expect(requests(CREATE)).toEqual([])
  fireEvent.click(await screen.findByRole('checkbox'))
  fireEvent.click(button())
  await expect.poll(() => requests(CREATE)).toMatchObject([{ payoutOptionType: 2 }])
  expect(requests(OPEN_TILLORA)).toHaveLength(1)
})

// 999999 lies within the general limits of the first row, so only the balance can rule it out.
test.each([
  ['0.99', 'Please enter an amount between ₦1.00 - ₦1,000,000.00'],
  ['999999', 'The amount is above your Spend & Save balance'],
])('%s cannot be withdrawn', async (amount, error) => {
  await openPage('SpendSaveWithdraw')
  await type(amount)
  await screen.findByText(error)
  expect(isDisabled()).toBe(true)
  fireEvent.click(screen.getByLabelText('Clear'))
  expect(screen.queryByText(error)).toBeNull()
})

// Were the missing balance read as 0, 500 would exceed it and the button would stay disabled.
test('a balance that is missing is no balance of 0', async () => {
  server.use(get('/api/finance-account-core/v1/spendSave/account/getAccountForSpendSave', () => ok({ isOpen: true })))
  await openPage('SpendSaveWithdraw')
  await type('500')
  await screen.findByText('Spend & Save Balance (--)')
  await expect.poll(isDisabled).toBe(false)
})

test('the interest loss of an earlier amount is never shown', async () => {
  // Holds back the reply for 100, whose interest of 777 would show as ₦7.77.
  const { answer, reply } = later(ok([{ daysDesc: '1 day', interest: 777 }]))
  server.use(post(TRIAL, reply))
  await openPage('SpendSaveWithdraw')
  await type('100')
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  server.resetHandlers()
  await type('1000')
  await screen.findByText('₦150')
  // The old reply arrives after the newer estimate is on the screen, and must not replace it.
  await act(async () => answer())
  await expect.poll(() => requests(TRIAL)).toHaveLength(2)
  expect(screen.queryByText('₦7.77')).toBeNull()
})
