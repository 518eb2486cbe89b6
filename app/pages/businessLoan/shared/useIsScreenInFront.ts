import { useIsFocused } from '@react-navigation/native'
import { useIsInFront } from 'design-kit'

/** Focus alone does not tell: the host lays node pages over a screen, which keeps its focus meanwhile. */
export function useIsScreenInFront() {
  const isFocused = useIsFocused()
  return useIsInFront() && isFocused
}
