/*
 * Tests the repayment screens against a simulated backend and host, along with the pure helpers
 * that read their parameters. The page tests share a pattern: replace a reply where the example's
 * own will not do, open the page, act on it, then look at the text or at the requests sent.
 * Replies and network state must be set before the step that triggers the request. Tables of
 * inputs pin down the order in which account types and bill ids are looked for.
 */
import { fireEvent, screen } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { resolveRepaymentAccountType } from './accountType'
import { canNavigateRepay, normalizeOutstandingBillParams, termsOf } from './bill/model'
import { callVeltoNativeCashier } from './cardCashier'
import { parseLockDate } from './model'
import { figuresOf } from './overview/useStatement'

const json = JSON.stringify
/**
 * Wraps the account type in `depth` layers of `inner`, to find how deep the search goes.
 */
const nested = (depth: number): object =>
  depth ? { inner: nested(depth - 1) } : { cashierExtendInfo: { accountType: 9 } }

// An account type of 0 counts as missing, so HIRE_PURCHASE decides and gives 11. Extend info that
// is stringified twice is still read and beats the order's plain 7; stringified three times it is
// not. Extend info within a route parameter also beats the order's own type, hence 6. Eight layers
// of nesting are searched, a ninth is not.
test.each([
  [{ routeParams: { accountType: 0, loanProduct: 'HIRE_PURCHASE' } }, 11],
  [{ orderData: { cashierExtendInfo: json(json({ accountType: 9 })), accountType: 7 } }, 9],
  [{ orderData: { cashierExtendInfo: json(json(json({ accountType: 9 }))) } }, undefined],
  [{ orderData: { accountType: 7 }, routeParams: { a: json([{ cashierExtendInfo: { loanProduct: 'YA_CARD' } }]) } }, 6],
  [{ routeParams: nested(8) }, 9],
  [{ routeParams: nested(9) }, undefined],
])('the account of %j is %s', (known, accountType) => {
  expect(resolveRepaymentAccountType(known)).toBe(accountType)
})

// NaN and blank ids are passed over, so 789 is taken and becomes text. A 0 does count as an id: it
// hides the 5 behind it and cannot be repaid. The third id is trimmed to '12', but its blank
// account type bars the way, whereas the default type 0 in the first row does not.
test.each([
  [{ billId: Number.NaN, billID: ' ', cl_bill_id: 789 }, '789', true],
  [{ billId: 0, billID: 5 }, '0', false],
  [{ billId: ' 12 ', accountType: ' ' }, '12', false],
])('the bill of %o is %s', (params, billId, canRepay) => {
  // The row is spread last, so that its blank account type can override the default.
  const bill = normalizeOutstandingBillParams({ cardNo: 'C', accountType: 0, loanProduct: 'CASH_LOAN', ...params })
  expect([bill.billId, canNavigateRepay(bill)]).toEqual([billId, canRepay])
})

test('a missing part of a sum counts as 0', () => {
  // 1000 and 500 make 1500, shown as 15.00. The stamp duty given here does not enter the total,
  // and the rate 0.0015 becomes 0.15%.
  expect(figuresOf({ loanAmount: 1000, unpaidInterest: 500, stampDuty: 1, interestRatio: 0.0015 })).toMatchObject({
    interest: '₦5.00',
    total: '₦ 15.00',
    dailyInterestFee: '0.15%',
  })
})

test('the day on which a financed phone locks', () => {
  // Seconds, milliseconds and ISO text all give the same milliseconds: 1.8e9 is taken as seconds
  // and multiplied by 1000. Text that is no date gives undefined.
  expect([1.8e9, 1.8e12, new Date(1.8e12).toISOString(), 'soon'].map(parseLockDate)).toEqual([
    1.8e12,
    1.8e12,
    1.8e12,
    undefined,
  ])
})

test('the checkout of the card credit', async () => {
  await openPage('MobileInstallmentVaRepaymentGuide')
  callVeltoNativeCashier({ orderNo: 'A1', amount: 900, cardNo: 'C', billId: 1 })
  await expect.poll(() => host.showing).toMatchObject({ order: { orderNo: 'A1', amount: 900 } })
})

test('the mix folds its installments, and a bill without a date has no due label', async () => {
  server.use(
    post('/api/velto-service/mainLoan/queryCashLoanData', () =>
      ok({ currentCashLoanBill: { outstandingAmount: 4200 } }),
    ),
  )
  await openPage('LoanRepayMix', {}, { example: 'default' })
  await screen.findByText('₦42.00')
  fireEvent.click(await screen.findByText('View all outstandings'))
  // The four installments appear only after the click that unfolds them.
  expect(screen.getAllByText(/^Total to be repaid:/)).toHaveLength(4)
  expect(screen.getByText(/^Next Payment:/)).toBeTruthy()
  // Climbs from the label to its whole row. The exact text proves that nothing, such as a due
  // label, stands between the amount and the button.
  expect(screen.getByText('Cash Loan').parentElement?.parentElement?.parentElement?.textContent).toBe(
    'Cash Loan₦42.00Repay',
  )
})

