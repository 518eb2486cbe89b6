/*
 * Draws a row of joined buttons of which at most one is selected. The group keeps the selected
 * index in its own state, turns it into a pair of colours for each cell and hands them to the
 * item, which knows nothing of its neighbours and simply draws what it is given. A press travels
 * the other way: the item calls the group's handler, which stores the new index and then runs the
 * option's own action.
 */
import { cloneElement, isValidElement, type ReactNode, useState } from 'react'
import { Keyboard, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { px, touchSlop } from '../helpers'
import { Box, Flex, Text } from '../primitives'
import { type ColorToken, type Theme, useTheme } from '../theme'

type PaddingToken = keyof Theme['spacing']
export type ButtonGroupOption = { label?: ReactNode; onPress?: () => void; style?: StyleProp<ViewStyle> }
export type ButtonGroupProps = {
  options?: ButtonGroupOption[]
  /** The cell that is selected at first; from then on the group keeps its own choice. */
  activeIndex?: number
  /**
   * Positions in `options`, counted from 0; a disabled cell can still be the selected one.
   */
  disabledItems?: number[]
  containerStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  size?: PaddingToken
}
export type ButtonItemProps = ButtonGroupOption & {
  disabled?: boolean
  selected?: boolean
  size?: PaddingToken
  backgroundColor?: ColorToken
  textColor?: ColorToken
}

export function ButtonItem({
  label,
  onPress,
  style,
  disabled = false,
  selected,
  size = 'spacingX6',
  backgroundColor = 'white',
  textColor = 'colorPrimary',
}: ButtonItemProps) {
  // In the style list below, the fixed values come after `style`, so a caller can set border
  // widths and corners but cannot change the flex, padding, background or border colour.
  const { colors, spacing } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled, selected }}
      activeOpacity={disabled ? 1 : 0.5}
      disabled={disabled}
      hitSlop={{ top: touchSlop(40), bottom: touchSlop(40) }}
      onPress={onPress}
      style={[
        style,
        {
          flex: 1,
          justifyContent: 'center',
          padding: spacing[size],
          backgroundColor: colors[backgroundColor],
          borderColor: colors.primary200,
        },
      ]}
    >
      {isValidElement<{ color?: string; backgroundColor?: string }>(label) ? (
        cloneElement(label, { color: textColor, backgroundColor })
      ) : (
        <Text fontSize={px(14)} textAlign="center" color={disabled ? 'colorTextDisable' : textColor}>
          {label}
        </Text>
      )}
    </TouchableOpacity>
  )
}

/** One choice among a few, as a row of equal cells. */
export function ButtonGroup({
  options = [],
  activeIndex,
  disabledItems = [],
  containerStyle,
  itemStyle,
  size,
}: ButtonGroupProps) {
  const [selected, setSelected] = useState(activeIndex)
  const { borderRadii } = useTheme()
  // Both hooks stand above this return, because React needs the same hooks on every render, also
  // when the options arrive later.
  if (!options.length) return null

  // Cells have no left border, so neighbours share one line, and the first cell gets its own back.
  // A single option is first and last at once, which rounds all four corners. `itemStyle` and then
  // the option's style come last and win.
  const corner = borderRadii.borderRadiusX2
  return (
    <Box style={containerStyle}>
      <Flex flexWrap="wrap" alignItems="stretch">
        {options.map(({ label, onPress, style }, index) => {
          const isSelected = index === selected
          return (
            <ButtonItem
              key={index}
              label={label}
              size={size}
              selected={isSelected}
              disabled={disabledItems.includes(index)}
              backgroundColor={isSelected ? 'colorPrimary' : 'white'}
              textColor={isSelected ? 'white' : 'colorPrimary'}
              style={[
                { borderWidth: 1, borderLeftWidth: 0 },
                index === 0 && { borderLeftWidth: 1, borderTopStartRadius: corner, borderBottomStartRadius: corner },
                index === options.length - 1 && { borderTopEndRadius: corner, borderBottomEndRadius: corner },
                itemStyle,
                style,
              ]}
              onPress={() => {
                // Pressing the cell that is already selected runs its action again.
                Keyboard.dismiss()
                setSelected(index)
                onPress?.()
              }}
            />
          )
        })}
      </Flex>
    </Box>
  )
}
