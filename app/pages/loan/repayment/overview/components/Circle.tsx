/*
 * Draws a ring as two strokes along the same path: a full one in the layer colour, and above it a
 * dash as long as the share to show. The given rate is first brought into 0 to 100, then
 * `useFollower` moves the drawn value towards it, and each step of the animation renders a new
 * dash length. The start position turns the drawing alone, so the text or the children in the
 * middle stay upright.
 */
import { palette, Text } from 'design-kit'
import { type ComponentRef, type ReactNode, type Ref, useEffect, useId, useRef, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, useAnimatedValue, View, type ViewStyle } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'

/**
 * Degrees by which the drawing is turned clockwise. The path begins at the top, so "top" needs no
 * turn.
 */
const TURNS = { top: 0, right: 90, bottom: 180, left: 270 }

/** The ring is 1000 drawing units across. */
const FULL_TURN = 3140

interface CircleProps {
  ref?: Ref<ComponentRef<typeof View>>
  /** From 0 to 100. */
  rate?: number
  /** By how much the drawn rate changes per second. */
  speed?: number
  clockwise?: boolean
  startPosition?: keyof typeof TURNS
  /** In drawing units. */
  strokeWidth?: number
  strokeLinecap?: 'round' | 'butt' | 'square'
  /** The arc's colour, or the colours of a gradient by their offsets, such as "0%". */
  color?: string | Record<string, string>
  layerColor?: string
  fill?: string
  /** Shown in the middle instead of the children. */
  text?: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * `rate || 0` turns NaN into 0, because `Math.max` would let it through. A rate of 130 becomes
 * 100, and -5 becomes 0.
 */
const withinRing = (rate: number) => Math.min(Math.max(rate || 0, 0), 100)

/** Approaches `target` at a constant speed. */
function useFollower(target: number, speed: number) {
  // Starts at the first target, so a ring shows its rate at once when it mounts and moves only on
  // later changes.
  const animated = useAnimatedValue(target)
  const [drawn, setDrawn] = useState(target)
  // Holds the last drawn value for the effect. If the target changes midway, the next duration is
  // counted from where the ring stands.
  const current = useRef(target)
  useEffect(() => {
    if (current.current === target) return
    const listener = animated.addListener(({ value }) => {
      current.current = value
      setDrawn(value)
    })
    // In ms. From 20 to 70 at a speed of 100 takes 50 * 1000 / 100 = 500.
    const duration = (Math.abs(current.current - target) * 1000) / speed
    const animation = Animated.timing(animated, {
      toValue: target,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    animation.start()
    // Runs before the effect for a new target, so two animations don't drive the same value.
    return () => {
      animation.stop()
      animated.removeListener(listener)
    }
  }, [target, speed])
  return drawn
}

/** A small ring that shows a percentage. */
export function Circle(props: CircleProps) {
  const { ref, rate = 0, speed = 100, clockwise = true, startPosition = 'top', text, children, style } = props
  const {
    strokeWidth = 64,
    strokeLinecap = 'round',
    color = palette.purple,
    layerColor = '#F0ECFC',
    fill = 'none',
  } = props
  const drawn = useFollower(withinRing(rate), speed)
  // `useId` may return characters that don't work inside `url(#…)`. An id for each ring keeps
  // their gradients apart.
  const gradientId = `van-circle-${useId().replace(/\W/g, '')}`
  const side = strokeWidth + 1000
  const arc = `a 500 500 0 1 ${clockwise ? 1 : 0} 0`
  // Two half circles, since an arc that ends where it starts draws nothing. With a stroke of 64
  // the box is 1064 wide, which leaves room for the half of the stroke outside the circle, and the
  // path starts 500 above the centre at 532. A rate of 25 gives a dash of 785.
  const path = `M ${side / 2} ${side / 2} m 0 -500 ${arc} 1000 ${arc} -1000`
  const turned = { transform: [{ rotate: `${TURNS[startPosition] ?? 0}deg` }] }
  return (
    <View ref={ref} style={[styles.box, style]}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${side} ${side}`} style={[StyleSheet.absoluteFill, turned]}>
        {typeof color === 'object' && (
          <Defs>
            <LinearGradient id={gradientId} x1="100%" y1="0%" x2="0%" y2="0%">
              {Object.entries(color)
                .sort(([one], [other]) => Number.parseFloat(one) - Number.parseFloat(other))
                .map(([offset, stopColor]) => (
                  <Stop key={offset} offset={offset} stopColor={stopColor} />
                ))}
            </LinearGradient>
          </Defs>
        )}
        <Path d={path} fill={fill} stroke={layerColor} strokeWidth={strokeWidth} />
        <Path
          d={path}
          fill="none"
          stroke={typeof color === 'object' ? `url(#${gradientId})` : color}
          strokeWidth={strokeWidth + 3}
          strokeLinecap={strokeLinecap}
          strokeDasharray={[(FULL_TURN * drawn) / 100, FULL_TURN]}
        />
      </Svg>
      {text ? (
        <Text color="colorTextMain" style={styles.text}>
          {text}
        </Text>
      ) : (
        children
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, lineHeight: 16, fontWeight: '400' },
})
