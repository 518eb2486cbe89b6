import { createContext, type ReactNode, useContext, useId, useLayoutEffect } from 'react'
import { create } from 'zustand'
import { Contained } from '../Contained'

type Entry = { key: number; slot: object; element: ReactNode }
type Host = { id: string; entries: Entry[] }

/** The host app may open several containers of the layer, one over another: the newest is the one in front. */
const usePortal = create<{ hosts: Host[] }>(() => ({ hosts: [] }))
let lastKey = 0

const change = (update: (hosts: Host[]) => Host[]) => usePortal.setState(({ hosts }) => ({ hosts: update(hosts) }))
const front = () => usePortal.getState().hosts.at(-1)
export const frontId = () => front()?.id
const remove = (isMeant: (entry: Entry) => boolean) => {
  if (!usePortal.getState().hosts.some(({ entries }) => entries.some(isMeant))) return
  change(hosts => hosts.map(host => ({ ...host, entries: host.entries.filter(entry => !isMeant(entry)) })))
}

/**
 * The place of one kind of dialog or loader that any code can open, above every screen. Each container has one: while it
 * is taken, opening changes nothing. What is open goes with its container.
 */
export function createSlot() {
  const find = (host?: Host) => host?.entries.find(entry => entry.slot === slot)
  const slot = {
    /** Gives the key of what is open in front; nothing when there is no screen to draw on. */
    open(element: ReactNode): number | undefined {
      const target = front()
      if (!target) return
      const taken = find(target)
      if (taken) return taken.key

      const entry = { key: ++lastKey, slot, element }
      change(hosts => hosts.map(host => (host === target ? { ...host, entries: [...host.entries, entry] } : host)))
      return entry.key
    },
    /** Runs the action at once, or as soon as what is open in front has gone. */
    whenFree(action: () => void) {
      if (!find(front())) return action()
      const stop = usePortal.subscribe(() => {
        if (find(front())) return
        stop()
        action()
      })
    },
    /** Removes what is open, in all containers: the one who asks may be a screen beneath. */
    close: () => remove(entry => entry.slot === slot),
    remove: (key?: number) => remove(entry => entry.key === key),
  }
  return slot
}
export type Slot = ReturnType<typeof createSlot>

export const HostId = createContext<string | undefined>(undefined)

/** Whether the container around this component is the one in front. */
export function useIsInFront(): boolean {
  const id = useContext(HostId)
  return usePortal(({ hosts }) => hosts.at(-1)?.id === id)
}

/** For what follows the container around this component without being drawn again. */
export function useContainer() {
  const id = useContext(HostId)
  return {
    isInFront: () => frontId() === id,
    /** Calls back whenever that may have changed. Returns what ends this. */
    onChange: usePortal.subscribe,
  }
}

export function PortalHost({ children }: { children?: ReactNode }) {
  const id = useId()
  const host = usePortal(({ hosts }) => hosts.find(host => host.id === id))
  // Before the effects of the screens inside, which may already open a dialog.
  useLayoutEffect(() => {
    change(hosts => [...hosts, { id, entries: [] }])
    return () => change(hosts => hosts.filter(host => host.id !== id))
  }, [id])
  return (
    <HostId value={id}>
      {children}
      {host?.entries.map(({ key, element }) => (
        <Contained key={key} onFailure={() => remove(entry => entry.key === key)}>
          {element}
        </Contained>
      ))}
    </HostId>
  )
}
