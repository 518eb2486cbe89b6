/*
 * Runs the credit result page and the dialogs for leaving a step against a simulated back-end and
 * host, and checks what the user sees, which requests went out and what the host was asked to do.
 * Time is partly faked: `reads` moves the clock on so that polling can be followed without real
 * waiting. Tests steer the outcome through a named example, through the shared simulator objects,
 * or by overriding a single endpoint. The later tests mount a small screen of their own around
 * `useCancelCreditProcess`.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { routerMap, routes } from 'app/main/routes'
import { Text } from 'design-kit'
import { HttpResponse, http } from 'msw'
import { useRef } from 'react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { loanBank } from '../../../../simulator/backend/loans/bank'
import { credit, DECLINED } from '../../../../simulator/backend/loans/credit'
import { decisions } from '../../../../simulator/backend/loans/creditResult'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { stage } from '../../../../simulator/host/stage'
import { host, network, openPage, requests, server } from '../../../../simulator/testing'
import { CreditAlertDialog, type MessageHost } from '../credit'
import { useCancelCreditProcess } from './exit/useCancelCreditProcess'

const STATUS = '/api/cfront/cashLoan/queryApplyStatusV2'
const INSTALLMENT = '/api/velto-service/mainLoan/queryInstallmentLoanData'
const CASH = '/api/velto-service/mainLoan/queryCashLoanData'

// Just these three are faked; promises and intervals stay real. `shouldAdvanceTime` lets the fake
// clock also move along with real time, without which the `findBy` and `waitFor` calls could wait
// forever.
beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout', 'Date'] }))
afterEach(() => void vi.useRealTimers())

/** Lets the given number of reads go by. */
async function reads(count: number) {
  for (let read = 0; read < count; read++) {
    // One read is 2000 ms of fake time, so `reads(25)` lets 50 seconds go by. The short timeout
    // after it gives replies and renders time to settle.
    await act(() => vi.advanceTimersByTimeAsync(2000))
    await act(() => new Promise(resolve => setTimeout(resolve, 20)))
  }
}
const tracked = (name: string) => host.events.filter(event => event.name === name)

// The first column names the simulator's example, the second a text that its result page shows.
test.each([
  ['default', '₦14,400.00'],
  ['jointOpening', 'Velto Credit Limit'],
  ['refused', 'Application Failed'],
  ['installment', '0.3% Daily'],
  ['installmentOlderLook', '(0.60%)'],
  ['highValue', '₦300,000.00'],
  ['raise', 'Successfully!'],
  ['raiseRefused', 'Failed'],
  ['business', 'You have Business Loan Amount of'],
  ['underReview', 'Application Submitted'],
])('the result "%s" shows %s and asks no more', async (example, text) => {
  await openPage('LoanCreditResult', {}, { example })
  await screen.findByText(text)
  // Two more periods pass after the result is on screen, so polling that went on would show up as
  // a second request.
  await reads(2)
  expect(requests(STATUS)).toHaveLength(1)
  expect(tracked('Loan_Credit_Loading_Show')).toHaveLength(1)
})

// Columns: the example, the one endpoint that is offline, a button that must show regardless, and
// a figure or text that may appear only once the connection is back.
test.each([
  ['installment', INSTALLMENT, 'Borrow All', '0.3% Daily'],
  ['highValue', INSTALLMENT, 'Borrow', '₦300,000.00'],
  ['installment', CASH, 'Borrow All', '0.3% Daily'],
  ['raise', CASH, 'Borrow Now', 'Available Amount'],
  ['default', '/api/velto-service/api/231215/queryWithdrawPreCheckV3', 'Borrow All', 'Click to see Loan Agreement'],
])('of the granted "%s", what was lost with %s is no zero, and comes later', async (example, only, button, figure) => {
  Object.assign(network, { mode: 'offline', only })
  await openPage('LoanCreditResult', {}, { example })
  await screen.findByText(button)
  // Matches a text that begins with "₦0" or is exactly "0": a figure that did not arrive must not
  // be shown as a zero amount.
  expect(screen.queryByText(/^₦0|^0$/)).toBeNull()
  network.mode = 'normal'
  await reads(2)
  await screen.findByText(figure)
})

test.each([
  ['the decision', STATUS],
  ['the terms', INSTALLMENT],
] as const)('after the sign-in of a session that ended before %s, the offer is complete', async (_what, url) => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post(url, () => fail('CFRONT_000002')))
  await openPage('LoanCreditResult', {}, { example: 'installment' })
  await waitFor(() => expect(host.showing).toBeTruthy())
  // 50 seconds pass while the sign-in is open. The single call expected at the end shows that this
  // time did not open a second one.
  await reads(25)
  // The normal replies must be back before the sign-in is left, since the page asks again on
  // return.
  server.resetHandlers()
  await host.leave()
  await screen.findByText('0.3% Daily')
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

