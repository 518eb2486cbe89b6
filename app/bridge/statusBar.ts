import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import RNBridge from './index'

/** On iOS the host draws the status bar: it is told each time the screen comes to the top. */
export function useIOSStatusBar(lightContent: boolean, isDarkMode = false) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(lightContent, isDarkMode)
  }, [isFocused, lightContent, isDarkMode])
}
