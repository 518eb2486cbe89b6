/*
 * Opens the page against a simulated back-end and checks what leaves it: requests, toasts and
 * commands to the host. The small helpers below work the form as a merchant would, by role, label
 * and placeholder. The last tests skip the page and call `resolveChannel` and the settings adapter
 * directly. Tests set up their case by changing shared objects of the simulator, such as `network`
 * and `applications`, and the order matters: a form has to load before its network is broken.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { approvedAccount } from '../../../../../simulator/backend/businessLoan/account'
import { merchant } from '../../../../../simulator/backend/businessLoan/merchant'
import { applications } from '../../../../../simulator/backend/businessLoan/nodes'
import { fail, get, ok } from '../../../../../simulator/backend/reply'
import { host, network, openPage, requests, server } from '../../../../../simulator/testing'
import { getChannelEnumFromStore } from '../../route'
import { resetBusinessLoanRoute } from '../../route/testing'
import { resolveChannel } from './model'
import { getScenarioConfig } from './scenarios'
import apiAdapter from './settings'

const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const CREDIT_SETTINGS = '/api/sme-bff-product/merchant/loan/credit/approval/setting'
const CREDIT = { channelEnum: 'CREDIT_APPROVAL' }

// Runs before each test, so that none begins with the route that the one before it left.
beforeEach(resetBusinessLoanRoute)

const amount = () => screen.getByPlaceholderText<HTMLInputElement>('Enter your expected amount')
const type = (value: string) => fireEvent.change(amount(), { target: { value } })
/**
 * `findByRole` waits, which is needed because the options appear only after the settings have
 * loaded.
 */
const choose = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('radio', { name }))
/**
 * `getByRole` would throw if several buttons had this name, so the first of them is taken.
 */
const button = () => screen.getAllByRole('button', { name: 'Confirm' })[0] as HTMLElement
/**
 * A button without the attribute counts as enabled.
 */
const isEnabled = () => button().getAttribute('aria-disabled') !== 'true'

/**
 * Waits first, as the button can still be disabled while settings or input are being processed.
 */
async function confirm() {
  await waitFor(() => expect(isEnabled()).toBe(true))
  fireEvent.click(button())
}

/**
 * A choice in the popup has to be confirmed there. The button is searched inside the popup, so
 * that the page's own one is not pressed.
 */
async function choosePurpose(name: string) {
  fireEvent.click(screen.getByTestId('picker-loanPurpose'))
  await choose(name)
  fireEvent.click(screen.getByTestId('picker-loanPurpose-popup').querySelector('[role=button]') as Element)
}

test('a credit application starts once, in kobo and with ids, and the form shows it next time', async () => {
  const page = await openPage('IncreaseLoanPurpose', CREDIT)
  await choose('Monthly')
  await choose('91 - 120 days')
  await choosePurpose('Open New Store / Branch')
  type('250000')
  // The element is kept so that the second click below hits the very same button, even if the page
  // has changed by then.
  const pressed = button()
  await confirm()
  fireEvent.click(pressed)

  await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
  // Lists are also compared by length, so a second start would fail here. 250,000 naira are
  // 25,000,000 kobo, and the choices arrive as ids, not as positions.
  expect(requests(START)).toMatchObject([
    {
      ...CREDIT,
      product: 'KOVALO_BUSINESS_LOAN',
      loanAmount: 25_000_000,
      frequency: 2,
      loanTerm: 2,
      loanPurpose: 13,
      applicationLatitude: expect.any(Number),
    },
  ])
  // `toMatchObject` ignores additional names, so an absent one needs its own check.
  expect(requests(START)[0]).not.toHaveProperty('preferredVerificationMethod')

  // The second opening starts from an empty form, so what it shows can only come from the stored
  // preference.
  page.unmount()
  await openPage('IncreaseLoanPurpose', CREDIT)
  await screen.findByDisplayValue('Open New Store / Branch')
  expect(amount().value).toBe('250,000')
  expect(screen.getAllByRole('radio', { checked: true }).map(tile => tile.textContent)).toEqual([
    'Monthly',
    '91 - 120 days',
  ])
})

