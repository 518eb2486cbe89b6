// Opens every page of the layer once, and again in dark mode where it follows that. Fails on an error, on a request that
// no stand-in answers, on an empty screen and on a loader that stays. The pictures are in dist/tour/index.html.
import { mkdir, rm, writeFile } from 'node:fs/promises'
import { availableParallelism } from 'node:os'
import { inParallel, isBlank, settled, startPhones } from './phone.mjs'

const FOLDER = 'dist/tour'
const phones = await startPhones()
const pages = (await phones.listPages()).flatMap(({ name, followsDarkMode }) => [
  { name, file: `${name}.png`, params: {} },
  ...(followsDarkMode ? [{ name, file: `${name}-dark.png`, params: { isDarkMode: true } }] : []),
])
await rm(FOLDER, { recursive: true, force: true })
await mkdir(FOLDER, { recursive: true })

const failures = []
await inParallel(pages, availableParallelism(), async ({ name, file, params }) => {
  const context = await phones.browser.newContext({ viewport: { width: 360, height: 740 } })
  const page = await context.newPage()
  const faults = []
  page.on('pageerror', error => faults.push(error.stack ?? String(error)))
  page.on('console', message => message.type() === 'error' && faults.push(message.text()))
  try {
    await page.goto(phones.address(name, params))
    if (!(await settled(page)))
      faults.push((await isBlank(page)) ? 'The screen is empty.' : 'The page goes on loading.')
  } catch (error) {
    faults.push(error.message)
  }
  await page.screenshot({ path: `${FOLDER}/${file}` })
  await context.close()
  if (faults.length) failures.push(`${file.replace('.png', '')}: ${[...new Set(faults)].join('\n  ')}`)
})
await phones.stop()

const figures = pages.map(
  ({ name, file }) => `<figure><img src="${file}" loading="lazy" alt=""><figcaption>${name}</figcaption></figure>`,
)
const style = `body { margin: 24px; background: #f0eee9; font: 14px system-ui }
main { display: grid; grid-template-columns: repeat(auto-fill, 240px); gap: 24px }
figure { margin: 0 } img { width: 240px; border-radius: 12px } figcaption { padding: 6px 2px }`
await writeFile(
  `${FOLDER}/index.html`,
  `<!doctype html><meta charset="utf-8"><title>All pages</title><style>${style}</style><main>${figures.join('')}</main>`,
)

for (const failure of failures) console.error(failure)
console.log(`The tour: ${pages.length} pictures in ${FOLDER}/index.html`)
console.log(`${pages.length - failures.length} passed, ${failures.length} failed`)
if (failures.length) process.exit(1)
