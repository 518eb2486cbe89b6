import { createContext, Fragment, type ReactNode, useContext, useId, useLayoutEffect } from 'react'
import { create } from 'zustand'

type Entry = { key: number; element: ReactNode }
type Host = { id: string; entries: Entry[] }

/** The host app may open several containers of the layer, one over another: the newest is the one in front. */
const usePortal = create<{ hosts: Host[] }>(() => ({ hosts: [] }))
let lastKey = 0

const change = (update: (hosts: Host[]) => Host[]) => usePortal.setState(({ hosts }) => ({ hosts: update(hosts) }))

/** Where dialogs and loaders that any code can open are drawn, above every screen. */
export const portal = {
  /** Gives nothing, and draws nothing, when no host is mounted. */
  add(element: ReactNode): number | undefined {
    const front = usePortal.getState().hosts.at(-1)
    if (!front) return
    const key = ++lastKey
    change(hosts =>
      hosts.map(host => (host === front ? { ...host, entries: [...host.entries, { key, element }] } : host)),
    )
    return key
  },
  remove(key: number) {
    change(hosts => hosts.map(host => ({ ...host, entries: host.entries.filter(entry => entry.key !== key) })))
  },
  /** False also when the container that drew it was closed. */
  has: (key: number) => usePortal.getState().hosts.some(host => host.entries.some(entry => entry.key === key)),
}

const HostId = createContext<string | undefined>(undefined)

/** Whether the container around this component is the one in front. */
export function useIsInFront(): boolean {
  const id = useContext(HostId)
  return usePortal(({ hosts }) => hosts.at(-1)?.id === id)
}

export function PortalHost({ children }: { children?: ReactNode }) {
  const id = useId()
  const entries = usePortal(({ hosts }) => hosts.find(host => host.id === id)?.entries)
  // Before the effects of the screens inside, which may already open a dialog.
  useLayoutEffect(() => {
    change(hosts => [...hosts, { id, entries: [] }])
    return () => change(hosts => hosts.filter(host => host.id !== id))
  }, [id])
  return (
    <HostId value={id}>
      {children}
      {entries?.map(({ key, element }) => (
        <Fragment key={key}>{element}</Fragment>
      ))}
    </HostId>
  )
}
