/*
 * Draws a grey block with a light band that sweeps across it from left to right. The band starts
 * one band width left of the block and the block clips its overflow, so it enters and leaves
 * unseen. A numeric width is also where the sweep ends; a percentage cannot be measured here, so
 * the sweep then runs the full width of the device.
 */
import { deviceWidth, LinearGradient, px, Sliding, useTheme } from 'design-kit'
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'

type ShimmerBlockProps = {
  /** In the phone's units, like `height`, or a percentage of its parent. */
  width: DimensionValue
  height: number
  circle?: boolean
  style?: StyleProp<ViewStyle>
}

const WAVE = px(64)

/** A placeholder for something that is loading. */
export function ShimmerBlock({ width, height, circle, style }: ShimmerBlockProps) {
  const { colors, theme } = useTheme()
  const backgroundColor = colors.colorBackgroundGray
  // The middle colour of the band. Its two ends use the block's own background, so no hard edge
  // shows.
  const wave = theme === 'dark' ? colors.colorSeparateLineDark : colors.colorBackgroundWhite
  return (
    <View
      style={[{ width, height, backgroundColor, borderRadius: circle ? height : px(4), overflow: 'hidden' }, style]}
    >
      <Sliding from={-WAVE} to={typeof width === 'number' ? width : deviceWidth} duration={1200}>
        <LinearGradient
          colors={[backgroundColor, wave, backgroundColor]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={{ width: WAVE, height }}
        />
      </Sliding>
    </View>
  )
}
