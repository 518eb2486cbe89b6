import { deviceWidth, px, Sliding, useTheme } from 'design-kit'
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'

type ShimmerBlockProps = {
  /** The phone's units, like `height`, or a share of its parent. */
  width: DimensionValue
  height: number
  circle?: boolean
  style?: StyleProp<ViewStyle>
}

const WAVE = px(40)

/** Keeps the place of something that is loading. */
export function ShimmerBlock({ width, height, circle, style }: ShimmerBlockProps) {
  const { colors, theme } = useTheme()
  const backgroundColor = colors.colorBackgroundGray
  const wave = theme === 'dark' ? colors.colorSeparateLineDark : colors.colorBackgroundWhite
  return (
    <View
      style={[{ width, height, backgroundColor, borderRadius: circle ? height : px(4), overflow: 'hidden' }, style]}
    >
      {/* A blurred edge, not a gradient: a page shows thirty of these, and each drawing is a dozen views. */}
      <Sliding
        from={-WAVE}
        to={(typeof width === 'number' ? width : deviceWidth) + WAVE}
        duration={1200}
        style={{ width: WAVE / 4, height, backgroundColor: wave, boxShadow: `0 0 ${WAVE / 2}px ${WAVE / 4}px ${wave}` }}
      />
    </View>
  )
}
