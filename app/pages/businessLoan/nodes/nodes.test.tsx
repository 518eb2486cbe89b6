/*
 * Runs the loan node pages against a simulated backend and host app, and judges them by what is on
 * the screen and by the requests that were sent. A test sets up node data, refusals or network
 * faults in the simulator, opens a page, acts as the merchant, and answers the host's pickers
 * through `host.answer`. Backend data and drafts outlive a page within a test, which is how return
 * visits are checked. Much of the waiting is polling, as replies and stored drafts arrive later
 * than the tap that causes them.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { readText } from 'app/platform/storage'
import { wait } from 'app/utils'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { CONTACTS, GUARANTOR, PAPERS, PERSON, STATEMENT } from '../../../../simulator/backend/businessLoan/nodeExamples'
import { EMAIL_CODE, proofBlocks } from '../../../../simulator/backend/businessLoan/nodePages'
import { applications, nodeOf, nodeParams } from '../../../../simulator/backend/businessLoan/nodes'
import { fail, ok, post } from '../../../../simulator/backend/reply'
import { facts } from '../../../../simulator/host/facts'
import { files, photos, titleOf } from '../../../../simulator/host/ready'
import { enterContainer, host, later, network, openPage, paste, requests, server } from '../../../../simulator/testing'
import { peekDraft } from '../route/data/drafts'
import { resetBusinessLoanRoute } from '../route/testing'
import { businessLoanNodeRoutes } from './routes'

const QUERY = '/api/sme-bff-product/merchant/loan/node/queryNodeInfo'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const CERTIFICATE_CHECK = '/api/sme-bff-product/merchant/loan/ocr/cacCertificateProof'
const REPORT_CHECK = '/api/sme-bff-product/merchant/loan/ocr/cacReportProof'

beforeEach(resetBusinessLoanRoute)

/**
 * Both `screen` and the result of `within` fit this, so the helpers can search the whole page or
 * one card.
 */
type Place = Pick<typeof screen, 'getAllByRole' | 'findByLabelText'>

/** The last of that name is the one on top. */
const control = (name: string | RegExp, role = 'button', place: Place = screen) =>
  place.getAllByRole(role, { name }).at(-1) as HTMLElement
/**
 * A control without the attribute counts as enabled.
 */
const isDisabled = (...args: Parameters<typeof control>) => control(...args).getAttribute('aria-disabled') === 'true'

/**
 * `fireEvent` also clicks a control that is only marked as disabled, so the tap waits until it is
 * enabled. A control that is not there yet makes the query throw, which `waitFor` retries; thus a
 * tap also waits for its target to appear.
 */
async function tap(...args: Parameters<typeof control>) {
  await waitFor(() => expect(isDisabled(...args)).toBe(false))
  fireEvent.click(control(...args))
}

/**
 * Replaces the whole value in one change, not key by key.
 */
const type = async (label: string, value: string, place: Place = screen) =>
  fireEvent.change(await place.findByLabelText(label), { target: { value } })

const confirms = () => requests(CONFIRM) as { nodeConfirmParam: object }[]
/**
 * Compares the latest confirm in full: an extra field with a value fails the test as a missing one
 * does.
 */
const expectSent = (fields: object) => expect.poll(() => confirms().at(-1)?.nodeConfirmParam).toEqual(fields)

const opening = (page: string, nodeId: string) => (example?: string, options?: Parameters<typeof openPage>[2]) =>
  openPage(page, nodeParams(nodeId), { example, ...options })

async function pickPhoto(index: number) {
  await tap('Select from the album')
  await host.answer(titleOf(photos[index] ?? ''))
}

async function pickPdf(index: number) {
  await tap('Add PDF')
  await host.answer(titleOf(files[index] ?? ''))
}

