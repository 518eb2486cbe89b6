/*
 * Drives both borrowing screens from the typed amount to the checkout, against a simulated host
 * and back-end. Most tests begin with `open`, which leaves a screen ready to order, and end with
 * `borrow`, which returns the order that was sent. What counts is what left the app: requests,
 * host commands and toasts. Replies replaced with `server.use` hold until `server.resetHandlers`
 * brings the usual ones back, so the place of these calls between two steps is part of the test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { getMemberId } from 'app/bridge'
import { ACCOUNT_TYPE } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { wait } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { expect, test } from 'vitest'
import { loanBank } from '../../../../../simulator/backend/loans/bank'
import { book } from '../../../../../simulator/backend/loans/book'
import { documents } from '../../../../../simulator/backend/loans/borrow/documents'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { topLayer } from '../../../../../simulator/host/stage'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../../simulator/testing'
import { BUSY_TEXT } from '../../shared/constants'

const PLANS = '/api/velto-service/v4/velto/repayment-plans'
const PLAN = '/api/velto-service/v4/velto/repayment-plan'
const ORDER = '/api/cfront/cashLoan/withdraw/v3'
const ISSUE = '/api/sme-bff-product/merchant/loan/guarantor/agreement/issue'
const REPORT = '/api/sme-bff-product/merchant/loan/guarantor/agreement/report'

/**
 * Pairs each screen with the path that prices its amounts, for the rules that both must keep.
 */
const SCREENS = [
  ['LoanBorrowVeltoLoan', PLANS],
  ['LoanBorrowHome', PLAN],
] as const

const borrowButton = () => screen.getByRole('button', { name: 'Borrow' })
/**
 * The button is switched off through an ARIA attribute, so a click still reaches its handler.
 * Tests use this to show that a press on a button that is off orders nothing.
 */
const canBorrow = () => borrowButton().getAttribute('aria-disabled') !== 'true'
/** A button only reacts to presses after the effects of its last render have run. */
const ready = () => waitFor(() => expect(canBorrow()).toBe(true)).then(() => act(async () => {}))
/**
 * Replaces the whole text in one change, as pasting does; typing digit by digit takes one call for
 * each text on the way.
 */
const type = (value: string) => fireEvent.change(screen.getByLabelText('Loan amount'), { target: { value } })
const tap = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text))
/**
 * Counts calls, because the host only records them: a loader shown twice and dismissed once is
 * still up.
 */
const loaderIsUp = () => host.calls('showVeltoCashLoaing').length > host.calls('dismissVeltoCashLoading').length

/**
 * Only for examples that can be priced. It needs the consent box, which comes with the first
 * plans, and then a button that can be pressed.
 */
async function open(page: string, example = 'default', params = {}, platform: 'android' | 'ios' = 'android') {
  await openPage(page, params, { example, platform })
  fireEvent.click(await screen.findByLabelText('I agree'))
  await ready()
}

/** Presses "Borrow". Resolves with the order once the checkout shows. */
async function borrow() {
  await ready()
  fireEvent.click(borrowButton())
  await expect.poll(() => host.showing?.kind).toBe('checkout')
  return requests(ORDER).at(-1)
}

test('the chosen plan decides which account pays; the paid order becomes a loan, and the host opens its result', async () => {
  await open('LoanBorrowVeltoLoan')
  // Stands for the order before this one. It has to go out as `preOrderNo` and is then replaced by
  // the number of the new order.
  await writeText(getMemberId(), 'CL-BEFORE')
  await tap('Loan Period')
  // This plan belongs to account type 7, so the product, the paying card and the available terms
  // must all be those of that account.
  await tap('14 Days')
  expect(await borrow()).toMatchObject({
    ...{ amount: 6_000_000, preOrderNo: 'CL-BEFORE', loanProduct: 'CASH_LOAN', deviceToken: 'face-device-token-1' },
    ...{ couponId: 'CP301', discountType: 1, couponDiscountInfo: 3, nominaValue: 300_000, reductionWay: 1 },
    orderExtend: { choseRepaymentPlan: { loanDays: 14, accountType: 7 }, availableTermList: [1, 1, 1] },
  })
  expect(host.commandsSent('vod/bankSDKManager').at(-1)).toMatchObject({
    ...{ transType: 'j6', orderAmount: 6_000_000, payerAccountId: '6207256621090418' },
  })
  expect(await readText(getMemberId())).toBe('CL2606180700')

  // The payment makes the host open the result in a container of its own, which has to be entered
  // before its text can be found.
  await host.answer('paid')
  const { container } = await enterContainer()
  await within(container).findByText('Loan Successful')
  expect(book.loans).toMatchObject([{ accountType: 7, amount: 6_000_000 }])
})

