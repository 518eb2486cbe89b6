import { IconFont, Input, px, type Theme, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { FieldLabel } from '../fields/FieldLabel'

export interface SelectInputProps {
  label?: string
  placeholder?: string
  /** The text shown. */
  value?: string | null
  onPress?: () => void
  required?: boolean
  disabled?: boolean
  /** Colours the line. The message is the owner's. */
  hasError?: boolean
  marginBottom?: keyof Theme['spacing']
  /** Reaches across 8 of its parent's padding on both sides. */
  removeHorizontalPadding?: boolean
  labelTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  addonInputBefore?: ReactNode
  testID?: string
}

/** The field of a picker: it shows the choice, and the whole of it is a button. It keeps 16 off both sides. */
export function SelectInput({
  label,
  placeholder = 'Select the most appropriate option',
  value,
  onPress,
  required,
  disabled = false,
  hasError,
  marginBottom = 'spacingX6',
  removeHorizontalPadding = false,
  labelTextStyle,
  containerStyle,
  addonInputBefore,
  testID,
}: SelectInputProps) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-valuetext={value || placeholder}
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
        editable={false}
        pointerEvents="none"
        label={label && <FieldLabel text={label} required={required} style={labelTextStyle} />}
        placeholder={placeholder}
        placeholderStyle={{ fontSize: px(14), fontWeight: '400' }}
        value={value ?? ''}
        editableTextColor={colors.colorTextMain}
        inputWrapStyle={hasError && { borderBottomColor: colors.colorError }}
        addonInputBefore={addonInputBefore}
        addonInputAfter={
          <IconFont name="down" size={px(18)} color={disabled ? colors.colorTextDisable : colors.colorTextNormal} />
        }
      />
    </Pressable>
  )
}
