/*
 * Draws an open ring as a single arc and leaves its endless motion to `Turning`, which gets the
 * duration and easing.
 */
import { Easing, type EasingFunction } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Turning } from '../motion/Turning'
import { useTheme } from '../theme'

export type LoadingProps = {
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
  const middle = size / 2
  // Half the stroke lies outside the path, so the radius gives way by that much to stay within the
  // box. With the defaults it is 15 - 1.25 = 13.75, and the arc runs clockwise from (15, 1.25) at
  // the top to (1.25, 15) at the left.
  const radius = middle - borderSize / 2
  return (
    <Turning
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      duration={duration}
      easing={easing}
      style={{ width: size, height: size }}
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
    </Turning>
  )
}
