/*
 * Sets up `BaseInput` for phone numbers: `accept` reduces input to digits, `shown` groups them for
 * display, and `unFormat` gives the rules a way back to the plain digits.
 */
import { BaseInput, type BaseInputProps } from './BaseInput'
import { digitsOf, formatPhone, NO_BREAK_SPACE } from './formats'
import { processRules } from './rules'
import { placeholderSize, type ViewSize, viewSizes } from './viewSizes'

export type PhoneInputProps = Omit<BaseInputProps, 'inputType' | 'unFormat' | 'keyboardType'> & {
  /** Groups the digits 3-4-4. */
  autoFormat?: boolean
  /**
   * The default `maxLength` counts these too: 11 digits and two separators of one character make
   * 13.
   */
  separator?: string
  viewSize?: ViewSize
}

/** A phone number, written as people read it out; the screen gets the text with its separators. */
export function PhoneInput({
  autoFormat = true,
  separator = NO_BREAK_SPACE,
  format,
  viewSize = 'default',
  maxLength = autoFormat ? 13 : 11,
  inputStyle,
  placeholderStyle,
  value,
  rules = [],
  ...rest
}: PhoneInputProps) {
  // Also applied to `value` below, so text from the owner and typed text look alike.
  const shown = (text: string) => {
    if (!autoFormat || text === '') return text
    return format ? format(text) : formatPhone(text, separator)
  }
  // With an empty separator the text is returned as it is.
  const unFormat = (text: string) => (separator ? digitsOf(text) : text)
  return (
    <BaseInput
      accept={digitsOf}
      {...rest}
      inputType="phone"
      keyboardType="numeric"
      value={value == null ? value : shown(value)}
      format={shown}
      unFormat={unFormat}
      maxLength={maxLength}
      rules={processRules(format !== undefined, rules, unFormat)}
      inputStyle={[viewSizes[viewSize], inputStyle, viewSize === 'large' && { height: viewSizes.large?.height }]}
      placeholderStyle={[viewSize !== 'small' && placeholderSize, placeholderStyle]}
    />
  )
}
