/*
 * Draws a half-circle gauge with two dashed strokes on one and the same path, and lays the texts
 * over it as ordinary views. The used share starts at the left end, and the available share is
 * shifted to begin where the used one stops. The drawing keeps its own coordinates and is scaled
 * by the view box, whereas the texts are placed by fractions of the real width and height, so both
 * follow `width`.
 */
import { AdaptStyleSheet, numberFont } from 'app/utils'
import { Box, Flex, palette, px, Text } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { filledText } from '../readers'

// The drawing is made for a box of 320 by 190, with its ends at a height of 140.
const ASPECT = 320 / 190
/**
 * The ends lie at x 28 and 292, which are 264 apart, and the top at y 8 is 132 above them.
 */
const RADIUS = 132
/**
 * About 414.7. Dashes are measured in this length, so a share of 0.25 is a dash of about 103.7.
 */
const LENGTH = Math.PI * RADIUS
/** The distance between the ends of a quarter circle and its control points. */
const K = 0.5522847498 * RADIUS
/**
 * Two Bézier quarter circles that meet at the top, (160, 8). The path runs from left to right,
 * which is why dashes grow from the left.
 */
const ARC = {
  d: `M28 140C28 ${140 - K} ${160 - K} 8 160 8C${160 + K} 8 292 ${140 - K} 292 140`,
  fill: 'none',
  strokeWidth: 12,
}
const USED = '#DAD0F7'

/**
 * Counts across all gauges of the app, so that no two of them define a gradient with the same id.
 */
let gauges = 0
const nextGradientId = () => `credit-limit-semicircle-gauge-${gauges++}`

/** Hides a share that is too small to see. */
const shown = (share = 0) => (share > 0.001 ? Math.min(share, 1) : 0)

/**
 * The ratios are shares of the whole half circle, from 0 to 1. Larger values are cut to 1, and a
 * missing used share counts as 0.
 */
interface Props {
  availableRatio: number
  usedArcRatio?: number
  availableLimitLabel?: string
  availableLimitValue?: string
  usedLimitLabel?: string
  usedLimitValue?: string
  /** In the phone's units. */
  width: number
}

/** The limit as a half circle: the used part is pale, the available part violet. */
export function CreditLimitSemicircleGauge({ width, ...limit }: Props) {
  // The function is passed, not called, so the id is made once per mounted gauge and stays the
  // same on later renders.
  const [gradientId] = useState(nextGradientId)
  const height = width / ASPECT
  const available = shown(limit.availableRatio)
  const used = shown(limit.usedArcRatio)
  // Blank parts are left out before joining, so a lone label gets no trailing space. If both are
  // blank, the dot disappears along with the text.
  const usedText = [limit.usedLimitLabel, limit.usedLimitValue].map(filledText).filter(Boolean).join(' ')
  const inset = { left: width * 0.1, right: width * 0.1 }

  // The order of drawing matters. With 0.25 used and 0.75 available, the available dash starts at
  // 103.7, and its round cap reaches back over the used part. The used stroke comes later and
  // covers that cap with a straight edge. Its own left end is then straight too, so a circle of
  // radius 6, half the stroke width, rounds it. The used text ends at 50/190 from the bottom,
  // level with the ends of the arc.
  return (
    <View style={[styles.box, { width, height }]}>
      <Svg width={width} height={height} viewBox="0 0 320 190" preserveAspectRatio="xMidYMid meet">
        <Defs>
          <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" x1={25} y1={143} x2={293.5} y2={137.5}>
            <Stop offset="0%" stopColor="#8F00FF" />
            <Stop offset="100%" stopColor={palette.purple} />
          </LinearGradient>
        </Defs>
        {available > 0 && (
          <Path
            {...ARC}
            stroke={`url(#${gradientId})`}
            strokeLinecap="round"
            strokeDasharray={[available * LENGTH, LENGTH]}
            strokeDashoffset={-used * LENGTH}
          />
        )}
        {used > 0 && (
          <Path
            {...ARC}
            stroke={USED}
            strokeLinecap={available ? 'butt' : 'round'}
            strokeDasharray={[used * LENGTH, LENGTH]}
          />
        )}
        {used > 0 && available > 0 && <Circle cx={28} cy={140} r={6} fill={USED} />}
      </Svg>
      <View style={[StyleSheet.absoluteFill, inset, { top: height * 0.3 }]}>
        <Flex justifyContent="center" marginBottom="spacingX4">
          {!!limit.availableLimitLabel && <Box backgroundColor="colorPrimary" style={styles.dot} />}
          <Text color="colorTextMain" numberOfLines={1} allowFontScaling={false} style={styles.label}>
            {limit.availableLimitLabel}
          </Text>
        </Flex>
        <Text
          color="colorTextMain"
          numberOfLines={1}
          allowFontScaling={false}
          adjustsFontSizeToFit
          minimumFontScale={0.75}
          style={styles.amount}
        >
          {limit.availableLimitValue}
        </Text>
      </View>
      {!!usedText && (
        <Flex position="absolute" justifyContent="center" style={[inset, { bottom: (height * 50) / 190 }]}>
          <Box style={[styles.dot, { backgroundColor: USED }]} />
          <Text color="colorTextNormal" numberOfLines={1} allowFontScaling={false} style={styles.used}>
            {usedText}
          </Text>
        </Flex>
      )}
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  box: { alignSelf: 'center' },
  dot: { width: 6, height: 6, marginRight: 6, borderRadius: px(3) },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 16 },
  amount: { ...numberFont(26), lineHeight: 34, letterSpacing: 2, textAlign: 'center' },
  used: { flexShrink: 1, fontSize: 14, lineHeight: 15 },
})
