/*
 * Rotates its children by looping one native animation from 0 to 1, read as 0 to 360 degrees; both
 * ends look alike, so the restart shows no jump.
 */
import { useEffect } from 'react'
import { Animated, type EasingFunction, useAnimatedValue, type ViewProps } from 'react-native'

export type TurningProps = ViewProps & {
  /** Milliseconds of a full turn. */
  duration: number
  /**
   * Shapes each turn. Pass a stable function: a new one on each render restarts the turn.
   */
  easing: EasingFunction
}

/** Turns its children without end. */
export function Turning({ duration, easing, style, ...rest }: TurningProps) {
  const turn = useAnimatedValue(0)
  useEffect(() => {
    turn.setValue(0)
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing, useNativeDriver: true, isInteraction: false }),
    )
    turning.start()
    return () => turning.stop()
  }, [duration, easing])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return <Animated.View {...rest} style={[style, { transform: [{ rotate }] }]} />
}
