import RNBridge from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { isLeftToHost, toastFailure } from 'app/request'
import { fromJson, Logger, nn_num, OperationType } from 'app/utils'
import { Toast } from 'design-kit'
import { nodeConfirm } from '../api'
import { handleApplicationFailedApiError } from '../shared/dialogs'
import { RouteStatus, SYSTEM_NODE_IDS, SYSTEM_NODE_TYPES, USER_NODE_TYPE } from './constants'
import { LOCATION_TIMEOUT } from './location'
import { hasSystemType, isRecord, type BusinessLoanRouteNode as Node } from './model'
import { openNodePath } from './navigation'
import { getRouteNodeList, updateRouteNodeStatus } from './routeCache'
import { withTimeout } from './withTimeout'

/** The host's reply, or false when it refuses. */
const askHost = <Entry>(command: Parameters<typeof RNBridge.nativeBridge>[0]) =>
  RNBridge.nativeBridge<Entry>(command).catch(() => false as const)

/** Hosts put the answer into the reply itself, or into its entry. */
const answerIn = <Answer>(reply: { entry?: object } | false) =>
  (reply ? { ...reply.entry, ...reply } : {}) as Partial<Answer>

/** Gives false, the outcome of a node that was not handled. */
export function warn(message: string, detail?: unknown) {
  Logger.RouteStore.warn(OperationType.STATE, message, detail)
  return false as const
}

const permissionRequest = (name: string, rationale: string) => async () => {
  const type = name.toLowerCase()
  const reply = await askHost<object>({ group: type, id: 'requestPermission', params: { type, rationale } })
  const { granted, reason } = answerIn<{ granted: boolean; reason: string }>(reply)
  if (granted !== true) warn(`${name} permission denied`, reason ?? 'Unknown reason')
  return granted === true
}

/** In the order in which a node's names are searched for them. */
export const PERMISSIONS = {
  location: permissionRequest('Location', 'This app needs location access for loan application processing'),
  camera: permissionRequest('Camera', 'This app needs camera access for document capture'),
  storage: permissionRequest('Storage', 'This app needs storage access for file operations'),
}

/** True also when permissions are missing: the host only has to answer. */
export async function handleGeneralPermission() {
  const params = { permissions: Object.keys(PERMISSIONS) }
  const reply = await askHost<object>({ group: 'general', id: 'checkPermissions', params })
  const { allGranted, missingPermissions = [] } = answerIn<{ allGranted: boolean; missingPermissions: string[] }>(reply)
  if (reply && !allGranted) warn('Some general permissions are missing', missingPermissions)
  return !!reply
}

export function handlePermissionNode({ nodeType = '', routeName = '' }: Node) {
  const names = `${nodeType} ${routeName}`.toLowerCase()
  const request = Object.entries(PERMISSIONS).find(([permission]) => names.includes(permission))?.[1]
  return (request ?? handleGeneralPermission)()
}

export const handlePermissionRouteNode = () => askHost(getBridgeParams('check', 'permission'))

/** For the nodes that need nothing of the layer. */
export async function pass(node: Node, applyId?: string, coordinates?: object) {
  Logger.RouteStore.info(OperationType.STATE, 'The node needs no work', { nodeId: node.nodeId, applyId, coordinates })
  return true
}

export async function handleBackgroundProcessing(node: Node, applyId?: string) {
  const { nodeType } = node
  if (nodeType === 'permission') return handlePermissionNode(node)
  if (nodeType === 'validation' || nodeType === 'data_sync') return pass(node, applyId)
  Logger.RouteStore.info(OperationType.STATE, 'No specific handler for background node type', { nodeType })
  return true
}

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

/** Without a path the application goes no further: a dialog or a page of the host says why. */
type OpenNext = (path?: string) => void

const looksLikeSystemNode = ({ nodeType = '' }: Node) =>
  nodeType === USER_NODE_TYPE || SYSTEM_NODE_TYPES.some(type => nodeType.toLowerCase().includes(type.toLowerCase()))

/** The application's nodes without a screen. Holds the user nodes too. */
export function getSystemRouteNodeList(applyId: string) {
  const nodes = getRouteNodeList(applyId)?.filter(looksLikeSystemNode)
  return nodes?.length ? nodes : undefined
}

/** False also when it has gone well and has handed the next path to `open`, which gets none when there is no next. */
export async function handleCommonReportRouteNode(
  { nodeId = '' }: Node,
  applyId: string,
  open: OpenNext = openNodePath,
) {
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
    if (handleApplicationFailedApiError(error) || isLeftToHost(error)) open()
    else toastFailure(error, undefined, RNBridge.showLongToast)
  }
  return false
}

/** Tells whether the node was handled, and never rejects. Lets a user node pass. */
export async function handleSystemRouteNode(node: Node, applyId: string, open?: OpenNext) {
  if (node.nodeId === SYSTEM_NODE_IDS.PERMISSION) return handlePermissionRouteNode()
  if (node.nodeId === SYSTEM_NODE_IDS.COMMON_REPORT) return handleCommonReportRouteNode(node, applyId, open)
  return !hasSystemType(node) || handleBackgroundProcessing(node, applyId)
}