describe('every node', () => {
  // Without parameters the page falls back to the demo ids, which the confirm then has to carry.
  test('a page without ids runs with the demo ones, and confirms once however often it is tapped', async () => {
    await openPage('BusinessLoanNodeBvn')
    // Ten digits are one short. The next entry has eleven once its spaces are taken out.
    await type('BVN', '2219041877')
    expect(isDisabled('Confirm')).toBe(true)
    await type('BVN', '221 904 187 73')
    await tap('Confirm')
    // A bare click, since `tap` would wait for the button to be enabled again.
    fireEvent.click(control('Confirm'))
    // Waiting for the next page first gives a second confirm time to show up before they are
    // counted.
    await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
    expect(confirms()).toMatchObject([
      { applyId: 'DEMO_APPLY_ID_12345', nodeId: 'DEMO_NODE_ID_67890', nodeConfirmParam: { bvn: '22190418773' } },
    ])
  })

  test('a skip shuts out a confirm', async () => {
    await opening('BusinessLoanNodeCAC', 'cac')('filled')
    // Confirm has to be enabled before the skip; otherwise the click below could be ignored merely
    // because the form was not ready.
    await waitFor(() => expect(isDisabled('Confirm')).toBe(false))
    await tap('Skip')
    fireEvent.click(control('Confirm'))
    await expect.poll(() => nodeOf('cac').isDone).toBe(true)
    // The array has to match in length too, so a confirm after the skip would fail here.
    expect(confirms()).toMatchObject([{ isSkip: true, nodeConfirmParam: {} }])
  })

  test('the back button records "Quit" and closes the container', async () => {
    await opening('BusinessLoanNodeVisitTime', 'appointmentTime')()
    await screen.findByText('Please select a time')
    await host.back()
    await expect.poll(() => host.showsLayer).toBe(false)
    expect(JSON.stringify(host.events)).toContain('"agentElementName":"Quit"')
  })

  test('a page that lives on its data offers to load it again', async () => {
    // Only the query is offline; other requests still get through.
    Object.assign(network, { mode: 'offline', only: '/api/sme-bff-product/merchant/loan/node/queryNodeInfo' })
    await opening('BusinessLoanProofOfBusinessAddress', 'businessPremiseProof')()
    await screen.findByText('Retry')
    network.mode = 'normal'
    fireEvent.click(screen.getByText('Retry'))
    await screen.findByText('Utility bill')
  })

  test('production has no debug centre', () => {
    expect(businessLoanNodeRoutes.BusinessLoanDebug.available()).toBe(true)
    // `available` is asked anew on each call, so a changed environment takes effect without
    // building the routes again.
    facts.env = 3
    expect(businessLoanNodeRoutes.BusinessLoanDebug.available()).toBe(false)
  })
})

/**
 * One number in four forms: with the country code, with the leading 0, with neither, and with
 * both. All have to be sent as 0234 followed by 08031112222.
 */
const PHONES = ['+234 803 111 2222', ' 0803-111-2222 ', '803 111 2222', '0234 0803 111 2222']

// Rows without a fifth value expect the BVN 22233344455, the default of `sent`.
test.each([
  ['BusinessLoanNodeBvn', 'bvnCredit', 'BVN', [' 222-333 444 55 ']],
  [
    'BusinessLoanNodeGuarantorBoostApplication',
    'guarantorBoostApplication',
    "Your guarantor's BVN",
    ['222 333 444 55'],
  ],
  [
    'BusinessLoanNodeGuarantorBoostApplication',
    'guarantorBoostApplication',
    "Guarantor's Phone number",
    PHONES,
    '023408031112222',
  ],
  ['BusinessLoanNodeContacts', 'contactInfo', "Contact's Mobile Number", PHONES, '023408031112222'],
])('%s, %s: what is pasted into "%s" is sent whole', async (page, nodeId, label, texts, sent = '22233344455') => {
  // A second node follows, so a confirm here does not complete the application.
  applications.nodeIds = [nodeId, 'cac']
  await opening(page, nodeId)('filled')
  // The contacts page has this label twice; the first field is used.
  const [field] = await screen.findAllByLabelText<HTMLInputElement>(label)
  if (!field) throw new Error('No such field')
  for (const [index, text] of texts.entries()) {
    paste(field, text)
    // Too long by far: the old number stays.
    paste(field, '0803 111 2222 0803 111 2222')
    await tap('Confirm')
    await expect.poll(() => confirms().length).toBe(index + 1)
    // The quotes around the number make sure that it is the whole value and not part of a longer
    // one.
    expect(JSON.stringify(confirms().at(-1)?.nodeConfirmParam)).toContain(`"${sent}"`)
  }
})