test('the chosen plan goes back as the server sent it, with its account', async () => {
  // Numbers as text, a leading zero and nulls would all be lost if the app sent back its own
  // converted plan. "07" must return as "07"; only the account is added, as the number 7, because
  // in the reply it stands on the group.
  const row = { repaymentDate: `${Date.now()}`, principal: '6000000', serviceFee: null }
  const plan = { loanTerm: '1', loanDays: '07', loanAmount: null, coupon: null, repaymentPlanList: [row] }
  const groups = [{ accountType: '7', productSubId: '1', calcRepayPlanForFCAndCouponDTOS: [plan] }]
  server.use(post(PLANS, () => ok({ repayPlanAndCouponList: groups })))
  await open('LoanBorrowVeltoLoan', 'default', { loanAmount: 6_000_000 })
  await tap('Coupon')
  await expect
    .poll(() => requests('/api/velto-service/mainLoan/coupon/borrowList'))
    .toEqual([{ ...plan, accountType: 7 }])
  expect(await borrow()).toMatchObject({
    orderExtend: { choseRepaymentPlan: { ...plan, accountType: 7 }, largeRepaymentPlan: [row] },
  })
})

test('for a member who has typed before any plan came, none is chosen', async () => {
  // The failure leaves the screen without plans, so the amount typed next comes before any choice
  // exists.
  server.use(post(PLANS, () => fail('X', 'Busy')))
  await openPage('LoanBorrowVeltoLoan')
  await screen.findByText('Retry')
  server.resetHandlers()
  type('50000')
  fireEvent.click(await screen.findByLabelText('I agree'))
  // The plans are there and the box is ticked, yet nothing can be ordered until the member picks a
  // plan.
  await tap('Please select')
  expect(canBorrow()).toBe(false)
  await tap('14 Days')
  expect(await borrow()).toMatchObject({ amount: 5_000_000, orderExtend: { choseRepaymentPlan: { loanDays: 14 } } })
})

test.each([
  ['Limit in review', ['Limit in review']],
  ['Success', []],
])('when nothing can be borrowed, the server says why: "%s"', async (respMsg, toasts) => {
  // `respMsg` comes after the spread so that it replaces the message that `ok` may bring.
  server.use(post('/api/velto-service/v3/velto/canBorrowAll', () => ({ ...ok({ items: [] }), respMsg })))
  await openPage('LoanBorrowVeltoLoan')
  await screen.findByText('You cannot borrow at the moment.')
  expect(host.toasts).toEqual(toasts)
})

test('when an account has closed meanwhile, the refusal is followed by the plans of those that are left', async () => {
  await open('LoanBorrowVeltoLoan')
  const isCash = ({ accountType }: { accountType: number }) => accountType === ACCOUNT_TYPE.CASH_LOAN
  // The account goes after the screen has loaded, so the screen still offers it and the first
  // press is refused. The second pricing request shows that the accounts were read again before
  // the next order.
  book.accounts = book.accounts.filter(isCash)
  fireEvent.click(borrowButton())
  await expect.poll(() => requests(PLANS)).toHaveLength(2)
  expect(await borrow()).toMatchObject({ loanProduct: 'CASH_LOAN' })
  expect(host.commandsSent('vod/bankSDKManager').at(-1)).toMatchObject({ payerAccountId: book.accounts[0]?.cardNo })
})

