import { useEffect, useRef } from 'react'
import { useIsOpen } from '../interaction/useIsOpen'

/** Returns a `wait` that never resolves once the screen has closed, so that the code after it does not run. */
export function usePause() {
  const isOpen = useIsOpen()
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])
  useEffect(() => () => timers.current.forEach(clearTimeout), [])
  return (ms: number) =>
    new Promise<void>(resolve => {
      if (isOpen.current) timers.current.push(setTimeout(() => isOpen.current && resolve(), ms))
    })
}
