import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, type GestureResponderEvent, StyleSheet, useAnimatedValue, useWindowDimensions } from 'react-native'

interface DraggableBallProps {
  handlePress?: () => void
  /** In device units, like `top` and `bottom`, which limit where the ball can stay. */
  size?: number
  top?: number
  bottom?: number
  child?: ReactNode
  accessibilityLabel?: string
}

type Point = { x: number; y: number }

const START_Y = 300
/** A touch shorter than this many ms is a tap. */
const TAP = 200

/** Follows the finger. At a side of the window, half of it may be outside. */
function heldAt(touch: Point, size: number, width: number): Point {
  const [x, y] = [touch.x - size / 2, touch.y - size / 2]
  return { x: x < 0 ? -size / 2 : x > width - size ? width - size / 2 : x, y: y < 0 ? size / 2 : y }
}

/** The position at the nearer side. */
function restingAt({ x, y }: Point, size: number, width: number, top = -Infinity, bottom = Infinity): Point {
  const middle = (width - size) / 2
  return { x: x === middle ? x : x < middle ? 0 : width - size, y: y < top ? top : Math.min(y, bottom - size) }
}

/** Floats on top of a page, and can be dragged away. Dragging does not re-render. */
export function DraggableBall({ handlePress, size = 50, top, bottom, child, accessibilityLabel }: DraggableBallProps) {
  const { width } = useWindowDimensions()
  const translateX = useAnimatedValue(width - size)
  const translateY = useAnimatedValue(START_Y)
  const place = useRef({ x: width - size, y: START_Y })
  const touchedAt = useRef(0)

  function moveTo(point: Point) {
    place.current = point
    translateX.setValue(point.x)
    translateY.setValue(point.y)
  }

  useEffect(() => {
    if (bottom !== undefined && place.current.y > bottom - size) moveTo({ ...place.current, y: bottom - size })
  }, [bottom])

  const grant = () => {
    touchedAt.current = Date.now()
  }
  const drag = ({ nativeEvent }: GestureResponderEvent) =>
    moveTo(heldAt({ x: nativeEvent.pageX, y: nativeEvent.pageY }, size, width))
  const rest = () => moveTo(restingAt(place.current, size, width, top, bottom))
  const release = () => {
    if (Date.now() - touchedAt.current < TAP) handlePress?.()
    rest()
  }

  return (
    <Animated.View
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onStartShouldSetResponderCapture={() => true}
      onMoveShouldSetResponderCapture={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grant}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={rest}
      style={[styles.ball, { width: size, height: size, transform: [{ translateX }, { translateY }] }]}
    >
      {child}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', top: 0, left: 0, zIndex: 10000, alignItems: 'center', justifyContent: 'center' },
})
