import { useRef, useState } from 'react'
import { isByItself } from './byItself'
import { useIsOpen } from './useIsOpen'

const listeners = new Set<() => void>()

/** Calls back when what a press has started fails. Returns what ends this. */
export function onFailedPress(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * Runs one action at a time: while it runs, `run` starts no other and gives nothing. Once the screen has closed nothing
 * starts, and what an action gives or fails with is dropped, so that nothing follows from it.
 */
export function useOneAtATime() {
  const isOpen = useIsOpen()
  const [isRunning, setIsRunning] = useState(false)
  // A second tap may come before the first one is drawn.
  const isBusy = useRef(false)
  const run = async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
    if (isBusy.current || !isOpen.current) return
    const isPress = !isByItself()
    isBusy.current = true
    setIsRunning(true)
    // What throws before its first wait counts as any other failure.
    return new Promise<Result>(resolve => resolve(action()))
      .finally(() => {
        isBusy.current = false
        setIsRunning(false)
      })
      .then(
        result => (isOpen.current ? result : undefined),
        error => {
          if (!isOpen.current) return undefined
          if (isPress) for (const listener of listeners) listener()
          throw error
        },
      )
  }
  return { run, isRunning }
}