test.each([
  ['ios', 'pay/preview', { orderType: '37', transType: 'j6', orderAmount: 30_000_000 }, 1],
  ['android', '/core/rn_preview', { cl_borrow_order_id: 'CL2606180700', mOrderAmount: 30_000_000 }, 0],
] as const)('without the partner bank %s opens its own checkout', async (platform, path, params, deviceChecks) => {
  // With both switches off the partner bank's checkout is not used, and each platform falls back
  // on its own page with its own parameter names.
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  await open('LoanBorrowHome', 'default', {}, platform)
  await borrow()
  expect(host.pages).toMatchObject([{ path, params }])
  await expect.poll(() => requests('/api/velto-service/mainLoan/deviceCheck')).toHaveLength(deviceChecks)
})

test.each(SCREENS)('%s never orders a new amount on an old plan', async (page, path) => {
  await open(page)
  // This reply is held back until `answer` is called, long after the member has moved on to
  // another amount.
  const slow = later(ok({ repayPlanAndCouponList: [] }))
  server.use(post(path, slow.reply))
  type('50000')
  expect(canBorrow()).toBe(false)
  await waitFor(() => expect(slow.reply).toHaveBeenCalled())
  // While the new amount has no price, neither the agreement nor the button may act on the plan of
  // the old one.
  await tap('Loan Agreement')
  fireEvent.click(borrowButton())

  server.resetHandlers()
  // Only the amount at which typing stops is priced. Together with the opening amount and 50,000
  // that makes the three requests counted below.
  for (const text of ['4', '40', '400', '4000', '40000']) type(text)
  await ready()
  // The answer for 50,000 comes last and holds no plans. If it were taken, the plan for 40,000
  // would be gone and the order could not be made.
  await act(async () => slow.answer())
  await borrow()
  expect(requests(ORDER)).toMatchObject([{ amount: 4_000_000 }])
  expect(requests(path)).toHaveLength(3)
})

test('when the chosen plan is not offered for the new amount, one that is takes its place', async () => {
  await open('LoanBorrowVeltoLoan')
  // An empty list is a valid reply and not a failure, so the screen says that there is no plan
  // instead of offering a retry.
  server.use(post(PLANS, () => ok({ repayPlanAndCouponList: [] })))
  type('4000')
  await screen.findByText('No plan for this amount')
  server.resetHandlers()
  type('5000')
  expect(await borrow()).toMatchObject({ amount: 500_000, loanProduct: 'CASH_LOAN' })
})

// The range here is ₦1,000 to ₦300,000 in steps of ₦100. The amount 1050 lies within it but is no
// whole step: 105,000 leaves 5,000 when divided by 10,000.
test.each([
  ['900', 'The minimum amount is ₦1,000'],
  ['300100', 'The maximum amount is ₦300,000'],
  ['1050', 'Please enter a multiple of ₦100'],
])('₦%s is not priced', async (text, message) => {
  await open('LoanBorrowVeltoLoan')
  type(text)
  screen.getByText(message)
  await waitFor(() => expect(screen.queryByText('Loan Period')).toBeNull())
  // The one request is that of the opening amount.
  expect([canBorrow(), requests(PLANS).length]).toEqual([false, 1])
})

test('a limit below the smallest loan lends nothing, and says why', async () => {
  // The limit of 95,000 is cut to whole steps of 10,000, which leaves 90,000 or ₦900. That is less
  // than the ₦1,000 a cash loan needs, so no plans are asked for.
  const items = [{ accountType: '7', cardNo: '62', maxLoanAmt: 95_000 }]
  server.use(post('/api/velto-service/v3/velto/canBorrowAll', () => ok({ items })))
  await openPage('LoanBorrowVeltoLoan')
  await screen.findByText('You can borrow ₦1,000 or more, but only ₦900 of your limit is left.')
  expect([screen.queryByText(/Up to/), canBorrow(), requests(PLANS)]).toEqual([null, false, []])
})

