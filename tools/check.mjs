// All that decides whether a change is sound: types, lint and formatting, what the React Compiler can handle, tests, and a
// tour of every page.
import { run } from './run.mjs'

try {
  await Promise.all([
    run('tsc', ['--project', '.']),
    run('biome', ['ci', '--error-on-warnings']),
    run('node', ['tools/compiler.mjs']),
  ])
  await run('vitest', ['run', '--silent=passed-only'])
  await run('node', ['tools/tour.mjs'])
} catch (error) {
  console.error(error.message)
  process.exit(1)
}
