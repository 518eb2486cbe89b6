/*
 * Draws an open ring and turns it for as long as it is mounted. One animated value runs from 0 to
 * 1 in an endless loop on the native driver and is mapped to 0 to 360 degrees.
 */
import { useEffect } from 'react'
import { Animated, Easing, type EasingFunction, useAnimatedValue } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { useTheme } from './theme'

export type LoadingProps = {
  /**
   * Left out, the ring takes `colorPrimary`; an empty string gives `colorTextMain`.
   */
  color?: string
  /** Device units, like the width of the ring. */
  size?: number
  borderSize?: number
  /** Milliseconds of a full turn. */
  duration?: number
  easing?: EasingFunction
}

/** The busy sign: three quarters of a ring, turning. */
export function Loading({ color, size = 30, borderSize = 2.5, duration = 1000, easing = Easing.linear }: LoadingProps) {
  const { colors } = useTheme()
  const turn = useAnimatedValue(0)
  // A new duration or easing stops the old loop and starts again from 0, so two loops never drive
  // the same value.
  useEffect(() => {
    turn.setValue(0)
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing, useNativeDriver: true, isInteraction: false }),
    )
    turning.start()
    return () => turning.stop()
  }, [duration, easing])

  const middle = size / 2
  // A stroke lies half on each side of its path. With size 30 and border 2.5 the radius is 13.75,
  // so the outer edge just reaches 15 and is not cut off.
  const radius = middle - borderSize / 2
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={{
        width: size,
        height: size,
        transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
      }}
    >
      <Svg width={size} height={size}>
        <Path
          d={`M${middle} ${middle - radius}A${radius} ${radius} 0 1 1 ${middle - radius} ${middle}`}
          stroke={color === undefined ? colors.colorPrimary : color || colors.colorTextMain}
          strokeWidth={borderSize}
          strokeLinecap="round"
          fill="none"
        />
      </Svg>
    </Animated.View>
  )
}
