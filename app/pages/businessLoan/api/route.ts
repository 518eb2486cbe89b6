import { post } from 'app/pages/loan/api/merchantRequest'

// UNCONFIRMED(back-end): the paths of `routeInitApply`, `routeSubmit` and `commonInfoConfirm`.

export interface RouteInitApplyBody {
  /** Only when an application is resumed. */
  applyId?: string
  product: string
  channelEnum?: string
  applicationLatitude?: number | string
  applicationLongitude?: number | string
  [further: string]: unknown
}

export interface RouteStart<Node> {
  applyId?: string
  routeInfoList?: Node[]
  /** The host path of the first open node. Without one the result comes next. */
  nextNodePath?: string
}

export const routeInitApply = <Node = object>(body: RouteInitApplyBody) =>
  post<RouteStart<Node>>('/api/business-bff-product/merchant/loan/route/initApply', body)

/** Hands the application in, after its last node. A refusal may mean that it has been before: whoever asks finds out, and tells. */
export const routeSubmit = (body: { applyId: string }) =>
  post<unknown>('/api/business-bff-product/merchant/loan/route/submit', body, { hideErrorToast: true })

/** The node's own fields, and how its page may behave. */
export interface NodeInfoReply {
  /** `jump`: the node may be skipped. */
  nodeConfig?: { jump?: boolean }
  [field: string]: unknown
}

export const queryNodeInfo = (query: { applyId: string; nodeId: string }, options?: { keepsNulls: boolean }) =>
  post<NodeInfoReply>('/api/business-bff-product/merchant/loan/node/queryNodeInfo', query, {
    hideErrorToast: true,
    ...options,
  })

interface NodeConfirmBody {
  applyId: string
  nodeId: string
  isSkip: boolean
  isFinalSubmit?: boolean
  nodeConfirmParam: object
}

export interface NodeConfirmReply {
  /** The host path of the next node; empty after the last one. */
  nextNodePath?: string
  /** Some replies to the device report name it so. */
  nextRoutePath?: string
  [field: string]: unknown
}

export const nodeConfirm = (body: NodeConfirmBody, options?: { hideErrorToast?: boolean }) =>
  post<NodeConfirmReply>('/api/business-bff-product/merchant/loan/node/nodeConfirm', body, options)

export const commonInfoConfirm = (body: object) =>
  post<unknown>('/api/business-bff-product/merchant/loan/node/commonInfoConfirm', body)
