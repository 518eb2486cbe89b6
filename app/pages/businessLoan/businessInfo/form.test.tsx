/*
 * These tests drive whole pages of the business loan form against a simulated back-end and host
 * app. A test opens a page under a named example, which sets the scene, then fills fields through
 * the helpers below and moves on with the step buttons. Results are read from the screen, from the
 * request bodies recorded per path, from the node's stored data and from the commands the host
 * received. The merchant, node and network objects are shared and changed in place, so a test that
 * needs special data from the start sets it before opening the page.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { BASIC_STEP, CONTACT_STEP, DESCRIPTION_STEP } from '../../../../simulator/backend/businessLoan/businessInfo'
import { merchant } from '../../../../simulator/backend/businessLoan/merchant'
import { listedNode, nodeOf, nodeParams } from '../../../../simulator/backend/businessLoan/nodes'
import { fail, post } from '../../../../simulator/backend/reply'
import { photos, titleOf } from '../../../../simulator/host/ready'
import { host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { peekDraft } from '../route/data/drafts'
import { endApp, resetBusinessLoanRoute } from '../route/testing'

const NODE = 'microMerchantInfo'
/**
 * BusinessInfoUnified saves its steps through CONFIRM and LoanBusinessInfo through SAVE.
 * BusinessContactInfo uses CONFIRM when it is opened with node params. A count of requests on one
 * of these paths is therefore a count of saves.
 */
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const SAVE = '/api/velto-service/cfront/user/info/saveOrUpdateBusinessInfo'
const QUERY = '/api/velto-service/cfront/user/info/queryBusinessInfo'
const CHECK_NAME = '/api/sme-bff-product/merchant/platform/checkBusinessName'
const DICTIONARY = '/api/sme-bff-product/merchant/platform/commonDict/query'
const NAME = 'Please enter your business name'
const WHATSAPP = 'Your WhatsApp number'

// Tests write into the shared merchant, node and network objects and leave entries behind on the
// page, so each one has to start from the reset.
beforeEach(resetBusinessLoanRoute)

const field = (placeholder: string) => screen.getByPlaceholderText<HTMLInputElement>(placeholder)
const type = (placeholder: string, value: string) => fireEvent.change(field(placeholder), { target: { value } })
/**
 * A dialog or picker can show a button with the same name as one on the page. Taking the last
 * match picks the one that stands latest in the document; it throws if there is none.
 */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1) as HTMLElement
/**
 * The state is read from aria-disabled, so a click fired on a disabled button is not held back by
 * the DOM. Use `press` where the button has to be enabled first.
 */
const isEnabled = (name: string) => button(name).getAttribute('aria-disabled') !== 'true'
const choose = async (name: string) => fireEvent.click(await screen.findByRole('radio', { name }))
/**
 * Gives the text a selector shows as its value: the chosen name, or "Select the most appropriate
 * option" while it is empty.
 */
const shown = (label: string) => button(label).getAttribute('aria-valuetext')

/**
 * Waits for the button to appear as well as to become enabled, because the lookup throws until it
 * exists and `waitFor` tries again. The button is looked up anew for the click, in case it was
 * rendered again meanwhile.
 */
async function press(name: string) {
  await waitFor(() => expect(isEnabled(name)).toBe(true))
  fireEvent.click(button(name))
}

/**
 * Works only if the first step is already filled, by the example or by the test, as Next stays
 * disabled otherwise. Waiting for the heading makes sure that the save has gone through and the
 * step has changed.
 */
async function toContactStep() {
  await press('Next')
  await screen.findByText('Business Address')
}

async function toLastStep() {
  await toContactStep()
  await press('Next')
  await screen.findByText('Business Description Information')
}

/**
 * Several questions can offer the same answer, such as "No", so the radio is looked up inside the
 * group of its own question.
 */
const answer = async (question: string, name: string) =>
  fireEvent.click(await within(screen.getByRole('radiogroup', { name: question })).findByRole('radio', { name }))

