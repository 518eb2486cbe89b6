/*
 * Keeps the node lists in a zustand store and mirrors them to storage as JSON. Changes go through
 * `keep`, which sets memory and starts the write; `initializeStore` goes the other way. Setting a
 * list replaces an application's entry, whereas `changeEntry` alters an existing one.
 */
import { readJson, writeJson } from 'app/platform/storage'
import { Logger, OperationType } from 'app/utils'
import { create } from 'zustand'
import { type BusinessLoanRouteNode, createRouteEntry, isRecord, type RouteCacheEntry } from './model'

const STORAGE_KEY = 'business_loan_route_cache'

/** Keyed by application id. */
export type RouteCache = Record<string, RouteCacheEntry>

/** The node list of each application, in memory and on the phone. */
export const useRouteCache = create<{ routeCache: RouteCache }>()(() => ({ routeCache: {} }))

export const saveCacheToStorage = (cache: RouteCache) => writeJson(STORAGE_KEY, cache)

export async function loadCacheFromStorage(): Promise<RouteCache> {
  const stored = await readJson(STORAGE_KEY)
  if (isRecord(stored)) return stored as RouteCache
  // `undefined` means that nothing is stored and passes without a warning. Either way the caller
  // gets an empty cache.
  if (stored !== undefined) Logger.RouteStore.warn(OperationType.CACHE, 'Invalid cache data format after parsing')
  return {}
}

/** Replaces the routes in memory, so await it before the first one is stored. */
export async function initializeStore() {
  const routeCache = await loadCacheFromStorage()
  const count = Object.keys(routeCache).length
  if (!count) return
  useRouteCache.setState({ routeCache })
  Logger.RouteStore.info(OperationType.CACHE, 'Route store initialized from storage', { count })
}

/**
 * Takes the complete record: an application left out of it is dropped from memory and storage.
 * Readers see the change before the write has finished.
 */
export function keep(routeCache: RouteCache) {
  useRouteCache.setState({ routeCache })
  void saveCacheToStorage(routeCache)
}

/**
 * Does nothing for an application without an entry. Fields that `change` does not return stay as
 * they are.
 */
export function changeEntry(applyId: string, change: (entry: RouteCacheEntry) => Partial<RouteCacheEntry>) {
  const { routeCache } = useRouteCache.getState()
  const entry = routeCache[applyId]
  if (entry) keep({ ...routeCache, [applyId]: { ...entry, ...change(entry) } })
}

export const getRouteNodeList = (applyId: string): BusinessLoanRouteNode[] | undefined =>
  useRouteCache.getState().routeCache[applyId]?.routeNodeList

export const setRouteNodeList = (applyId: string, nodes: BusinessLoanRouteNode[]) =>
  keep({ ...useRouteCache.getState().routeCache, [applyId]: createRouteEntry(applyId, nodes.filter(isRecord)) })

/** A reply without nodes does not change the application's list. */
export function processRouteNodeListByApi(
  reply: { data?: { routeInfoList?: BusinessLoanRouteNode[] } },
  applyId: string,
) {
  const nodes = reply?.data?.routeInfoList
  if (!Array.isArray(nodes) || !nodes.length) {
    Logger.RouteStore.warn(OperationType.DATA, 'No route info list in response', reply?.data)
    // Describes this reply only; a list stored earlier is still there.
    return []
  }
  setRouteNodeList(applyId, nodes)
  return nodes
}

/**
 * Matching nodes are copied rather than changed in place, so subscribers that compare by identity
 * notice the new status.
 */
export const updateRouteNodeStatus = (applyId: string, nodeId: string | undefined, status: string) =>
  changeEntry(applyId, ({ routeNodeList = [] }) => ({
    routeNodeList: routeNodeList.map(node => (node.nodeId === nodeId ? { ...node, status } : node)),
  }))
