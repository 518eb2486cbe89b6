/*
 * Runs the bridge's functions against a mocked host and checks what they send to it and how they
 * read what comes back. The `host` object is installed as the native module before each test. A
 * test sets its replies, calls the bridge, then reads the recorded calls or invokes a callback
 * that the host was given. Notices take another path: the tests emit them on `DeviceEventEmitter`,
 * as the host would. `Platform.OS` selects the platform's branch and goes back to its former value
 * after each test, so that no test depends on the one before.
 */
import { act, renderHook } from '@testing-library/react'
import { ThemeProvider } from 'design-kit'
import { useIsCovered } from 'design-kit/overlay/cover'
import { frontId } from 'design-kit/overlay/portal'
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openNewCashier, pageToCashier } from './cashier'
import BridgeClient from './client'
import { getBridgeParams, sendNotifyByKey, setInterestDisabled, share } from './commands'
import environments, { currentWebHost, getENVData, KovaloCard_WebHost } from './environment'
import RNBridge, { getMemberId, type Navigation, onPayResult, receiveNotify } from './index'
import { pageToAppPage, pageToWebView, rnPrefix } from './links'
import { pickContactNumber } from './phone'
import { useOnPageResume } from './spare'

/**
 * All tests share this object, so recorded calls and replies last until `beforeEach` resets them.
 * A bridge function that calls a host method not listed here finds `undefined` in its place.
 */
const host = {
  bridgeToNative: vi.fn(),
  getVersion: vi.fn(),
  getHttpHeaderInfo: vi.fn(),
  getUserInfo: vi.fn(),
  getAppEnv: vi.fn(() => 1),
  jump2NextRouter: vi.fn(),
  navigateToPage: vi.fn(),
  navigateToPageForResult: vi.fn(),
  selectBank: vi.fn(),
  exit: vi.fn(),
}

beforeEach(() => {
  vi.resetAllMocks()
  // Environment 1 is `test` in the table of environments, and the web page tests below build their
  // expected addresses from it.
  host.getAppEnv.mockReturnValue(1)
  // A plain success suits the tests that look only at what was sent; those about answers replace
  // it.
  host.bridgeToNative.mockResolvedValue('{"code":0}')
  NativeModules.ZOZIRuzara = host
  // React Native's `NativeEventEmitter` expects these two methods of a native module.
  NativeModules.QBNoticeToRNManager = { addListener: vi.fn(), removeListeners: vi.fn() }
})
afterEach(() => {
  // With "web", a test that sets no platform takes the Android branches, as the first half of the
  // older checkout's test shows.
  Platform.OS = 'web'
})
const onIOS = () => {
  Platform.OS = 'ios'
}

/**
 * Only the given members exist. If the tested code starts to call another one, the test fails with
 * a TypeError until that member is added.
 */
const fakeNavigation = (members: object) => members as unknown as Navigation
/**
 * Turns either ending into a value, so that one table can hold successes and failures. An Error is
 * reduced to its message; a rejected host reply stays a record and is compared whole.
 */
const outcome = (promise: Promise<unknown>) =>
  promise.then(
    value => ['resolved', value],
    error => ['rejected', error instanceof Error ? error.message : error],
  )

// A reply may be a record or its JSON text. A text in `entry` is parsed only if it holds an object
// or a list: "[2]" becomes [2], while "0803" keeps its leading zero and "true" stays a text.
// Success needs the number 0, so the code "0" rejects, with the whole reply.
test.each<[answer: unknown, expected: unknown[]]>([
  ['{"code":0,"entry":[2]}', ['resolved', { code: 0, entry: [2] }]],
  [{ code: 0 }, ['resolved', { code: 0 }]],
  [{ code: 0, entry: '{"s3Url":"a.jpg"}' }, ['resolved', { code: 0, entry: { s3Url: 'a.jpg' } }]],
  [{ code: 0, entry: '[2]' }, ['resolved', { code: 0, entry: [2] }]],
  ...['0803', 'true', '{a', ''].map((entry): [object, unknown[]] => [
    { code: 0, entry },
    ['resolved', { code: 0, entry }],
  ]),
  ['{"code":-1,"msg":"cancel"}', ['rejected', { code: -1, msg: 'cancel' }]],
  ['{"code":"0"}', ['rejected', { code: '0' }]],
  ['null', ['rejected', 'The host gave no answer']],
  ['oops', ['rejected', expect.stringContaining('JSON')]],
])('the answer %j to a command', async (answer, expected) => {
  host.bridgeToNative.mockResolvedValue(answer)
  expect(await outcome(RNBridge.nativeBridge({ group: 'picker', id: 'date' }))).toEqual(expected)
  expect(await outcome(BridgeClient.uploadPhoto())).toEqual(expected)
})

