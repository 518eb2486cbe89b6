/*
 * Drives the credit steps from the outside: the tests open pages against a simulated host and
 * back-end, press what a user would press, then check the screen, the requests sent and the
 * commands given to the host. Fixtures such as `applicant.info` and `credit.steps` are shared
 * objects that a test changes before it opens a page. Runs that span several pages go on through
 * `enterContainer` once the host has been told to move. Failures are staged with `server.use` for
 * a single address or with `network.mode` for the connection.
 */
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { writeJson } from 'app/platform/storage'
import { resetLastTime } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { afterEach, expect, test } from 'vitest'
import { credit } from '../../../../simulator/backend/loans/credit'
import { decisions } from '../../../../simulator/backend/loans/creditResult'
import { applicant, savedInfos, step } from '../../../../simulator/backend/loans/creditSteps'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { prepareExample } from '../../../../simulator/examples'
import { samples } from '../../../../simulator/host/notices'
import { asOptions } from '../../../../simulator/host/ready'
import { topLayer } from '../../../../simulator/host/stage'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { CreditManager } from '../credit'
import { CreditType } from '../shared/constants'
import { formatPhoneNumber, MESSAGES } from './contacts/model'
import { getPersonalInfoValidationError } from './personalInfo'

const CONFIRM = '/api/cfront/yacard/route/confirm'
const SAVE_INFO = '/api/velto-service/api/cfront/yacard/savePersonalInfo'
const SAVE_CONTACTS = '/api/cfront/yacard/saveContact'

// The manager is one instance for all tests here, so a run left unfinished would still be there
// for the next test.
afterEach(() => CreditManager.getInstance().clearData())

/**
 * The route events sent so far, oldest first. Comparing the whole list, such as `['ENTER',
 * 'NEXT']`, also catches an event that was sent twice.
 */
const events = () => requests(CONFIRM).map(sent => (sent as { event: string }).event)

/** Presses the topmost element with that text. */
async function tap(text: string) {
  resetLastTime()
  // Pages below may still be mounted with the same text. The last match in the document is taken
  // as the topmost one.
  fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
}

/** Presses the button once it is enabled: a step's button stays busy until the next page shows. */
const press = async (name: string) => {
  // Compares with the text 'false', so a button without the attribute keeps this waiting as well.
  await waitFor(() => expect(screen.getByRole('button', { name }).getAttribute('aria-busy')).toBe('false'))
  await tap(name)
}

/**
 * `index` counts from 1, as the labels do. The name is both the answer given to the host's contact
 * picker and the text that the page must show afterwards.
 */
async function pick(index: number, name: string) {
  fireEvent.click(await screen.findByLabelText(`Select contact ${index}`))
  await host.answer(name)
  await screen.findAllByText(name)
  // Waits until the host was asked to hide its loading sign at least as often as to show it.
  // Otherwise the next action could run while the look-up of this contact is still under way.
  await waitFor(() =>
    expect(host.calls('showVeltoCashLoaing').length).toBeLessThanOrEqual(host.calls('dismissVeltoCashLoading').length),
  )
}

/**
 * Leaves both contacts complete. The first 'Family' belongs to contact 1, while `tap` takes the
 * last 'Friend', which belongs to contact 2.
 */
async function giveContacts() {
  await pick(1, 'Amina Bello')
  await pick(2, 'Emeka Nwosu')
  fireEvent.click(screen.getAllByText('Family')[0] as HTMLElement)
  await tap('Friend')
}

// The first gap is the one reported. The merchant without any images lacks two things, yet the
// message names the CAC certificate. An address whose `detail` is empty counts as missing, and
// `undefined` stands for a complete record.
test.each([
  [{}, 'Please select Work Status'],
  [savedInfos.onJob, undefined],
  [{ ...savedInfos.onJob, workAddress: { detail: '' } }, 'Please enter Company Address'],
  [{ ...savedInfos.merchant, cacImages: [], incomeProofImages: [] }, 'Please enter CAC Certificate'],
  [{ ...savedInfos.freelancer, workStatus: 'Others', incomeProofImages: [] }, 'Please enter Income Certificate'],
  [{ workStatus: 'Student', homeAddress: { detail: 'Yaba' } }, 'Please select Marital Status'],
])('what a record lacks: %#', (info, message) => expect(getPersonalInfoValidationError(info)).toBe(message))