test('a new merchant describes the business, and each step saves its own fields once', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'default' })
  await screen.findByText('Business Basic Information')
  type(NAME, 'Test’s shop')
  // Leaving the field starts the check of the name. The typed curly apostrophe is expected to be
  // saved as a straight one, see `basic` below.
  fireEvent.blur(field(NAME))
  await screen.findByText('We cannot verify this business name')
  await press('Business Type')
  await choose('Partnership')
  await press('Confirm')
  expect(isEnabled('Next')).toBe(false)

  await press('Business Category/Sub-Category')
  await screen.findByText('Fashion')
  type('Search', 'oth')
  await choose('Fashion/Others')
  // "Others" needs a name of its own before it can be confirmed. The typed " Beads " is then saved
  // without its spaces as the sub-category name, next to the code 204.
  expect(isEnabled('Confirm')).toBe(false)
  type('Others', ' Beads ')
  await press('Confirm')
  const next = button('Next')
  await press('Next')
  // This second click hits the same element right after the first. The list of confirm requests
  // below has exactly one entry per step, so a doubled save would make the test fail.
  fireEvent.click(next)

  await screen.findByText('Business Address')
  // The order matters: each level is chosen from what lies in the level above it, so State comes
  // first and Area last.
  for (const [label, name] of Object.entries({ State: 'Lagos', 'Local Government Area': 'Ikeja', Area: 'Allen' })) {
    await press(label)
    await choose(name)
  }
  type('e.g. 32, Kolawole Street', CONTACT_STEP.addressDetail)
  // Five digits are too few and keep Next disabled; the ten digits entered afterwards enable it.
  type(WHATSAPP, '80316')
  expect(isEnabled('Next')).toBe(false)
  type(WHATSAPP, '8031647725')
  await press('Next')
  await screen.findByText('Business Description Information')

  const basic = {
    businessName: "Test's shop",
    businessTypeName: 'Partnership',
    businessTypeCode: '2',
    businessCategoryName: 'Fashion',
    businessCategoryCode: '2',
    businessSubCategoryName: 'Beads',
    businessSubCategoryCode: '204',
  }
  // The position comes from the simulated device, so only its type is checked.
  const position = { applicationLatitude: expect.any(Number), applicationLongitude: expect.any(Number) }
  expect(requests(CONFIRM)).toEqual([
    expect.objectContaining({ nodeId: NODE, isFinalSubmit: false, nodeConfirmParam: basic }),
    expect.objectContaining({ isFinalSubmit: false, nodeConfirmParam: { ...CONTACT_STEP, ...position } }),
  ])
  // Submit can be pressed although no premise was chosen. The unanswered question is then named in
  // a message instead of being saved.
  await press('Submit')
  await screen.findByText('Please select your business premise.')
  expect(requests(DICTIONARY)).toHaveLength(4)
})

test('a refused photo is taken out; with an accepted one the route goes on', async () => {
  const photo = photos[0] ?? ''
  await openPage('BusinessInfoUnified', {}, { example: 'photoRefused' })
  await toLastStep()
  await answer('Is it a chain store?', 'No')
  await press('What brand of POS?')
  fireEvent.click(await screen.findByRole('checkbox', { name: 'Others' }))
  type('Others', 'Corner Pay')
  await press('Confirm')
  await press('Submit')
  await screen.findByText(/We cannot see both you and your shop/)
  // The refusal is told in the dialog alone, without a toast on top. The photo is gone by then and
  // the node is still open.
  expect(host.toasts).toEqual([])
  expect(screen.queryByLabelText('Uploaded photo')).toBeNull()
  expect(nodeOf(NODE).isDone).toBeUndefined()
  await press('Confirm')

  fireEvent.click(screen.getByRole('button', { name: 'Add photo' }))
  await press('Select from the album')
  // While the host's album is open the upload counts as running, and Submit has to stay disabled
  // until the host has answered with a photo.
  await waitFor(() => expect(isEnabled('Submit')).toBe(false))
  await host.answer(titleOf(photo))
  await screen.findByLabelText('Uploaded photo')
  await press('Submit')
  await expect.poll(() => host.commandsSent('page/open')).toEqual([{ path: listedNode('contactInfo').nodePath }])
  // The brand typed under "Others" is stored twice: as an entry with code 4 behind the brands that
  // were already saved, and on its own in `otherPosName`. Answering "No" to the chain store
  // question leaves the number of stores at code 0 with an empty value.
  expect(nodeOf(NODE).data).toMatchObject({
    businessAddressPhoto: photo,
    annualTurnover1: DESCRIPTION_STEP.annualTurnover1,
    chainStoreNumber: { code: 0, value: '' },
    posName: [...DESCRIPTION_STEP.posName, { code: 4, value: 'Corner Pay' }],
    otherPosName: 'Corner Pay',
  })
})

