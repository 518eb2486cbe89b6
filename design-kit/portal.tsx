import { Fragment, type ReactNode, useEffect } from 'react'
import { create } from 'zustand'

type Entry = { key: number; element: ReactNode }

const usePortal = create<{ mounted: boolean; entries: Entry[] }>(() => ({ mounted: false, entries: [] }))
const closeListeners = new Set<() => void>()
let lastKey = 0

/** Where dialogs and loaders that any code can open are drawn, above every screen. */
export const portal = {
  isMounted: () => usePortal.getState().mounted,
  add(element: ReactNode) {
    const key = ++lastKey
    usePortal.setState(({ entries }) => ({ entries: [...entries, { key, element }] }))
    return key
  },
  remove(key: number) {
    usePortal.setState(({ entries }) => ({ entries: entries.filter(entry => entry.key !== key) }))
  },
  /** Called when the layer closes, with all that was still drawn; a dialog kind frees its slot here. */
  onClose(listener: () => void) {
    closeListeners.add(listener)
  },
}

export function PortalHost({ children }: { children?: ReactNode }) {
  const entries = usePortal(state => state.entries)
  useEffect(() => {
    usePortal.setState({ mounted: true })
    return () => {
      usePortal.setState({ mounted: false, entries: [] })
      for (const listener of closeListeners) listener()
    }
  }, [])
  return (
    <>
      {children}
      {entries.map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
    </>
  )
}
