import { useState } from 'react'

/** For a dialog that closes itself. Follows each change of `visible`, but can also be hidden in between. */
export function useShown(visible: boolean) {
  const [lastWish, setLastWish] = useState(visible)
  const [shown, setShown] = useState(visible)
  if (visible !== lastWish) {
    setLastWish(visible)
    setShown(visible)
  }
  return [shown, setShown] as const
}
