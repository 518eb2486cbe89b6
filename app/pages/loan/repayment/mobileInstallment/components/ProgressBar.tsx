/*
 * Turns a touch position, a value from the parent or a percentage from the ref into a place on a
 * slider track. All three end in `move`, which asks `placeKnob` for the amount and the pixel
 * positions and leaves the knob alone if the place is refused. During a drag the amount is kept
 * locally. The parent gets it at the end, and the knob then returns to whatever `value` the parent
 * holds.
 */
import { Box, Flex, px, useTheme } from 'design-kit'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  StyleSheet,
  useAnimatedValue,
  useWindowDimensions,
  View,
} from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { Heading, Note } from '../../components/parts'

const KNOB = 32
/** The knob's position if the track starts at the minimum. */
const FIRST_OFFSET = 15

interface Scale {
  total: number
  minimum?: number
  /** The highest value that can be dragged to. */
  allowed?: number
  startsAtMinimum?: boolean
}

/** The positions of knob and fill for a percentage of the track; undefined if that position is not allowed. */
export function placeKnob(wanted: number, force: boolean, scale: Scale, width: number) {
  const { total, minimum = 0, allowed, startsAtMinimum } = scale
  const percent = Math.min(Math.max(wanted, 0), 100)
  // The limit as a percentage of `total`, to two decimals: 5000 of 10000 gives 50. A missing
  // `allowed` leads to NaN, which becomes a limit of 0.
  const cap = Math.min(Math.round((Number(allowed) * 10_000) / total) / 100, 100) || 0
  const amount = (percent * (total - minimum)) / 100 + (startsAtMinimum ? minimum : 0)
  // The negation refuses NaN too. `force` lifts the limit but not the lower bound of 1: with a
  // limit of 50, a wanted 60 passes only when forced.
  if (!(amount >= 1) || (percent > cap && !force)) return undefined
  const fill = (width * percent) / 100
  if (!startsAtMinimum) return { amount, offset: Math.max(fill - KNOB, 0), fill }
  // The knob's left edge runs from 15 to the width less the knob. At width 328 and 50 percent it
  // is 15 + 0.5 × 281 = 155.5, and the fill ends at the knob's right edge, 187.5.
  const offset = FIRST_OFFSET + (percent / 100) * (Math.max(FIRST_OFFSET, width - KNOB) - FIRST_OFFSET)
  return { amount, offset, fill: Math.min(width, offset + KNOB) }
}

interface ProgressBarProps extends Scale {
  ref?: Ref<{ updateProgress(percent: number, force?: boolean): boolean }>
  value: number
  /** The knob jumps to a new value instead of sliding. */
  isInstant?: boolean
  label: (value: number) => string
  /** Called once at the end of each drag, with a whole number. */
  onChange: (value: number) => void
}

/** The repayment slider. */
export function ProgressBar({ ref, value, isInstant, label, onChange, ...scale }: ProgressBarProps) {
  const { total, minimum = 0, startsAtMinimum } = scale
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const window = useWindowDimensions()
  const [width, setWidth] = useState(window.width - 32)
  const [dragged, setDragged] = useState<number>()
  const drag = useRef<{ left: number; value?: number }>({ left: 0 })
  const offset = useAnimatedValue(0)
  const fill = useAnimatedValue(0)

  function move(percent: number, force: boolean, atOnce = isInstant) {
    const place = placeKnob(percent, force, scale, width)
    if (!place) return undefined
    for (const [animated, toValue] of [
      [offset, place.offset],
      [fill, place.fill],
    ] as const) {
      // Setting the value directly also stops a slide still under way, so the knob stays under the
      // finger. The slide cannot use the native driver, because `left` and `width` are layout
      // properties.
      if (atOnce) animated.setValue(toValue)
      else
        Animated.timing(animated, {
          toValue,
          duration: 300,
          easing: Easing.out(Easing.cubic),
          useNativeDriver: false,
        }).start()
    }
    return Math.round(place.amount)
  }
  useImperativeHandle(ref, () => ({ updateProgress: (percent, force = false) => move(percent, force) !== undefined }))

  const isDragging = dragged !== undefined
  // Inverts the amount formula of `placeKnob`: with minimum 1000, total 10000 and a start at the
  // minimum, 5500 gives 50 percent. It is forced, since the parent's value may lie above
  // `allowed`.
  const rest = useEffectEvent(() => move(((value - (startsAtMinimum ? minimum : 0)) * 100) / (total - minimum), true))
  useEffect(() => {
    if (!isDragging) rest()
  }, [value, total, width, isDragging])

  function follow({ nativeEvent }: GestureResponderEvent) {
    // The finger is matched with the knob's centre, not its left edge. At width 328 with a start
    // at the minimum, a touch at 171.5 gives (171.5 - 31) / 281, or 50 percent, where the knob's
    // left edge is 155.5.
    const start = KNOB / 2 + (startsAtMinimum ? FIRST_OFFSET : 0)
    const reached = move(
      ((nativeEvent.pageX - drag.current.left - start) * 100) / (width - KNOB / 2 - start),
      false,
      true,
    )
    if (reached === undefined) return
    drag.current.value = reached
    setDragged(reached)
  }
  function grab(event: GestureResponderEvent) {
    // A new object drops the amount of the previous drag. The difference is the box's left edge on
    // the page, which holds because track and knob ignore pointer events, so `locationX` is
    // measured in the box.
    drag.current = { left: event.nativeEvent.pageX - event.nativeEvent.locationX }
    follow(event)
    // Prevents the page from scrolling.
    return true
  }
  function release() {
    // Also runs when the gesture is taken away, so the last allowed amount is reported then as
    // well. A touch that never reached an allowed place reports nothing.
    if (drag.current.value !== undefined) onChange(drag.current.value)
    setDragged(undefined)
  }
  const step = (by: number) => onChange(Math.min(Math.max(value + by, minimum), scale.allowed ?? total))

  // Has to stay below the hooks, whose order must not change between renders.
  if (!(total > minimum)) return null
  return (
    <Box gap="spacingX2">
      <Heading size={20} textAlign="center" style={{ color: accent }}>
        {label(dragged ?? value)}
      </Heading>
      <View
        accessible
        role="slider"
        aria-valuemin={minimum}
        aria-valuemax={total}
        aria-valuenow={value}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={follow}
        onResponderRelease={release}
        onResponderTerminate={release}
        style={styles.box}
      >
        <View style={[styles.track, { width: '100%', backgroundColor: colors.colorBackgroundGray }]} />
        <Animated.View style={[styles.track, { width: fill, backgroundColor: accent }]} />
        <Animated.View style={[styles.knob, { left: offset, borderColor: accent, backgroundColor: colors.white }]} />
      </View>
      <Flex justifyContent="space-between">
        <Note color="colorTextAssist">{label(minimum)}</Note>
        <Note color="colorTextAssist">{label(total)}</Note>
      </Flex>
    </Box>
  )
}

const styles = StyleSheet.create({
  box: { height: KNOB },
  track: { position: 'absolute', top: 8, height: 16, borderRadius: 8, pointerEvents: 'none' },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    borderWidth: px(4),
    pointerEvents: 'none',
  },
})
