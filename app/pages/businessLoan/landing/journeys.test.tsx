/*
 * Walks through the credit, offer and limit landings as a merchant would, by opening a page and
 * pressing what it shows. The pages run against a simulated host and back-end, which record
 * requests, commands, toasts and events for the tests to check. An example name passed to openPage
 * picks a prepared situation, while server.use and the fields of merchant, offers, network and
 * host change single facts. The route state is reset before each test.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { writeJson } from 'app/platform/storage'
import { beforeEach, describe, expect, test } from 'vitest'
import { APPLY_ID, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { offers } from '../../../../simulator/backend/businessLoan/offers'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { getChannelEnumFromStore, setChannelEnumToStore } from '../route'
import { peekDraft, saveDraft } from '../route/data/drafts'
import { resetBusinessLoanRoute } from '../route/testing'
import { getUserKey } from '../shared/host'
import { localDay } from './offer/useDailyOfferCountdown'

const API = '/api/sme-bff-product/merchant/loan'
const PRE_CHECK = `${API}/route/preCheck`
const SUBMIT = `${API}/assessment/assessmentSubmit`

const [CREDIT, OFFER, LIMIT] = ['BusinessLoanCreditApplyCompt', 'BusinessLoanCreditPreApply', 'BusinessLoanCreditLimit']

/**
 * Waits for the button to appear, so a press can directly follow a step that still loads.
 */
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }))
const pressText = async (text: string) => fireEvent.click(await screen.findByText(text))
/**
 * Takes the visited screens, in order and with repeats, from the events that the host has
 * recorded. Events without a router name add nothing, because flatMap drops the empty array.
 */
const screens = () =>
  host.events.flatMap(({ record }) => (record as { element_rn_router?: string }).element_rn_router ?? [])
const arriveAt = (name: string) => waitFor(() => expect(screens().at(-1)).toBe(name))
/**
 * Also passes if the toast has not appeared yet, so a test first has to make sure that the search
 * has begun.
 */
const toastIsDown = () => waitFor(() => expect(screen.queryByText('Getting your location...')).toBeNull())

beforeEach(resetBusinessLoanRoute)

