import RNBridge from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { failureOf, isLeftToHost } from 'app/request'
import { fromJson, Logger, nn_num, OperationType } from 'app/utils'
import { Toast } from 'design-kit'
import { commonInfoConfirm, nodeConfirm } from '../api'
import { failureText } from '../shared/errors'
import { RouteStatus, SYSTEM_NODE_IDS, SYSTEM_NODE_TYPES, USER_NODE_TYPE } from './constants'
import { LOCATION_TIMEOUT } from './location'
import { hasSystemType, isRecord, type BusinessLoanRouteNode as Node } from './model'
import { openNodePath } from './navigation'
import type { RouteCacheOperations } from './routeCache'
import { withTimeout } from './withTimeout'

/** The host's reply, or false when it refuses. */
const askHost = <Entry>(command: Parameters<typeof RNBridge.nativeBridge>[0]) =>
  RNBridge.nativeBridge<Entry>(command).catch(() => false as const)

const permissionRequest = (type: string, rationale: string) => async () => {
  const reply = await askHost<object>({ group: type, id: 'requestPermission', params: { type, rationale } })
  // Hosts put the answer into the reply itself, or into its entry.
  return !!reply && ({ ...reply.entry, ...reply } as { granted?: boolean }).granted === true
}

/** In the order in which a node's names are searched for them. */
const PERMISSIONS = {
  location: permissionRequest('location', 'This app needs location access for loan application processing'),
  camera: permissionRequest('camera', 'This app needs camera access for document capture'),
  storage: permissionRequest('storage', 'This app needs storage access for file operations'),
}

/** True also when permissions are missing: the host only has to answer. */
const handleGeneralPermission = async () =>
  !!(await askHost({ group: 'general', id: 'checkPermissions', params: { permissions: Object.keys(PERMISSIONS) } }))

function handlePermissionNode({ nodeType = '', routeName = '' }: Node) {
  const names = `${nodeType} ${routeName}`.toLowerCase()
  const request = Object.entries(PERMISSIONS).find(([permission]) => names.includes(permission))?.[1]
  return (request ?? handleGeneralPermission)()
}

const handlePermissionRouteNode = () => askHost(getBridgeParams('check', 'permission'))

/** For the nodes that need nothing of the layer. */
async function pass(node: Node, applyId?: string, coordinates?: object) {
  Logger.RouteStore.info(OperationType.STATE, 'The node needs no work', { nodeId: node.nodeId, applyId, coordinates })
  return true
}

const handleBackgroundProcessing = (node: Node, applyId?: string) =>
  node.nodeType === 'permission' ? handlePermissionNode(node) : pass(node, applyId)

const requestCommonReportApi = () => commonInfoConfirm({}).catch(() => false as const)

const handleGetLocationRouteNode = async (node: Node, applyId?: string) =>
  !!(await requestCommonReportApi()) && pass(node, applyId)

/** The host's record of the device, with the position where the host knows one. */
async function readDeviceReport() {
  const device = await askHost({ group: 'businessLoan', id: 'getDeviceInfo' })
  const record = device && fromJson(device.entry)
  if (!isRecord(record)) return undefined
  const asked = askHost<{ latitude?: number; longitude?: number } | undefined>({ group: 'location', id: 'get' })
  const position = await withTimeout(asked, LOCATION_TIMEOUT, 'timeout').catch(() => undefined)
  if (!position) return record
  return { ...record, latitude: nn_num(position.entry?.latitude), longitude: nn_num(position.entry?.longitude) }
}

const looksLikeSystemNode = ({ nodeType = '' }: Node) =>
  nodeType === USER_NODE_TYPE || SYSTEM_NODE_TYPES.some(type => nodeType.toLowerCase().includes(type.toLowerCase()))

/** The route store's operations on nodes without a screen. Each tells whether the node was handled; none rejects. */
export function systemNodeOperations({ getRouteNodeList, updateRouteNodeStatus }: RouteCacheOperations) {
  /** False also when it has gone well and has handed the next path to `open`. */
  async function handleCommonReportRouteNode({ nodeId = '' }: Node, applyId: string, open = openNodePath) {
    const report = await readDeviceReport()
    if (!report) {
      Toast.middle({ content: 'Please try later' })
      return true
    }
    try {
      const { data } = await nodeConfirm({ applyId, nodeId, isSkip: false, nodeConfirmParam: report })
      const path = data?.nextNodePath || data?.nextRoutePath
      if (!path) return false
      open(path)
      updateRouteNodeStatus(applyId, nodeId, RouteStatus.COMPLETED)
    } catch (error) {
      const message = failureText(error, '')
      if (message && !failureOf(error).respCode && !isLeftToHost(error)) RNBridge.showLongToast(message)
    }
    return false
  }

  /** Lets a user node pass. */
  async function handleSystemRouteNode(node: Node, applyId: string, open = openNodePath) {
    if (node.nodeId === SYSTEM_NODE_IDS.PERMISSION) return handlePermissionRouteNode()
    if (node.nodeId === SYSTEM_NODE_IDS.COMMON_REPORT) return handleCommonReportRouteNode(node, applyId, open)
    return !hasSystemType(node) || handleBackgroundProcessing(node, applyId)
  }

  return {
    /** Holds the user nodes too. */
    getSystemRouteNodeList(applyId: string) {
      const nodes = getRouteNodeList(applyId)?.filter(looksLikeSystemNode)
      return nodes?.length ? nodes : undefined
    },

    /** A user node counts as completed as soon as its screen is opened. */
    async navigateToRouteNode(node: Node, applyId: string) {
      if (!(await handleSystemRouteNode(node, applyId))) return false
      if (node.isUsrConfirmNode && node.nodePath) openNodePath(node.nodePath)
      updateRouteNodeStatus(applyId, node.nodeId, RouteStatus.COMPLETED)
      return true
    },

    handleSystemRouteNode,
    handlePermissionRouteNode,
    handleCommonReportRouteNode,
    handleBackgroundProcessing,
    handlePermissionNode,
    handleLocationPermission: PERMISSIONS.location,
    handleCameraPermission: PERMISSIONS.camera,
    handleStoragePermission: PERMISSIONS.storage,
    handleGeneralPermission,
    handleGetLocationRouteNode,
    requestCommonReportApi,
    handleValidationNode: pass,
    handleDataSyncNode: pass,
    handlePageNodeProcessing: pass,
    attachLocationData: pass,
  }
}
