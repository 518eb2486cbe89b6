/** For older route pages, for which the host opens each next step. Node pages use the provider instead. */
import { createPageStateConfig, PAGE_CONFIG, useCommonPageState, useCommonRouteNode } from './hooks'
import {
  CACHE_CONFIG,
  COMMON_PAGE_TITLES,
  createPageConfig,
  createProgressConfig,
  PAGE_CONFIG_PRESETS,
  PROGRESS_CONFIG_PRESETS,
} from './presets'

export type { RoutePageState } from './hooks'
export { INCREASE_LOAN_PURPOSE_CONFIG } from './presets'
export {
  CACHE_CONFIG,
  COMMON_PAGE_TITLES,
  createPageConfig,
  createPageStateConfig,
  createProgressConfig,
  PAGE_CONFIG,
  PAGE_CONFIG_PRESETS,
  PROGRESS_CONFIG_PRESETS,
  useCommonPageState,
  useCommonRouteNode,
}

export const routeNode = {
  PAGE_CONFIG,
  createPageStateConfig,
  useCommonPageState,
  useCommonRouteNode,
  CACHE_CONFIG,
  COMMON_PAGE_TITLES,
  PAGE_CONFIG_PRESETS,
  PROGRESS_CONFIG_PRESETS,
  createPageConfig,
  createProgressConfig,
}
