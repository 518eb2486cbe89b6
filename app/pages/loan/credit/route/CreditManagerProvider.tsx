import { type ReactNode, useEffect } from 'react'
import { mirrorHostRoute } from './hostRoute'

const mirror = { users: 0, end() {} }

/** Several entry screens may be mounted at once, but the host must get only one answer to each notice. */
function shareMirror() {
  if (mirror.users++ === 0) mirror.end = mirrorHostRoute()
  return () => {
    if (--mirror.users === 0) mirror.end()
  }
}

/**
 * Wraps the entry screens where the host may start a credit route. While one is mounted, the host can go through its
 * steps.
 */
export function CreditManagerProvider({ children }: { children: ReactNode }) {
  useEffect(shareMirror, [])
  return children
}