test.each(['android', 'ios'] as const)('on %s, a photo that is being retaken is not sent', async platform => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn', platform })
  await toLastStep()
  await press('Retake')
  await press('Select from the album')
  // The old photo is still in the record while the new one is being chosen. Without the disabled
  // button it could be submitted in place of the retaken one.
  await waitFor(() => expect(isEnabled('Submit')).toBe(false))
  await host.answer(titleOf(photos[0] ?? ''))
  await press('Submit')
  await expect.poll(() => nodeOf(NODE).data).toMatchObject({ businessAddressPhoto: photos[0] })
})

test('a photo whose check got no reply stays', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  await toLastStep()
  // Only the photo check is cut off; other requests still get their replies. Having no verdict is
  // thus told apart from a refusal, which would take the photo out.
  Object.assign(network, { mode: 'offline', only: '/api/sme-bff-product/merchant/loan/ocr/merchantDoor' })
  await press('Submit')
  await screen.findByText('Business premise photo validation failed. Please try again.')
  // This lookup is an assertion too: it throws if the photo is no longer shown.
  screen.getByLabelText('Uploaded photo')
  expect(nodeOf(NODE).isDone).toBeUndefined()
})

test('the last step asks for no POS brand; a photo without a web address has to be uploaded again', async () => {
  const businessAddressPhoto = 'file:///shop-front.jpg'
  // Later sources win in `Object.assign`, so the empty brand list and the local file path replace
  // the values of DESCRIPTION_STEP. Reaching the message about the image shows that the empty
  // brand list did not stop the submission.
  Object.assign(merchant.businessInfo, BASIC_STEP, CONTACT_STEP, DESCRIPTION_STEP, {
    posName: [],
    businessAddressPhoto,
  })
  await openPage('BusinessInfoUnified', {}, { example: 'default' })
  await toLastStep()
  await press('Submit')
  await screen.findByText('Invalid image URL. Please try again.')
  expect(screen.queryByLabelText('Uploaded photo')).toBeNull()
})

test('a Local Government Area without areas asks for none', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  await toContactStep()
  for (const [label, name] of Object.entries({ State: 'Yobe', 'Local Government Area': 'Damaturu' })) {
    await press(label)
    await choose(name)
  }
  // Damaturu has areas, so Next waits for one to be chosen. After the change to Gulani the Area
  // selector disappears and Next no longer waits for it.
  expect(isEnabled('Next')).toBe(false)
  await press('Local Government Area')
  await choose('Gulani')
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Area' })).toBeNull())
  await press('Next')
  await screen.findByText('Business Description Information')
  // The names are shifted by one level: `areaName` holds the Local Government Area, and the `lga`
  // fields hold the area within it, which is empty here.
  expect(nodeOf(NODE).data).toMatchObject({ areaName: 'Gulani', lgaName: '', lgaCode: '' })
})

