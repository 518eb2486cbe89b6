// Makes the bundles that the host embeds, dist/android and dist/ios: Hermes bytecode with its pictures. The source maps
// are in dist/sourcemaps and do not ship. Fails when a page does not run from the bundles: any page, or any of the
// named ones.
import { mkdir, readFile, rm, stat, writeFile } from 'node:fs/promises'
import { openPages } from './native/pages.mjs'
import { run } from './run.mjs'

const BUNDLES = { android: 'index.android.bundle', ios: 'main.jsbundle' }
const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }
const hermes = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`

/** The bundles as text, which Node.js can run. */
const sources = { android: '.cache/android.js', ios: '.cache/ios.js' }

const MAPS = 'dist/sourcemaps'

async function build(platform) {
  const source = sources[platform]
  const folder = `dist/${platform}`
  const bundle = `${folder}/${BUNDLES[platform]}`
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  const map = `${MAPS}/${BUNDLES[platform]}.map`
  const files = ['--entry-file', 'index.ts', '--bundle-output', source, '--sourcemap-output', `${source}.map`]
  const options = ['--platform', platform, '--dev', 'false', '--minify', 'false', '--config', 'metro.config.cjs']
  await run('react-native', ['bundle', ...files, '--assets-dest', folder, ...options], {
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  // The compiler then leaves the debug tables out of the bytecode, and lays a map of its own beside it.
  await run(hermes, ['-emit-binary', '-O', '-w', '-output-source-map', '-out', bundle, source])
  const compose = ['node_modules/react-native/scripts/compose-source-maps.js', `${source}.map`, `${bundle}.map`]
  await run('node', [...compose, '-o', map])
  await rm(`${bundle}.map`)
  // Its places are the files of the repository, wherever that lies.
  await writeFile(map, (await readFile(map, 'utf8')).replaceAll(`${process.cwd()}/`, ''))
  const { size } = await stat(bundle)
  console.log(`${bundle}  ${(size / 1e6).toFixed(1)} MB`)
}

for (const folder of ['.cache', MAPS]) await mkdir(folder, { recursive: true })
await Promise.all(Object.keys(BUNDLES).map(build))
if (!(await openPages(sources, process.argv.slice(2)))) process.exit(1)
