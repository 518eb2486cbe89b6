import { StatusBar } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '../platform'

/** How much of a screen the status bar covers: 0 if the host's container does not reach under it. */
export function useStatusBarHeight() {
  const { top } = useSafeAreaInsets()
  // The inset of tall notches holds some air that the bar does not need.
  return isIOS() && top > 50 ? top - 5 : top
}

/** The same for an overlay, which covers the whole window even if the host's container does not. */
export const useOverlayTop = () => Math.max(useStatusBarHeight(), StatusBar.currentHeight ?? 0)
