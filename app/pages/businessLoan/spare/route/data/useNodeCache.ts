import { onAppActiveChange } from 'app/platform/appState'
import type { ResponseEnvelope } from 'app/request'
import { useIsOpen } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useRef } from 'react'
import { clearDrafts, loadDraft, peekDraft, saveDraft, withoutServerErrors } from '../../../route/data/drafts'
import { isRecord } from '../../../route/model'
import { DataPriorityStrategy, generateCacheKey, isValidBusinessData, overlay } from '../../../shared/drafts/model'
import { selectPageCacheData, useBusinessLoanPageCacheStore } from '../../../shared/drafts/store'
import { CacheKeyStrategy, extractApplyId, PageType } from '../../shared/drafts'
import { cacheStateOf } from '../constants'
import type { PageData } from '../node/fields'
import { parseRouteNodeApiResponse } from './parsers'

export const validateBusinessData = isValidBusinessData

export function createUnifiedDataStructure(
  cached?: unknown,
  fresh?: unknown,
  strategy: `${DataPriorityStrategy}` = DataPriorityStrategy.CACHE_FIRST,
) {
  const [cacheData, apiData] = [cached, fresh].map(data =>
    isRecord(data) && Object.keys(data).length ? data : undefined,
  )
  const sources = {
    hasCache: !!cacheData,
    hasApi: !!apiData,
    cacheKeys: Object.keys(cacheData ?? {}),
    apiKeys: Object.keys(apiData ?? {}),
  }
  return { cacheData, apiData, mergedData: overlay(cacheData, apiData, strategy), strategy, sources }
}

interface PageCacheConfig {
  /** This and `minSaveInterval` are in ms. */
  debounceDelay?: number
  /** The shortest time between two writes of `smartSave`, unless the app leaves or one of `keyFields` has changed. */
  minSaveInterval?: number
  keyFields?: string[]
  /** Saves some time after each `updatePageData`. */
  enableAutoSave?: boolean
  /** When the page closes, a save that is still waiting runs at once. */
  enableLifecycleSave?: boolean
  /** Saves when the app goes to the background. */
  enableAutoLifecycle?: boolean
  enableDebug?: boolean
  priorityStrategy?: `${DataPriorityStrategy}`
  apiDataProvider?: () => Promise<ResponseEnvelope>
  enableApiDataLoad?: boolean
  dataTransformer?: { beforeSave?: (data: PageData) => PageData; afterLoad?: (data: PageData) => PageData }
  /** Data is only saved if this returns true. */
  dataValidator?: (data: PageData) => boolean
}

interface IntegrationOptions {
  nodeId: string
  routeParams?: { applyId?: string }
  pageData?: PageData | null
  updatePageData?: (data: PageData) => void
  config?: PageCacheConfig
}

/** Saves and loads the draft of a page that keeps its own data. Does nothing after the page has closed. */
export function useBusinessLoanPageCacheIntegration(options: IntegrationOptions) {
  const { nodeId, routeParams, config = {} } = options
  const { debounceDelay = 1500, minSaveInterval = 5000, keyFields = [], dataTransformer = {} } = config
  const node = { applyId: extractApplyId(routeParams), nodeId }
  const draft = useBusinessLoanPageCacheStore(selectPageCacheData(node.applyId, nodeId))
  const latest = useLatest(options)
  const isOpen = useIsOpen()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const cancelWait = () => {
    clearTimeout(timer.current)
    timer.current = undefined
  }
  const save = async (reason: string) => {
    cancelWait()
    const { pageData } = latest.current
    if (!pageData || config.dataValidator?.(pageData) === false) return
    await saveDraft(node, dataTransformer.beforeSave?.(pageData) ?? pageData, reason)
  }
  const immediateSave = async (reason = 'manual') => (isOpen.current ? save(reason) : undefined)
  const debouncedSave = (reason = 'user_edit') => {
    cancelWait()
    if (isOpen.current) timer.current = setTimeout(() => immediateSave(reason).catch(() => {}), debounceDelay)
  }
  const smartSave = async (reason = 'manual') => {
    const saved = peekDraft(node)
    const isRecent = Date.now() - cacheStateOf(saved).lastSaveTime < minSaveInterval
    const isUrgent = reason === 'background' || keyFields.some(key => saved?.[key] !== latest.current.pageData?.[key])
    return isRecent && !isUrgent ? debouncedSave(reason) : immediateSave(reason)
  }

  /** Merges the draft with the server's data, and passes the result to the page. */
  const loadFromCache = async () => {
    if (!isOpen.current) return undefined
    const reply = config.enableApiDataLoad === false ? undefined : config.apiDataProvider?.().catch(() => undefined)
    const [cached, fresh] = await Promise.all([loadDraft(node), reply?.then(parseRouteNodeApiResponse)])
    const entries = fresh ? withoutServerErrors(cached) : cached
    const { mergedData, sources } = createUnifiedDataStructure(entries, fresh, config.priorityStrategy)
    if (!isOpen.current || !(sources.hasCache || sources.hasApi)) return undefined
    const data = dataTransformer.afterLoad?.(mergedData) ?? mergedData
    latest.current.updatePageData?.(data)
    return data
  }

  const savingFirst =
    (reason: string) =>
    <Args extends unknown[], Result>(action: (...args: Args) => Result) =>
    async (...args: Args) => {
      await immediateSave(reason).catch(() => {})
      return action(...args)
    }

  useEffect(
    () => () => {
      if (timer.current && config.enableLifecycleSave !== false) save('unmount').catch(() => {})
      cancelWait()
    },
    [node.applyId, nodeId],
  )

  return {
    smartSave,
    immediateSave,
    debouncedSave,
    loadFromCache,
    clearCache: async () => {
      cancelWait()
      if (isOpen.current) await clearDrafts(node.applyId, nodeId)
    },
    updatePageData: (data: PageData) => {
      if (!isOpen.current) return
      latest.current.updatePageData?.(data)
      if (config.enableAutoSave !== false) debouncedSave()
    },
    withNavigationSave: savingFirst('navigation'),
    withSubmitSave: savingFirst('submit_action'),
    cacheState: cacheStateOf(draft),
    debugCache: () => ({ key: generateCacheKey(node.applyId, nodeId), fields: Object.keys(peekDraft(node) ?? {}) }),
  }
}

