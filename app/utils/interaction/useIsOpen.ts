import { useEffect, useRef } from 'react'

/** `current` tells answers that come late whether the screen is still there. */
export function useIsOpen() {
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return isOpen
}
