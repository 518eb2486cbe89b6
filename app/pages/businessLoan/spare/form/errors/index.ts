// Exported by name: importing one part does not run the others.
export {
  BannerErrorDisplay as OriginalBannerErrorDisplay,
  FieldErrorDisplay as OriginalFieldErrorDisplay,
  FormErrorDisplay,
  InlineErrorDisplay as OriginalInlineErrorDisplay,
} from './FormErrorDisplay'
export { FormItemPicker, FormItemTextInput } from './fields'
export {
  createErrorHandlerConfig,
  DEFAULT_ERROR_CONFIG,
  type ErrorHandlerConfig,
  useUniversalErrorHandler,
} from './handler'
export {
  createUnifiedErrorProps,
  ERROR_CLEAR_CONDITION,
  ERROR_DISPLAY_TYPE,
  ERROR_SEVERITY,
  ERROR_SOURCE_TYPE,
  type ErrorEvent,
  type ErrorSeverity,
  type ErrorSourceFields,
  getAllErrors,
  getFirstError,
  hasError,
} from './model'
export {
  BannerErrorDisplay,
  FieldErrorDisplay,
  InlineErrorDisplay,
  UniversalErrorDisplay,
} from './UniversalErrorDisplay'
