/*
 * Decides from the app's version whether a screen or a single action may run. The provider takes
 * the rule of the gated feature and shows a blank page while the version is awaited, the upgrade
 * page if it is too old, or else its children. Those children get an object from the context that
 * checks any feature against the same configuration. Both ways rely on `compareVersions(version,
 * minVersion)` being true for a version that is new enough.
 */
import { NavigationContext } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { Box, isIOS } from 'design-kit'
import { createContext, type ReactNode, use, useEffect } from 'react'
import { VersionCheckPage } from '../../../route/VersionCheckPage'
import { compareVersions, getAppVersionCode, useAppVersion } from '../../../shared/versions'
import { createSafeDefaultConfig, type VersionGateConfig, validateProviderConfig } from './config'

interface ExecuteOptions {
  /** Called instead of showing the toast about the update. */
  onUnsupported?: () => void
}

interface VersionCompatibility {
  /** Returns true for a feature that is not in the configuration. */
  isFeatureSupported(feature: string): boolean
  /** Returns undefined when the app is too old. */
  executeWithVersionCheck<Result>(
    feature: string,
    action: () => Result | Promise<Result>,
    options?: ExecuteOptions,
  ): Promise<Result | undefined>
}

/**
 * The undefined default lets `useVersionCompatibility` notice that there is no provider above it.
 */
export const VersionCompatibilityContext = createContext<VersionCompatibility | undefined>(undefined)

/** A feature's rule on this platform. */
function ruleOf({ features }: VersionGateConfig, feature = '') {
  // The platform's values override the general ones field by field. A general minimum of 5 with 0
  // for iOS gives 0 there, because `??` keeps a zero, while `||` replaces an empty message by the
  // general one. A feature without a rule gets 0.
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
      // The provider passes 0 for a version it does not have yet, so in that case the version is
      // read here before deciding.
      if (compareVersions(version || (await getAppVersionCode()), minVersion)) return action()
      if (onUnsupported) onUnsupported()
      else RNBridge.showLongToast(message)
    },
  }
}

interface ProviderProps {
  config?: Partial<VersionGateConfig>
  /** The screen's own back action, used while the upgrade page shows. */
  onBack?: () => void
  children?: ReactNode
}

/**
 * Replaces its children with the upgrade page when the app is too old for the feature of `forceShowConfig`. An app
 * whose version cannot be read is accepted.
 */
export function VersionCompatibilityProvider({ onBack, ...props }: ProviderProps) {
  // A configuration without `features` is replaced as a whole, including its `forceShow` settings.
  const config = validateProviderConfig(props.config) ? props.config : createSafeDefaultConfig()
  const { forceShowUpgrade, forceShowConfig: gated } = config
  const { minVersion, title, message } = ruleOf(config, gated?.featureName)
  const navigation = use(NavigationContext) as Navigation | undefined
  const version = useAppVersion()
  // Waits only if there is a minimum to compare with. With a minimum of 0 the children show at
  // once.
  const isAwaited = !forceShowUpgrade && !!minVersion && version === undefined
  // With a minimum of 120, an undefined version waits, 0 is accepted and 100 is too old. A forced
  // upgrade needs no version at all.
  const isTooOld = forceShowUpgrade || (!!version && !compareVersions(version, minVersion))
  const isHeldBack = isAwaited || isTooOld

  useEffect(() => {
    // Active only while the children are held back. The returned function is the effect's cleanup,
    // which React runs once they may show.
    if (isHeldBack && navigation && onBack) return registerBackHandler(navigation, onBack)
  }, [isHeldBack, navigation])

  if (isAwaited) return <Box flex={1} backgroundColor="colorBackgroundWhite" />
  if (isTooOld) {
    // The texts of the feature's rule win, and those of `forceShowConfig` fill the gaps.
    const result = { title: title || gated?.title, updateMessage: message || gated?.upgradeMessage }
    return <VersionCheckPage versionCheckResult={result} navigation={navigation} onBack={onBack} />
  }
  return (
    <VersionCompatibilityContext value={compatibilityOf(config, version ?? 0)}>
      {props.children}
    </VersionCompatibilityContext>
  )
}

export function useVersionCompatibility() {
  const compatibility = use(VersionCompatibilityContext)
  if (!compatibility) throw new Error('useVersionCompatibility must be used within a VersionCompatibilityProvider')
  return compatibility
}

export const useFeatureSupport = (feature: string) => useVersionCompatibility().isFeatureSupported(feature)

/**
 * Binds the feature, so callers pass just the action and its options.
 */
export function useVersionSafeExecution(feature: string) {
  const { executeWithVersionCheck } = useVersionCompatibility()
  const execute = <Result,>(action: () => Result | Promise<Result>, options?: ExecuteOptions) =>
    executeWithVersionCheck(feature, action, options)
  return { execute }
}
