/*
 * Tests the screen that follows a checkout, from the polling of the order to the ways back home. A
 * simulated bank and host stand behind it: some tests set a fixed reply for the order query,
 * others open a prepared example, and one pays a term from start to end. Bank flags, replies and
 * remembered orders are set before the page opens, because it reads them while loading. The last
 * test covers the parser of the e-mail pop-up alone.
 */
import { fireEvent, screen, within } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { afterEach, expect, test, vi } from 'vitest'
import { loanBank } from '../../../../../simulator/backend/loans/bank'
import { loansOf } from '../../../../../simulator/backend/loans/book'
import { outstandingInfo } from '../../../../../simulator/backend/loans/homeData'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { prepareExample } from '../../../../../simulator/examples'
import { enterContainer, host, openPage, requests, server } from '../../../../../simulator/testing'
import { rememberOrder } from '../order'
import { parseEmailGuideAddPop } from './emailGuide'

const QUERY = '/api/cfront/cashLoan/repayOrder/queryDetail'

// Runs after a failed test too, so that fake timers do not leak into the next one.
afterEach(() => void vi.useRealTimers())

// A status of '1' as text works like the number. The empty error message of the second row gives
// way to the default sentence. A refused query proves nothing about the payment, so it shows
// 'Processing' and not a failure.
test.each([
  { reply: ok({ status: '1' }), shows: 'Successfully' },
  { reply: ok({ status: 2, errorMsg: '' }), shows: 'Your repayment request failed, please try again later.' },
  { reply: ok({ status: 3 }), shows: 'Processing' },
  { reply: fail('CFRONT_000002'), shows: 'Processing' },
])('the poll ends with $reply.data $reply.respCode and shows "$shows"', async ({ reply, shows }) => {
  // Fakes only the timeouts and lets them advance with real time, so that the page and the waiting
  // queries do not stall.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true })
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post(QUERY, () => reply))
  await openPage('LoanRepayResult', { orderNo: 'RP1' })
  await expect.poll(() => requests(QUERY)).toHaveLength(1)
  await screen.findByText(shows)
  // Ten seconds give another poll time to start. The request list must still hold the single entry
  // from before.
  await vi.advanceTimersByTimeAsync(10_000)
  expect(requests(QUERY)).toEqual([{ orderId: 'RP1', transType: null }])
  // A failed query must stay quiet as well; the screen itself tells the state.
  expect(host.toasts).toEqual([])
})

test("a phone's order is known again although the host names it by a number", async () => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post(QUERY, () => ok({ status: 1 })))
  // Stored under the text '4711', while the page below is opened with the number 4711. A lookup
  // that compares types strictly would miss it.
  await rememberOrder({ orderNo: '4711', accountType: ACCOUNT_TYPE.MOBILE_INSTALLMENT })
  await openPage('LoanRepayResult', { orderNo: 4711 })
  await screen.findByText('Successfully')
  // The query is found among the host's commands, which shows that the order was recognised as a
  // phone's.
  expect(host.commandsSent('vod/VODNetworking')).toMatchObject([{ path: QUERY }])
})

test('after a part payment the rest can be repaid', async () => {
  await openPage('LoanRepayResult', {}, { example: 'default' })
  await screen.findByText('₦20,000.00')
  fireEvent.click(screen.getByRole('button', { name: 'Repay' }))
  // The amount left over, ₦20,000.00, is what the repayment form proposes.
  expect(await screen.findByDisplayValue('20,000')).toBeTruthy()
})

test('a term that is paid on its last day is cleared', async () => {
  // Fills the simulated bank first; without it there would be no loan to look up on the next line.
  await prepareExample('LoanRepayMix', 'default')
  const [loan] = loansOf(ACCOUNT_TYPE.INSTALLMENT_LOAN)
  await openPage('LoanRepayHome', { loanNo: loan?.loanNo, loanProduct: 'INSTALLMENT_LOAN' })
  // Must be read before paying, since the comparison at the end needs the old debt.
  const before = outstandingInfo()?.amount ?? 0
  fireEvent.click(await screen.findByRole('button', { name: 'Repay' }))
  await host.answer('paid')
  // The host opens the result in a container of its own, so the search is confined to that one and
  // cannot match the form behind it.
  const { container } = await enterContainer()
  await within(container).findByText('Next repayment')
  expect(outstandingInfo()?.amount).toBeLessThan(before)
})

test('a phone leads back to its own home, which is told to refresh', async () => {
  await openPage('LoanRepayResult', {}, { example: 'phone' })
  await screen.findByText('Next Lock in')
  fireEvent.click(screen.getByText('Back to Home'))
  // The exact list also rules out a second refresh message.
  await expect.poll(() => host.commandsSent('notify/send')).toEqual([{ key: 'refreshLoanHome' }])
  expect(JSON.stringify(host.pages)).toContain('ya_home_mobile_installment_standalone_activity')
})

test("without the bank's loan home the back key leads to the finance tab", async () => {
  // With both flags off the way back is the host's main page on its finance tab.
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  await openPage('LoanRepayResult', {}, { example: 'failed' })
  await screen.findByText('Error')
  host.back()
  await expect
    .poll(() => host.commandsSent('credit/openRnPage'))
    .toEqual([{ path: '/main/home', reuseIfExists: true, closeSelf: true, tab: 'finance', fromRepaymentSuccess: true }])
})

test('the e-mail pop-up needs its type, a title and a button', () => {
  // Covers the clean-up of the message: the line break and the closing paragraph become newlines,
  // other tags vanish, and `&amp;lt;` is decoded twice, first to `&lt;` and then to `<`.
  const content = { title: ' Hi ', mainButtonText: 'Go', message: 'a<BR/>b</p><p>&amp;lt;' }
  // The content is JSON text inside the outer object, so it is stringified separately.
  const guide = (more: object, type = 'dialog_style_1') =>
    parseEmailGuideAddPop({ type, content: JSON.stringify({ ...content, ...more }) })
  expect(guide({})).toMatchObject({ title: 'Hi', message: 'a\nb\n<', showAtBottom: true })
  // A blank title, a foreign type and broken JSON each give null; the parser must not throw on the
  // last.
  expect([guide({ title: ' ' }), guide({}, 'other'), parseEmailGuideAddPop('{')]).toEqual([null, null, null])
})
