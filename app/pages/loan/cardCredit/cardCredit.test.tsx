import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { ACCOUNT_TYPE } from 'app/constants'
import { readText, writeText } from 'app/platform/storage'
import { expect, onTestFinished, test, vi } from 'vitest'
import { repay } from '../../../../simulator/backend/loans/book'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, later, openPage, requests, server } from '../../../../simulator/testing'
import { ORIGIN_KEY } from './constants'
import { mapBillToOutstandingItem } from './home/model'
import { formatBillDateRange, percentOf } from './model'
import { amountErrorOf, buildRepaymentBreakdownItems } from './repay/model'

const ORDER = '/api/cfront/yacard/v2/createOrder'
const OUTSTANDING = '/api/velto-service/kovalo-card/query/outstanding/info'

async function tapTwice(name: string) {
  const button = await screen.findByRole('button', { name })
  fireEvent.click(button)
  fireEvent.click(button)
}

test('a payment reaches the costs of a bill before its principal, and bill after bill', () => {
  const bills = [
    { unpaidPenalty: 200, unpaidInterest: 300, unpaidServiceFee: 100, unpaidPrincipal: 10_000 },
    { unpaidInterest: 500, unpaidPrincipal: 5000 },
  ]
  expect(buildRepaymentBreakdownItems(bills, '120.50')).toMatchObject([
    { coveredAmount: 10_600, remainingNotice: undefined },
    { coveredAmount: 1450, remainingNotice: 4050, breakdown: { interest: 500, principal: 950 } },
  ])
  expect(buildRepaymentBreakdownItems(bills, '1,500').map(item => item.coveredAmount)).toEqual([10_600, 5500])
  expect(buildRepaymentBreakdownItems(bills, 4)[0]?.breakdown).toEqual({
    overdueInterest: 200,
    interest: 200,
    serviceFee: 0,
    principal: 0,
  })
})

test.each([
  [10_000, 50_000, true],
  [9999, 50_000, false],
  [50_001, 50_000, false],
  [8000, 8000, true],
  [0, 8000, false],
])('repaying %i of %i is allowed: %s', (amount, unpaid, isAllowed) => {
  expect(!amountErrorOf(amount, unpaid)).toBe(isAllowed)
})

test.each([
  ['2026-03-04T23:59', 'Overdue 2 days'],
  ['2026-03-05T23:59', 'Overdue 1 day'],
  ['2026-03-06T00:00', 'Due Today'],
  ['2026-03-07T00:00', 'Due in 1 Day'],
  ['2026-03-08T23:59', 'Due in 2 Days'],
  ['', undefined],
])('on 6 March a bill that is due at %s reads %s', (due, text) => {
  vi.useFakeTimers({ now: new Date('2026-03-06T09:00'), toFake: ['Date'] })
  onTestFinished(() => void vi.useRealTimers())
  expect(mapBillToOutstandingItem({ repaymentDateStamp: Date.parse(due) }).footerText).toBe(text)
})

test('100 % only when nothing lacks; years only across a year end', () => {
  expect([percentOf(996, 1000), percentOf(4, 1000), percentOf(2, 1), percentOf(1, 0)]).toEqual([99, 0, 100, 0])
  const cycle = (begin: string, end: string) =>
    formatBillDateRange({ beginTimeStamp: Date.parse(`${begin}T12:00`), endTimeStamp: Date.parse(`${end}T12:00`) })
  expect(cycle('2025-01-22', '2025-02-21')).toBe('Jan 22nd - Feb 21st')
  expect(cycle('2024-12-28', '2025-01-27')).toBe('Dec 28th, 2024 - Jan 27th, 2025')
})

test('a typed amount is ordered once, on the card of the reply; an old origin does not lead the way back', async () => {
  await writeText(ORIGIN_KEY, '2')
  await openPage('KovaloCardRepaymentHome', {}, { example: 'default' })
  fireEvent.change(await screen.findByPlaceholderText('Enter amount'), { target: { value: '1,500' } })
  await tapTwice('Repay')
  await host.answer('paid')
  expect(requests(ORDER)).toMatchObject([
    {
      amount: 150_000,
      billId: 0,
      cardNo: '6213256621090418',
      extensionInfo: '{"orderNo":"VP2600418830","repayAllFlag":false}',
    },
  ])
  expect(await readText(ORIGIN_KEY)).toBe('')
  await enterContainer()
  expect(await screen.findByText('Successfully')).toBeTruthy()
})

test.each([
  ['android', 'kovaloCard/backToHome'],
  ['ios', 'notify/send'],
] as const)("on %s the result leads back to the host's card page once", async (platform, command) => {
  await writeText(ORIGIN_KEY, '1')
  await openPage('KovaloCardRepaymentResult', {}, { example: 'failed', platform })
  await screen.findByText('Repayment Failed')
  const before = host.commandsSent(command).length
  await tapTwice('Confirm')
  await expect.poll(() => readText(ORIGIN_KEY)).toBe('')
  expect(host.commandsSent(command)).toHaveLength(before + 1)
  expect(host.pages).toEqual([])
})

