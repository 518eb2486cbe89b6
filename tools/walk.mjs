// Lets a script go through a journey in the layer, and puts the pictures that it takes side by side.
import { mkdir, rm } from 'node:fs/promises'
import { resolve } from 'node:path'
import { LEAKS, startPhones } from './phone.mjs'
import { writeSheets } from './pictures.mjs'

/** How long a step waits for its element, and for a loader to end, in ms. */
const PATIENCE = 6000

/** `walk('remit', async ({ open, type, tap, shot }) => { … })`. Each step waits until the page has settled. */
export async function walk(name, journey) {
  process.chdir(resolve(import.meta.dirname, '..'))
  const folder = resolve('dist/walk', name)
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  const phones = await startPhones({ isForgiving: true })
  const phone = await phones.newPhone()
  const { page } = phone
  const pictures = []

  async function settle(patience = PATIENCE) {
    await phone.settle({ patience })
    for (const error of phone.errors) console.error(`✗ ${error.split('\n').slice(0, 4).join('\n')}`)
    phone.errors.clear()
  }
  const step =
    action =>
    async (...args) => {
      await action(...args)
      await settle()
    }
  /** Waits for an element; resolves with the topmost visible one of the first locator that finds any. */
  async function find(...kinds) {
    const shown = kinds.map(kind => kind.filter({ visible: true }).last())
    await shown
      .reduce((a, b) => a.or(b))
      .first()
      .waitFor({ timeout: PATIENCE })
    for (const kind of shown) if (await kind.count()) return kind
  }
  const named = text => [
    page.getByText(text, { exact: true }),
    page.getByLabel(text, { exact: true }),
    page.getByTestId(text),
    page.getByText(text),
  ]
  const fields = page.locator('input, textarea').filter({ visible: true })
  const tell = message => page.evaluate(message => postMessage(message), message)

  async function shot(title = '') {
    const file = `${pictures.length + 1}.png`
    // Sheets and dialogs slide in.
    await page.waitForTimeout(250)
    await page.screenshot({ path: `${folder}/${file}` })
    pictures.push({ file, title: `${pictures.length + 1} ${title}` })
    const leak = (await phone.look()).words.match(LEAKS)
    if (leak) console.error(`✗ Picture ${pictures.length} shows "${leak[0]}"`)
  }

  const steps = {
    page,
    shot,
    /** `open('LoanHome', { example: 'overdue', width: 320, dark: true, platform: 'ios', …start parameters })` */
    async open(name, settings) {
      await phone.open(name, settings)
      await settle(4 * PATIENCE)
    },
    /** By text, label or test id, or at a point: `tap(180, 400)`. */
    tap: step(async (what, y) =>
      y === undefined ? (await find(...named(what))).click({ timeout: PATIENCE }) : page.mouse.click(what, y),
    ),
    /** Into the field with this placeholder or label, or with this number, from 0. */
    type: step(async (where, text) => {
      const kinds =
        typeof where === 'number' ? [fields.nth(where)] : [page.getByPlaceholder(where), page.getByLabel(where)]
      await (await find(...kinds)).fill(String(text), { timeout: PATIENCE })
      // Pages request the price of a typed amount after a pause.
      await page.waitForTimeout(500)
    }),
    scroll: step(async (distance = 600) => {
      await page.mouse.move(160, 450)
      await page.mouse.wheel(0, distance)
    }),
    back: step(() => tell({ press: 'back' })),
    notify: step((notice, payload) => tell({ notice, payload })),
    wait: step(ms => page.waitForTimeout(ms)),
    words: async () => (await phone.look()).words,
  }
  try {
    await journey(steps)
  } catch (error) {
    console.error(`✗ ${error.message.split('\n').slice(0, 4).join('\n')}\n${error.stack.split('\n').at(-2)}`)
    await shot('where it stopped')
    process.exitCode = 1
  }
  console.log((await writeSheets(phones.browser, folder, pictures)).join('\n'))
  await phones.stop()
}