test('the layer counts as covered while the host asks something over it, however that ends', async () => {
  const { result } = renderHook(useIsCovered, { wrapper: ThemeProvider })
  const ask = (command: object) => ({ group: 'picker', id: 'date', ...command })
  // Each command puts its own `resolve` here, so the test decides when the host answers and can
  // look at the state in between.
  let answer = (_: unknown) => {}
  host.bridgeToNative.mockImplementation(() => new Promise(resolve => (answer = resolve)))
  const covered = []
  for (const command of [ask({}), ask({ group: 'storage', id: 'get' })]) {
    // The answer below is a cancellation, which rejects. Without the `catch`, the unhandled
    // rejection would fail the run.
    await act(async () => void RNBridge.nativeBridge(command).catch(() => {}))
    covered.push(result.current)
    await act(async () => answer('{"code":-1,"msg":"cancel"}'))
    covered.push(result.current)
  }
  // Two values for each command, before and after its answer: the picker covers the layer until it
  // is cancelled, while reading the storage never does.
  expect(covered).toEqual([true, false, false, false])

  await act(async () => RNBridge.navigateToPageForResult('pin', {}, 1, vi.fn()))
  expect(result.current).toBe(true)
  // The host gets two callbacks as its last arguments. The one before the last takes the page's
  // result, as the next test uses it; this last one, called with nothing, must end the cover too.
  await act(async () => host.navigateToPageForResult.mock.lastCall?.at(-1)())
  expect(result.current).toBe(false)
})

test('what a page or the bank list returns may be a record, its JSON text or nothing', async () => {
  const bank = { bankCode: '101' }
  const results = [bank, JSON.stringify(bank), '0803', null, 'null']
  const onResult = vi.fn()
  for (const result of results) {
    RNBridge.navigateToPageForResult('bank', {}, 1, onResult)
    host.navigateToPageForResult.mock.lastCall?.at(-2)(result)
    RNBridge.selectBank(onResult)
    host.selectBank.mock.lastCall?.[0](result)
  }
  // Every result goes through both functions, so each expected value stands twice. The text "null"
  // arrives as null, like a missing result, and "0803" remains a text.
  expect(onResult.mock.calls.flat()).toEqual([bank, bank, bank, bank, '0803', '0803', null, null, null, null])
})

test.each([
  ['ios', { phone: '0803' }],
  ['android', { result: '0803' }],
] as const)('the number of a contact, on %s', async (platform, contact) => {
  Platform.OS = platform
  const numbers = [contact, JSON.stringify(contact), null].map(result => {
    // The host must be called before this returns its promise, because the next line already takes
    // the callback from the last call.
    const number = pickContactNumber()
    host.navigateToPageForResult.mock.lastCall?.at(-2)(result)
    return number
  })
  expect(await Promise.all(numbers)).toEqual(['0803', '0803', undefined])
})

test('a method of the client sends its arguments, or what stands in for them', async () => {
  const location = { high: true }
  await Promise.all([BridgeClient.getLocation(location), BridgeClient.getLocation(), BridgeClient.getAppInfo()])
  expect(host.bridgeToNative.mock.calls).toEqual([
    [{ group: 'location', id: 'get', args: location }],
    [{ group: 'location', id: 'get', args: {} }],
    [{ group: 'appInfo', id: 'get', args: null }],
  ])
})

// The codes fit major × 10000 + minor × 100 + patch: 7.19.0 gives 70000 + 1900 + 0 = 71900. `toBe`
// compares with `Object.is`, so the NaN row matches.
test.each([
  ['7.19.0', 71900],
  ['7.32.0&73200', 73200],
  ['', 0],
  ['a.b.c', Number.NaN],
])('version %j is %d', async (version, code) => {
  host.getVersion.mockResolvedValue(version)
  expect(await RNBridge.getVersionToNumber()).toBe(code)
})

