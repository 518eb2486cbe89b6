// Serves a finished build of the simulator and opens pages of the layer in Chromium, for the tour and the bench.
import { chromium } from 'playwright-core'
import { build, preview } from 'vite'
import { findBrowser } from './browser.mjs'

/** A page that has asked for nothing new for this long, in ms, has settled. */
const QUIET = 300
/** A page that polls never falls silent: its picture is taken after this long, in ms. */
const PATIENCE = 5000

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

/** Waits until the layer draws something and its requests are answered. */
export async function settled(page) {
  let lastChange = Date.now()
  const onChange = () => {
    lastChange = Date.now()
  }
  page.on('request', onChange)
  page.on('requestfinished', onChange)
  const end = Date.now() + PATIENCE
  await page
    .locator('.layer *')
    .first()
    .waitFor({ state: 'attached', timeout: PATIENCE * 2 })
  while (Date.now() - lastChange < QUIET && Date.now() < end) await page.waitForTimeout(50)
  page.off('request', onChange)
  page.off('requestfinished', onChange)
}

/** Runs a job for each item, a few at a time. */
export async function inParallel(items, count, job) {
  const waiting = [...items]
  const worker = async () => {
    for (let item = waiting.shift(); item; item = waiting.shift()) await job(item)
  }
  await Promise.all(Array.from({ length: count }, worker))
}
