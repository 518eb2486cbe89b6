/*
 * Tests the repayment page, first the plain rules of its model and then whole flows against a
 * simulated backend and host. A flow opens the page on a named example, replaces single replies
 * with `server.use`, acts as a member would, and checks the orders sent, what the host shows and
 * what the page reads. Backend amounts are in hundredths of a naira, while typed and shown ones
 * are in naira, so 50_000 stands for ₦500. Many cases turn on timing: replies that are held back,
 * a network that drops, or a clock that jumps.
 */
import { act, fireEvent, screen, within } from '@testing-library/react'
import { DAY, sumOf } from 'app/utils'
import { expect, onTestFinished, test, vi } from 'vitest'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { topLayer } from '../../../../../simulator/host/stage'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../../simulator/testing'
import { allocate, judgeAmount, stampDutySegments } from './model'

const ORDER = '/api/cfront/cashLoan/createRepayOrder'
const DATA = '/api/cfront/cashLoan/queryCurrentRepay'
const ACCOUNT = '/api/velto-service/mainLoan/queryCashLoanData'

/**
 * `more` is spread last, so a test can add options such as the platform or replace the example.
 */
const open = (example: string, params = {}, more = {}) => openPage('LoanRepayHome', params, { example, ...more })
/**
 * Waits for the field, which also makes sure that the debt has loaded before anything is typed.
 */
const type = async (value: string) =>
  fireEvent.change(await screen.findByPlaceholderText('Enter amount'), { target: { value } })
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))

// With ₦120 due and ₦500 owed in total, exactly one of these sums is fine, but ₦300 in between is
// refused with the amount due as the limit. A waiver lifts that restriction, and for a phone loan
// the limit is the total. An empty field is not legal, yet brings no error.
test.each([
  ['120', {}, true, undefined],
  ['500', {}, true, undefined],
  ['300', {}, false, 'Exceed outstanding amount ₦120'],
  ['600', {}, false, 'Exceed outstanding amount ₦120'],
  ['300', { hasWaiver: true }, true, undefined],
  ['500.01', { isPhone: true }, false, 'Exceed outstanding amount ₦500'],
  ['99.99', {}, false, 'The minimum repayment amount is ₦100'],
  ['', {}, false, undefined],
])('₦%s of ₦120 due and ₦500 owed, %o', (text, terms, isLegal, error) => {
  const info = { unpaidAmount: 12_000, totalUnpaidAmount: 50_000 }
  expect(judgeAmount(text, { info, isPhone: false, hasWaiver: false, owesLittle: false, ...terms })).toEqual({
    isLegal,
    error,
  })
})

// Of 10_000, the penalty takes 3000 and the interest 5000. The remaining 2000 go to the service
// fee of 4000, so nothing reaches the principal.
test('a part payment covers the costs before the principal', () => {
  const info = { unpaidPenalty: 3000, unpaidInterest: 5000, unpaidServiceFee: 4000 }
  expect(allocate(10_000, info)).toEqual({ penalty: 3000, interest: 5000, serviceFee: 2000, principal: 0 })
})

// Positions count from 1 and include the end. 4 to 10 and 1 to 5 overlap and are given out of
// order, and together they cover the ten characters of "Stamp duty". The text has 18 characters,
// so the range that ends at 19 is dropped.
test('ranges of the stamp-duty note merge, and one beyond its end is dropped', () => {
  const highlightRanges = [
    [4, 10],
    [1, 5],
    [12, 19],
  ].map(([startIndex, endIndex]) => ({ startIndex, endIndex }))
  expect(stampDutySegments({ promptText: 'Stamp duty applies', highlightRanges })).toMatchObject([
    { text: 'Stamp duty', isHighlighted: true },
    { text: ' applies', isHighlighted: false },
  ])
})

test.each(['android', 'ios'])(
  'two taps make one order for what is typed, and the debt is read again (%s)',
  async platform => {
    // Several pages that open this one only know the bill.
    await open('overdueCash', { repayAllFlag: 'false', loanNo: undefined, cardNo: undefined }, { platform })
    // The separator must not break the reading of the amount: "1,000.10" becomes 100_010.
    await type('1,000.10')
    // The second press comes without waiting for the first order, so it tests that a running order
    // blocks another.
    await press('Repay')
    await press('Repay')
    await expect.poll(() => host.showing).toMatchObject({ order: { amount: 100_010, transType: 'j7' } })
    // The card and the loan number were not in the parameters, so they have to come from the
    // loaded debt. The flag went in as the text "false" and has to come out as a boolean.
    expect(requests(ORDER)).toMatchObject([
      {
        amount: 100_010,
        billId: 0,
        cardNo: '6207256621090418',
        loanProduct: 'CASH_LOAN',
        extensionInfo: '{"loanNo":"LN260000041001","repayAllFlag":false}',
      },
    ])
    await host.leave()
    await expect.poll(() => requests(DATA)).toHaveLength(2)
  },
)

