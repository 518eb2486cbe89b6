import { useIsFocused } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'
import type { StatusBarSettings } from 'design-kit'
import { useEffect } from 'react'

/** On iOS the host draws the status bar, and is told at each focus. On Android the screen applies the settings given back. */
export function useVozuRirStatusBar(settings: StatusBarSettings): StatusBarSettings | undefined {
  const isFocused = useIsFocused()
  const isLight = settings.barStyle === 'light-content'
  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(isLight)
  }, [isFocused, isLight])
  return isIOS() ? undefined : settings
}
