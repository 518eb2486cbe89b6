// Makes a context of Node.js behave like Hermes, the phones' engine, where Hermes supports less.
import vm from 'node:vm'

/** Dates as `toISOString`, `toString` and `toUTCString` write them; the days and hours of the first may be left out. */
const READABLE = /^([+-]\d\d)?\d{4}(-\d\d(-\d\d([T ]\d\d:\d\d.*)?)?)?$|^(Mon|Tue|Wed|Thu|Fri|Sat|Sun),? /

/** Runs inside the context, which has built-ins of its own. */
function doAsHermes(readable, fail) {
  // Hermes calls any value here, so the promise rejects, and the page mostly takes that for a failed request.
  const settle = Promise.prototype.finally
  Promise.prototype.finally = function (end) {
    if (typeof end !== 'function') fail(new TypeError('Hermes calls what `finally` gets, and this is no function'))
    return settle.call(this, end)
  }

  delete globalThis.WebAssembly
  delete Array.fromAsync
  delete RegExp.escape

  const check = text => {
    const isReadable = typeof text !== 'string' || !text || readable.test(text)
    if (!isReadable) fail(new Error(`Hermes cannot read the date "${text}"`))
  }
  const { parse } = Date
  Date.parse = text => {
    check(text)
    return parse(text)
  }
  globalThis.Date = new Proxy(Date, {
    construct(target, parts, maker) {
      if (parts.length === 1) check(parts[0])
      return Reflect.construct(target, parts, maker)
    },
  })
}

/** `fail` is called for texts that Node.js reads correctly, but a phone would not. */
export function newContext(globals, fail) {
  const context = vm.createContext(globals)
  vm.runInContext(`(${doAsHermes})`, context)(READABLE, fail)
  return context
}