test('a debt that was read before its payment had been booked is not offered once the result has closed', async () => {
  // The result page renders into a container of its own. Queries bound to this one can't match
  // anything there.
  const { container } = await open('overdueCash')
  const page = within(container)
  await press('Repay')
  // `later` holds the reply back until `answer` is called, so the test decides when the old debt
  // arrives.
  const early = later(ok({ unpaidAmount: 50_000 }))
  server.use(post(DATA, early.reply))
  await host.answer('paid')
  await expect.poll(() => early.reply).toHaveBeenCalled()
  const result = await enterContainer()
  await act(async () => early.answer())
  // The network goes before the result closes, so the read that follows must fail. The page then
  // has to offer a retry and not the debt of ₦500 that came too early.
  network.mode = 'offline'
  topLayer()?.leave()
  result.unmount()
  await page.findByText('Retry')
  expect(page.queryByRole('button', { name: 'Repay' })).toBeNull()
})

// The debt falls from ₦500 to ₦300 between the order and the return. The ₦200 typed for the old
// debt must give way to the new full amount.
test('what was typed goes with the debt that it was for, also where only the amount due is known', async () => {
  const owe = (unpaidAmount: number) => server.use(post(DATA, () => ok({ unpaidAmount })))
  owe(50_000)
  await open('overdueCash')
  await type('200')
  await press('Repay')
  await expect.poll(() => host.showing).toMatchObject({ order: { amount: 20_000 } })
  owe(30_000)
  await host.leave()
  await screen.findByDisplayValue('300')
})

// The number in the reply differs from the one in the route, and the order must carry the one from
// the reply.
test('the order of a cash loan names the loan whose debt shows', async () => {
  server.use(
    post(DATA, () => ok({ unpaidAmount: 50_000, loanNo: 'LN_NOW' })),
    post(ORDER, () => ok({ orderId: 'RP1' })),
  )
  await open('overdueCash', { loanNo: 'LN_OF_YESTERDAY' })
  await type('200')
  await press('Repay')
  await expect
    .poll(() => requests(ORDER))
    .toMatchObject([{ extensionInfo: '{"loanNo":"LN_NOW","repayAllFlag":false}' }])
})

// A reply can succeed and still lack a usable order id. The loading state of the host has to be
// closed once, or it would stay over the page.
test.each([{}, { orderId: '' }])('an order reply of %o opens no checkout, and is told', async reply => {
  server.use(post(ORDER, () => ok(reply)))
  await open('default')
  await press('Repay')
  await expect.poll(() => host.toasts).toEqual(['Network error, please try again.'])
  expect([host.pages, host.calls('dismissVeltoCashLoading').length]).toEqual([[], 1])
})

test('an order that fails without a network says so, and can be made again', async () => {
  await open('default')
  await screen.findByPlaceholderText('Enter amount')
  // Goes offline after the field has appeared, so it is the order that fails and not the first
  // load.
  network.mode = 'offline'
  await press('Repay')
  await expect.poll(() => host.calls('showShortToast')).toEqual([['Network error, please try again.']])
  network.mode = 'normal'
  await press('Repay')
  await expect.poll(() => host.showing).toMatchObject({ order: { transType: 'j7' } })
})

// 5050 is ₦50.50, below the minimum of ₦100, so the page orders the whole debt by itself.
test('less than the minimum is ordered without a tap, once', async () => {
  await open('lessThanMinimum')
  await expect.poll(() => host.showing).toMatchObject({ order: { amount: 5050 } })
  await new Promise(resolve => setTimeout(resolve, 850))
  await host.leave()
  await expect.poll(() => requests(DATA)).toHaveLength(2)
  // Leaves time for a wrong second order after the debt has been read again. The match below also
  // fails if there is more than one, as it compares the length of the list.
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(requests(ORDER)).toMatchObject([{ extensionInfo: expect.stringContaining('LN260000041001') }])
})

test('a full waiver clears the loan without an order', async () => {
  await open('fullWaiver')
  await press('Clear My Loan')
  await screen.findByText('Your loan is cleared!')
  expect(requests('/api/velto-service/waiver/triggerFullExemption')).toEqual([
    { accountType: 7, loanNo: 'LN260000041001' },
  ])
  expect(requests(ORDER)).toEqual([])
})