interface AutoIntegrationOptions extends Pick<IntegrationOptions, 'nodeId' | 'routeParams' | 'config'> {
  /** The page's data and its setter. */
  dataState?: readonly [IntegrationOptions['pageData'], IntegrationOptions['updatePageData']]
  enableAutoLifecycle?: boolean
}

/** The same, but it also saves when the app goes to the background. */
export function useBusinessLoanAutoIntegration({ dataState, enableAutoLifecycle, ...options }: AutoIntegrationOptions) {
  const cache = useBusinessLoanPageCacheIntegration({
    ...options,
    pageData: dataState?.[0],
    updatePageData: dataState?.[1],
  })
  const latest = useLatest(cache)
  const isWanted = enableAutoLifecycle ?? options.config?.enableAutoLifecycle ?? true
  useEffect(() => {
    if (isWanted)
      return onAppActiveChange(isActive => isActive || latest.current.smartSave('background').catch(() => {}))
  }, [isWanted])
  return cache
}

interface UnifiedCacheOptions extends Pick<AutoIntegrationOptions, 'routeParams' | 'dataState'> {
  applyId: string
  nodeId?: string
  pageId?: string
  config?: PageCacheConfig & { keyStrategy?: `${CacheKeyStrategy}`; pageType?: `${PageType}`; customCacheKey?: string }
}

function cacheKeyInfoOf({ applyId, nodeId, pageId, config = {} }: UnifiedCacheOptions) {
  if (config.keyStrategy === CacheKeyStrategy.CUSTOM) {
    if (!config.customCacheKey) throw new Error('customCacheKey is required for CUSTOM strategy')
    return { strategy: CacheKeyStrategy.CUSTOM, key: config.customCacheKey, pageType: config.pageType ?? PageType.NODE }
  }
  const pageType = config.pageType ?? (nodeId?.trim() ? PageType.NODE : PageType.PAGE)
  if (pageType !== PageType.NODE) {
    return { strategy: CacheKeyStrategy.PAGE_TYPE, key: generateCacheKey(applyId, pageId || 'page'), pageType }
  }
  if (!nodeId) throw new Error('nodeId is required for NODE_TYPE strategy')
  return { strategy: CacheKeyStrategy.NODE_TYPE, key: generateCacheKey(applyId, nodeId), pageType }
}

/** The same for a node or a plain page. Drafts are stored by application and node id, not by `cacheKeyInfo`. */
export function useUnifiedRouteNodeCache(options: UnifiedCacheOptions) {
  const { applyId, nodeId, pageId, routeParams, dataState, config } = options
  const cacheKeyInfo = cacheKeyInfoOf(options)
  const cache = useBusinessLoanAutoIntegration({
    nodeId: nodeId || (cacheKeyInfo.strategy === CacheKeyStrategy.PAGE_TYPE && pageId) || 'unknown_node',
    routeParams: { applyId: applyId || routeParams?.applyId },
    dataState,
    config,
  })
  return { ...cache, cacheKeyInfo }
}
