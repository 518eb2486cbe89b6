import { useIsFocused } from '@react-navigation/native'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isIOS } from 'app/utils'
import { StatusBar } from 'react-native'

/** The ink of the status bar while this screen is on top. */
export function SavingsStatusBar({ isLight = false }: { isLight?: boolean }) {
  const isFocused = useIsFocused()
  useIOSStatusBar(isLight)
  return isFocused && !isIOS() && <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
}
