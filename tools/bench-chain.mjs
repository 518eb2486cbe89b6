// Finds out which requests of a page wait for others, and how much the page renders until it is complete.
import { preparePage, watch } from './bench-page.mjs'
import { inParallel } from './run.mjs'

/** A page that has sent no new request for this long, in ms, waits for its replies. */
const QUIET = 150
/** A request that a page sends within this time, in ms, was delayed by a timer. */
const PAUSE = 450
/** A page that polls would go on for ever. */
const MOST_ROUNDS = 10

/** Runs inside the page. */
function holdReplies() {
  window.held = []
  window.bench.redraws = []
  window.traffic.pace = path => new Promise(release => window.held.push({ path, release }))
}

/** Runs inside the page: waits until it was idle twice without a new request in between. */
async function rest(quiet) {
  const activity = () => `${window.held.length} ${performance.getEntriesByType('resource').length}`
  const idle = () => new Promise(resolve => requestIdleCallback(resolve, { timeout: 2000 }))
  for (let before; before !== activity(); ) {
    await idle()
    before = activity()
    await new Promise(resolve => setTimeout(resolve, quiet))
    await idle()
  }
  performance.clearResourceTimings()
  return { paths: window.held.map(({ path }) => path), redraws: window.bench.redraws.splice(0).filter(Boolean) }
}

async function startTracer(phones) {
  const phone = await phones.newPhone()
  const { page } = phone
  await page.addInitScript(watch)
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const threadTime = async () =>
    (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value * 1000
  const release = () => page.evaluate(() => window.held.splice(0).map(({ release }) => release()))
  await phone.open('NotFoundPage')
  await phone.settle()
  await page.evaluate(holdReplies)

  return async row => {
    const start = await preparePage(page, row)
    while ((await page.evaluate(rest, QUIET)).paths.length) await release()
    const before = await threadTime()
    await start()
    let seen = await page.evaluate(rest, QUIET)
    Object.assign(row, { first: seen.redraws, rounds: [], cpu: (await threadTime()) - before })
    while (row.rounds.length < MOST_ROUNDS) {
      const isPutOff = !seen.paths.length
      const { paths } = isPutOff ? await page.evaluate(rest, PAUSE) : seen
      const isPoll = isPutOff && paths.every(path => row.rounds.some(round => round.paths.includes(path)))
      if (isPoll) break
      await release()
      seen = await page.evaluate(rest, QUIET)
      row.rounds.push({ paths, isPutOff, redraws: seen.redraws })
      row.cpu = (await threadTime()) - before
    }
  }
}

/** Prints each page with its rounds, the longest chains first. */
export async function tellChains(phones, rows, workers) {
  await inParallel(rows, workers, () => startTracer(phones))
  const drawn = redraws => `draws ${redraws.join(' + ') || 'nothing'}`
  for (const { title, cpu, first, rounds } of rows.toSorted(
    (a, b) => b.rounds.length - a.rounds.length || b.cpu - a.cpu,
  )) {
    console.log(`${title}: ${rounds.length} rounds, ${Math.round(cpu)} ms of the thread; first ${drawn(first)}`)
    for (const [index, { paths, isPutOff, redraws }] of rounds.entries())
      console.log(`  ${index + 1}. ${isPutOff ? 'after a pause: ' : ''}${paths.join(' ')}; then ${drawn(redraws)}`)
  }
  console.log('Each redraw is counted in components.')
}
