import RNBridge from 'app/bridge'
import { AppEnv } from 'app/bridge/environment'
import { useVersion } from 'app/components/brand'
import { BUSINESS_LOAN_ROUTES } from 'app/constants'
import { CREDIT_LIMIT_REQUIRED_VERSION, compareVersions } from '../../shared/versions'

// UNCONFIRMED(host): this version code.
export const BASE_VERSION_CONSTANTS = { MIN_SUPPORTED_VERSION: 60700 }

export function useVersionCheck(requiredVersion: number) {
  const code = useVersion()
  return { isVersionLoading: !code, isVersionSupported: compareVersions(code, requiredVersion) }
}

type AppEnvironment = 'development' | 'test' | 'production'

export function getCurrentAppEnvironment(): AppEnvironment {
  try {
    const env = RNBridge.getAppEnv()
    if (env === AppEnv.Dev) return 'development'
    return env === AppEnv.Prem || env === AppEnv.Release ? 'production' : 'test'
  } catch {
    return 'test'
  }
}

/** The screens that require an update on older apps. Each feature is named after its screen. */
export const CriticalFeatures = {
  BUSINESS_LOAN_CREDIT_LIMIT: BUSINESS_LOAN_ROUTES.BusinessLoanCreditLimit,
  BUSINESS_LOAN_RESULT_DETAIL: BUSINESS_LOAN_ROUTES.BusinessLoanResultDetail,
} as const

export const getFeatureByRoute = (routeName: string) => Object.values(CriticalFeatures).find(name => name === routeName)

export const isRouteVersionControlled = (routeName: string) => !!getFeatureByRoute(routeName)

export const isCriticalFeature = isRouteVersionControlled

type PlatformVersions = Partial<Record<'ios' | 'android', { minVersion?: number; upgradeMessage?: string }>>

export interface FeatureVersion {
  minVersion: number
  upgradeMessage: string
  title?: string
  platformSpecific?: PlatformVersions
}

export interface VersionCompatibilityConfig {
  features: Record<string, FeatureVersion>
  forceShowUpgrade?: boolean
  forceShowConfig?: { featureName?: string; title?: string; upgradeMessage?: string }
}

export function createFeatureConfig(
  name: string,
  minVersion: number,
  {
    upgradeMessage = 'Please update to the latest version of Kovalo for a better experience',
    platformSpecific: { ios, android } = {},
  }: { upgradeMessage?: string; platformSpecific?: PlatformVersions } = {},
): VersionCompatibilityConfig {
  const platformSpecific = {
    ios: { minVersion: ios?.minVersion || minVersion },
    android: { minVersion: android?.minVersion || minVersion },
  }
  return { features: { [name]: { minVersion, upgradeMessage, platformSpecific } } }
}

export const DEFAULT_VERSION_CONFIG = createFeatureConfig(
  CriticalFeatures.BUSINESS_LOAN_CREDIT_LIMIT,
  CREDIT_LIMIT_REQUIRED_VERSION,
)

export function createForceShowConfig({
  featureName,
  title = 'Version Update Required',
  upgradeMessage = 'This feature is not available in your current version. Please upgrade to the latest version.',
  includeDefaultFeatures = true,
}: VersionCompatibilityConfig['forceShowConfig'] & {
  includeDefaultFeatures?: boolean
} = {}): VersionCompatibilityConfig {
  const forced = { minVersion: BASE_VERSION_CONSTANTS.MIN_SUPPORTED_VERSION, upgradeMessage, title }
  return {
    forceShowUpgrade: false,
    forceShowConfig: { featureName, title, upgradeMessage },
    features: includeDefaultFeatures
      ? { ...(featureName && { [featureName]: forced }), ...DEFAULT_VERSION_CONFIG.features }
      : {},
  }
}

/** The default configuration with further features. */
export const createCustomConfig = (features: Record<string, FeatureVersion>): VersionCompatibilityConfig => ({
  features: { ...DEFAULT_VERSION_CONFIG.features, ...features },
})

export const getFeatureConfig = (name: string): FeatureVersion | undefined => DEFAULT_VERSION_CONFIG.features[name]

/** All environments require the same versions. */
export const ENVIRONMENT_CONFIGS: Record<AppEnvironment, VersionCompatibilityConfig> = {
  development: DEFAULT_VERSION_CONFIG,
  test: DEFAULT_VERSION_CONFIG,
  production: DEFAULT_VERSION_CONFIG,
}

export const getEnvironmentConfigParams = () => ENVIRONMENT_CONFIGS[getCurrentAppEnvironment()]

/** A code that is not a release: the version could not be read. */
export const isSpecialVersion = (code: number) => !(code > 0)