// A failed price must also take away the old one, or the button would order the amount before. The
// retry prices the text that still stands in the field.
test.each(SCREENS)('%s cannot order after pricing has failed, until it is tried again', async (page, path) => {
  await open(page)
  server.use(post(path, () => fail('X', 'Busy')))
  type('50000')
  await screen.findByText('Retry')
  expect(canBorrow()).toBe(false)
  server.resetHandlers()
  await tap('Retry')
  expect(await borrow()).toMatchObject({ amount: 5_000_000 })
})

test('a coupon that was unticked can be ticked again', async () => {
  await open('LoanBorrowHome')
  // Both changes cause a new pricing, and the button has to be ready again before the next click.
  for (const ifUseCoupon of [false, true]) {
    fireEvent.click(screen.getByLabelText('Use Welcome back'))
    await expect.poll(() => requests(PLAN).at(-1)).toMatchObject({ ifUseCoupon })
    await ready()
  }
  expect(await borrow()).toMatchObject({ couponId: 'CP301' })
})

test.each(SCREENS)("%s keeps the member's word on coupons for every amount", async (page, path) => {
  await open(page)
  await tap('Coupon')
  fireEvent.click(await screen.findByRole('radio', { name: 'Loyal borrower' }))
  await tap('Confirm')
  await expect.poll(() => requests(path)).toHaveLength(2)
  await ready()
  // The coupon does not fit ₦15,000 but is not forgotten: at ₦50,000 it is priced and ordered
  // again without another choice.
  type('15000')
  await screen.findByText('Your coupon cannot be used for this amount')
  type('50000')
  expect(await borrow()).toMatchObject({ amount: 5_000_000, couponId: 'CP302' })
})

test('the discount is asked for only on the whole limit', async () => {
  await open('LoanBorrowHome')
  type('50000')
  await ready()
  fireEvent.click(screen.getByLabelText('Use Welcome back'))
  // Index 2 is the third pricing: the first came with the opening, the second with 50,000, and
  // this one with the unticked coupon. Having no coupon is not enough for the discount, the amount
  // must be the whole limit too.
  await expect.poll(() => requests(PLAN)[2]).toMatchObject({ ifUseCoupon: false, ifUseBorrowAllDiscount: false })
  await ready()
  await tap('All')
  await screen.findByText(/interest by fully borrowing/)
  const order = await borrow()
  expect(order).toMatchObject({ reductionWay: 2, discountType: 2, couponDiscountInfo: 10, nominaValue: 1_000_000 })
  // The discount takes the place of a coupon, so the order may not name one.
  expect(order).not.toHaveProperty('couponId')
})

test.each(SCREENS)('%s orders only a coupon that was priced', async (page, path) => {
  await open(page)
  async function pick(name: string) {
    await tap('Coupon')
    fireEvent.click(await screen.findByRole('radio', { name }))
    await tap('Confirm')
  }
  await pick('Loyal borrower')
  await expect.poll(() => requests(path)[1]).toMatchObject({ couponId: 'CP302', ifUseCoupon: true })
  await ready()
  // The second coupon is picked but its pricing fails. The order must keep CP302, the last coupon
  // that the shown plan was priced with.
  server.use(post(path, () => fail('X', 'Busy')))
  await pick('Welcome back')
  await expect.poll(() => host.toasts).toEqual(['Busy'])
  expect(await borrow()).toMatchObject({ couponId: 'CP302' })
  // The sheet was opened twice, but the list of coupons is loaded once.
  expect(requests('/api/velto-service/mainLoan/coupon/borrowList')).toHaveLength(1)
})

test('the wished term is both marked and ordered; a locked one cannot be chosen', async () => {
  // The starting amount is cut to a whole step: 1,234,567 holds 123 steps of 10,000, which gives
  // 1,230,000.
  await open('LoanBorrowHome', 'default', { loanTerm: 4, loanAmount: 1_234_567 })
  await tap('Loan Term')
  // The tap on the locked term must leave the wished one checked, and the order has to carry that
  // same term.
  await tap('180 Days')
  expect(screen.getByRole('radio', { checked: true }).textContent).toContain('120 Days')
  expect(await borrow()).toMatchObject({ amount: 1_230_000, orderExtend: { term: 4 } })
})

