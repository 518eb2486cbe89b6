import { routerMap } from 'app/main/routes'
import { type Example, features } from './backend'

/** The example that opens if none is named. Every page has it. */
const DEFAULT = 'default'

/** A page's examples by name, the default first. Several features can add examples to one page. */
export function examplesOf(pageName: string): Record<string, Example> {
  const page = routerMap.get(pageName) ?? pageName
  const named = features.flatMap(({ examples }) => Object.entries(examples?.[page] ?? {}))
  const twice = named.find(([name], index) => named.findIndex(([other]) => other === name) < index)
  if (twice) throw new Error(`The example "${twice[0]}" of ${page} is declared twice`)
  return { [DEFAULT]: {}, ...Object.fromEntries(named) }
}

/** Sets the data that an example needs, and returns the page's start parameters. */
export async function prepareExample(pageName: string, name?: string) {
  const page = routerMap.get(pageName) ?? pageName
  const all = examplesOf(page)
  const example = all[name || DEFAULT]
  if (!example) throw new Error(`${page} has no example "${name}" but: ${Object.keys(all).join(', ')}`)
  await example.given?.()
  return { ...features.find(({ pages }) => pages?.[page])?.pages?.[page], ...example.params }
}
