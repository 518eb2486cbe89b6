/*
 * Sends requests through the request layer to a mock server, with a simulated host that signs them
 * and takes toasts and navigation. `replyWith` sets the replies and records what arrives in
 * `sent`, `signWith` sets the headers the host returns, and `pay` or `refusal` makes the call. The
 * tests compare three sides: what went over the network, what the caller gets, and what the host
 * was told to do. The clock is shared by all tests and moves on with each `pay`, because the layer
 * treats requests close together as belonging together.
 */
import serviceInstance, {
  asReceived,
  failureOf,
  isVerdict,
  listIn,
  numbersIn,
  type RequestConfig,
  TRY_AGAIN,
  toastFailure,
} from 'app/request'
import { byItself } from 'app/utils/interaction/byItself'
import { Toast } from 'design-kit'
import { delay, HttpResponse, http } from 'msw'
import { NativeModules } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { get } from '../../simulator/backend/reply'
import { host, later, openPage, server } from '../../simulator/testing'

const { facts } = host
const success = { respCode: '00000000', respMsg: 'Success', data: { fee: 5 } }
/**
 * Written out instead of imported, so that a change of the wording fails the test of the time-out.
 */
const TIMEOUT_MESSAGE = 'The request is being processed. Please wait for a while and try it again.'
/**
 * Emptied before each test. Requests that were stopped before the network never show up here.
 */
let sent: { url: string; headers: Headers; text: string }[]

/** Replies in turn; the last one stays. */
const replyWith = (...replies: unknown[]) =>
  server.use(
    http.all('*/api/*', async ({ request }) => {
      // Recorded before the reply is chosen, with the body as text, so that tests can compare it
      // to the signed text character by character.
      sent.push({ url: request.url, headers: request.headers, text: await request.text() })
      // With replies A and B, the first request gets A, and the second and later ones get B.
      const reply = replies.length > 1 ? replies.shift() : replies[0]
      // A string is sent as the raw body, which allows replies that are no JSON; anything else is
      // sent as JSON.
      return typeof reply === 'string' ? new HttpResponse(reply) : HttpResponse.json(reply as object)
    }),
  )

/** The host signs with this set, whatever the text is. */
const signWith = (set: object) =>
  vi
    .spyOn(NativeModules.ZOZIRuzara, facts.platform === 'ios' ? 'getHttpRequestHeaderInfo' : 'getHttpHeaderInfo')
    .mockImplementation(async () => JSON.stringify({ QB_TOKEN: 'token', ...set }))

/**
 * Taken before the spy is set. Inside the mock, `performance.now()` would call the mock itself
 * without end.
 */
const now = performance.now.bind(performance)
/**
 * Milliseconds added to the real clock. It is never set back, so time does not run backwards from
 * one test to the next.
 */
let passed = 0

/** A press, a second after the one before: what is asked at once would follow from that. */
function pay(config: Partial<RequestConfig> = {}) {
  passed += 1000
  return serviceInstance({ url: '/api/pay', ...config })
}

/** What the caller catches. */
const refusal = (config?: Partial<RequestConfig>) =>
  pay(config).then(
    () => expect.fail('The request succeeded'),
    error => error,
  )

beforeEach(() => {
  // Reads `passed` at each call, so a test can move the clock on at any moment.
  vi.spyOn(performance, 'now').mockImplementation(() => now() + passed)
  sent = []
  // The default for tests that set no reply. A later `replyWith` goes in front of this handler and
  // wins.
  replyWith(success)
})
afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

// The name with an accent shows whether the text that was signed and the text that was sent are
// really the same. The caller's `qb_token` loses to the host's, while `accept-language`, which the
// host does not set, stays. The address comes out right without its leading slash, and `code`
// travels as a header.
test('a body is signed as it is sent, and the signed headers win over those of the caller', async () => {
  const sign = signWith({ QB_REQ_SIGN: '1', QB_REQ_SIGN_2: '2', QB_REQ_SIGN_V2: '', memberId: '42' })
  const data = { amount: 100, name: 'Adé' }
  const headers = { qb_token: 'own', 'accept-language': 'en' }
  await expect(pay({ url: 'api/pay', method: 'POST', data, headers, code: 'TASK' })).resolves.toEqual(success)

  expect(sent[0]?.url).toBe('https://test-api.kovalo.example/api/pay')
  expect(sent[0]?.text).toBe(JSON.stringify(data))
  expect(sign).toHaveBeenCalledWith(sent[0]?.text)
  expect(headersSent()).toMatchObject({
    'accept-language': 'en',
    'content-type': 'application/json',
    countrycode: 'NG',
    'game-product-activity-code': 'TASK',
    memberid: '42',
    qb_req_sign: '1',
    qb_req_sign_2: '2',
    qb_token: 'token',
  })
})