describe('contacts', () => {
  const open = opening('BusinessLoanNodeContacts', 'contactInfo')
  // Both contacts use the same labels, so a field has to be looked up within its own card. The
  // card must already be on the page when this is called.
  const contact = (number: number) => within(screen.getByTestId(`contact-${number}`))

  test.each(['android', 'ios'] as const)('one is typed and one picked on %s', async platform => {
    await open(undefined, { platform })
    await screen.findByText('Contact Person 1')
    await type("Contact's Mobile Number", '8123309956', contact(1))
    await type("Contact's Name", 'Emeka Nwosu', contact(1))
    await tap('Family', 'radio', contact(1))
    await tap(/Pick contact 2/)
    await host.answer('Amina Bello')
    await screen.findByDisplayValue('Amina Bello')
    // The picked contact brings a name and number but no relationship, so the form is not complete
    // yet.
    expect(isDisabled('Confirm')).toBe(true)
    await tap('Colleague', 'radio', contact(2))
    await tap('Confirm')
    await expectSent(CONTACTS)
  })

  test('late data fills only what the merchant has not changed', async () => {
    // The reply is held back until `answer` is called, which leaves time to type before the data
    // arrives.
    const { answer, reply } = later(ok(CONTACTS))
    server.use(post(QUERY, reply))
    await open()
    await screen.findByText('Contact Person 1')
    await type("Contact's Name", 'Ngozi Umeh', contact(1))
    answer()
    await tap('Confirm')
    // The typed name stays, and the remaining fields come from the late data.
    await expectSent({ ...CONTACTS, contactName: 'Ngozi Umeh' })
  })

  test('an objection does not come back on the next visit under what was corrected', async () => {
    // The backend keeps returning both objections, also on the second visit, so it is the page
    // that has to leave out the one already dealt with.
    nodeOf('contactInfo').data = { ...CONTACTS, contactNameErrorText: 'Not this name', contactName1Error: 'Nor this' }
    await open()
    await screen.findByText('Not this name')
    await type("Contact's Name", 'Ngozi Umeh', contact(1))
    await host.back()
    await open()
    await screen.findByDisplayValue('Ngozi Umeh')
    // The objection that remains is awaited first. Only then does the absence of the other one
    // mean anything.
    await screen.findByText('Nor this')
    expect(screen.queryByText('Not this name')).toBeNull()
  })
})

test.each(['android', 'ios'] as const)('a face fails, then passes on %s', async platform => {
  await opening('BusinessLoanNodeFaceVerification', 'livingBody')(undefined, { platform })
  await tap("Let's Start")
  await host.answer(false)
  await tap("Let's Start")
  await host.answer(true)
  await expectSent({ faceImageUrl: photos.at(-1) })
  // The failed attempt must not have sent a confirm.
  expect(confirms()).toHaveLength(1)
})

test('each press takes a new selfie, also after a lost reply and on a return to the passed step', async () => {
  applications.nodeIds = ['livingBody', 'cac']
  await opening('BusinessLoanNodeFaceVerification', 'livingBody')()
  // The face check passes on the device, but the confirm gets no reply; the merchant sees one
  // toast.
  network.mode = 'offline'
  await tap("Let's Start")
  await host.answer(true)
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  await tap("Let's Start")
  await host.answer(true)
  await expectSent({ faceImageUrl: photos.at(-1) })
  // Goes on to the next container and back, so the last press is made on a step that has already
  // passed.
  await enterContainer()
  await host.back()
  await tap("Let's Start")
  await host.answer(true)
  // Three successful selfies make three confirms, the one without a reply included.
  await expect.poll(confirms).toHaveLength(3)
})

