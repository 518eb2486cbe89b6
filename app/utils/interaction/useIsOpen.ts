import { useEffect, useRef } from 'react'

/** A ref that is true while the screen is mounted: check it after an `await`. */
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
