// Fails on components and hooks that the React Compiler skips, which the builds do silently: they would do all their work
// again in every render. 'use no memo' marks those that are skipped on purpose.
import { readdirSync, readFileSync } from 'node:fs'
import { isMainThread, Worker, workerData } from 'node:worker_threads'
import { transformSync } from '@babel/core'
import { choose } from './choice.mjs'

/** Each worker has to warm up: more of them are hardly faster. */
const MOST_WORKERS = 4
const FILES_FOR_A_WORKER = 150

const listFiles = () =>
  ['app', 'design-kit']
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
    .filter(file => /(?<!\.(test|web))\.tsx?$/.test(file))

/** Reports each function of the file that is skipped, with the first reason. */
function check(file) {
  const source = readFileSync(file, 'utf8')
  const faults = new Map()
  const logEvent = (_, { kind, fnLoc, detail, data }) => {
    if (kind !== 'CompileError' && kind !== 'PipelineError') return
    const place = fnLoc?.start.line
    if (faults.has(place) || source.slice(fnLoc?.start.index, fnLoc?.end.index).includes("'use no memo'")) return
    const { reason = data, details, loc } = detail?.options ?? {}
    faults.set(place, `${file}:${(details?.[0]?.loc ?? loc)?.start?.line ?? place} ${reason}`)
  }
  transformSync(source, {
    filename: file,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [['babel-plugin-react-compiler', { noEmit: true, logger: { logEvent } }]],
  })
  for (const fault of faults.values()) console.error(fault)
  if (faults.size) process.exitCode = 1
}

if (isMainThread) {
  const files = listFiles().filter(choose(process.argv.slice(2)).hasFile)
  const workers = Math.min(MOST_WORKERS, Math.ceil(files.length / FILES_FOR_A_WORKER))
  for (let worker = 0; worker < workers; worker++) {
    const share = files.filter((_, index) => index % workers === worker)
    new Worker(new URL(import.meta.url), { workerData: share }).on('exit', code => {
      process.exitCode ||= code
    })
  }
} else workerData.forEach(check)
