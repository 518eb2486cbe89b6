import { type ReactNode, useEffect, useState } from 'react'
import {
  Animated,
  Easing,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useAnimatedValue,
} from 'react-native'
import { px } from '../helpers'
import { Label } from '../Label'
import { Box, Flex } from '../primitives'

export const NOTICE_BAR_HEIGHT = px(40)
/** Milliseconds in which a long text passes once. */
export const DEFAULT_DURATION = 8000

/** Time to read the beginning before the text moves, and the gap between its end and its next beginning. */
const PAUSE = 1500
const GAP = px(48)

export type AnimatedNoticeProps = {
  text?: ReactNode
  icon?: ReactNode
  duration?: number
  height?: number
  /** Lets a text that is longer than its line pass through it. */
  animation?: boolean
  textStyle?: StyleProp<TextStyle>
  /** How often a long text passes. */
  scrollType?: 'loop' | 'once'
  /** False lets the text take the lines it needs, in place of one line of `height`. */
  inline?: boolean
}

/** The icon and the text of a notice bar. */
export function AnimatedNotice({
  text = '',
  icon,
  duration = DEFAULT_DURATION,
  height = NOTICE_BAR_HEIGHT,
  animation,
  textStyle,
  scrollType = 'loop',
  inline = true,
}: AnimatedNoticeProps) {
  const moves = animation && inline
  const line = (
    <Label
      variant="fontT2"
      color="colorTextMain"
      numberOfLines={inline ? 1 : undefined}
      flexShrink={moves ? 0 : 1}
      style={textStyle}
    >
      {text}
    </Label>
  )
  return (
    <Flex flex={1} style={inline ? { height } : { minHeight: height, paddingVertical: px(8) }}>
      {!!icon && <Box marginRight="spacingX4">{icon}</Box>}
      {moves ? (
        <Passing duration={duration} iterations={scrollType === 'once' ? 1 : -1}>
          {line}
        </Passing>
      ) : (
        line
      )}
    </Flex>
  )
}

/** Stands still when all of the text can be seen. */
function Passing({ duration, iterations, children }: { duration: number; iterations: number; children: ReactNode }) {
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const shift = useAnimatedValue(0)
  const way = length > room ? length + GAP : 0

  useEffect(() => {
    if (!way) return
    const pass = Animated.timing(shift, {
      toValue: -way,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    })
    const passing = Animated.loop(Animated.sequence([Animated.delay(PAUSE), pass]), { iterations })
    passing.start()
    return () => {
      passing.stop()
      shift.setValue(0)
    }
  }, [way, duration, iterations])

  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      contentContainerStyle={styles.line}
    >
      <Animated.View style={[styles.line, { transform: [{ translateX: shift }] }]}>
        <Box onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>{children}</Box>
        {way > 0 && (
          <Box aria-hidden style={{ marginLeft: GAP }}>
            {children}
          </Box>
        )}
      </Animated.View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
})