describe('personal information', () => {
  const open = opening('BusinessLoanNodePersonalInfo', 'personInfo')

  test('a wrong code is told; the right one is not checked again after a refused confirm', async () => {
    await open('filled')
    await tap('Next')
    // The spaces around the address are dropped: it is shown and sent without them.
    paste(await screen.findByLabelText('Email Address'), ' typo@mail.com ')
    await tap('Send')
    await screen.findByText('typo@mail.com')
    await type('Email Address', PERSON.email)
    await tap('Send')
    await type('Enter the Code', '0000')
    await tap('Confirm')
    await screen.findByText('The code is incorrect or has expired')
    expect(confirms()).toEqual([])

    // The code will now be right, but the confirm that follows it is refused.
    nodeOf('personInfo').refusal = fail('50100001', 'Try later')
    // Pastes the code with a space between its digits, which has to be accepted as well.
    paste(await screen.findByLabelText('Enter the Code'), [...EMAIL_CODE].join(' '))
    await tap('Confirm')
    await expect.poll(() => host.toasts).toContain('Try later')
    nodeOf('personInfo').refusal = undefined
    await tap('Confirm')
    await expect.poll(() => nodeOf('personInfo').isDone).toBe(true)
    // Index 1 is the second confirm; the first is the refused one.
    expect(confirms()[1]?.nodeConfirmParam).toMatchObject({ ...PERSON, nationality: '' })
    // One check for 0000 and one for the right code. The repeated confirm adds none.
    expect(requests('/api/cfront/startAppBasic/checkSms')).toHaveLength(2)
    expect(requests('/api/c-bff-product/startAppBasic/sendSmsV2')).toEqual([
      expect.objectContaining({ email: 'typo@mail.com' }),
      { voiceSms: 3, businessType: 35, codeCount: 4, email: PERSON.email, phoneNo: facts.user?.phoneNumber },
    ])
  })

  test('back leads from the e-mail to the details; after leaving, all entries are there until they are confirmed', async () => {
    await open('filled')
    await type('Address Details', '7 Toyin Street')
    await tap('Next')
    await type('Email Address', 'new@mail.com')
    // The first back only returns to the details and leaves the container open; the second one
    // closes it.
    await host.back()
    await screen.findByDisplayValue('7 Toyin Street')
    expect(host.showsLayer).toBe(true)
    await host.back()
    await expect.poll(() => host.showsLayer).toBe(false)

    // With no data from the backend, what shows up on the next visit can only come from the draft.
    nodeOf('personInfo').data = {}
    await open()
    await screen.findByDisplayValue('7 Toyin Street')
    await tap('Next')
    await screen.findByDisplayValue('new@mail.com')
    // The address was never verified, so a code is needed again although the entry itself was
    // kept.
    await tap('Send')
    await type('Enter the Code', EMAIL_CODE)
    await tap('Confirm')
    await expect.poll(() => nodeOf('personInfo').isDone).toBe(true)
    // The draft is removed some time after the confirm, hence the poll.
    await expect.poll(() => readText('business_loan_page_cache')).not.toContain('new@mail.com')
  })

  test('entries of an earlier visit outlast a hand-in that failed', async () => {
    // As the only node, its confirm is followed at once by the submit, which is made to fail
    // below.
    applications.nodeIds = ['personInfo']
    nodeOf('personInfo').data = { ...PERSON, isEmailVerified: true }
    await open()
    await type('Address Details', '7 Toyin Street')
    await host.back()
    await open()
    // The backend still has the old address, so the draft takes precedence over it.
    await screen.findByDisplayValue('7 Toyin Street')
    server.use(post('/api/sme-bff-product/merchant/loan/route/submit', () => fail('50100001', 'Not now')))
    await tap('Confirm')
    await expect.poll(() => host.toasts).toEqual(['Not now'])
    // Leaves time for a late reset of the form, which the next line would then notice.
    await wait(50)
    await screen.findByDisplayValue('7 Toyin Street')
  })

  test('what was refused is gone once the step was skipped', async () => {
    nodeOf('personInfo').refusal = fail('50100055')
    nodeOf('personInfo').data = { ...PERSON, isEmailVerified: true }
    await open()
    await type('Address Details', '7 Toyin Street')
    await tap('Confirm')
    await screen.findByText(/you can skip this step/)
    await tap('Skip')
    await expect.poll(() => nodeOf('personInfo').isDone).toBe(true)
    // The skip has to clear the draft as a confirm does, or the refused address would return on
    // the next visit.
    await expect.poll(() => readText('business_loan_page_cache')).not.toContain('7 Toyin Street')
  })

  test('an area that the tree lacks is not sent, and a new state empties the city', async () => {
    // The code 'gone' is not in the address tree, so this area counts as not chosen and Confirm
    // stays disabled.
    const homeAddress = { ...PERSON.homeAddress, homeAddressArea: { areaCode: 'gone', areaName: 'Old Allen' } }
    nodeOf('personInfo').data = { ...PERSON, homeAddress, isEmailVerified: true }
    await open()
    await screen.findByDisplayValue('Ikeja')
    await waitFor(() => expect(isDisabled('Confirm')).toBe(true))
    await tap('State')
    await host.answer('Abuja')
    await screen.findByDisplayValue('Abuja')
    // The new state has emptied the city, so the area asks for a city instead of opening a list.
    await tap('Area')
    await screen.findByText('Please select city first')
    await tap('City')
    await host.answer('Bwari')
    await screen.findByDisplayValue('Bwari')
    await tap('Area')
    await host.answer('Kubwa')
    await tap('Confirm')
    // The state goes out with empty `children`, not with the part of the tree below it.
    await expect.poll(confirms).toMatchObject([
      {
        nodeConfirmParam: {
          homeAddress: {
            homeAddressState: { areaCode: 'NG01', children: [] },
            homeAddressArea: { areaCode: 'NG010202', areaName: 'Kubwa' },
          },
        },
      },
    ])
  })
})

