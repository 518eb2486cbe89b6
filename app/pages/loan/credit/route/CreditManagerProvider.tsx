import { type ReactNode, useEffect } from 'react'
import { mirrorHostRoute } from './hostRoute'

/** Wraps the entry screens from which the host may start a credit route: while one shows, the host can walk its steps. */
export function CreditManagerProvider({ children }: { children: ReactNode }) {
  useEffect(mirrorHostRoute, [])
  return children
}