describe('the start', () => {
  test.each([
    [CREDIT, 'Apply Now', 'CREDIT_APPROVAL', 'Apply for A Loan'],
    [LIMIT, 'Increase credit limit', 'INCREASE_AMOUNT', 'Increase Credit Limit'],
  ])('%s checks once, and opens the preference page', async (page, button, channelEnum, title) => {
    await openPage(page)
    await press(button)
    // The second press comes while the first may still be running, and must not cause another
    // check or another page.
    await press(button)
    await screen.findByText(title)
    // Comparing the whole list proves the number of checks as well as their content.
    expect(requests(PRE_CHECK)).toEqual([
      { product: 'KOVALO_BUSINESS_LOAN', channelEnum, applicationLatitude: 6.5964, applicationLongitude: 3.3421 },
    ])
    expect(screens().filter(name => name === 'IncreaseLoanPurpose')).toHaveLength(1)
  })

  test.each([
    [CREDIT, 'Your application is under review', 'CREDIT_APPROVAL'],
    [OFFER, 'View My Application', 'PRE_CREDIT'],
    [LIMIT, 'Your request is under review', 'INCREASE_AMOUNT'],
  ])('%s leads whoever has applied to the result, under its own channel', async (page, button, channel) => {
    // Another channel is stored first, so the last expectation can only hold if the landing has
    // replaced it.
    setChannelEnumToStore('CREDIT_REASSESSMENT')
    await openPage(page, {}, { example: 'underReview' })
    await press(button)
    await arriveAt('BusinessLoanResultDetail')
    expect(getChannelEnumFromStore()).toBe(channel)
    // Opening a result needs no position, so none may be asked for.
    expect(host.commandsSent('location/get')).toEqual([])
  })

  test('without a position there are three retries', async () => {
    await openPage(CREDIT, {}, { example: 'noPosition' })
    await press('Apply Now')
    // Four dialogs appear, but only three retries follow. The first press asks for the position
    // once and the next three "Try Again" ask again, which makes four requests. The fourth "Try
    // Again" just ends the attempt.
    for (let dialog = 0; dialog < 4; dialog++) await press('Try Again')
    // The missing dialog below only means something once the search is over.
    await toastIsDown()
    expect(screen.queryByText('Location not Found')).toBeNull()
    expect(host.commandsSent('location/get')).toHaveLength(4)
    expect(requests(PRE_CHECK)).toEqual([])
  })

  test('a retry that finds it goes on', async () => {
    await openPage(CREDIT, {}, { example: 'positionOnSecondTry' })
    await press('Apply Now')
    await press('Try Again')
    await arriveAt('IncreaseLoanPurpose')
  })

  test('a coordinate of 0 is none, and "Settings" ends the press', async () => {
    // Only the latitude becomes 0 while the longitude stays valid, so a single zero is enough to
    // reject the position.
    host.facts.location = { ...host.facts.location, latitude: 0 }
    await openPage(LIMIT)
    await press('Increase credit limit')
    await press('Settings')
    expect(host.calls('gotoSystemSetting')).toEqual([['android.settings.SETTINGS']])
    // The one request is that of the first press: going to the settings does not search again.
    expect(host.commandsSent('location/get')).toHaveLength(1)
  })

  // Android asks for the state of the location service and stops when it is off. iOS goes on to
  // the position and makes its check. The number of checks also selects which command the test
  // waits for.
  test.each([
    ['android', 0],
    ['ios', 1],
  ] as const)('with the location service off, %s makes %i checks', async (platform, checks) => {
    await openPage(CREDIT, {}, { example: 'locationServiceOff', platform })
    await press('Apply Now')
    // Without this wait the toast might not have appeared yet, and the next step would pass too
    // early.
    await waitFor(() =>
      expect(host.commandsSent(checks ? 'location/get' : 'businessLoan/locationService')).toHaveLength(1),
    )
    await toastIsDown()
    // Zero checks would match from the start, so the two waits before this line give the count its
    // meaning.
    await waitFor(() => expect(requests(PRE_CHECK)).toHaveLength(checks))
  })

  test('a refusal has its dialog, and a lost network its toast', async () => {
    await openPage(CREDIT, {}, { example: 'checkRefused' })
    await press('Apply Now')
    await screen.findByText('Application failed')
    await press('Confirm')
    // Changed only after the refusal has been confirmed, so the same page meets both kinds of
    // failure and must accept a second press.
    network.mode = 'offline'
    await press('Apply Now')
    await waitFor(() => expect(host.toasts).toContain('Request failed, please try again later.'))
    expect(screens()).not.toContain('IncreaseLoanPurpose')
  })

  test('a credit that is approved already is shown instead', async () => {
    await openPage(CREDIT, {}, { example: 'approvedAtCheck' })
    await press('Apply Now')
    await arriveAt('BusinessLoanCreditUseInfo')
  })

  test('nothing is checked for a merchant who has left', async () => {
    // Holds the resolver of the pending position request, so the test decides when the position
    // arrives.
    let find = (_: object) => {}
    host.commands['location/get'] = () => new Promise(resolve => (find = resolve))
    const page = await openPage(CREDIT)
    await press('Apply Now')
    // The resolver is only set once the command has been sent. Leaving earlier would make the
    // later call to find do nothing.
    await waitFor(() => expect(host.commandsSent('location/get')).toHaveLength(1))
    page.unmount()
    find(host.facts.location)
    // A request that must not happen cannot be waited for, so this allows 100 ms for a wrong one
    // to go out.
    await new Promise(resolve => setTimeout(resolve, 100))
    expect(requests(PRE_CHECK)).toEqual([])
  })
})

