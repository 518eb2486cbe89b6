/*
 * Plays whole journeys through the loan application against a simulated back-end and a simulated
 * host app. A test sets up the back-end's records or replaces single replies, opens a page or
 * starts the application, and presses buttons as a merchant would. It then checks what the host
 * was told to open, which requests went out, and which toasts, dialogs and screen events followed.
 * Back-end, host and network are shared objects that the tests change in place, so each test
 * relies on the reset before it. Most effects arrive later than the press, hence the polling.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { readText } from 'app/platform/storage'
import { wait } from 'app/utils'
import { delay, HttpResponse, http } from 'msw'
import { beforeEach, expect, test } from 'vitest'
import { awaitDecision, decide } from '../../../../simulator/backend/businessLoan/decisions'
import { APPLY_ID, handIn, merchant } from '../../../../simulator/backend/businessLoan/merchant'
import {
  applicationOf,
  applications,
  listedNode,
  type Node,
  nodeOf,
  nodeParams,
} from '../../../../simulator/backend/businessLoan/nodes'
import { fail, get, ok, post } from '../../../../simulator/backend/reply'
import { enterContainer, host, later, network, openPage, requests, server } from '../../../../simulator/testing'
import { BusinessLoanApplyStatus } from '../shared/status'
import { getChannelEnumFromStore } from './channel'
import { peekDraft, saveDraft } from './data/drafts'
import { resetBusinessLoanRoute } from './testing'
import './testing.nodes'

const QUERY = '/api/sme-bff-product/merchant/loan/node/queryNodeInfo'
const CONFIRM = '/api/sme-bff-product/merchant/loan/node/nodeConfirm'
const SUBMIT = '/api/sme-bff-product/merchant/loan/route/submit'
const PROGRESS = '/api/sme-bff-product/merchant/loan/queryProgressPageInfo'
const DETAIL = '/api/sme-bff-product/merchant/loan/route/detail'
const SHOP = nodeParams('microMerchantInfo')
/**
 * The quotes keep longer names, such as BusinessLoanResultDetail, from matching in the JSON text
 * of the screen events.
 */
const RESULT = /"BusinessLoanResult"/

const SHOP_ADDRESS = 'Shop 22, Balogun Market, Lagos Island'

// The reset is awaited before the list is set, so that nothing it does can follow the new value.
// Tests that need another way through the nodes replace the list before they open a page.
beforeEach(async () => {
  await resetBusinessLoanRoute()
  applications.nodeIds = ['personInfo', 'microMerchantInfo', 'cac']
})

const opened = () => host.commandsSent('page/open')
const pathOf = (nodeId: string) => ({ path: listedNode(nodeId).nodePath })
/**
 * One text of all screen events so far, so a pattern finds a screen wherever its name stands in
 * the record. It also includes earlier screens of the same test.
 */
const screensShown = () => JSON.stringify(host.events.filter(({ name }) => name === 'event_track_rn_screen'))

/**
 * Waits for the title, then binds all queries to this container, because covered pages can stay
 * mounted beside the current one and hold the same buttons and fields.
 */
async function pageIn(container: HTMLElement, title: string) {
  const page = within(container)
  await page.findByText(title)
  const field = () => page.getByPlaceholderText<HTMLInputElement>('Street and number')
  // A function, so that each use finds the input as it is now and not one from before a reload.
  return {
    ...page,
    field,
    type: (value: string) => fireEvent.change(field(), { target: { value } }),
    // The button can be disabled while the page loads or sends, so the press waits until it is
    // enabled. It is looked up again for the click.
    async tap(name: string) {
      await waitFor(() => expect(page.getByRole('button', { name }).getAttribute('aria-disabled')).not.toBe('true'))
      fireEvent.click(page.getByRole('button', { name }))
    },
  }
}

/** Goes into the node that the host opens as its `count`th. */
async function enterNode(count: number, title: string) {
  // The count must match exactly: if the host has already opened more pages than expected, the
  // poll fails instead of entering the wrong one.
  await expect.poll(() => opened().length).toBe(count)
  return pageIn((await enterContainer()).container, title)
}

/** Confirms the preference that is on record. */
async function start() {
  const { container } = await openPage('IncreaseLoanPurpose', { applyId: APPLY_ID }, { example: 'filledIn' })
  // Several buttons may have this name; the first one is used, and it is looked up afresh on each
  // call.
  const confirm = () => within(container).getAllByRole('button', { name: 'Confirm' })[0] as HTMLElement
  await waitFor(() => expect(confirm().getAttribute('aria-disabled')).not.toBe('true'))
  fireEvent.click(confirm())
}

