// The form-item kit. Exported by name, so that a screen only runs the files that it uses.
export {
  BusinessLoanTextInput as TextInput,
  MemoizedFormItemTextInput as FormItemTextInput,
} from './fields/FormItemTextInput'
export { FormSectionTitle } from './fields/FormSectionTitle'
export { ExpectedCreditLimitInput, NairaAmountInput } from './fields/NairaAmountInput'
export { BusinessLoanFormItemPicker as Picker } from './pickers/FormItemPicker'
export { extractFieldError, validateBVN, validateEmail } from './rules'
