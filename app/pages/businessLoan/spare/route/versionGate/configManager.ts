/*
 * Holds a version configuration in memory and lets callers read, change, import and summarise it.
 * One instance is created when the module loads, and most of its methods are also exported as
 * functions, so both ways act on the same configuration. `defaults` supplies the first value and
 * the one after a reset, and `check` throws for features that are not an object or have a negative
 * minimum version.
 */
import { isRecord } from '../../../route/model'
import { CriticalFeatures, DEFAULT_VERSION_CONFIG } from '../../shared/versions'
import type { FeatureVersionRule, VersionGateConfig } from './config'

type Features = VersionGateConfig['features']

/**
 * `features` is copied too, because adding and removing change that object in place and would
 * otherwise alter `DEFAULT_VERSION_CONFIG`.
 */
const defaults = (): VersionGateConfig => ({
  ...DEFAULT_VERSION_CONFIG,
  features: { ...DEFAULT_VERSION_CONFIG.features },
})

function check(features: Features) {
  if (!isRecord(features)) throw new Error('Invalid config: features must be an object')
  for (const [name, { minVersion }] of Object.entries(features)) {
    if (minVersion < 0) throw new Error(`Invalid minVersion for feature ${name}`)
  }
}

/** A version configuration in memory, for developers. Only an import is validated. There is no history. */
export class VersionConfigManager {
  private currentConfig = defaults()

  static getInstance(): VersionConfigManager {
    // The constant is declared after the class, which works because it is read only when this
    // method is called.
    return versionConfigManager
  }

  /**
   * These are arrow functions in fields so that `this` stays the instance. The destructured
   * exports at the end would lose it with ordinary methods.
   */
  getCurrentConfig = () => ({ ...this.currentConfig })
  getFeatureConfig = (name: string): FeatureVersionRule | undefined => this.currentConfig.features[name]
  hasFeature = (name: string) => name in this.currentConfig.features
  getAllFeatureNames = () => Object.keys(this.currentConfig.features)
  exportConfig = () => JSON.stringify(this.currentConfig, null, 2)
  getConfigHistory = (): VersionGateConfig[] => []
  rollback = () => false

  /** Only uses the features. */
  updateConfig = ({ features }: Partial<VersionGateConfig>) => {
    // Merges by name: a feature given here replaces its namesake, and the others stay.
    this.currentConfig = { features: { ...this.currentConfig.features, ...features } }
    check(this.currentConfig.features)
  }

  resetToDefault = () => {
    this.currentConfig = defaults()
  }

  addFeature = (name: string, feature: FeatureVersionRule) => {
    this.currentConfig.features[name] = feature
    check({ [name]: feature })
  }

  removeFeature = (name: string) => {
    delete this.currentConfig.features[name]
  }

  updateFeatures = (features: Features) => {
    for (const [name, feature] of Object.entries(features)) this.addFeature(name, feature)
  }

  importConfig = (text: string) => {
    try {
      const config = JSON.parse(text)
      // The check comes before the assignment, so a rejected text leaves the current configuration
      // in place. With `?.`, the JSON text `null` also ends in the check's own error.
      check(config?.features)
      this.currentConfig = config
    } catch (error) {
      throw new Error(`Invalid config JSON: ${error}`)
    }
  }

  generateReport = () => {
    const { features, forceShowUpgrade } = this.currentConfig
    const versionDistribution: Record<string, string[]> = {}
    for (const [name, { minVersion }] of Object.entries(features)) {
      // Groups names by minimum version: a and b at 3 with c at 5 give 3: [a, b] and 5: [c].
      versionDistribution[minVersion] = [...(versionDistribution[minVersion] ?? []), name]
    }
    const totalFeatures = Object.keys(features).length
    const recommendations = forceShowUpgrade ? ['The upgrade is forced: every user will see the upgrade prompt.'] : []
    return { totalFeatures, criticalFeatures: totalFeatures, versionDistribution, recommendations }
  }
}

export const versionConfigManager = new VersionConfigManager()

export const {
  getCurrentConfig,
  updateConfig,
  resetToDefault,
  addFeature,
  removeFeature,
  updateFeatures,
  getAllFeatureNames,
  exportConfig,
  importConfig,
  getConfigHistory,
  rollback,
  generateReport,
} = versionConfigManager

export const getCriticalFeatures = () => Object.values(CriticalFeatures)
