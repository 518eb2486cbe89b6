export { VersionCheckPage } from '../../../route/VersionCheckPage'
export { compareVersions } from '../../../shared/versions'
export {
  BASE_VERSION_CONSTANTS,
  CriticalFeatures,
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
export {
  useFeatureSupport,
  useVersionCompatibility,
  useVersionSafeExecution,
  VersionCompatibilityContext,
  VersionCompatibilityProvider,
} from './VersionCompatibilityProvider'
