/*
 * Draws a podium between two mirrored bunches of leaves and scales the whole group to the height
 * it is given.
 */
import { LeavesPicture, PodiumPicture } from 'app/assets/mutualFund/pictures'
import { px } from 'design-kit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/**
 * The height at which the scale is 1; other heights are measured against it.
 */
const FULL_HEIGHT = px(136)

/** Scales to the height in its style. */
export function Podium({ style }: { style?: StyleProp<ViewStyle> }) {
  // Flattening also finds a height inside a style array. A missing height or a percentage string
  // falls back to the full height. The guide sheet passes px(75), which gives a scale of about 75
  // / 136 = 0.55.
  const given = StyleSheet.flatten(style)?.height
  const height = typeof given === 'number' ? given : FULL_HEIGHT
  return (
    <View aria-hidden style={[styles.centred, style, { height }]}>
      <View style={[styles.row, { transform: [{ scale: height / FULL_HEIGHT }] }]}>
        <View style={styles.left}>
          <LeavesPicture />
        </View>
        <PodiumPicture />
        <View style={styles.right}>
          <LeavesPicture />
        </View>
      </View>
    </View>
  )
}

/**
 * Negative margins tuck the leaves behind or over the podium's edges by px(20).
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
  row: { flexDirection: 'row' },
  left: { marginRight: -px(20), transform: [{ scaleX: -1 }] },
  right: { marginLeft: -px(20) },
})
