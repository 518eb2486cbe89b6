// The form-item kit. By name: a screen runs only what it draws.
export {
  BusinessLoanTextInput as TextInput,
  type FormFieldHandle,
  MemoizedFormItemTextInput as FormItemTextInput,
} from './fields/FormItemTextInput'
export { FormSectionTitle } from './fields/FormSectionTitle'
export { ExpectedCreditLimitInput, NairaAmountInput } from './fields/NairaAmountInput'
export { BusinessLoanCascadePicker as CascadePicker } from './pickers/CascadePicker'
export {
  AnnualTurnoverPicker,
  AreaPicker2 as AreaPicker,
  BusinessLoanBusinessTypePicker as BusinessTypePicker,
  BusinessPremisePicker,
  EmploymentPicker,
  LGAPicker,
  MemoizedBusinessCategoryPicker as BusinessCategoryPicker,
  StatePicker,
  YearStartedPicker,
} from './pickers/dictionaryPickers'
export { BusinessLoanFormItemPicker as Picker } from './pickers/FormItemPicker'
export {
  createValidationRules,
  executeValidationRule,
  executeValidationRules,
  extractFieldError,
  shouldClearError,
  validateBaseProps,
  validateBVN,
  validateCAC,
  validateDate,
  validateEmail,
  validateMaxLength,
  validateMinLength,
  validateNumberRange,
  validatePhone,
  validateRequired,
} from './rules'
export {
  createFormItemButtonStyle,
  createFormItemContainerStyle,
  createFormItemErrorStyle,
  createFormItemInputStyle,
  createFormItemLabelStyle,
  createFormItemOptionStyle,
  createFormItemPopupStyle,
  createResponsiveStyle,
  FORM_ITEM_BORDER_RADIUS,
  FORM_ITEM_COLORS,
  FORM_ITEM_SHADOWS,
  FORM_ITEM_SPACING,
  FORM_ITEM_TYPOGRAPHY,
  useFormItemTheme,
} from './styles/formItemTheme'
export {
  getContainerStyles,
  getErrorStyles,
  getInputStyles,
  getLabelStyles,
  getPickerStyles,
  getStylesByState,
  mergeStyles,
} from './styles/stateStyles'