/**
 * The headers of the first request of the test, whatever was sent after it. Names are put in lower
 * case, since header names do not depend on case.
 */
const headersSent = () =>
  Object.fromEntries([...(sent[0]?.headers ?? [])].map(([name, value]) => [name.toLowerCase(), value]))

// Without a body, the second signature header repeats the first: the host gives 1 and 2, and 1 and
// 1 are sent. A signature of the second generation is sent alone. The parameter `isClearMemberId`
// keeps the member's id out.
test.each<[string, object, Partial<RequestConfig>, object]>([
  [
    'first generation without a body',
    { QB_REQ_SIGN: '1', QB_REQ_SIGN_2: '2' },
    {},
    { qb_req_sign: '1', qb_req_sign_2: '1' },
  ],
  ['second generation', { QB_REQ_SIGN: '1', QB_REQ_SIGN_2: '2', QB_REQ_SIGN_V2: '3' }, {}, { qb_req_sign_v2: '3' }],
  ['no member', { memberId: '42' }, { params: { isClearMemberId: true } }, {}],
])('signature headers: %s', async (_, set, config, expected) => {
  signWith(set)
  await pay(config)
  // Keeps the signature and member headers alone, so that `toEqual` also fails for one that should
  // not be there.
  const fields = Object.entries(headersSent()).filter(([name]) => /^(qb_req|memberid)/.test(name))
  expect(Object.fromEntries(fields)).toEqual(expected)
})

// The host returns the black box as a header, in base64. Its fields go in front of those of the
// body, after the body was signed without them, and the header itself is not sent on. The second
// body does not ask for it and stays as it is.
test('the black box is added to a body that asks for it, after signing', async () => {
  const sign = signWith({ QB_BODY_WITH_BLACK_BOX: btoa('{"blackBox":"box"}') })
  await pay({ method: 'post', data: { isBlackBox: true, amount: 1 } })
  await pay({ method: 'post', data: { amount: 1 } })
  expect(sent.map(({ text }) => text)).toEqual(['{"blackBox":"box","isBlackBox":true,"amount":1}', '{"amount":1}'])
  expect(sign).toHaveBeenCalledWith('{"isBlackBox":true,"amount":1}')
  expect(headersSent()).not.toHaveProperty('qb_body_with_black_box')
})

test('on iOS the list of countries is signed without the member', async () => {
  // Has to come before `signWith`, which picks the host method to replace by the platform.
  facts.platform = 'ios'
  const sign = signWith({})
  // The host may return the headers themselves in place of a promise.
  sign.mockReturnValueOnce('{"QB_TOKEN":"token"}')
  const url = '/api/c-bff-product/basic-data/queryAllByCountryV2'
  await pay({ url })
  await pay({ url, method: 'post', data: { a: 1 } })
  // The request without a body passes a marker in place of the text to sign. A body sent to the
  // same address is signed as usual.
  expect(sign.mock.calls).toEqual([['isIOSRemoveMemberId'], ['{"a":1}']])
})

test('without a signed-in user nothing is sent, unless the request needs none', async () => {
  signWith({ QB_TOKEN: '' })
  // The error has no `respMsg`, so there is no message for a screen to show; the sign-in page that
  // opens is the answer.
  expect(failureOf(await refusal({ useLoading: true }))).not.toHaveProperty('respMsg')
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
  expect(sent).toHaveLength(0)
  await expect(pay({ noToken: true })).resolves.toEqual(success)
})

const validationCheckResp = { bvn: true }
/**
 * What the host gets for one such reply: the address of the request and the check as JSON text.
 */
const toRegulator = [['/api/pay', JSON.stringify(validationCheckResp)]]

