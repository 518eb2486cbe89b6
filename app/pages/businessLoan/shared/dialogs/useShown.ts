import { useState } from 'react'

/** For a dialog that hides itself: it follows each change of `visible`, and may be hidden in between. */
export function useShown(visible: boolean) {
  const [lastWish, setLastWish] = useState(visible)
  const [shown, setShown] = useState(visible)
  if (visible !== lastWish) {
    setLastWish(visible)
    setShown(visible)
  }
  return [shown, setShown] as const
}