test('presses until the checkout has come make one order', async () => {
  await open('LoanBorrowHome')
  fireEvent.click(borrowButton())
  await borrow()
  fireEvent.click(borrowButton())
  // Waits for the button to show its usual text again, so that an order caused by the last press
  // would already be counted.
  await waitFor(() => expect(borrowButton().textContent).toBe('Borrow'))
  expect(requests(ORDER)).toHaveLength(1)
})

test.each(SCREENS)('%s holds nothing to borrow again once the result has been swiped away', async (page, path) => {
  await open(page, 'default', { loanAmount: 6_000_000 }, 'ios')
  await borrow()
  await host.answer('paid')
  const result = await enterContainer()
  await within(result.container).findByText('Loan Successful')
  // Swiping the result away gives the app no answer from a button, so the screen has to have
  // emptied itself because of the paid order.
  topLayer()?.leave()
  result.unmount()
  await waitFor(() => expect(screen.getByLabelText('Loan amount')).toHaveProperty('value', ''))
  type('50000')
  // The first request belongs to the opening, the second to the amount typed after the loan. A new
  // plan alone is not enough, since the consent was cleared as well.
  await expect.poll(() => requests(path)).toHaveLength(2)
  await tap('Repayment Plan')
  expect([screen.getByLabelText('I agree').getAttribute('aria-checked'), canBorrow()]).toEqual(['false', false])
})

test.each(SCREENS)('%s stays as it is when an order finds no network', async page => {
  await open(page)
  network.mode = 'offline'
  fireEvent.click(borrowButton())
  await expect.poll(() => host.toasts).toHaveLength(1)
  // Gives a reload that fails time to show its retry. Checked at once, its absence would prove
  // nothing.
  await act(() => wait(200))
  expect(screen.queryByText('Retry')).toBeNull()
  network.mode = 'normal'
  await borrow()
})

test('a reply without an order opens no checkout, and the last order stays stored', async () => {
  // The reply succeeds but has no order number. The app must then behave as after a failure: no
  // checkout, no device check, no loader left, and the stored number untouched.
  server.use(post(ORDER, () => ok({})))
  await open('LoanBorrowVeltoLoan', 'default', {}, 'ios')
  await writeText(getMemberId(), 'CL-BEFORE')
  fireEvent.click(borrowButton())
  await expect.poll(() => host.toasts).toEqual([BUSY_TEXT])
  expect([host.showing, loaderIsUp(), await readText(getMemberId())]).toEqual([undefined, false, 'CL-BEFORE'])
  expect(requests('/api/velto-service/mainLoan/deviceCheck')).toEqual([])
  expect(host.events).toContainEqual({ name: 'Loan_Detail_Submit', record: { order_no: '' } })
})

test.each([
  ['unsettledCardBill', 'Please repay your Velto bill before you borrow.'],
  ['oops', 'Oops'],
])('the refusal %s has a dialog', async (example, text) => {
  // These examples load and price as usual, and it is the order that is refused. The reason goes
  // into a dialog, so there must be no toast beside it.
  await open('LoanBorrowHome', example)
  fireEvent.click(borrowButton())
  await screen.findByText(text)
  expect([host.toasts, loaderIsUp()]).toEqual([[], false])
})

test('frozen credit is told, and the screen left', async () => {
  // Opened without the `open` helper, because frozen credit brings no plans and therefore nothing
  // to tick.
  await openPage('LoanBorrowHome', {}, { example: 'frozen' })
  await screen.findByText('Your credit has been frozen')
  await tap('Confirm')
  expect([host.showsLayer, loaderIsUp()]).toEqual([false, false])
})

test('credit that ends with the loan is told on the return from the checkout', async () => {
  await open('LoanBorrowHome')
  await borrow()
  // Replaced only once the checkout shows, so the first load succeeds and it is the reload on the
  // return that fails.
  server.use(post('/api/velto-service/v3/velto/canBorrow', () => fail('VB000130', 'Repay first.')))
  await host.leave()
  await screen.findByText('Your credit has been frozen')
})

