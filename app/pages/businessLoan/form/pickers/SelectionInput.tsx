/*
 * Draws a pressable card with a label, the chosen text and an error line. The value comes from the
 * parent as a prop, but the error messages live here, and the parent sets them through the ref.
 * They are therefore independent of the value: a new choice does not remove a message.
 */
import { regularFont } from 'app/utils'
import { ErrorText, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

export interface SelectionInputHandle {
  /** Shows the first message; an empty list removes it. */
  setErrors: (messages: string[]) => void
}

interface SelectionInputProps {
  ref?: Ref<SelectionInputHandle>
  label?: string
  /**
   * Null and an empty string both show the placeholder, in the paler text colour.
   */
  value?: string | null
  placeholder?: string
  disabled?: boolean
  onPress: () => void
  /**
   * Comes last in the style list, so it can override the background and the opacity of a disabled
   * card.
   */
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** The field of a picker, as a separate card. */
export function SelectionInput({
  ref,
  label,
  value,
  placeholder,
  disabled,
  onPress,
  style,
  labelStyle,
  textStyle,
  testID,
}: SelectionInputProps) {
  const { colors } = useTheme()
  // Holds the full list, though only the first entry is drawn. A first entry that is an empty
  // string shows no error line. Messages stay until the next `setErrors`, so the parent has to
  // pass an empty list once the field is valid.
  const [errors, setErrors] = useState<string[]>([])
  useImperativeHandle(ref, () => ({ setErrors }))

  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.card, { backgroundColor: colors.colorBackgroundWhite, opacity: disabled ? 0.6 : 1 }, style]}
    >
      <Text color="colorTextMain" style={[regularFont(px(12)), styles.label, labelStyle]}>
        {label}
      </Text>
      <Flex gap="spacingX4" marginTop="spacingX8">
        <Text color={value ? 'colorTextMain' : 'colorTextAssist'} style={[regularFont(px(16)), styles.text, textStyle]}>
          {value || placeholder}
        </Text>
        <IconFont name="down" size={px(24)} color={colors.colorTextNormal} />
      </Flex>
      <Separator marginTop="spacingX5_5" />
      {!!errors[0] && <ErrorText paddingVertical="spacingX2">{errors[0]}</ErrorText>}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: px(12), paddingTop: px(12), paddingHorizontal: px(16) },
  label: { lineHeight: px(16) },
  text: { flex: 1, lineHeight: px(24) },
})
