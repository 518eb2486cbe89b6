/*
 * Draws a text input that cannot be typed in, inside a pressable area that takes the press for the
 * whole field. The inner input is not editable and ignores touches, so a press anywhere on it
 * reaches `onPress` and opens no keyboard. The component keeps no state: the parent passes the
 * text back in `value`.
 */
import { type BaseInputHandle, IconFont, Input, px, type Theme, useTheme } from 'design-kit'
import type { ReactNode, Ref } from 'react'
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { FieldLabel } from '../fields/FieldLabel'

export interface SelectInputProps {
  /**
   * Also read out as the name of the button.
   */
  label?: string
  placeholder?: string
  /** The text to show. */
  value?: string | null
  /**
   * Not called while `disabled` is set.
   */
  onPress?: () => void
  /**
   * Only passed to the label, so it has no effect without one. Nothing is validated here.
   */
  required?: boolean
  disabled?: boolean
  /**
   * Shown by the input, and given to screen readers as the hint of the button.
   */
  error?: string
  /**
   * A key of the theme's spacing, not a number.
   */
  marginBottom?: keyof Theme['spacing']
  /** Extends over 8 of the parent's padding on both sides. */
  removeHorizontalPadding?: boolean
  labelTextStyle?: StyleProp<TextStyle>
  /**
   * Applied last, so it can override both the bottom margin and the negative side margins.
   */
  containerStyle?: StyleProp<ViewStyle>
  addonInputBefore?: ReactNode
  /**
   * Refers to the inner input, not to the pressable area.
   */
  inputRef?: Ref<BaseInputHandle>
  testID?: string
}

/** The field of a picker: shows the choice, and opens the picker on a press. Has a margin of 16 at both sides. */
export function SelectInput({
  label,
  placeholder = 'Select the most appropriate option',
  value,
  onPress,
  required,
  disabled = false,
  error,
  marginBottom = 'spacingX6',
  removeHorizontalPadding = false,
  labelTextStyle,
  containerStyle,
  addonInputBefore,
  inputRef,
  testID,
}: SelectInputProps) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-valuetext={value || placeholder}
      accessibilityHint={error}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[
        { marginBottom: spacing[marginBottom] },
        removeHorizontalPadding && { marginHorizontal: -spacing.spacingX4 },
        containerStyle,
      ]}
    >
      <Input.Base
        ref={inputRef}
        editable={false}
        pointerEvents="none"
        label={label && <FieldLabel text={label} required={required} style={labelTextStyle} />}
        placeholder={placeholder}
        placeholderStyle={{ fontSize: px(14), fontWeight: '400' }}
        value={value ?? ''}
        error={error}
        editableTextColor={colors.colorTextMain}
        addonInputBefore={addonInputBefore}
        addonInputAfter={
          <IconFont name="down" size={px(18)} color={disabled ? colors.colorTextDisable : colors.colorTextNormal} />
        }
      />
    </Pressable>
  )
}
