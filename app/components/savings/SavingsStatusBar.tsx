import { useIsFocused } from '@react-navigation/native'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isIOS } from 'app/utils'
import { useTheme } from 'design-kit'
import { StatusBar } from 'react-native'

/** The ink of the status bar while this screen is on top: that of the theme, unless the screen says otherwise. */
export function SavingsStatusBar(props: { isLight?: boolean }) {
  const { theme } = useTheme()
  const isLight = props.isLight ?? theme === 'dark'
  const isFocused = useIsFocused()
  useIOSStatusBar(isLight)
  return isFocused && !isIOS() && <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
}
