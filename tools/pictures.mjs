// Puts pictures of the phone side by side.
import { writeFile } from 'node:fs/promises'
import { pathToFileURL } from 'node:url'

/** More would make the words too small to read. */
const COLUMNS = 5
const ON_A_SHEET = 10

const STYLE = `body { margin: 0; background: #d9d6cf; font: 14px system-ui }
main { display: inline-grid; grid-template-columns: repeat(${COLUMNS}, auto) }
figure { margin: 8px; width: min-content } figcaption { padding: 4px 0; overflow-wrap: anywhere }`

const figure = ({ file, title }, loading) =>
  `<figure><figcaption>${title}</figcaption><img src="${encodeURIComponent(file)}" loading="${loading}" alt=""></figure>`

const html = (pictures, loading) =>
  `<!doctype html><meta charset="utf-8"><title>Pages</title><style>${STYLE}</style>
<main>${pictures.map(picture => figure(picture, loading)).join('')}</main>`

export const writeIndex = (folder, pictures) => writeFile(`${folder}/index.html`, html(pictures, 'lazy'))

/** Makes one picture of every ten in the folder; returns their paths. */
export async function writeSheets(browser, folder, pictures) {
  const page = await browser.newPage({ viewport: { width: 2200, height: 1700 } })
  const sheets = []
  for (let first = 0; first < pictures.length; first += ON_A_SHEET) {
    const path = `${folder}/sheet-${sheets.length + 1}.png`
    await writeFile(`${folder}/index.html`, html(pictures.slice(first, first + ON_A_SHEET), 'eager'))
    await page.goto(pathToFileURL(`${folder}/index.html`).href)
    await page.locator('main').screenshot({ path })
    sheets.push(path)
  }
  await page.close()
  return sheets
}