test('the short form asks for premise, photo and revenue on the first step, and ends on the second', async () => {
  // The saved revenue is removed so that the first step has a gap. Next can still be pressed and
  // answers with a dialog about it.
  Object.assign(merchant.businessInfo, BASIC_STEP, CONTACT_STEP, DESCRIPTION_STEP, { annualTurnover1: undefined })
  await openPage('BusinessInfoUnified', {}, { example: 'short' })
  await press('Next')
  await screen.findByText('Please enter your yearly revenue.')
  await press('Confirm')
  type('Please enter your annual turnover.', '250000')
  await toContactStep()
  await press('Submit')
  await expect.poll(() => nodeOf(NODE).isDone).toBe(true)
  // The typed 250000 is sent as 25,000,000, a hundred times as much. Matching against an array
  // also checks its length, so there are exactly two saves, and only the second is final.
  expect(requests(CONFIRM)).toMatchObject([
    {
      isFinalSubmit: false,
      nodeConfirmParam: { ...BASIC_STEP, businessPremiseCode: '1', annualTurnover1: 25_000_000 },
    },
    { isFinalSubmit: true, nodeConfirmParam: CONTACT_STEP },
  ])
})

test.each([
  ['stateRefused', 'State Validation Error', 'Select the most appropriate option'],
  ['lgaRefused', 'Local Government Area Validation Error', 'Lagos'],
])('%s empties the refused level and those below', async (example, title, state) => {
  await openPage('BusinessInfoUnified', {}, { example })
  await toContactStep()
  await press('Next')
  await screen.findByText(title)
  expect(host.toasts).toEqual([])
  // A refused state empties State and Area. A refused Local Government Area leaves Lagos standing
  // and empties Area below it.
  expect([shown('State'), shown('Area')]).toEqual([state, 'Select the most appropriate option'])
  expect(isEnabled('Next')).toBe(false)
})

test("the reviewers' objections stand at their fields until these are edited", async () => {
  await openPage('BusinessContactInfo', {}, { example: 'objections' })
  for (const text of ['Your shop lies in another Local Government Area.', 'Add the number of the shop.'])
    await screen.findByText(text)
  // Editing one field must remove only the objection to that field, so after each change an
  // objection to another field is checked to be still there.
  type('e.g. 32, Kolawole Street', '32, Kolawole Street')
  await waitFor(() => expect(screen.queryByText('Add the number of the shop.')).toBeNull())
  screen.getByText('Add your WhatsApp number.')
  type(WHATSAPP, '8031647725')
  await waitFor(() => expect(screen.queryByText('Add your WhatsApp number.')).toBeNull())
  screen.getByText('We could not reach this number.')
  fireEvent.click(screen.getByText('Change ›'))
  await host.answer('Change')
  // Each dot in the pattern stands for any one character, so the test does not depend on which
  // separator groups the digits.
  await waitFor(() => expect(field('Your mobile number').value).toMatch(/^090.5550.1234$/))
  expect(screen.queryByText('We could not reach this number.')).toBeNull()
  screen.getByText('Your shop lies in another Local Government Area.')
})

test('an objection does not come back on the next visit under what was corrected, saved or not', async () => {
  const objection = 'Your shop lies in another Local Government Area.'
  const open = () => openPage('BusinessInfoUnified', {}, { example: 'objections' })
  await open()
  await toContactStep()
  await screen.findByText(objection)
  await press('Local Government Area')
  await choose('Surulere')
  await press('Area')
  fireEvent.click((await screen.findAllByRole('radio'))[0] as HTMLElement)
  // Leaves without saving. The correction has to survive in what the form keeps itself, and its
  // objection must stay away on the next visit.
  await host.back()

  await open()
  await toContactStep()
  await screen.findByText('Add the number of the shop.')
  expect([shown('Local Government Area'), screen.queryByText(objection)]).toEqual(['Surulere', null])
  // From here on the correction is saved as well. The address line was not edited on either visit,
  // so its objection is still expected on the third.
  await press('Next')
  await screen.findByText('Business Description Information')
  await host.back()

  await openPage('BusinessInfoUnified', {}, { example: 'default' })
  await toContactStep()
  await screen.findByText('Add the number of the shop.')
  expect([shown('Local Government Area'), screen.queryByText(objection)]).toEqual(['Surulere', null])
})

