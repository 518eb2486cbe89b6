/*
 * Runs the loan's result screen against a simulated back-end and host, from a running order to the
 * dialogs, the loan's details and the calendar reminder. A test picks its data by the name of an
 * example, may replace single replies through `server.use`, and then checks what the screen shows,
 * which requests it sent or what reached the host. A test that needs the normal reply again later
 * in its course calls `resetHandlers` itself.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { nativeHost } from 'app/bridge/native'
import { DAY, wait } from 'app/utils'
import { expect, onTestFinished, test, vi } from 'vitest'
import { autoRepayment } from '../../../../../simulator/backend/loans/autoRepayment'
import { loanBank } from '../../../../../simulator/backend/loans/bank'
import { settlePayment } from '../../../../../simulator/backend/payments'
import { fail, ok, post } from '../../../../../simulator/backend/reply'
import { host, openPage, requests, server } from '../../../../../simulator/testing'

const RECORDS = '/api/cfront/cashLoan/query/borrow_record'

const tap = async (text: string) => fireEvent.click(await screen.findByText(text))
/**
 * Android unless a test says otherwise: the two platforms insert calendar events through different
 * host calls.
 */
const open = (example: string, platform: 'android' | 'ios' = 'android') =>
  openPage('LoanBorrowResult', {}, { example, platform })

test('a running order is followed; once it is paid the checks run once, and their dialogs come in turn', async () => {
  await open('running')
  await screen.findByText('Processing')
  expect(screen.queryByText('Complete')).toBeNull()
  // Nothing is tapped here: the screen has to find out by itself that the order is paid. The
  // amount is in minor units, so 6_000_000 is ₦60,000.00.
  settlePayment({ orderNo: 'CL2606180700', transType: 'j6', amount: 6_000_000, lines: [] }, 'paid')

  await screen.findByText('How to Repay')
  expect(screen.queryByText('Single Repay Loan')).toBeNull()
  fireEvent.click(screen.getByLabelText('Close'))
  await screen.findByText('Single Repay Loan')
  fireEvent.click(screen.getByLabelText('Close'))
  // Arrays match only at equal length, so a second event would fail the test too.
  expect(host.events.filter(({ name }) => name === 'FirstBorrowSuccess')).toMatchObject([
    { record: { value: 6_000_000 } },
  ])

  await tap('Loan Details')
  await screen.findByText('₦71,460.00')
  expect(requests('/api/cfront/cashLoan/query/borrow_detail')).toEqual([{ loanNo: 'LN260000041001' }])
})

test('beside an older loan that is due first, the details are those of the new one', async () => {
  await open('besideOlderLoan')
  await tap('Loan Details')
  await expect.poll(() => requests('/api/cfront/cashLoan/query/borrow_detail')).toEqual([{ loanNo: 'LN260000041002' }])
})

const lent = { loanNo: 'LN260000041002', loanAmount: 6_000_000 }

// Without records, the current bill is taken as it is. In the second case the record is a day and
// a minute old by the phone's clock, still inside the two days that `isNew` allows.
test.each([
  ['the past loans are refused', fail('X', 'Busy')],
  ['the phone’s clock is a day ahead', ok({ list: [{ ...lent, createTime: Date.now() - DAY - 60_000 }] })],
])('the details open although %s', async (_case, records) => {
  server.use(post(RECORDS, () => records))
  await open('default')
  await tap('Loan Details')
  await expect.poll(() => requests('/api/cfront/cashLoan/query/borrow_detail')).toEqual([{ loanNo: lent.loanNo }])
})

// At ten days the record is outside the two-day window, and the current bill has the same number,
// so the look-up finds nothing. A failed look-up is forgotten, which lets the second tap ask again
// and get the new loan.
test('until the records have the new loan, an older one of the same amount is not taken for it', async () => {
  const older = { ...lent, loanNo: 'LN260000041001', createTime: Date.now() - 10 * DAY }
  server.use(post(RECORDS, () => ok({ list: [older] })))
  await open('besideOlderLoan')
  await tap('Loan Details')
  await expect.poll(() => host.toasts).toEqual(['Unable to load loan details. Please try again.'])
  server.resetHandlers()
  await tap('Loan Details')
  await expect.poll(() => requests('/api/cfront/cashLoan/query/borrow_detail')).toEqual([{ loanNo: 'LN260000041002' }])
})