// Both pages have to accept a city without areas, but they send the missing area differently: null
// in one, a pair of empty strings in the other.
test.each([
  [
    'BusinessLoanNodePersonalInfo',
    'personInfo',
    { homeAddress: { homeAddressCity: { areaName: 'Gulani' }, homeAddressArea: null } },
  ],
  [
    'BusinessLoanNodeGuarantorBoostApplication',
    'guarantorBoostApplication',
    { guarantorList: [{ area: { name: 'Gulani' }, lga: { code: '', name: '' } }] },
  ],
])('%s asks for no area where there are none, also on the next visit', async (page, nodeId, sent) => {
  const open = opening(page, nodeId)
  await open(nodeId === 'personInfo' ? 'verified' : 'filled')
  await screen.findByDisplayValue('Allen')
  await tap('State')
  await host.answer('Yobe')
  await screen.findByDisplayValue('Yobe')
  // The new state has dropped the old city and area. Gulani then completes the address by itself.
  expect(isDisabled('Confirm')).toBe(true)
  await tap('City')
  await host.answer('Gulani')
  await waitFor(() => expect(isDisabled('Confirm')).toBe(false))
  // The restored draft must also know that this city has no areas; otherwise Confirm would be
  // disabled on the second visit.
  await host.back()
  await open()
  await screen.findByDisplayValue('Gulani')
  // It is not stored.
  for (const field of screen.queryAllByLabelText("Your guarantor's BVN")) paste(field, GUARANTOR.bvn)
  await tap('Confirm')
  await expect.poll(confirms).toMatchObject([{ nodeConfirmParam: sent }])
})

