import type { ReactNode } from 'react'
import { portal } from './portal'

/**
 * The place of one kind of thing that any code can open, one at a time: while it is taken, opening changes nothing.
 * It is free again when the element is removed, and when the container that drew it closes.
 */
export function createSlot() {
  let key: number | undefined
  return {
    /** Gives the key of what is open now; nothing when there is no screen to draw on. */
    open(element: ReactNode) {
      if (key === undefined || !portal.has(key)) key = portal.add(element)
      return key
    },
    close() {
      if (key !== undefined) portal.remove(key)
      key = undefined
    },
  }
}
export type Slot = ReturnType<typeof createSlot>
