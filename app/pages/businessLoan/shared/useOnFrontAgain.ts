import { useIsFocused } from '@react-navigation/native'
import { useIsInFront } from 'design-kit'
import { useEffect, useEffectEvent, useRef } from 'react'

/** Focus alone does not tell: the host lays node pages over a screen, which keeps its focus meanwhile. */
export function useIsScreenInFront() {
  const isFocused = useIsFocused()
  return useIsInFront() && isFocused
}

/** Runs `callback` each time the screen is in front again, after a screen or a container has covered it. */
export function useOnFrontAgain(callback: () => unknown) {
  const isInFront = useIsScreenInFront()
  const comeBack = useEffectEvent(callback)
  const history = useRef<'opening' | 'seen' | 'covered'>('opening')
  useEffect(() => {
    if (isInFront && history.current === 'covered') comeBack()
    // A container is not yet in front when its first screen is first drawn.
    if (isInFront || history.current !== 'opening') history.current = isInFront ? 'seen' : 'covered'
  }, [isInFront])
}