// The waiver is in the account's reply. Without it the page can't tell a waived debt from a repaid
// one, so it has to show a failure.
test('a loan that is waived in full does not read as repaid while its account cannot be read', async () => {
  server.use(post(ACCOUNT, () => fail('CL000500', 'Busy')))
  await open('fullWaiver')
  await screen.findByText('Loading Failed')
  // Removes the refusal that was set above, so that the retry gets the example's reply again.
  server.resetHandlers()
  await press('Retry')
  await screen.findByRole('button', { name: 'Clear My Loan' })
})

/**
 * The sums agree: 50_000 owed less 50_000 waived leaves 0. The offer is valid for a day from when
 * the tests load.
 */
const WAIVER = {
  waiverType: 'FULL',
  waiverEnable: true,
  originalOutstandingAmount: 50_000,
  currentOutstandingAmount: 0,
  waiverAmount: 50_000,
  validUntil: Date.now() + DAY,
}

// Both loans owe the same ₦500, so the amount alone could not show a mix-up. The reply repeats the
// loan number that was asked for, and the waiver belongs to LN1 alone.
test('of several installment loans only the waived one is cleared', async () => {
  const loanAreasDetailList = [{ loanNo: 'LN1', waiverInfo: WAIVER }, { loanNo: 'LN2' }]
  server.use(
    post('/api/velto-service/mainLoan/queryInstallmentLoanData', () =>
      ok({ currentRepaymentDetail: { loanAreasDetailList } }),
    ),
    post<{ loanNo: string }>(DATA, ({ body: { loanNo } }) => ok({ unpaidAmount: 50_000, accountType: 9, loanNo })),
  )
  const { unmount } = await openPage('LoanRepayHome', { loanNo: 'LN2', loanProduct: 'INSTALLMENT_LOAN' })
  await screen.findByDisplayValue('500')
  // Takes the first page away, as its field would otherwise be found by the last check.
  unmount()
  await openPage('LoanRepayHome', { loanNo: 'LN1' })
  await screen.findByRole('button', { name: 'Clear My Loan' })
  expect(screen.queryByDisplayValue('500')).toBeNull()
})

test.each([
  ['is refused', fail('CL000500', 'Busy')],
  ['names another loan', ok({ currentCashLoanBill: { loanNo: 'LN0', waiverInfo: WAIVER } })],
  ['comes late', ok({ currentCashLoanBill: { loanNo: 'LN260000041001', waiverInfo: WAIVER } })],
])('where the account %s, the order is for what shows', async (what, account) => {
  const { answer, reply } = later(account)
  server.use(
    post(ACCOUNT, reply),
    post(DATA, () => ok({ unpaidAmount: 50_000, loanNo: 'LN260000041001' })),
  )
  // Two cases get the account's reply at once. In the late one it is held until ₦200 has been
  // typed, and the offer must then not replace what the member sees and orders.
  if (what !== 'comes late') answer()
  await open('overdueCash')
  await screen.findByDisplayValue('500', {}, { timeout: 5000 })
  await type('200')
  await act(async () => answer())
  await press('Repay')
  await expect.poll(() => host.showing).toMatchObject({ order: { amount: 20_000 } })
  expect(host.toasts).toEqual([])
})

/** The account of a cash loan with this offer. */
const offering = (changes = {}) => ok({ currentCashLoanBill: { waiverInfo: { ...WAIVER, ...changes } } })

