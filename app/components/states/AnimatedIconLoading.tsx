import { palette, Turning } from 'design-kit'
import { Easing, Image, type ImageSourcePropType } from 'react-native'
import Svg, { Circle } from 'react-native-svg'

interface AnimatedIconLoadingProps {
  /** In the phone's units. */
  size?: number
  /** Without one, the count-down ring turns. */
  imageSource?: ImageSourcePropType | '' | null
  /** Null leaves the picture its own colours. */
  color?: string | null
}

/** A picture that turns once a second. */
export function AnimatedIconLoading({ size = 60, imageSource, color = '#1EA68D' }: AnimatedIconLoadingProps) {
  const box = { width: size, height: size }
  // A small ring needs a thicker line to be seen.
  const ring = { cx: 30, cy: 30, r: 26, fill: 'none', stroke: color ?? palette.grey, strokeWidth: size < 32 ? 7 : 4 }
  return (
    <Turning
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      duration={1000}
      easing={Easing.linear}
      style={box}
    >
      {imageSource ? (
        <Image source={imageSource} tintColor={color ?? undefined} style={box} />
      ) : (
        <Svg {...box} viewBox="0 0 60 60">
          <Circle {...ring} opacity={0.2} />
          <Circle {...ring} strokeDasharray="56 108" strokeLinecap="round" />
        </Svg>
      )}
    </Turning>
  )
}
