import { ContainerId, isOpen } from 'design-kit/overlay/portal'
import { useContext, useEffect, useState } from 'react'

function createRef(container?: string) {
  let isMounted = true
  return {
    get current() {
      return isMounted && (!container || isOpen(container))
    },
    mount() {
      isMounted = true
      return () => {
        isMounted = false
      }
    },
  }
}

/** A ref that is true while the screen is mounted and its container is open: check it after an `await`. */
export function useIsOpen(): { readonly current: boolean } {
  const container = useContext(ContainerId)
  const [ref] = useState(() => createRef(container))
  useEffect(ref.mount, [ref])
  return ref
}
