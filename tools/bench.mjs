// Measures what people on cheap phones wait for, on a processor slowed down four times: the code that start-up needs, the
// time until the first screen, and a table of all pages, or of the named ones.
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import vm from 'node:vm'
import { tellChains } from './bench-chain.mjs'
import { checkFundChart } from './bench-chart.mjs'
import { IDLE_MS, startLayer } from './bench-page.mjs'
import { checkPaymentCode } from './bench-qr.mjs'
import { choose } from './choice.mjs'
import { startBundle } from './native/start.mjs'
import { startPhones } from './phone.mjs'
import { inParallel } from './run.mjs'

const SLOWDOWN = 4
const AIMS_MS = [500, 250]
/** A page that takes too long is measured this many times, and its best time counts. */
const ROUNDS = 3

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { times: { type: 'boolean' }, chains: { type: 'boolean' } },
})
const choice = choose(positionals)
/** A slowed browser keeps more than a core busy, and would slow the others further. */
const workers = choice.isAll ? Math.ceil(availableParallelism() / 3) : 1

/** How much of the bundle's code runs before the first screen shows. */
async function tellStartupCode() {
  const { default: Metro } = await import('metro')
  const config = await Metro.loadConfig({ config: 'metro.config.cjs' }, { reporter: { update() {} } })
  const { code } = await Metro.runBuild(config, { entry: 'index.ts', platform: 'android', minify: false })
  const sizes = { all: [], ran: [] }
  const onModule = (kind, module) => sizes[kind].push(module.toString().length)
  const [fault] = await startBundle(new vm.Script(code), { onModule })
  if (fault) throw new Error(fault)
  const megabytes = sizes => (sizes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(2)
  const { all, ran } = sizes
  console.log(`Start-up code  ${megabytes(ran)} of ${megabytes(all)} MB, ${ran.length} of ${all.length} modules`)
}

/** Fills in the rows; resolves with the best time until the first screen. */
async function measure(phones, rows) {
  let start = Infinity
  let open = rows
  for (let round = 0; round < ROUNDS; round++) {
    const layers = []
    await inParallel(open, workers, async () => {
      const layer = await startLayer(phones, SLOWDOWN)
      layers.push(layer)
      start = Math.min(start, layer.startedIn)
      return async row => {
        const { time, requests } = await layer.open(row)
        row.time = Math.min(row.time ?? Infinity, time)
        if (round === 0) Object.assign(row, { requests }, options.times ? {} : await layer.measure())
      }
    })
    for (const layer of layers) await layer.close()
    // The first pages also load the code that others share. So every second round runs in reverse.
    open = open.filter(({ time }) => time > Math.min(...AIMS_MS)).reverse()
  }
  return start
}

const { round } = Math
const frameAt = (frames, share) => round(frames[Math.floor(share * (frames.length - 1))])

const OPENING = { ms: ({ time }) => round(time), requests: ({ requests }) => requests }
const IN_USE = {
  'idle: requests': ({ idle }) => idle.requests,
  redraws: ({ idle }) => idle.redraws.length,
  largest: ({ idle }) => Math.max(0, ...idle.redraws),
  'frame: ms': ({ frames }) => (frames.length ? frameAt(frames, 0.5) : ''),
  longest: ({ frames }) => (frames.length ? frameAt(frames, 1) : ''),
  'key: redraws': ({ key }) => key?.redraws.toFixed(1) ?? '',
  components: ({ key }) => (key ? round(key.components) : ''),
  'requests of 5': ({ key }) => key?.requests ?? '',
}

const COLUMNS = options.times ? OPENING : { ...OPENING, ...IN_USE }

function tellTable(rows) {
  const width = Math.max(...rows.map(row => row.title.length))
  const line = (title, cell) =>
    [title.padEnd(width), ...Object.keys(COLUMNS).map(name => String(cell(name)).padStart(Math.max(name.length, 5)))]
      .join('  ')
      .trimEnd()
  console.log(line('', name => name))
  for (const row of rows.toSorted((a, b) => b.time - a.time)) console.log(line(row.title, name => COLUMNS[name](row)))
  if (!options.times)
    console.log(`Idle is ${IDLE_MS / 1000} s without a touch; the largest redraw is counted in components.`)
  for (const aim of AIMS_MS)
    console.log(`${rows.filter(({ time }) => time <= aim).length} of ${rows.length} stand within ${aim} ms`)
}

const isWhole = !options.times && !options.chains
if (choice.isAll && isWhole) await tellStartupCode()
const phones = await startPhones({ isForgiving: !choice.isAll, isOneBundle: true })
const rows = (await phones.listPages()).flatMap(({ name, examples, keepLoading }) =>
  [undefined, ...examples]
    .filter(example => (example ? choice.namesExample(name, example) : choice.hasExample(name)))
    .map(example => ({
      name,
      example,
      title: example ? `${name}:${example}` : name,
      mayLoad: keepLoading.includes(example ?? 'default'),
    })),
)
if (options.chains) {
  await tellChains(phones, rows, workers)
} else {
  console.log(`First screen   ${round(await measure(phones, rows))} ms after the start`)
  tellTable(rows)
}
const watches = page => isWhole && choice.hasPage(page)
const isCodeSound = !watches('VozuRirHome') || (await checkPaymentCode(phones))
const isChartSound = !watches('FundDetail') || (await checkFundChart(phones, SLOWDOWN))
await phones.stop()
if (!isCodeSound || !isChartSound) process.exit(1)