describe('the landing for credit', () => {
  // A version check that says no and one that fails have the same effect, and the FAQ heading
  // tells the older landing apart.
  test.each([ok({ isGray: false }), fail('FX000005')])('gives way to the older one on %j', async reply => {
    server.use(post(`${API}/versionControl`, () => reply))
    await openPage(CREDIT)
    await screen.findByRole('heading', { name: 'FAQ' })
    expect(requests(`${API}/versionControl`)).toEqual([{ channelEnum: 'CREDIT_APPROVAL', version: '20251104_01' }])
  })

  test.each([
    ['Privacy Policy', /business\/pp$/, false],
    ['Credit Limitation Agreement', /business\/credit-limit-application$/, true],
  ])('%s opens on the site of the bank', async (link, url, isDated) => {
    await openPage(CREDIT)
    fireEvent.click(await screen.findByRole('link', { name: link }))
    expect(host.pages).toMatchObject([{ path: '/common/webview', params: { url: expect.stringMatching(url) } }])
    // Searching the serialized pages finds the field at whatever depth it was passed. Only the
    // agreement on the credit limit carries a repayment date.
    expect(JSON.stringify(host.pages).includes('repaymentDate')).toBe(isDated)
  })

  test('a merchant without any status may apply', async () => {
    // Holds a header but no applyInfo, which the page accepts as a landing and treats as not
    // activated.
    server.use(get(`${API}/queryProgressPageInfo`, () => ok({ headerSection: { title: 'Your limit' } })))
    await openPage(CREDIT)
    await press('Apply Now')
    expect(screen.queryByText('Your limit')).toBeNull()
    await arriveAt('IncreaseLoanPurpose')
  })

  test('questions that did not arrive can be asked for again', async () => {
    await openPage(CREDIT)
    await screen.findByText('Check my limit')
    // Cut only after the landing is on screen, so the questions are the one load that fails.
    network.mode = 'lost'
    await press(/Check my limit/)
    await screen.findByText('Retry')
    network.mode = 'normal'
    await press('Retry')
    await screen.findByLabelText('Question 1 of 3')
  })

  test('a failed assessment keeps the answers, and the result applies', async () => {
    // Makes the drawer fall back to its built-in questions, whose labels are pressed below.
    offers.hasQuestions = false
    server.use(post(SUBMIT, () => fail('FX000005', 'Busy')))
    await openPage(CREDIT)
    await press(/Check my limit/)
    await pressText('A. Fixed Store')
    await press('Next')
    await pressText('C. More than 2 years')
    await press('Next')
    await pressText('C. Above ₦5M')
    await press('Submit')
    // The first submission must have been refused before the handler is replaced, or it could
    // receive the successful reply.
    await waitFor(() => expect(host.toasts).toEqual(['Busy']))

    server.use(post(SUBMIT, () => ok({ amount: '₦900,000', buttonText: 'Take it' })))
    // No option is chosen again, so this works only if the drawer has kept the last step and its
    // answers.
    await press('Submit')
    await press('Take it')
    await arriveAt('IncreaseLoanPurpose')
    // The answers carry codes and not labels: "A. Fixed Store" is sent as a, and "C. More than 2
    // years" as gt24.
    const answers = Object.entries({ q1: 'a', q2: 'gt24', q3: 'l' }).map(([questionCode, optionCode]) => ({
      questionCode,
      optionCode,
    }))
    expect(requests(SUBMIT).at(-1)).toEqual({ userId: host.facts.user?.memberId, systemType: 'android', answers })
  })

  test('a dismissed announcement stays away from this landing only', async () => {
    const first = await openPage(CREDIT)
    await press('Dismiss announcement')
    first.unmount()
    const second = await openPage(CREDIT)
    // Waits for the loaded content, so the announcement is not missing merely because the page is
    // still empty.
    await screen.findByText('Check my limit')
    expect(screen.queryByLabelText('Dismiss announcement')).toBeNull()
    second.unmount()
    await openPage(OFFER)
    await screen.findByLabelText('Dismiss announcement')
  })
})

