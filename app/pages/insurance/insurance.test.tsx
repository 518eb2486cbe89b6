/*
 * Drives the insurance pages by taps and typing against a simulated back-end and a simulated host
 * app. A test opens a page, acts through the small helpers, plays the host's part with
 * host.answer, host.leave or host.back, and then checks the screen, the toasts and the recorded
 * requests. server.use replaces the reply of one endpoint and must come before the step that sends
 * the request. find queries and expect.poll wait, while get and query look at once, so an absence
 * is checked after something that shows the page has moved on.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { wait } from 'app/utils'
import { HttpResponse, http } from 'msw'
import { expect, test } from 'vitest'
import { VEHICLES } from '../../../simulator/backend/insurance/motor'
import { fail, get, ok, post } from '../../../simulator/backend/reply'
import { host, later, network, openPage, paste, requests, server } from '../../../simulator/testing'

const API = '/api/finance-insure-product/v1'
/**
 * The example names the prepared data a page starts with; the object before it holds the page's
 * own parameters, empty here.
 */
const open = (page: string, example = 'default') => openPage(page, {}, { example })
/** Screens below the top one stay mounted, so this taps the last match. */
const tap = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1) as HTMLElement)
/**
 * Takes the last checkbox for the same reason as tap. It toggles, so a second call on the same
 * page would withdraw the consent.
 */
const tick = async () => fireEvent.click((await screen.findAllByRole('checkbox')).at(-1) as HTMLElement)
/**
 * Replaces the whole value in one change event instead of key by key, so a field sees the complete
 * text at once.
 */
const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } })

// The first tap on Next comes without consent and must bring up the request to accept the terms.
test('cover needs the terms, is ordered once, and ends on its result', async () => {
  await open('InsurancePreview')
  await tap('Yearly')
  await screen.findByText('₦5,400.00')
  await tap('Next')
  await screen.findByText(/please read and accept/)
  await tick()
  // Next is tapped twice in a row. The check at the end lists a single order, and toMatchObject
  // compares the length of arrays too, so a second order would fail it.
  await tap('Next')
  await tap('Next')
  // Amounts travel in hundredths: 600000 stands for ₦6,000.00, while the page shows 5,400.00 as
  // the price to pay.
  await expect.poll(() => JSON.stringify(host.pages)).toContain('"mOrderAmount":600000')
  // No coupon is offered while the checkout opens.
  fireEvent.click(screen.getByLabelText('Back'))
  await host.answer('paid')
  await screen.findByText('Successful')
  // An empty list proves that the tap on Back above did not ask for a coupon.
  expect(requests(`${API}/insure/coupon/retain`)).toEqual([])
  expect(requests(`${API}/insure/order/create`)).toMatchObject([{ durationType: 3, renewalSwitch: 0 }])
})

// No host.answer occurs here: a free cover reaches its result without a checkout.
test('whoever comes back from the result of a free cover is not offered it again', async () => {
  await openPage('InsuranceHome', {}, { example: 'default' })
  await tap('Commuter Cover')
  await tick()
  await tap('Next')
  await tap('Confirm')
  await screen.findByText('Successful')
  await host.back()
  // Leaves the page beneath time to appear. Without the wait the next line could pass merely
  // because nothing had been drawn yet.
  await act(() => wait(100))
  expect(screen.queryByText('Next')).toBeNull()
  // The layer remains because the test began on the home page; it would be gone had that been left
  // as well.
  expect(host.showsLayer).toBe(true)
})

test('a cover that was bought in several steps leaves no accepted terms behind', async () => {
  await openPage('InsuranceHome')
  // The advertisement.
  await host.leave()
  await tap('Personal Accident')
  await tick()
  await tap('Next')
  await type('First Name', 'Emeka')
  await type('Last Name', 'Okafor')
  // As a keyboard proposes it.
  await type('Phone', '+2348123456789')
  // The number is cut to its ten digits without +234. Waiting for it makes sure Confirm works on
  // the converted value.
  await screen.findByDisplayValue('8123456789')
  await tap('Confirm')
  await screen.findByText('Kindly confirm the insured information')
  await tap('Confirm')
  await host.answer('paid')
  await screen.findByText('Successful')
  await host.back()
  // The result has to be gone first; only then does a missing checkbox say something about the
  // page beneath.
  await expect.poll(() => screen.queryByText('Successful')).toBeNull()
  expect(screen.queryByRole('checkbox')).toBeNull()
  expect(host.showsLayer).toBe(true)
})