test.each(['CFRONT_000009', 'CFRONT_000019'])('a granted credit shows, although its terms meet %s', async code => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post(INSTALLMENT, () => fail(code)))
  await openPage('LoanCreditResult', {}, { example: 'installment' })
  await screen.findByText('Borrow All')
})

// The second column is the address that the web view must receive. With `undefined`, the user must
// land on the loan home instead.
test.each([
  ['/kovalo-card/credit/credit-result', /^https:[^?]+kovalo.example.kovalo-card.credit.credit-result$/],
  ['https://evil.example', undefined],
])('after an application for the card, "%s" opens only as a page of our own', async (successUrl, url) => {
  await openPage('LoanCreditResult', { loanProduct: 'KOVALO_CARD', successUrl }, { example: 'default' })
  await waitFor(() => expect(host.pages).toHaveLength(1))
  if (url) expect(host.pages).toMatchObject([{ path: '/common/webview', params: { url: expect.stringMatching(url) } }])
  else expect(host.pages).toMatchObject([{ path: expect.stringMatching(/LoanTabHome$/) }])
})

test('"Borrow All" leads to a loan of the amount that was granted', async () => {
  await openPage('LoanCreditResult', {}, { example: 'default' })
  fireEvent.click(await screen.findByText('Borrow All'))
  // The field holds whole naira. The agreement test further down expects the same grant as
  // 8,000,000 minor units: 8,000,000 / 100 = 80,000.
  expect(await screen.findByDisplayValue('80000')).toBeTruthy()
})

test('after a refusal the loan home says so too', async () => {
  await openPage('LoanCreditResult', {}, { example: 'refused' })
  await screen.findByText('Application Failed')
  // Unmounts the result page, so the loan home has to learn of the refusal for itself and not from
  // a screen that is still mounted.
  cleanup()
  await openPage('LoanHome')
  expect(await screen.findByText(/^Declined/)).toBeTruthy()
})

test('who was refused reads what helps, also without a connection', async () => {
  await openPage('ApplicationResult', {}, { backend: 'offline' })
  await screen.findByText('Increase Kovalo balance and Financial assets')
  // Waits for the loader to go first; "Retry" might otherwise be missing merely because loading
  // had not ended.
  await waitFor(() => expect(stage.getState().loader).toBeUndefined())
  expect(screen.queryByText('Retry')).toBeNull()
})

// While offline the page keeps checking. Once the connection is back, a single read is enough, and
// the success is tracked once.
test('a lost connection is no refusal', async () => {
  await openPage('LoanCreditResult', {}, { example: 'default', backend: 'offline' })
  await screen.findByText('Checking Your Application')
  await reads(2)
  expect(screen.queryByText('Application Failed')).toBeNull()
  network.mode = 'normal'
  await reads(1)
  await screen.findByText('Borrow All')
  expect(tracked('Loan_Credit_Success_Show')).toHaveLength(1)
})

test('a refused read is one the third time running, a busy service never', async () => {
  // Worked through: the opening read and the first of the six meet CL000500, which makes two
  // running. Three SYS_0500 replies break the run. The last two of the six meet CL000500 again, so
  // the count is back at two and nothing is shown. The seventh read brings the third in a row, and
  // the refusal appears.
  const codes = ['CL000500', 'CL000500', 'SYS_0500', 'SYS_0500', 'SYS_0500']
  server.use(post(STATUS, () => fail(codes.shift() ?? 'CL000500', 'No')))
  await openPage('LoanCreditResult', {}, { example: 'default' })
  await reads(6)
  expect(screen.queryByText('Application Failed')).toBeNull()
  await reads(1)
  expect(await screen.findByText('Application Failed')).toBeTruthy()
})

test('after 30 reads without a decision the application counts as under review', async () => {
  // A successful reply without data is neither a grant nor a refusal, so the page goes on asking.
  server.use(post(STATUS, () => ok()))
  await openPage('LoanCreditResult', {}, { example: 'default' })
  // Lets more periods pass than the limit allows, so that the count of 30 proves that polling
  // stopped and did not just run out of time.
  await reads(40)
  await screen.findByText('Application Submitted')
  expect(requests(STATUS)).toHaveLength(30)
})

test('the agreement is computed for the granted limit, in minor units', async () => {
  const opened = vi.fn(() => null)
  const agreement = routes.NormalLoanAgreement
  // Puts a stub in place of the agreement screen, so that the props it is opened with can be read.
  // `routes` is shared by the tests here, hence the original is put back at the end.
  routes.NormalLoanAgreement = { screen: async () => ({ default: opened }) }
  await openPage('LoanCreditResult', {}, { example: 'default' })
  fireEvent.click(await screen.findByText('Click to see Loan Agreement'))
  await waitFor(() =>
    expect(opened.mock.lastCall?.at(0)).toMatchObject({ route: { params: { loanAmount: 8_000_000, accountType: 7 } } }),
  )
  if (agreement) routes.NormalLoanAgreement = agreement
})