test('a version that the host cannot give is 0', async () => {
  host.getVersion.mockRejectedValue(new Error())
  expect(await RNBridge.getVersionToNumber()).toBe(0)
})

// Leading digits are enough, so "71900b" counts as 71900. Unlike `getVersionToNumber`, which falls
// back to 0, this one rejects when it finds no number.
test.each([
  ['{"QB_CLIENT_VER_CODE":71900}', ['resolved', 71900]],
  ['{"QB_CLIENT_VER_CODE":"71900b"}', ['resolved', 71900]],
  ['{"QB_CLIENT_VER_CODE":"beta"}', ['rejected', 'Invalid version code format: beta']],
  ['{}', ['rejected', 'QB_CLIENT_VER_CODE not found in headers']],
])('the client version in %s', async (headers, expected) => {
  host.getHttpHeaderInfo.mockReturnValue(headers)
  expect(await outcome(RNBridge.getVersionCode())).toEqual(expected)
})

// The rows lie on both sides of two limits. Below 5.16.0 the host's method is called without an
// argument, which `[[]]` stands for; from there it gets the bank, and from 5.17.0 a command
// replaces it.
test.each([
  ['5.15.99', [[]], []],
  ['5.16.0', [['bank']], []],
  ['5.16.99', [['bank']], []],
  ['5.17.0', [], [[{ group: 'credit', id: 'route' }]]],
])('a credit application moves on, on a host of version %s', async (version, jumps, commands) => {
  host.getVersion.mockResolvedValue(version)
  RNBridge.jump2NextRouter('bank')
  // The version is read asynchronously, so the call to the host comes after `jump2NextRouter` has
  // returned. The sum waits for either route; the lines below tell which was taken.
  await vi.waitFor(() => expect(host.jump2NextRouter.mock.calls.length + host.bridgeToNative.mock.calls.length).toBe(1))
  expect(host.jump2NextRouter.mock.calls).toEqual(jumps)
  expect(host.bridgeToNative.mock.calls).toEqual(commands)
})

test.each([
  ['goes back in the stack', true, true, 1, 0],
  ['closes the layer at the first screen', true, false, 0, 1],
  ['does nothing when its screen has already closed', false, false, 0, 0],
])('pop %s, once for two taps', (_, isOpen, canGoBack, back, closed) => {
  const goBack = vi.fn()
  // As in a real stack, the screen loses focus once `goBack` has run, which stops the second tap.
  // At the first screen `goBack` never runs and focus stays, so there `pop` needs another guard
  // against closing twice.
  const isFocused = () => isOpen && goBack.mock.calls.length === 0
  // `getId` is `frontId` itself, so the two ids always agree and the screen counts as part of the
  // layer in front.
  const navigation = fakeNavigation({ isFocused, canGoBack: () => canGoBack, goBack, getId: frontId })
  RNBridge.pop(navigation)
  RNBridge.pop(navigation)
  expect(goBack).toHaveBeenCalledTimes(back)
  expect(host.exit).toHaveBeenCalledTimes(closed)
})

test('a host without a way to its first page leaves the first screen of the stack', () => {
  const dispatch = vi.fn()
  const routes = ['Home', 'Amount', 'Result'].map(name => ({ name, key: name }))
  RNBridge.popToNativeRoot(fakeNavigation({ getState: () => ({ index: 2, routes }), dispatch }))
  // The first route goes back in with its own key, by which React Navigation keeps that screen
  // instead of mounting a new one.
  const reset = { type: 'RESET', payload: { index: 0, routes: [routes[0]] } }
  expect(dispatch.mock.calls).toEqual([[reset]])

  // Without a navigation state there is nothing to reset, so the count stays at the one dispatch
  // from above.
  RNBridge.popToNativeRoot(fakeNavigation({ getState: () => undefined, dispatch }))
  expect(dispatch).toHaveBeenCalledOnce()
})

