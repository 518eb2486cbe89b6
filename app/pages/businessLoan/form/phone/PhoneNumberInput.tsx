/*
 * Adapts the design kit's phone input to Nigerian numbers, with the country code as a separate
 * text before the field. The parent owns the number: typed text is reduced to national digits
 * before it reaches the callback. Errors have two sources, a list set through the ref and the
 * `errorText` prop, and one message at most is shown.
 */
import { acceptLocalDigits, fontRatio, getPlatformFontStyle, nationalDigits } from 'app/utils'
import { type BaseInputHandle, type ColorToken, Input, px, Text, type Theme, useTheme } from 'design-kit'
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

interface CountryCodeAddonProps {
  countryCode?: string
  textColor?: ColorToken
  style?: StyleProp<TextStyle>
}

/**
 * The default code also applies when `PhoneNumberInput` passes on an undefined `countryCode`.
 */
export const CountryCodeAddon = ({
  countryCode = '+234',
  textColor = 'colorTextMain',
  style,
}: CountryCodeAddonProps) => (
  <Text color={textColor} style={[styles.code, style]}>
    {countryCode}
  </Text>
)

/**
 * `clearErrors` empties the list set through the ref; an `errorText` from the parent then shows
 * again.
 */
export type PhoneNumberInputHandle = BaseInputHandle & { clearErrors: () => void }

interface PhoneNumberInputProps {
  ref?: Ref<PhoneNumberInputHandle>
  label?: string
  value?: string
  placeholder?: string
  /**
   * The field can be edited only if this is true and `disabled` is false.
   */
  editable?: boolean
  disabled?: boolean
  /** Includes the blanks between the groups. */
  maxLength?: number
  allowClear?: boolean
  /** Gets up to 11 digits, without the country code. */
  onChangeText?: (digits: string) => void
  countryCode?: string
  backgroundColor?: ColorToken
  borderRadius?: keyof Theme['borderRadii']
  /** An error set through the ref takes precedence. */
  errorText?: string
  /** Shown beside the field. */
  addonAfter?: ReactNode
  testID?: string
}

/** A Nigerian mobile number with its country code. Has a margin of 16 at both sides. */
export function PhoneNumberInput({
  ref,
  value = '',
  editable = true,
  disabled = false,
  maxLength = 13,
  allowClear = true,
  onChangeText,
  countryCode,
  backgroundColor = 'colorBackgroundGray',
  borderRadius = 'borderRadiusX6',
  errorText,
  ...field
}: PhoneNumberInputProps) {
  const { colors, borderRadii } = useTheme()
  const input = useRef<BaseInputHandle>(null)
  // Typing does not empty this list. It stays until `setErrors` or `clearErrors` is called, and
  // only its first entry is shown.
  const [errors, setErrors] = useState<string[]>([])
  const canEdit = editable && !disabled

  // React attaches the inner ref before it builds this handle, so `input.current` is set by then.
  // With no dependency list, the handle is rebuilt after each render.
  useImperativeHandle(ref, () => ({
    ...(input.current as BaseInputHandle),
    // Must follow the spread to replace the inner input's own `setErrors`. The errors then live in
    // this component's state, where they can be weighed against `errorText`.
    setErrors: list => setErrors(list ?? []),
    clearErrors: () => setErrors([]),
  }))

  // The default `maxLength` of 13 leaves room for 11 digits and two blanks. `nationalDigits` runs
  // on each change, so the parent does not have to deal with the blanks.
  return (
    <Input.Phone
      {...field}
      ref={input}
      accept={acceptLocalDigits}
      accessibilityLabel={field.label}
      value={value}
      error={errors[0] ?? errorText}
      editable={canEdit}
      maxLength={maxLength}
      allowClear={allowClear}
      labelTextStyle={{ color: colors.colorTextMain }}
      editableTextColor={colors.colorTextNormal}
      inputStyle={styles.number}
      placeholderStyle={styles.placeholder}
      inputWrapStyle={[
        styles.box,
        { backgroundColor: colors[backgroundColor], borderRadius: borderRadii[borderRadius] },
      ]}
      addonInputBefore={
        <CountryCodeAddon countryCode={countryCode} textColor={canEdit ? 'colorTextMain' : 'colorTextNormal'} />
      }
      onChangeText={text => onChangeText?.(nationalDigits(text))}
    />
  )
}

/**
 * The fixed width of the code keeps the start of the number in one place.
 */
const styles = StyleSheet.create({
  code: { width: px(37), fontSize: px(12), lineHeight: px(20), textAlign: 'left' },
  box: { marginTop: px(8), paddingHorizontal: px(12), borderBottomWidth: 0 },
  number: { ...getPlatformFontStyle('500'), fontSize: fontRatio(16) },
  placeholder: { ...getPlatformFontStyle('400'), fontSize: px(14) },
})
