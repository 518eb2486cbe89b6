import { useIsFocused } from '@react-navigation/native'
import { useIsAppActive } from 'app/platform/appState'
import { useState } from 'react'

/** Counts what lies over a screen. An id counts once, and closing one that is not open changes nothing. */
export interface ModalCounter {
  /** Gives the id back, or one of its own making. */
  open: (id?: string) => string
  close: (id: string) => void
  reset: () => void
}

const newId = () => `modal-${Date.now()}-${Math.random()}`

/**
 * Polling is allowed while the screen is on top, the app is in the foreground and nothing lies over the screen. Every
 * dialog of the screen registers with `modalCounter`.
 */
export function usePollingControl() {
  const isFocused = useIsFocused()
  const appActive = useIsAppActive()
  const [openModals, setOpenModals] = useState<readonly string[]>([])
  const modalCounter: ModalCounter = {
    open(id = newId()) {
      setOpenModals(ids => (ids.includes(id) ? ids : [...ids, id]))
      return id
    },
    close: id => setOpenModals(ids => ids.filter(other => other !== id)),
    reset: () => setOpenModals([]),
  }
  const modalCount = openModals.length
  return { isFocused, appActive, modalCount, pollingEnabled: isFocused && appActive && modalCount === 0, modalCounter }
}
