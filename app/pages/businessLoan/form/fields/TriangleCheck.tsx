import Svg, { Path } from 'react-native-svg'

interface TriangleCheckProps {
  width?: number
  height?: number
  color?: string
  /** "small" is the thinner tick for toggle buttons. */
  tick?: keyof typeof TICKS
}

/** On a box of 32 by 24. */
const TICKS = {
  large: { d: 'M19.2 7.92l2.56 2.88 6.4-5.28', strokeWidth: 2 },
  small: { d: 'M19 7l2 2.5L26 5', strokeWidth: 1.5 },
}

/** The ticked corner of a selected tile: the upper right half of its box. */
export function TriangleCheck({ width = 32, height = 24, color = '#6366f1', tick = 'large' }: TriangleCheckProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 32 24" preserveAspectRatio="none">
      <Path d="M0 0h32v24z" fill={color} />
      <Path {...TICKS[tick]} fill="none" stroke="white" strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  )
}