// The offer takes 20_000 from 50_000. A debt of 50_000 is thus ordered as 30_000, and one that is
// already 30_000 stays as it is. A debt of 80_000 fits neither figure, so nothing comes off.
// Repaying everything starts from 90_000 and gives 70_000.
test.each([
  ['includes the waived part', 20_000, 30_000, 0, {}],
  ['does not include it', 0, 30_000, 0, {}],
  ['is that of two bills', 50_000, 80_000, 500, {}],
  ['is repaid with its last term', 20_000, 70_000, 0, { repayAllFlag: true }],
])('of a partly waived debt that %s, what shows is ordered', async (_, unpaidPenalty, amount, lateFee, params) => {
  const due = { unpaidPrincipal: 19_000, unpaidInterest: 10_000, unpaidServiceFee: 1000, unpaidPenalty }
  // Sent as text, so the page must turn it into a number before it adds or compares.
  const unpaidAmount = String(30_000 + unpaidPenalty)
  const total = {
    totalUnpaidAmount: 70_000 + unpaidPenalty,
    totalUnpaidPrincipal: 59_000,
    totalUnpaidInterest: 10_000,
    totalUnpaidServiceFee: 1000,
    totalUnpaidPenalty: unpaidPenalty,
  }
  const repaymentPlanBOList = [{ ...due, repaymentStatus: 2 }, { unpaidPrincipal: 40_000 }]
  server.use(
    post(ACCOUNT, () => offering({ waiverType: 'PARTIAL', currentOutstandingAmount: 30_000, waiverAmount: 20_000 })),
    post(DATA, () => ok({ ...due, unpaidAmount, ...total, largeLoanTerm: 2, currentTerm: 1, repaymentPlanBOList })),
  )
  await open('overdueCash', params)
  await screen.findByDisplayValue(String(amount / 100))
  const figures = ['Principal', 'Interest', 'Service Fee', 'Late Management Fee'].map(part =>
    Number(screen.getByText(part).nextSibling?.textContent?.replace('₦', '')),
  )
  // The parts on the screen have to add up to the amount that is ordered. The last one is the late
  // fee, where the waived sum is taken off.
  expect([sumOf(...figures), figures.at(-1)]).toEqual([amount / 100, lateFee])
  await press('Repay')
  await expect.poll(() => host.showing).toMatchObject({ order: { amount } })
})

test('an offer that was shown does not vanish while its account cannot be read, however slow that is', async () => {
  server.use(
    post(ACCOUNT, () => offering()),
    post(DATA, () => ok({ unpaidAmount: 50_000 })),
  )
  await open('overdueCash')
  await screen.findByRole('button', { name: 'Clear My Loan' })
  server.use(post(ACCOUNT, () => fail('CL000500', 'Busy')))
  await press('Clear My Loan')
  await screen.findByText('Loading Failed')
  const { answer, reply } = later(offering())
  server.use(post(ACCOUNT, reply))
  await press('Retry')
  // A slow account must not make the page go on without an offer it has already shown. The reply
  // is held for 3.2 seconds, and the offer has to be there afterwards.
  await new Promise(resolve => setTimeout(resolve, 3200))
  await act(async () => answer())
  await screen.findByRole('button', { name: 'Clear My Loan' })
})

test('a waiver that ended while the phone slept is dropped with the next press, which orders nothing', async () => {
  await open('fullWaiver')
  await screen.findByRole('button', { name: 'Clear My Loan' })
  // An offer that has ended is not needed.
  server.use(post(ACCOUNT, () => fail('CL000500', 'Busy')))
  // Replaces the date alone. Timers stay real, as the waiting queries depend on them.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + DAY })
  onTestFinished(() => void vi.useRealTimers())
  await press('Clear My Loan')
  await screen.findByRole('button', { name: 'Repay' })
  // The press does ask for the waiver once, but it must not turn into an order for the full debt:
  // that needs another press on "Repay".
  expect(requests('/api/velto-service/waiver/triggerFullExemption')).toHaveLength(1)
  expect(requests(ORDER)).toEqual([])
})

test('a loan that was cleared without a reply is not offered again', async () => {
  await open('fullWaiver')
  await screen.findByRole('button', { name: 'Clear My Loan' })
  // The waiver request takes effect but its reply does not arrive. The page can't know the
  // outcome, so it has to read the debt again before it offers anything.
  network.mode = 'lost'
  await press('Clear My Loan')
  await screen.findByText('Loading Failed')
  network.mode = 'normal'
  await press('Retry')
  await screen.findByText('You have nothing to repay')
  expect(requests(ORDER)).toEqual([])
})

test('a payment link is made, shared and modified', async () => {
  await open('overdueCash')
  fireEvent.click(await screen.findByText('Ask Family & Friends'))
  await screen.findByText('Amount to ask for')
  // The repayment page below stays mounted and has a field with the same placeholder. The last
  // match belongs to the page on top.
  const ask = (value: string) =>
    fireEvent.change(screen.getAllByPlaceholderText('Enter amount').at(-1) as Element, { target: { value } })
  // More than the debt of ₦50,000, so the field must name the maximum.
  ask('90000')
  await screen.findByText('The maximum amount for repayment shall not exceed ₦50000')
  ask('1150.15')
  await press('Create Payment Link')
  await screen.findByText('₦1,150.15')
  expect(requests('/api/velto-service/paymentLink/create')).toMatchObject([{ amount: 115_015 }])
  await press('Modify or create a new one')
  await screen.findByText('Amount to ask for')
  // Modifying opens the first page with `needRecreate`, which must end the live links exactly
  // once.
  expect(requests('/api/velto-service/paymentLink/reCreate')).toHaveLength(1)
})
