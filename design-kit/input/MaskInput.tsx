/*
 * Sets up `BaseInput` for a short code of digits, four unless the caller gives another length.
 */
import { px } from '../helpers'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { digitsOf } from './formats'
import { placeholderSize } from './viewSizes'

/** A short code, its digits set apart. */
export function MaskInput({ maxLength = 4, inputStyle, placeholderStyle, ...rest }: Omit<BaseInputProps, 'inputType'>) {
  // The placeholder takes back the wide spacing, because its style is applied over `inputStyle`
  // while the field is empty.
  return (
    <BaseInput
      keyboardType="numeric"
      accept={digitsOf}
      {...rest}
      inputType="mask"
      maxLength={maxLength}
      inputStyle={[{ fontSize: px(20), fontWeight: '500', letterSpacing: px(12) }, inputStyle]}
      placeholderStyle={[placeholderSize, { letterSpacing: 0 }, placeholderStyle]}
    />
  )
}
