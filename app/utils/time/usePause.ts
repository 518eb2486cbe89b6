import { useEffect, useRef } from 'react'
import { useIsOpen } from '../interaction/useIsOpen'

/** Gives a `wait` of the screen's own: it never ends once the screen has closed, so that nothing follows from it. */
export function usePause() {
  const isOpen = useIsOpen()
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])
  useEffect(() => () => timers.current.forEach(clearTimeout), [])
  return (ms: number) =>
    new Promise<void>(resolve => {
      if (isOpen.current) timers.current.push(setTimeout(resolve, ms))
    })
}