test.each(['ios', 'android'] as const)('notices of the host arrive until they are released, on %s', platform => {
  Platform.OS = platform
  const [handler, onResult] = [vi.fn(), vi.fn()]
  const releases = [receiveNotify('NoticeNetworkStatusChanged', handler), onPayResult(onResult)]
  const result = { orderNo: 'A1', transType: 'ct' }
  const send = () => {
    DeviceEventEmitter.emit('NoticeNetworkStatusChanged', { connected: false })
    DeviceEventEmitter.emit(
      'NoticePayResultToRn',
      platform === 'ios' ? result : { rn_key_params: JSON.stringify(result) },
    )
  }
  // On Android this is a payload that cannot be parsed, and the listener must survive it. Whether
  // `onResult` hears of it is left open, hence the `mockClear`.
  DeviceEventEmitter.emit('NoticePayResultToRn', platform === 'ios' ? result : { rn_key_params: 'oops' })
  onResult.mockClear()

  send()
  for (const release of releases) release()
  // Sent again after the release: a listener that was still subscribed would add a second call to
  // the lists below.
  send()
  expect(handler.mock.calls).toEqual([[{ connected: false }]])
  expect(onResult.mock.calls).toEqual([[result]])
})

test('the fields of a notice may be in a JSON text; what else it holds stays', () => {
  const handler = vi.fn()
  const release = receiveNotify('NoticeRNCreditAuth', handler)
  const texts = ['{"success":false}', '[{"routeId":11}]', '12', 'oops']
  for (const rn_key_params of texts) DeviceEventEmitter.emit('NoticeRNCreditAuth', { rn_key_params })
  release()
  const [record, ...others] = texts.map(rn_key_params => ({ rn_key_params }))
  // Only a JSON object is spread into the notice, beside the original text. A list, a number or an
  // unreadable text leaves the notice as it came.
  expect(handler.mock.calls.flat()).toEqual([{ ...record, success: false }, ...others])
})

test('a screen reloads with its latest callback when the user returns from the host, until it closes', () => {
  onIOS()
  // `latest` returns a rejected promise, so the hook must also catch a failed reload; otherwise
  // the unhandled rejection would fail the run.
  const [first, latest] = [vi.fn(), vi.fn(() => Promise.reject(new Error()))]
  const { rerender, unmount } = renderHook(useOnPageResume, { initialProps: first })
  rerender(latest)
  DeviceEventEmitter.emit('refreshRNView')
  unmount()
  DeviceEventEmitter.emit('refreshRNView')
  expect(first).not.toHaveBeenCalled()
  expect(latest).toHaveBeenCalledOnce()
})

test.each([
  ['{"memberId":42}', '42'],
  ['{"memberID":"43"}', '43'],
  ['', ''],
  ['null', ''],
  ['oops', ''],
])('the member id in %j', (user, memberId) => {
  host.getUserInfo.mockReturnValue(user)
  expect(getMemberId()).toBe(memberId)
})

test('commands carry what the host reads', () => {
  expect(getBridgeParams('page', 'open')).toEqual({ group: 'page', id: 'open', args: {} })
  expect(sendNotifyByKey('refreshLoanHome').args).toEqual({ key: 'refreshLoanHome' })
  // `toEqual` ignores keys that are undefined, so the skipped parameters need no mention. The
  // number 123 must arrive as a text.
  expect(sendNotifyByKey('sendCoupon', 'CASH', undefined, undefined, undefined, undefined, 123).args).toEqual({
    key: 'sendCoupon',
    loanProduct: 'CASH',
    applyId: '123',
  })
  expect(share(56, { shareTitle: 'Gift', showCopyLink: true }).args).toEqual({
    businessType: 56,
    title: 'Gift',
    showCopyLink: true,
    showQrCode: false,
    showMore: false,
    ignoreContact: false,
  })
  expect(setInterestDisabled(1).args).toEqual({ param: 1 })
  onIOS()
  expect(setInterestDisabled(true).args).toEqual({ param: { interestSwitchStatus: true } })
})

test('each environment has its addresses; an unknown one is production', () => {
  const { dev, test, siteprod, prod, preprod } = environments
  // The environment changes between calls, so this also fails if `getENVData` keeps its first
  // answer. Number 5 is the unknown one.
  const records = [0, 1, 2, 3, 4, 5].map(env => {
    host.getAppEnv.mockReturnValue(env)
    return getENVData()
  })
  expect(records).toEqual([dev, test, siteprod, prod, preprod, prod])

  host.getAppEnv.mockReturnValue(3)
  expect(currentWebHost(KovaloCard_WebHost)).toBe(prod.h5BaseUrl)
})

const opened = () => host.navigateToPage.mock.lastCall