test.each(['android', 'ios'] as const)(
  'a run leads through information and contacts to the offer: %s',
  async platform => {
    applicant.info = savedInfos.onJob
    credit.steps = ['Personal Information', 'Key Contacts']
    decisions.readsLeft = 0
    await openPage('CreditApplyHome', { creditType: CreditType.RaiseAmount }, { platform })
    await tap('Apply(CashLoan)')
    await host.answer('Allow')
    await screen.findByDisplayValue('Harbour Foods Limited')
    expect(screen.getByLabelText('Step 1 of 2')).toBeTruthy()
    await tap('Confirm')
    await waitFor(() => expect(host.showing).toBeFalsy())
    // The next page can be entered only after the host has been told to move on, so this wait has
    // to come before `enterContainer`.
    await waitFor(() =>
      expect(host.commandsSent('credit/router')).toContainEqual(expect.objectContaining({ key: 'routerNextFromRN' })),
    )
    await enterContainer()
    await giveContacts()
    // Takes one or more matches, as the page of the first step may still be in the document.
    expect(screen.getAllByLabelText('Step 2 of 2')).not.toEqual([])
    await tap('Next')
    expect(await screen.findByText('Borrow All')).toBeTruthy()
    // The tags come from the two taps in `giveContacts`, and `tagIndex` is the place of the tag
    // among the choices: 'Family' 0, 'Friend' 1.
    expect(applicant.contacts).toEqual([
      { nickName: 'Amina Bello', phone: '7061183325', tag: 'Family', tagIndex: 0 },
      { nickName: 'Emeka Nwosu', phone: '8123309956', tag: 'Friend', tagIndex: 1 },
    ])
  },
)

test.each(['android', 'ios'] as const)(
  'a step that the host has opened in a run of the layer has it move on: %s',
  async platform => {
    applicant.info = savedInfos.merchant
    credit.steps = ['Personal Information', 'Loan Expectation']
    decisions.readsLeft = 0
    // Fills the form of the second step in advance, under a key that holds the member's id. The
    // test then finds 'Stock' there and has nothing to type before it confirms.
    await writeJson(`business_expectation_cache_${host.facts.user?.memberId}_KOVALO_BUSINESS_LOAN`, {
      ...{ loanAmount: '₦100,000', loanUsage: 'Stock', selectFrequencyIndex: 0, selectLoanTermIndex: 0 },
    })
    await openPage('CreditApplyHome', { creditType: CreditType.RaiseAmount }, { platform })
    await tap('Apply(BusinessLoan)')
    await host.answer('Allow')
    await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
    await tap('Confirm')
    await waitFor(() => expect(topLayer()?.pageName).toBe('LoanBusinessExpectation'))
    await enterContainer()
    await screen.findByDisplayValue('Stock')
    await tap('Confirm')
    expect(await screen.findByText(/You have Business Loan Amount of/)).toBeTruthy()
  },
)

test.each(['android', 'ios'] as const)('the result opens above the form about the business too: %s', async platform => {
  // Comes before the assignments below, so that they have the last word on the applicant and the
  // steps.
  await prepareExample('LoanBusinessInfo', 'filledIn')
  applicant.info = savedInfos.merchant
  credit.steps = ['Personal Information', 'Business Information']
  decisions.readsLeft = 0
  await openPage('CreditApplyHome', { creditType: CreditType.RaiseAmount }, { platform })
  await tap('Apply(BusinessLoan)')
  await host.answer('Allow')
  await screen.findByDisplayValue('22 Balogun Street, Lagos Island')
  await tap('Confirm')
  await waitFor(() => expect(topLayer()?.pageName).toBe('LoanBusinessInfo'))
  // The checks look inside the container just entered, because the page that started the run can
  // hold the same texts.
  const form = within((await enterContainer()).container)
  for (const [title, button] of [
    ['Business Basic Information', 'Next'],
    ['Business Address', 'Next'],
    ['Business Description Information', 'Submit'],
  ] as const) {
    await form.findByText(title)
    // Unlike the wait in `press`, this one also accepts a button that has no such attribute.
    await waitFor(() =>
      expect(form.getByRole('button', { name: button }).getAttribute('aria-disabled')).not.toBe('true'),
    )
    await tap(button)
  }
  await form.findByText(/You have Business Loan Amount of/)
})

