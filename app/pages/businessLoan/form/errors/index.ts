// By name: a screen runs only what it draws.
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
