/*
 * Runs the business loan result screens against a simulated host app and back-end, and checks what
 * the merchant sees, which requests go out, which events are logged and where each way out leads.
 * `openPage` opens a screen, mostly under a named example, while `decide`, `awaitDecision`,
 * `server.use` and `network` change how the back-end answers. The assertions then read the traffic
 * through `requests` and the host's side through `host`. The order of steps matters: an override
 * must be in place before the request that is to meet it.
 */
import { fireEvent, screen } from '@testing-library/react'
import RNBridge from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { resetLastTime, wait } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { awaitDecision, decide, reviewers } from '../../../../simulator/backend/businessLoan/decisions'
import { APPLY_ID } from '../../../../simulator/backend/businessLoan/merchant'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { setChannelEnumToStore } from '../route'
import { resetBusinessLoanRoute } from '../route/testing'
import { useBusinessLoanAuditStore } from '../shared/stores/audit'

const DETAIL = '/api/sme-bff-product/merchant/loan/route/detail'
const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'
const START = '/api/sme-bff-product/merchant/loan/route/initApply'
const STATEMENT = 'BANK_STATEMENT_INCREASE_AMOUNT'
const FINANCE = { path: '/main/home', params: { tab: 'finance' } }

/**
 * `findByRole` keeps looking until the button appears, so a press can directly follow a step that
 * loads something. It rejects if the name matches no button, or more than one.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
/**
 * Drops the events of other origins, so that the tests can compare the whole list, order and
 * repeats included.
 */
const events = () => host.events.map(({ name }) => name).filter(name => name.startsWith('BusinessLoan'))
const openDetail = (example: string, params = {}, platform?: 'ios') =>
  openPage('BusinessLoanResultDetail', params, { example, platform })

beforeEach(resetBusinessLoanRoute)

describe('the wait', () => {
  test('ends with the decision, under the channel of its route, and leads on to borrowing', async () => {
    reviewers.decideAt = 2
    awaitDecision(APPLY_ID)
    await openPage('BusinessLoanResult', { applyId: APPLY_ID, channelEnum: 'CREDIT_APPROVAL' })
    await screen.findByText('Congratulations!')
    const asked = { applyId: APPLY_ID, channelEnum: 'CREDIT_APPROVAL', showButton: false }
    // All the requests carry the channel of the route, because `startPolling` puts it into the
    // store before the first poll reads it from there.
    expect(requests(DETAIL)).toMatchObject([asked, asked, asked])
    await press('Borrow Now')
    // Stands for a double tap: one page and one click event are expected from the two presses.
    await press('Borrow Now')
    expect(host.pages).toMatchObject([{ path: expect.stringContaining('LoanBorrowHome') }])
    expect(events()).toEqual([
      'BusinessLoanCreditIncreaseLimitSuccessShow',
      'BusinessLoanCreditIncreaseLimitSuccessClick',
    ])
  }, 20_000)

  test('ends with the countdown when no decision comes', async () => {
    // Fakes just the interval functions, so the 500 ms timeout after the countdown still runs on
    // the real clock.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'], shouldAdvanceTime: true })
    onTestFinished(() => void vi.useRealTimers())
    await openPage('BusinessLoanResult', {}, { example: 'noDecision' })
    await screen.findByText('Application Result')
    // The countdown needs 15 ticks of 1000 ms, so 16 seconds bring it to zero with one to spare.
    await vi.advanceTimersByTimeAsync(16_000)
    await screen.findByText('Your application is under review')
  }, 20_000)

  test('says nothing of a busy service that it asks again', async () => {
    server.use(post(DETAIL, () => fail('SYS_0500', 'The service is busy')))
    await openPage('BusinessLoanResult', {}, { example: 'default' })
    await expect.poll(() => requests(DETAIL)).toHaveLength(1)
    // Leaves time for a toast to come up. Checked right after the request, the empty list would
    // prove little.
    await wait(50)
    expect(host.toasts).toEqual([])
  })

  test('is given up with back', async () => {
    await openPage('BusinessLoanResult', {}, { example: 'default' })
    await expect.poll(() => requests(DETAIL)).toHaveLength(1)
    await host.back()
    const asked = requests(DETAIL).length
    // Longer than the poll interval of 2000 ms, so polling that went on after "back" would add a
    // request and fail the count below.
    await wait(2300)
    expect(host.pages).toEqual([{ path: '/main/home', params: {} }])
    expect(requests(DETAIL)).toHaveLength(asked)
  }, 20_000)
})

