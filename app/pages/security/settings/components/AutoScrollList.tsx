/*
 * Moves a row of reviews sideways by itself and lets a finger take over. Two layout callbacks
 * measure the visible width and the width of the content, and the glide starts when both are
 * known. A touch stops it, and further movement sets the offset through the handle of Gliding. The
 * state of the drag is in a ref, so following the finger renders nothing.
 */
import { Flex, palette, px, Text } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { SecurityPicture } from '../../components/SecurityPicture'
import type { OfficialReview } from '../service'
import { Gliding, type GlidingHandle } from './Gliding'

/** Units a second. */
const SPEED = 60

/** A row of reviews that scrolls once, until the last one reaches the right edge. The user can also drag it. */
export function AutoScrollList({ data }: { data: OfficialReview[] }) {
  const row = useRef<GlidingHandle>(null)
  /** Where the touch started, and the row's offset at that moment, which the platform reports a little later. */
  const drag = useRef<{ pageX: number; base?: number }>({ pageX: 0 })
  const [width, setWidth] = useState(0)
  const [contentEnd, setContentEnd] = useState(0)

  useEffect(() => {
    // With a width of 360 and content of 1560, the row glides to -1200 in 26,000 ms. An unmeasured
    // or empty row has a 0 here and stays still.
    if (width && contentEnd) row.current?.glideTo(width - contentEnd, (contentEnd * 1000) / SPEED)
  }, [width, contentEnd])

  const grab = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    // Replacing the whole object drops the base of the previous touch, so moves are ignored until
    // the new offset is reported.
    drag.current = { pageX }
    row.current?.stop(base => {
      drag.current = { pageX, base }
    })
  }
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, base } = drag.current
    // A base of 0 is valid, hence the test for undefined. From base -100, a finger that went from
    // 200 to 170 puts the row at -130.
    if (base !== undefined) row.current?.moveTo(base + nativeEvent.pageX - pageX)
  }

  return (
    <View
      style={styles.row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={grab}
      onResponderMove={follow}
    >
      <Gliding ref={row} style={styles.chips} onLayout={({ nativeEvent }) => setContentEnd(nativeEvent.layout.width)}>
        {data.map(({ headPhotoUrl, reviewText }, index) => (
          <Flex
            key={`${index}${reviewText}`}
            gap="spacingX4"
            padding="spacingX3"
            backgroundColor="iconWhite"
            borderRadius="borderRadiusX8"
            maxWidth={px(225)}
          >
            <SecurityPicture round uri={headPhotoUrl} size={32} />
            <Text selectable={false} numberOfLines={2} style={styles.review}>
              {reviewText}
            </Text>
          </Flex>
        ))}
      </Gliding>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: px(44) },
  chips: { flexDirection: 'row', gap: px(24) },
  review: { maxWidth: px(170), fontSize: px(12), lineHeight: px(16), color: palette.navy },
})