/**
 * Changes the back-end's record before the page opens, so that the first load already sees it. The
 * given fields are spread last and can replace the saved address. The title is the text to wait
 * for, which may also be a notice.
 */
async function openShop(node: Partial<Node> = {}, title = 'Business Information') {
  Object.assign(nodeOf('microMerchantInfo'), { data: { addressDetail: SHOP_ADDRESS }, ...node })
  return pageIn((await openPage('BusinessLoanNodeBusiness', SHOP)).container, title)
}

test('a new application passes its system nodes, opens each user node once, and is handed in', async () => {
  await start()
  const home = await enterNode(1, 'Personal Information')
  expect(host.commandsSent('check/permission')).toHaveLength(1)
  // The array must match in length too, so the device report is the only confirm sent before the
  // first page is touched.
  expect(requests(CONFIRM)).toMatchObject([
    { nodeId: 'deviceInfo', nodeConfirmParam: { latitude: expect.any(Number) } },
  ])
  home.type('14 Allen Avenue')
  await home.tap('Next')

  const shop = await enterNode(2, 'Business Information')
  // The address typed on the first page must not turn up in the same field of the second.
  expect(shop.field().value).toBe('')
  await shop.tap('Next')
  await (await enterNode(3, 'CAC Verification')).tap('Skip')

  await screen.findByText("Don't turn off your internet connection")
  // The exact list shows the order and that no node was opened twice. The empty record below
  // belongs to the node whose field was never filled in.
  expect(opened()).toEqual(['personInfo', 'microMerchantInfo', 'cac'].map(pathOf))
  expect(nodeOf('personInfo').data).toEqual({ addressDetail: '14 Allen Avenue' })
  expect(nodeOf('microMerchantInfo').data).toEqual({})
  expect(merchant.status).toBe(BusinessLoanApplyStatus.CREDIT_REVIEW)
  expect(await readText('business_loan_route_cache')).toContain(APPLY_ID)
})

// The finished first node is passed over, so the host's first opening is already the second node,
// filled from the back-end's record.
test('a resumed application opens its first open node with what was saved', async () => {
  nodeOf('personInfo').isDone = true
  nodeOf('microMerchantInfo').data = { addressDetail: SHOP_ADDRESS }
  await start()
  const shop = await enterNode(1, 'Business Information')
  expect(shop.field().value).toBe(SHOP_ADDRESS)
  expect(host.events.find(({ name }) => name === 'BusinessLoanNodeShow')?.record).toMatchObject({
    agentModuleName: 'BusinessLoanNodeBusinessBasicInformation',
  })
})

// Both pages are mounted at once here. The first must still be labelled as step 1 after the second
// has opened, and it loads its data again once it is uncovered.
test('a covered node keeps its own title and step, and asks again when it returns', async () => {
  await start()
  const home = await enterNode(1, 'Personal Information')
  home.type('Home')
  await home.tap('Next')
  const shop = await enterNode(2, 'Business Information')
  expect(home.getByLabelText('Step 1 of 3')).toBeTruthy()
  shop.type('Shop')
  await shop.tap('Back')

  // Counts the node's id in the text of all queries: one from opening the page, one from coming
  // back to it.
  await expect.poll(() => JSON.stringify(requests(QUERY)).match(/personInfo/g)).toHaveLength(2)
  await expect.poll(() => home.field().value).toBe('Home')
  expect(getChannelEnumFromStore()).toBe('CREDIT_APPROVAL')

  await home.tap('Next')
  // Going on opens the node anew, as the third opening. Its text was never confirmed, only typed
  // before Back, and must still be there.
  expect((await enterNode(3, 'Business Information')).field().value).toBe('Shop')
})

// Three queries are expected: the first load, the one on return from the other app, which leads to
// the sign-in, and the one after leaving the sign-in. The last fails in the same way but must not
// open the sign-in again, nor empty the field.
test('whoever leaves the sign-in of an ended session is not led there again by the return', async () => {
  const shop = await openShop()
  await expect.poll(() => shop.field().value).toBe(SHOP_ADDRESS)
  server.use(post(QUERY, () => fail('CFRONT_000002')))
  await host.show('another app')
  await host.show('this app')
  await host.leave()
  await expect.poll(() => requests(QUERY)).toHaveLength(3)
  // Gives a second sign-in time to appear; without the pause, the check for its absence could pass
  // too early.
  await wait(50)
  expect(host.showing).toBeFalsy()
  expect(shop.field().value).toBe(SHOP_ADDRESS)
})