// Whatever is shown, the caller catches the reply unchanged, even a plain text. The first row is
// the normal case, with the server's message as a toast. `hideErrorToast` or an empty message
// keeps it silent, and so do the codes in the four rows after that, although they come with words.
test.each<[reply: unknown, toasts: string[], config?: Partial<RequestConfig>]>([
  [{ respCode: '9', respMsg: 'Not enough money' }, ['Not enough money']],
  [{ respCode: '9', respMsg: 'Not enough money' }, [], { hideErrorToast: true }],
  [{ respCode: '9', respMsg: '' }, []],
  [{ respCode: '50100055', respMsg: 'Skip' }, []],
  [{ respCode: 1003, respMsg: 'Failed' }, []],
  [{ respCode: '50100062', respMsg: 'Approved' }, []],
  [{ respCode: 'VB000130', respMsg: 'Frozen' }, []],
  ['Bad gateway', []],
])('the refusal %j reaches the caller, with the toasts %j', async (reply, toasts, config) => {
  replyWith(reply)
  expect(await refusal(config)).toEqual(reply)
  expect(host.toasts).toEqual(toasts)
})

// `toastFailure` is called twice for the same failure, and there must be one toast at most. In the
// first row the request layer has shown it already, so neither call adds one. In the next two the
// first call shows it. Without words the general text takes their place, and a failure left to the
// host gets none.
test.each<[what: string, reply: unknown, toasts: string[], config?: Partial<RequestConfig>]>([
  ['told by the request layer', { respCode: '9', respMsg: 'Sold out' }, ['Sold out']],
  ['left to the screen', { respCode: '9', respMsg: 'Sold out' }, ['Sold out'], { hideErrorToast: true }],
  ['of a code that screens answer', { respCode: '50100060', respMsg: 'Not eligible' }, ['Not eligible']],
  ['without words', { respCode: '9' }, [TRY_AGAIN]],
  ['left to the host', { respCode: 'CFRONT_000002', respMsg: 'Signed out' }, []],
])('a failure is told once: %s', async (_, reply, toasts, config) => {
  replyWith(reply)
  const failure = await refusal(config)
  toastFailure(failure)
  toastFailure(failure)
  expect(host.toasts).toEqual(toasts)
})

// An empty body is no success. The caller gets a record, so reading a field of the failure does
// not throw.
test('an empty reply is refused as an empty record', async () => {
  replyWith('')
  expect(await refusal()).toEqual({})
})

test('the regulator asks after a success and after a refusal', async () => {
  // The check stands inside `data` in the success and beside the code in the refusal; it has to be
  // found in either place.
  replyWith({ ...success, data: { validationCheckResp } }, { respCode: 'CFRONT_000019', validationCheckResp })
  await pay()
  await refusal()
  expect(host.calls('navigateToCBNDialog')).toEqual([...toRegulator, ...toRegulator])
})

test('a session that has ended leads to sign-in; on iOS the host is asked first', async () => {
  const reply = { respCode: 'CFRONT_000002', respMsg: 'Signed out' }
  replyWith(reply)
  // `hideErrorToast` silences the message but does not keep the sign-in page from opening.
  expect(await refusal({ hideErrorToast: true })).toEqual(reply)
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)

  facts.platform = 'ios'
  // Code 1 from the host leaves the ended session to the app, which then opens the sign-in itself,
  // as the count of 2 shows.
  const answer = vi.spyOn(NativeModules.ZOZIRuzara, 'bridgeToNative').mockResolvedValue('{"code":1}')
  expect(await refusal()).toEqual(reply)
  expect(answer).toHaveBeenCalledWith(
    expect.objectContaining({ id: 'globalRespCode', args: { respCode: 'CFRONT_000002', respMsg: 'Signed out' } }),
  )
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(2)

  // With code 0 the host has taken over, and the request stays open: the caller gets neither a
  // result nor an error.
  answer.mockResolvedValue('{"code":0}')
  const settled = vi.fn()
  pay().then(settled, settled)
  await vi.waitFor(() => expect(answer).toHaveBeenCalledTimes(2))
  // Leaves time for a wrong settlement to arrive. Checked at once, the next line would pass even
  // if the request settled a moment later.
  await delay(20)
  expect(settled).not.toHaveBeenCalled()
  expect(host.toasts).toEqual([])
})