describe('company papers', () => {
  const open = opening('BusinessLoanNodeCAC', 'cac')

  test('a refused photo is removed; each answer keeps its own report, and the standard one is not checked', async () => {
    await open()
    await tap('Add photo')
    await pickPhoto(3)
    await screen.findByText(/could not read this certificate/)
    await tap('Close')
    await tap('Add photo')
    await pickPhoto(0)
    // 'Yes' gets file 0 and 'No' gets file 2, so the two reports can be told apart.
    for (const [index, answer] of ['Yes', 'No'].entries()) {
      await tap(answer, 'radio')
      await pickPdf(index * 2)
      await screen.findByText('Upload')
    }
    // Going back to 'Yes' has to bring back file 0 without a new upload.
    await tap('Yes', 'radio')
    await tap('Confirm')
    await expectSent({ cacProof: photos[0], cacReportProof: files[0], cacReportType: 1 })
    // Only the report given under 'No' was checked.
    expect(requests(REPORT_CHECK)).toEqual([{ cacReportProof: files[2] }])
  })

  test('a check that is refused gives its reason once', async () => {
    server.use(post(CERTIFICATE_CHECK, () => fail('50100001', 'The registry is closed')))
    await open('filled')
    await screen.findByText('The registry is closed')
    // The reason stands on the page, so a toast must not repeat it.
    expect(host.toasts).toEqual([])
  })

  test('a late refusal of the old certificate leaves the new one', async () => {
    // The check of the old certificate is held open and will fail; any other photo passes at once.
    const { answer, reply } = later(ok({ isSuccess: false }))
    const check = post<{ cacProof: string }>(CERTIFICATE_CHECK, ({ body }) =>
      body.cacProof === PAPERS.cacProof ? reply() : ok({ isSuccess: true }),
    )
    server.use(check)
    await open('filled')
    await tap('Retake')
    await pickPhoto(1)
    await screen.findByText('Retake')
    // The new photo is in place, but Confirm is still disabled while the first check is
    // unanswered.
    expect(isDisabled('Confirm')).toBe(true)
    answer()
    await tap('Confirm')
    await expectSent({ ...PAPERS, cacProof: photos[1] })
    // One check for each photo; the confirm does not repeat them.
    expect(requests(CERTIFICATE_CHECK)).toHaveLength(2)
  })

  test.each(['android', 'ios'] as const)('whoever backs out of a retake on %s keeps the photo', async platform => {
    await open('filled', { platform })
    await tap('Retake')
    await tap('Select from the album')
    // Confirm is blocked while the picker is open and is released once the merchant leaves it.
    await waitFor(() => expect(isDisabled('Confirm')).toBe(true))
    await host.leave()
    await tap('Confirm')
    await expectSent(PAPERS)
  })

  test('a photo that is retaken while the confirm checks the old one is sent in its place', async () => {
    // The first check cannot reach the backend, so the page puts it off until the confirm.
    Object.assign(network, { mode: 'offline', only: CERTIFICATE_CHECK })
    await open('filled')
    await screen.findByText(/We will try again when you confirm/)
    await tap('Close')
    network.mode = 'normal'
    const { answer, reply } = later(ok({ isSuccess: true }))
    server.use(post(CERTIFICATE_CHECK, reply))
    await tap('Confirm')
    // The check must be under way before the retake; otherwise the test would not cover the
    // overlap.
    await expect.poll(() => reply.mock.calls).toHaveLength(1)
    await tap('Retake')
    await pickPhoto(1)
    await expect.poll(() => reply.mock.calls).toHaveLength(2)
    answer()
    await tap('Confirm')
    await expectSent({ ...PAPERS, cacProof: photos[1] })
    // The first tap must not send anything, as its photo was replaced while it was being checked.
    expect(confirms()).toHaveLength(1)
  })
})

