import { useIOSStatusBar } from 'app/bridge/statusBar'
import { useTheme } from 'design-kit'

/**
 * For a plain page: sets the text colour of the iOS status bar on each focus, and returns the settings for
 * `PageContainer`.
 */
export function useStatusBar() {
  const { theme, barStyle } = useTheme()
  useIOSStatusBar(theme === 'dark', theme === 'dark')
  return { barStyle }
}