test('after a night the mix counts the days anew, also when nothing can be read', async () => {
  // Only the date is faked. Real timers must go on, since the waiting queries depend on them.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-06T12:00') })
  // Registered at once, so that the real clock returns even if an assertion fails.
  onTestFinished(() => void vi.useRealTimers())
  await openPage('LoanRepayMix', {}, { example: 'default' })
  await screen.findByText('Due date Mar 08 (in 2 days)')
  // The text must be absent on the first day, or finding it later would prove nothing.
  expect(screen.queryByText(/for 1 day\./)).toBeNull()
  await host.show('another app')
  vi.setSystemTime(new Date('2026-03-07T09:00'))
  // Refused before the app returns, so the new count of days cannot come from a fresh reply.
  network.mode = 'refuse'
  await host.show('this app')
  await screen.findByText(/for 1 day\./)
  expect(screen.queryByText('Due date Mar 08 (in 2 days)')).toBeNull()
})

test('a loan of which only its terms are known can be repaid, and an unknown state is not "Paid Off"', async () => {
  // States 3 and 4 count as paid. The 9 is unknown and becomes 'unpaid', which keeps the loan
  // repayable.
  const repaymentPlanList = [3, 4, 9].map((repaymentStatus, index) => ({ currentTerm: index + 1, repaymentStatus }))
  server.use(post('/api/cfront/cashLoan/query/borrow_detail', () => ok({ loanNo: 'LN1', repaymentPlanList })))
  await openPage('LoanOverview', { applyId: 'CA1' })
  const repay = await screen.findByText('Repay More')
  expect(screen.getByText('Still to repay').nextSibling?.textContent).toBe('--')
  expect(termsOf({ repaymentPlanList }).map(({ status }) => status)).toEqual(['paid', 'paid', 'unpaid'])
  fireEvent.click(repay)
  // The page was opened with an application id only, so LN1 must have come from the reply.
  await expect.poll(() => requests('/api/cfront/cashLoan/queryCurrentRepay')).toMatchObject([{ loanNo: 'LN1' }])
})

test('a loan of which neither debt nor terms are known can be repaid, but not before it has loaded', async () => {
  // Holds the reply back until `answer` is called, which keeps the page loading for as long as the
  // test needs.
  const { answer, reply } = later(ok({ loanAmount: 50_000 }))
  server.use(post('/api/cfront/cashLoan/query/borrow_detail', reply))
  await openPage('LoanOverview', { loanNo: 'LN1' })
  // Waits until the request is under way; the missing button then says something about loading and
  // not about a page that has yet to start.
  await expect.poll(() => reply).toHaveBeenCalled()
  expect(screen.queryByText('Repay More')).toBeNull()
  answer()
  await screen.findByText('Repay More')
  expect(screen.queryByText('Paid Off')).toBeNull()
})

test("a merchant's debt shows and can be opened, also where only the bill has it", async () => {
  // The bill id is a number here but is expected as the text '7001' in the request. The card
  // number comes from the level above. The amount 5,000,000 shows as ₦50,000.00.
  const cashRepaymentInfo = { outstandingAmount: 5_000_000, billId: 7001 }
  server.use(
    post('/api/velto-service/mainLoan/queryCommonOutstanding', () =>
      ok({ cardNo: '62', currentRepaymentDetail: { cashRepaymentInfo } }),
    ),
  )
  // The example owes nothing, so the amount on the page can only come from the reply above.
  await openPage('LoanRepayMix', {}, { example: 'nothingOwed' })
  fireEvent.click(await screen.findByText('₦50,000.00'))
  await expect
    .poll(() => requests('/api/cfront/cashLoan/queryCurrentRepay'))
    .toMatchObject([{ billId: '7001', cardNo: '62' }])
})

test('a bill of which only the amount due is known can be repaid', async () => {
  // The reply has no total, so the amount due must do as the debt.
  server.use(post('/api/cfront/cashLoan/queryCurrentRepay', () => ok({ unpaidAmount: 5000 })))
  await openPage('LoanOutstandingBill', {}, { example: 'default' })
  await screen.findByRole('button', { name: 'Repay' })
})

test('a link that has expired cannot be shared', async () => {
  await openPage('LoanFamilyFriendsShare', {}, { example: 'expired' })
  fireEvent.click(await screen.findByRole('button', { name: 'Share' }))
  expect(host.calls('commonShareDialog')).toEqual([])
})

// The second row makes the two bills equal in every field, so a choice that is remembered by card,
// date or amount would mark both. In the first row the amounts differ, and the 50,000 in the
// request proves that the second bill is the one sent.
test.each([
  [30_000, 50_000],
  [50_000, 50_000],
])('of two bills of one card that are due on one day, over %i and %i, the second can be chosen', async (...amounts) => {
  const accountRepayPlanOutstandingList = amounts.map(billOutstandingAmount => ({
    cardNo: '62',
    repaymentDate: 1.8e12,
    billOutstandingAmount,
  }))
  server.use(
    post('/api/velto-service/paymentLink/queryOutstanding', () => ok({ accountRepayPlanOutstandingList })),
    post('/api/velto-service/paymentLink/create', () => ok()),
  )
  await openPage('LoanFamilyFriends')
  fireEvent.click((await screen.findAllByRole('radio'))[1] as HTMLElement)
  // Exactly one radio may be checked, and it must be the one that was clicked.
  expect(screen.getAllByRole('radio').map(one => one.getAttribute('aria-checked'))).toEqual(['false', 'true'])
  fireEvent.click(screen.getByRole('button', { name: 'Create Payment Link' }))
  await expect.poll(() => requests('/api/velto-service/paymentLink/create')).toMatchObject([{ amount: 50_000 }])
})