test('a repayment that began on the debit cards leads back to them', async () => {
  await writeText(ORIGIN_KEY, '2')
  await openPage('KovaloCardRepaymentResult', {}, { example: 'default' })
  await screen.findByText('Successfully')
  await tapTwice('Confirm')
  await expect.poll(() => requests('/api/finance-qrc-product/qbCard/getQbCardHomeInfoOther')).not.toEqual([])
  expect([screen.queryByText('Successfully'), await readText(ORIGIN_KEY), host.pages]).toEqual([null, '', []])
})

test.each([
  ['android', ok({ unpaidAmount: 2_913_000 }), '₦29,130.00'],
  ['ios', ok({ unpaidAmount: 0 }), 'You have nothing to repay'],
  ['android', fail('VP000500', 'The service is busy'), 'Loading Failed'],
] as const)('on %s, back on the page that has paid, the old figures pay nothing (%#)', async (platform, now, text) => {
  const page = await openPage(
    'KovaloCardRepaymentHome',
    { isFromKovaCardHomePage: 2 },
    { example: 'default', platform },
  )
  const { findByText, getByRole, queryByDisplayValue } = within(page.container)
  fireEvent.change(await screen.findByPlaceholderText('Enter amount'), { target: { value: '1,500' } })
  await tapTwice('Repay')
  await host.answer('paid')
  await enterContainer()
  await screen.findByText('Successfully')
  await tapTwice('Confirm')
  await screen.findByText('Kovalo Purple Card')

  const { answer, reply } = later(now)
  server.use(post(OUTSTANDING, reply))
  await host.back()
  await expect.poll(() => reply).toHaveBeenCalled()
  await waitFor(() => expect(getByRole('button', { name: 'Repay' }).getAttribute('aria-disabled')).toBe('true'))
  answer()
  await findByText(text)
  expect(queryByDisplayValue(/^1,?500/)).toBeNull()
  expect(requests(ORDER)).toHaveLength(1)
})

test.each([
  ['KovaloCardOrderDetails', { orderId: '1' }],
  ['KovaloCardRepaymentDetails', { payId: '1' }],
])('%s offers to be read again, and shows no amount meanwhile', async (page, params) => {
  await openPage(page, params, { backend: 'offline' })
  await screen.findByText('Retry')
  expect(screen.queryByText(/₦|Successful/)).toBeNull()
})

test.each([
  ['KovaloCardRepayment', '₦16,285.00'],
  ['KovaloCardBillDetails', '₦15,835.00'],
  ['KovaloCardMultiTerms', '₦16,285.00'],
])('%s shows a debt that only the main page tells of', async (page, text) => {
  server.use(
    get('/api/cfront/yacard/querBillById', () => ok({})),
    post('/api/velto-service/kovalo-card/query/used/bills', () => ok({})),
  )
  await openPage(page, {}, { example: 'default' })
  expect(await screen.findByText(text)).toBeTruthy()
})

test('unpaid bills that cannot be read are not none', async () => {
  server.use(
    get('/api/velto-service/kovalo-card/query/main-page', () => fail('SYS_0500', 'Busy')),
    post('/api/velto-service/kovalo-card/query/used/bills', () => ok({})),
  )
  await openPage('KovaloCardMultiTerms', {}, { example: 'default' })
  expect(await screen.findByText('Retry')).toBeTruthy()
  expect(screen.queryByText('No Unpaid Bill')).toBeNull()
})

test('a bill that was paid meanwhile no longer reads as owed, although it cannot be read by itself', async () => {
  server.use(get('/api/cfront/yacard/querBillById', () => fail('VP000404', 'We cannot find this bill')))
  await openPage('KovaloCardRepayment', {}, { example: 'default' })
  await screen.findByText('₦16,285.00')
  await tapTwice('Repay')
  await screen.findByPlaceholderText('Enter amount')
  repay(ACCOUNT_TYPE.KOVALO_CARD, 1_628_500, 'R1')
  await host.back()
  expect(await screen.findByText('Retry')).toBeTruthy()
  expect(screen.queryByText('₦16,285.00')).toBeNull()
})

test('the home of VeltoPay goes on after the sign-in that its check with the bank has opened', async () => {
  server.use(get('/api/velto-service/mainLoan/querySignedProtocol', () => fail('CFRONT_000002')))
  await openPage('LoanKovaloCard')
  await screen.findByText('Retry')
  server.resetHandlers()
  await host.leave()
  await screen.findByText('Limit Overview')
  expect(host.toasts).toEqual([])
})
