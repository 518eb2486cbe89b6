import { NavigationContext } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { Box, isIOS } from 'design-kit'
import { createContext, type ReactNode, use } from 'react'
import { useVersion } from '../../../loan/brand'
import { compareVersions, getAppVersionCode, useTimelyVersionCheck } from '../../shared/versions'
import { createSafeDefaultConfig, type VersionGateConfig, validateProviderConfig } from './config'
import { VersionCheckPage } from './VersionCheckPage'

interface ExecuteOptions {
  /** Runs in the place of the toast that asks for an update. */
  onUnsupported?: () => void
}

interface VersionCompatibility {
  /** A feature that the configuration does not name is supported. */
  isFeatureSupported(feature: string): boolean
  /** Gives nothing when the app is too old. */
  executeWithVersionCheck<Result>(
    feature: string,
    action: () => Result | Promise<Result>,
    options?: ExecuteOptions,
  ): Promise<Result | undefined>
}

export const VersionCompatibilityContext = createContext<VersionCompatibility | undefined>(undefined)

/** A feature's rule on this platform. */
function ruleOf({ features }: VersionGateConfig, feature = '') {
  const rule = features[feature]
  const own = rule?.platformSpecific?.[isIOS() ? 'ios' : 'android']
  return {
    minVersion: own?.minVersion ?? rule?.minVersion ?? 0,
    message: own?.upgradeMessage || rule?.upgradeMessage,
    title: rule?.title,
  }
}

function compatibilityOf(config: VersionGateConfig, version: number): VersionCompatibility {
  return {
    isFeatureSupported: feature => compareVersions(version, ruleOf(config, feature).minVersion),
    async executeWithVersionCheck(feature, action, { onUnsupported } = {}) {
      const { minVersion, message = '' } = ruleOf(config, feature)
      if (compareVersions(version || (await getAppVersionCode()), minVersion)) return action()
      if (onUnsupported) onUnsupported()
      else RNBridge.showLongToast(message)
    },
  }
}

/** Shows the upgrade page in the place of its children when the app is too old for the feature of `forceShowConfig`. */
export function VersionCompatibilityProvider(props: { config?: Partial<VersionGateConfig>; children?: ReactNode }) {
  const config = validateProviderConfig(props.config) ? props.config : createSafeDefaultConfig()
  const { forceShowUpgrade, forceShowConfig: gated } = config
  const { minVersion, title, message } = ruleOf(config, gated?.featureName)
  const navigation = use(NavigationContext) as Navigation | undefined
  const version = useVersion()
  const { isVersionLoading, isVersionSupported } = useTimelyVersionCheck(minVersion)

  if (!forceShowUpgrade && minVersion && isVersionLoading)
    return <Box flex={1} backgroundColor="colorBackgroundWhite" />
  if (forceShowUpgrade || (minVersion && !isVersionSupported)) {
    const result = { title: title || gated?.title, updateMessage: message || gated?.upgradeMessage }
    return <VersionCheckPage versionCheckResult={result} navigation={navigation} />
  }
  return (
    <VersionCompatibilityContext value={compatibilityOf(config, version)}>{props.children}</VersionCompatibilityContext>
  )
}

export function useVersionCompatibility() {
  const compatibility = use(VersionCompatibilityContext)
  if (!compatibility) throw new Error('useVersionCompatibility must be used within a VersionCompatibilityProvider')
  return compatibility
}

export const useFeatureSupport = (feature: string) => useVersionCompatibility().isFeatureSupported(feature)

export function useVersionSafeExecution(feature: string) {
  const { executeWithVersionCheck } = useVersionCompatibility()
  const execute = <Result,>(action: () => Result | Promise<Result>, options?: ExecuteOptions) =>
    executeWithVersionCheck(feature, action, options)
  return { execute }
}
