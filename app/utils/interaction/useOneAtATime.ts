import { useRef, useState } from 'react'
import { isByItself } from './byItself'
import { useIsOpen } from './useIsOpen'

const listeners = new Set<() => void>()

/** Calls back when an action that a press has started fails. Returns the unsubscribe function. */
export function onFailedPress(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * Runs one action at a time: meanwhile `run` ignores other actions and resolves with undefined. After the screen has
 * closed no action starts, and `run` resolves with undefined whatever a running action returns or throws.
 */
export function useOneAtATime() {
  const isOpen = useIsOpen()
  const [isRunning, setIsRunning] = useState(false)
  // A ref, because a second tap may come before the state has rendered.
  const isBusy = useRef(false)
  const run = async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
    if (isBusy.current || !isOpen.current) return
    const isPress = !isByItself()
    isBusy.current = true
    setIsRunning(true)
    // Turns a synchronous error of the action into a rejection.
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