describe('the detail', () => {
  test('of a statement boost shows the bank, and "Refresh" brings the outcome', async () => {
    await openDetail('statementBoost')
    await screen.findByText('Savanna Bank')
    await press('Refresh')
    await screen.findByText('Congratulations!')
    expect(events()).toEqual(['BusinessLoanBankStmRsShow', 'BusinessLoanBankStmRsClick', 'BusinessLoanBankStmRsShow'])
  })

  test('of a rejection shows no new terms, whatever its record holds', async () => {
    await openDetail('finallyRejected')
    await screen.findByText(/Your turnover/)
    // The naira sign stands before the amounts, so its absence shows that no terms are on screen.
    expect(screen.queryByText(/₦/)).toBeNull()
    expect(events()).toEqual(['BusinessLoanCreditIncreaseLimitFailedShow'])
  })

  test('offers a retry after a failed load, and tells no outcome', async () => {
    Object.assign(network, { mode: 'offline', only: DETAIL })
    await openPage('BusinessLoanResultDetail', {}, { example: 'default' })
    await screen.findByText('Retry')
    // An outcome event at this point would report a result that was never loaded.
    expect(events()).toEqual([])
    network.mode = 'normal'
    await press('Retry')
    await screen.findByText('Congratulations!')
  })

  test('hands a returned application in again once, under its own channel', async () => {
    // The store gets a different channel from the route. The request to start again must carry the
    // route's channel, which shows that the stored one does not win.
    setChannelEnumToStore('CREDIT_APPROVAL')
    await openDetail('returned', { channelEnum: STATEMENT })
    const resubmit = await screen.findByRole('button', { name: 'Resubmit' })
    // Keeps the position pending until the test calls `locate`, so that the reload on coming back
    // happens while the resubmission still waits for it.
    let locate = (_position: object) => {}
    const position = new Promise(resolve => {
      locate = resolve
    })
    host.commands['location/get'] = () => position
    fireEvent.click(resubmit)
    // Clears the timing of the first click. The second one is then not dropped as a fast click,
    // and has to be ignored because a resubmission is already under way.
    resetLastTime()
    fireEvent.click(resubmit)
    // The phone asks for the permission.
    await host.show('another app')
    await host.show('this app')
    // The second request is the reload on coming back. The position arrives only after it, so the
    // resubmission has to survive that reload.
    await expect.poll(() => requests(DETAIL)).toHaveLength(2)
    locate({ latitude: 6.5, longitude: 3.4 })
    await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
    expect(requests(START)).toMatchObject([
      { applyId: APPLY_ID, channelEnum: STATEMENT, applicationLatitude: expect.any(Number) },
    ])

    // It is unknown whether the steps were finished, so they are not offered again.
    awaitDecision(APPLY_ID)
    await enterContainer()
    await wait(HOST_PAGE_COMES)
    // Set before going back, so that the reload on return fails and the page has to decide what to
    // show without fresh data.
    network.mode = 'offline'
    await host.back()
    await screen.findByText('Retry')
    expect(screen.queryByRole('button', { name: 'Resubmit' })).toBeNull()
    network.mode = 'normal'
    await press('Retry')
    await screen.findByText('Your application is under review')
  })

  test('says why it cannot resubmit without a position', async () => {
    await openDetail('returnedWithoutPosition')
    await press('Resubmit')
    await expect.poll(() => host.toasts).toEqual([expect.stringMatching(/location|coordinates/i)])
    // The application must not be started without coordinates, so the toast alone is not enough to
    // pass.
    expect(requests(START)).toEqual([])
  })

  // Each row holds the example, the route parameters, the platform and the pages that the host is
  // asked to open. With `needBack` the screen is popped, so that row expects none. The parameter
  // is a text here, as it is in a link, so 'false' must not count as true. For the same example
  // iOS gets one request that also closes the container, and the default platform gets two.
  test.each([
    ['rejected', {}, undefined, [FINANCE]],
    ['exitToHostPage', { needBack: 'true' }, undefined, []],
    ['exitToHostPage', {}, 'ios', [{ path: '/main/echat', params: { closeSelf: true } }]],
    ['exitToHostPage', { needBack: 'false' }, undefined, [{ params: { closeSelf: true } }, { path: '/main/echat' }]],
  ] as const)('is left: %s %j %s', async (example, params, platform, pages) => {
    await openDetail(example, params, platform)
    await screen.findByText('Done')
    await host.back()
    await expect.poll(() => host.pages).toMatchObject(pages)
  })
})

test('an app that is too old is not led back to the finished step', async () => {
  await openDetail('oldApp')
  await screen.findByText('Upgrade')
  await host.back()
  expect(host.pages).toMatchObject([FINANCE])
})

test('an app that never tells its version shows the outcome', async () => {
  // This promise never settles, so a page that waited for the version without a limit would never
  // show the outcome. The longer timeout below leaves room for the page to stop waiting.
  const version = vi.spyOn(RNBridge, 'getVersionToNumber').mockReturnValue(new Promise(() => {}))
  onTestFinished(() => version.mockRestore())
  await openDetail('default')
  await screen.findByText('Congratulations!', undefined, { timeout: 5000 })
}, 10_000)

