// Serves a finished build of the simulator and opens pages of the layer in Chromium, for the tour and the bench.
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { findBrowser } from './browser.mjs'

/** A page that has asked for nothing new for this long, in ms, has settled. */
const QUIET = 300
/** How long a page may take, in ms, before it counts as stuck. */
const PATIENCE = 20_000
const LOADER = '[role="progressbar"], .loader'

export async function startPhones() {
  await build({ logLevel: 'error' })
  const server = await preview({ logLevel: 'error', preview: { port: 0 } })
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--disable-background-networking'] })
  const address = server.resolvedUrls.local[0]

  return {
    browser,
    address: (page, params = {}) => `${address}?${new URLSearchParams({ page, ...params, bare: 1 })}`,
    /** All registered pages, as the list beside the phone shows them. */
    async listPages() {
      const desk = await browser.newPage()
      await desk.goto(address)
      const buttons = desk.locator('.pages button')
      await buttons.first().waitFor()
      const pages = await buttons.evaluateAll(all =>
        all.map(({ textContent, dataset }) => ({ name: textContent, followsDarkMode: !!dataset.followsDarkMode })),
      )
      await desk.close()
      return pages
    },
    async stop() {
      await browser.close()
      await server.close()
    },
  }
}

/** Whether the layer shows neither a word nor a picture. */
export const isBlank = page =>
  page
    .locator('.layer')
    .last()
    .evaluate(layer => !layer.textContent.trim() && !layer.querySelector('svg, img'))

/** Waits until the layer shows something, its requests are answered and no loader turns any more; tells whether it did. */
export async function settled(page) {
  const running = new Set()
  let lastChange = Date.now()
  const start = request => {
    running.add(request)
    lastChange = Date.now()
  }
  const finish = request => {
    running.delete(request)
    lastChange = Date.now()
  }
  page.on('request', start)
  page.on('requestfinished', finish)
  page.on('requestfailed', finish)
  const end = Date.now() + PATIENCE
  await page.locator('.layer *').first().waitFor({ state: 'attached', timeout: PATIENCE })
  while (Date.now() < end) {
    const isQuiet = running.size === 0 && Date.now() - lastChange > QUIET
    if (isQuiet && !(await page.locator(LOADER).count()) && !(await isBlank(page))) return true
    await page.waitForTimeout(50)
  }
  return false
}

/** Runs a job for each item, a few at a time. */
export async function inParallel(items, count, job) {
  const waiting = [...items]
  const worker = async () => {
    for (let item = waiting.shift(); item; item = waiting.shift()) await job(item)
  }
  await Promise.all(Array.from({ length: count }, worker))
}