test('after the sign-in of an ended session, the loan is heard of', async () => {
  Object.assign(loanBank.protocol, { rnEnabled: false, rnNewEnabled: false })
  server.use(post('/api/cfront/cashLoan/query/withdraw_order', () => fail('CFRONT_000002')))
  await open('default')
  await waitFor(() => expect(host.showing).toBeTruthy())
  // The normal reply has to be back before the sign-in is left, or the repeated query would be
  // refused again.
  server.resetHandlers()
  await host.leave()
  await screen.findByText('Loan Successful')
})

test.each(['refused', 'payoutFailed'])('%s is no success, and offers nothing', async example => {
  await open(example)
  await screen.findByText('Loan Failed')
  // The offers are requested only for an order that is paid out, so an empty list shows that the
  // screen passed none on.
  expect(requests('/api/velto-service/mainLoan/queryCanBorrowAgain')).toEqual([])
})

test('a paid order whose payout reads as failed sends nobody back to borrow again', async () => {
  await open('payoutFailed')
  await screen.findByText('Check your loan records before you borrow again.')
  await host.back()
  await expect.poll(() => host.pages).toMatchObject([{ path: expect.stringContaining('LoanTabHome') }])
})

test('an unpaid order whose payout has failed says why', async () => {
  const order = { payStatus: 3, withdrawStatus: 2, errorMsg: 'Your bank has declined the payout.' }
  server.use(post('/api/cfront/cashLoan/query/withdraw_order', () => ok(order)))
  await open('running')
  await screen.findByText('Your bank has declined the payout.')
})

test('the multi-loan offer takes the place of the others', async () => {
  await open('multiLoan')
  await screen.findByText('Claim & Borrow')
  // The other offers are asked for all the same. Waiting for that request keeps the last check
  // from passing merely because it ran too early.
  await expect.poll(() => requests('/api/velto-service/mainLoan/queryCanBorrowAgain')).toHaveLength(1)
  fireEvent.click(screen.getByLabelText('Close'))
  expect(screen.queryByLabelText('Close')).toBeNull()
})

test('Android gets the first repayment; a dialog that is closed meanwhile stays closed', async () => {
  await open('default')
  await tap('Calendar Reminder')
  await tap('Confirm')
  await tap('Cancel')
  expect(host.calls('insertCalendarEvent')).toMatchObject([
    [
      expect.any(Number),
      expect.any(Number),
      { minutes: 10, description: expect.stringContaining('amount 26,060.00,') },
    ],
  ])
  // Cancel closes the dialog but does not undo the insertion, which is still reported to the
  // back-end.
  await waitFor(() => expect(autoRepayment.calendar).toBe(1))
  await tap('Calendar Reminder')
  screen.getByText('Get Calendar Reminder')
})

test('a calendar that refuses is not reported as set', async () => {
  await open('default', 'ios')
  const calendar = vi.spyOn(nativeHost(), 'insertCalendarEventsWithParamsArray')
  calendar.mockImplementation((_events, _onSuccess, onFailure) => onFailure())
  // The spy sits on the host object that other tests may use, so it is taken off even when this
  // one fails.
  onTestFinished(() => calendar.mockRestore())
  await tap('Calendar Reminder')
  await tap('Confirm')
  // Gives a dialog that would close itself after a success the time to do so. It must still be
  // open, with three events handed over in one call and nothing reported.
  await wait(2200)
  screen.getByText('Get Calendar Reminder')
  expect([calendar.mock.calls[0]?.[0].length, autoRepayment.calendar]).toEqual([3, 0])
})
