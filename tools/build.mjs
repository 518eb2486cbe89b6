// Makes the bundles that the host embeds: dist/android and dist/ios, Hermes bytecode with its pictures beside it. Fails when
// one of them does not start.
import { mkdir, readFile, rename, rm, stat } from 'node:fs/promises'
import { run } from './run.mjs'
import { startBundle } from './start.mjs'

const BUNDLES = { android: 'index.android.bundle', ios: 'main.jsbundle' }
const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' }
const hermes = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`

async function build(platform) {
  const folder = `dist/${platform}`
  const bundle = `${folder}/${BUNDLES[platform]}`
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  const files = ['--entry-file', 'index.ts', '--bundle-output', bundle, '--assets-dest', folder]
  const options = ['--platform', platform, '--dev', 'false', '--minify', 'false', '--config', 'metro.config.cjs']
  await run('react-native', ['bundle', ...files, ...options], { stdio: ['ignore', 'ignore', 'inherit'] })
  await startBundle(await readFile(bundle, 'utf8'))
  await run(hermes, ['-emit-binary', '-O', '-w', '-out', `${bundle}.hbc`, bundle])
  await rename(`${bundle}.hbc`, bundle)
  const { size } = await stat(bundle)
  console.log(`${bundle}  ${(size / 1e6).toFixed(1)} MB`)
}

await Promise.all(Object.keys(BUNDLES).map(build))
