import { NavigationResult, RouteStatus, SYSTEM_NODE_TYPES } from './constants'

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** One node of one application. */
export interface NodeKey {
  applyId: string
  nodeId: string
}

export interface BusinessLoanRouteNode {
  nodeId?: string
  nodeType?: string
  /** The name of its screen. */
  routeName?: string
  /** The host path that opens it. Its `nextNodePath` parameter may contain the following node's path. */
  nodePath?: string
  nodeDesc?: string
  iconUrlV2?: string
  /** Only in the notice that opens the steps sheet. */
  routePath?: string
  /** Whether the node has a screen, according to the back-end. The route uses this one. */
  isUsrConfirmNode?: boolean
  /** The same, derived by the layer from the node's type. */
  isUserConfirmNode?: boolean
  sortOrder?: number
  status?: string
}

export interface RouteCacheEntry {
  routeNodeList: BusinessLoanRouteNode[]
  timestamp: number
  currentNodeIndex: number
  /** Maps a node's id, or another key, to the host path of the next node. */
  nextRoutePathMap: Record<string, string>
}

export const hasSystemType = ({ nodeType = '' }: BusinessLoanRouteNode) => SYSTEM_NODE_TYPES.includes(nodeType)

/** The nodes that have a screen and a path to it. */
export const filterUserConfirmRoutes = (nodes: BusinessLoanRouteNode[]) =>
  nodes.filter(node => node.isUsrConfirmNode !== false && !hasSystemType(node) && !!node.nodePath?.trim())

export const nodeHostLink = ({ routeName, nodeId }: BusinessLoanRouteNode, applyId: string) =>
  `arouter://coreImpl/rn_host?rn_module_name=${routeName}&applyId=${applyId}&nodeId=${nodeId}`

function decoded(text?: string) {
  try {
    return text && decodeURIComponent(text)
  } catch {
    return undefined
  }
}

/** The back-end escapes this parameter up to three times. */
function nextPathIn(nodePath = '') {
  const pair = /^[a-z][\w+.-]*:[^#]*?[?&]nextNodePath=([^&#]*)/i.exec(nodePath)?.[1]
  const path = decoded(decoded(pair?.replaceAll('+', ' ')))
  return decoded(path) ?? path
}

export function createRouteEntry(applyId: string, nodes: BusinessLoanRouteNode[]): RouteCacheEntry {
  const nextPaths = nodes.flatMap(({ nodeId, nodePath }, index) => {
    const next = nodes[index + 1]
    const path = nextPathIn(nodePath) || (next && nodeHostLink(next, applyId))
    return path ? [[nodeId, path]] : []
  })
  return {
    routeNodeList: nodes.map((node, index) => ({
      ...node,
      isUserConfirmNode: !hasSystemType(node),
      sortOrder: node.sortOrder || index,
      status: node.status || RouteStatus.PENDING,
    })),
    timestamp: Date.now(),
    currentNodeIndex: 0,
    nextRoutePathMap: Object.fromEntries(nextPaths),
  }
}

interface NextPathHolder {
  nextNodePath?: unknown
  nodeConfirmResponse?: NextPathHolder
  data?: NextPathHolder
}

/** Empty if the reply to a confirm has no next node. */
export function extractNextNodePath(reply?: NextPathHolder | null) {
  const holders = [reply, reply?.data, reply?.nodeConfirmResponse, reply?.data?.nodeConfirmResponse]
  const paths = holders.map(holder => (typeof holder?.nextNodePath === 'string' ? holder.nextNodePath.trim() : ''))
  return paths.find(Boolean) ?? ''
}

export function getNodeConfirmNavigationDecision(reply?: NextPathHolder | null, isFinalSubmit = true) {
  if (isFinalSubmit === false) return { type: NavigationResult.STAY } as const
  const nextNodePath = extractNextNodePath(reply)
  return nextNodePath
    ? ({ type: NavigationResult.NEXT_NODE, nextNodePath } as const)
    : ({ type: NavigationResult.SUBMIT_ROUTE } as const)
}
