// Makes the bundles that the host embeds: dist/android and dist/ios, Hermes bytecode with its pictures beside it. Fails when
// a page does not run from them: any, or any of those that are named.
import { mkdir, rm, stat } from 'node:fs/promises'
import { openPages } from './native/pages.mjs'
import { run } from './run.mjs'

const BUNDLES = { android: 'index.android.bundle', ios: 'main.jsbundle' }
const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }
const hermes = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`

/** The bundles as text, which Node.js can run. */
const sources = { android: '.cache/android.js', ios: '.cache/ios.js' }

async function build(platform) {
  const folder = `dist/${platform}`
  const bundle = `${folder}/${BUNDLES[platform]}`
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  const files = ['--entry-file', 'index.ts', '--bundle-output', sources[platform], '--assets-dest', folder]
  const options = ['--platform', platform, '--dev', 'false', '--minify', 'false', '--config', 'metro.config.cjs']
  await run('react-native', ['bundle', ...files, ...options], { stdio: ['ignore', 'ignore', 'inherit'] })
  await run(hermes, ['-emit-binary', '-O', '-w', '-out', bundle, sources[platform]])
  const { size } = await stat(bundle)
  console.log(`${bundle}  ${(size / 1e6).toFixed(1)} MB`)
}

await mkdir('.cache', { recursive: true })
await Promise.all(Object.keys(BUNDLES).map(build))
if (!(await openPages(sources, process.argv.slice(2)))) process.exit(1)