// 'Confirm' is pressed three times. The first hand-in is refused, the second is accepted and opens
// the result, and the third, after the user has left the result, ends the run without a request.
// That is why `sent()` must be 2.
test.each(['android', 'ios'] as const)(
  'what was refused is handed in again from the last step; what was handed in leads home from there: %s',
  async platform => {
    applicant.info = savedInfos.onJob
    credit.steps = ['Personal Information']
    const sent = () => requests('/api/cfront/yacard/openAccount').length
    await openPage('CreditApplyHome', {}, { platform })
    await tap('Apply(Velto)')
    await host.answer('Allow')
    server.use(post('/api/cfront/yacard/openAccount', () => fail('CL000500', 'Not now')))
    await waitFor(() => expect(topLayer()?.pageName).toBe('PersonalInfoV2'))
    await enterContainer()
    await screen.findByDisplayValue('Harbour Foods Limited')
    await tap('Confirm')
    await waitFor(() => expect(host.toasts).toEqual(['Not now']))
    // Drops the refusal added above, so the simulated back-end answers the second hand-in with its
    // usual reply.
    server.resetHandlers()
    await press('Confirm')
    await waitFor(() => expect(host.showing).toMatchObject({ title: 'credit/result' }))

    await host.leave()
    await press('Confirm')
    await waitFor(() => expect(CreditManager.getInstance().hasRun()).toBe(false))
    expect(sent()).toBe(2)
  },
)

// Here the host starts the route with a notice, not the user with a button. The page still has to
// show the right step and to send its commands for moving on.
test.each(['android', 'ios'] as const)('the bar follows a route that the host walks: %s', async platform => {
  applicant.info = savedInfos.onJob
  await openPage('CreditApplyHome', {}, { platform })
  await host.notify('NoticeCreditRouteStart', samples.NoticeCreditRouteStart?.())
  await enterContainer()
  await screen.findByDisplayValue('Harbour Foods Limited')
  await screen.findByLabelText('Step 1 of 2')
  await tap('Confirm')
  await waitFor(() => expect(host.commandsSent('credit/router')).toHaveLength(2))
  await enterContainer()
  expect(await screen.findByLabelText('Step 2 of 2')).toBeTruthy()
})

test('a photo is stored privately and shown through a link; a refused "NEXT" moves nothing', async () => {
  await openPage('PersonalInfoV2', step(11, 'ya_person_info_router'), { example: 'freelancer' })
  fireEvent.click(await screen.findByLabelText('Add Income Certificate'))
  await tap('Take a Picture')
  // The picker has not been answered yet. Until it is, the step must not be confirmed, or the
  // record would be saved without the photo.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' }).getAttribute('aria-busy')).toBe('true'))
  await host.answer(asOptions.photos[0]?.label)
  await waitFor(() =>
    expect(requests('/obs/generatePresignedUrlForDownload')).toContainEqual(
      expect.objectContaining({ filePath: 'private/utility-bill.jpg' }),
    ),
  )

  server.use(post(CONFIRM, () => fail('CL000500', 'Not now')))
  const button = await screen.findByRole('button', { name: 'Confirm' })
  // Nothing is awaited between the two presses, so the second lands while the first is still being
  // handled. One save and one message must come of them.
  for (const _ of [1, 2]) {
    resetLastTime()
    fireEvent.click(button)
  }
  await waitFor(() => expect(host.toasts).toEqual(['Not now']))
  expect(requests(SAVE_INFO)).toHaveLength(1)
  // The record keeps the place of the stored photo. The link requested above serves to show it.
  expect(applicant.info?.incomeProofImages?.at(-1)).toMatch(/kovalo-upload\/private\/utility-bill/)
  expect(host.commandsSent('credit/route')).toEqual([])
})

test('of an application that was sent back, only what review names can be changed', async () => {
  await openPage('PersonalInfoV2', step(11, 'ya_person_info_router'), { example: 'backForAddress', platform: 'ios' })
  await screen.findByText(/address differs/)
  // Review named the address, so the certificate is locked while the address field stays open for
  // typing.
  expect((await screen.findByLabelText('Add Income Certificate')).getAttribute('aria-disabled')).toBe('true')
  expect(screen.getByLabelText<HTMLInputElement>('Home Address').readOnly).toBe(false)
  expect(await screen.findByLabelText('Step 1 of 4')).toBeTruthy()
})

