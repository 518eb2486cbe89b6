/*
 * Draws tab titles of equal width above two bars, of which the current one is colored. The mark is
 * kept in the component's own state, so a tap shows at once, and onChanged then tells the parent.
 * A new selectedIndex from the parent replaces whatever was tapped.
 */
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont } from 'app/utils'
import { Box, palette, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, View } from 'react-native'

interface SegmentedControlProps {
  /**
   * Two distinct titles: each serves as its own React key, and the bars below them are fixed at
   * two.
   */
  titles: string[]
  /** If it is missing, nothing is marked until the first tap. */
  selectedIndex?: number
  /** Called for every tap, even on the current title. */
  onChanged?: (index: number) => void
  /** Ignored: the titles share the width. */
  itemWidth?: number
}

/** The titles of two tabs. */
export function SegmentedControl({ titles, selectedIndex, onChanged }: SegmentedControlProps) {
  const { colors } = useTheme()
  // The last selectedIndex received, kept only to notice a change.
  const [given, setGiven] = useState(selectedIndex)
  const [current, setCurrent] = useState(selectedIndex)
  // Suppose 0 was given and tab 1 is tapped: current is 1, and it stays so as long as the parent
  // passes 0. Once the parent passes another value, that value wins. Setting state while rendering
  // makes React render again at once, without first painting the old mark. Given must be updated
  // here too, or the condition would stay true and the renders would never end.
  if (given !== selectedIndex) {
    setGiven(selectedIndex)
    setCurrent(selectedIndex)
  }
  return (
    <Box accessibilityRole="tablist" backgroundColor="colorBackgroundWhite" style={styles.control}>
      <View style={styles.row}>
        {titles.map((title, index) => (
          <Pressable
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === current }}
            onPress={() => {
              setCurrent(index)
              onChanged?.(index)
            }}
            style={styles.item}
          >
            <Text
              color={index === current ? 'colorPrimary' : 'colorTextMain'}
              style={index === current ? styles.currentTitle : styles.title}
            >
              {title}
            </Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.row}>
        {[0, 1].map(index => (
          <View key={index} style={styles.half}>
            <View style={[styles.bar, { backgroundColor: index === current ? palette.purple : colors.white }]} />
          </View>
        ))}
      </View>
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  control: { marginHorizontal: 16, borderTopLeftRadius: pxToDp(16), borderTopRightRadius: pxToDp(16) },
  row: { flexDirection: 'row' },
  item: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: regularFont(14),
  currentTitle: mediumFont(14),
  half: { flex: 1, alignItems: 'center' },
  bar: { width: 53, height: 2, borderRadius: 1 },
})
