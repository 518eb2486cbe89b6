/** Business-loan exports that no screen uses. Exported by name: importing one part does not run the others. */

export * from './form/errors'
export { CheckboxItem } from './form/fields/CheckboxItem'
export { BusinessLoanCascadePicker as CascadePicker } from './form/pickers/CascadePicker'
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
} from './form/pickers/dictionaryPickers'
export { Picker } from './form/pickers/Picker'
export {
  createValidationRules,
  executeValidationRule,
  executeValidationRules,
  shouldClearError,
  validateBaseProps,
  validateCAC,
  validateDate,
  validateMaxLength,
  validateMinLength,
  validateNumberRange,
  validatePhone,
  validateRequired,
} from './form/rules'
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
} from './form/styles/formItemTheme'
export {
  getContainerStyles,
  getErrorStyles,
  getInputStyles,
  getLabelStyles,
  getPickerStyles,
  getStylesByState,
  mergeStyles,
} from './form/styles/stateStyles'
export { HOOK_DEDUPLICATION_CONFIGS, useHookCallDeduplication } from './route/useHookCallDeduplication'
export {
  addFeature,
  exportConfig,
  generateReport,
  getAllFeatureNames,
  getConfigHistory,
  getCriticalFeatures,
  getCurrentConfig,
  importConfig,
  removeFeature,
  resetToDefault,
  rollback,
  updateConfig,
  updateFeatures,
  versionConfigManager,
} from './route/versionGate/configManager'