// Country code and leading zeros go, in whatever mix they come: `023408031647725` loses `0234`,
// then the next `0`, and leaves `8031647725`.
test.each(['+234 803 164 7725', '023408031647725', '0803-164-7725', '8031647725'])('%s has ten digits', phone =>
  expect(formatPhoneNumber(phone)).toBe('8031647725'),
)

test('contacts that fail a check are not saved; saved ones are there on the next visit', async () => {
  await openPage('LoanContact', step(16, 'loancontact'))
  await giveContacts()
  // A look-up without a reply does not make the number invalid: "Next" tries again.
  network.mode = 'offline'
  await pick(2, 'Uche Obi')
  // Gives a wrong message time to appear. Checked at once, its absence would prove nothing.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  expect(screen.queryByText(MESSAGES.invalidNumber)).toBeNull()
  network.mode = 'normal'
  await tap('Next')
  await screen.findByText(MESSAGES.invalidNumber)

  // Each bad number takes the place of contact 2 while contact 1 stays 'Amina Bello', which is
  // what makes her a duplicate in the second round. The message must outlast 'Next', and no round
  // may save.
  for (const [name, message] of [
    ['My Number', MESSAGES.ownNumber],
    ['Amina Bello', MESSAGES.duplicateNumber],
    ['Uche Obi', MESSAGES.invalidNumber],
  ] as const) {
    await pick(2, name)
    await screen.findByText(message)
    await tap('Next')
    expect(screen.getByText(message)).toBeTruthy()
  }
  expect(requests(SAVE_CONTACTS)).toEqual([])

  // Two contacts with one number: another first contact mends it too.
  await pick(2, 'Amina Bello')
  await screen.findByText(MESSAGES.duplicateNumber)
  // The clash was reported for contact 2, but changing contact 1 has to clear it too. The check
  // therefore has to look at both contacts after a change to either.
  await pick(1, 'Ngozi Umeh')
  expect(screen.queryByText(MESSAGES.duplicateNumber)).toBeNull()
  await tap('Next')
  await waitFor(() => expect(events()).toEqual(['ENTER', 'NEXT']))
  // Unmounts the page but leaves the simulated back-end as it is, so the second visit can find the
  // saved contact.
  cleanup()
  await openPage('LoanContact', step(16, 'loancontact'))
  expect(await screen.findByText('Ngozi Umeh')).toBeTruthy()
})

test('the first way back offers to skip the contacts', async () => {
  await openPage('LoanContact', step(16, 'loancontact'))
  await screen.findByText('Contact 1')
  await host.back()
  await tap('Skip')
  await waitFor(() => expect(events()).toEqual(['ENTER', 'SKIP']))
  await waitFor(() => expect(host.commandsSent('credit/route')).toHaveLength(1))
  expect(requests(SAVE_CONTACTS)).toEqual([])
})

test('the older step asks for one answer after the other, and saves their texts with all that was there before', async () => {
  const earlier = { loanAmount: '5000', loanPeriod: null }
  // `createTime` is in the reply but not in the record expected at the end: it must not be sent
  // back, whereas the other earlier fields must survive, even the one that is null.
  server.use(get('/api/cfront/yacard/queryPersonalInfo', () => ok({ ...earlier, createTime: 1 })))
  await openPage('PersonalInfo', { ...step(11, 'personal'), type: '2' })
  await tap('Next')
  await screen.findByText('Please select your work status')
  for (const text of ['Select Your Work Status', 'On Job', 'Confirm', 'Teacher', 'Confirm']) await tap(text)
  for (const text of ['Select the Range of Your Income', 'Over ₦100,000', 'Next', '22', 'Confirm']) await tap(text)
  await screen.findByText('Receive salary on every 22nd')
  for (const text of ['Please select your preferred language', 'Hausa', 'Next']) await tap(text)
  // The language sheet has a 'Next' of its own. Until it has gone, `tap` would press that one
  // instead of the button of the page.
  await waitFor(() => expect(screen.getAllByText('Next')).toHaveLength(1))
  await tap('Next')
  await waitFor(() => expect(events()).toEqual(['ENTER', 'NEXT']))
  expect(applicant.info).toEqual({
    ...earlier,
    workStatus: 'On Job',
    occupation: 'Teacher',
    incomeRange: 'Over ₦100,000',
    incomePayDayOfMonth: '22',
    languageType: 3,
  })
})

