/*
 * Draws the options as a wrapping row of radio chips and highlights the one whose value equals
 * selected. The choice is held by the parent: a press only calls onSelect, also for the chip that
 * is already chosen.
 */
import { Box, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'

interface ChoiceChipsProps<Value> {
  options: readonly { label: string; value: Value }[]
  /**
   * Compared with ===, so object values must be the same reference. If it equals no option, no
   * chip is highlighted.
   */
  selected?: Value
  onSelect?: (value: Value) => void
}

/** A choice between a few short answers. It cannot be deselected. */
export function ChoiceChips<Value>({ options, selected, onSelect }: ChoiceChipsProps<Value>) {
  const { colors } = useTheme()
  const chosen = { borderColor: colors.colorPrimary, backgroundColor: colors.colorPrimarySecondary }
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="spacingX4" marginTop="spacingX4">
      {options.map(({ label, value }) => (
        <Pressable
          key={label}
          accessibilityRole="radio"
          aria-checked={value === selected}
          hitSlop={3}
          onPress={() => onSelect?.(value)}
          style={[styles.chip, value === selected ? chosen : { backgroundColor: colors.colorBackgroundGray }]}
        >
          <Text
            variant={value === selected ? 'fontT2_M' : 'fontT2'}
            color={value === selected ? 'colorPrimary' : 'colorTextMain'}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </Box>
  )
}

/**
 * The transparent border keeps a chip's size unchanged when the chosen style gives the border a
 * colour.
 */
const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    height: px(34),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: px(8),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: px(8),
  },
})
