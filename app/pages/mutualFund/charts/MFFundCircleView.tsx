/*
 * Draws shares as arcs of a ring, with rates beside the arcs or in a legend below.
 * `MFFundCircleModel` turns the shares into geometry and into arcs with a `start` and a `rate`,
 * both in turns, where 1 is the full circle. `MFFundCircleChart` draws these, and
 * `MFFundCircleView` maps a fund's composition to shares and adds the legend.
 */
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Circle, G, Path, Text as SvgText } from 'react-native-svg'
import { MFFundCircleModel, type Share } from './circleModel'

interface RingProps {
  style?: StyleProp<ViewStyle>
  /** In design units, like `stroke`. */
  width: number
  stroke?: number
}

/**
 * Turn 0 points right and 0.25 points down, because y grows downwards in SVG.
 */
const directionAt = (turn: number) => ({ x: Math.cos(2 * Math.PI * turn), y: Math.sin(2 * Math.PI * turn) })

export function MFFundCircleChart(props: RingProps & { data: Share[]; showRateNear?: boolean }) {
  const { style, width, data, showRateNear } = props
  const { colors } = useTheme()
  // Width 260 with the default stroke of 14 gives a margin of 69 at the sides, a radius of 61 and
  // a height of 200. The margin is the room for the labels. If the radius is 18 or less, or there
  // are no shares, the space stays but is empty.
  const { isValid, height, center, radius, stroke, list } = new MFFundCircleModel(data, width, props.stroke)

  // These points are not turned yet: the group around the arcs rotates them by -90 degrees, so
  // that the first arc starts at the top. The large-arc flag has to be 1 for a rate above 0.5, or
  // SVG would take the short way round.
  const pointAt = (turn: number) =>
    `${center.x + radius * directionAt(turn).x} ${center.y + radius * directionAt(turn).y}`
  const labelAt = (turn: number) => {
    // The labels are outside the rotated group, as their text would turn with it, so the quarter
    // is taken off here. The middle of an arc at turn 0.25 lands at the right, `radius + 40` from
    // the centre; at turn 0 it is at the top, `radius + 26` away. Text is wider than high, hence
    // the larger gap at the sides.
    const { x, y } = directionAt(turn - 0.25)
    return { x: center.x + (radius + 40 * Math.abs(x)) * x, y: center.y + (radius + 26 * Math.abs(y)) * y }
  }

  return (
    <View style={[{ width: px(width), height: px(height) }, style]}>
      {isValid && (
        <Svg width={px(width)} height={px(height)} viewBox={`0 0 ${width} ${height}`}>
          <G transform={`rotate(-90 ${center.x} ${center.y})`} fill="none" strokeWidth={stroke}>
            <Circle cx={center.x} cy={center.y} r={radius} stroke={colors.colorSeparateLine} />
            {list.map(({ start, rate, color, title }) => (
              <Path
                key={`${start} ${title}`}
                d={`M ${pointAt(start)} A ${radius} ${radius} 0 ${rate > 0.5 ? 1 : 0} 1 ${pointAt(start + rate)}`}
                stroke={color}
              />
            ))}
          </G>
          {showRateNear === true &&
            list.map(({ start, rate, color, title, desc }) => (
              <SvgText
                key={`${start} ${title}`}
                {...labelAt(start + rate / 2)}
                fill={color}
                fontFamily="KovaloNum-Bold"
                fontSize={11}
                textAnchor="middle"
              >
                {desc}
              </SvgText>
            ))}
        </Svg>
      )}
    </View>
  )
}

interface Composition {
  compositionName?: string
  compositionRate?: number
  color?: string
}

/** A ring of shares with its legend below. */
export function MFFundCircleView({ style, infos, ...ring }: RingProps & { infos: Composition[] }) {
  const isDark = useTheme().theme === 'dark'
  if (infos.length === 0) return null
  // A missing rate becomes 0 and reads "0.00%" in the legend. The legend prints the rates as they
  // came, whereas the model may stretch the last arc to close the ring.
  const shares = infos.map(({ compositionName: title = '', compositionRate: rate = 0, color = '' }) => ({
    title,
    rate,
    color,
  }))
  return (
    <Box alignItems="center" style={style}>
      <MFFundCircleChart {...ring} data={shares} showRateNear={false} />
      <Flex flexWrap="wrap" justifyContent="center" columnGap="spacingX8" rowGap="spacingX4">
        {shares.map(({ title, rate, color }) => (
          <Flex key={`${title} ${color}`} gap="spacingX2" maxWidth="100%">
            <View style={{ width: px(8), height: px(8), borderRadius: px(4), backgroundColor: color }} />
            {/* The darker colours are not readable on a dark background. */}
            <Text variant="fontT2" color="colorTextMain" style={!isDark && { color }}>
              {`${(rate * 100).toFixed(2)}%`}
            </Text>
            <Text variant="fontT2" flexShrink={1} style={{ color: '#8D9096' }}>
              {title}
            </Text>
          </Flex>
        ))}
      </Flex>
    </Box>
  )
}
