/*
 * Drives the whole loan home against the simulated backend and checks what the member sees, which
 * requests go out and which pages or products open. alertOf opens the page with a prepared example
 * and returns queries limited to the alert, and outcome collects what the presses led to. Timers
 * are faked, so pass can jump over animations and delays. Tests that expect nothing to happen let
 * time pass first, since an early look would prove nothing.
 */
import { act, cleanup, fireEvent, screen, within } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { repay } from '../../../../../simulator/backend/loans/book'
import { borrowed } from '../../../../../simulator/backend/loans/members'
import { news } from '../../../../../simulator/backend/loans/popUps'
import { fail, get, ok, post } from '../../../../../simulator/backend/reply'
import { topLayer } from '../../../../../simulator/host/stage'
import { enterContainer, host, later, openPage, renderInKit, requests, server } from '../../../../../simulator/testing'
import { LOAN_SWITCHES } from '../../shared/switches'
import { resolveDaysChangePayload } from './amountPayload'
import { AmountInterestAlertContent } from './components/AmountInterestAlertContent'

const POP_UPS = '/api/loan/api/v1/velto2023/queryPopUpsV2'
const READ = '/api/loan/api/v1/velto2023/readPopUps'

/** The test browser loads no pictures: each one fails at once. */
class FailingImage {
  /**
   * The error comes from a timer and not from the setter itself, so a handler that is assigned
   * after src still gets it.
   */
  onerror?: () => void
  set src(_: string) {
    setTimeout(() => this.onerror?.())
  }
}

// Only the timeouts are faked, and they also move on with real time, so waiting for a text or a
// request does not stall.
beforeEach(() => {
  vi.stubGlobal('Image', FailingImage)
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] })
})
// Unmounts first, while the fake clearTimeout can still clear the timers that the components
// started.
afterEach(() => {
  cleanup()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms))

/**
 * Searches inside the nearest modal only, because the home behind it can have buttons with the
 * same words. Waiting for exactly one request also shows that the page does not ask twice.
 */
async function alertOf(example: string, words: string) {
  await openPage('LoanHome', {}, { example })
  await expect.poll(() => requests(POP_UPS)).toHaveLength(1)
  const text = await screen.findByText(words, { exact: false })
  return within(text.closest('[aria-modal]') as HTMLElement)
}

/** The products that were borrowed from, and the pages that were opened. */
const outcome = () => [
  ...host.commandsSent('credit/routeManager').map(command => (command as { loanProduct: string }).loanProduct),
  ...host.pages.map(({ path }) => path.split('=').at(-1)),
]

// Each row names the example, a text of the alert, the button, the expected outcome and the type
// that is reported as read. An empty outcome means that the button only closes the alert, and
// undefined that no read request goes out. outcome keeps the part of a path after its last '='; a
// path without one stays whole.
test.each([
  ['alertRaised', 'Loan amount has increased', 'Borrow', ['CASH_LOAN'], 'quotaChange'],
  ['alertCardRaised', 'Credit Amount has increased', 'Check', [], 'quotaChange'],
  ['alertBusinessRaised', 'Loan Amount has increased', 'View', ['BusinessLoanCreditUseInfo'], 'quotaChange'],
  ['alertCashOpen', '₦14,400', 'Borrow', ['CASH_LOAN'], 'cashOpen'],
  ['alertInstallmentOpen', '4 Terms, 30 days/term', 'Borrow', ['INSTALLMENT_LOAN'], 'installmentLoanOpen'],
  ['alertDiscount', 'Interest discount', 'Borrow', ['CASH_LOAN'], 'calcReturnSendCoupon'],
  ['alertVoucher', '-₦500.00', 'Repay Now', ['LoanRepayHome'], 'cashMarketingRepayCoupon'],
  ['alertOverdueCoupon', '₦800.00', 'Repay Now', ['LoanRepayHome'], undefined],
  ['alertSendCoupon', 'Time-Limited Loan Discount', 'OK', [], undefined],
  ['alertVeltoUnfrozen', 'active again', 'Use Now', ['/credit_score/ya_repay_activity'], 'veltoUnFrozen'],
  ['multiLoanOffer', 'Independent', 'Claim & Borrow', ['INSTALLMENT_LOAN'], undefined],
])('%s shows "%s"; "%s" does its work once', async (example, words, button, work, type) => {
  const press = (await alertOf(example, words)).getByText(button)
  fireEvent.click(press)
  // The element was looked up before the first press, so the second press reaches it even while
  // the alert is leaving. Work done twice would make the list too long for toEqual.
  fireEvent.click(press)
  await pass(1000)
  await expect.poll(outcome).toEqual(work)
  expect(screen.queryByText(words, { exact: false })).toBeNull()
  await expect.poll(() => requests(READ)).toEqual(type ? [{ type }] : [])
})

