/*
 * Plays whole journeys through the advance pages against a simulated host and backend, and checks
 * the texts shown and the requests sent. Replies come from the simulator unless a test puts its
 * own in place with `server.use`. Checkout, PIN entry and switches between apps are acted out
 * through `host`, so such a journey goes on only when the test answers them. Pages can lie on top
 * of each other in the document, which is why the helpers look for the topmost match.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react'
import { resetLastTime, wait } from 'app/utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, later, layOut, network, openPage, requests, server } from '../../../simulator/testing'
import { useEligiblePlans } from './home/lists'

const TARGET = '/api/finance-saving-product/v1/targetAdvance'
const FIXED = '/api/finance-saving-product/fixed/advance'
const BATCH = '/api/finance-saving-product/v1/savingsAdvance'

/** The match on the top screen. */
const top = async (text: string | RegExp) => (await screen.findAllByText(text)).at(-1) as HTMLElement
/**
 * Replaces the whole value in one change event. Amounts are typed in naira but sent in hundredths,
 * so 500 goes out as 50_000.
 */
const type = async (value: string) =>
  fireEvent.change(await screen.findByLabelText('Advance Amount'), { target: { value } })
const agree = () => fireEvent.click(screen.getByLabelText('I agree'))
/**
 * Counts every `notify/send` command so far, whatever it carries, so a test that expects 0 also
 * rules out other notices.
 */
const planRefreshes = () => host.commandsSent('notify/send').length

/**
 * Lifts the fast-click guard before each click, so a second click really reaches the page. With
 * `times` at 2, a single request therefore shows that the page itself holds back the repeat.
 */
async function press(text: string, times = 1) {
  const element = await top(text)
  for (let time = 0; time < times; time++) {
    resetLastTime()
    fireEvent.click(element)
  }
}

/**
 * Delivers a payment result without an answer to the open checkout, as a JSON string under the key
 * the host uses.
 */
const notifyPaid = (result: object) => host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify(result) })

beforeEach(() => {
  host.facts.hasPopUpAds = false
  layOut()
})

test('a member takes an advance in place of a break, and repays it', async () => {
  await openPage('TargetSavingTargetDetail', { tsId: 'TS1001' })
  await press('Break')
  await press('Get Extra Funds Now')
  await type('50000')
  // The fee is 0.3% of ₦50,000, and the amount to repay further down is the sum of both, ₦50,150.
  await top('₦150.00')
  agree()
  await press('Confirm', 2)
  await host.answer('paid')
  expect(requests(`${TARGET}/createOrder`)).toEqual([{ tsId: 'TS1001', amount: 5_000_000 }])
  await press('Complete')
  await top('₦50,150.00')
  await press('Repay', 2)
  await host.answer('paid')
  expect(requests(`${TARGET}/createRepayOrder`)).toHaveLength(1)
  await top('Successfully repaid ₦50,150.00.')
  await press('View details')
  await top('Repaid')
  // A single match shows that the result page led back to the detail page already open and did not
  // stack a second one.
  expect(screen.getAllByText('Advance Details')).toHaveLength(1)
  expect(planRefreshes()).toBe(0)
})

test('a fixed advance is ordered only within its bounds and with the terms, and the host hears of it', async () => {
  await openPage('FixedSavingsApplyAdvance', { orderId: 'FS1001' })
  // Both numbers lie 0.01 outside the range, while 350000, accepted below, is the upper bound
  // itself.
  for (const amount of ['', '199.99', '350000.01']) {
    await type(amount)
    await press('Confirm')
    await top('Please enter an amount between ₦200.00 - ₦350,000.00')
  }
  // A wrong amount is reported in the form and not as a toast. The missing consent comes up only
  // once the amount is valid.
  expect(host.toasts).toEqual([])
  await type('350000')
  await press('Confirm')
  expect(host.toasts).toEqual(['Please Accept Terms and Conditions'])
  agree()
  await press('Confirm')
  await host.answer('paid')
  await top('Repay Savings Advance at My Plans - Details of My Plan.')
  expect(requests(`${FIXED}/apply`)).toEqual([{ planOrderNo: 'FS1001', amount: 35_000_000 }])
  expect(planRefreshes()).toBe(1)
})

