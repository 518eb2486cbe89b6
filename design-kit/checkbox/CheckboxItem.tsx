/*
 * Draws one checkbox with an optional icon and a label, and reports presses without keeping any
 * state. The owner passes `status` in and must change it after `onChange`, or the box looks as
 * before. The same layout serves single boxes and list rows; `glyphLast` decides on which side of
 * the label the box stands.
 */
import type { ReactNode } from 'react'
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { px, touchSlop } from '../helpers'
import { IconFont } from '../icon/IconFont'
import { Box, Flex, Text } from '../primitives'
import { useTheme } from '../theme'

export type CheckStatus = 'checked' | 'unchecked'

export type CheckboxItemProps<V> = {
  value?: V
  /**
   * Left out, it is drawn and reported as unchecked.
   */
  status?: CheckStatus
  label?: ReactNode
  icon?: ReactNode
  /** "list": a row of full width with the box at its end. */
  mode?: 'list'
  /** Of the box, in device units. */
  size?: number
  disabled?: boolean
  /**
   * Drops the gap on the right, as no box follows.
   */
  isLast?: boolean
  itemStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ViewStyle>
  /** Gets the status before the change. */
  onChange?: (value: V, status: CheckStatus) => void
  accessibilityLabel?: string
  testID?: string
}

export function CheckboxItem<V>(props: CheckboxItemProps<V>) {
  const { value, status, label, icon, mode, size = px(24), disabled, isLast, onChange } = props
  const { colors } = useTheme()
  const isList = mode === 'list'
  // With an icon the box moves behind the label, even outside a list, and the label's margin
  // changes sides with it.
  const glyphLast = isList || !!icon
  // Set on the box, the icon and a text label one by one, so a label given as an element keeps its
  // full strength.
  const opacity = disabled ? 0.4 : 1
  const checked = status === 'checked'

  // The touchable stays active when disabled, so that a press still closes the keyboard; only the
  // change is held back.
  const press = () => {
    Keyboard.dismiss()
    if (!disabled) onChange?.(value as V, status ?? 'unchecked')
  }

  // Made once here because it is placed either before or after the label.
  const glyph = (
    <View style={{ opacity }}>
      <IconFont
        name={checked ? 'checkboxFilled' : 'unselected'}
        size={size}
        color={checked ? colors.colorPrimary : colors.colorTextDisable}
      />
    </View>
  )
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={props.accessibilityLabel ?? (typeof label === 'string' && label ? label : undefined)}
      accessibilityState={{ checked, disabled }}
      activeOpacity={disabled ? 1 : 0.5}
      hitSlop={touchSlop(size)}
      onPress={press}
      style={[isList && styles.fill, props.itemStyle]}
      testID={props.testID}
    >
      <Flex marginRight={isLast ? 'spacingNull' : 'spacingX2'} style={isList && styles.fill}>
        {!glyphLast && glyph}
        {!!icon && (
          <Box marginRight="spacingX2" style={[styles.icon, { opacity }, props.iconStyle]}>
            {typeof icon === 'string' ? <Text color="colorTextMain">{icon}</Text> : icon}
          </Box>
        )}
        {typeof label === 'string' ? (
          <Text
            variant="fontT3"
            color="colorTextMain"
            {...(glyphLast ? { marginRight: 'spacingX3' } : { marginLeft: 'spacingX3' })}
            style={[{ opacity }, isList && styles.fill, props.labelStyle]}
          >
            {label}
          </Text>
        ) : (
          label
        )}
        {glyphLast && glyph}
      </Flex>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  icon: { width: px(24), height: px(24), alignItems: 'center', justifyContent: 'center' },
})