// Choosing a person asks for a new preview. When that fails, the order must stay with the member,
// whose price is still on the page.
test('a person whose preview fails is not ordered at the price of another', async () => {
  await open('InsurancePreview')
  await tap('Modify')
  // Replaced only after the page was opened, so that the failure is met by the change of person.
  server.use(post(`${API}/insure/product/previewV2`, () => fail('1', 'No price')))
  await tap('Emeka Okafor (Spouse)')
  await expect.poll(() => host.toasts).toEqual(['No price'])
  await tick()
  await tap('Next')
  await expect
    .poll(() => requests(`${API}/insure/order/create`))
    .toMatchObject([{ insured: { firstName: 'Chidinma' } }])
})

// The reply of later stays open until its answer function is called, which this test never does.
test('nobody is kept waiting for an offer that does not come', async () => {
  server.use(post(`${API}/insure/coupon/retain`, later(ok()).reply))
  await open('InsurancePreview')
  await screen.findByText('₦500.00')
  fireEvent.click(screen.getByLabelText('Back'))
  // The page closes although the request for an offer is still pending.
  await expect.poll(() => host.showsLayer).toBe(false)
})

test('a relative who was deleted is not ordered for, also when the reply was lost', async () => {
  await open('InsurancePreview')
  await tap('Modify')
  await tap('Emeka Okafor (Spouse)')
  await screen.findByText('Emeka Okafor')
  await tap('Modify')
  fireEvent.click((await screen.findAllByText('Edit'))[0] as HTMLElement)
  await tap('Delete')
  // The deletion reports an error while the list already lacks the relative, which is how a
  // deletion with a lost reply looks. The page has to believe the list and fall back to the
  // member.
  server.use(post(`${API}/insure/insured/delete`, () => fail('1', 'Try later')))
  server.use(get(`${API}/insure/insured/list`, () => ok([{ firstName: 'Chidinma', lastName: 'Okafor' }])))
  await tap('Confirm')
  await screen.findByText('Chidinma Okafor')
  // The editor must close as well, since the person it shows no longer exists.
  await expect.poll(() => screen.queryByText('Edit Insured')).toBeNull()
})

