import { readJson, readText, removeText, writeJson, writeText } from 'app/platform/storage'
import { Logger, OperationType } from 'app/utils'
import type { StoreApi } from 'zustand'
import {
  type BusinessLoanRouteNode,
  createRouteEntry,
  filterUserConfirmRoutes,
  isRecord,
  nodeHostLink,
  type RouteCacheEntry,
} from './model'

const STORAGE_KEY = 'business_loan_route_cache'
const PROBE_KEY = '__route_store_test__'

/** What a link holds in the place of a node id that was never filled in. */
const GENERIC_IDS = ['', 'nodeId', 'undefined', 'null']

/** By application id. */
export type RouteCache = Record<string, RouteCacheEntry>

const saveCacheToStorage = (cache: RouteCache) => writeJson(STORAGE_KEY, cache)

async function loadCacheFromStorage(): Promise<RouteCache> {
  const stored = await readJson(STORAGE_KEY)
  if (isRecord(stored)) return stored as RouteCache
  if (stored !== undefined) Logger.RouteStore.warn(OperationType.CACHE, 'Invalid cache data format after parsing')
  return {}
}

async function checkStorageAvailability() {
  const isKept = (await writeText(PROBE_KEY, 'test')) && (await readText(PROBE_KEY)) === 'test'
  const isAvailable = (await removeText(PROBE_KEY)) && isKept
  if (!isAvailable) Logger.RouteStore.warn(OperationType.CACHE, 'Storage availability check failed')
  return isAvailable
}

/** The route store's operations on the applications' node lists. Every change is written to the phone. */
export function routeCacheOperations(store: StoreApi<{ routeCache: RouteCache }>) {
  const entryOf = (applyId: string): Partial<RouteCacheEntry> | undefined => store.getState().routeCache[applyId]
  const getRouteNodeList = (applyId: string) => entryOf(applyId)?.routeNodeList
  const userNodes = (applyId: string) => filterUserConfirmRoutes(getRouteNodeList(applyId) ?? [])

  function keep(routeCache: RouteCache) {
    store.setState({ routeCache })
    void saveCacheToStorage(routeCache)
  }

  function changeEntry(applyId: string, change: (entry: RouteCacheEntry) => Partial<RouteCacheEntry>) {
    const { routeCache } = store.getState()
    const entry = routeCache[applyId]
    if (entry) keep({ ...routeCache, [applyId]: { ...entry, ...change(entry) } })
  }

  const setRouteNodeList = (applyId: string, nodes: BusinessLoanRouteNode[]) =>
    keep({ ...store.getState().routeCache, [applyId]: createRouteEntry(applyId, nodes.filter(isRecord)) })

  const setNextNodePath = (applyId: string, key: string, path: string) =>
    changeEntry(applyId, entry => ({ nextRoutePathMap: { ...entry.nextRoutePathMap, [key]: path } }))

  function recorded(applyId: string, key: string, path?: string) {
    if (path) setNextNodePath(applyId, key, path)
    return path
  }

  function handleGenericNodeId(applyId: string, id?: string) {
    const nodes = getRouteNodeList(applyId) ?? []
    const first = nodes.find(node => node.isUsrConfirmNode) ?? nodes[0]
    return recorded(applyId, String(id), first && nodeHostLink(first, applyId))
  }

  return {
    getRouteNodeList,
    setRouteNodeList,
    setNextNodePath,
    handleGenericNodeId,
    filterUserConfirmRoutes,
    saveCacheToStorage,
    loadCacheFromStorage,
    checkStorageAvailability,

    /** A reply without nodes leaves the application's earlier list in place. */
    processRouteNodeListByApi(reply: { data?: { routeInfoList?: BusinessLoanRouteNode[] } }, applyId: string) {
      const nodes = reply?.data?.routeInfoList
      if (!Array.isArray(nodes) || !nodes.length) {
        Logger.RouteStore.warn(OperationType.DATA, 'No route info list in response', reply?.data)
        return []
      }
      setRouteNodeList(applyId, nodes)
      return nodes
    },

    /** `id` may also be a node's route name. */
    getNextNodePath(applyId: string, id?: string) {
      if (!id || GENERIC_IDS.includes(id.trim())) return handleGenericNodeId(applyId, id)
      const nodes = getRouteNodeList(applyId) ?? []
      const index = nodes.findIndex(({ nodeId, routeName }) => nodeId === id || routeName === id)
      const following = index < 0 ? undefined : nodes[index + 1]
      return entryOf(applyId)?.nextRoutePathMap?.[id] ?? recorded(applyId, id, following?.nodePath)
    },

    getFirstValidRouteNodeItem: (applyId: string) => userNodes(applyId).at(0),

    getNextRouteNodeItem(applyId: string, nodeId: string) {
      const nodes = userNodes(applyId)
      const index = nodes.findIndex(node => node.nodeId === nodeId)
      return index < 0 ? undefined : nodes[index + 1]
    },

    updateRouteNodeStatus: (applyId: string, nodeId: string | undefined, status: string) =>
      changeEntry(applyId, ({ routeNodeList = [] }) => ({
        routeNodeList: routeNodeList.map(node => (node.nodeId === nodeId ? { ...node, status } : node)),
      })),

    clearRouteNodeList(applyId: string) {
      const { [applyId]: _cleared, ...others } = store.getState().routeCache
      keep(others)
    },

    clearAllCache: () => keep({}),

    /** Replaces what is in memory, so it has to end before the first route is stored. */
    async initializeStore() {
      const routeCache = await loadCacheFromStorage()
      const count = Object.keys(routeCache).length
      if (!count) return
      store.setState({ routeCache })
      Logger.RouteStore.info(OperationType.CACHE, 'Route store initialized from storage', { count })
    },
  }
}

export type RouteCacheOperations = ReturnType<typeof routeCacheOperations>
