/*
 * Tests the page of a single claim against a simulated host and back-end. The claim and its
 * transactions come from two requests, DETAIL and ORDERS, so a test can refuse or delay one and
 * leave the other alone. notify() plays the host that tells the open page to refresh, and
 * transactions() opens the layer with the transactions, reads their names and closes it again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { resetLastTime } from 'app/utils'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { host, later, openPage, requests, server } from '../../../../simulator/testing'

const CUSTOMER = '/api/c-bff-product/kovalo/api/cfront/customer'
const DETAIL = `${CUSTOMER}/getFeedbackCompensationDetail`
const ORDERS = `${CUSTOMER}/listFeedbackCompensationOrder`

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
/**
 * Takes the raw string, so a test can also send broken JSON.
 */
const notify = (params?: string) => host.notify('freshKovaSafeFeedback', { rn_key_params: params })
const transactions = async () => {
  await press('View Transactions')
  // queryAllByText gives an empty array when nothing matches, so [] is a result and not an error.
  const names = screen.queryAllByText(/^(Transfer to|Card payment|Airtime)/).map(({ textContent }) => textContent)
  await press('Close')
  // Waits until the layer is gone, so that a following call cannot press the button of the old
  // one.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Close' })).toBeNull())
  return names
}

test('a claim asks for information on a web page, and closes once it only has to be read', async () => {
  await openPage('KovaSafeFeedback', { id: 'KS240618002' })
  await screen.findByText('KS240618002')
  expect(await transactions()).toHaveLength(3)
  expect(await transactions()).toHaveLength(3)
  await press('Awaiting Additional Information')
  // The repeated press must open nothing: host.pages holds a single page.
  await press('Awaiting Additional Information')
  expect(host.pages).toMatchObject([
    { params: { url: expect.stringMatching(/\/kova-safe\/update-feedback\?feedbackNo=KS240618002$/) } },
  ])
  // The host tells the screen that the claim has changed.
  await host.leave()
  // Confirm follows soon after the presses above. Clearing the time of the last tap keeps it from
  // being taken for a repeated one.
  resetLastTime()
  await screen.findByText('Under Review')
  await press('Confirm')
  expect(host.showsLayer).toBe(false)
})

test('without a claim nothing is asked for, and nothing is made up', async () => {
  await openPage('KovaSafeFeedback')
  await screen.findByText('No Data')
  // No params, broken JSON, an object without an id and null: none of them may lead to a request
  // for a claim.
  for (const params of [undefined, '{', '{}', 'null']) await notify(params)
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull()
  expect(requests(DETAIL)).toEqual([])
})

test('a notice moves the page to another claim, and what comes late of the first one is dropped', async () => {
  const refusal = fail('KS_0001', 'No transactions now')
  const first = later(refusal)
  // The first claim's transactions are held back until first.answer(), those of any other claim
  // are refused at once.
  server.use(post(ORDERS, ({ body }) => (body.feedbackNo === 'KS240618002' ? first.reply() : refusal)))
  await openPage('KovaSafeFeedback', { id: 'KS240618002' })
  await screen.findByText('KS240618002')
  await notify('{"id":"KS240618001"}')
  await screen.findByText('KS240618001')
  await waitFor(() => expect(host.toasts).toEqual(['No transactions now']))
  // The first claim's reply arrives when the page has already moved on, and the page has to stay
  // with the second claim.
  first.answer()
  await waitFor(() => expect(requests(ORDERS)).toHaveLength(2))
  expect(await transactions()).toEqual([])
  screen.getByText('KS240618001')
})

test('the transactions of a claim stay when they cannot be loaded again, and go with their claim', async () => {
  await openPage('KovaSafeFeedback', { id: 'KS240618001' })
  await screen.findByText('KS240618001')
  await waitFor(() => expect(requests(ORDERS)).toHaveLength(1))
  server.use(post(ORDERS, () => fail('KS_0001')))
  // The same id again reloads the claim, and the refused reload leaves its two transactions in
  // place.
  await notify('{"id":"KS240618001"}')
  await screen.findByText('Network error, please try again.')
  expect(await transactions()).toHaveLength(2)
  // Another id drops them, although the new claim's own transactions are refused as well.
  await notify('{"id":"KS240618002"}')
  await screen.findByText('KS240618002')
  expect(await transactions()).toEqual([])
  // A lost reply does not say that there are none.
  await press('View Transactions')
  expect(screen.queryByText('No transactions')).toBeNull()
  server.resetHandlers()
  await press('Retry')
  await screen.findByText(/^Card payment/)
})

test('a claim that cannot be loaded says so, and leaves no loader behind', async () => {
  // A successful reply without data counts as a failed load, and the transactions are then not
  // asked for.
  server.use(post(DETAIL, () => ok()))
  await openPage('KovaSafeFeedback', { id: 'KS240618002' })
  await screen.findByText('Loading Failed')
  expect(screen.queryByLabelText('Loading')).toBeNull()
  expect(requests(ORDERS)).toEqual([])
})

// The status alone does not decide: 3 reads "Successful" with an amount but "Processing" with 0,
// and 4 reads "Rejected" without an amount but "Processing" with 500. The unknown 9 reads
// "Processing" too.
test.each([
  [3, 500, 'Successful'],
  [3, 0, 'Processing'],
  [4, undefined, 'Rejected'],
  [4, 500, 'Processing'],
  [9, undefined, 'Processing'],
])('a claim with the status %s and %s kobo granted reads "%s"', async (status, compensationAmount, text) => {
  server.use(post(DETAIL, () => ok({ feedbackNo: 'KS1', status, compensationAmount })))
  await openPage('KovaSafeFeedback', { id: 'KS1' })
  await screen.findByText(text)
  // 500 kobo are 500 / 100 = ₦5.00, which may show only where they were granted.
  expect(screen.queryByText('₦5.00') !== null).toBe(compensationAmount === 500)
  // A grant of 0, or none, must not add a second zero amount to the page.
  expect(screen.getAllByText('₦0.00')).toHaveLength(1)
})
