import { type ReactNode, useId } from 'react'
import { type ColorValue, processColor, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient as Gradient, Rect, Stop } from 'react-native-svg'

/** From 0 to 1 across the box and down it. */
export type GradientPoint = { x: number; y: number }
export type LinearGradientProps = {
  colors: readonly ColorValue[]
  /** Where each colour stands on the way, from 0 to 1; evenly spread when missing. */
  locations?: readonly number[]
  start?: GradientPoint
  end?: GradientPoint
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Gradients take a colour and its opacity apart. */
function inkOf(color: ColorValue) {
  const argb = Number(processColor(color) ?? 0) >>> 0
  const rgb = [argb >>> 16, argb >>> 8, argb].map(part => part & 255)
  return { stopColor: `rgb(${rgb.join(', ')})`, stopOpacity: (argb >>> 24) / 255 }
}

/** A box filled with a gradient, from top to bottom unless told otherwise. */
export function LinearGradient({
  colors,
  locations,
  start = { x: 0.5, y: 0 },
  end = { x: 0.5, y: 1 },
  style,
  children,
}: LinearGradientProps) {
  const id = useId()
  const last = Math.max(1, colors.length - 1)
  return (
    <View style={[styles.box, style]}>
      <Svg width="100%" height="100%" pointerEvents="none" style={styles.ground}>
        <Defs>
          <Gradient id={id} x1={start.x} y1={start.y} x2={end.x} y2={end.y}>
            {colors.map((color, index) => (
              <Stop key={`${index} ${String(color)}`} offset={locations?.[index] ?? index / last} {...inkOf(color)} />
            ))}
          </Gradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  /** In the browser it would lie over icons otherwise. */
  ground: { ...StyleSheet.absoluteFill, zIndex: -1 },
})
