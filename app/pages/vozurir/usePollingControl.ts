import { useIsFocused } from '@react-navigation/native'
import { useIsAppActive } from 'app/platform/appState'
import { useIsInFront } from 'design-kit/overlay/portal'
import { useState } from 'react'

/** Counts what covers a screen. Each id counts once, and closing an unknown id has no effect. */
export interface ModalCounter {
  /** Returns the id, or a new one if none is passed. */
  open: (id?: string) => string
  close: (id: string) => void
  reset: () => void
}

const newId = () => `modal-${Date.now()}-${Math.random()}`

/**
 * Polling is enabled while the screen has the focus, the app is active and nothing covers the screen. Every dialog of
 * the screen has to register with `modalCounter`.
 */
export function usePollingControl() {
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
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
  const pollingEnabled = isFocused && isInFront && appActive && modalCount === 0
  return { isFocused, appActive, modalCount, pollingEnabled, modalCounter }
}
