/*
 * Adds the route's functions to the store that holds the cached node lists, so that callers reach
 * state and operations through one hook. The next path of a node is looked up in
 * `nextRoutePathMap` first, then taken from the following node and recorded there.
 * `navigateToRouteNode` lets the system handling decide before it opens a screen. The functions
 * are merged into `useRouteCache` itself when this module loads, so both names refer to the same
 * store.
 */
import { readText, removeText, writeText } from 'app/platform/storage'
import { Logger, OperationType } from 'app/utils'
import type { StoreApi, UseBoundStore } from 'zustand'
import { commonInfoConfirm } from '../../api'
import { RouteStatus } from '../../route/constants'
import { type BusinessLoanRouteNode, filterUserConfirmRoutes, nodeHostLink } from '../../route/model'
import { openNodePath } from '../../route/navigation'
import * as cache from '../../route/routeCache'
import * as systemNodes from '../../route/systemNodes'

const PROBE_KEY = '__route_store_test__'

/** Texts that a link contains if its node id was never filled in. */
const GENERIC_IDS = ['', 'nodeId', 'undefined', 'null']

/**
 * Gives an empty list for an application without cached nodes, so the searches below need no null
 * check.
 */
const nodesOf = (applyId: string) => cache.getRouteNodeList(applyId) ?? []

const setNextNodePath = (applyId: string, key: string, path: string) =>
  cache.changeEntry(applyId, entry => ({ nextRoutePathMap: { ...entry.nextRoutePathMap, [key]: path } }))

/**
 * Records only a path that exists, so a node without a successor is looked up again at the next
 * call.
 */
function recorded(applyId: string, key: string, path?: string) {
  if (path) setNextNodePath(applyId, key, path)
  return path
}

/**
 * Falls back to the first node that the user confirms, or else to the first of the list. For the
 * nodes check, cac (confirmed by the user) and face, the id 'undefined' gives the host link of
 * cac. An empty list gives undefined and records nothing.
 */
function handleGenericNodeId(applyId: string, id?: string) {
  const nodes = nodesOf(applyId)
  const first = nodes.find(node => node.isUsrConfirmNode) ?? nodes[0]
  return recorded(applyId, String(id), first && nodeHostLink(first, applyId))
}

const requestCommonReportApi = () =>
  commonInfoConfirm({}).catch(error => systemNodes.warn('Common info confirm API failed', error))

const { pass } = systemNodes

const operations = {
  getRouteNodeList: cache.getRouteNodeList,
  setRouteNodeList: cache.setRouteNodeList,
  processRouteNodeListByApi: cache.processRouteNodeListByApi,
  updateRouteNodeStatus: cache.updateRouteNodeStatus,
  saveCacheToStorage: cache.saveCacheToStorage,
  loadCacheFromStorage: cache.loadCacheFromStorage,
  initializeStore: cache.initializeStore,
  setNextNodePath,
  handleGenericNodeId,
  filterUserConfirmRoutes,

  async checkStorageAvailability() {
    const isKept = (await writeText(PROBE_KEY, 'test')) && (await readText(PROBE_KEY)) === 'test'
    // The removal stands first in the condition, so it also runs when writing or reading back has
    // failed.
    const isAvailable = (await removeText(PROBE_KEY)) && isKept
    if (!isAvailable) Logger.RouteStore.warn(OperationType.CACHE, 'Storage availability check failed')
    return isAvailable
  },

  /** `id` may also be a node's route name. */
  getNextNodePath(applyId: string, id?: string) {
    if (!id || GENERIC_IDS.includes(id.trim())) return handleGenericNodeId(applyId, id)
    const nodes = nodesOf(applyId)
    const index = nodes.findIndex(({ nodeId, routeName }) => nodeId === id || routeName === id)
    // Without the test for -1, an unknown id would get `nodes[0]` as its successor.
    const following = index < 0 ? undefined : nodes[index + 1]
    // A recorded path wins over the order of the list. It is stored under the exact text of `id`,
    // so a node's id and its route name can lead to different paths.
    const known = cache.useRouteCache.getState().routeCache[applyId]?.nextRoutePathMap?.[id]
    return known ?? recorded(applyId, id, following?.nodePath)
  },

  getFirstValidRouteNodeItem: (applyId: string) => filterUserConfirmRoutes(nodesOf(applyId)).at(0),

  // Counts within the filtered list only. A node outside that list gives undefined, and so does
  // its last node.
  getNextRouteNodeItem(applyId: string, nodeId: string) {
    const nodes = filterUserConfirmRoutes(nodesOf(applyId))
    const index = nodes.findIndex(node => node.nodeId === nodeId)
    return index < 0 ? undefined : nodes[index + 1]
  },

  clearRouteNodeList(applyId: string) {
    const { [applyId]: _cleared, ...others } = cache.useRouteCache.getState().routeCache
    cache.keep(others)
  },

  clearAllCache: () => cache.keep({}),

  getSystemRouteNodeList: systemNodes.getSystemRouteNodeList,
  handleSystemRouteNode: systemNodes.handleSystemRouteNode,
  handlePermissionRouteNode: systemNodes.handlePermissionRouteNode,
  handleCommonReportRouteNode: systemNodes.handleCommonReportRouteNode,
  handleBackgroundProcessing: systemNodes.handleBackgroundProcessing,
  handlePermissionNode: systemNodes.handlePermissionNode,
  handleGeneralPermission: systemNodes.handleGeneralPermission,
  handleLocationPermission: systemNodes.PERMISSIONS.location,
  handleCameraPermission: systemNodes.PERMISSIONS.camera,
  handleStoragePermission: systemNodes.PERMISSIONS.storage,
  requestCommonReportApi,
  handleValidationNode: pass,
  handleDataSyncNode: pass,
  handlePageNodeProcessing: pass,
  attachLocationData: pass,

  handleGetLocationRouteNode: async (node: BusinessLoanRouteNode, applyId?: string) =>
    (await requestCommonReportApi()) ? pass(node, applyId) : systemNodes.warn('Reporting API failed'),

  /** A user node counts as completed as soon as its screen is opened. */
  async navigateToRouteNode(node: BusinessLoanRouteNode, applyId: string) {
    // This has to come first: a falsy result leaves the screen closed and the node's status
    // unchanged.
    if (!(await systemNodes.handleSystemRouteNode(node, applyId)))
      return systemNodes.warn('Special node handling failed', node.nodeId)
    if (node.isUsrConfirmNode && node.nodePath) openNodePath(node.nodePath)
    cache.updateRouteNodeStatus(applyId, node.nodeId, RouteStatus.COMPLETED)
    return true
  },
}

/** The route's store, with all functions for the route. */
export const useRouteStore = cache.useRouteCache as unknown as UseBoundStore<
  StoreApi<{ routeCache: cache.RouteCache } & typeof operations>
>
// `setState` merges, so the `routeCache` already in the store stays.
useRouteStore.setState(operations)
