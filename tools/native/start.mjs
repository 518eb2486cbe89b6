// Starts a native bundle in Node.js, with a stand-in for the native side. Finds errors that would only occur on a
// phone, and measures how much code a start needs: a module of the bundle runs when it is first used.
import { newDisplay } from './display.mjs'
import { newContext } from './engine.mjs'
import { SIZE } from './layout.mjs'
import { illegible } from './legible.mjs'
import { canType, coveredByBars, coveredByKeyboard } from './reach.mjs'
import { unreadable } from './readers.mjs'

/** How long the first screen may take, in ms. */
const PATIENCE = 10_000
/** A screen is complete after so many checks without a change or a request. */
const QUIET_LOOKS = 8
/** For a screen that never stops moving, the checks end after so many. */
const MOST_LOOKS = 100
const LOOK_MS = 20
/** The height of the keyboard. */
const KEYBOARD = 290
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 }

const IDLE = { didTimeout: false, timeRemaining: () => 50 }

const nothing = () => {}
const constants = {
  reactNativeVersion: {},
  initialAppState: 'active',
  Version: 34,
  osVersion: '18.0',
}

/** A native module with every method, except those that are passed as undefined. Most do nothing. */
const nativeModule = (own = {}) =>
  new Proxy(
    { getConstants: () => constants, ...own },
    { get: (methods, name) => (name in methods ? methods[name] : nothing) },
  )

const links = nativeModule({
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async () => {},
  openSettings: async () => {},
})

/** Runs React's tasks one by one. */
const newScheduler = later =>
  nativeModule({
    unstable_now: () => performance.now(),
    unstable_shouldYield: () => false,
    unstable_scheduleCallback(_priority, work) {
      const task = { work }
      const run = () => {
        task.work = task.work?.(false)
        if (task.work) later(run)
      }
      later(run)
      return task
    },
    unstable_cancelCallback(task) {
      task.work = undefined
    },
  })

/** Reports the end of an animation with its last value. No frames show, so each takes only 1 ms. */
function newAnimations(later) {
  const running = new Map()
  return nativeModule({
    startAnimatingNode(id, _node, { frames = [], toValue, iterations }, done) {
      const end = () => done({ finished: true, value: toValue })
      const isEndless = iterations === -1
      if (!isEndless) running.set(id, later(end, frames.length))
    },
    stopAnimation: id => clearTimeout(running.get(id)),
    // Android would send all of them at once.
    queueAndExecuteBatchedOperations: undefined,
  })
}

/** Has a description of every view of the host. */
const newViews = () =>
  new Proxy(
    { ViewManagerNames: undefined, LazyViewManagersEnabled: false },
    { get: (known, name) => (name in known || /^[a-z]/.test(name) ? known[name] : { NativeProps: {}, Commands: {} }) },
  )

const newStorage = storage =>
  nativeModule({
    legacy_multiGet: async keys => keys.map(key => [key, storage.getItem(key)]),
    legacy_multiSet: async pairs => pairs.map(([key, text]) => storage.setItem(key, text)),
    legacy_multiRemove: async keys => keys.map(key => storage.removeItem(key)),
  })

/** Each platform has its own method for requests; on both the reply arrives as events. */
function newNetwork(answer, emit) {
  let lastId = 0
  async function send(id, { method, url, headers, data, responseType }) {
    const response = await answer(new Request(url, { method, headers, body: data?.string }))
    const text = await response.text()
    emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url])
    // `fetch` expects a blob. Ours has its text as its name, by which the file reader finds it.
    emit('didReceiveNetworkData', [id, responseType === 'blob' ? { blobId: text, offset: 0, size: text.length } : text])
    emit('didCompleteNetworkResponse', [id, response.type === 'error' ? 'No network' : '', false])
  }
  return nativeModule({
    sendRequest(...args) {
      const [method, url, id, headers, data, responseType] = args
      if (typeof method === 'string') return send(id, { method, url, headers, data, responseType })
      const [request, tellId] = args
      tellId(++lastId)
      return send(lastId, request)
    },
  })
}

/** Calls `note` for each module of the bundle, and again when the module runs. */
function watchModules(phone, note) {
  let define
  Object.defineProperty(phone, '__d', {
    get: () => (module, id, needs) => {
      note('all', module)
      const watched = (...parts) => {
        note('ran', module)
        module(...parts)
      }
      define(watched, id, needs)
    },
    set(bundler) {
      define = bundler
    },
  })
}

/** Enough of a host for the not-found page. */
const silentHost = {
  initialProps: {},
  modules: { ZOZIRuzara: nativeModule({ getUserInfo: () => '', statusBarHeight: () => 0 }) },
}

/**
 * Runs a `vm.Script` until its screen is complete; resolves with its errors. For `host`, see simulator/native.ts.
 * `insets` is what the system's bars cover. With `needsReach`, neither they nor the keyboard may cover a button.
 */
