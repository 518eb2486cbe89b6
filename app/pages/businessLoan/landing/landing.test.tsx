/*
 * Runs the business loan landing pages against a simulated host app and backend. A test first
 * shapes the replies, through server.use, the merchant record, the network mode or a named
 * example, then opens a page, presses buttons by their accessible names and checks what the host
 * recorded: commands, calls, events, toasts and pages. The replies must be set before openPage,
 * because the pages start asking as soon as they open. Three groups cover the choice of a landing,
 * the older landing with its application flow, and customer service.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import RNBridge, { type Navigation } from 'app/bridge'
import { resetLastTime, wait } from 'app/utils'
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { APPLY_ID, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { useBusinessLoanApplication } from '../shared/apply'
import { useBusinessLoanApplicationStore } from '../shared/stores/application'
import { resetBusinessLoanStores } from '../shared/testing'

/**
 * These paths serve two ends: replacing a reply for one test, and counting or inspecting the
 * requests that a page has sent.
 */
const ROUTE_TYPE = '/api/sme-bff-product/merchant/loan/preCredit/landingPageRouteType'
const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'
const PRE_CHECK = '/api/sme-bff-product/merchant/loan/route/preCheck'
const CONFIG = '/api/merchant/micro/loan/queryCommonConfig'

/**
 * Each of the three texts tells one landing from the others, so a test can name the landing that
 * it expects.
 */
const OLDER_LANDING = 'Grow your business with up to'
const CREDIT_LANDING = 'Check my limit'
const OFFER_LANDING = 'Your Exclusive Offer'

/**
 * Waits for the button, so it can follow openPage directly. It fails if no button or more than one
 * has that name, and it does not wait for what the click sets off.
 */
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }))
const eventsNamed = (name: string) => host.events.filter(event => event.name === name).map(({ record }) => record)
/**
 * Holds once dismissals have caught up with shows; extra dismissals do no harm. It also holds
 * before the first show (0 >= 0), so a test needs some other sign that the work has begun.
 */
const loaderIsDown = () => host.calls('dismissVeltoCashLoading').length >= host.calls('showVeltoCashLoaing').length

// The stores live outside the rendered pages, so an application that one test puts there would
// otherwise still be there in the next.
beforeEach(resetBusinessLoanStores)

describe('the entry', () => {
  // Route types 1 and 2 share the credit landing and 3 leads to the offer. A reply without a type,
  // or a failure with this code, also ends on the credit landing, so the merchant is not left
  // without a page.
  test.each([
    [ok({ routeType: 1 }), CREDIT_LANDING],
    [ok({ routeType: 2 }), CREDIT_LANDING],
    [ok({ routeType: 3 }), OFFER_LANDING],
    [ok(), CREDIT_LANDING],
    [fail('FX000005'), CREDIT_LANDING],
  ])('picks the landing for %j', async (reply, landing) => {
    server.use(post(ROUTE_TYPE, () => reply))
    await openPage('BusinessLoanPreEntry', {}, { platform: 'ios' })
    await screen.findByText(landing)
    // Comparing the whole list also proves that the page asked once.
    expect(requests(ROUTE_TYPE)).toEqual([{ userId: host.facts.user?.memberId, systemType: 'android' }])
  })

  test('"Retry" asks again which landing fits, where nobody could tell', async () => {
    // Takes effect after resetHandlers below, when the simulator's own handler answers again; the
    // offer landing then proves that Retry really asked anew.
    merchant.routeType = 3
    const busy = () => fail('SYS_0500', 'The service is busy.')
    // Both requests have to fail here: in the table above a failed route type alone still led to a
    // landing.
    server.use(post(ROUTE_TYPE, busy), get(PROGRESS, busy))
    await openPage('BusinessLoanPreEntry')
    await screen.findByText('Loading Failed')
    server.resetHandlers()
    await press('Retry')
    await screen.findByText(OFFER_LANDING)
  })

  test('can be left while nobody answers', async () => {
    // The answer is never released, so the request stays open for the whole test.
    server.use(post(ROUTE_TYPE, later(ok()).reply))
    await openPage('BusinessLoanPreEntry')
    // Testing Library gives up after one second by default; the longer limit allows for a Back
    // button that appears late.
    fireEvent.click(await screen.findByRole('button', { name: 'Back' }, { timeout: 3000 }))
    expect(host.calls('exit')).toHaveLength(1)
  })

  test('an old app gets the older landing unasked', async () => {
    await openPage('BusinessLoanPreEntry', {}, { example: 'oldApp' })
    await screen.findByRole('heading', { name: 'FAQ' })
    // No request may go out at all, which is what "unasked" means here.
    expect(requests(ROUTE_TYPE)).toEqual([])
  })

  test.each(['BusinessLoanPreEntry', 'BusinessLoanCreditApplyCompt'])(
    'so does an app that never tells %s its version',
    async page => {
      // A promise that never settles stands for a host that stays silent, which a rejected promise
      // would not show.
      const version = vi.spyOn(RNBridge, 'getVersionToNumber').mockReturnValue(new Promise(() => {}))
      // Taken before the spy replaces it, so that the mock can pass other header names on to the
      // real function without calling itself.
      const { getHttpHeaderInfo } = RNBridge
      const header = vi
        .spyOn(RNBridge, 'getHttpHeaderInfo')
        .mockImplementation(text => (text === 'version' ? '' : getHttpHeaderInfo(text)))
      // Registered before the page opens, so both spies are restored even if an expectation below
      // fails.
      onTestFinished(() => [version, header].forEach(spy => void spy.mockRestore()))
      await openPage(page)
      await screen.findByText('FAQ')
    },
    10_000,
  )
})

