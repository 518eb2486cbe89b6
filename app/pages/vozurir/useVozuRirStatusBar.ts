import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isIOS } from 'app/utils'
import type { StatusBarSettings } from 'design-kit'

/**
 * On iOS the host controls the status bar, and gets the settings on each focus. On Android the screen uses the returned
 * settings.
 */
export function useVozuRirStatusBar(settings: StatusBarSettings): StatusBarSettings | undefined {
  useIOSStatusBar(settings.barStyle === 'light-content')
  return isIOS() ? undefined : settings
}