export async function startBundle(
  script,
  { host = silentHost, insets = NO_INSETS, fontScale = 1, needsReach, onModule } = {},
) {
  const faults = []
  const fail = error => faults.push(error?.stack ?? String(error))
  const timers = new Set()
  let isOver = false
  let quietLooks = 0
  let requests = 0
  const guarded =
    work =>
    (...args) => {
      try {
        if (!isOver) work(...args)
      } catch (error) {
        fail(error)
      }
    }
  const timed =
    set =>
    (work, ...rest) => {
      const timer = set(guarded(work), ...rest)
      timers.add(timer)
      return Number(timer)
    }
  const later = timed(setTimeout)
  const stir = () => {
    quietLooks = 0
  }
  const callable = {}
  const emit = guarded((name, payload) => callable.RCTDeviceEventEmitter().emit(name, payload))
  async function answer(request) {
    requests++
    const response = await host.answer(request)
    requests--
    stir()
    return response
  }

  const metrics = { frame: { x: 0, y: 0, ...SIZE }, insets }
  const display = newDisplay({ later, onChange: stir, metrics, fontScale })
  const animations = newAnimations(later)
  const screen = { ...SIZE, scale: 3, fontScale }
  const modules = {
    NativeMicrotasksCxx: nativeModule({ queueMicrotask: work => queueMicrotask(guarded(work)) }),
    NativeIdleCallbacksCxx: nativeModule({ requestIdleCallback: work => later(() => work(IDLE)) }),
    // The layout here comes from React, so React has to render again when an animation has ended.
    NativeReactNativeFeatureFlagsCxx: nativeModule({ cxxNativeAnimatedEnabled: () => false }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: nativeModule(display.measures),
    ExceptionsManager: nativeModule({ reportException: ({ message }) => fail(message) }),
    Networking: newNetwork(answer, emit),
    FileReaderModule: nativeModule({ readAsText: async ({ blobId }) => blobId }),
    RNAsyncStorage: newStorage(host.storage),
    // iOS reads a list here, Android a record.
    ImageLoader: nativeModule({
      getSize: async () => Object.assign([SIZE.width, SIZE.height], SIZE),
      prefetchImage: async () => true,
    }),
    RNCSafeAreaContext: nativeModule({ getConstants: () => ({ initialWindowMetrics: metrics }) }),
    IntentAndroid: links,
    LinkingManager: links,
    HotUpdater: null,
    DeviceInfo: nativeModule({ getConstants: () => ({ Dimensions: { window: screen, screen } }) }),
    ...host.modules,
  }
  const phone = {
    console: nativeModule({ error: fail }),
    performance,
    TextEncoder,
    atob,
    btoa,
    setTimeout: later,
    setInterval: timed(setInterval),
    requestAnimationFrame: work => later(() => work(performance.now()), 16),
    clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    // The engine's own promises: Node.js reports their rejections.
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: nothing },
    RN$Bridgeless: true,
    RN$registerCallableModule(name, load) {
      callable[name] = load
    },
    RN$LegacyInterop_UIManager_getConstants: newViews,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: new Proxy(modules, { get: (known, name) => (name in known ? known[name] : nativeModule()) }),
    nativeRuntimeScheduler: newScheduler(later),
    nativeFabricUIManager: nativeModule(display.manager),
  }
  Object.assign(phone, { global: phone, window: phone })
  if (onModule) watchModules(phone, onModule)
  host.onNotice?.(emit)

  process.on('unhandledRejection', fail)
  guarded(() => {
    script.runInContext(newContext(phone, fail))
    const registry = callable.AppRegistry()
    // The layer hides uncaught errors from the host; here they count.
    phone.ErrorUtils.setGlobalHandler(fail)
    registry.runApplication('KovaloLayer', { rootTag: 1, initialProps: host.initialProps })
  })()

  const shows = () => display.isDrawn() || host.isInFront?.()
  async function untilItStands() {
    for (let looks = 0; !faults.length && looks * LOOK_MS < PATIENCE; looks++, quietLooks++) {
      if (((quietLooks > QUIET_LOOKS && !requests) || looks > MOST_LOOKS) && shows()) break
      await new Promise(resolve => setTimeout(resolve, LOOK_MS))
    }
  }
  await untilItStands()
  if (!faults.length) [...illegible(display.laidOut()), ...unreadable(display.laidOut())].forEach(fail)
  if (needsReach && !faults.length) {
    for (const name of coveredByBars(display.laidOut(), insets)) fail(`A bar of the system covers "${name}"`)
  }
  if (needsReach && !faults.length && canType(display.laidOut())) {
    const endCoordinates = { screenX: 0, screenY: SIZE.height - KEYBOARD, width: SIZE.width, height: KEYBOARD }
    for (const name of ['keyboardWillShow', 'keyboardDidShow']) emit(name, { duration: 0, endCoordinates })
    stir()
    await untilItStands()
    for (const name of coveredByKeyboard(display.laidOut(), KEYBOARD)) fail(`The keyboard covers "${name}"`)
  }
  isOver = true
  for (const timer of timers) clearTimeout(timer)
  process.off('unhandledRejection', fail)

  if (!faults.length && !shows()) fail('The page draws nothing.')
  for (const text of display.strayTexts) fail(`A text stands outside a Text: "${text}"`)
  return [...new Set([...faults, ...(host.faults?.() ?? [])])]
}
