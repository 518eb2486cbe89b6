import { type GradientPoint, LinearGradient } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface BaseGradientSurfaceProps {
  isDarkMode?: boolean
  lightColors?: readonly string[]
  darkColors?: readonly string[]
  /** In the dark theme, replaces the gradient with this colour. */
  darkSolidColor?: string
  /** From corner to corner by default. */
  start?: GradientPoint
  end?: GradientPoint
  /** Ignored: the two points set the direction. */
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