/**
 * The least a screen needs for the hook: something to press and a mounted dialog, since the hook
 * shows its messages through the ref.
 */
function Step({ navigation }: { navigation: Navigation }) {
  const dialog = useRef<MessageHost>(null)
  const { onCancelCreditProcess } = useCancelCreditProcess(navigation, dialog)
  return (
    <>
      <Text onPress={onCancelCreditProcess}>Leave</Text>
      <CreditAlertDialog ref={dialog} />
    </>
  )
}
// `openPage` finds the screen by name, so it is registered both as a route and in the router map.
routes.Step = { screen: async () => ({ default: Step }) }
routerMap.set('Step', 'Step')

async function leave(loanProduct: string) {
  // Gives the simulated application the same product as the route parameters, so that back-end and
  // screen speak of the same loan.
  Object.assign(credit.applications[0] ?? {}, { product: loanProduct })
  await openPage('Step', { applyId: DECLINED, loanProduct })
  fireEvent.click(await screen.findByText('Leave'))
}

test.each([
  ['granted', 'Approved of ₦300000 installment amount'],
  ['refused', 'Application Failed'],
  ['review', 'Application Submitted'],
] as const)('a claimed offer is followed behind the loader until it is %s', async (verdict, text) => {
  // One undecided read comes before the verdict, which leaves time to see the loader while the
  // status is polled.
  Object.assign(decisions, { verdict, readsLeft: 1 })
  await leave('INSTALLMENT_LOAN')
  const claim = await screen.findByText('Claim')
  fireEvent.click(claim)
  // The second click must not submit again: the list expected at the end has exactly one hand-in.
  fireEvent.click(claim)
  await waitFor(() => expect(requests(STATUS)).toHaveLength(1))
  expect(stage.getState().loader).toBeDefined()
  await reads(2)
  await screen.findByText(text)
  await waitFor(() => expect(stage.getState().loader).toBeUndefined())
  expect(requests('/api/cfront/cashLoan/submit')).toMatchObject([{ channelEnum: 'RETURN_APPLY' }])
})

// Without a status the application is polled, and the verdict below is a grant. Status 3 ends in
// the refusal at once, although polling would have found a grant. Status 2 is polled and granted
// too, but its terms cannot be fetched, so the review page shows instead.
test.each([
  { case: 'a hand-in without a status', submitted: {}, text: 'Approved of ₦300000 installment amount' },
  { case: 'a refused hand-in', submitted: { applyStatus: 3 }, text: 'Application Failed' },
  {
    case: 'figures that a lost connection keeps back',
    submitted: { applyStatus: 2 },
    lost: INSTALLMENT,
    text: 'Application Submitted',
  },
])('a claimed offer with $case ends in "$text"', async ({ submitted, lost, text }) => {
  Object.assign(decisions, { verdict: 'granted', readsLeft: 0 })
  server.use(
    post('/api/cfront/cashLoan/submit', () => {
      // This reply stands in for the simulator's hand-in, so the application's status is set here
      // by hand.
      if (credit.applications[0]) credit.applications[0].status = 1
      return ok(submitted)
    }),
  )
  if (lost) server.use(http.post(`*${lost}`, () => HttpResponse.error()))
  await leave('INSTALLMENT_LOAN')
  fireEvent.click(await screen.findByText('Claim'))
  await screen.findByText(text)
  await waitFor(() => expect(stage.getState().loader).toBeUndefined())
})

// An empty reply makes the hook throw, which ends in a toast. The status must not be polled for an
// application that was never handed in.
test('a claimed offer whose hand-in returns no data was not submitted', async () => {
  server.use(post('/api/cfront/cashLoan/submit', () => ok()))
  await leave('INSTALLMENT_LOAN')
  fireEvent.click(await screen.findByText('Claim'))
  await waitFor(() => expect(host.toasts).toEqual(['Service busy, please try again later']))
  expect(stage.getState().loader).toBeUndefined()
  expect(requests(STATUS)).toEqual([])
})

test('a step that the host has opened with a tag for the plain way back offers nothing', async () => {
  // The tag arrives as `businessType`, which the hook reads when there is no `customerTag`.
  await openPage('Step', { applyId: DECLINED, loanProduct: 'INSTALLMENT_LOAN', businessType: 'APPLY_CHECK_TAG' })
  fireEvent.click(await screen.findByText('Leave'))
  await waitFor(() => expect(host.showsLayer).toBe(false))
})

test('the offer comes once; then leaving is only confirmed', async () => {
  await leave('INSTALLMENT_LOAN')
  await screen.findByText('Claim')
  // The first press has stored the time of the offer, so the second one takes the branch that
  // merely asks.
  fireEvent.click(screen.getByText('Leave'))
  await screen.findByText('Are you sure want to exit?')
  expect(screen.getByText('₦500,000')).toBeTruthy()
})
