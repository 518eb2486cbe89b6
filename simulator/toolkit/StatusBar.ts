import { useEffect } from 'react'
import type { StatusBarProps, StatusBarStyle } from 'react-native'
import { isIOS, statusBarHeight } from '../host/facts'
import { stage } from '../host/stage'

const isLight = (style: StatusBarStyle) => style === 'light-content'

/** The newest element on all screens is used. When it unmounts, the one before it is used again. */
const elements: { light: boolean }[] = []

export function StatusBar({ barStyle }: StatusBarProps) {
  useEffect(() => {
    if (!barStyle) return
    const mine = { light: isLight(barStyle) }
    elements.push(mine)
    stage.setState({ lightStatusBar: mine.light })
    return () => {
      elements.splice(elements.indexOf(mine), 1)
      stage.setState({ lightStatusBar: elements.at(-1)?.light ?? false })
    }
  }, [barStyle])
  return null
}

/** Only defined on Android. */
Object.defineProperty(StatusBar, 'currentHeight', { get: () => (isIOS() ? undefined : statusBarHeight()) })
StatusBar.setBarStyle = (style: StatusBarStyle) => stage.setState({ lightStatusBar: isLight(style) })
StatusBar.setHidden = () => {}