test('a late fee is not shown for another amount', async () => {
  const { answer, reply } = later(ok({ serviceFee: 111 }))
  // Holds back the fee for 1000, which is asked for as 100000, and answers any other amount at
  // once.
  server.use(
    get(`${FIXED}/dailyInterest`, ({ query }) => (query.amount === '100000' ? reply() : ok({ serviceFee: 222 }))),
  )
  await openPage('FixedSavingsApplyAdvance', { orderId: 'FS1001' })
  await type('1000')
  // Gives the first fee request time to go out before the amount changes; otherwise there would be
  // no late reply to test.
  await wait(300)
  await type('2000')
  await top('₦2.22')
  answer()
  // Leaves the late reply time to reach the screen, since the check for its absence would pass too
  // early without it.
  await wait(50)
  expect(screen.queryByText('₦1.11')).toBeNull()
})

test('the choice shows no figure that was not read', async () => {
  await openPage('FixedSavingsChooseBeforBreak', { orderId: 'FS1001' }, { backend: 'refuse' })
  await top('Break Now')
  // Looks for the currency sign, so a figure shown as zero would fail here as well.
  expect(screen.queryByText(/₦/)).toBeNull()
})

// Status 1 alone counts as paid and sends a notice to the host. An unknown or missing status reads
// as still processing, not as failed, because the money may have moved.
test.each([
  [1, 'Successful', 1],
  [2, 'Transaction Failed', 0],
  [0, 'Processing', 0],
  [3, 'Processing', 0],
  [9, 'Processing', 0],
  [undefined, 'Processing', 0],
])('a repayment with the status %s reads "%s"', async (payStatus, title, refreshes) => {
  server.use(get(`${FIXED}/repayOrderDetail`, () => ok({ payStatus, amount: 100 })))
  await openPage('FixedSavingsAdvanceRepayResult', { orderId: 'R1' })
  await top(title)
  expect(planRefreshes()).toBe(refreshes)
})

test('a repayment that was still processing shows its outcome on a return, and the host hears of it once', async () => {
  let payStatus = 3
  server.use(get(`${FIXED}/repayOrderDetail`, () => ok({ payStatus, amount: 100 })))
  await openPage('FixedSavingsAdvanceRepayResult', { orderId: 'R1' })
  await top('Processing')
  payStatus = 1
  // The number is the total of reads: one on opening, then one for each return to the app. The
  // second return reads Successful again, yet the count of notices stays at 1.
  for (const reads of [2, 3]) {
    await host.show('another app')
    await host.show('this app')
    await expect.poll(() => requests(`${FIXED}/repayOrderDetail`)).toHaveLength(reads)
    await top('Successful')
  }
  expect(planRefreshes()).toBe(1)
})

test('a repayment that cannot be read claims nothing, and can be left', async () => {
  server.use(get(`${FIXED}/repayOrderDetail`, () => fail('X')))
  await openPage('FixedSavingsAdvanceRepayResult', { orderId: 'R1' })
  await top('Retry')
  expect(screen.queryByText(/Success|₦/)).toBeNull()
  // Leaving must work without a readable status, or the member would be stuck on this page.
  await press('Confirm')
  await expect.poll(() => host.showsLayer).toBe(false)
})