test.each([
  ['Continue with My Choice', { loanProduct: 'CASH_LOAN', amount: 8_000_000 }],
  ['Take the Better Loan', { loanProduct: 'INSTALLMENT_LOAN', amount: 8_000_000, orderExtend: { term: 2 } }],
])('the better loan: %s', async (answer, order) => {
  await open('LoanBorrowHome', 'cash')
  fireEvent.click(borrowButton())
  await screen.findByText('Expected savings')
  expect(loaderIsUp()).toBe(false)
  await tap(answer)
  // Keeping the first choice orders at once. Taking the better loan leads to another plan, which
  // needs its own consent and its own press; either way exactly one order may be sent.
  if ('orderExtend' in order) {
    await screen.findByText('60 Days, 2 Terms')
    fireEvent.click(screen.getByLabelText('I agree'))
    await borrow()
  }
  await expect.poll(() => requests(ORDER)).toMatchObject([order])
})

test('a member who leaves is asked why', async () => {
  await open('LoanBorrowHome')
  // The reasons have to be loaded before the member goes back, otherwise there is nothing to ask
  // with.
  await expect.poll(() => requests('/api/velto-service/mainLoan/nonBorrowReason/query')).toHaveLength(1)
  type('50000')
  await ready()
  await host.back()
  await tap('The amount is too low')
  await tap('Confirm')
  await expect
    .poll(() => requests('/api/velto-service/mainLoan/nonBorrowReason/submit'))
    .toMatchObject([{ reasonId: 2 }])
  expect(host.showsLayer).toBe(false)
})

test('a tap on the sentence ticks it, but one on its links does not', async () => {
  await openPage('LoanBorrowHome')
  await tap('Loan Agreement')
  await host.back()
  // If the link had ticked the box as well, this tap would untick it and `ready` would never
  // resolve.
  await tap(/I have read and agreed/)
  await ready()
})

/**
 * Closes the reminder as signed, which carries on with the order without another press.
 */
async function borrowAsMerchant() {
  fireEvent.click(borrowButton())
  await tap('I Know')
}

test('a merchant consents first; the order waits for the addendum, and carries it with the weekly deduction', async () => {
  const template = later(ok())
  // The template is the placeholder alone, so the stored document shows exactly what was filled
  // in. Its reply is held back to prove that the order waits for it.
  server.use(
    http.get('*/guarantor-addendum.html', async () => {
      await template.reply()
      return HttpResponse.html('{{guarantorName}}')
    }),
  )
  await open('LoanBorrowHome', 'temporaryQuota')
  // The weekly deduction changes the documents to agree to, so the tick given in `open` no longer
  // counts.
  await tap('Pay Weekly:')
  screen.getByText('Loan Agreement and Auto-Debit Mandate')
  expect(canBorrow()).toBe(false)
  fireEvent.click(screen.getByLabelText('I agree'))
  await ready()
  await borrowAsMerchant()
  await expect.poll(() => requests('/api/velto-service/mainLoan/signProtocol')).toEqual([{ protocolType: 2 }])
  expect(host.commandsSent('vod/VODNetworking')).toContainEqual(
    expect.objectContaining({ path: '/api/velto-service/mainLoan/signProtocol' }),
  )
  template.answer()

  await expect
    .poll(() => requests(ORDER))
    .toMatchObject([{ orderExtend: { agreementId: 'GA5101', earlyDeductType: 2 } }])
  // The name goes into an HTML document, so its "&" must be stored escaped.
  expect(Object.values(documents.stored)).toEqual(['Emeka Obi &amp; Sons'])
  expect(requests(REPORT)).toEqual([
    { sceneType: 2, agreementUrl: expect.stringContaining('guarantor/agreement/GA5101/') },
  ])
  // The addendum is issued once for the order.
  expect(requests(ISSUE)).toHaveLength(1)
})

