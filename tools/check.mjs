// Runs all checks: types, lint and formatting, React Compiler, tests, and a tour of the pages. For everything, or for the
// named folders, files and pages.
import { execFile } from 'node:child_process'
import { extname } from 'node:path'
import { choose } from './choice.mjs'
import { run } from './run.mjs'

const words = process.argv.slice(2)
const choice = choose(words)

/** Always checks the whole project, but only reports the errors of chosen files. */
async function checkTypes() {
  if (choice.isAll) return run('tsc', ['--project', '.'])
  const [error, report] = await new Promise(resolve =>
    execFile('tsc', ['--project', '.', '--pretty', 'false'], { maxBuffer: 1e8 }, (...outcome) => resolve(outcome)),
  )
  // Without a type error in the report, the compiler itself has failed, and has checked nothing.
  if (error && !/\.tsx?\(\d/.test(report)) throw console.error(report || error.message)
  const faults = report.split(/^(?=\S)/m).filter(Boolean)
  const fileOf = fault => fault.split('(')[0]
  const own = faults.filter(fault => choice.hasFile(fileOf(fault)))
  const others = new Set(faults.filter(fault => !own.includes(fault)).map(fileOf))
  if (others.size) console.log(`Type errors elsewhere, not counted: ${[...others].slice(0, 6).join(', ')}`)
  if (own.length) throw console.error(own.join(''))
}

const failed = []
async function check(name, work) {
  const start = Date.now()
  const isSound = await work().then(
    () => true,
    () => false,
  )
  if (!isSound) failed.push(name)
  console.log(`${isSound ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - start) / 1000)} s`)
}

// A whole run loads the machine to its limit: a test that fails gets a second try, and is named if it needed that.
const limits = choice.isAll ? ['--retry=1'] : ['--maxWorkers=2', '--passWithNoTests']
// A filter matches any part of a path: `loan/credit` would take `loan/creditNodes` too.
const filters = choice.code.map(path => (extname(path) ? path : `${path}/`))
await Promise.all([
  check('types', checkTypes),
  check('lint', () => run('biome', ['ci', '--error-on-warnings', '--no-errors-on-unmatched', ...choice.code])),
  check('imports', () => run('node', ['tools/imports.mjs', ...choice.code])),
  check('compiler', () => run('node', ['tools/compiler.mjs', ...choice.code])),
])
await check('tests', () => run('vitest', ['run', ...limits, ...filters]))
if (choice.hasPages) await check('tour', () => run('node', ['tools/tour.mjs', ...words]))
if (failed.length) {
  console.error(`Failed: ${failed.join(', ')}`)
  process.exit(1)
}