test('proof of address: three files fill a kind, only ticked kinds send theirs, and all else goes back as it came', async () => {
  await opening('BusinessLoanProofOfBusinessAddress', 'businessPremiseProof')('filled')
  await tap('Add PDF')
  // Submit is disabled while a file is being picked.
  await waitFor(() => expect(isDisabled('Submit')).toBe(true))
  await host.answer(titleOf(files[2] ?? ''))
  await waitFor(() => expect(screen.getAllByLabelText('Remove file')).toHaveLength(3))
  // Three files are the limit for a kind, so the button to add one is gone.
  expect(screen.queryByLabelText('Add PDF')).toBeNull()
  // This was the only ticked kind, so nothing is left to submit. Ticking it again brings its files
  // back.
  await tap('Utility bill', 'checkbox')
  expect(isDisabled('Submit')).toBe(true)
  await tap('Utility bill', 'checkbox')
  // Removes the middle one of three, which leaves files 0 and 2 in their order.
  fireEvent.click(screen.getAllByLabelText('Remove file')[1] as HTMLElement)
  await tap('Submit')
  const { topBlock, mainBlock } = proofBlocks()
  // Kinds after the first are not ticked and go with an empty list; their other properties are
  // returned unchanged.
  const proofInfoList = mainBlock.proofInfoList.map((kind, index) => ({
    ...kind,
    proofList: index ? [] : [files[0], files[2]],
  }))
  await expectSent({ topBlock, mainBlock: { ...mainBlock, proofInfoList } })
})

describe('a visit', () => {
  const open = opening('BusinessLoanNodeVisitTime', 'appointmentTime')
  const setting = [
    { day: '2027-03-05', week: 'Fri', dayName: 'Mar 5', time: ['Morning', 'Evening'] },
    { day: '2027-03-06', week: 'Sat', dayName: 'Mar 6', time: ['Noon'] },
  ]
  beforeEach(() => {
    // Only `Date` is faked. With faked timers as well, the polling and waiting in these tests
    // would stand still.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 2, 5, 9) })
    nodeOf('appointmentTime').data = { setting, date: '2027-03-05', time: 'Evening' }
  })
  afterEach(() => void vi.useRealTimers())

  test('on a day that has passed has to be chosen anew, also when the page was open all night', async () => {
    await open()
    await screen.findByText('Mar 5, 2027 Evening')
    // Half a minute past midnight, with the page still open: the chosen Friday is now in the past.
    vi.setSystemTime(new Date(2027, 2, 6, 0, 0, 30))
    await tap('Confirm')
    fireEvent.click(await screen.findByText('Please select a time'))
    expect(isDisabled('Confirm')).toBe(true)
    await screen.findByRole('radio', { name: /Sat/ })
    expect(screen.queryByRole('radio', { name: /Fri/ })).toBeNull()
    expect(confirms()).toEqual([])
  })

  test('needs a slot that its day has', async () => {
    await open()
    await tap('Mar 5, 2027 Evening')
    // Saturday has only Noon, so the Evening chosen for Friday does not carry over and the
    // dialog's button is disabled.
    await tap(/Sat/, 'radio')
    expect(screen.getByTestId('visit-time-confirm').getAttribute('aria-disabled')).toBe('true')
    await tap('Noon', 'radio')
    fireEvent.click(screen.getByTestId('visit-time-confirm'))
    await screen.findByText('Mar 6, 2027 Noon')
    // The dialog has to be gone first, because `tap` takes the last Confirm it finds.
    await waitFor(() => expect(screen.queryByTestId('visit-time-confirm')).toBeNull())
    await tap('Confirm')
    await expectSent({ date: '2027-03-06', time: 'Noon' })
  })
})