// A path gets the environment's host in front, and no path opens that host alone. A `url` among
// the parameters does not replace the address. With `extra_title` the page also gets `title` and
// shows its bar; the flag is a text, not a boolean.
test.each([
  ['/h5/policy', {}, { url: `${environments.test.h5BaseUrl}/h5/policy`, navigationBarHidden: 'true' }],
  [
    'https://a.example/b',
    { extra_title: 'Help', url: 'https%3A%2F%2Fc.example' },
    { url: 'https://a.example/b', extra_title: 'Help', title: 'Help', navigationBarHidden: 'false' },
  ],
  [undefined, {}, { url: environments.test.h5BaseUrl, navigationBarHidden: 'true' }],
])('the web page %s', (path, params, expected) => {
  pageToWebView(path, params)
  expect(opened()).toEqual(['/common/webview', expected])
})

const hidden = { navigationBarHidden: 'true' }
// For a webview link, the pairs behind the address become fields: `y=2=3` gives "2", and the empty
// `z` is dropped. A plain web address stays whole, and its own `url` pair does not override it.
// Other links pass unchanged, and a webview link without an address opens nothing.
test.each([
  [
    'arouter://common/webview?url=https://a.example/b?x=1&y=2=3&z=',
    ['/common/webview', { url: 'https://a.example/b', x: '1', y: '2', ...hidden }],
  ],
  ['https://a.example?url=c&x=1', ['/common/webview', { url: 'https://a.example?url=c&x=1', x: '1', ...hidden }]],
  ['kovalo://invest/tab_home', ['kovalo://invest/tab_home', {}]],
  ['coreImpl/rn_host?rn_module_name=Detail', ['coreImpl/rn_host?rn_module_name=Detail', {}]],
  ['arouter://common/webview?title=a', undefined],
  ['', undefined],
])('the link %s opens on Android', (link, expected) => {
  pageToAppPage(link, fakeNavigation({}))
  expect(opened()).toEqual(expected)
})

test('a link to a screen of the layer opens it with the other pairs, in the form of the phone alone', () => {
  const navigate = vi.fn()
  const link = `${rnPrefix()}CommonDetail&orderNo=7&transType=t4`
  expect(link).toMatch('arouter://coreImpl/rn_host?rn_module_name=CommonDetail&')
  pageToAppPage(link, { navigate })
  expect(navigate.mock.calls).toEqual([['CommonDetail', { orderNo: '7', transType: 't4' }]])
  expect(opened()).toBeUndefined()

  onIOS()
  pageToAppPage(link, { navigate })
  // The link was built in Android's form, so on iOS it is not taken for a screen of the layer and
  // goes to the host as it is.
  expect(opened()).toEqual([link, {}])
})

test('the checkout gets the order, and its failure goes unheard', async () => {
  // Both calls below drop their promise, so a rejection that the cashier did not catch would
  // surface here as unhandled.
  host.bridgeToNative.mockRejectedValue(new Error('refused'))
  openNewCashier(5000, 'A1', 'bf', 'calc')
  openNewCashier(5000, 'A1', 'bf', 'calc', [{ key: 'Fee', value: '₦5' }], { showCashierPreview: false })
  const args = {
    orderNo: 'A1',
    transType: 'bf',
    orderAmount: 5000,
    orderType: '999',
    payeeAccountType: '',
    displayOrderAmount: '',
    calculationExtInfo: 'calc',
    subTransType: '',
    stableAmountTitle: '',
    showCashierPreview: true,
    jsonExtras: '[]',
  }
  expect(host.bridgeToNative.mock.calls.map(([command]) => command.args)).toEqual([
    args,
    { ...args, showCashierPreview: false, jsonExtras: '[{"key":"Fee","value":"₦5"}]' },
  ])
})

test('the older checkout has names of its own on each platform', () => {
  const open = () => pageToCashier(5000, 'A1', 'x5', '85', 'calc', [], { subTransType: 'x5_02' })
  open()
  expect(opened()).toEqual([
    '/core/rn_preview',
    expect.objectContaining({ mOrderNo: 'A1', mSubTransType: 'x5_02', mShowCashierPreview: true, mJSONExtras: '[]' }),
  ])
  onIOS()
  open()
  // iOS uses other field names without the "m" prefix, and its sub-type field ends in "Code".
  // `objectContaining` leaves the remaining fields unchecked.
  expect(opened()).toEqual(['pay/preview', expect.objectContaining({ orderNo: 'A1', subTransTypeCode: 'x5_02' })])
})
