// Measures what people on cheap phones wait for: the code that start-up needs, the time to the first screen, and how long
// each page takes from its opening to its full picture, on a processor slowed down four times.
import Metro from 'metro'
import { scrollLongList } from './bench-list.mjs'
import { checkPaymentCode } from './bench-qr.mjs'
import { settled, startPhones } from './phone.mjs'
import { startBundle } from './start.mjs'

const SLOWDOWN = 4
const AIM_MS = 500

/** The code that runs before the first screen stands, and all that the bundle holds. */
async function startupCode() {
  const config = await Metro.loadConfig({ config: 'metro.config.cjs' }, { reporter: { update() {} } })
  const { code } = await Metro.runBuild(config, { entry: 'index.ts', platform: 'android', minify: false })
  return startBundle(code)
}

const megabytes = sizes => (sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)

/** Notes when the layer was opened and when it last gained an element, inside the page. */
const watch = () => {
  new MutationObserver(changes => {
    if (!document.querySelector('.layer')) return
    window.openedAt ??= performance.now()
    const isDrawing = changes.some(({ addedNodes }) => [...addedNodes].some(node => node.nodeType === 1))
    if (isDrawing) window.drawnAt = performance.now()
  }).observe(document, { childList: true, subtree: true })
}

async function time(phones, name) {
  const page = await phones.browser.newPage({ viewport: { width: 360, height: 740 } })
  const session = await page.context().newCDPSession(page)
  await page.addInitScript(watch)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await page.goto(phones.address(name))
  await settled(page)
  const { openedAt, drawnAt } = await page.evaluate(() => ({ openedAt: window.openedAt, drawnAt: window.drawnAt }))
  await page.close()
  return { name, start: drawnAt, opening: drawnAt - openedAt }
}

const ms = value => `${Math.round(value)} ms`
const { all, ran } = await startupCode()
console.log(`Start-up code  ${megabytes(ran)} of ${megabytes(all)} MB, ${ran.length} of ${all.length} modules`)

const phones = await startPhones()
await time(phones, 'NotFoundPage')
console.log(`First screen   ${ms((await time(phones, 'NotFoundPage')).start)} after the start`)

const pages = []
for (const { name } of await phones.listPages()) pages.push(await time(phones, name))
await scrollLongList(phones)
const isCodeSound = await checkPaymentCode(phones)
await phones.stop()

pages.sort((a, b) => b.opening - a.opening)
const inTime = pages.filter(({ opening }) => opening <= AIM_MS).length
console.log(`Pages          ${inTime} of ${pages.length} stand within ${AIM_MS} ms; the slowest:`)
for (const { name, opening } of pages.slice(0, 10)) console.log(`  ${ms(opening).padStart(8)}  ${name}`)
if (!isCodeSound) process.exit(1)
