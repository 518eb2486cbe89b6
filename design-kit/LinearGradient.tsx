import type { ReactNode } from 'react'
import { type ColorValue, processColor, type StyleProp, View, type ViewStyle } from 'react-native'

/** From 0 to 1 across the box and down it. */
export type GradientPoint = { x: number; y: number }
export type LinearGradientProps = {
  colors: readonly ColorValue[]
  /** The position of each colour, from 0 to 1; evenly spread when missing. */
  locations?: readonly number[]
  start?: GradientPoint
  end?: GradientPoint
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** An invalid colour becomes transparent: otherwise the whole gradient would be invalid. */
function inkOf(color: ColorValue) {
  const argb = Number(processColor(color) ?? 0) >>> 0
  const rgb = [argb >>> 16, argb >>> 8, argb].map(part => part & 255)
  return `rgba(${rgb.join(', ')}, ${((argb >>> 24) / 255).toFixed(3)})`
}

/** A box filled with a gradient, from top to bottom unless told otherwise. A slanted one runs from corner to corner. */
export function LinearGradient({
  colors,
  locations,
  start = { x: 0.5, y: 0 },
  end = { x: 0.5, y: 1 },
  style,
  children,
}: LinearGradientProps) {
  const across = Math.sign(end.x - start.x)
  const down = Math.sign(end.y - start.y) || (across ? 0 : 1)
  const side = `${['top', '', 'bottom'][down + 1]} ${['left', '', 'right'][across + 1]}`.trim()
  /** The position of a point between the two sides, or corners, from 0 to 1. */
  const shareOf = ({ x, y }: GradientPoint) => 0.5 + ((x - 0.5) * across + (y - 0.5) * down) / (across && down ? 2 : 1)
  const inks = (colors.length > 1 ? colors : [...colors, ...colors]).map(inkOf)
  const stops = inks.map((ink, index) => {
    const location = locations?.[index] ?? index / (inks.length - 1)
    const share = shareOf(start) + location * (shareOf(end) - shareOf(start))
    return `${ink} ${Number((share * 100).toFixed(2))}%`
  })
  const backgroundImage = stops.length ? `linear-gradient(to ${side}, ${stops.join(', ')})` : undefined
  return <View style={[{ overflow: 'hidden', backgroundImage }, style]}>{children}</View>
}