test.each([
  ['PersonalInfoV2', 'ya_person_info_router'],
  ['PersonalInfo', 'personal'],
] as const)('%s takes no answers before it has the saved ones', async (page, path) => {
  // Holds the reply back until `answer()` is called, which keeps the page in its loading state for
  // as long as the test needs.
  const { answer, reply } = later(ok(savedInfos.freelancer))
  server.use(get('/api/cfront/yacard/queryPersonalInfo', reply))
  await openPage(page, step(11, path))
  // The older step reads its languages first.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)))
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  answer()
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull())
})

// The stored record says 'Freelancer' and the user answers 'Student' while offline. When the
// languages load later, the answer must not fall back to the stored one.
test('languages that come late take no answers away', async () => {
  applicant.info = { languageType: 4, workStatus: 'Freelancer' }
  network.mode = 'offline'
  await openPage('PersonalInfo', { ...step(11, 'personal'), type: '2' })
  for (const text of ['Select Your Work Status', 'Student', 'Confirm']) await tap(text)
  network.mode = 'normal'
  await tap('Please select your preferred language')
  await tap('Hausa')
  expect(screen.getAllByText('Student')).not.toEqual([])
  expect(requests('/api/cfront/yacard/queryPersonalInfo')).toEqual([])
})

test('reasons are sent in the order of their choice, "Others" only with words', async () => {
  await openPage('Questionnaire', { scenario: 'increaseAmount' })
  await tap('Others')
  await tap('Submit')
  await screen.findByText('Please complete your selection')
  // The spaces around the word check trimming: 'Later' is what must arrive. 'Others' was chosen
  // first, so its type 4 comes before type 1 in the list.
  fireEvent.change(screen.getByPlaceholderText('Tell us your reason'), { target: { value: ' Later ' } })
  await tap('The amount is too low')
  await tap('Submit')
  await waitFor(() =>
    expect(requests('/api/sme-bff-product/merchant/loan/reason/save')).toEqual([
      {
        bizType: 'INCREASE_AMOUNT',
        reasonList: [
          { type: 4, reason: 'Later' },
          { type: 1, reason: 'The amount is too low', icon: null },
        ],
      },
    ]),
  )
})

test('multiple loans are applied for once, and then not again', async () => {
  // With no steps to fill in, the way leads from the consent straight to the result.
  credit.steps = []
  await openPage('JoinDebitEducation')
  await tap('Apply Now')
  await host.answer('Allow')
  await screen.findByText('Multiple Loans Unlocked!')
  cleanup()
  await openPage('JoinDebitEducation')
  await tap('Apply Now')
  expect(await screen.findByText(/no need to apply again/)).toBeTruthy()
  expect(requests('/api/cfront/cashLoan/applyJoinDebit')).toHaveLength(1)
})

test('multiple loans can be applied for while nobody tells how the member stands', async () => {
  credit.steps = []
  // The status query fails outright, which must not be read as a reason to block the application.
  server.use(http.post('*/api/cfront/cashLoan/queryJoinDebitStatus', () => new HttpResponse(null, { status: 404 })))
  await openPage('JoinDebitEducation')
  await tap('Apply Now')
  await host.answer('Allow')
  await screen.findByText('Multiple Loans Unlocked!')
  cleanup()
  server.use(post('/api/cfront/cashLoan/applyJoinDebit', () => fail('CL000500', 'Not now')))
  await openPage('JoinDebitEducationResult', { applyId: 'CA1' })
  await screen.findByText('Multiple qualification audits failed')
  // The refusal is told by the page itself, so no toast may repeat it.
  expect(host.toasts).toEqual([])
})

test('a lost connection refuses nobody multiple loans', async () => {
  // The request reaches the back-end, but its reply is lost. The page cannot know the outcome and
  // has to offer 'Retry' instead of a refusal.
  Object.assign(network, { mode: 'lost', only: '/api/cfront/cashLoan/applyJoinDebit' })
  await openPage('JoinDebitEducationResult', { applyId: 'CA1' })
  await screen.findByText('Retry')
  // The application has arrived: the next one is refused.
  network.only = '/api/cfront/cashLoan/queryJoinDebitStatus'
  await tap('Retry')
  await screen.findByText('Retry')
  expect(screen.queryByText('Multiple qualification audits failed')).toBeNull()
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('Multiple Loans Unlocked!')
})
