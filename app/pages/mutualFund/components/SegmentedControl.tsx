/*
 * Draws a row of titles with one marked as chosen, and reports the index of a pressed one. The
 * choice lives in the control's own state, so a press shows at once even if the parent stores
 * nothing. A changed `selectedIndex` from the parent replaces that choice.
 */
import { Flex, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'

interface SegmentedControlProps {
  /**
   * The titles also serve as React keys, so no two in one control may be equal.
   */
  titles: string[]
  /** In design units. */
  itemWidth?: number
  selectedIndex?: number
  onChanged?: (index: number) => void
}

/** A pill-shaped row of tabs, for a white background. */
export function SegmentedControl({ titles, itemWidth = 80, selectedIndex = 0, onChanged }: SegmentedControlProps) {
  const { colors } = useTheme()
  const [own, setOwn] = useState({ given: selectedIndex, index: selectedIndex })
  // Compares with the last index given, not with the one shown. With 0 given and tab 2 pressed,
  // the state is { given: 0, index: 2 } and the press survives further renders with 0; when the
  // parent passes 1, both become 1. Setting state during the render avoids painting the outdated
  // tab first, and the condition keeps it from looping.
  if (own.given !== selectedIndex) setOwn({ given: selectedIndex, index: selectedIndex })

  return (
    <Flex role="tablist" backgroundColor="colorBackgroundGray" style={styles.track}>
      {titles.map((title, index) => {
        const isChosen = index === own.index
        return (
          <Pressable
            key={title}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => {
              // `given` stays as it was, or the next render would take the unchanged prop for a
              // new one and undo the press. `onChanged` also runs when the chosen tab is pressed
              // again.
              setOwn({ ...own, index })
              onChanged?.(index)
            }}
            style={[styles.item, { minWidth: px(itemWidth) }, isChosen && { backgroundColor: colors.whiteBg }]}
          >
            <Text variant={isChosen ? 'fontT2_M' : 'fontT2'} color={isChosen ? 'colorPrimary' : 'colorTextMain'}>
              {title}
            </Text>
          </Pressable>
        )
      })}
    </Flex>
  )
}

const styles = StyleSheet.create({
  track: { minHeight: px(32), padding: px(2), gap: px(4), borderRadius: px(16) },
  item: {
    minHeight: px(28),
    paddingHorizontal: px(4),
    borderRadius: px(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