describe('the offer', () => {
  test('the position is agreed to once a day, and the first node opens', async () => {
    // The refusal comes after the merchant has agreed to the position, which leaves them on the
    // landing with the agreement already given.
    merchant.preCheckRefusal = fail('FX000005', 'Busy')
    const first = await openPage(OFFER)
    await press('Get My Limit')
    await press('Confirm')
    await waitFor(() => expect(host.toasts).toEqual(['Busy']))
    first.unmount()

    merchant.preCheckRefusal = undefined
    await openPage('BusinessLoanCreditPre')
    // No "Confirm" follows this time. The node can only open if the agreement from the first visit
    // still counts.
    await press('Get My Limit')
    await waitFor(() => expect(host.commandsSent('page/open')).toHaveLength(1))
    expect(requests(`${API}/route/initApply`)).toMatchObject([
      { channelEnum: 'PRE_CREDIT', applicationLatitude: 6.5964 },
    ])
  })

  test('it stands although the store behind it cannot be filled', async () => {
    // The offer has its own source in preCredit/home, so a failure of this request must not block
    // its button.
    server.use(get(`${API}/queryProgressPageInfo`, () => fail('FX000005')))
    await openPage(OFFER)
    await press('Get My Limit')
    await screen.findByText('Verify Location')
  })

  test('it can be taken although the reply has no figures', async () => {
    server.use(get(`${API}/preCredit/home`, () => ok({ headerSection: { title: 'Your offer' } })))
    await openPage(OFFER)
    // The placeholder stands where the figure would be, and shows that the incomplete reply was
    // accepted.
    await screen.findByLabelText('--')
    await press('Get My Limit')
    await screen.findByText('Verify Location')
  })

  // Both rows store the same first visit, one hour ago, and differ only in the day. For today 23
  // hours remain, which shows as 22:59 after the first seconds. For an old day the countdown
  // starts anew at 24 hours, so it shows 23:59.
  test.each([
    [localDay(), '22:59:'],
    ['2020-01-01', '23:59:'],
  ])('a first visit an hour ago on %s leaves %s', async (dateKey, left) => {
    const firstEnterAtMs = Date.now() - 3_600_000
    await writeJson(`BUSINESS_LOAN_PREAPPLY_OFFER_COUNTDOWN_V1:${getUserKey()}`, { dateKey, firstEnterAtMs })
    await openPage(OFFER)
    await waitFor(() => expect(screen.getByRole('timer').textContent).toContain(left))
  })

  test('its button still works after a visit to the other landing', async () => {
    await openPage(OFFER)
    await press('I Want More')
    await screen.findByText('Check my limit')
    await host.back()
    // Coming back loads the offer a second time. The press waits for that request, so it meets the
    // page after its return.
    await waitFor(() => expect(requests(`${API}/preCredit/home`)).toHaveLength(2))
    await press('Get My Limit')
    await press('Confirm')
    await waitFor(() => expect(requests(PRE_CHECK)).toHaveLength(1))
  })
})

describe('the limit', () => {
  test('it loads again when it is in front, and stays on screen meanwhile', async () => {
    await openPage(LIMIT)
    await press('Increase credit limit')
    await arriveAt('IncreaseLoanPurpose')
    // The reply is held back until answer is called, which gives the test a moment in which the
    // reload is still pending.
    const { answer, reply } = later(ok({ midSection: { businessLoanStatus: '0' }, applyInfo: { applyId: APPLY_ID } }))
    server.use(get(`${API}/credit/home`, reply))
    await host.back()
    await waitFor(() => expect(reply).toHaveBeenCalled())
    // Throws at once if the earlier limit has left the screen during the reload.
    screen.getByText('2,500,000')
    answer()
    await screen.findByTestId('review_card')
  })

  test('a failed load shows no earlier limit, and can be tried again', async () => {
    // The first visit loads a limit, so the stores may still hold it when the second visit fails.
    const earlier = await openPage(LIMIT)
    await screen.findByText('2,500,000')
    earlier.unmount()
    await openPage(LIMIT, {}, { example: 'loadFailed' })
    await screen.findByText('Loading Failed')
    // The figure from the earlier visit must not pass for a current one after a failed load.
    expect(screen.queryByText('2,500,000')).toBeNull()
    // With the refusal gone the same page can recover through "Retry", without being opened again.
    offers.homeRefusal = undefined
    await press('Retry')
    await screen.findByText('2,500,000')
  })

  test('it takes away what was entered for the application that it was opened with', async () => {
    const node = { applyId: APPLY_ID, nodeId: 'cac' }
    await saveDraft(node, { businessName: 'Ada Stores' })
    // The back-end and the route name the same application as the draft, so the draft belongs to
    // the one that the page is opened with.
    merchant.applyId = APPLY_ID
    await openPage(LIMIT, { applyId: APPLY_ID })
    await waitFor(() => expect(peekDraft(node)).toBeNull())
  })

  test('a refusal at the start leaves the page', async () => {
    await openPage(LIMIT, {}, { example: 'refusedAtStart' })
    await screen.findByText('Application failed')
    // Going back from the dialog must close the whole layer, and not only the dialog.
    await host.back()
    await waitFor(() => expect(host.showsLayer).toBe(false))
  })
})
