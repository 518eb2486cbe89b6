import { palette } from 'design-kit'
import { useEffect } from 'react'
import { Animated, Easing, StyleSheet, useAnimatedValue, View } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'

/** Runs once from 0 to 1, in `duration` ms. */
function useEntrance(duration: number, easing = Easing.out(Easing.cubic)) {
  const progress = useAnimatedValue(0)
  useEffect(() => {
    const entrance = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: true })
    entrance.start()
    return () => entrance.stop()
  }, [])
  return progress
}

/** A green disc appears, followed by its tick. */
export function SuccessAnimation({ size }: { size: number }) {
  const progress = useEntrance(700, Easing.linear)
  const spring = (from: number, to: number) => ({
    transform: [
      {
        scale: progress.interpolate({
          inputRange: [from, from + (to - from) * 0.7, to],
          outputRange: [0, 1.12, 1],
          extrapolate: 'clamp',
        }),
      },
    ],
  })
  return (
    <View style={{ width: size, height: size }}>
      <Animated.View style={[StyleSheet.absoluteFill, spring(0, 0.6)]}>
        <Svg width={size} height={size} viewBox="0 0 64 64">
          <Circle cx={32} cy={32} r={32} fill={palette.green} fillOpacity={0.16} />
          <Circle cx={32} cy={32} r={25} fill={palette.green} />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, spring(0.35, 1)]}>
        <Svg width={size} height={size} viewBox="0 0 64 64" fill="none">
          <Path
            d="M21.5 32.5l7.5 7.5l14-15"
            stroke="#FFFFFF"
            strokeWidth={5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </Animated.View>
    </View>
  )
}

const COLOURS = [palette.purple, palette.green, palette.orange, palette.red, '#3BCCC8', '#FFD21F']
const PIECES = Array.from({ length: 18 }, (_, index) => ({
  /** Upwards and to the sides, so that the texts below can be read. */
  angle: Math.PI * (0.95 + (index / 17) * 1.1),
  /** As fractions of half the box. */
  reach: [0.98, 0.62, 0.8][index % 3] as number,
  color: COLOURS[index % COLOURS.length],
}))

/** Confetti that flies out from the middle, behind the success mark. */
export function ConfettiAnimation({ size }: { size: number }) {
  const progress = useEntrance(900)
  const away = (part: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [0, (part * size) / 2] })
  return (
    <View style={[styles.stage, { width: size, height: size }]}>
      {PIECES.map(({ angle, reach, color }, index) => (
        <Animated.View
          key={angle}
          style={[
            styles.piece,
            index % 2 === 0 && styles.round,
            {
              backgroundColor: color,
              opacity: progress.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0, 1, 0.75] }),
              transform: [
                { translateX: away(Math.cos(angle) * reach) },
                { translateY: away(Math.sin(angle) * reach) },
                { rotate: `${angle * 2}rad` },
              ],
            },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center' },
  piece: { position: 'absolute', width: 6, height: 9, borderRadius: 1 },
  round: { height: 6, borderRadius: 3 },
})
