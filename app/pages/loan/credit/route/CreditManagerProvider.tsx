import { type ReactNode, useEffect } from 'react'
import { mirrorHostRoute } from './hostRoute'

const mirror = { users: 0, end() {} }

/** Entry screens may lie on one another, and the host must get one answer to each notice. */
function shareMirror() {
  if (mirror.users++ === 0) mirror.end = mirrorHostRoute()
  return () => {
    if (--mirror.users === 0) mirror.end()
  }
}

/** Wraps the entry screens from which the host may start a credit route: while one shows, the host can walk its steps. */
export function CreditManagerProvider({ children }: { children: ReactNode }) {
  useEffect(shareMirror, [])
  return children
}
