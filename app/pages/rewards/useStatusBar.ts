import { useFocusEffect } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { useTheme } from 'design-kit'
import { useCallback } from 'react'

/** For a plain page: has the host ink the iOS status bar at each focus, and gives the settings for `PageContainer`. */
export function useStatusBar() {
  const isDark = useTheme().theme === 'dark'
  // Another function would run the effect again.
  useFocusEffect(useCallback(() => RNBridge.setIOSStatusBarStyle(isDark, isDark), [isDark]))
  return { barStyle: isDark ? 'light-content' : 'dark-content' } as const
}
