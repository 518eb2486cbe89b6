/*
 * Draws one row with a title and a checkbox icon, and reports presses. It keeps no state:
 * `selected` comes from the parent, and a press only calls `onToggle`, so the icon changes once
 * the parent passes a new value. Disabled takes precedence over pressed in the opacity.
 */
import { IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'

interface CheckboxItemProps {
  title: string
  selected: boolean
  /**
   * Gets no value, so the parent must work out the new state itself.
   */
  onToggle: () => void
  disabled?: boolean
  /** This and the next two are in design units. */
  marginBottom?: number
  checkboxSize?: number
  checkboxMarginLeft?: number
  testID?: string
}

export function CheckboxItem({
  title,
  selected,
  onToggle,
  disabled = false,
  marginBottom = 24,
  checkboxSize = 20,
  checkboxMarginLeft = 4,
  testID,
}: CheckboxItemProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={selected}
      disabled={disabled}
      onPress={onToggle}
      testID={testID}
      style={({ pressed }) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: px(checkboxMarginLeft),
        marginBottom: px(marginBottom),
        opacity: disabled ? 0.5 : pressed ? 0.7 : 1,
      })}
    >
      <Text variant="fontT2" color={disabled ? 'colorTextDisabled' : 'colorTextMain'} style={{ flex: 1 }}>
        {title}
      </Text>
      <IconFont
        name={selected ? 'CheckboxFill' : 'CheckboxOutline'}
        size={px(checkboxSize)}
        color={selected ? colors.colorPrimary : colors.colorTextDisable}
      />
    </Pressable>
  )
}
