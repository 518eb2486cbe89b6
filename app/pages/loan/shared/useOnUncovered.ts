import { useNavigation } from '@react-navigation/native'
import { type Navigation, useOnPageResume } from 'app/bridge'
import { useIsInFront } from 'design-kit'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Calls back when what the host had laid over the screen has gone: a page of its own, or another container of this
 * layer, such as a repayment's result. Neither brings a focus event.
 */
export function useOnUncovered(callback: () => unknown) {
  const navigation = useNavigation<Navigation>()
  const isInFront = useIsInFront()
  // A new container comes to the front only after its first drawing: that is no return.
  const hasBeenInFront = useRef(false)
  const uncover = () => navigation.isFocused() && callback()
  const comeToFront = useEffectEvent(uncover)
  useOnPageResume(uncover)
  useEffect(() => {
    if (!isInFront) return
    if (hasBeenInFront.current) comeToFront()
    hasBeenInFront.current = true
  }, [isInFront])
}