// With "lost" the start reaches the back-end but its reply does not come back. The application
// then exists although the page has seen a failure, and the next start must still carry its id.
test.each([
  ['CREDIT_APPROVAL', 'normal'],
  ['CREDIT_APPROVAL', 'lost'],
  ['INCREASE_AMOUNT', 'normal'],
  ['INCREASE_AMOUNT', 'lost'],
  ['CREDIT_REASSESSMENT', 'lost'],
] as const)(
  '%s, %s: the form resumes what was started from it, also when it is opened anew',
  async (channelEnum, mode) => {
    const open = () => openPage('IncreaseLoanPurpose', { channelEnum }, { example: 'filledIn' })
    const page = await open()
    await screen.findByDisplayValue('750,000')
    if (channelEnum !== 'CREDIT_APPROVAL') approvedAccount()
    network.mode = mode
    await confirm()
    await expect.poll(() => requests(START)).toHaveLength(1)
    // A lost reply ends in a toast, a normal one in a new page. Waiting for either makes sure that
    // the first attempt is over before the page is closed.
    if (mode === 'lost') await expect.poll(() => host.toasts).toHaveLength(1)
    else await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
    page.unmount()
    // Read after the first start, since a value taken out earlier would not follow a later change
    // of the merchant.
    const { applyId } = merchant
    network.mode = 'normal'
    await open()
    await confirm()
    await expect.poll(() => requests(START)).toHaveLength(2)
    // An empty object matches any request, so the line below checks that the first start had no
    // id.
    expect(requests(START)).toMatchObject([{}, { applyId }])
    expect(requests(START)[0]).not.toHaveProperty('applyId')
  },
  10_000,
)

test('an application that could not be resumed is looked up', async () => {
  // A click during a running start would not begin another, so each attempt waits until the button
  // is no longer busy.
  const idle = () => waitFor(() => expect(button().getAttribute('aria-busy')).not.toBe('true'))
  await openPage('IncreaseLoanPurpose', CREDIT, { example: 'filledIn' })
  await confirm()
  await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
  await idle()
  // Refuses the second attempt, which already carries the id. The third must carry the same id and
  // not begin a new application.
  applications.startRefusal = fail('SYS_0500', 'Busy')
  await confirm()
  await expect.poll(() => host.toasts).toEqual(['Busy'])
  applications.startRefusal = undefined
  await idle()
  await confirm()
  await expect.poll(() => requests(START)).toHaveLength(3)
  const { applyId } = merchant
  expect(requests(START)).toMatchObject([{}, { applyId }, { applyId }])
}, 10_000)

test('a limit increase has no frequency, and sends the way of verification', async () => {
  // An empty channel and no other hint make this an increase.
  await openPage('IncreaseLoanPurpose', { channelEnum: '' }, { example: 'filledIn' })
  await screen.findByRole('radio', { name: /Video call/, checked: true })
  await choose(/Visit to your shop/)
  await confirm()
  await expect
    .poll(() => requests(START))
    .toMatchObject([{ channelEnum: 'INCREASE_AMOUNT', preferredVerificationMethod: 'SITE_VISIT' }])
  expect(requests(START)[0]).not.toHaveProperty('frequency')
})

test('a reassessment asks for its own settings, once', async () => {
  const queries: object[] = []
  // `push` returns the new length, so the reply holds a count and no lists. Required choices then
  // have no options, and the page offers a retry.
  server.use(get(CREDIT_SETTINGS, ({ query }) => ok({ count: queries.push(query) })))
  await openPage('IncreaseLoanPurpose', { source: 'credit_reassess' })
  await screen.findByText('Retry')
  // Typing renders the page again, which must not load the settings again. The single query below
  // proves it.
  type('5000')
  expect(queries).toMatchObject([{ creditReassessment: 'true' }])
  expect(getChannelEnumFromStore()).toBe('CREDIT_REASSESSMENT')
})

test('a wrong amount and missing choices send nothing', async () => {
  await openPage('IncreaseLoanPurpose', CREDIT)
  await choose('Weekly')
  type('1500')
  await screen.findByText('Please enter an amount in increments of ₦1,000.')
  expect(isEnabled()).toBe(false)
  // A leading zero is not accepted, so the field becomes empty.
  type('0')
  expect(amount().value).toBe('')

  type('2000')
  await confirm()
  await screen.findByText('Please select What is the purpose of your loan')
  // A text matcher compares the whole text, so this finds the message of the loan days and not the
  // longer one of the purpose.
  await screen.findByText('Please select')
  await choose('> 180 days')
  expect(screen.queryByText('Please select')).toBeNull()
  expect(requests(START)).toEqual([])
})

