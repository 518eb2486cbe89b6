// Measures one page in a layer that is already running.

/** How long nobody touches the page, in ms. */
export const IDLE_MS = 3000
const SCROLLED_FRAMES = 90
const KEYS = '25000'

/** Runs inside the page before the layer: records when the last new element was painted, and what React renders. */
export function watch() {
  const bench = { paintedAt: 0, redraws: undefined }
  const note = () => {
    bench.paintedAt = performance.now()
  }
  new MutationObserver(changes => {
    const isDrawing = changes.some(({ addedNodes }) => [...addedNodes].some(node => node.nodeType === 1))
    if (isDrawing && document.querySelector('.layer')) requestAnimationFrame(() => setTimeout(note))
  }).observe(document, { childList: true, subtree: true })

  const isAnimated = (value, depth) =>
    depth >= 0 &&
    typeof value === 'object' &&
    value !== null &&
    !value.$$typeof &&
    ('__getValue' in value || Object.values(value).some(part => isAnimated(part, depth - 1)))
  /** A browser re-renders an animated view for each step. On a phone the native side does that. */
  const isAnimationStep = ({ flags, memoizedProps: props, alternate }) =>
    flags & 1 && props === alternate?.memoizedProps && isAnimated(props, 5)

  /** React marks a component that it ran with the lowest flag, and keeps the children of one that it skipped whole. */
  function componentsRun(parent) {
    let count = 0
    if (parent.child === parent.alternate?.child) return count
    for (let fiber = parent.child; fiber; fiber = fiber.sibling)
      if (!isAnimationStep(fiber)) count += (fiber.flags & 1) + componentsRun(fiber)
    return count
  }
  const onCommitFiberRoot = (_, root) => bench.redraws?.push(componentsRun(root.current))
  Object.assign(window, {
    bench,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  })
}

/** Runs inside the page: scrolls the longest list, and returns the time of each frame. */
async function scrollLongest(count) {
  const hidden = element => element.scrollHeight - element.clientHeight
  const [list] = [...document.querySelectorAll('.layer *')]
    .filter(element => hidden(element) > 100 && /auto|scroll/.test(getComputedStyle(element).overflowY))
    .sort((a, b) => hidden(b) - hidden(a))
  const frames = []
  let last = await new Promise(requestAnimationFrame)
  let step = 60
  while (list && frames.length < count) {
    const before = list.scrollTop
    list.scrollTop += step
    // At an end it turns round.
    if (list.scrollTop === before) step = -step
    const now = await new Promise(requestAnimationFrame)
    frames.push(now - last)
    last = now
  }
  // Scrolling takes the focus from a field on some pages: typing must not have to scroll back.
  if (list) list.scrollTop = 0
  await new Promise(resolve => setTimeout(resolve, list ? 300 : 0))
  return frames.sort((a, b) => a - b)
}

/** Closes the open page and sets up the next one's example. Returns a function that opens it and returns when. */
export async function preparePage(page, { name, example }) {
  const open = await page.evaluateHandle(({ name, example }) => window.preparePage(name, example), { name, example })
  return () =>
    open.evaluate(open => {
      const openedAt = performance.now()
      open()
      return openedAt
    })
}

/** Starts the layer on a slowed processor. */
export async function startLayer(phones, slowdown) {
  const phone = await phones.newPhone()
  const { page } = phone
  /** Counts the requests since the last call. */
  const newRequests = () => page.evaluate(() => window.traffic.requests.splice(0).length)
  await page.addInitScript(watch)
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await phone.open('NotFoundPage')
  await phone.settle()
  const paintedAt = () => page.evaluate(() => window.bench.paintedAt)

  /** The requests, and the components run in each redraw, while something goes on. */
  async function during(action) {
    await newRequests()
    await page.evaluate(() => Object.assign(window.bench, { redraws: [] }))
    await action()
    const redraws = await page.evaluate(() => {
      const { redraws } = window.bench
      window.bench.redraws = undefined
      return redraws
    })
    return { requests: await newRequests(), redraws: redraws.filter(Boolean) }
  }

  /** The host opens a page. Resolves with the ms until it is complete, and its requests. */
  async function open(row) {
    const start = await preparePage(page, row)
    await page.waitForTimeout(300)
    await newRequests()
    const openedAt = await start()
    // Before its first requests, a page may seem to have settled.
    await page.waitForTimeout(300)
    await phone.settle({ mayLoad: row.mayLoad })
    return { time: (await paintedAt()) - openedAt, requests: await newRequests() }
  }

  async function type() {
    const field = page.locator('.layer :is(input, textarea):read-write').filter({ visible: true }).first()
    if (!(await field.count())) return
    // A dialog would catch the keys, and a full field would refuse them.
    if (await page.locator('[aria-modal]').count()) {
      await page.keyboard.press('Escape')
      await page.waitForTimeout(600)
      if (!(await field.count())) return
    }
    await field.clear()
    await page.waitForTimeout(1000)
    let keys
    const pause = await during(async () => {
      await page.keyboard.type(KEYS, { delay: 80 })
      keys = await page.evaluate(() => window.bench.redraws.filter(Boolean))
      // What is typed is priced after a pause.
      await page.waitForTimeout(1000)
    })
    const components = keys.reduce((sum, count) => sum + count, 0)
    return { redraws: keys.length / KEYS.length, components: components / KEYS.length, requests: pause.requests }
  }

  return {
    startedIn: await paintedAt(),
    open,
    /** Of the page that is open. */
    measure: async () => ({
      idle: await during(() => page.waitForTimeout(IDLE_MS)),
      frames: await page.evaluate(scrollLongest, SCROLLED_FRAMES),
      key: await type(),
    }),
    close: phone.close,
  }
}
