/*
 * Builds the configurations that the version gate reads: rules by feature name, plus the feature
 * and texts for its upgrade page. The rule for loan result details exists in a general form and
 * one for each platform, which share the minimum version. A forced upgrade is left to
 * `createForceShowConfig` and gets no platform texts from here.
 */
import { CREDIT_LIMIT_REQUIRED_VERSION } from '../../../shared/versions'
import {
  CriticalFeatures,
  createForceShowConfig,
  type FeatureVersion,
  type VersionCompatibilityConfig,
} from '../../shared/versions'

export type VersionGateConfig = VersionCompatibilityConfig
export type FeatureVersionRule = FeatureVersion

/**
 * Tests only that `features` is present; the rules in it are not examined.
 */
export const validateProviderConfig = (config?: Partial<VersionGateConfig> | null): config is VersionGateConfig =>
  !!config?.features

/** Contains no real feature, so it blocks no screen. */
export const createSafeDefaultConfig = (): VersionGateConfig => ({
  features: { SAFE_DEFAULT: { minVersion: 1, upgradeMessage: 'Configuration error: using safe defaults' } },
})

export const BUSINESS_LOAN_RESULT_DETAIL_REQUIRED_VERSION = CREDIT_LIMIT_REQUIRED_VERSION

export function createBusinessLoanResultDetailVersionConfig({
  forceShowUpgrade = false,
  customUpgradeMessage = '',
  customTitle: title = '',
  includeDefaultFeatures = true,
} = {}): VersionGateConfig {
  const featureName = CriticalFeatures.BUSINESS_LOAN_RESULT_DETAIL
  // A custom message replaces the whole sentence, so all three rules then read the same.
  const ruleFor = (update: string) => ({
    minVersion: BUSINESS_LOAN_RESULT_DETAIL_REQUIRED_VERSION,
    upgradeMessage:
      customUpgradeMessage ||
      `This feature requires the latest version of Kovalo. Please update ${update} to view loan result details.`,
  })
  const rule = ruleFor('your app')
  const forceShowConfig = { featureName, title, upgradeMessage: rule.upgradeMessage }
  if (forceShowUpgrade) return createForceShowConfig({ ...forceShowConfig, includeDefaultFeatures })

  const platformSpecific = { ios: ruleFor('from the App Store'), android: ruleFor('from Google Play') }
  // With no features, the provider finds a minimum of 0 and shows its children, even though
  // `forceShowConfig` names the feature.
  const features = includeDefaultFeatures ? { [featureName]: { ...rule, title, platformSpecific } } : {}
  return { forceShowUpgrade: false, forceShowConfig, features } as VersionGateConfig
}
