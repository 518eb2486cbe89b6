// Opens pages of the layer with each of their examples, and in dark mode if they support it. Fails on an error, a request
// without a stand-in, an empty screen, a loader that never ends, the not-found page, and a missing value in a text.
import { mkdir, rm } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { choose } from './choice.mjs'
import { loseReplies, tellDifferences } from './compare.mjs'
import { LEAKS, startPhones } from './phone.mjs'
import { writeIndex, writeSheets } from './pictures.mjs'
import { inParallel, tellFaults } from './run.mjs'

/**
 * With `--rough`, each of these becomes the `backend` setting of a visit, always with the page's
 * first chosen example.
 */
const ROUGH = ['refuse', 'offline', 'empty', 'holes', 'texts', 'reversed']

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string', default: '360' },
    platform: { type: 'string', default: 'android' },
    dark: { type: 'boolean' },
    light: { type: 'boolean' },
    rough: { type: 'boolean' },
    lost: { type: 'boolean' },
    compare: { type: 'string' },
    workers: { type: 'string' },
    sheet: { type: 'boolean' },
    out: { type: 'string' },
  },
})
const choice = choose(positionals)
/**
 * Goes into the folder's name, so that such a run, which empties its folder first, leaves the
 * pictures of a plain tour alone.
 */
const kind = ['rough', 'lost', 'compare'].find(name => options[name])
const folder = resolve(options.out ?? 'dist/tour', [choice.label, kind].filter(Boolean).join('-'))
/**
 * A missing, zero or non-numeric `--workers` is falsy here and falls back to the default.
 */
const workers = Number(options.workers) || (choice.isAll ? availableParallelism() : 2)

/**
 * `undefined` stands for the page without an example. It comes first, so it is what `chosen[0]`
 * holds unless the choice excludes it.
 */
const chosenExamples = ({ name, examples }) =>
  [undefined, ...examples].filter(example => choice.hasExample(name, example))

/** The ways in which one page is opened. */
function visitsOf(page) {
  const { name, followsDarkMode, keepLoading } = page
  const chosen = chosenExamples(page)
  const states = options.rough
    ? ROUGH.map(backend => ({ example: chosen[0], backend }))
    : chosen.map(example => ({ example }))
  const looks = states.map(state => ({ ...state, dark: options.dark }))
  // Only the first state is repeated in dark mode: a page with three chosen states gets four
  // looks. With `--dark` every look is dark already.
  if (followsDarkMode && !options.dark && !options.light && !options.rough) looks.push({ ...states[0], dark: true })
  // Every look is combined with every platform and width: four looks on `android,ios` at `320,360`
  // make 16 visits.
  return looks.flatMap(look =>
    options.platform.split(',').flatMap(platform =>
      options.width.split(',').map(width => {
        // Only what differs from a plain visit leaves a mark. `LoanHome` with `overdue`, dark, on
        // Android at 320 becomes `LoanHome overdue dark 320`, and its picture
        // `LoanHome-overdue-dark-320.png`.
        const marks = [
          look.example,
          look.backend,
          look.dark && 'dark',
          platform === 'ios' && 'ios',
          width !== '360' && width,
        ]
        const title = [name, ...marks].filter(Boolean).join(' ')
        const mayLoad = keepLoading.includes(look.example ?? 'default')
        return {
          name,
          title,
          mayLoad,
          file: `${title.replace(/\W+/g, '-')}.png`,
          settings: { ...look, platform, width },
        }
      }),
    ),
  )
}

/** Resolves with the errors. */
async function visit(phone, { name, file, mayLoad, settings }) {
  await phone.open(name, settings)
  const { isBlank, isLoading, words, notFound } = await phone.settle({ mayLoad })
  const leak = words.split('\n').find(line => LEAKS.test(line))
  const faults = [
    ...phone.errors,
    isBlank && 'The screen is empty.',
    isLoading && !mayLoad && 'The page goes on loading. If it is meant to, give its example `keepsLoading`.',
    leak && `A missing value shows: "${leak}"`,
    notFound && notFound !== 'NotFoundPage' && `The not-found page shows, for ${notFound}.`,
  ].filter(Boolean)
  // Taken whatever the faults are, so a faulty page has its picture too, unless opening or
  // settling threw.
  await phone.page.screenshot({ path: `${folder}/${file}` })
  return faults
}

const phones = await startPhones({ isForgiving: !choice.isAll })
const pages = (await phones.listPages()).filter(({ name }) => choice.hasPage(name))
await rm(folder, { recursive: true, force: true })
await mkdir(folder, { recursive: true })

// These runs open each page with its first chosen example only, and end the process here, before
// any visit is made.
if (options.lost || options.compare) {
  const plain = pages.map(page => {
    const [example] = chosenExamples(page)
    return { name: page.name, example, mayLoad: page.keepLoading.includes(example ?? 'default') }
  })
  const run = { phones, pages: plain, workers }
  const isSound = options.lost ? await loseReplies(run, folder) : await tellDifferences(run, options.compare.split(','))
  await phones.stop()
  process.exit(isSound ? 0 : 1)
}

const visits = pages.flatMap(visitsOf)

let failed = 0
let done = 0
await inParallel(visits, workers, async () => {
  let phone = await phones.newPhone()
  // Turns a throw into a fault, so that one broken visit doesn't end the tour. It reads `phone` at
  // each call, and so uses the new one after a replacement.
  const attempt = next => visit(phone, next).catch(error => [error.message])
  return async next => {
    let faults = await attempt(next)
    // If the page itself has thrown no error, the machine may have been too busy, or the browser may have crashed.
    if (faults.length && !phone.errors.size && choice.isAll) {
      // Kept for the message below, as the second attempt overwrites `faults`.
      const [first] = faults
      await phone.close()
      phone = await phones.newPhone()
      faults = await attempt(next)
      if (!faults.length) console.log(`Passed only on its second try: ${next.title}: ${first.split('\n')[0]}`)
    }
    tellFaults(next.title, faults)
    if (faults.length) failed++
    if (++done % 100 === 0) console.log(`${done} of ${visits.length}`)
  }
})

/**
 * Has to come before `phones.stop()`, as it works with the phones' browser.
 */
const sheets = options.sheet ? await writeSheets(phones.browser, folder, visits) : []
await writeIndex(folder, visits)
await phones.stop()

console.log(`The ${options.rough ? 'rough ' : ''}tour: ${visits.length - failed} passed, ${failed} failed`)
console.log(sheets.join('\n') || `${folder}/index.html`)
// A tour without visits fails too, so a choice that matches no page can't pass unnoticed.
if (failed || !visits.length) process.exit(1)
