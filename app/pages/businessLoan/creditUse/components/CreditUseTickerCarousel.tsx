/*
 * Shows a list of short messages in turn by sliding a row of two panes to the left. The measured
 * width starts the timer, the timer starts a slide, and the end of a slide advances `turn`, which
 * swaps the texts and puts the row back at 0. A single message stands still, and an empty list
 * shows nothing.
 */
import { AdaptStyleSheet } from 'app/utils'
import { Text } from 'design-kit'
import { useEffect, useLayoutEffect, useState } from 'react'
import { Animated, Easing, useAnimatedValue, View } from 'react-native'

interface Props {
  messages: string[]
  textColor: string
  dwellMs?: number
  slideDurationMs?: number
}

const Message = ({ text, color, width }: { text?: string; color: string; width?: number }) => (
  <Text numberOfLines={2} style={[styles.text, width ? { width } : styles.fill, { color }]}>
    {text}
  </Text>
)

function Slides({ messages, textColor, dwellMs = 5000, slideDurationMs = 380 }: Props) {
  // Only grows; the modulo wraps it. With three messages, turn 2 shows the third and has the first
  // waiting.
  const [turn, setTurn] = useState(0)
  const [width, setWidth] = useState(0)
  const offset = useAnimatedValue(0)

  useEffect(() => {
    // Before the first layout there is no distance to slide, so no timer runs.
    if (!width) return
    let isSliding = false
    const timer = setInterval(() => {
      // Skips a tick during a slide. With a dwell of 300 and a slide of 380, the tick at 600 falls
      // into the slide begun at 300.
      if (isSliding) return
      isSliding = true
      const slide = {
        toValue: -width,
        duration: slideDurationMs,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      }
      // An interrupted slide reports `finished` as false and must not advance the message.
      Animated.timing(offset, slide).start(({ finished }) => {
        isSliding = false
        if (finished) setTurn(count => count + 1)
      })
    }, dwellMs)
    return () => {
      clearInterval(timer)
      offset.setValue(0)
    }
  }, [width, dwellMs, slideDurationMs])

  // Reset only when the next message is in the first pane. Otherwise the old one would flash.
  useLayoutEffect(() => offset.setValue(0), [turn])

  // Until the width is known, one message fills the row. A measured width of 0 is ignored and the
  // last one kept.
  return (
    <View
      style={[styles.fill, styles.window]}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width) || width)}
    >
      <Animated.View style={[styles.row, !!width && { width: 2 * width }, { transform: [{ translateX: offset }] }]}>
        <Message text={messages[turn % messages.length]} color={textColor} width={width} />
        {!!width && <Message text={messages[(turn + 1) % messages.length]} color={textColor} width={width} />}
      </Animated.View>
    </View>
  )
}

/** Short messages, one after another. As wide as its parent. */
export function CreditUseTickerCarousel(props: Props) {
  const { messages, textColor } = props
  // The key is made of the texts, so new messages remount the slides and start again from the
  // first.
  if (messages.length > 1) return <Slides key={messages.join('\n')} {...props} />
  return messages.length === 1 && <Message text={messages[0]} color={textColor} />
}

const styles = AdaptStyleSheet.create({
  fill: { flex: 1 },
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, lineHeight: 15.6 },
})
