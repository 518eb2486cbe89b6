// Opens pages of the layer in Chromium, for the tour, the bench and walks.
import { chromium } from 'playwright-core'
import { findBrowser } from './browser.mjs'
import { serve } from './serve.mjs'

export const HEIGHT = 740
/** A page that has sent no new request for this long, in ms, has settled. */
const QUIET = 200
/** How long a page may take, in ms, before it counts as stuck. */
const PATIENCE = 20_000
/** The same for a page that has already failed, in ms. */
const AFTER_ERROR = 3000
/** How a missing value looks on screen. */
export const LEAKS = /(?<![A-Za-z])(undefined|NaN|null|Invalid Date|\[object Object\])(?![a-z])/

/** Runs inside the page: what the top container of the layer shows. */
function look() {
  const layer = [...document.querySelectorAll('.layer')].at(-1)
  const shown = selector => [...document.querySelectorAll(selector)].filter(element => element.checkVisibility())
  // biome-ignore lint/performance/useDomNodeTextContent: only what shows counts, line by line
  const textOf = element => element?.innerText ?? ''
  const isStarted = !!document.querySelector('.phone')
  const isCovered = shown('.over:not(.toast, .statusBar, .loader)').length > 0
  const words = [textOf(document.body), ...shown('input, textarea').map(field => `${field.value} ${field.placeholder}`)]
  const hasContent = textOf(layer).trim() || shown('.layer svg, .layer img, .layer iframe, [aria-modal]').length
  return {
    isBlank: !isStarted || !(isCovered || hasContent),
    isLoading: shown('[role="progressbar"], .loader').length > 0,
    words: words.join('\n'),
    notFound: shown('[data-testid^="not found: "]')[0]?.dataset.testid.split(': ')[1],
  }
}

/** Runs inside the page: for how many ms no request to the back-end has been running. */
const silence = () =>
  Math.min(
    ...(window.traffic?.requests ?? []).map(({ answeredAt }) => (answeredAt ? performance.now() - answeredAt : 0)),
  )

/** One phone, on which page after page is opened. */
async function newPhone(browser, address) {
  const context = await browser.newContext()
  const page = await context.newPage()
  page.setDefaultTimeout(PATIENCE)
  const errors = new Set()
  const running = new Set()
  let lastChange = 0
  const note = change => request => {
    running[change](request)
    lastChange = Date.now()
  }
  page.on('request', note('add'))
  page.on('requestfinished', note('delete'))
  page.on('requestfailed', note('delete'))
  page.on('pageerror', error => errors.add(error.stack ?? String(error)))
  page.on('console', message => {
    // The browser itself reports each request that fails; one that no stand-in answers has an error of its own.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) errors.add(message.text())
  })

  return {
    page,
    /** Uncaught and logged errors, since the page was opened. */
    errors,
    look: () => page.evaluate(look),
    /** Takes `width`, `dark`, and all other parameters of the simulator's address. */
    async open(name, { width = 360, dark, ...params } = {}) {
      await page.setViewportSize({ width: Number(width), height: HEIGHT })
      await page.goto(address(name, { isDarkMode: dark || undefined, ...params }), { waitUntil: 'commit' })
      errors.clear()
      running.clear()
      lastChange = Date.now()
    },
    /** Waits until something shows, all requests have settled and no loader turns; resolves with what shows then. */
    async settle({ patience = PATIENCE, mayLoad = false } = {}) {
      const start = Date.now()
      for (; ; await new Promise(resolve => setTimeout(resolve, 50))) {
        const isLate = Date.now() - start > (errors.size ? AFTER_ERROR : patience)
        const isQuiet = async () =>
          running.size === 0 &&
          Date.now() - Math.max(start, lastChange) > QUIET &&
          (await page.evaluate(silence)) > QUIET
        if (!isLate && !(await isQuiet())) continue
        const seen = await this.look()
        if (isLate || (!seen.isBlank && (mayLoad || !seen.isLoading) && (await isQuiet()))) return seen
      }
    },
    close: () => context.close(),
  }
}

export async function startPhones(settings = {}) {
  const args = ['--disable-background-networking', '--disable-gpu']
  const [server, browser] = await Promise.all([
    serve(settings),
    chromium.launch({ executablePath: findBrowser(), args }),
  ])
  const address = (page, params = {}) => {
    const given = Object.entries(params).filter(([, value]) => value !== undefined)
    const pairs = given.map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)])
    return `${server.address}?${new URLSearchParams([['page', page], ...pairs, ['bare', 1]])}`
  }
  return {
    browser,
    address,
    newPhone: () => newPhone(browser, address),
    /** All registered pages: see simulator/catalogue.ts. */
    async listPages() {
      const page = await browser.newPage()
      await page.goto(`${server.address}?catalogue`)
      const pages = JSON.parse(await page.locator('#root:not(:empty)').textContent())
      await page.close()
      return pages
    },
    async stop() {
      await browser.close()
      await server.close()
    },
  }
}
