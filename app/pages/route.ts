import type { ComponentType } from 'react'

export type RouteRecord = {
  /** Loads the screen's code when the screen is first opened. */
  screen: () => Promise<{ default: ComponentType<never> }>
  /** Drawn for both themes: follows the host's dark mode. */
  followsDarkMode?: boolean
  /** Names by which the host asks for the screen, where they differ from the route name. */
  pageNames?: string[]
  /** A business-loan screen: passes the partner bank's gate when the host opens it directly. */
  isGated?: boolean
  /** Registered only when this says so. */
  available?: () => boolean
}

/** A feature's screens by route name. */
export type Routes = Record<string, RouteRecord>
