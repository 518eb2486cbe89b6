import { px, useTheme } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, G, Path, Pattern, Rect } from 'react-native-svg'

const LETTERS = 'M1.5 2v12M9.5 2L2 8.5L9.5 14M21.5 6l3.5 8l3.5-8M40.5 6v8M45.5 1v13'
const ROUND_LETTERS = [15.5, 36.5, 53.5]

const Letters = ({ color }: { color: string }) => (
  <G stroke={color} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" fill="none">
    <Path d={LETTERS} />
    {ROUND_LETTERS.map(x => (
      <Circle key={x} cx={x} cy={10} r={4} />
    ))}
  </G>
)

/** The app's name. */
export const KovaloLogo = ({ height, color }: { height: number; color: string }) => (
  <Svg width={(height * 59) / 16} height={height} viewBox="0 0 59 16">
    <Letters color={color} />
  </Svg>
)

/** A bite every 8 units: what a receipt looks like where it was torn off. */
const TORN = `M0 8V0${'h1a3 3 0 0 0 6 0h1'.repeat(41)}V8Z`

/** As wide as its parent. */
export const ReceiptEdge = ({ isBottom }: { isBottom?: boolean }) => {
  const { colors } = useTheme()
  return (
    <Svg
      width="100%"
      height={px(8)}
      viewBox="0 0 328 8"
      preserveAspectRatio="none"
      style={isBottom && { transform: [{ rotate: '180deg' }] }}
    >
      <Path d={TORN} fill={colors.colorBackgroundWhite} />
    </Svg>
  )
}

/** Six tiles fill the width of a receipt, so that none is cut. */
const TILE = px(328) / 6

/** A pattern of the app's initial. It fills its parent. */
export const ReceiptWatermark = () => {
  const { colors } = useTheme()
  return (
    // On a phone 100 % leaves out the parent's padding, unlike the edges.
    <View style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" opacity={0.06}>
        <Defs>
          <Pattern id="receiptWatermark" width={TILE} height={TILE} viewBox="0 0 56 56" patternUnits="userSpaceOnUse">
            <Path
              d="M10 8v12M18 8l-7.5 6.5L18 20M38 36v12M46 36l-7.5 6.5L46 48"
              stroke={colors.colorPrimary}
              strokeWidth={2.4}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          </Pattern>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#receiptWatermark)" />
      </Svg>
    </View>
  )
}

const icon =
  (path: string) =>
  ({ size, color }: { size: number; color: string }) => (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path d={path} stroke={color} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  )

export const ShareImageIcon = icon('M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4M15 9h.01')
export const SharePdfIcon = icon('M14 3H6v18h12V7zM14 3v4h4M12 11v6M9.5 14.5L12 17l2.5-2.5')
