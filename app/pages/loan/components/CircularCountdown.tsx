import { numberFont } from 'app/utils'
import { px, Text, useTheme } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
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
  /** The ring is full. */
  onFinish?: () => void
}

/** Gives the opening animation of the sheet around it the time to end. */
const SETTLING_MS = 300

/** A ring that fills while it counts the seconds down. Sizes are design units. */
export function CircularCountdown(props: CircularCountdownProps) {
  const { duration = 10, size = 112, strokeWidth = 6, color = '#6B5CFF', backgroundColor = '#E5E5E5' } = props
  const { titleColor, fontSize = 30, showUnit = true, onFinish } = props
  const { colors } = useTheme()
  const [passed, setPassed] = useState(0)
  const finish = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    setPassed(0)
    let frame = 0
    const drawSince = (begin: number) => {
      const seconds = Math.min((Date.now() - begin) / 1000, duration)
      setPassed(seconds)
      if (seconds < duration) frame = requestAnimationFrame(() => drawSince(begin))
      else finish()
    }
    const settling = setTimeout(() => drawSince(Date.now()), SETTLING_MS)
    return () => {
      clearTimeout(settling)
      cancelAnimationFrame(frame)
    }
  }, [duration])

  const secondsLeft = duration - Math.floor(passed)
  const middle = size / 2
  const radius = (size - strokeWidth) / 2
  const length = 2 * Math.PI * radius
  const ring = { cx: middle, cy: middle, r: radius, strokeWidth, fill: 'none' }
  return (
    <View style={[styles.box, { width: px(size), height: px(size) }]}>
      <Svg width={px(size)} height={px(size)} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={backgroundColor} />
        {/* Begins at twelve o'clock. */}
        <Circle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={[length, length]}
          strokeDashoffset={length * (1 - passed / duration)}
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