// Three endings of the checkout are played in turn: left without an answer, refused, and paid. The
// consent shows how the page judged each of them.
test('a renewal can be tried again when its payment was refused, but not when it was or may have been paid', async () => {
  await open('InsurancePayRecord')
  await tap('Pay Now')
  await screen.findByText('Renew Policy')
  await tick()
  await tap('Next')
  await host.leave()
  await wait(CHECKOUT_COMES)
  // Leaving gives no outcome, so a payment may have been made. The consent is withdrawn, and
  // another order takes a deliberate tick.
  await expect.poll(() => screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('false')
  await tick()
  await tap('Next')
  await host.answer('refused')
  await tap('Try Again')
  await wait(CHECKOUT_COMES)
  // No tick precedes this tap: after a refusal nothing was paid, and the consent still stands.
  await tap('Next')
  await host.answer('paid')
  await screen.findByText('Successful')
  await host.back()
  await screen.findByText(/^4 out of 6 terms/)
  expect(screen.queryByText('Next')).toBeNull()
})

/**
 * Names double as codes. The fourth product is looked for only after "More" was tapped.
 */
const PRODUCTS = ['One', 'Two', 'Three', 'Four'].map(insuranceName => ({ insuranceName, insuranceCode: insuranceName }))

// The first case also carries a records list with a picture address and no product, which must not
// be mistaken for the products.
test.each([
  ['in categories', { records: [{ url: 'a' }], list: [{ title: 'Health', items: PRODUCTS }] }],
  ['under a name of their own', { items: PRODUCTS }],
  ['as the data itself', PRODUCTS],
])('all products of the market can be bought, wherever its reply has them: %s', async (_, market) => {
  server.use(get(`${API}/insure/product/market`, () => ok(market)))
  // With this endpoint failing, the products can come from the market reply alone.
  server.use(get(`${API}/insure/product/list`, () => fail('1', 'Not found')))
  await open('InsuranceHome')
  await tap('More')
  await screen.findByText('Four')
})

test('policies show also if the back-end lists every type only when none is named', async () => {
  const list = [{ orderId: 'INS1', insuranceName: 'Held Cover' }]
  // A request that names a type gets a reply without a list; one that names none gets the policy.
  // The page must therefore ask in both ways.
  server.use(post(`${API}/insure/order/policyList`, ({ body }) => ok('insuranceType' in body ? {} : { list })))
  await open('InsuranceHome', 'policies')
  await screen.findByText('Held Cover')
})

test.each([
  ['an error of the server', () => new HttpResponse(null, { status: 400 })],
  ['the code of a busy service', () => HttpResponse.json(fail('SYS_0500', 'Busy'))],
])('whoever has no policy reads so, although a list of no type is answered with %s', async (_, refuse) => {
  // Here the roles are reversed: typed requests get an empty list and the untyped one is refused.
  // The body is read as text, and msw is used directly because one case needs a bare status 400
  // without JSON.
  const answer = async ({ request }: { request: Request }) =>
    (await request.text()).includes('insuranceType') ? HttpResponse.json(ok({ list: [] })) : refuse()
  server.use(http.post(`*${API}/insure/order/policyList`, answer))
  await open('InsuranceHome', 'policies')
  await screen.findByText('You have no policy yet')
  // One refused request is no news to the member as long as the others have answered.
  expect(host.toasts).toEqual([])
})

// The policy number is awaited first, so the missing label cannot be due to a page that is still
// loading.
test('a policy without dates says nothing of its duration', async () => {
  server.use(get(`${API}/insure/order/policyDetail`, () => ok({ policyNo: 'KV1', policyStatus: 2 })))
  await open('MyPolicies')
  await screen.findByText('KV1')
  expect(screen.queryByText('Duration')).toBeNull()
})

// tabIndex 1 opens the home page on the policies. The renewal starts from the history, and the
// same history is opened again afterwards.
test('the history no longer offers what was renewed from it', async () => {
  await openPage('InsuranceHome', { tabIndex: 1 })
  // The advertisement.
  await host.leave()
  await tap('Policy History')
  await tap('Expired. Renew to stay insured.')
  await screen.findByText('Renew Policy')
  await tick()
  await tap('Next')
  await host.answer('paid')
  await screen.findByText('Successful')
  await host.back()
  await act(() => wait(100))
  await tap('Policy History')
  // A string matches the full text only, so this finds the status "Expired" and not the reminder
  // that begins with the same word. It shows that the list is there before the reminder is missed.
  await screen.findAllByText('Expired')
  expect(screen.queryByText('Expired. Renew to stay insured.')).toBeNull()
})

// Offline no preview arrives. The price then reads "--", and Next is disabled so that nothing can
// be ordered at an unknown price.
test.each(['InsurancePreview', 'LifeInsurancePreview', 'ScreenInsurancePreview', 'Renew'])(
  'without a price %s does not go on',
  async page => {
    await openPage(page, {}, { example: 'default', backend: 'offline' })
    await screen.findByText('Loading Failed')
    screen.getByText('--')
    expect(screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled')).toBe('true')
  },
)

// The order is refused with a code that the pages treat specially: a question with "GO" leads to
// the policies, and no toast repeats the failure.
test('a policy that is held leads to the policies tab', async () => {
  server.use(post(`${API}/insure/order/create`, () => fail('14020019', 'Held')))
  await openPage('InsuranceHome')
  await tap('Hospital Cash')
  await tick()
  await tap('Next')
  await tap('GO')
  await screen.findByText('Policy History')
  expect(host.toasts).toEqual([])
})

/**
 * Looks at once and throws unless exactly one such button is exposed. getByRole skips what is
 * hidden from accessibility, unlike the text search in tap.
 */
const next = () => screen.getByRole('button', { name: 'Next' })

test('whoever comes back from the vehicles orders at the new premium, or not at all', async () => {
  const vehicleInfo = { vehicleChannelId: 'VC1', registrationNo: 'LND482KJ' }
  await openPage('AutoMotorInsurance', { vehicleInfo }, { example: 'default' })
  await screen.findByText('₦600,000.00')
  await tap('Change')
  fireEvent.click((await screen.findAllByText('Edit'))[0] as HTMLElement)
  // One hundredth below the minimum of 1,000,000, the closest value that must be refused.
  await type('Vehicle Value', '999,999.99')
  await tap('Submit')
  await screen.findByText('Vehicle value can not be less than 1,000,000')
  await type('Vehicle Value', '20000000')
  // The member does not wait for the list to be read again.
  server.use(post(`${API}/auto/insurance/vehicleInfoList`, later(ok([])).reply))
  // The edit is sent as 2,000,000,000 hundredths, that is 20,000,000.00. The premium expected
  // below, 1,000,000.00, is a twentieth of it.
  await tap('Submit')
  await expect
    .poll(() => requests(`${API}/auto/insurance/editVehicleInfo`))
    .toMatchObject([{ id: 1, vehicleValue: 2_000_000_000, cityName: 'Ikeja' }])
  await host.back()
  await host.back()
  await screen.findByText('₦1,000,000.00')

  // Coming back asks for a quotation again. If that fails, the old premium must not stay, as it
  // may not fit the vehicle any more.
  server.use(post(`${API}/auto/insurance/quotation`, () => fail('1', 'No quote')))
  await tap('Change')
  await host.back()
  await screen.findByText('--')
  expect(next().getAttribute('aria-disabled')).toBe('true')
  // Drops the overrides of this test, so Retry gets the simulator's normal quotation.
  server.resetHandlers()
  await tap('Retry')
  await screen.findByText('₦1,000,000.00')
  expect(host.toasts).toEqual([])
})

// The first vehicle chosen is refused with a message, the second is accepted. The order must carry
// the second one's channel id and its premium of 375,000.00, sent as 37,500,000.
test('another saved vehicle is ordered at its own premium', async () => {
  await open('AutoMotorInsurance')
  await tap('Change')
  await tap('ABC205XY')
  await expect.poll(() => host.toasts).toEqual(['We cannot insure this vehicle now. Please choose another one.'])
  // "Add" belongs to the list of vehicles. Waiting until it has gone keeps the next tap on
  // "Change" from coming too early.
  await expect.poll(() => screen.queryByText('Add')).toBeNull()
  await tap('Change')
  await tap('KJA731AB')
  await screen.findByText('₦375,000.00')
  await tick()
  fireEvent.click(next())
  await expect
    .poll(() => requests(`${API}/auto/insurance/createOrder`))
    .toMatchObject([{ vehicleChannelId: 'VC2', premium: 37_500_000 }])
})

test("another state empties a vehicle's city, which then has to be chosen; a long address may stay", async () => {
  const address = 'Flat 12, Block 4, 14 Allen Avenue, off Obafemi Awolowo Way'
  await openPage('InsuranceMotorEdit', { data: { ...VEHICLES[0], address } })
  const submit = await screen.findByRole('button', { name: 'Submit' })
  // Nothing differs from the saved vehicle yet, so there is nothing to submit.
  expect(submit.getAttribute('aria-disabled')).toBe('true')
  await tap('State')
  await host.answer('Kano')
  await screen.findByDisplayValue('Kano')
  // Submit is enabled by the new state, but the old city was emptied with it, so the form reports
  // the city instead of sending.
  fireEvent.click(submit)
  await screen.findByText('Please select city')
  await tap('City')
  await host.answer()
  await expect.poll(() => screen.queryByText('Please select city')).toBeNull()
  fireEvent.click(submit)
  // The list holds one request: the attempt without a city never reached the back-end. The address
  // arrives uncut.
  await expect
    .poll(() => requests(`${API}/auto/insurance/editVehicleInfo`))
    .toMatchObject([{ stateName: 'Kano', vehicleValue: 1_200_000_000, address }])
})

test("a vehicle's value is written out when its field is left, and the same value is no change", async () => {
  await open('InsuranceMotorEdit')
  const value = (await screen.findByLabelText('Vehicle Value')) as HTMLInputElement
  // The blur is needed because the value is checked and written out when the field is left, not
  // while it changes.
  const enter = (text: string) => {
    fireEvent.change(value, { target: { value: text } })
    fireEvent.blur(value)
  }
  enter('12000000')
  await expect.poll(() => value.value).toBe('12,000,000.00')
  // 12000000 and the saved value are the same amount, so the form counts as unchanged despite the
  // different spelling.
  expect(screen.getByRole('button', { name: 'Submit' }).getAttribute('aria-disabled')).toBe('true')
  enter('.')
  await screen.findByText('Incorrect Vehicle Value Entry')
  enter('999999.99')
  await tap('Submit')
  await screen.findByText('Vehicle value can not be less than 1,000,000')
})

// The preview succeeds with an empty object. The price comes later, from the quotation for the
// registration number.
test('a motor product whose preview names no price can be bought all the same', async () => {
  server.use(get(`${API}/auto/insurance/preview`, () => ok({})))
  await open('MotorInsurancePreview')
  await type('Registration Number', 'LND482KJ')
  fireEvent.click(next())
  await screen.findByText('₦600,000.00')
})

// The two rows are the two forms in which a payment is reported: a plain payStatus, or an
// orderStatus inside orderData, which is itself a JSON string.
test.each([{ payStatus: 'SUCCESS' }, { orderData: '{"orderStatus":"1"}' }])(
  'a screen warranty that was paid leads to its registration: %j',
  async outcome => {
    await open('ScreenInsurancePreview')
    await screen.findByText('Your Plan')
    await tick()
    await tap('Next')
    await expect.poll(() => host.showing).toMatchObject({ order: { amount: 60_000 } })
    expect(requests(`${API}/screen/insurance/createOrder`)).toMatchObject([{ phoneValue: 6_000_000 }])
    // The host reports the result as an event whose parameters are packed as a string, so
    // orderData ends up encoded twice.
    await host.notify('NoticePayResultToRn', { rn_key_params: JSON.stringify({ orderNo: 'INS2001', ...outcome }) })
    await screen.findByText('Register Now')
  },
)

/** Each leads from the page to its order. */
const LAST_STEPS = {
  // Confirm is needed twice: once for the form and once for the question that repeats the data.
  async InsuranceBeneficiary() {
    await type('First Name', 'Emeka')
    await type('Last Name', 'Okafor')
    await type('Phone', '8123456789')
    await tap('Confirm')
    await screen.findByText('Kindly confirm the insured information')
    await tap('Confirm')
  },
  // host.answer without a value leaves the choice to the simulated host; State is answered by
  // name.
  async AccidentPolicyInfo() {
    await tap('State')
    await host.answer('Kano')
    await tap('LGA')
    await host.answer()
    await type('Address', '12 Allen Avenue')
    await tap('Next')
  },
  // Has no field to fill in, so consent alone is missing.
  async LifeInsuranceInfo() {
    await tick()
    await tap('Next')
  },
}

test.each(Object.entries(LAST_STEPS))(
  '%s charges the price that its first page has named, and needs no other preview',
  async (page, order) => {
    // With the preview failing, the page can only use the amounts it was opened with.
    server.use(post(`${API}/insure/product/previewV2`, () => fail('1', 'No price')))
    await openPage(page, { amount: 77_700, paymentAmount: 70_000 }, { example: 'default' })
    await screen.findByText('₦700.00')
    await order()
    // The page shows paymentAmount, 70,000 as ₦700.00, but the checkout gets the full amount of
    // 77,700.
    await expect.poll(() => host.showing).toMatchObject({ order: { amount: 77_700 } })
  },
)

// After a checkout that was left without an answer, each page drops one thing it requires: the
// phone, the state or the consent. A repeated tap then meets that message instead of placing a
// second order.
test.each([
  ['InsuranceBeneficiary', 'Confirm', 'Please enter phone number'],
  ['AccidentPolicyInfo', 'Next', 'Please select State'],
  ['LifeInsuranceInfo', 'Next', /please read and accept/],
] as const)('%s takes more than a tap to order what may have been paid', async (page, button, missing) => {
  await open(page)
  await LAST_STEPS[page]()
  await host.leave()
  await act(() => wait(CHECKOUT_COMES))
  await tap(button)
  await screen.findByText(missing)
})

// The question was opened at the old price, so confirming it must not order at a new one, whether
// the amount or the sum to pay has moved.
test.each([
  ['price', { amount: 17_700 }],
  ['discount', { amount: 10_000, paymentAmount: 17_700 }],
])('a %s that changes under an open question is not ordered', async (_, price) => {
  await open('InsurancePreview', 'free')
  await tick()
  await tap('Next')
  await screen.findByText('Kindly confirm the insured information')
  server.use(post(`${API}/insure/product/previewV2`, () => ok({ premiumList: [{ durationType: 1, ...price }] })))
  // Leaving the app and returning makes the page read its preview again.
  await host.show('another app')
  await host.show('this app')
  // The first request came with opening the page, the second with the return. Confirm may follow
  // only then, or it would still meet the old price.
  await expect.poll(() => requests(`${API}/insure/product/previewV2`)).toHaveLength(2)
  await tap('Confirm')
  await expect.poll(() => host.toasts).toEqual(['The price has changed. Please check it and try again.'])
  expect(requests(`${API}/insure/order/create`)).toEqual([])
})

test('a warning before an order waits until its page is in front again', async () => {
  // reply holds the request open, and answer releases it at a moment the test chooses.
  const { answer, reply } = later(ok({ isShow: true, failType: 2, tips: 'A medical check may follow' }))
  server.use(post(`${API}/insure/order/preCheck`, reply))
  await open('InsuranceBeneficiary')
  await type('First Name', 'Emeka')
  await type('Last Name', 'Okafor')
  await type('Phone', '8123456789')
  await tap('Confirm')
  // Makes sure the check is under way before another page covers this one.
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  await open('MyPolicies')
  answer()
  // Long enough for a warning to appear if it did not wait for its page.
  await act(() => wait(300))
  expect(screen.queryByText('A medical check may follow')).toBeNull()
  await host.back()
  await screen.findByText('A medical check may follow')
})

// Same order of steps as for the warning, here for the coupon that is offered on Back.
test('an offer to a member who leaves waits until its page is in front again', async () => {
  const { answer, reply } = later(ok({ isRetain: true, insureCoupon: { amount: 5000 }, existCoupon: 1 }))
  server.use(post(`${API}/insure/coupon/retain`, reply))
  await open('InsurancePreview')
  await screen.findByText('₦500.00')
  fireEvent.click(screen.getByLabelText('Back'))
  await expect.poll(() => reply).toHaveBeenCalledOnce()
  await open('MyPolicies')
  answer()
  await act(() => wait(300))
  expect(screen.queryByText('Use it')).toBeNull()
  await host.back()
  await screen.findByText('Use it')
})

test('life cover names the member, also when that has to be read first', async () => {
  server.use(post(`${API}/insure/product/previewV2`, () => ok({ premiumList: [{ durationType: 1, amount: 50000 }] })))
  server.use(get(`${API}/insure/insured/list`, () => fail('1', 'No list')))
  await open('LifeInsurancePreview')
  await tick()
  fireEvent.click(next())
  // One toast comes from opening the page and one from Next, which tries to read the member again.
  await expect.poll(() => host.toasts).toEqual(['No list', 'No list'])
  // Without a name nothing is checked or ordered; once the list can be read, the same tap goes on.
  expect(requests(`${API}/insure/order/preCheck`)).toEqual([])
  server.use(get(`${API}/insure/insured/list`, () => ok([{ firstName: 'Chidinma', lastName: 'Okafor' }])))
  fireEvent.click(next())
  await screen.findByText('Policyholder Information')
  expect(requests(`${API}/insure/order/preCheck`)).toMatchObject([{ insured: { firstName: 'Chidinma' } }])
})

// In mode "lost" the change reaches the back-end and only its reply is missing. The page cannot
// know that, so it has to read the switch again.
test.each([
  { page: 'RenewalManagement', press: () => screen.getByText('ON') },
  { page: 'InsurancePayRecord', press: () => screen.getByRole('switch') },
])('$page shows how a switch stands whose reply was lost', async ({ page, press }) => {
  await open(page)
  // In a row that is pressed as a whole it only shows.
  const toggle = () => screen.findByRole('switch', { hidden: true })
  expect((await toggle()).getAttribute('aria-checked')).toBe('true')
  fireEvent.click(press())
  await tap('Turn off')
  // Set before the host answers, since the change is sent only after that answer.
  network.mode = 'lost'
  await host.answer()
  await screen.findByText('Loading Failed')
  network.mode = 'normal'
  await tap('Retry')
  // Read anew after Retry: the switch is off, so the change had been made.
  expect((await toggle()).getAttribute('aria-checked')).toBe('false')
})

// Both the renewal page and the policy under it fail to load, but a single toast may tell of it.
test('a change without a reply is told once, not by the policy beneath too', async () => {
  await open('MyPolicies')
  await tap(/Auto\s*Renewal/)
  await tap('ON')
  await tap('Turn off')
  network.mode = 'lost'
  await host.answer()
  await screen.findByText('Loading Failed')
  await host.back()
  await screen.findByText('Loading Failed')
  expect(screen.queryByText('Policy Number')).toBeNull()
  expect(host.toasts).toEqual(['Network Error'])
})

// The switch turns off at once, before the host's page is answered, and has to turn back when that
// page is left. No change may be sent.
test('the automatic debit stays on when the PIN page is left', async () => {
  await open('InsurancePayRecord')
  const toggle = await screen.findByRole('switch')
  fireEvent.click(toggle)
  await tap('Turn off')
  await expect.poll(() => host.showing).toBeTruthy()
  expect(toggle.getAttribute('aria-checked')).toBe('false')
  await host.leave()
  await expect.poll(() => toggle.getAttribute('aria-checked')).toBe('true')
  expect(requests(`${API}/insure/period/updateAutoDebitSwitch`)).toEqual([])
})

/** What a field shows after each paste. A refused text leaves the previous one. */
const PASTES: Record<string, [label: string, pasted: string, shown: string][]> = {
  MotorInsurancePreview: [['Registration Number', ' LND-482 KJ', 'LND-482 KJ']],
  MotorInformation: [
    ['Chassis No.', ' JTDBR32E720045181', 'JTDBR32E720045181'],
    ['Chassis No.', 'JTDBR 32E7 2004 5181', 'JTDBR 32E7 2004 5181'],
    ['Engine No.', ' 1NZ-A12 345', '1NZ-A12 345'],
    ['Vehicle Value (₦)', '₦2 500 000.00', '2,500,000.00'],
  ],
  ContactInformation: [
    ['Email', ' ada@mail.com ', 'ada@mail.com'],
    ['Phone', '+234 803 111 2222', '8031112222'],
    ['ID Number', '222 333-444 55', '22233344455'],
    ['First Name', 'Ada-Lovelace', 'Ada-Lovelace'],
    ['First Name', 'Ada!', 'Ada-Lovelace'],
    ['Last Name', 'Ṣọlá', 'Ṣọlá'],
  ],
  BeneficiaryInfo: [['Percentage (%)', ' 33.3 %', '33.3']],
  InsuranceMotorEdit: [['Vehicle Value', '₦12,000,000.00 ', '12,000,000.00']],
  ScreenInsuranceInfo: [
    ['IMEI', '35 209900 176148 1', '352099001761481'],
    ['IMEI', '352099001761481, 352099001761499', '352099001761481'],
  ],
}

// The pastes of a page run in order on one mounted form. "Ada!" is refused, for example, so the
// field keeps "Ada-Lovelace" from the paste before.
test.each(Object.entries(PASTES))('%s takes what is pasted whole, or not at all', async (page, pastes) => {
  await open(page)
  for (const [label, pasted, shown] of pastes) {
    const field = (await screen.findByLabelText(label)) as HTMLInputElement
    paste(field, pasted)
    await expect.poll(() => field.value).toBe(shown)
  }
})

test('the forms of a motor purchase are gone once the vehicle has its price', async () => {
  await open('ContactInformation')
  await tap('State')
  await host.answer()
  await type('Address', '12 Allen Avenue')
  await tap('ID Type')
  await host.answer()
  await type('ID Number', '22345678901')
  fireEvent.click(next())
  await screen.findByText('Insured Vehicle')
  await host.back()
  // A single step back closes the layer, so no form is left between the priced vehicle and the way
  // out.
  expect(host.showsLayer).toBe(false)
})

// There is no second tick after the other package was chosen, yet Next goes on.
test('the consent stays with another package', async () => {
  await open('LifeInsurancePreview')
  await tick()
  await tap('Standard')
  await screen.findByText('₦2,000.00')
  fireEvent.click(next())
  await screen.findByText('Policyholder Information')
})

test('a vehicle can be quoted although the preview has failed, by the number as it was typed', async () => {
  server.use(get(`${API}/auto/insurance/preview`, () => fail('1', 'No preview')))
  await open('MotorInsurancePreview')
  await screen.findByText('Loading Failed')
  // The space at the end is cut before sending; the hyphen and the inner space stay.
  await type('Registration Number', 'LND-482 KJ ')
  fireEvent.click(next())
  await expect
    .poll(() => requests(`${API}/auto/insurance/checkRegistrationNo`))
    .toMatchObject([{ registrationNo: 'LND-482 KJ' }])
})

test('a relative goes back as the server gave them', async () => {
  // The id and gender are strings and nin is null on purpose: turning "02" into a number or
  // dropping the null would show in the request.
  const relative = { id: '02', gender: '1', nin: null, firstName: 'Emeka', lastName: 'Okafor', relations: 1 }
  server.use(get(`${API}/insure/insured/list`, () => ok([{ firstName: 'Chidinma', lastName: 'Okafor' }, relative])))
  await open('InsurancePreview')
  await tap('Modify')
  await tap('Emeka Okafor (Spouse)')
  // Opening the page has already sent a preview, so the last request is the one for the relative.
  await expect
    .poll(() => requests(`${API}/insure/product/previewV2`).at(-1))
    .toMatchObject({ insured: relative, isSelf: false })
})

test('a preview of the screen warranty without data shows no message', async () => {
  server.use(post(`${API}/screen/insurance/previewV2`, () => ok()))
  await open('ScreenInsurancePreview')
  // A successful reply without data is treated like a failed load, with Retry's page but no toast.
  await screen.findByText('Loading Failed')
  expect(host.toasts).toEqual([])
})

test('a paid warranty whose order could not be read names no price, and can be asked for again', async () => {
  // Only this endpoint is offline, so the rest of the result page still works and leads to the
  // registration.
  Object.assign(network, { mode: 'offline', only: `${API}/insure/order/cashierResultInfo` })
  await open('InsuranceTransResult', 'warranty')
  await screen.findByText('Register Now')
  expect(screen.queryByText(/₦/)).toBeNull()
  network.mode = 'normal'
  await tap('Retry')
  await screen.findByText('₦600.00')
})
