import { createContext, type ReactNode, useContext, useId, useLayoutEffect } from 'react'
import { create } from 'zustand'
import { Contained } from '../Contained'

type Entry = { key: number; slot: object; container: string; element: ReactNode }

const usePortal = create(() => ({
  /** The host app may open several containers of the layer, one over another: the last is the one in front. */
  containers: [] as string[],
  /** The dialogs and loaders that are open. */
  entries: [] as Entry[],
}))
let lastKey = 0

export const frontId = () => usePortal.getState().containers.at(-1)

/** The containers that the host is closing. */
export const closing = new Set<string | undefined>()

/** False once the host closes the container, although Android keeps its screens mounted for a while. */
export const isOpen = (id = '') => usePortal.getState().containers.includes(id) && !closing.has(id)

/**
 * A container that the host has closed must no longer count as the one in front: Android unmounts it up to 10 s later. The
 * lowest one counts until then. It covers no other, and may belong to the host's home, which stays.
 */
export const noteClosed = (id?: string) =>
  usePortal.setState(({ containers }) => ({
    containers: containers.filter((container, place) => place === 0 || container !== id),
  }))

/** How long a container that opens may take to cover the screen, in ms. Until then the one beneath takes touches. */
const CONTAINER_COMES = 3000
let lastOpened = 0

/** A touch proves that its container is in front: those above it have closed. */
export function noteTouched(id = '') {
  if (frontId() === id || performance.now() - lastOpened < CONTAINER_COMES) return
  usePortal.setState(({ containers }) => {
    const place = containers.indexOf(id)
    return { containers: [...(place < 0 ? containers : containers.slice(0, place)), id] }
  })
}

const remove = (isMeant: (entry: Entry) => boolean) => {
  if (!usePortal.getState().entries.some(isMeant)) return
  usePortal.setState(({ entries }) => ({ entries: entries.filter(entry => !isMeant(entry)) }))
}

/**
 * A slot for one kind of dialog or loader, which any code can open above all screens. In each container it shows one
 * element at a time: `open` does nothing while another one is open. The element closes with its container.
 */
export function createSlot() {
  const findInFront = () => {
    const container = frontId()
    return usePortal.getState().entries.find(entry => entry.slot === slot && entry.container === container)
  }
  const slot = {
    /** Returns the key of the element that is open in the front container; undefined when there is no container. */
    open(element: ReactNode): number | undefined {
      const container = frontId()
      if (!container) return
      const taken = findInFront()
      if (taken) return taken.key

      const entry = { key: ++lastKey, slot, container, element }
      usePortal.setState(({ entries }) => ({ entries: [...entries, entry] }))
      return entry.key
    },
    /** Runs the action at once, or as soon as the element that is open in front has closed. */
    whenFree(action: () => void) {
      if (!findInFront()) return action()
      const stop = usePortal.subscribe(() => {
        if (findInFront()) return
        stop()
        action()
      })
    },
    /** Closes the element in all containers: the caller may be a screen in a container beneath. */
    close: () => remove(entry => entry.slot === slot),
    remove: (key?: number) => remove(entry => entry.key === key),
  }
  return slot
}
export type Slot = ReturnType<typeof createSlot>

export const ContainerId = createContext<string | undefined>(undefined)

/** Whether the container around this component is the one in front. */
export function useIsInFront(): boolean {
  const id = useContext(ContainerId)
  return usePortal(({ containers }) => containers.at(-1) === id)
}

/** Runs the action at once, or as soon as this container is in front. If it closes before, the action never runs. */
export function whenInFront(id: string | undefined, action: () => void) {
  if (frontId() === id) return closing.has(id) ? undefined : action()
  const stop = usePortal.subscribe(({ containers }) => {
    const isInFront = containers.at(-1) === id
    if (!isInFront && containers.includes(id ?? '')) return
    stop()
    if (isInFront) action()
  })
}

/** The container around this component. A change does not re-render the component. */
export function useContainer() {
  const id = useContext(ContainerId)
  return {
    getId: () => id,
    isInFront: () => frontId() === id,
    /** Calls back whenever that may have changed. Returns the unsubscribe function. */
    onChange: usePortal.subscribe,
  }
}

export function Portal({ children }: { children?: ReactNode }) {
  const id = useId()
  const entries = usePortal(({ entries }) => entries)
  // A layout effect runs before the effects of the screens inside, which may already open a dialog.
  useLayoutEffect(() => {
    usePortal.setState(({ containers }) => ({ containers: [...containers, id] }))
    lastOpened = performance.now()
    return () =>
      usePortal.setState(({ containers, entries }) => ({
        containers: containers.filter(container => container !== id),
        entries: entries.filter(entry => entry.container !== id),
      }))
  }, [id])
  return (
    <ContainerId value={id}>
      {children}
      {entries
        .filter(entry => entry.container === id)
        .map(({ key, element }) => (
          <Contained key={key} onFailure={() => remove(entry => entry.key === key)}>
            {element}
          </Contained>
        ))}
    </ContainerId>
  )
}