test('a merchant who is back from the checkout ticks anew, also for the option that was ticked first', async () => {
  // `open` ticks the box for the original option, and the test ticks it again for the weekly one.
  // After the return neither tick may come back, although the plain agreement is shown again.
  await open('LoanBorrowHome', 'business')
  await tap('Pay Weekly:')
  fireEvent.click(screen.getByLabelText('I agree'))
  await ready()
  await borrowAsMerchant()
  await expect.poll(() => host.showing?.kind).toBe('checkout')
  await host.leave()
  await waitFor(() => expect(screen.queryByText('Pay Weekly:')).toBeNull())
  type('500000')
  await screen.findByText('Pay Weekly:')
  await waitFor(() => expect(screen.queryByText('Loan Agreement and Auto-Debit Mandate')).toBeNull())
  expect(screen.getByLabelText('I agree').getAttribute('aria-checked')).toBe('false')
})

test('a weekly deduction that the plans do not offer cannot be chosen', async () => {
  // The plan has no `earlyDeductInfo`. The wish for a weekly deduction must then have no effect,
  // and the agreement stays without the mandate.
  const plan = { loanAmount: 250_000_000, loanDays: 30, loanTerm: 1, select: true }
  server.use(post(PLAN, () => ok({ repayPlanAndCouponList: [{ calcRepayPlanForFCAndCouponDTOS: [plan] }] })))
  await openPage('LoanBorrowHome', {}, { example: 'business' })
  await tap('Pay Weekly:')
  expect(screen.getByText('Loan Agreement')).toBeTruthy()
  expect(screen.getByText('Auto-Deduct')).toBeTruthy()
})

// Once the addendum is issued, a failure to store or report it does not hold up the order. Without
// a signature or an issued addendum there may be no order at all.
test.each([
  { step: '/api/m-front/obs/generatePresignedUrlForUpload', orders: 1 },
  { step: REPORT, orders: 1 },
  { step: ISSUE, orders: 0 },
  { step: '/api/velto-service/mainLoan/signProtocol', orders: 0 },
] as const)('when $step fails there are $orders orders', async ({ step, orders }) => {
  server.use(post(step, () => fail('X', 'Busy')))
  await open('LoanBorrowHome', 'temporaryQuota')
  await borrowAsMerchant()
  // The button has its usual text before the order starts too, so the reminder must be seen to
  // close first.
  await waitFor(() => expect(screen.queryByText('I Know')).toBeNull())
  await waitFor(() => expect(borrowButton().textContent).toBe('Borrow'))
  expect([requests(ORDER).length, loaderIsUp()]).toEqual([orders, false])
})

test.each(['/api/velto-service/mainLoan/signProtocol', ISSUE])(
  'a borrowing that ends because %s got no reply says so',
  async path => {
    // Breaks the connection instead of answering with a refusal, so there is no server message to
    // show and the app needs words of its own.
    server.use(http.post(`*${path}`, () => HttpResponse.error()))
    await open('LoanBorrowHome', 'temporaryQuota')
    await borrowAsMerchant()
    await expect.poll(() => host.toasts).toHaveLength(1)
    await waitFor(() => expect(borrowButton().textContent).toBe('Borrow'))
    expect([requests(ORDER), loaderIsUp()]).toEqual([[], false])
  },
)

test('the discount for the whole limit also comes to a member who asked for all before it was known', async () => {
  // Held back so that "All" is first priced without the discount, as the second request.
  const discount = later(ok({ ifMatchTag: true, discountLimit: 500_000 }))
  server.use(post('/api/velto-service/v3/velto/borrowAllDiscountConfig', discount.reply))
  await open('LoanBorrowHome')
  await tap('All')
  await expect.poll(() => requests(PLAN)).toHaveLength(2)
  await ready()
  await act(async () => discount.answer())
  // The discount that arrives late must cause a new pricing by itself, and the order then uses
  // that price.
  await expect.poll(() => requests(PLAN).at(-1)).toMatchObject({ ifUseBorrowAllDiscount: true })
  expect(await borrow()).toMatchObject({ reductionWay: 2 })
})