test.each([
  ['android', 'CFRONT_000002'],
  ['ios', 'CFRONT_000002'],
  ['android', 'nobody signed in'],
] as const)('%s, %s: the reload after leaving the sign-in does not lead there again', async (platform, respCode) => {
  // Kept so that the same user can sign in again further down. Without a user, the sign-in is
  // reached before any reply counts.
  const { user } = facts
  if (respCode === 'nobody signed in') facts.user = undefined
  replyWith({ respCode })
  const load = () => refusal({ alwaysSettles: true })
  await openPage('NotFoundPage', {}, { platform })
  await load()
  await host.leave()
  // Runs the load as one that no press has started. Having just left the sign-in, the member must
  // not be sent back by a page that reloads itself.
  await byItself(load)
  expect(host.showing).toBeFalsy()
  // A press does, also soon after what the member has not seen.
  await delay(100)
  // The same load without `byItself` counts as a press and may open the sign-in again.
  await load()
  await host.leave()

  // Who did sign in gets fresh data.
  facts.user = user
  replyWith(success)
  await expect(pay()).resolves.toEqual(success)

  // The next tap leads there as ever.
  replyWith({ respCode: 'CFRONT_000002' })
  // The success in between must not leave the sign-in blocked for a session that ends later.
  await load()
  expect(host.showing).toBeTruthy()
})