test('a first load that is refused has its dialog, and the page stays', async () => {
  server.use(post(DETAIL, () => fail('50100054', 'We cannot offer you a loan at the moment.')))
  await openDetail('default')
  await screen.findByText('We cannot offer you a loan at the moment.')
  await press('Confirm')
  await screen.findByText('Retry')
  // After the dialog is confirmed the layer must still be there, with its retry, and not be closed
  // along with the dialog.
  expect(host.showsLayer).toBe(true)
})

// The second column is the expected number of "Borrow Now" buttons. `queryAllByText` gives an
// empty list when there is none, so the same check serves for 0 and 1.
test.each([
  ['default', 1],
  ['withoutButton', 0],
])('the approved page, %s', async (example, buttons) => {
  await openPage('BusinessLoanApproved', {}, { example })
  await screen.findByLabelText('Credit Limit: Before ₦2,500,000, Now ₦3,500,000')
  expect(screen.queryAllByText('Borrow Now')).toHaveLength(buttons)
  // This page asks with `showButton: true`, whereas the requests of the wait carry false.
  expect(requests(DETAIL)).toMatchObject([{ showButton: true }])
})

test('a review that could not be read offers a retry, and no advice of its own', async () => {
  await openPage('BusinessLoanReview', {}, { example: 'queryFailed' })
  await screen.findByText('Retry')
  // Both patterns occur in `DEFAULT_REVIEW`. The built-in texts stand in for missing content, not
  // for a request that failed.
  expect(screen.queryByText(/Working hours|fraud/)).toBeNull()
  await press('Confirm')
  expect(host.pages).toEqual([FINANCE])
})

describe('the rejection', () => {
  test('of an application that failed for good gives way to the outcome', async () => {
    // The decision must be in place before the page opens, since its first load is to find the
    // application already rejected for good.
    decide(APPLY_ID, 'finallyRejected')
    await openPage('BusinessLoanRejection', { applyId: APPLY_ID })
    await screen.findByText(/Your turnover/)
    expect(screen.queryByText(/Resubmit/)).toBeNull()
  })

  test('closes on an app that is too old to show the outcome', async () => {
    // Must be set before the page opens, so that the version is already the old one when the page
    // asks for it.
    host.facts.version = '7.1.0'
    decide(APPLY_ID, 'finallyRejected')
    await openPage('BusinessLoanRejection', { applyId: APPLY_ID })
    await expect.poll(() => host.showsLayer).toBe(false)
  })

  test('gives way to the review when the merchant has resubmitted, and offers nothing while it cannot tell', async () => {
    await openPage('BusinessLoanRejection', {}, { example: 'default' })
    await press('Resubmit')
    network.mode = 'offline'
    await host.answer(true)
    await screen.findByText('Retry')
    expect(screen.queryByText('Resubmit')).toBeNull()
    network.mode = 'normal'
    // `later` holds the reply back until `answer()` is called, which makes the state during the
    // retry visible to the test.
    const { answer, reply } = later(ok({ applyInfo: { applyId: APPLY_ID, businessLoanStatus: 0 } }))
    server.use(get(PROGRESS, reply))
    await press('Retry')
    // `getByRole` looks once and does not wait, so the button has to be there, disabled, while the
    // reply is still pending.
    expect(screen.getByRole('button', { name: 'Resubmit' }).getAttribute('aria-disabled')).toBe('true')
    // Changes the application before the held reply is released, so that whatever the page asks
    // next finds it under review.
    awaitDecision(APPLY_ID)
    answer()
    await screen.findByText('Your application is under review')
  })

  test("resubmits in the host's flow", async () => {
    await openPage('BusinessLoanRejection', {}, { example: 'default' })
    await screen.findByText(/^2\. The photo/)
    await press('Resubmit')
    await press('Resubmit')
    expect(host.commandsSent('credit/open')).toMatchObject([{ applyId: APPLY_ID }])
    expect(events()).toEqual(['BusinessLoanReasonForReturnedPreviewShow', 'BusinessLoanReasonForReturnedPreviewClick'])
  })

  test('leads to the sign-in of an ended session once, however often the merchant leaves that', async () => {
    await openPage('BusinessLoanRejection', {}, { example: 'default' })
    await screen.findByText(/^2\. The photo/)
    // From here on every request is told that the session has ended, so any further load could ask
    // for the sign-in again.
    server.use(http.all('*', () => HttpResponse.json(fail('CFRONT_000002'))))
    await host.show('another app')
    await host.show('this app')
    await host.leave()
    // Gives a second sign-in time to open before its absence is checked.
    await wait(150)
    expect(host.showing).toBeFalsy()
  })

  test.each([[{ applyId: 'BL1' }], [{}]])("never shows another application's remark: %j", async params => {
    // The store still holds the remark on BL0. Neither a page for BL1 nor one without an `applyId`
    // may take it for its own.
    useBusinessLoanAuditStore.setState({ applyId: 'BL0', auditResult: { remark: 'Of another' } })
    await openPage('BusinessLoanRejection', params)
    await screen.findByText('Resubmit')
    expect(screen.queryByText(/Of another/)).toBeNull()
  })
})
