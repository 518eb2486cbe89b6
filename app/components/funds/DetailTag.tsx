/*
 * Draws a small tag whose border and text share one colour, and which becomes a button only when
 * the caller passes a handler. It keeps no state: the caller decides whether it is checked.
 */
import { isValidHexColor } from 'app/utils'
import { palette, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'

interface DetailTagProps {
  item: { tag?: string; color?: string }
  index: number
  /**
   * Gets `index` back unchanged. Without it the tag is disabled and has no button role.
   */
  itemEvent?: (index: number) => void
  checked?: boolean
}

/** An outlined tag of a fund in the server's colour, with a margin of 8 to the next one. */
export function DetailTag({ item, index, itemEvent, checked }: DetailTagProps) {
  const { colors } = useTheme()
  // A missing or malformed colour falls back to the theme's main text colour.
  const color = isValidHexColor(item.color) ? item.color : colors.colorTextMain
  return (
    <Pressable
      accessible={!!itemEvent}
      accessibilityRole={itemEvent && 'button'}
      disabled={!itemEvent}
      onPress={() => itemEvent?.(index)}
      style={[styles.chip, { borderColor: color }, checked && styles.checked]}
    >
      <Text variant="fontT1" style={{ color }}>
        {item.tag}
      </Text>
    </Pressable>
  )
}

/**
 * `checked` is applied last, so its purple border replaces the item's colour, while the text keeps
 * that colour.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: px(8),
    paddingHorizontal: px(4),
    paddingBottom: px(1),
    borderWidth: 0.5,
    borderRadius: px(4),
  },
  checked: {
    minHeight: px(32),
    minWidth: px(42),
    paddingHorizontal: px(8),
    paddingTop: px(4),
    paddingBottom: px(4),
    borderWidth: 1,
    borderRadius: px(16),
    borderColor: palette.purple,
    backgroundColor: '#F0ECFC',
  },
})
