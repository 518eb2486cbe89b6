import { useIsFocused } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'
import { useEffect } from 'react'
import { StatusBar } from 'react-native'

/** The ink of the status bar while this screen is on top. On iOS the host draws the bar, and is told at each focus. */
export function SavingsStatusBar({ isLight = false }: { isLight?: boolean }) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(isLight)
  }, [isFocused, isLight])
  return isFocused && !isIOS() && <StatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
}
