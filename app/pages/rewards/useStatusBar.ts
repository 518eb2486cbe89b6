import { useIOSStatusBar } from 'app/bridge/statusBar'
import { useTheme } from 'design-kit'

/** For a plain page: has the host ink the iOS status bar at each focus, and gives the settings for `PageContainer`. */
export function useStatusBar() {
  const { theme, barStyle } = useTheme()
  useIOSStatusBar(theme === 'dark', theme === 'dark')
  return { barStyle }
}
