/*
 * Keeps the keyboard's height in state: it starts from the metrics of a keyboard already showing,
 * then follows the show and hide events until the component unmounts.
 */
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** In the phone's units; 0 while no keyboard shows. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return height
}