test('a save that fails is told once on any step', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  nodeOf(NODE).refusal = fail('50100001', 'Not this name')
  await press('Next')
  await expect.poll(() => host.toasts).toEqual(['Not this name'])
  network.mode = 'offline'
  await press('Next')
  // The list of toasts grows over the test, so a second toast for the first failure would show up
  // here too.
  await expect.poll(() => host.toasts).toEqual(['Not this name', 'Submit Failed'])
})

test.each(['50100054', '50100055'])('a save that a dialog answers (%s) does not count as saved', async code => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  nodeOf(NODE).refusal = fail(code, 'Not this time')
  await press('Next')
  await screen.findAllByText('Not this time')
  // The button is enabled again once the save has ended. Without this wait the next check could
  // pass merely because the step had not changed yet.
  await waitFor(() => expect(isEnabled('Next')).toBe(true))
  expect(screen.queryByText('Business Address')).toBeNull()
})

test('back from changing the mobile number, the new one shows and what was edited stays', async () => {
  await openPage('BusinessContactInfo', {}, { example: 'default' })
  await screen.findByText('Contact Address')
  type(WHATSAPP, '07011112222')
  await press('Local Government Area')
  await choose('Surulere')
  fireEvent.click(screen.getByText('Change ›'))
  await host.answer('Change')
  await waitFor(() => expect(field('Your mobile number').value).toMatch(/^090.5550.1234$/))
  expect(field(WHATSAPP).value).toMatch(/^070.1111.2222$/)
  // Choosing another Local Government Area empties the area, and returning from the host must not
  // fill it again from saved data.
  expect([shown('Local Government Area'), shown('Area')]).toEqual(['Surulere', 'Select the most appropriate option'])
  // Exactly one query for the whole visit: coming back with a new mobile number does not load the
  // business information again.
  expect(requests(QUERY)).toEqual([{ source: 'PRE_VERIFY_FOR_INCREASE' }])
})

// The second row ends the app between the visits, so there the entry cannot come from memory that
// lives only as long as one run.
test.each([
  ['the same run', async () => {}],
  ['a new run', endApp],
])(
  'what was entered is there on the next visit in %s, also after a change of the mobile number',
  async (_run, start) => {
    const revenue = 'Please enter your annual turnover.'
    const open = () => openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
    await open()
    await toLastStep()
    type(revenue, '999,000')
    await host.back()
    await start()
    await open()
    await toContactStep()
    fireEvent.click(screen.getByText('Change ›'))
    await host.answer('Change')
    await waitFor(() => expect(field('Your mobile number').value).toMatch(/^090.5550.1234$/))
    await press('Next')
    expect(((await screen.findByPlaceholderText(revenue)) as HTMLInputElement).value).toBe('999,000')
  },
)

test('without a network, a submitted form comes back as it was submitted', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  await screen.findByText('Business Basic Information')
  type(NAME, 'Another name')
  await toLastStep()
  await press('Submit')
  await expect.poll(() => host.commandsSent('page/open')).toHaveLength(1)
  // With the node's query cut off, the saved name cannot come from the server, so the form has to
  // show what it kept from the submission.
  Object.assign(network, { mode: 'offline', only: '/api/sme-bff-product/merchant/loan/node/queryNodeInfo' })
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  await screen.findByDisplayValue('Another name')
})

test('the last step of an application leaves none of its data on the phone', async () => {
  await openPage('BusinessInfoUnified', {}, { example: 'lastNode' })
  await toLastStep()
  await press('Submit')
  await screen.findByText("Don't turn off your internet connection")
  expect(peekDraft(nodeParams(NODE))).toBeNull()
})

