import type { ComponentType } from 'react'

export type RouteRecord<Code = { default: ComponentType<never> }> = {
  /** Loads the screen's code when the screen is first opened. */
  screen: () => Promise<Code>
  /** Supports both themes, and follows the host's dark mode. */
  followsDarkMode?: boolean
  /** The screen below is visible where this one is transparent. */
  isTransparent?: boolean
  /** Further names under which the host and links open the screen. */
  pageNames?: string[]
  /** A business-loan screen: passes the partner bank's gate when the host opens it directly. */
  isGated?: boolean
  /** If given, the screen is only registered when this returns true. */
  available?: () => boolean
}

/**
 * A feature's screens by route name. End each list with `satisfies Routes`, so that TypeScript keeps its names and
 * parameters. The screens' own types are not checked here, because they may need those names: the list of all features
 * checks them.
 */
export type Routes = Record<string, RouteRecord<object>>

type Joined<List> = (List extends unknown ? (list: List) => void : never) extends (all: infer All) => void ? All : never

type WithKnownNames<Lists> = {
  [Index in keyof Lists]: string extends keyof Lists[Index] ? 'a list that ends in `satisfies Routes`' : Lists[Index]
}

/** Joins lists of routes. Throws if a name is declared twice, as a route name or a host's name. */
export function joinRoutes<Lists extends Routes[]>(...lists: WithKnownNames<Lists>) {
  const taken = new Set<string>()
  for (const [route, { pageNames = [] }] of (lists as Routes[]).flatMap(list => Object.entries(list))) {
    for (const name of new Set([route, ...pageNames])) {
      if (taken.has(name)) throw new Error(`The route name "${name}" is declared twice`)
      taken.add(name)
    }
  }
  return Object.assign({}, ...lists) as Joined<Lists[number]>
}
