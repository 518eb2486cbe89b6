export { NavigationResult, RouteOperation, RouteStatus } from '../../../route/constants'
export { BUSINESS_LOAN_ROUTE_CONSTANTS, ROUTE_EVENTS } from '../constants'
export { CriticalFeatures, VersionCompatibilityProvider } from '../versionGate'
export {
  addConfigListener,
  assertValid,
  createConfigUtils,
  exportConfig,
  getConfig,
  importConfig,
  isFeatureEnabled,
  resetConfigToDefaults,
  toggleFeature,
  updateConfig,
  validateOperationConfig,
  validateRouteInfo,
  validateRouteNode,
} from './config'
export {
  createErrorMessage,
  createLogMessage,
  createRecoveryStrategy,
  createRouteError,
  ErrorCategory,
  ErrorSeverity,
  getErrorStats,
  getUserErrorMessage,
  handleRouteError,
  isErrorRetryable,
  logOperationError,
  logOperationStart,
  logOperationSuccess,
  resetErrorHistory,
} from './errors'