test('a verdict on a name that has changed since is dropped', async () => {
  // The reply is held back until `verdict.answer()`, which lets the name change while the check is
  // under way.
  const verdict = later(fail('50100001', 'Refused'))
  server.use(post(CHECK_NAME, verdict.reply))
  await openPage('BusinessInfoUnified', {}, { example: 'filledIn' })
  fireEvent.blur(await screen.findByPlaceholderText(NAME))
  type(NAME, 'Another name')
  verdict.answer()
  await expect.poll(() => requests(CHECK_NAME)).toEqual([{ content: BASIC_STEP.businessName }])
  // Opening another field gives the late verdict time to arrive. Without this step the absence of
  // "Refused" would prove little.
  await press('Business Type')
  await screen.findByText('Select Business Type')
  expect(screen.queryByText('Refused')).toBeNull()
})

test('the older page is submitted without the questions that it does not ask', async () => {
  // Splits off the four answers this page does not ask for, so that `asked` holds only what is put
  // into the saved record and expected in the last save.
  const { businessOwnership, businessArea, isChainStore, isQbPos, ...asked } = DESCRIPTION_STEP
  Object.assign(merchant.businessInfo, BASIC_STEP, CONTACT_STEP, asked)
  await openPage('LoanBusinessInfo', {}, { example: 'default' })
  await screen.findByLabelText('Step 2 of 4')
  await toLastStep()
  await press('Submit')
  await expect.poll(() => host.commandsSent('credit/route')).toHaveLength(1)
  expect(requests(SAVE)).toMatchObject([BASIC_STEP, CONTACT_STEP, { ...asked, source: 'CREDIT_FLOW' }])
})

test.each([
  ['LoanBusinessInfo', 'correction'],
  ['BusinessContactInfo', 'default'],
] as const)('%s corrects the address and leads to the loan purpose', async (page, example) => {
  await openPage(page, {}, { example })
  await screen.findByDisplayValue(CONTACT_STEP.addressDetail)
  // The address is refused only from here on, after the page has loaded. The dialog leads back to
  // the address, and the changed one is submitted again.
  merchant.addressRefusal = fail('50100053', 'You are elsewhere')
  await press('Submit')
  await press('Modify contact address')
  type('e.g. 32, Kolawole Street', '7, Allen Avenue')
  await press('Submit')
  await screen.findByPlaceholderText('Enter your expected amount')
  expect(merchant.businessInfo.addressDetail).toBe('7, Allen Avenue')
  // The address reaches the merchant's record without completing the node.
  expect(nodeOf(NODE).isDone).toBeUndefined()
})

test.each([
  ['securityCenter', ['securityCenter']],
  ['https://kovalo.example.com/win', []],
])('after a save the host opens a page by its name, but no address: %s', async (afterSubmitRouteId, paths) => {
  await openPage('BusinessContactInfo', { ...nodeParams(NODE), afterSubmitRouteId }, { example: 'default' })
  await press('Submit')
  await expect.poll(() => requests(CONFIRM)).toHaveLength(1)
  // Waits until the save is over before looking at the opened pages. For the web address the
  // expected list is empty and would match too early.
  await waitFor(() => expect(isEnabled('Submit')).toBe(true))
  expect(host.pages.map(({ path }) => path)).toEqual(paths)
})

test.each([
  ['BusinessInfoUnified', '/api/sme-bff-product/merchant/loan/node/queryNodeInfo'],
  ['LoanBusinessInfo', '/api/velto-service/cfront/user/info/queryBusinessInfo'],
] as const)('%s can retry a failed first load', async (page, only) => {
  // The two pages load from different paths. Only the one that the page's first load depends on is
  // cut off.
  Object.assign(network, { mode: 'offline', only })
  await openPage(page, {}, { example: 'filledIn' })
  const retry = await screen.findByText('Retry')
  network.mode = 'normal'
  fireEvent.click(retry)
  await screen.findByDisplayValue(BASIC_STEP.businessName)
})
