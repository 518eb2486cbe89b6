import { useIsFocused } from '@react-navigation/native'
import { useIsInFront } from 'design-kit'

/** The focus is not enough: the host opens node pages on top of a screen, which keeps its focus meanwhile. */
export function useIsScreenInFront() {
  const isFocused = useIsFocused()
  return useIsInFront() && isFocused
}
