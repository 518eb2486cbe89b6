import { Sliding } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { type LayoutChangeEvent, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'

interface MarqueeProps {
  /** One cycle: a text of one line, or a row of elements. Pass a text as `key` too, so that a new one starts again. */
  children: ReactNode
  /** In the phone's units a second. */
  speed: number
  /** The least time of one cycle, in ms. */
  minDuration?: number
  /** Between the end of a cycle and the beginning of the next. */
  gap?: number
  /**
   * "inside": starts at the beginning of the strip, and each cycle directly follows the last. "outside": enters at the
   * far end, and leaves the strip before it enters again.
   */
  start?: 'inside' | 'outside'
  /** Runs upwards. The strip then needs a height. */
  vertical?: boolean
  /** Does not move content that fills at most half of the strip. */
  standsIfShort?: boolean
  style?: StyleProp<ViewStyle>
}

/** Moves its content through a strip without end. It starts once the content is measured, and takes no taps. */
export function Marquee(props: MarqueeProps) {
  const { children, speed, minDuration = 0, gap = 0, start = 'inside', vertical, standsIfShort, style } = props
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const lengthOf = ({ nativeEvent: { layout } }: LayoutChangeEvent) => (vertical ? layout.height : layout.width)

  const runs = room > 0 && length > 0 && !(standsIfShort && 2 * length <= room)
  const from = runs && start === 'outside' ? room : 0
  const duration = runs ? Math.max(minDuration, ((from + length) / speed) * 1000) : 0
  // Enough to keep the strip filled up to the end of a cycle, so that the jump back does not show.
  const copies = runs && start === 'inside' ? Math.ceil(room / length) : 0

  const line: ViewStyle = vertical ? {} : { flexDirection: 'row', alignItems: 'center' }
  const cycle = [line, vertical ? { paddingBottom: gap } : { paddingRight: gap }]
  return (
    <View style={[{ overflow: 'hidden', pointerEvents: 'none' }, style]} onLayout={event => setRoom(lengthOf(event))}>
      {/* Only a scroll view does not limit the length of its content. */}
      <ScrollView
        horizontal={!vertical}
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={!vertical && { minWidth: '100%' }}
      >
        <Sliding from={from} to={-length} duration={duration} vertical={vertical} style={line}>
          <View style={cycle} onLayout={event => setLength(lengthOf(event))}>
            {children}
          </View>
          {Array.from({ length: copies }, (_, copy) => copy).map(copy => (
            <View key={copy} aria-hidden style={cycle}>
              {children}
            </View>
          ))}
        </Sliding>
      </ScrollView>
    </View>
  )
}