test('an alert that was read gives way to the next; a far due date hides none', async () => {
  borrowed(ACCOUNT_TYPE.CASH_LOAN, 100_000, 20)
  LOAN_SWITCHES.USE_RN_LOAN_HOME_ALERTS = true
  news.popUps = { calcReturnSendCoupon: true, cashUnFrozen: true }
  await openPage('LoanHome')
  await screen.findByText('Interest discount')
  // The read request must be out before the page is unmounted, or the second visit could get the
  // same alert again.
  await expect.poll(() => requests(READ)).toHaveLength(1)
  cleanup()
  await openPage('LoanHome')
  expect(await screen.findByText(/active again/)).toBeTruthy()
})

// Holds back the first pop-up answer, which still tells of a debt, until the member has repaid in
// the container.
test('a due alert that comes while the member repays does not show afterwards', async () => {
  const late = later(ok({ repaymentInfo: { cashCardInfo: { status: 1, day: 5 } } }))
  server.use(get(POP_UPS, late.reply))
  await openPage('LoanHome', {}, { example: 'alertOverdue' })
  await expect.poll(() => late.reply.mock.calls).toHaveLength(1)
  fireEvent.click(screen.getAllByText('Repay')[0] as Element)
  await enterContainer()
  repay(ACCOUNT_TYPE.CASH_LOAN, 100_000_000, 'R1')
  // Drops the held handler before the old answer is released, so the next query gets the backend's
  // normal reply.
  server.resetHandlers()
  await act(async () => late.answer())
  await pass(1000)
  await act(async () => topLayer()?.leave())
  await pass(1000)
  // Two requests prove that the home asked again after the container closed, so the missing alert
  // is not due to a missing query.
  await expect.poll(() => requests(POP_UPS)).toHaveLength(2)
  await pass(1000)
  expect(screen.queryByText('Repay Now')).toBeNull()
})

test('switched off, nothing is asked', async () => {
  await openPage('LoanHome', {}, { example: 'overdue' })
  await screen.findByText('Overdue 5 Days')
  await pass(1000)
  expect(requests(POP_UPS)).toEqual([])
})

test('a plan whose amount comes in naira shows the limit, not a hundredth of it', async () => {
  const alert = await alertOf('alertCashOpen', 'Your cash loan is ready')
  expect(alert.getByText('₦80,000')).toBeTruthy()
})

// With a working plan this example shows ₦14,400 of interest, as the table above expects. When the
// plan fails, the row has to go and the alert still shows.
test('costs that are not the member’s do not show', async () => {
  server.use(post('/api/velto-service/v3/velto/cash/repayment-plan', () => fail('VL000500')))
  const alert = await alertOf('alertCashOpen', 'Your cash loan is ready')
  expect(alert.queryByText('Interest')).toBeNull()
})

// The first function runs before the press and the second right after it. So one case presses a
// button of a closed alert, and the other unmounts the page while the action may still be waiting.
test.each([
  ['was closed first', (alert: ReturnType<typeof within>) => fireEvent.click(alert.getByLabelText('Close')), () => {}],
  ['goes with its screen', () => {}, cleanup],
])('a due alert that %s starts no repayment', async (_, before, after) => {
  const alert = await alertOf('alertDueSoon', 'Due Date Count Down')
  const repay = alert.getByText('Repay Now')
  before(alert)
  fireEvent.click(repay)
  after()
  await pass(1000)
  expect(outcome()).toEqual([])
})

test('the amount alert shows half a second after its picture has settled', async () => {
  renderInKit(
    <AmountInterestAlertContent payload={resolveDaysChangePayload(16, 30)} onClose={vi.fn()} onPrimary={vi.fn()} />,
  )
  // One millisecond is enough for the picture to fail. A failed picture counts as settled, so the
  // half second starts here.
  await pass(1)
  // A window would take the touches meant for the home.
  expect(document.querySelector('[aria-modal]')).toBeNull()
  await pass(500)
  expect(screen.getByText('30 Days')).toBeTruthy()
})