test('what was typed outlasts settings that fail, and comes before the preference on record', async () => {
  // Only the settings are offline; other requests still get their replies.
  Object.assign(network, { mode: 'offline', only: CREDIT_SETTINGS })
  await openPage('IncreaseLoanPurpose', CREDIT, { example: 'filledIn' })
  const retry = await screen.findByText('Retry')
  type('9000')
  expect(isEnabled()).toBe(false)
  network.mode = 'normal'
  fireEvent.click(retry)
  // The choice comes from the record, while the amount typed before the retry stays.
  await screen.findByRole('radio', { name: 'Monthly', checked: true })
  expect(amount().value).toBe('9,000')
})

test.each([
  ['positionRefused', 'normal', 'Your location could not be found. Please try again.'],
  ['startRefused', 'normal', 'You already have an application under review.'],
  ['filledIn', 'offline', 'Your application could not be started. Please try again.'],
] as const)('%s, %s: the merchant is told once, and can try again', async (example, mode, toast) => {
  await openPage('IncreaseLoanPurpose', CREDIT, { example })
  await screen.findByDisplayValue('750,000')
  // Set after the form has loaded, so that in the offline case only the start fails.
  network.mode = mode
  await confirm()
  await expect.poll(() => host.toasts).toEqual([toast])
  await waitFor(() => expect(isEnabled()).toBe(true))
  expect(amount().value).toBe('750,000')
  expect(host.commandsSent('page/open')).toEqual([])
})

test('a start that is refused as approved already leads to the credit', async () => {
  await openPage('IncreaseLoanPurpose', CREDIT, { example: 'filledIn' })
  applications.startRefusal = fail('50100062', 'Approved already')
  await confirm()
  await expect.poll(() => host.events.map(({ name }) => name)).toContain('BusinessLoanMgntPageShow')
  expect(screen.queryByText('Loan Preference')).toBeNull()
})

// In turn: a passed channel beats `from`, an empty one does not, the route's name alone is enough,
// and the text "true" is not the boolean.
test.each([
  [{ params: { channelEnum: 'INCREASE_AMOUNT', from: 'BusinessLoanPre' } }, 'INCREASE_AMOUNT'],
  [{ params: { channelEnum: '', from: 'BusinessLoanPre' } }, 'CREDIT_APPROVAL'],
  [{ name: 'BusinessLoanCredit' }, 'CREDIT_APPROVAL'],
  [{ params: { isCredit: 'true' as never } }, 'INCREASE_AMOUNT'],
])('%j is %s', (route, channel) => expect(resolveChannel(route)).toBe(channel))

const read = (data: Record<string, unknown>) => apiAdapter.transformResponse(data, getScenarioConfig('increase'))

// The entry without a code is second, so it gets 1. Testing for a falsy code would have turned the
// last one into 2.
test('a code of 0 stays 0, and a missing one is the position', () => {
  const { loanTermItems } = read({ expectedDayList: [{ code: 2 }, {}, { code: 0 }] })
  expect(loanTermItems.map(({ id }) => id)).toEqual([2, 1, 0])
})

// Five usable names stay. Four are too few, "Top 90" looks like a term, and in the fourth row each
// name is too short or begins with a digit, so these become the seven built-in ones. No list at
// all gives no purposes.
test.each([
  [['Stock', 'Rent', 'Wages', 'Tools', 'Repairs'], 5],
  [['Stock', 'Rent', 'Wages', 'Tools'], 7],
  [['Stock', 'Rent', 'Wages', 'Tools', 'Top 90'], 7],
  [['aa', 'bb', 'cc', 'dd', '5 things'], 7],
  [undefined, 0],
])('the purposes %j become %i', (names, count) => {
  expect(read({ purposeList: names?.map(name => ({ name })) }).loanPurposeItems).toHaveLength(count)
})
