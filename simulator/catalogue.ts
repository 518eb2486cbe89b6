import { routes } from 'app/main/routes'
import { examplesOf } from './examples'

interface Listed {
  name: string
  /** The folder of its `routes.ts` under `app/pages`, such as "bills/betting". */
  folder: string
  /** The first part of the folder. */
  area: string
  /** The first record of a `routes.ts` is the entry page of its feature. */
  isEntry: boolean
  followsDarkMode: boolean
  /** Without the default. */
  examples: string[]
  /** The examples that are supposed to keep their loader. */
  keepLoading: string[]
}

// Read as text, because importing them would load features that the layer does not list.
const lists = import.meta.glob<string>('../app/pages/**/routes.ts', { query: '?raw', import: 'default', eager: true })

const places = new Map(
  Object.entries(lists).flatMap(([path, text]) => {
    const folder = path.slice('../app/pages/'.length, -'/routes.ts'.length)
    const names = [...text.matchAll(/^ {2}'?([\w/-]+)'?[:,]/gm)].flatMap(([, name = '']) =>
      name in routes ? name : [],
    )
    return names.map((name, index) => [name, { folder, isEntry: index === 0 }] as const)
  }),
)

const depth = ({ folder }: Listed) => folder.split('/').length

/** All registered pages by area. Each area starts with its entry pages; the others are sorted by name. */
export const catalogue = Object.entries(routes)
  .map(([name, { followsDarkMode = false }]): Listed => {
    const { folder, isEntry } = places.get(name) ?? { folder: 'other', isEntry: false }
    const [area = folder] = folder.split('/')
    const all = examplesOf(name)
    const keepLoading = Object.keys(all).filter(example => all[example]?.keepsLoading)
    return { name, folder, area, isEntry, followsDarkMode, examples: Object.keys(all).slice(1), keepLoading }
  })
  .sort(
    (a, b) =>
      a.area.localeCompare(b.area) ||
      Number(b.isEntry) - Number(a.isEntry) ||
      (a.isEntry && depth(a) - depth(b)) ||
      a.name.localeCompare(b.name),
  )
