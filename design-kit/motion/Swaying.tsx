import { useEffect } from 'react'
import { Animated, Easing, useAnimatedValue, type ViewProps } from 'react-native'

export type SwayingProps = ViewProps & {
  /** Where it goes before it comes back: device units, and a factor. */
  x?: number
  y?: number
  scale?: number
  /** Milliseconds of one way. */
  duration: number
  /** Slows down at both ends. */
  isEased?: boolean
}

const ease = Easing.inOut(Easing.ease)
const easeEachHalf = (time: number) => (time < 0.5 ? ease(2 * time) : 1 + ease(2 * time - 1)) / 2

/** Moves its children there and back, and repeats. A single timing covers both ways, so that the loop runs natively. */
export function Swaying({ x = 0, y = 0, scale = 1, duration, isEased, style, ...rest }: SwayingProps) {
  const round = useAnimatedValue(0)
  useEffect(() => {
    round.setValue(0)
    const easing = isEased ? easeEachHalf : Easing.linear
    const swaying = Animated.loop(
      Animated.timing(round, {
        toValue: 1,
        duration: 2 * duration,
        easing,
        useNativeDriver: true,
        isInteraction: false,
      }),
    )
    swaying.start()
    return () => swaying.stop()
  }, [duration, isEased])
  const between = (from: number, to: number) =>
    round.interpolate({ inputRange: [0, 0.5, 1], outputRange: [from, to, from] })
  const transform = [{ translateX: between(0, x) }, { translateY: between(0, y) }, { scale: between(1, scale) }]
  return <Animated.View {...rest} style={[style, { transform }]} />
}
