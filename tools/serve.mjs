// Builds the simulator into a folder of this run's own, and serves it on a port of its own.
import { appendFileSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import { stripVTControlCharacters } from 'node:util'
import { build, preview } from 'vite'

/** The simulator's own files come straight from the browser's cache, not by way of the back-end's stand-in. */
const PAST_THE_WORKER = `
addEventListener('install', event => event.addRoutes?.({ condition: { urlPattern: '/*' }, source: 'network' }))`

/** Skips files that do not build, and reports them. Code that uses such a file fails when it runs; the rest works. */
async function buildWhatBuilds(settings) {
  const broken = new Set()
  const leaveOut = { name: 'leave-out', enforce: 'pre', load: id => (broken.has(id) ? 'export {}' : null) }
  for (;;) {
    try {
      return await build({ ...settings, plugins: [leaveOut, missingScreens] })
    } catch (error) {
      const known = broken.size
      for (const { id, loc, message } of error.errors ?? [error]) {
        const text = stripVTControlCharacters(message)
        const file = id ?? loc?.file ?? text.match(/ from "(\/[^"]+)"/)?.[1]
        if (!file || broken.has(file)) continue
        broken.add(file)
        console.warn(`Left out, since it does not build: ${relative('.', file)}\n  ${text.split('\n')[0]}`)
      }
      if (broken.size === known) throw error
    }
  }
}

/** A route to a file that does not exist yet must not break the other routes. */
const missingScreens = {
  name: 'missing-screens',
  resolveId: (id, importer = '') =>
    importer.endsWith('/routes.ts') && /^(\.|app\/)/.test(id) ? `\0missing:${id}` : null,
  load: id =>
    id.startsWith('\0missing:') ? `export default () => { throw new Error('No file ${id.slice(9)}') }` : null,
}

/**
 * `isForgiving`: skips files that do not build, because others may be working on them. `isOneBundle`: minified and in one
 * file, as on a phone. A module still runs when it is first needed, but is already loaded.
 */
export async function serve({ isForgiving = false, isOneBundle = false }) {
  const outDir = mkdtempSync(join(tmpdir(), 'simulator-'))
  process.on('exit', () => rmSync(outDir, { recursive: true, force: true }))
  const shape = { minify: isOneBundle, rolldownOptions: { output: { codeSplitting: !isOneBundle } } }
  const settings = { logLevel: 'silent', build: { outDir, ...shape, reportCompressedSize: false } }
  await (isForgiving ? buildWhatBuilds(settings) : build(settings))
  appendFileSync(join(outDir, 'mockServiceWorker.js'), PAST_THE_WORKER)
  const headers = { 'cache-control': 'max-age=86400, immutable' }
  const server = await preview({ ...settings, preview: { port: 0, headers } })
  return { address: server.resolvedUrls.local[0], close: () => server.close() }
}
