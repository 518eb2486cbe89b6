/*
 * Runs the form for a higher limit and the reassessment of a high-value user against a simulated
 * host and back-end. A test opens a page, acts as the member would, and then checks the screen,
 * the host's toasts or the recorded requests. Replies swapped in with `server.use` must be in
 * place before the step that asks for them.
 */
import { fireEvent, screen } from '@testing-library/react'
import { RAISE_JOB_STATUS } from 'app/constants'
import { expect, test } from 'vitest'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { host, network, openPage, requests, server } from '../../../../../simulator/testing'

const APPLY = '/api/loan/api/v2/cashLoan/applyIncreaseQuota'
const tap = async (text: string) => fireEvent.click(await screen.findByText(text))

/**
 * Ends with the press on "Apply" and waits for no reply, so that a test can check either a refusal
 * by the form or what the server answers.
 */
async function fillIn(value: string, example = 'default') {
  await openPage('LoanAmountApply', {}, { example })
  await screen.findByText(/You can apply/)
  await tap('Please select')
  await host.answer('Rent')
  await screen.findByText('Rent')
  fireEvent.change(screen.getByRole('textbox'), { target: { value } })
  await tap('Apply')
}

// The range is ₦500 to ₦50,000: 0.01 is below it, 50,001 above it. The form itself refuses, which
// the empty list of requests proves.
test.each([
  ['0.01', 'We recommend to enter amount higher than ₦500'],
  ['50,001', 'We recommend to enter amount less than ₦50,000'],
  ['', 'This item must be filled in'],
])('"%s" uses up no application', async (value, message) => {
  await fillIn(value)
  await screen.findByText(message)
  expect(requests(APPLY)).toEqual([])
})

test('a granted increase is told here, and not again on the loan home', async () => {
  await fillIn('20,000')
  await screen.findByText('+₦10,000')
  // The form takes naira and sends minor units: 20,000 × 100 = 2,000,000.
  expect(requests(APPLY)).toMatchObject([{ expectedIncreaseAmount: 2_000_000, usageOfLoan: 'Rent' }])
  await expect.poll(() => requests('/api/loan/api/v1/velto2023/readPopUps')).toEqual([{ type: 'quotaChange' }])
  await host.back()
  expect(screen.getByRole('textbox')).toHaveProperty('value', '')
  await screen.findByText('2')
})

test("the month's last try leads to the tasks, and its close mark leaves", async () => {
  await fillIn('500', 'lastTry')
  await screen.findByText('Check Amount Increase Tasks')
  fireEvent.click(screen.getByLabelText('Close'))
  expect(host.showsLayer).toBe(false)
})

test('an application that fails says so, and the number that is left is read again', async () => {
  server.use(post(APPLY, () => fail('X', 'Please try tomorrow')))
  await fillIn('20,000')
  await expect.poll(() => host.toasts).toEqual(['Please try tomorrow'])
  await expect.poll(() => requests('/api/loan/api/v2/cashLoan/checkApplyIncreaseQuota')).toHaveLength(2)
})

test('an application that was counted without a reply is not ready to be sent again', async () => {
  Object.assign(network, { mode: 'lost', only: APPLY })
  await fillIn('20,000')
  await expect.poll(() => host.toasts).toEqual([expect.stringMatching(/^Application submitted/)])
  expect(screen.getByRole('textbox')).toHaveProperty('value', '')
})

test.each([
  [RAISE_JOB_STATUS.Pending, /We are assessing your offer/],
  [RAISE_JOB_STATUS.Success, 'Borrow Now'],
])('a reassessment with the status %i is not called failed, whatever became of its start', async (status, words) => {
  // The page must load with the usual replies to offer "Get". The replies swapped in afterwards
  // make the start fail, while the status query reports a job that exists, and the status wins.
  await openPage('HighValueUser')
  const start = await screen.findByText('Get')
  server.use(
    post('/api/cfront/cashLoan/submit', () => fail('X')),
    post('/api/loan/cashLoan/creditIncrease/queryHighValueUser', () => ok({ raiseJobStatus: status })),
  )
  fireEvent.click(start)
  await screen.findByText(words)
  expect(screen.queryByText('Failed')).toBeNull()
})

test('a reassessment that cannot be started can be tried again', async () => {
  server.use(post('/api/cfront/cashLoan/submit', () => fail('X')))
  await openPage('HighValueUser')
  await tap('Get')
  await screen.findByText('Failed')
  // Without the failing reply the second start succeeds.
  server.resetHandlers()
  await tap('Try Now')
  await screen.findByText(/We are assessing your offer/)
})
