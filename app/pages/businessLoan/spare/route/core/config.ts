import { createStore } from 'zustand'
import { RouteOperation } from '../../../route/constants'
import { type BusinessLoanRouteNode, isRecord } from '../../../route/model'

/** Switches for developers, in memory. No screen reads them. */
interface RouteConfig {
  features: Record<string, boolean>
}

const config = createStore<RouteConfig>(() => ({ features: {} }))

export const getConfig = config.getState
export const addConfigListener = config.subscribe
export const updateConfig = (change: Partial<RouteConfig>) => config.setState(change)
export const resetConfigToDefaults = () => config.setState(config.getInitialState(), true)
export const exportConfig = () => JSON.stringify(getConfig(), null, 2)
export const isFeatureEnabled = (name: string) => !!getConfig().features[name]
export const toggleFeature = (name: string, isOn = !isFeatureEnabled(name)) =>
  updateConfig({ features: { ...getConfig().features, [name]: isOn } })
export const createConfigUtils = () => ({ getConfig, updateConfig, isFeatureEnabled, toggleFeature })

export function importConfig(text: string) {
  const imported = JSON.parse(text)
  assertValid(checked({ features: isRecord(imported?.features) }))
  config.setState(imported, true)
}

function checked(fields: Record<string, unknown>) {
  const errors = Object.keys(fields).flatMap(name => (fields[name] ? [] : [`${name} is invalid`]))
  return { isValid: !errors.length, errors }
}

export const validateRouteNode = (node?: BusinessLoanRouteNode) =>
  checked({ nodeId: node?.nodeId, nodeType: node?.nodeType })

export const validateRouteInfo = (route?: { applyId?: string; routeInfoList?: BusinessLoanRouteNode[] }) =>
  checked({
    applyId: route?.applyId,
    routeInfoList: route?.routeInfoList?.every(node => validateRouteNode(node).isValid),
  })

export const validateOperationConfig = (settings?: { operation?: string }) =>
  checked({ operation: Object.values<unknown>(RouteOperation).includes(settings?.operation) })

export function assertValid({ isValid, errors }: { isValid: boolean; errors: string[] }) {
  if (!isValid) throw new Error(errors.join(', '))
}