describe('the older landing', () => {
  test('a merchant applies once, and comes back to an application under review', async () => {
    await openPage('BusinessLoanPre')
    await press('Apply Now')
    // The second press comes before the host has answered the first flow, and must start neither
    // another check nor another flow.
    await press('Apply Now')
    await host.answer()
    await screen.findByText('Your application is under review')

    expect(requests(PRE_CHECK)).toHaveLength(1)
    const [successUrl, errorUrl, pendingUrl] = ['123', '123', '123']
    expect(host.commandsSent('credit/open')).toEqual([
      { loanProduct: 'KOVALO_BUSINESS_LOAN', channelEnum: 'VELTO_CASH_HOME', successUrl, errorUrl, pendingUrl },
    ])
    // toMatchObject also compares the length of arrays, so these two lines demand exactly one view
    // and one click event, despite the two presses.
    expect(eventsNamed('BusinessLoanCreditLandingPageShow')).toMatchObject([{ status: '-1', event_type: 'View_Event' }])
    expect(eventsNamed('BusinessLoanCreditLandingPageClick')).toMatchObject([{ element_name: 'Apply_Button_Click' }])
  })

  // The two versions sit on either side of the boundary: 6.7.0 is the first of the pair to get the
  // new key, and 6.6.9 still gets the other one.
  test.each([
    ['6.7.0', 'openBusinessLoan'],
    ['6.6.9', 'openKovaloCard'],
  ])('iOS %s is asked by the notice %s', async (version, key) => {
    host.facts.version = version
    merchant.applyId = APPLY_ID
    await openPage('BusinessLoanPre', {}, { platform: 'ios' })
    await press('Apply Now')
    await host.answer()
    await screen.findByText('Your application is under review')
    expect(host.commandsSent('notify/send')).toMatchObject([{ key, applyId: APPLY_ID }])
  })

  test.each([
    ['underReview', 'Your application is under review', 'Keep your phone handy: we may call you'],
    ['returned', 'Your application needs changes', /^1\. The business name differs/],
  ])('an application that is %s leads to its page, and back', async (example, button, words) => {
    await openPage('BusinessLoanPre', {}, { example })
    await press(button)
    await screen.findByText(words)
    await host.back()
    // The page may take a moment to go, so its absence is awaited and not read at once.
    await waitFor(() => expect(screen.queryByText(words)).toBeNull())
    expect(host.pages).toEqual([])
  })

  test.each([{ businessLoanStatus: 1, buttonCanClick: false }, { businessLoanStatus: 3 }])(
    'the application %j leads nowhere',
    async applyInfo => {
      // Fills the store directly, so the hook can be tried without a page or a request.
      useBusinessLoanApplicationStore.getState().setApplyInfo({ applyId: APPLY_ID, ...applyInfo })
      const navigate = vi.fn()
      // The hook gets a navigation with nothing but navigate, hence the cast through unknown.
      const { result } = renderHook(() => useBusinessLoanApplication({ navigate } as unknown as Navigation))
      await act(result.current.handleApplyNow)
      expect(navigate).not.toHaveBeenCalled()
    },
  )

  test('the cooling period shows its days, and the button does nothing', async () => {
    await openPage('BusinessLoanPre', {}, { example: 'coolingPeriod' })
    await press('Apply again in 12 days')
    // Pressing is allowed but leaves no click event, unlike Apply Now in the first test.
    expect(eventsNamed('BusinessLoanCreditLandingPageClick')).toEqual([])
  })

  test.each([
    ['checkRefused', 'Application failed'],
    ['checkTimesOut', 'Request failed'],
  ])('%s opens a dialog and no flow', async (example, title) => {
    await openPage('BusinessLoanPre', {}, { example })
    await press('Apply Now')
    await screen.findByText(title)
    // The dialog is the sole message: a toast beside it would tell the same failure twice.
    expect([host.commandsSent('credit/open'), host.toasts]).toEqual([[], []])
    expect(loaderIsDown()).toBe(true)
  })

  test('a check that may be skipped says so', async () => {
    await openPage('BusinessLoanPre', {}, { example: 'checkCanBeSkipped' })
    await press('Apply Now')
    await waitFor(() => expect(host.showing).toMatchObject({ text: 'We could not check your details.' }))
    await host.answer('Skip')
    expect(host.commandsSent('credit/open')).toEqual([])
  })

  // The last column is the number of flows opened: an unknown failure does not hold the merchant
  // up, while an ended session does.
  test.each([
    ['an unknown code opens the flow', 'FX000005', 1],
    ['an ended session does not', 'CFRONT_000002', 0],
  ])('a check that fails with %s', async (_, code, flows) => {
    merchant.preCheckRefusal = fail(code)
    await openPage('BusinessLoanPre')
    await press('Apply Now')
    // Needed above all for the case with 0 flows, which would pass at once if it were checked
    // before the reply had arrived.
    await waitFor(() => expect(host.showing && loaderIsDown()).toBe(true))
    expect(host.commandsSent('credit/open')).toHaveLength(flows)
  })

  test('a check that passes after the merchant has left opens nothing', async () => {
    const { answer, reply } = later(ok({}))
    server.use(post(PRE_CHECK, reply))
    await openPage('BusinessLoanPre')
    await press('Apply Now')
    // The check must be under way before Back is pressed; answer() then releases its reply to a
    // page that has been left.
    await waitFor(() => expect(reply).toHaveBeenCalled())
    await press('Back')
    answer()
    await waitFor(() => expect(loaderIsDown()).toBe(true))
    expect(host.commandsSent('credit/open')).toEqual([])
  })

  test('a landing that cannot load offers a retry, and no earlier offer', async () => {
    host.facts.version = '7.9.0'
    const earlier = await openPage('BusinessLoanPre')
    await screen.findByText(OLDER_LANDING)
    // Without this the first page's text would still be on the screen and spoil the check that no
    // earlier offer is shown.
    earlier.unmount()

    Object.assign(network, { mode: 'offline', only: PROGRESS })
    await openPage('BusinessLoanPre')
    await screen.findByText('Loading Failed')
    expect(screen.queryByText(OLDER_LANDING)).toBeNull()
    network.mode = 'normal'
    await press('Retry')
    await screen.findByText(OLDER_LANDING)
  })

  test('a load that is refused is told once', async () => {
    server.use(get(PROGRESS, () => fail('FX000008', 'Too slow')))
    await openPage('BusinessLoanPre')
    await screen.findByText('Loading Failed')
    // The server's own words appear in one toast, and the dialog titled "Request failed" stays
    // away.
    expect([host.toasts, screen.queryByText('Request failed')]).toEqual([['Too slow'], null])
  })

  test('what fails beside the landing is not told', async () => {
    const paths = [PROGRESS, CONFIG, '/api/sme-bff-product/merchant/loan/queryFaq'] as const
    server.use(...paths.map(path => get(path, () => fail('SYS_0500', 'The service is busy.'))))
    await openPage('BusinessLoanPreEntry')
    await screen.findByText('Loading Failed')
    // Gives a second or third toast time to appear; without the pause the count of one could be
    // read too early.
    await wait(100)
    expect(host.toasts).toHaveLength(1)
  })

  test('a question opens its answer', async () => {
    await openPage('BusinessLoanPre')
    await press('How do I repay?')
    screen.getByText(/You can repay early/)
    expect(eventsNamed('BusinessLoanCreditLandingPageClick')).toMatchObject([{ buttonType: 'FAQ', status: '-1' }])
  })
})

