/*
 * Runs the credit pages against a simulated back-end and host, pressing what a merchant would
 * press and checking the requests, toasts, events and host commands that follow. A test sets its
 * case by an example name, by changing the simulator's shared state, or by replacing one reply.
 * When that change happens matters: before the page opens it affects the first load, afterwards
 * only what the page asks for later. Results that arrive asynchronously are awaited or polled.
 */
import { fireEvent, screen } from '@testing-library/react'
import type { Navigation } from 'app/bridge'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { boosts } from '../../../../simulator/backend/businessLoan/boosts'
import { APPLY_ID, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { applications } from '../../../../simulator/backend/businessLoan/nodes'
import { usage } from '../../../../simulator/backend/businessLoan/usage'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { commands } from '../../../../simulator/host/commands'
import { enterContainer, host, network, openPage, requests, server } from '../../../../simulator/testing'
import { resetBusinessLoanRoute } from '../route/testing'
import { handleBusinessLoanJumpUrl } from './links'

const LOAN = '/api/sme-bff-product/merchant/loan'
const PRE_CHECK = `${LOAN}/route/preCheck`
const START = `${LOAN}/route/initApply`
const ADDRESS_DIALOG = 'Confirm Business Address'

const USAGE = '/api/sme-bff-product/merchant/loan/credit/usage'

/**
 * Waits for the button to appear and rejects if several match. A string must equal the whole
 * accessible name, while a regular expression may match a part of it.
 */
const button = (name: string | RegExp) => screen.findByRole('button', { name })
const press = async (name: string | RegExp) => fireEvent.click(await button(name))
/**
 * Keeps only the payloads, so a comparison with a list checks the number of events as well as
 * their content.
 */
const eventsNamed = (name: string) => host.events.filter(event => event.name === name).map(({ record }) => record)
const openUsage = (example: string) => openPage('BusinessLoanCreditUseInfo', {}, { example })

// Stands outside the groups, so it also runs before the single test at the end.
beforeEach(resetBusinessLoanRoute)

describe('the credit', () => {
  test('is read anew when the merchant is back; when that fails, it stays and nothing is told', async () => {
    await openUsage('inUse')
    await screen.findByText('Used ₦900,000')
    expect(eventsNamed('BusinessLoanMgntPageShow')).toEqual([{ module_name: 'UserStatus', user_status: 2 }])
    await press('Borrow Now')
    // Set only after the first load has succeeded, so that the failure hits the second read and
    // there is a credit to keep.
    usage.reply = fail('50100001', 'Busy')
    // Waits until the page is really left. The requests are counted after that, so that one made
    // before leaving is not taken for the new read.
    await expect.poll(() => screen.queryAllByRole('button', { name: 'Borrow Now' })).toEqual([])
    const asked = requests(USAGE).length
    await host.back()
    await expect.poll(() => requests(USAGE).length).toBeGreaterThan(asked)
    await button('Borrow Now')
    // `expect.anything()` does not match null, so the text must still be there; the empty list
    // says that no toast was shown.
    expect([screen.queryByText('Used ₦900,000'), host.toasts]).toEqual([expect.anything(), []])
  })

  test('an overdue loan leads to its bill, or says that there is none', async () => {
    // The reply succeeds but names no bill, which must end in a toast and not in a repayment page.
    server.use(post('/api/velto-service/mainLoan/queryCommonOutstanding', () => ok({})))
    await openUsage('overdue')
    await press('Repay Now')
    await expect.poll(() => host.toasts).toEqual(['Unable to load repayment information. Please try again.'])
    expect(requests(`${LOAN}/guarantor/borrowerRecords`)).toEqual([])
  })

  test('an overdue loan is repaid also where only its debt names the bill', async () => {
    // The bill's id is a number here and is expected as the string '7001' in the request.
    const currentRepaymentDetail = { cashRepaymentInfo: { billId: 7001 } }
    server.use(post('/api/velto-service/mainLoan/queryCommonOutstanding', () => ok({ currentRepaymentDetail })))
    await openUsage('overdue')
    await press('Repay Now')
    await expect.poll(() => requests('/api/cfront/cashLoan/queryCurrentRepay')).toMatchObject([{ billId: '7001' }])
  })

  test('a frozen credit is told, and the page left', async () => {
    await openUsage('frozen')
    await press('Confirm')
    await expect.poll(() => host.showsLayer).toBe(false)
  })

  // The rows fix how a link is read. `reapplyId` must not be taken for `applyId`, and 'A%2B1+b'
  // becomes 'A+1 b', because %2B is a plus and a bare plus is a space. '%E0' is no complete UTF-8
  // sequence, which `decodeURIComponent` refuses with an error, so the text is expected unchanged.
  test.each([
    ['x?LoanRepayHome&LoanBorrowHome', 'LoanBorrowHome', {}],
    [
      'BusinessLoanResultDetail?reapplyId=0&applyId=A%2B1+b',
      'BusinessLoanResultDetail',
      { applyId: 'A+1 b', source: 'jumpUrl' },
    ],
    ['BusinessLoanResultDetail?applyId=%E0', 'BusinessLoanResultDetail', { applyId: '%E0' }],
    [
      'BusinessLoanResultDetail?channelEnum=GUARANTOR_INCREASE_AMOUNT&applyId=A1',
      'BusinessLoanResultDetail',
      { applyId: 'A1', channelEnum: 'GUARANTOR_INCREASE_AMOUNT' },
    ],
  ])('the link %s', (link, route, params) => {
    const navigate = vi.fn()
    handleBusinessLoanJumpUrl(link, { navigate } as unknown as Navigation)
    // Further parameters are allowed, so the row with an empty object checks little more than the
    // route.
    expect(navigate).toHaveBeenCalledWith(route, expect.objectContaining(params))
  })
})

describe('a reassessment', () => {
  test('checks once, shows the address of that moment, and leads to the loan preference', async () => {
    await openUsage('nearExpiry')
    // The button is awaited first, so the address changes after the page has loaded. The dialog
    // can show the new one only if it is read at the press.
    const reassess = await button('Reassess Credit')
    merchant.businessInfo.addressDetail = '3 New Road'
    // Two clicks with nothing awaited between them. The list of one pre-check and the single show
    // event below prove that the second had no effect.
    fireEvent.click(reassess)
    fireEvent.click(reassess)
    await screen.findByText('3 New Road')
    await press('Confirm')
    await screen.findByText('Loan Preference')
    expect(requests(PRE_CHECK)).toMatchObject([{ channelEnum: 'CREDIT_REASSESSMENT' }])
    expect(eventsNamed('BusinessLoanCreditIncreaseLimitAddressCompariSuccessShow')).toHaveLength(1)
  })

  // The two examples lead to dialogs with different labels, yet both must end on the contact page
  // without going on to the loan preference.
  test.each([
    ['nearExpiry', 'Modify'],
    ['addressDiffers', 'Modify business address'],
  ])('%s: "%s" opens the contact page', async (example, modify) => {
    await openUsage(example)
    await press('Reassess Credit')
    await press(modify)
    await screen.findByText('Business Contact Information')
    expect(screen.queryByText('Loan Preference')).toBeNull()
  })

  // The first row breaks nothing, as its example is refused by itself. The others cut the network
  // or fail the address query.
  test.each([
    ['notEligible', () => {}, 'Your credit can be reassessed once you have repaid one loan.'],
    ['nearExpiry', () => Object.assign(network, { mode: 'offline' }), 'Request failed, please try again later.'],
    [
      'nearExpiry',
      () => server.use(post('/api/velto-service/cfront/user/info/queryBusinessInfo', () => fail('1'))),
      'Failed to confirm address. Please try again.',
    ],
  ])('%s: a failure is told, and the button free again', async (example, breakIt, text) => {
    await openUsage(example)
    // The button must be there before anything breaks, or the page's own load would fail instead
    // of the press.
    await button('Reassess Credit')
    breakIt()
    await press('Reassess Credit')
    await screen.findByText(text)
    expect(screen.queryByText(ADDRESS_DIALOG)).toBeNull()
    // Polled, because the button may become free a little after the text appears. Null means that
    // neither the label nor an element around it is disabled.
    await expect.poll(() => screen.getByText('Reassess Credit').closest('[aria-disabled=true]')).toBeNull()
  })

  test('one under way opens its result, with no check', async () => {
    // A submitted reassessment under the merchant's own id, in place before the page opens.
    applications.byId[APPLY_ID] = {
      applyId: APPLY_ID,
      channelEnum: 'CREDIT_REASSESSMENT',
      nodeIds: [],
      isSubmitted: true,
    }
    await openUsage('expired')
    await press('Reassess Credit')
    await expect.poll(() => requests(`${LOAN}/route/detail`)).toMatchObject([{ applyId: APPLY_ID }])
    // Checked once the detail request has arrived, by which time a check made ahead of it would
    // have been recorded.
    expect(requests(PRE_CHECK)).toEqual([])
  })
})

describe('a guarantor', () => {
  // Presses twice without waiting, so each test that uses it also covers a double press.
  const add = async () => {
    await openPage('BusinessLoanGuarantorStatus')
    const main = await button('Add a Guarantor')
    fireEvent.click(main)
    fireEvent.click(main)
  }

  test('one application starts, its node opens, and afterwards the page says so', async () => {
    await add()
    // The command is searched as text, so the test does not depend on where in its payload the
    // page's name stands.
    await expect.poll(() => JSON.stringify(host.commandsSent('page/open'))).toContain('guarantorBoostApplication')
    // The host has yet to cover the page.
    await press('Add a Guarantor')
    // Three presses so far, and a list of one start.
    expect(requests(START)).toMatchObject([{ channelEnum: 'GUARANTOR_INCREASE_AMOUNT' }])

    // Marked as submitted before the merchant comes back, so that the page finds the finished
    // application when it shows again.
    for (const application of Object.values(applications.byId)) application.isSubmitted = true
    await enterContainer()
    await host.back()
    await screen.findByText('We are verifying your guarantor')
  })

  test('pressed again after a step back, it resumes the application', async () => {
    await add()
    await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
    // Read after the first start, as the second start must carry this id. The empty object in the
    // expected list matches any first request.
    const { applyId } = merchant
    await enterContainer()
    await host.back()
    // A press on a button that is still disabled would be lost, so the test waits until it is
    // free.
    await expect.poll(() => screen.getByText('Add a Guarantor').closest('[aria-disabled=true]')).toBeNull()
    await press('Add a Guarantor')
    await expect.poll(() => requests(START)).toMatchObject([{}, { applyId }])
  })

  test('a first load that is refused is told, and the page left', async () => {
    // Replaced before the page opens, so that the very first load is refused.
    server.use(get(`${LOAN}/guarantor/agreementHome`, () => fail('50100061', 'Your credit is frozen.')))
    await openPage('BusinessLoanGuarantorStatus')
    await screen.findByText('Your credit is frozen.')
    await press('Confirm')
    await expect.poll(() => host.showsLayer).toBe(false)
  })

  test('without a node the result follows', async () => {
    // With no node to open after the start, the page must ask for the application's result
    // instead.
    applications.nodeIds = []
    await add()
    await expect.poll(() => requests(`${LOAN}/route/detail`).length).toBeGreaterThan(0)
  })

  test('without a position, "Try Again" repeats the press', async () => {
    // The original command is kept and put back before "Try Again", so the repeated press gets a
    // position. The single start at the end shows that the first attempt stopped before it.
    const locate = commands['location/get']
    commands['location/get'] = () => Promise.reject(new Error('denied'))
    await add()
    const again = await button('Try Again')
    commands['location/get'] = locate as never
    fireEvent.click(again)
    await expect.poll(() => requests(START)).toHaveLength(1)
  })

  test('a refused start is told once, in the words of the back-end, and the page shows what holds by now', async () => {
    applications.startRefusal = fail('50100062', 'Your limit has been raised already')
    await openPage('BusinessLoanGuarantorStatus')
    await button('Add a Guarantor')
    // Changed after the page has loaded with the old status. "Borrow Now" can therefore appear
    // only if the page reads its state again after the refusal.
    boosts.guarantorStatus = 4
    await press('Add a Guarantor')
    await screen.findByText('Your limit has been raised already')
    await screen.findByText('Borrow Now')
    expect(host.toasts).toEqual([])
  })

  test('their number shows as it is stored', async () => {
    await openPage('BusinessLoanGuarantorBoostApplication', {}, { example: 'default' })
    // The leading zero must survive, which it would not if the number were parsed.
    await screen.findByText('023408034412907')
  })

  test('the missing signature is told on arrival, and again from the banner', async () => {
    await openPage('BusinessLoanGuarantorStatus', {}, { example: 'awaitingSignature' })
    await press('Got It')
    // The text must be gone first, or finding it again after the banner is pressed would prove
    // nothing.
    expect(screen.queryByText('Got It')).toBeNull()
    await press('More information')
    await screen.findByText('Got It')
  })
})

test("the older route's preference is saved once it is complete, and the host moves on", async () => {
  await openPage('BusinessLoanPurpose', { applyId: 'A1', routeId: '21', loanProduct: 'KOVALO_BUSINESS_LOAN' })
  await press('Confirm')
  // One for each empty field. The match is exact, so the longer 'Please select the loan purpose'
  // is not counted.
  expect(await screen.findAllByText('Please select')).toHaveLength(4)
  // The first three are choices on the page; the fourth opens the list of purposes, and the fifth
  // is picked from it.
  for (const choice of ['>₦1,000,00', 'Weekly', '> 180 days', 'Please select the loan purpose', 'Purchase Inventory']) {
    fireEvent.click(await screen.findByText(choice))
  }
  // Two elements read "Confirm" while the list is open. The last belongs to the list, and the
  // first, used below, to the page.
  fireEvent.click(screen.getAllByText('Confirm').at(-1) as HTMLElement)
  await expect.poll(() => screen.queryByText('Please select')).toBeNull()
  const [confirm] = screen.getAllByText('Confirm') as [HTMLElement]
  fireEvent.click(confirm)
  fireEvent.click(confirm)
  await expect.poll(() => host.commandsSent('credit/route')).toHaveLength(1)
  // A third press after the host was told to move on; it must not save again either, as the single
  // request below shows.
  fireEvent.click(confirm)
  // Given 2000 ms, because the button stays disabled for longer than a poll waits by default.
  await expect.poll(() => confirm.closest('[aria-disabled=true]'), { timeout: 2000 }).toBeNull()
  expect(requests('/api/velto-service/api/cfront/yacard/saveLoanIntention')).toMatchObject([
    {
      applyId: 'A1',
      personalInfo: {
        loanAmount: '>₦1,000,00',
        loanIntention: 'Purchase Inventory',
        repaymentFrequency: 'Weekly',
        loanPeriod: '> 180 days',
      },
    },
  ])
  expect(requests('/api/cfront/yacard/route/confirm')).toMatchObject([{ event: 'ENTER' }, { event: 'NEXT' }])
})
