import { useEffect } from 'react'
import { Animated, Easing, useAnimatedValue, type ViewProps } from 'react-native'

export type SlidingProps = ViewProps & {
  /** Offsets in the phone's units. */
  from: number
  to: number
  /** Milliseconds of one pass; with 0 it stays at `from`. */
  duration: number
  /** Milliseconds at `from` before each pass. */
  pause?: number
  vertical?: boolean
  /** Moves back in the same time, in place of the jump. */
  returns?: boolean
}

/** Moves its children at a steady speed, jumps back, and repeats. */
export function Sliding({ from, to, duration, pause = 0, vertical, returns, style, ...rest }: SlidingProps) {
  const time = useAnimatedValue(0)
  const cycle = pause + duration * (returns ? 2 : 1)
  useEffect(() => {
    time.setValue(0)
    if (!duration) return
    const settings = { duration: cycle, easing: Easing.linear, useNativeDriver: true, isInteraction: false }
    const sliding = Animated.loop(Animated.timing(time, { toValue: cycle, ...settings }))
    sliding.start()
    return () => sliding.stop()
  }, [from, to, duration, cycle])
  const offset = time.interpolate({
    inputRange: [0, 1, 2].map(passes => pause + passes * (duration || 1)),
    outputRange: [from, to, from],
    extrapolate: 'clamp',
  })
  const transform = [vertical ? { translateY: offset } : { translateX: offset }]
  return <Animated.View {...rest} style={[style, { transform }]} />
}