describe('bank statement', () => {
  const open = opening('BusinessLoanNodeStatementPDF', 'transactionFlowPdf')

  async function chooseBank(name: string) {
    await tap('Bank')
    await tap(name, 'radio')
    // While the bank list is open, the last Confirm is the one of the list.
    await tap('Confirm')
  }

  test('a file that is too large is told; a good one goes with bank and password', async () => {
    await open()
    await chooseBank('Savanna Bank')
    // File 3 is the one over the size limit.
    await pickPdf(3)
    await screen.findByText(/too large/)
    await pickPdf(0)
    await type('PDF Password (Optional)', STATEMENT.filePassword)
    await tap('Submit')
    await expectSent(STATEMENT)
  })

  test('a file that is being replaced is not sent', async () => {
    await open('filled')
    await tap('Upload')
    // The old file is still known, but it must not be sent while its replacement is being picked.
    await waitFor(() => expect(isDisabled('Submit')).toBe(true))
    await host.answer(titleOf(files[2] ?? ''))
    await tap('Submit')
    await expectSent({ ...STATEMENT, pdfUrlList: [files[2]] })
  })

  test('a file that is there again on the next visit does not go without its password', async () => {
    await open()
    await chooseBank('Savanna Bank')
    await pickPdf(0)
    await type('PDF Password (Optional)', STATEMENT.filePassword)
    await host.back()
    // The backend now offers a password that belongs to another file. It must not be filled in for
    // the one from the draft.
    nodeOf('transactionFlowPdf').data = { ...STATEMENT, filePassword: 'of an earlier file' }
    await open()
    await screen.findByText('Please enter the password of this file again')
    expect(isDisabled('Submit')).toBe(true)
    await type('PDF Password (Optional)', STATEMENT.filePassword)
    await tap('Submit')
    await expectSent(STATEMENT)
  })

  test('as the last node it leads to the wait for the decision', async () => {
    // With no node after it, the submit leads on to the decision instead of to another page.
    applications.nodeIds = ['transactionFlowPdf']
    await open('filled')
    await tap('Submit')
    await screen.findByText("Don't turn off your internet connection")
  })

  test('the password is restored but never stored, and the same bank brings its tip once a day', async () => {
    await open('filled')
    await screen.findByDisplayValue(STATEMENT.filePassword)
    await chooseBank('Savanna Bank')
    await tap('Keep Current')
    await wait(600)
    await chooseBank('Savanna Bank')
    // Gives a second request time to go out before they are counted.
    await wait(50)
    expect(requests('/api/sme-bff-product/merchant/loan/sameBankWithinMonthTip')).toHaveLength(1)
    // The draft does hold the bank, so it was written; the password is missing because it is left
    // out, not because nothing was stored.
    expect(peekDraft(nodeParams('transactionFlowPdf'))).toMatchObject({ bankCode: STATEMENT.bankCode })
    expect(await readText('business_loan_page_cache')).not.toContain(STATEMENT.filePassword)
  })

  test('an app that is too old is offered the update', async () => {
    await open('oldApp')
    await tap('Add PDF')
    await tap('Update Now')
    await expect.poll(() => JSON.stringify(host.pages)).toContain('market://')
  })
})

test("a guarantor's unknown BVN is told in one dialog", async () => {
  nodeOf('guarantorBoostApplication').refusal = fail('1003', 'This BVN is not known')
  await opening('BusinessLoanNodeGuarantorBoostApplication', 'guarantorBoostApplication')('filled')
  await tap('Confirm')
  await screen.findByText('Application failed')
  // A second dialog or message would have appeared by then.
  await wait(50)
  expect(screen.getAllByText('This BVN is not known')).toHaveLength(1)
})

test('a guarantor is refused in a dialog, then accepted; "other" words go only with an "other" choice', async () => {
  // This example comes with "Surveyor" as the merchant's own words for the occupation.
  await opening('BusinessLoanNodeGuarantorBoostApplication', 'guarantorBoostApplication')('refused')
  await screen.findByDisplayValue('Surveyor')
  await tap('Confirm')
  await screen.findByText(/already guarantees another loan/)
  expect(host.toasts).toEqual([])
  await tap('OK')
  await type("Your guarantor's BVN", GUARANTOR.bvn)
  await tap("Guarantor's occupation")
  await tap('Trader', 'radio')
  // "Other" has to be the last option, as `sortOccupationOptionsOtherLast` puts it.
  expect(screen.getAllByRole('radio').at(-1)?.textContent).toBe('Other')
  await tap('Confirm')
  // Once the list is closed, the next Confirm is the page's own.
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull())
  await tap('Confirm')
  const occupation = { code: '1', name: 'Trader' }
  // The choice is now Trader, so the earlier words are replaced by an empty string.
  await expectSent({ guarantorList: [{ ...GUARANTOR, occupation, otherOccupation: '' }] })
})
