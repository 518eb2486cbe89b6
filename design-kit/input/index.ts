/*
 * Gathers the fields into one entry point, with `Input` as both the labelled field and the holder
 * of its variants, such as `Input.Amount`.
 */
import { AmountInput } from './AmountInput'
import { BaseInput } from './BaseInput'
import { Input as LabelledInput } from './Input'
import { MaskInput } from './MaskInput'
import { PhoneInput } from './PhoneInput'
import { TextArea } from './TextArea'

/**
 * `Object.assign` adds the variants to the labelled field itself and returns it, so `<Input>` and
 * `<Input.Phone>` come from one object, typed as both.
 */
export const Input = Object.assign(LabelledInput, {
  TextArea,
  Base: BaseInput,
  Phone: PhoneInput,
  Amount: AmountInput,
  Mask: MaskInput,
})

export type { AmountInputProps } from './AmountInput'
export { type Accept, digits, lettersAndDigits, withoutBlanks } from './accept'
export type { BaseInputProps } from './BaseInput'
export { plainAmount } from './formats'
export type { InputProps } from './Input'
export type { PhoneInputProps } from './PhoneInput'
export { processRules, type Rule } from './rules'
export type { TextAreaProps } from './TextArea'
export { TextField, type TextFieldProps } from './TextField'
export type { BaseInputHandle } from './useBaseInput'
export { useDelayedErrorSetter } from './useDelayedErrorSetter'
export type { InputHandle } from './useInput'