test('at most ten plans go into a batch, in the order of the list, after one PIN', async () => {
  const list = Array.from({ length: 11 }, (_, n) => ({
    uniqueId: `P${n}`,
    productType: 'fixed',
    productName: `Plan ${n}`,
    maxAdvanceAmount: '10000',
  }))
  server.use(
    post(`${BATCH}/eligibleList`, () => ok(list)),
    post(`${BATCH}/preview`, () => ok({ list, minAdvanceAmount: 0 })),
    post(`${BATCH}/dailyInterest`, () => ok({})),
    post(`${BATCH}/batchApply`, () => ok({ batchId: 'B1' })),
    get(`${BATCH}/batchResult`, () => {
      // The ₦350.00 expected below is 30_000 + 5000, the plans with status 1; the 15_000 with
      // status 2 is left out.
      const plans = [
        { itemStatus: 1, allocatedAmount: 30_000 },
        { itemStatus: 1, allocatedAmount: 5000 },
        { itemStatus: 2, allocatedAmount: 15_000 },
      ]
      // While no read of the result is on record the batch has status 0, so the page has to ask
      // again to get the outcome.
      return ok(requests(`${BATCH}/batchResult`).length ? { overallStatus: 4, plans } : { overallStatus: 0 })
    }),
  )
  await openPage('SavingsAdvanceHome')
  // Plan 0 is chosen by default, so plans 10 down to 2 fill the ten places and plan 1 is the one
  // that brings up the alert.
  for (let n = 10; n > 0; n--) fireEvent.click(await screen.findByLabelText(`Select Plan ${n},`, { exact: false }))
  await top('Select up to 10 Savings')
  await press('Confirm')
  await expect.poll(() => screen.queryByText('Select up to 10 Savings')).toBeNull()
  await press('Apply Now')
  await screen.findByLabelText('Advance Amount')
  agree()
  await press('Confirm')
  // The upper bound is ten plans of 10000 each. A minimum of 0 in the reply still asks for at
  // least ₦0.01.
  await top('Please enter an amount between ₦0.01 - ₦1,000.00')
  await type('500')
  await press('Confirm', 2)
  // Until the PIN page covers the form, the amount that is being ordered must not change.
  expect(screen.getByLabelText<HTMLInputElement>('Advance Amount').readOnly).toBe(true)
  await host.answer()
  await top('Partially Successful')
  await top('₦350.00')
  // The plans were ticked from the last to the first, yet they are sent in list order. Plan 1 is
  // absent because it was refused.
  const selected = [0, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(n => ({ productType: 'fixed', uniqueId: `P${n}` }))
  expect(requests(`${BATCH}/batchApply`)).toEqual([{ amount: 50_000, selected }])
})

test('plans beyond the first page are there too where the reply does not say how many there are', async () => {
  const list = Array.from({ length: 11 }, (_, n) => ({ uniqueId: `P${n}` }))
  // Page 1 is slice(0, 10) and page 2 is slice(10, 20), which holds the one plan left. The reply
  // carries no total.
  const pageOf = ({ pageNum = 1 }) => list.slice(pageNum * 10 - 10, pageNum * 10)
  server.use(post<{ pageNum: number }>(`${BATCH}/eligibleList`, ({ body }) => ok({ list: pageOf(body) })))
  const { result } = renderHook(useEligiblePlans)
  await expect.poll(() => result.current.rows).toHaveLength(10)
  act(() => result.current.loadMore())
  await expect.poll(() => result.current.rows).toHaveLength(11)
})

test('ticked plans stay ticked after a look at the next page, and a new plan is there', async () => {
  const plan = (uniqueId: string) => ({ uniqueId, productType: 'FIXED', productName: uniqueId })
  const list = ['P1', 'P2', 'P3'].map(plan)
  server.use(post(`${BATCH}/eligibleList`, () => ok(list)))
  await openPage('SavingsAdvanceHome')
  fireEvent.click(await screen.findByLabelText(/^Select P3/))
  // Two, because P1 was chosen by default and stays chosen when P3 is ticked.
  await top('2/10 selected')
  await press('Apply Now')
  await expect.poll(() => requests(`${BATCH}/preview`)).toHaveLength(1)
  // Swaps P1 for P0 while the form covers the list. On the return P1 is gone from the choice, and
  // P0 is not ticked although it is now first, because the member has already made a choice.
  list.splice(0, 1, plan('P0'))
  await host.back()
  await screen.findByLabelText(/^Select P0/)
  const ticked = screen.getAllByRole('checkbox').filter(row => row.getAttribute('aria-checked') === 'true')
  expect(ticked.map(row => row.getAttribute('aria-label'))).toEqual([expect.stringContaining('Select P3')])
})

test('no advance is taken before its fee shows', async () => {
  const fee = vi.fn(() => fail('1', 'No fee now'))
  server.use(get(`${FIXED}/dailyInterest`, fee))
  await openPage('FixedSavingsApplyAdvance', { orderId: 'FS1001' })
  await type('1000')
  agree()
  await expect.poll(() => host.toasts).toEqual(['No fee now'])
  await press('Confirm')
  // Confirm without a fee reads the fee again and does not order.
  await expect.poll(() => fee.mock.calls).toHaveLength(2)
  // Removes the failing reply, so the next Confirm gets a fee. That press still orders nothing, as
  // the member has not seen the fee yet; the one after it opens the checkout.
  server.resetHandlers()
  await press('Confirm')
  await top('₦3.00')
  expect(requests(`${FIXED}/apply`)).toEqual([])
  await press('Confirm')
  await expect.poll(() => host.showing?.kind).toBe('checkout')
})

// A rate given as a number is used for the fee: 0.0025 of ₦1,000 is ₦2.50. Where the reply leaves
// the rate unclear, the page shows 0.3% as an upper limit, marked "Up to". A fixed advance with an
// empty reply shows 0.3% without that mark.
test.each([
  ['FixedSavingsApplyAdvance', ok({ dailyFeeRate: 0.0025 }), '0.25%', '₦2.50'],
  ['FixedSavingsApplyAdvance', ok(), '0.3%', '₦3.00'],
  ['FixedSavingsApplyAdvance', ok({ dailyFeeRate: '0.2%', serviceFee: '' }), 'Up to 0.3%', 'Up to ₦3.00'],
  ['SavingsAdvanceMix', ok({}), 'Up to 0.3%', 'Up to ₦3.00'],
  ['TargetSavingApplyAdvance', fail('404'), 'Up to 0.3%', 'Up to ₦3.00'],
])('%s shows a fee that the reply does not name, and takes the order', async (page, reply, rate, fee) => {
  server.use(
    get(`${FIXED}/dailyInterest`, () => reply),
    post(`${BATCH}/dailyInterest`, () => reply),
    get(`${TARGET}/dailyInterest`, () => reply),
  )
  await openPage(page, {}, { example: 'default' })
  await type('1000')
  await top(fee)
  expect(screen.getByText(rate)).toBeTruthy()
  agree()
  await press('Confirm')
  await expect.poll(() => host.showing).toBeTruthy()
  expect(host.toasts).toEqual([])
})

test('after a checkout without an outcome, no advance is left to order again', async () => {
  await openPage('FixedSavingsApplyAdvance', { orderId: 'FS1001' })
  await type('1000')
  await top('₦3.00')
  agree()
  await press('Confirm')
  // Leaves the checkout without a result, so the page cannot know whether the advance was taken.
  // The form comes back empty and without consent, and a second order takes a deliberate new
  // entry.
  await host.leave()
  await screen.findByDisplayValue('')
  expect(screen.getByLabelText('I agree').getAttribute('aria-checked')).toBe('false')
})

test('a batch whose reply is lost is not offered as one to try again, and its plans are read again', async () => {
  await openPage('SavingsAdvanceHome')
  await press('Apply Now')
  await type('500')
  agree()
  await press('Confirm')
  await expect.poll(() => host.showing).toBeTruthy()
  // From here replies do not arrive, though the order itself is on record, so the batch may have
  // been accepted.
  network.mode = 'lost'
  await host.answer()
  await expect.poll(() => host.toasts).toEqual([expect.stringContaining('check your advances before you try again')])
  await top('Retry')
  network.mode = 'normal'
  // Loads the form afresh and does not send the batch again, which is why `batchApply` still
  // counts one request.
  await press('Retry')
  expect((await screen.findByLabelText<HTMLInputElement>('Advance Amount')).value).toBe('')
  expect(requests(`${BATCH}/batchApply`)).toHaveLength(1)
})

test('a batch without a result in time is pending, until the late answer comes', async () => {
  // Keeps the reply back beyond the 200 ms after which the page stops waiting.
  const { answer, reply } = later(ok({ overallStatus: 1 }))
  server.use(get(`${BATCH}/batchResult`, reply))
  await openPage('SavingsAdvanceBatchResult', { batchId: 'B0', pollTimeoutMs: 200 })
  await top('Pending')
  expect(screen.queryByText(/₦/)).toBeNull()
  answer()
  await top('Successful')
})

test('a batch that is still pending when its time is up shows its outcome on a return', async () => {
  let overallStatus = 3
  server.use(get(`${BATCH}/batchResult`, () => ok({ overallStatus })))
  await openPage('SavingsAdvanceBatchResult', { batchId: 'B0', pollTimeoutMs: 200 })
  await top('Pending')
  // Waits for the second read before the status changes, so that the outcome comes from the return
  // to the app and not from a poll still running.
  await expect.poll(() => requests(`${BATCH}/batchResult`)).toHaveLength(2)
  overallStatus = 1
  await host.show('another app')
  await host.show('this app')
  await top('Successful')
})

test('a batch names the chosen plans, whatever its form lists', async () => {
  // The form's reply lists P1 alone and without an id, so the order can match only if it is built
  // from the plans passed to the page.
  server.use(
    post(`${BATCH}/preview`, () => ok({ list: [{ productName: 'P1' }], maxAdvanceAmount: 100_000 })),
    post(`${BATCH}/dailyInterest`, () => ok({ serviceFee: 150 })),
  )
  const selectedList = ['P1', 'P2'].map(uniqueId => ({ productType: 'FIXED', uniqueId }))
  await openPage('SavingsAdvanceMix', { selectedList })
  await type('500')
  agree()
  await top('₦1.50')
  await press('Confirm')
  await expect.poll(() => host.showing).toBeTruthy()
  await host.answer()
  await expect.poll(() => requests(`${BATCH}/batchApply`)).toEqual([{ amount: 50_000, selected: selectedList }])
})

test('the Repay tab follows its own order alone, and opens one result', async () => {
  // 3 is odd and so selects Repay, just as 1 does.
  await openPage('SavingsAdvanceHome', { tabIndex: 3 })
  fireEvent.click((await screen.findAllByRole('button', { name: 'Repay' }))[0] as HTMLElement)
  await expect.poll(() => requests(`${TARGET}/createRepayOrder`)).toEqual([{ advanceNo: 'ADV1001' }])
  await expect.poll(() => host.showing).toBeTruthy()
  // A result for another order arrives while the tab waits for its own. It must open no page and
  // must not clear the registered order, or the real result would be missed.
  await notifyPaid({ transType: 'cn', orderNo: 'OTHER' })
  await host.answer('paid')
  await top('Successful')
  expect(requests(`${TARGET}/repayOrderDetail`)).toHaveLength(1)
  expect(requests(`${FIXED}/repayOrderDetail`)).toEqual([])
})

test('the Repay tab knows its order again when the host names it as a number', async () => {
  server.use(post(`${TARGET}/createRepayOrder`, () => ok({ orderId: '2610', paymentAmount: 100 })))
  await openPage('SavingsAdvanceHome', { tabIndex: 1 })
  fireEvent.click((await screen.findAllByRole('button', { name: 'Repay' }))[0] as HTMLElement)
  await expect.poll(() => host.showing).toBeTruthy()
  // The id was created as the string '2610' and comes back as a number. The tab compares both as
  // strings, and asks for the result with the string.
  await notifyPaid({ transType: 'cq', orderNo: 2610 })
  await expect.poll(() => requests(`${TARGET}/repayOrderDetail`)).toEqual([{ orderId: '2610' }])
})

test('the Repay tab leaves a repayment to the detail above it, and does not offer the advance again', async () => {
  await openPage('SavingsAdvanceHome', { tabIndex: 1 })
  await screen.findAllByText('Active')
  // Opens the second card, whose repayment the detail page handles. The home page lies beneath it
  // without focus and with no order of its own, so it opens no result, and the detail is read
  // once.
  fireEvent.click(screen.getAllByText('Active')[1] as HTMLElement)
  await top('Days Used')
  await press('Repay')
  await host.answer('paid')
  await top('Successful')
  expect(requests(`${FIXED}/repayOrderDetail`)).toHaveLength(1)

  // Makes the next read of the unpaid advances fail. Going back must then show the failure and not
  // the old cards, from which the repaid advance could be paid again.
  server.use(get(`${BATCH}/unpaidList`, () => fail('1')))
  await host.back()
  await expect.poll(() => screen.queryByText('Successful')).toBeNull()
  await host.back()
  await top('Retry')
  expect(screen.queryByText('Active')).toBeNull()
})
