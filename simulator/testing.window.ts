/** The test browser has no layout, and the layer reads the window's size as soon as it loads. */
Object.defineProperties(document.documentElement, {
  clientWidth: { value: innerWidth },
  clientHeight: { value: innerHeight },
})

/** Each test file runs in its own context. It lacks these globals, which the back-end's stand-in needs. */
Object.assign(globalThis, process.getBuiltinModule('node:stream/web'), {
  BroadcastChannel: process.getBuiltinModule('node:worker_threads').BroadcastChannel,
})

/**
 * The test browser prints failed requests on the worker's console. The test's own only shows them if the test fails.
 */
process.getBuiltinModule('node:console').error = (...words) => console.error(...words)
