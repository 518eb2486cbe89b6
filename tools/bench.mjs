// Measures what people on cheap phones wait for, on a processor slowed down four times: the code that start-up needs, the
// time to the first screen, and how long each page takes from its opening in a running layer to its full picture.
import Metro from 'metro'
import { scrollLongList } from './bench-list.mjs'
import { checkPaymentCode } from './bench-qr.mjs'
import { settled, startPhones } from './phone.mjs'
import { startBundle } from './start.mjs'

const SLOWDOWN = 4
const AIM_MS = 500
const ROUNDS = 3

/** The code that runs before the first screen stands, and all that the bundle holds. */
async function startupCode() {
  const config = await Metro.loadConfig({ config: 'metro.config.cjs' }, { reporter: { update() {} } })
  const { code } = await Metro.runBuild(config, { entry: 'index.ts', platform: 'android', minify: false })
  return startBundle(code)
}

const megabytes = sizes => (sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)

/** Notes, inside the page, when what the layer gained last was painted. */
const watch = () => {
  const note = () => {
    window.paintedAt = performance.now()
  }
  new MutationObserver(changes => {
    const isDrawing = changes.some(({ addedNodes }) => [...addedNodes].some(node => node.nodeType === 1))
    if (isDrawing && document.querySelector('.layer')) requestAnimationFrame(() => setTimeout(note))
  }).observe(document, { childList: true, subtree: true })
}

/** Has the host open a page in the running layer; gives the ms up to its full picture. */
async function time(phone, name) {
  await phone.evaluate(() => postMessage({ open: 'NotFoundPage' }))
  await phone.waitForTimeout(300)
  const openedAt = await phone.evaluate(name => {
    postMessage({ open: name })
    return performance.now()
  }, name)
  // Before its first requests are out, a page may seem to have settled.
  await phone.waitForTimeout(500)
  await settled(phone)
  return (await phone.evaluate(() => window.paintedAt)) - openedAt
}

/** Starts the layer a few times, each time going through all pages: gives the best times. */
async function timePages(phones) {
  let start = Infinity
  const pages = new Map((await phones.listPages()).map(({ name }) => [name, Infinity]))
  // What pages share, the first ones pay for: every round goes the other way.
  const names = [...pages.keys()]
  for (let round = 0; round < ROUNDS; round++) {
    const phone = await phones.browser.newPage({ viewport: { width: 360, height: 740 } })
    const session = await phone.context().newCDPSession(phone)
    await phone.addInitScript(watch)
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
    await phone.goto(phones.address('NotFoundPage'))
    await settled(phone)
    start = Math.min(start, await phone.evaluate(() => window.paintedAt))
    for (const name of names.reverse()) pages.set(name, Math.min(pages.get(name), await time(phone, name)))
    await phone.close()
  }
  return { start, pages: [...pages].sort(([, a], [, b]) => b - a) }
}

const ms = value => `${Math.round(value)} ms`
const { all, ran } = await startupCode()
console.log(`Start-up code  ${megabytes(ran)} of ${megabytes(all)} MB, ${ran.length} of ${all.length} modules`)

const phones = await startPhones()
const { start, pages } = await timePages(phones)
console.log(`First screen   ${ms(start)} after the start`)
await scrollLongList(phones)
const isCodeSound = await checkPaymentCode(phones)
await phones.stop()

const inTime = pages.filter(([, time]) => time <= AIM_MS).length
console.log(`Pages          ${inTime} of ${pages.length} stand within ${AIM_MS} ms; the slowest:`)
for (const [name, time] of pages.slice(0, 10)) console.log(`  ${ms(time).padStart(8)}  ${name}`)
if (!isCodeSound) process.exit(1)
