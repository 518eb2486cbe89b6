import { useEffect, useRef } from 'react'
import { useIsOpen } from '../interaction/useIsOpen'

/** Returns a `wait` that never resolves once the screen has closed, so that the code after it does not run. */
export function usePause() {
  const isOpen = useIsOpen()
  /** Undefined once the screen has unmounted. */
  const timers = useRef<ReturnType<typeof setTimeout>[] | undefined>([])
  useEffect(() => {
    if (!timers.current) timers.current = []
    return () => {
      timers.current?.forEach(clearTimeout)
      timers.current = undefined
    }
  }, [])
  return (ms: number) =>
    new Promise<void>(resolve => {
      // If the host ignores the way back, the screen soon counts as open again: then the code goes on.
      const look = () => (isOpen.current ? resolve() : start(1000))
      const start = (delay: number) => void timers.current?.push(setTimeout(look, delay))
      start(ms)
    })
}
