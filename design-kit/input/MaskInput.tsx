import { px } from '../helpers'
import { BaseInput, type BaseInputProps } from './BaseInput'

/** A short code, its digits set apart. */
export function MaskInput({ maxLength = 4, inputStyle, ...rest }: Omit<BaseInputProps, 'inputType'>) {
  return (
    <BaseInput
      keyboardType="numeric"
      {...rest}
      inputType="mask"
      maxLength={maxLength}
      inputStyle={[{ fontSize: px(20), fontWeight: '500', letterSpacing: px(12) }, inputStyle]}
    />
  )
}
