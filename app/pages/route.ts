import type { ComponentType } from 'react'

export type RouteRecord<Code = { default: ComponentType<never> }> = {
  /** Loads the screen's code when the screen is first opened. */
  screen: () => Promise<Code>
  /** Drawn for both themes: follows the host's dark mode. */
  followsDarkMode?: boolean
  /** The screen below is visible where this one is transparent. */
  isTransparent?: boolean
  /** Names by which the host asks for the screen, where they differ from the route name. */
  pageNames?: string[]
  /** A business-loan screen: passes the partner bank's gate when the host opens it directly. */
  isGated?: boolean
  /** Registered only when this says so. */
  available?: () => boolean
}

/**
 * A feature's screens by route name. A list ends in `satisfies Routes`, which keeps its names and parameters known. It
 * does not look into the code, whose types may need those names: the list of features does that.
 */
export type Routes = Record<string, RouteRecord<object>>

type Joined<List> = (List extends unknown ? (list: List) => void : never) extends (all: infer All) => void ? All : never

type WithKnownNames<Lists> = {
  [Index in keyof Lists]: string extends keyof Lists[Index] ? 'a list that ends in `satisfies Routes`' : Lists[Index]
}

/** Makes one list of many. Throws when two screens answer to the same name, be it a route's or the host's. */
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
