export {
  BASE_VERSION_CONSTANTS,
  CriticalFeatures,
  compareVersions,
  createCustomConfig,
  createFeatureConfig,
  DEFAULT_VERSION_CONFIG,
  ENVIRONMENT_CONFIGS,
  getCurrentAppEnvironment,
  getEnvironmentConfigParams,
  getFeatureConfig,
  isCriticalFeature,
  isSpecialVersion,
} from '../../shared/versions'
export {
  BUSINESS_LOAN_RESULT_DETAIL_REQUIRED_VERSION,
  createBusinessLoanResultDetailVersionConfig,
  createSafeDefaultConfig,
  type FeatureVersionRule,
  type VersionGateConfig,
  validateProviderConfig,
} from './config'
export { VersionCheckPage } from './VersionCheckPage'
export {
  useFeatureSupport,
  useVersionCompatibility,
  useVersionSafeExecution,
  VersionCompatibilityContext,
  VersionCompatibilityProvider,
} from './VersionCompatibilityProvider'
