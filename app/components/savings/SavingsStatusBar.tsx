import { useIsFocused } from '@react-navigation/native'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { isIOS } from 'app/utils'
import { useTheme } from 'design-kit'
import { StatusBar } from 'react-native'

/** Sets the status bar's text colour while this screen is on top: by the theme, or by `isLight`. */
export function SavingsStatusBar(props: { isLight?: boolean }) {
  const { theme } = useTheme()
  const isLight = props.isLight ?? theme === 'dark'
  const isFocused = useIsFocused()
  useIOSStatusBar(isLight)
  return isFocused && !isIOS() && <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
}
