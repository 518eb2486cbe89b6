import RNBridge from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { isLeftToHost, toastFailure } from 'app/request'
import { Logger, nn_num, OperationType } from 'app/utils'
import { Toast } from 'design-kit'
import { nodeConfirm } from '../api'
import { handleApplicationFailedApiError } from '../shared/dialogs'
import { RouteStatus, SYSTEM_NODE_IDS, SYSTEM_NODE_TYPES, USER_NODE_TYPE } from './constants'
import { LOCATION_TIMEOUT } from './location'
import { extractNextNodePath, hasSystemType, isRecord, type BusinessLoanRouteNode as Node } from './model'
import { openNodePath } from './navigation'
import { getRouteNodeList, updateRouteNodeStatus } from './routeCache'
import { noteStep } from './underWay'
import { withTimeout } from './withTimeout'

/** Resolves with the host's reply, or with false if it refuses. */
const askHost = <Entry>(command: Parameters<typeof RNBridge.nativeBridge>[0]) =>
  RNBridge.nativeBridge<Entry>(command).catch(() => false as const)

/** Some hosts put the answer into the reply itself, others into its `entry`. */
const answerIn = <Answer>(reply: { entry?: object } | false) =>
  (reply ? { ...reply.entry, ...reply } : {}) as Partial<Answer>

/** Returns false, the result of a node that was not handled. */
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

/** Looked for in a node's names, in this order. */
export const PERMISSIONS = {
  location: permissionRequest('Location', 'This app needs location access for loan application processing'),
  camera: permissionRequest('Camera', 'This app needs camera access for document capture'),
  storage: permissionRequest('Storage', 'This app needs storage access for file operations'),
}

/** Resolves with true even if permissions are missing: only the host's answer matters. */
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

/** For nodes without any work for the layer. */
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

/** The host's record of the device, with the position if the host knows it. */
async function readDeviceReport() {
  const device = await askHost({ group: 'businessLoan', id: 'getDeviceInfo' })
  const record = device ? device.entry : undefined
  if (!isRecord(record)) return undefined
  const asked = askHost<{ latitude?: number; longitude?: number } | undefined>({ group: 'location', id: 'get' })
  const position = await withTimeout(asked, LOCATION_TIMEOUT, 'timeout').catch(() => undefined)
  if (!position) return record
  return { ...record, latitude: nn_num(position.entry?.latitude), longitude: nn_num(position.entry?.longitude) }
}

/** Called without a path if the application cannot continue: a dialog or a page of the host shows why. */
export type OpenNext = (path?: string) => void

const looksLikeSystemNode = ({ nodeType = '' }: Node) =>
  nodeType === USER_NODE_TYPE || SYSTEM_NODE_TYPES.some(type => nodeType.toLowerCase().includes(type.toLowerCase()))

/** The application's nodes without a screen, and the user nodes. */
export function getSystemRouteNodeList(applyId: string) {
  const nodes = getRouteNodeList(applyId)?.filter(looksLikeSystemNode)
  return nodes?.length ? nodes : undefined
}

/** Passes the next path to `open`, if there is one. Resolves with false even after a success. */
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
    const reply = await nodeConfirm({ applyId, nodeId, isSkip: false, nodeConfirmParam: report })
    const path = extractNextNodePath(reply) || reply.data?.nextRoutePath
    if (!path) return false
    open(path)
    updateRouteNodeStatus(applyId, nodeId, RouteStatus.COMPLETED)
  } catch (error) {
    void noteStep(applyId, error)
    if (handleApplicationFailedApiError(error) || isLeftToHost(error)) open()
    else toastFailure(error, undefined, RNBridge.showLongToast)
  }
  return false
}

/** Resolves with whether the node was handled; true for a user node. Never rejects. */
export async function handleSystemRouteNode(node: Node, applyId: string, open?: OpenNext) {
  if (node.nodeId === SYSTEM_NODE_IDS.PERMISSION) return handlePermissionRouteNode()
  if (node.nodeId === SYSTEM_NODE_IDS.COMMON_REPORT) return handleCommonReportRouteNode(node, applyId, open)
  return !hasSystemType(node) || handleBackgroundProcessing(node, applyId)
}
