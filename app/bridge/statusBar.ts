import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import RNBridge from './index'

/** On iOS the host draws the status bar: this sets its style whenever the screen gets the focus. */
export function useIOSStatusBar(lightContent: boolean, isDarkMode = false) {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) RNBridge.setIOSStatusBarStyle(lightContent, isDarkMode)
  }, [isFocused, lightContent, isDarkMode])
}