test('what follows from an ended session opens no second sign-in over the first', async () => {
  replyWith({ respCode: 'CFRONT_000002' })
  await refusal()
  // The host's page may take a second to open.
  passed += 900
  // Calls the service directly, because `pay` would move the clock on by another second. The
  // request still fails for its caller; just the second sign-in page is left out.
  await expect(serviceInstance({ url: '/api/next' })).rejects.toBeTruthy()
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

// The slow request starts under the old session and is answered after a new token has already
// worked. Its code speaks of the old session, so it must not open the sign-in a second time. `pay`
// has moved the clock on since the first one, so closeness in time is not what holds it back.
test('a late answer from before a sign-in does not lead there again', async () => {
  const { answer, reply } = later({ respCode: 'CFRONT_000002', respMsg: '' })
  server.use(get('/api/slow', reply))
  const slow = refusal({ url: '/api/slow' })
  await vi.waitFor(() => expect(reply).toHaveBeenCalled())
  replyWith({ respCode: 'CFRONT_000002' })
  await refusal()
  signWith({ QB_TOKEN: 'new' })
  replyWith(success)
  await pay()
  answer()
  await slow
  expect(host.calls('navigateToLoginOrRegisterPage')).toHaveLength(1)
})

// A verdict needs a code by which the back-end has decided, as text or as a number. A busy
// service, an ended session, a missing code and a page that is no reply at all leave the outcome
// open.
test.each<[is: boolean, what: string, reply: unknown]>([
  [true, 'a refusal', { respCode: 'VB000129' }],
  [true, 'a code that came as a number', { respCode: 1003 }],
  [false, 'a busy service', { respCode: 'FX000008', respMsg: 'Too slow' }],
  [false, 'an ended session', { respCode: 'CFRONT_000002' }],
  [false, 'a reply without a code', {}],
  [false, 'a page of the network', '<html>Sign in to this hotspot</html>'],
])('that the back-end has decided is %s for %s', async (is, _, reply) => {
  replyWith(reply)
  expect(isVerdict(await refusal())).toBe(is)
})

test('a time-out gets a message of its own, other failures get none', async () => {
  const sign = vi.spyOn(NativeModules.ZOZIRuzara, 'getHttpHeaderInfo')
  // The failure comes from the signing step, before anything is sent. The text with the number of
  // milliseconds is recognized as a time-out and gets `respMsg`; the bare word "Timeout" is not.
  sign.mockRejectedValueOnce(new Error('timeout of 60000ms exceeded'))
  expect(await refusal()).toMatchObject({ message: 'timeout of 60000ms exceeded', respMsg: TIMEOUT_MESSAGE })
  sign.mockRejectedValueOnce(new Error('Timeout'))
  expect(await refusal()).not.toHaveProperty('respMsg')
  // Headers that cannot be parsed reach the caller as the parser's own error.
  sign.mockReturnValueOnce('no JSON')
  expect(await refusal()).toBeInstanceOf(SyntaxError)
  expect(host.toasts).toEqual([])
})

test('the loading toast ends with its own request, and with no other', async () => {
  const hide = vi.fn()
  // Every loading toast shares this one `hide`, so the count tells how many were ended in the
  // whole test.
  vi.spyOn(Toast, 'loading').mockReturnValue({ show: vi.fn(), hide })
  await pay({ useLoading: true })
  expect(hide).toHaveBeenCalledTimes(1)
  await pay()
  // Still 1: a request that shows no loading toast must not hide that of another.
  expect(hide).toHaveBeenCalledTimes(1)

  server.use(http.get('*/api/pay', () => new HttpResponse(null, { status: 500 })))
  await refusal({ useLoading: true })
  // Valid base64 whose content is not JSON, so the request fails between signing and sending. Its
  // toast has to end there too: 1 for the success, 1 for the status 500 and 1 for this make 3.
  signWith({ QB_BODY_WITH_BLACK_BOX: btoa('broken') })
  await refusal({ useLoading: true, method: 'post', data: { isBlackBox: true } })
  expect(hide).toHaveBeenCalledTimes(3)
})

// The cache saves the request, not its consequences: one request, yet two toasts. With another
// token the same call goes to the server again, which makes 2.
test('a cached reply is acted on each time, and never reaches another user', async () => {
  signWith({})
  replyWith({ respCode: '9', respMsg: 'Sold out' })
  await refusal({ cache: true })
  await refusal({ cache: true })
  expect(host.toasts).toEqual(['Sold out', 'Sold out'])
  expect(sent).toHaveLength(1)
  signWith({ QB_TOKEN: 'another' })
  await refusal({ cache: true })
  expect(sent).toHaveLength(2)
})

// Only null goes: 0 and false stay, and a null entry in a list keeps its place so that the others
// do not move. `toStrictEqual` is needed because `toEqual` takes a field that is undefined for a
// missing one. Data that is null as a whole becomes undefined.
test('a null field is a missing field, unless the request keeps its nulls', async () => {
  const data = { name: null, fee: 0, rows: [{ icon: null, isNew: false }, null] }
  replyWith({ ...success, data }, { ...success, data }, { ...success, data: null })
  expect((await pay()).data).toStrictEqual({ fee: 0, rows: [{ isNew: false }, null] })
  expect((await pay({ keepsNulls: true })).data).toStrictEqual(data)
  expect((await pay()).data).toBeUndefined()
})

// The reply is copied twice, once without its nulls and once with numbers. `asReceived` leads from
// the last copy to the first record, not to the copy between. "1500.50" becomes 1500.5 and "2"
// becomes 2, while "01" and the text of 17 digits stay texts, as a number would change them.
test('a record is handed on as it came, however it was read', async () => {
  const data = { fee: '1500.50', note: null, rows: [{ id: '01', level: '2', account: '12345678901234567', tag: null }] }
  replyWith({ ...success, data })
  const reply = numbersIn(() => true)(await pay())
  const read = reply.data as typeof data
  expect(read).toStrictEqual({ fee: 1500.5, rows: [{ id: '01', level: 2, account: '12345678901234567' }] })
  expect(asReceived(read)).toStrictEqual(data)
  // A row has an entry of its own, so it can be handed on without the reply it came in.
  expect(asReceived(read.rows[0] ?? {})).toStrictEqual(data.rows[0])
})

// The order of choice is the data itself, the field named "list", then the only list there is.
// With two lists and no such name the result is undefined rather than a guess; `total` does not
// count, being no list.
test.each<[string, object | undefined, number[] | undefined]>([
  ['the data itself', [1], [1]],
  ['the named field, also beside another list', { others: [2], list: [1] }, [1]],
  ['the only list under another name', { records: [1], total: 1 }, [1]],
  ['none among several', { others: [2], records: [1] }, undefined],
  ['none without data', undefined, undefined],
])('the list of a reply: %s', (_, data, list) => expect(listIn(data, 'list')).toEqual(list))