// The first node's reply is held back until the second page is up. Its address, 'Home', must then
// not land in the second page's field, which stays empty.
test('a late load of an earlier node changes nothing on the next', async () => {
  const { answer, reply } = later(ok({ title: 'Late', addressDetail: 'Home' }))
  server.use(post(QUERY, ({ body }) => (body.nodeId === 'personInfo' ? reply() : ok({ title: 'Shop' }))))
  await openPage('BusinessLoanNodePersonalInfo', nodeParams('personInfo'))
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  const shop = await pageIn((await openPage('BusinessLoanNodeBusiness', SHOP)).container, 'Shop')
  answer()
  await expect.poll(() => requests(QUERY).length).toBe(2)
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(shop.field().value).toBe('')
})

// The reply comes only after the page is gone, so storing it would leave a draft that no open page
// asked for.
test('a node that was left before its data came leaves none on the phone', async () => {
  const { answer, reply } = later(ok({ addressDetail: 'Home' }))
  server.use(post(QUERY, reply))
  const home = await openPage('BusinessLoanNodePersonalInfo', nodeParams('personInfo'))
  await expect.poll(() => reply.mock.calls.length).toBe(1)
  home.unmount()
  answer()
  await wait(50)
  expect(peekDraft(nodeParams('personInfo'))).toBeNull()
})

// The draft and the reply disagree on purpose. The address is null in the reply, so 'Draft' must
// give way to an empty field, while the business name is absent from the reply and stays. The
// three error texts are absent too, but must go.
test('a null of the server beats the draft, a dropped objection goes, and no secret is stored', async () => {
  const objections = { bankCodeErrorText: 'Wrong', addressDetailErrorMsg: 'Wrong', topStep1: 'Wrong' }
  await saveDraft(SHOP, { addressDetail: 'Draft', businessName: 'Ada Stores', ...objections })
  const guarantorList = [{ bvn: 'secret' }]
  // The node's data travels as JSON text inside the reply. The password and the guarantor's bvn
  // carry the same word, so one pattern can show that neither was kept.
  const nodeData = JSON.stringify({ addressDetail: null, filePassword: 'secret', guarantorList })
  server.use(post(QUERY, () => ok({ title: 'Shop', nodeData, nodeConfig: { jump: true } })))
  const shop = await openShop({}, 'Shop')
  expect(shop.field().value).toBe('')
  expect(shop.getByText('Skip')).toBeTruthy()
  expect(peekDraft(SHOP)).toMatchObject({ businessName: 'Ada Stores' })
  expect(JSON.stringify(peekDraft(SHOP))).not.toMatch(/secret|Wrong/)
})

// The old draft must vanish both from what peekDraft returns and from the stored text, while the
// opened node gets a draft of its own.
test('a node of another application takes the drafts of the earlier one away', async () => {
  await saveDraft({ applyId: 'BL1', nodeId: 'cac' }, { businessName: 'Ada Stores' })
  await openShop()
  await expect.poll(() => peekDraft({ applyId: 'BL1', nodeId: 'cac' })).toBeNull()
  await expect.poll(() => readText('business_loan_page_cache')).not.toContain('Ada Stores')
  expect(peekDraft(SHOP)).toMatchObject({ addressDetail: SHOP_ADDRESS })
})

// Waits for the notice instead of the title, as the load fails. The draft fills the field until
// the retry succeeds; then the saved address replaces it.
test('a failed load leaves the page usable with its draft, and can be repeated', async () => {
  await saveDraft(SHOP, { addressDetail: 'Draft' })
  network.mode = 'offline'
  const shop = await openShop({}, 'What you entered before could not be loaded.')
  expect(shop.field().value).toBe('Draft')
  network.mode = 'normal'
  await shop.tap('Retry')
  await expect.poll(() => shop.field().value).toMatch(/^Shop 22/)
})

test('a node that may be skipped offers it, and goes on', async () => {
  await (await openShop({ refusal: fail('50100055') })).tap('Next')
  await screen.findByText('If you have any problem with uploading, you can skip this step')
  fireEvent.click(screen.getByText('Skip'))
  await expect.poll(opened).toEqual([pathOf('cac')])
  // The last confirm is the skip; the one before it was refused. It is sent as final but with
  // empty parameters, so nothing entered goes along.
  expect(requests(CONFIRM).at(-1)).toEqual({ ...SHOP, isSkip: true, isFinalSubmit: true, nodeConfirmParam: {} })
})

test('a failed application is told by its dialog, and does not count as saved', async () => {
  await (await openShop({ refusal: fail('50100054', 'We cannot offer you a loan at the moment.') })).tap('Save')
  await screen.findByText('We cannot offer you a loan at the moment.')
  // Neither the refusal nor a 'Saved' message may appear as a toast beside the dialog.
  expect(host.toasts).toEqual([])
})

