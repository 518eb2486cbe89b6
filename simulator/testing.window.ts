/** The test browser lays nothing out, and the layer reads the window's size as soon as it loads. */
Object.defineProperties(document.documentElement, {
  clientWidth: { value: innerWidth },
  clientHeight: { value: innerHeight },
})

/** Each test file runs in a context of its own, which lacks these; the back-end's stand-in needs them. */
Object.assign(globalThis, process.getBuiltinModule('node:stream/web'), {
  BroadcastChannel: process.getBuiltinModule('node:worker_threads').BroadcastChannel,
})

/** The test browser tells the worker's console of failed requests. The test's own keeps that back unless the test fails. */
process.getBuiltinModule('node:console').error = (...words) => console.error(...words)
