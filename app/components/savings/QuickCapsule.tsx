/*
 * Draws one rounded chip and reports a tap by calling `itemEvent` with the chip's `index`. It
 * keeps no state: the parent decides through `checked` which chip is marked.
 */
import { px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'

interface QuickCapsuleProps {
  /** The label. */
  item: string
  /**
   * Only handed back on a tap, so the parent can look up the amount behind the label.
   */
  index: number
  itemEvent: (index: number) => void
  checked?: boolean
  /** Takes an equal share of its row. */
  isEqualWidth?: boolean
}

/** A chip that enters an amount with one tap. */
export function QuickCapsule({ item, index, itemEvent, checked = false, isEqualWidth }: QuickCapsuleProps) {
  const { colors } = useTheme()
  const look = checked
    ? { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
    : { borderColor: colors.colorTextDisable }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: checked }}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => itemEvent(index)}
      style={[styles.chip, look, isEqualWidth && styles.share]}
    >
      <Text
        variant="fontT2_M"
        color={checked ? 'colorPrimary' : 'colorTextMain'}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {item}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * `share` comes after `chip` in the style array, so its side padding of 2 replaces the 12 and
 * leaves longer labels more room.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: px(28),
    minWidth: px(42),
    paddingHorizontal: px(12),
    borderWidth: 1,
    borderRadius: px(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  share: { flex: 1, paddingHorizontal: px(2) },
})