// The offline row accepts any text, since only the number of toasts matters there. Save is
// accepted by the back-end, yet the node must not count as done and no page may open.
test.each([
  ['Next', 'normal', /outside the areas/, fail('50100040', 'This address is outside the areas that we serve.')],
  ['Next', 'offline', /./, undefined],
  ['Save', 'normal', /Saved/, undefined],
] as const)('%s, %s: one toast, %s, and the page stays', async (button, mode, toast, refusal) => {
  const shop = await openShop({ refusal })
  network.mode = mode
  await shop.tap(button)
  await expect.poll(() => host.toasts).toEqual([expect.stringMatching(toast)])
  expect(opened()).toEqual([])
  expect(nodeOf('microMerchantInfo').isDone).toBeFalsy()
})

// The number is how many hand-ins are expected: a failed confirm must stop the way before the
// hand-in, while a failed hand-in has been sent once.
test.each([
  [CONFIRM, 0],
  [SUBMIT, 1],
] as const)('a skip of the last node that fails at %s leads nowhere', async (path, submits) => {
  server.use(post(path, () => fail('50100001', 'Not now')))
  const { container } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  await (await pageIn(container, 'CAC Verification')).tap('Skip')
  await expect.poll(() => host.toasts).toEqual(['Not now'])
  expect(requests(SUBMIT)).toHaveLength(submits)
  expect(screensShown()).not.toMatch(RESULT)
})

// The detail reply claims that a result exists. As the back-end answered the hand-in with a
// refusal, that result must not be shown, and the second press must give its own toast.
test('a refused hand-in is told each time, though there is a result, perhaps an old one', async () => {
  server.use(
    post(SUBMIT, () => fail('50100001', 'Not now')),
    post(DETAIL, () => ok({ checkStatus: 2, riskResultReceived: true })),
  )
  const { container } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  const page = await pageIn(container, 'CAC Verification')
  await page.tap('Next')
  await expect.poll(() => host.toasts).toEqual(['Not now'])
  await page.tap('Next')
  await expect.poll(() => host.toasts).toEqual(['Not now', 'Not now'])
  expect(screensShown()).not.toMatch(RESULT)
})

// The path stands in nodeConfirmResponse next to data, one of the four places that
// extractNextNodePath searches. Were it missed, the decision would be SUBMIT_ROUTE and a hand-in
// would go out.
test('the next step may stand beside the data of a confirm', async () => {
  server.use(post(CONFIRM, () => ({ ...ok(), nodeConfirmResponse: { nextNodePath: pathOf('cac').path } })))
  await (await openShop()).tap('Next')
  await expect.poll(opened).toEqual([pathOf('cac')])
  expect(requests(SUBMIT)).toEqual([])
})

test.each([
  ['under review', () => handIn(APPLY_ID)],
  ['approved already', () => decide(APPLY_ID, 'approved')],
])('a hand-in that got no reply, and is %s, shows its result', async (_, takeIn) => {
  // The back-end takes the application in and then breaks the connection. To the page this looks
  // like a lost request, so only asking the back-end can tell that it arrived.
  const takeInSilence = async () => {
    awaitDecision(APPLY_ID)
    await delay(100)
    takeIn()
    return HttpResponse.error()
  }
  server.use(http.post(`*${SUBMIT}`, takeInSilence))
  const { container } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  await (await pageIn(container, 'CAC Verification')).tap('Next')
  await expect.poll(screensShown).toMatch(RESULT)
  expect(host.toasts).toEqual([])
})

// The earlier decision remains on record. Neither a lost nor a refused hand-in may pass it off as
// the outcome of the new one.
test.each([
  ['lost', http.post(`*${SUBMIT}`, () => HttpResponse.error())],
  ['refused', post(SUBMIT, () => fail('50100001', 'Not now'))],
])('a returned application whose new hand-in is %s says so, and shows no old result', async (_, reply) => {
  decide(APPLY_ID, 'returned')
  server.use(reply)
  const { container } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  await (await pageIn(container, 'CAC Verification')).tap('Next')
  await expect.poll(() => host.toasts).toHaveLength(1)
  expect(screensShown()).not.toMatch(RESULT)
})