describe('customer service', () => {
  // Sets the number of channels before the page loads its configuration, and waits for the FAQ
  // heading before the press. The page is returned so that a test can unmount it.
  async function openWith(serviceChannels: number) {
    merchant.serviceChannels = serviceChannels
    const page = await openPage('BusinessLoanPre')
    await screen.findByRole('heading', { name: 'FAQ' })
    await press('Customer Service')
    return page
  }

  test.each([
    [0, []],
    [1, [['0000000003']]],
  ])('%i channels need no sheet', async (count, calls) => {
    await openWith(count)
    // A second press, after the one in openWith. With one channel the host must still have been
    // asked to call just once.
    await press('Customer Service')
    expect(host.calls('callPhone')).toEqual(calls)
    expect(screen.queryByText('Cancel')).toBeNull()
  })

  test('three are offered in a sheet, also on the next page, which does not ask again', async () => {
    const first = await openWith(3)
    await screen.findByText('How would you like to reach us?')
    first.unmount()

    await openWith(3)
    resetLastTime()
    fireEvent.click(await screen.findByText('Live Chat'))
    expect(host.pages).toEqual([{ path: '/main/echat', params: {} }])
    // Two pages were opened but one configuration request was sent, so the second page used what
    // the first had loaded.
    expect(requests(CONFIG)).toHaveLength(1)
  })
})
