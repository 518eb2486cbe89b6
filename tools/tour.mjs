// Opens pages of the layer with each of their examples, and in dark mode where they follow that. Fails on an error, a
// request that no stand-in answers, an empty screen, a loader that stays, the not-found page, and a missing value in a text.
import { mkdir, rm } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { choose } from './choice.mjs'
import { LEAKS, startPhones } from './phone.mjs'
import { writeIndex, writeSheets } from './pictures.mjs'
import { inParallel, tellFaults } from './run.mjs'

const ROUGH = ['refuse', 'offline', 'empty', 'holes']

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string', default: '360' },
    platform: { type: 'string', default: 'android' },
    dark: { type: 'boolean' },
    light: { type: 'boolean' },
    rough: { type: 'boolean' },
    sheet: { type: 'boolean' },
    out: { type: 'string' },
  },
})
const choice = choose(positionals)
const folder = resolve(options.out ?? 'dist/tour', `${choice.label}${options.rough ? '-rough' : ''}`)

/** The ways in which one page is opened. */
function visitsOf({ name, followsDarkMode, examples, keepLoading }) {
  const chosen = [undefined, ...examples].filter(example => choice.hasExample(name, example))
  const states = options.rough
    ? ROUGH.map(backend => ({ example: chosen[0], backend }))
    : chosen.map(example => ({ example }))
  const looks = states.map(state => ({ ...state, dark: options.dark }))
  if (followsDarkMode && !options.dark && !options.light && !options.rough) looks.push({ ...states[0], dark: true })
  return looks.flatMap(look =>
    options.platform.split(',').flatMap(platform =>
      options.width.split(',').map(width => {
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

/** Gives what is wrong. */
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
  await phone.page.screenshot({ path: `${folder}/${file}` })
  return faults
}

const phones = await startPhones({ isForgiving: !choice.isAll })
const visits = (await phones.listPages()).filter(({ name }) => choice.hasPage(name)).flatMap(visitsOf)
await rm(folder, { recursive: true, force: true })
await mkdir(folder, { recursive: true })

let failed = 0
let done = 0
await inParallel(visits, choice.isAll ? availableParallelism() : 2, async () => {
  let phone = await phones.newPhone()
  const attempt = next => visit(phone, next).catch(error => [error.message])
  return async next => {
    let faults = await attempt(next)
    // Without an error of the page's own, the machine may have been too busy, or the browser may have given up.
    if (faults.length && !phone.errors.size && choice.isAll) {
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

const sheets = options.sheet ? await writeSheets(phones.browser, folder, visits) : []
await writeIndex(folder, visits)
await phones.stop()

console.log(`The ${options.rough ? 'rough ' : ''}tour: ${visits.length - failed} passed, ${failed} failed`)
console.log(sheets.join('\n') || `${folder}/index.html`)
if (failed || !visits.length) process.exit(1)