test.each([
  ['a first application', undefined],
  ['one that the landings do not know', get(PROGRESS, () => ok({}))],
])('after an outage during the hand-in of %s, the next press shows the result', async (_, progress) => {
  if (progress) server.use(progress)
  // The hand-in arrives, but the network goes down before the page can ask about it, so the first
  // press can only report a failure. The handler serves one request; the second press runs with
  // the network restored.
  const takeInAndFail = () => {
    applicationOf(APPLY_ID).isSubmitted = true
    handIn(APPLY_ID)
    awaitDecision(APPLY_ID)
    network.mode = 'offline'
    return HttpResponse.error()
  }
  server.use(http.post(`*${SUBMIT}`, takeInAndFail, { once: true }))
  const { container } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  const page = await pageIn(container, 'CAC Verification')
  await page.tap('Next')
  await expect.poll(() => host.toasts).toHaveLength(1)
  network.mode = 'normal'
  await page.tap('Next')
  await expect.poll(screensShown).toMatch(RESULT)
  // Still the one toast of the first press: the second leads to the result without a message.
  expect(host.toasts).toHaveLength(1)
})

test('an application whose hand-in was lost opens its step again, which hands it in, once, and its drafts go', async () => {
  // With a single node, this step is both the first one opened and the one that hands in.
  applications.nodeIds = ['cac']
  server.use(http.post(`*${SUBMIT}`, () => HttpResponse.error(), { once: true }))
  const { container, unmount } = await openPage('BusinessLoanNodeCAC', nodeParams('cac'))
  const page = await pageIn(container, 'CAC Verification')
  page.type(SHOP_ADDRESS)
  await page.tap('Next')
  await expect.poll(() => host.toasts).toHaveLength(1)
  expect(screensShown()).not.toMatch(RESULT)
  unmount()

  await start()
  const again = await enterNode(1, 'CAC Verification')
  expect(again.field().value).toBe(SHOP_ADDRESS)
  await again.tap('Next')
  await expect.poll(screensShown).toMatch(RESULT)
  expect(await readText('business_loan_page_cache')).not.toContain(SHOP_ADDRESS)
  expect(merchant.status).toBe(BusinessLoanApplyStatus.CREDIT_REVIEW)
  await start()
  // Another start shows the result a second time, and the count below proves that it sends no
  // further hand-in.
  await expect.poll(() => screensShown().match(/"BusinessLoanResult"/g)).toHaveLength(2)
  expect(requests(SUBMIT)).toHaveLength(1)
})

// An empty text falls back to 'Submit Failed'; a text from the back-end is shown as it is.
test.each([
  ['50100001', '', 'Submit Failed'],
  ['50100062', 'Already approved', 'Already approved'],
])('a confirm refused with %s "%s", of which the request layer says nothing, is told', async (code, text, toast) => {
  server.use(post(CONFIRM, () => fail(code, text)))
  await (await openShop()).tap('Next')
  await expect.poll(() => host.toasts).toEqual([toast])
})

test('a refused start opens nothing', async () => {
  applications.startRefusal = fail('50100054', 'Your business does not meet our requirements at the moment.')
  await start()
  await screen.findByText('Application failed')
  // The dialog is the only sign of the refusal: no page opened, no device report sent, no toast.
  expect([opened(), requests(CONFIRM), host.toasts]).toEqual([[], [], []])
})

test.each([
  ['50100054', 'We cannot offer you a loan at the moment.'],
  ['CFRONT_000002', undefined],
])('a device report that is refused with %s ends the way', async (code, dialog) => {
  nodeOf('deviceInfo').refusal = fail(code, 'We cannot offer you a loan at the moment.')
  await start()
  await expect.poll(() => requests(CONFIRM).length).toBeGreaterThan(0)
  // One refusal is told by a dialog, the other makes the host show a page. Neither may go on to
  // the first user node.
  if (dialog) await screen.findByText(dialog)
  else await expect.poll(() => host.showing).toBeTruthy()
  expect([opened(), host.toasts]).toEqual([[], []])
})

test('a start without a next path goes to the result', async () => {
  applications.nodeIds = []
  await start()
  await expect.poll(screensShown).toMatch(RESULT)
  expect(opened()).toEqual([])
})

// The device data is only an extra here: with the permission rejected and the reply unusable, the
// first user node must open all the same.
test('a refused permission and a missing device record do not stop the start', async () => {
  host.commands['check/permission'] = () => Promise.reject(new Error('denied'))
  host.commands['businessLoan/getDeviceInfo'] = () => 'not a record'
  await start()
  await screen.findByText('Please try later')
  await expect.poll(opened).toEqual([pathOf('personInfo')])
})

test('an old app is sent to the store', async () => {
  await openPage('BusinessLoanResultDetail', {}, { example: 'oldApp' })
  await screen.findByText(/Please update from Google Play/)
  fireEvent.click(screen.getByRole('button', { name: 'Upgrade' }))
  // The market: scheme is how Android links to its app store.
  await expect.poll(() => host.pages[0]?.path).toMatch(/^market:/)
})
