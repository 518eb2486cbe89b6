import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isIOS } from 'app/utils'
import type { StatusBarSettings } from 'design-kit'

/** On iOS the host draws the status bar, and is told at each focus. On Android the screen applies the settings given back. */
export function useVozuRirStatusBar(settings: StatusBarSettings): StatusBarSettings | undefined {
  useIOSStatusBar(settings.barStyle === 'light-content')
  return isIOS() ? undefined : settings
}
