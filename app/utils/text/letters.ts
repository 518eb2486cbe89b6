export const A_TO_Z = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

type NameOf<Item> = (item: Item) => string | undefined

/** Names that do not begin with a letter from A to Z are listed under "#". */
export function sectionLetterOf(name: string | undefined): string {
  const first = (name ?? '').trim().charAt(0).toUpperCase()
  return /^[A-Z]$/.test(first) ? first : '#'
}

/** A sorted copy. Case and accents do not count, and equal names keep their order. */
export function sortByName<Item>(items: readonly Item[], nameOf: NameOf<Item>): Item[] {
  // One collator for all: `localeCompare` would make one for each pair.
  const collator = new Intl.Collator(undefined, { sensitivity: 'base' })
  return [...items].sort((a, b) => collator.compare(nameOf(a) ?? '', nameOf(b) ?? ''))
}

/** The items by name, under those of `letters` that have any. */
export function sectionsByLetter<Item>(items: readonly Item[], nameOf: NameOf<Item>, letters: string[]) {
  const sections = new Map(letters.map(letter => [letter, [] as Item[]]))
  for (const item of sortByName(items, nameOf)) sections.get(sectionLetterOf(nameOf(item)))?.push(item)
  return [...sections].map(([title, data]) => ({ title, data })).filter(({ data }) => data.length > 0)
}
