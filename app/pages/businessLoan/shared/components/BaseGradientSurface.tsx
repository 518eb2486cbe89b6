import { type GradientPoint, LinearGradient } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface BaseGradientSurfaceProps {
  isDarkMode?: boolean
  lightColors?: readonly string[]
  darkColors?: readonly string[]
  /** In the dark, a plain fill in the place of any gradient. */
  darkSolidColor?: string
  /** From corner to corner unless they are given. */
  start?: GradientPoint
  end?: GradientPoint
  /** Changes nothing: the two points give the direction. */
  angle?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const TOP_LEFT = { x: 0, y: 0 }
const BOTTOM_RIGHT = { x: 1, y: 1 }

export function BaseGradientSurface(props: BaseGradientSurfaceProps) {
  const { isDarkMode, darkSolidColor, start = TOP_LEFT, end = BOTTOM_RIGHT, style, children } = props
  if (isDarkMode && darkSolidColor) return <View style={[{ backgroundColor: darkSolidColor }, style]}>{children}</View>
  const given = isDarkMode ? props.darkColors : props.lightColors
  const plain = isDarkMode ? '#000000' : '#FFFFFF'
  return (
    <LinearGradient colors={given?.length ? given : [plain, plain]} start={start} end={end} style={style}>
      {children}
    </LinearGradient>
  )
}
