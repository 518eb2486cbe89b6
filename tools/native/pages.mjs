// Opens every example of the chosen pages from the bundles that phones get, with the simulator's host and back-end.
import { readFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import vm from 'node:vm'
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads'
import { choose } from '../choice.mjs'
import { tellFaults } from '../run.mjs'
import { startBundle } from './start.mjs'

const FOLDER = resolve('.cache/native')

/**
 * `insets` is what the system's bars cover: the clock above, the home indicator or the three buttons below. The iPhone's
 * member has set large letters.
 */
const PHONES = {
  android: { insets: { top: 24, right: 0, bottom: 48, left: 0 }, fontScale: 1 },
  ios: { insets: { top: 47, right: 0, bottom: 34, left: 0 }, fontScale: 1.3 },
}

/** `bundles` has the path of each platform's file. Resolves with true if all pages have passed. */
export async function openPages(bundles, words) {
  const { build } = await import('vite')
  const lib = { entry: resolve('simulator/native.ts'), formats: ['es'], fileName: 'standIns' }
  // As in tests, the back-end answers at once.
  await build({ logLevel: 'silent', mode: 'test', build: { outDir: FOLDER, lib, minify: false } })

  const shares = choose(words).isAll ? Math.ceil(availableParallelism() / 2) : 1
  const total = { passed: 0, failed: 0 }
  const work = (platform, share) =>
    new Promise((done, fail) => {
      const workerData = { platform, file: bundles[platform], words, share, shares }
      const worker = new Worker(new URL(import.meta.url), { workerData })
      worker.on('message', ({ title, faults }) => {
        total[faults.length ? 'failed' : 'passed']++
        tellFaults(title, faults)
        const opened = total.passed + total.failed
        if (opened % 500 === 0) console.log(`${opened} pages and examples opened`)
      })
      // A worker that waits for something that never happens ends without an error, and without its remaining pages.
      worker.on('error', fail).on('exit', code => (code ? fail(new Error(`Not all pages ran on ${platform}`)) : done()))
    })
  await Promise.all(Object.keys(bundles).flatMap(name => Array.from({ length: shares }, (_, n) => work(name, n))))
  console.log(`Pages from the bundles: ${total.passed} passed, ${total.failed} failed`)
  return total.passed > 0 && total.failed === 0
}

async function openShare({ platform, file, words, share, shares }) {
  // The stand-ins are written for a browser.
  const { Window } = await import('happy-dom')
  const window = new Window({ url: 'http://127.0.0.1/' })
  for (const name of Reflect.ownKeys(window)) if (!(name in globalThis)) globalThis[name] = window[name]
  Object.defineProperty(globalThis, 'localStorage', { value: window.localStorage })
  const { catalogue, prepareHost } = await import(pathToFileURL(`${FOLDER}/standIns.js`))

  const script = new vm.Script(readFileSync(file, 'utf8'), { filename: platform })
  const choice = choose(words)
  const visits = catalogue
    .flatMap(({ name, examples }) => [undefined, ...examples].map(example => ({ name, example })))
    .filter(({ name, example }) => choice.hasPage(name) && choice.hasExample(name, example))
  for (const { name, example } of visits.filter((_, index) => index % shares === share)) {
    const host = await prepareHost(platform, name, example)
    const faults = await startBundle(script, { host, ...PHONES[platform], needsReach: !example })
    parentPort.postMessage({ title: [name, example, platform].filter(Boolean).join(' '), faults })
  }
  // Timers of the stand-ins may still run.
  process.exit()
}

if (!isMainThread) await openShare(workerData)
