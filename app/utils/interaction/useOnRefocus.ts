import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent } from 'react'

/** Runs `callback` each time the screen comes back to the top of the stack; not when it opens. */
export function useOnRefocus(callback: () => unknown) {
  const navigation = useContext(NavigationContext)
  const refocus = useEffectEvent(callback)
  useEffect(() => {
    if (!navigation) return
    let wasCovered = !navigation.isFocused()
    const stopBlur = navigation.addListener('blur', () => {
      wasCovered = true
    })
    const stopFocus = navigation.addListener('focus', () => wasCovered && refocus())
    return () => {
      stopBlur()
      stopFocus()
    }
  }, [navigation])
}
