// Reads what a command is to check: everything, or the folders, files and pages named after it.
import { existsSync, globSync, readFileSync } from 'node:fs'
import { dirname, relative, resolve } from 'node:path'

const isInside = (file, path) => file === path || file.startsWith(`${path}/`)

/** The folder of each route record, by its name. */
function pageFolders() {
  const namesIn = file => [...readFileSync(file, 'utf8').matchAll(/^ {2}(?:{ )?'?(\w+)'?:/gm)].map(([, name]) => name)
  return new Map(globSync('app/**/routes.ts').flatMap(file => namesIn(file).map(name => [name, dirname(file)])))
}

/**
 * A word is a path (`app/pages/remit`, or just `remit` below `app/pages`), or else the name of a page, in which `*`
 * stands for anything. `Page:example` names one example.
 */
export function choose(words) {
  const folders = pageFolders()
  const paths = []
  const names = []
  for (const word of words) {
    const path = [word, `app/pages/${word}`].find(existsSync)
    const [name, example] = word.split(':')
    if (path) paths.push(relative('.', resolve(path)))
    else names.push({ word, pattern: new RegExp(`^${name.replaceAll('*', '.*')}$`, 'i'), example })
  }
  const pagesOf = ({ pattern }) => [...folders.keys()].filter(page => pattern.test(page))
  const unknown = names.find(name => !pagesOf(name).length)
  if (unknown) {
    console.error(`No folder, file or page is called ${unknown.word}`)
    process.exit(2)
  }
  const isAll = words.length === 0
  const isInPaths = page => isAll || paths.some(path => isInside(folders.get(page) ?? '', path))
  const namings = page => names.filter(({ pattern }) => pattern.test(page))
  const hasPage = page => isInPaths(page) || namings(page).length > 0
  const code = [...new Set([...paths, ...names.flatMap(pagesOf).map(page => folders.get(page))])]
  return {
    isAll,
    /** Names the folder of its pictures. */
    label:
      words
        .join('+')
        .replaceAll('app/pages/', '')
        .replace(/[^\w+]+/g, '-')
        .slice(0, 80) || 'all',
    /** The paths that were named, and the folders of the pages that were. */
    code,
    hasFile: file => isAll || code.some(path => isInside(file, path)),
    hasPages: [...folders.keys()].some(hasPage),
    hasPage,
    namesExample: (page, example) => namings(page).some(name => name.example === example),
    hasExample: (page, example) =>
      isInPaths(page) || namings(page).some(name => name.example === undefined || name.example === (example ?? '')),
  }
}
