// Starts a native bundle up to its first screen, in Node.js, under a host that agrees to everything. Finds what only a phone
// would stumble over, and tells how much code a start takes: a module of the bundle runs when it is first used.
import vm from 'node:vm'

/** How long the first screen may take, in ms. */
const PATIENCE = 20_000

const nothing = () => {}
const size = { width: 360, height: 740 }
const constants = { Dimensions: { window: { ...size, scale: 3, fontScale: 1 } }, reactNativeVersion: {} }

/** Has every method that it is asked for; most do nothing. */
const nativeModule = (own = {}) =>
  new Proxy({ getConstants: () => constants, ...own }, { get: (methods, name) => methods[name] ?? nothing })

const modules = {
  NativeMicrotasksCxx: nativeModule({ queueMicrotask }),
  ZOZIRuzara: nativeModule({ getUserInfo: () => '', statusBarHeight: () => 0 }),
}

/** Does React's work turn by turn. */
const scheduler = nativeModule({
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_scheduleCallback(_priority, work) {
    const task = { work }
    const run = () => {
      task.work = task.work?.(false)
      if (task.work) setTimeout(run)
    }
    setTimeout(run)
    return task
  },
  unstable_cancelCallback(task) {
    task.work = undefined
  },
})

/** Gives the modules of the bundle, and of these the ones that ran, each by its size. */
export async function startBundle(code) {
  const all = []
  const ran = []
  const errors = []
  let define
  let registry
  let tellScreen = nothing
  let isDrawn = false

  const drawing = nativeModule({
    registerEventHandler(handler) {
      tellScreen = handler
    },
    createNode(_tag, view, _root, _properties, instance) {
      const frame = { x: 0, y: 0, ...size }
      const insets = { top: 0, right: 0, bottom: 0, left: 0 }
      // Screens wait to hear how much of the display is theirs.
      if (view === 'RNCSafeAreaProvider') setTimeout(() => tellScreen(instance, 'topInsetsChange', { frame, insets }))
      if (view === 'RCTText') isDrawn = true
      return {}
    },
    cloneNode: node => node,
  })
  const phone = {
    console: nativeModule({ error: error => errors.push(error) }),
    performance,
    setTimeout,
    clearTimeout,
    RN$Bridgeless: true,
    RN$registerCallableModule(name, load) {
      if (name === 'AppRegistry') registry = load
    },
    nativeModuleProxy: new Proxy(modules, { get: (known, name) => known[name] ?? nativeModule() }),
    nativeRuntimeScheduler: scheduler,
    nativeFabricUIManager: drawing,
  }
  Object.assign(phone, { global: phone, window: phone })
  Object.defineProperty(phone, '__d', {
    get: () => (module, id, needs) => {
      const bytes = module.toString().length
      all.push(bytes)
      define(
        (...parts) => {
          ran.push(bytes)
          module(...parts)
        },
        id,
        needs,
      )
    },
    set(bundler) {
      define = bundler
    },
  })
  vm.runInNewContext(code, phone)
  if (errors.length) throw errors[0]
  registry().runApplication('KovaloLayer', { rootTag: 1, initialProps: {} })

  for (const end = Date.now() + PATIENCE; !isDrawn; await new Promise(resolve => setTimeout(resolve, 50)))
    if (errors.length || Date.now() > end) throw errors[0] ?? new Error('The first screen does not come')
  return { all, ran }
}
