/*
 * Draws a lion's face, and an animation made to lie over it. Both use the same 64-unit box through
 * `FILL`, so they fit only when laid over the same area. One value runs from 0 to 1 in each round,
 * and the blink and both sparks read their opacity from it, which keeps them in step.
 */
import { useEffect } from 'react'
import { Animated, Easing, StyleSheet, useAnimatedValue, View } from 'react-native'
import Svg, { Ellipse, Path } from 'react-native-svg'

const MANE = '#F39A2B'
const FUR = '#FFD486'
const DARK = '#4A2E1A'

/** Discs of one colour are one shape: each shape is a view of its own. */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`

/**
 * Twelve discs of radius 8, one every 30 degrees on a circle of radius 20 around (32, 34); index 3
 * gives (32, 54). Neighbours are about 10 apart, so they overlap into one wavy edge.
 */
const CURLS = Array.from({ length: 12 }, (_, index) => {
  const angle = (index * Math.PI) / 6
  return disc(32 + 20 * Math.cos(angle), 34 + 20 * Math.sin(angle), 8)
}).join('')

const FILL = { width: '100%', height: '100%', viewBox: '0 0 64 64', fill: 'none' } as const

/** The mascot's face; it fills its box. */
export const LionPicture = () => (
  <Svg {...FILL}>
    <Path d={CURLS + disc(32, 34, 21)} fill={MANE} />
    <Path d={disc(18.5, 19.5, 6) + disc(45.5, 19.5, 6) + disc(32, 35, 17)} fill={FUR} />
    <Path d={disc(18.5, 19.5, 3) + disc(45.5, 19.5, 3)} fill={MANE} />
    <Path d={disc(25, 32, 2.4) + disc(39, 32, 2.4)} fill={DARK} />
    <Ellipse cx={32} cy={42} rx={8.5} ry={6.5} fill="#FFF3DC" />
    <Path d="M28.8 37.5h6.4L32 41Z" fill={DARK} stroke={DARK} strokeWidth={1.4} strokeLinejoin="round" />
    <Path
      d="M32 41v2a3.2 3.2 0 0 1-5.4 1.6M32 43a3.2 3.2 0 0 0 5.4 1.6"
      stroke={DARK}
      strokeWidth={1.4}
      strokeLinecap="round"
    />
  </Svg>
)

/**
 * Milliseconds in a round.
 */
const ROUND = 3600

/** Plays over the picture, again and again: the mascot blinks, and sparks light up beside it. */
export function LionAnimation() {
  const progress = useAnimatedValue(0)
  useEffect(() => {
    // The easing is linear so that the fractions below are true shares of the round. The native
    // driver can run this because nothing but opacity depends on the value.
    const rounds = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: ROUND, easing: Easing.linear, useNativeDriver: true }),
    )
    rounds.start()
    // Without this the loop would go on after the view has gone.
    return () => rounds.stop()
  }, [])
  // The eyes are shut from 0.47 to 0.51, 144 ms of the 3600, with 36 ms of fading on either side.
  // It is 0 at both ends, so the jump back to the start of a round does not show.
  const blink = progress.interpolate({ inputRange: [0, 0.46, 0.47, 0.51, 0.52, 1], outputRange: [0, 0, 1, 1, 0, 0] })
  // `from` may be 0.7 at most, since the input range must not decrease. With 0.1 the spark starts
  // at 360 ms, is brightest at 900 and has gone by 1440.
  const spark = (from: number) => ({
    opacity: progress.interpolate({
      inputRange: [0, from, from + 0.15, from + 0.3, 1],
      outputRange: [0, 0, 1, 0, 0],
    }),
  })
  // The lids are discs of fur colour, radius 3, right over the eyes of radius 2.4 in the picture
  // beneath.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: blink }]}>
        <Svg {...FILL}>
          <Path d={disc(25, 32, 3) + disc(39, 32, 3)} fill={FUR} />
          <Path d="M22.5 32.5h5M36.5 32.5h5" stroke={DARK} strokeWidth={1.6} strokeLinecap="round" />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, spark(0.1)]}>
        <Svg {...FILL}>
          <Path d="M57 3l1.6 4.4L63 9l-4.4 1.6L57 15l-1.6-4.4L51 9l4.4-1.6Z" fill="#6A35FF" />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, spark(0.6)]}>
        <Svg {...FILL}>
          <Path d="M6 4l1.2 3.3L10.5 8.5L7.2 9.7L6 13L4.8 9.7L1.5 8.5L4.8 7.3Z" fill="#1BC286" />
        </Svg>
      </Animated.View>
    </View>
  )
}
