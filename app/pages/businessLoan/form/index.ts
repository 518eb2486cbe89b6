// The form-item kit. By name: a screen runs only what it draws.
export {
  BusinessLoanTextInput as TextInput,
  MemoizedFormItemTextInput as FormItemTextInput,
} from './fields/FormItemTextInput'
export { FormSectionTitle } from './fields/FormSectionTitle'
export { ExpectedCreditLimitInput, NairaAmountInput } from './fields/NairaAmountInput'
export { BusinessLoanFormItemPicker as Picker } from './pickers/FormItemPicker'
export { extractFieldError, validateBVN, validateEmail } from './rules'
