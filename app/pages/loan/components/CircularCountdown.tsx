/*
 * Draws a ring and a number that run side by side from the same moment: an interval updates the
 * number, and an animation fills the ring. Both begin after a short delay and start afresh when
 * `duration` changes. The end is reported by the animation and not by the number, so `onFinish`
 * belongs to the full ring.
 */
import { numberFont } from 'app/utils'
import { px, Text, useTheme } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, useAnimatedValue, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'

interface CircularCountdownProps {
  /** In seconds. */
  duration?: number
  size?: number
  strokeWidth?: number
  color?: string
  backgroundColor?: string
  titleColor?: string
  fontSize?: number
  /** Whether "s" follows the number. */
  showUnit?: boolean
  /** Called when the ring is full. */
  onFinish?: () => void
}

/** Starts after the opening animation of the surrounding sheet. */
const SETTLING_MS = 300
/**
 * Shorter than a second, so that the number changes soon after each full second has passed.
 */
const TICK_MS = 250

/**
 * The wrapper lets the circle take an animated value as its dash offset.
 */
const Arc = Animated.createAnimatedComponent(Circle)

/** A ring that fills while it counts the seconds down. Sizes are design units. */
export function CircularCountdown(props: CircularCountdownProps) {
  const { duration = 10, size = 112, strokeWidth = 6, color = '#6B5CFF', backgroundColor = '#E5E5E5' } = props
  const { titleColor, fontSize = 30, showUnit = true, onFinish } = props
  const { colors } = useTheme()
  const [secondsLeft, setSecondsLeft] = useState(duration)
  const progress = useAnimatedValue(0)
  // Calls the `onFinish` of the latest render, so a new callback from the parent doesn't restart
  // the countdown.
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    setSecondsLeft(duration)
    progress.setValue(0)
    let clock: ReturnType<typeof setInterval> | undefined
    const settling = setTimeout(() => {
      const begin = Date.now()
      clock = setInterval(() => {
        // Computed from the clock and not by counting ticks, so late ticks don't add up. With a
        // duration of 10, 2.3 seconds give 10 - 2 = 8; a late last tick is held at 0.
        const left = Math.max(0, duration - Math.floor((Date.now() - begin) / 1000))
        setSecondsLeft(left)
        if (left === 0) clearInterval(clock)
      }, TICK_MS)
      const filling = { toValue: 1, duration: duration * 1000, easing: Easing.linear, useNativeDriver: false }
      // `finished` is false when the cleanup stops the animation, so unmounting or a new duration
      // doesn't count as the end.
      Animated.timing(progress, filling).start(({ finished }) => finished && finish())
    }, SETTLING_MS)
    return () => {
      clearTimeout(settling)
      clearInterval(clock)
      progress.stopAnimation()
    }
  }, [duration])

  const middle = size / 2
  // The stroke is centred on the path, so half of it lies outside. For 112 and 6 the radius is 53,
  // and the outer edge reaches 56, just inside the box.
  const radius = (size - strokeWidth) / 2
  // The circumference, about 333 for a radius of 53. One dash of this length shifted by its full
  // length shows nothing; at offset 0 it covers the ring.
  const length = 2 * Math.PI * radius
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth, fill: 'none' }
  return (
    <View style={[styles.box, { width: px(size), height: px(size) }]}>
      <Svg width={px(size)} height={px(size)} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={backgroundColor} />
        {/* Begins at twelve o'clock. */}
        <Arc
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={progress.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
          transform={`rotate(-90 ${middle} ${middle})`}
        />
      </Svg>
      {secondsLeft > 0 && (
        <Text style={numberFont(px(fontSize), titleColor ?? colors.colorTextMain)}>
          {secondsLeft}
          {showUnit && 's'}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } })
