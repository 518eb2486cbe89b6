import { post } from 'app/pages/loan/api/merchantRequest'

// UNCONFIRMED(back-end): the paths of `routeInitApply`, `routeSubmit` and `commonInfoConfirm`.

export interface RouteInitApplyBody {
  /** Only set when an application is resumed. */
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
  /** The host path of the first open node. If it is missing, the result comes next. */
  nextNodePath?: string
}

export const routeInitApply = <Node = object>(body: RouteInitApplyBody) =>
  post<RouteStart<Node>>('/api/business-bff-product/merchant/loan/route/initApply', body)

/**
 * Submits the application after its last node. A refusal may mean that it was already submitted, so the caller has to
 * check, and reports the failure.
 */
export const routeSubmit = (body: { applyId: string }) =>
  post<unknown>('/api/business-bff-product/merchant/loan/route/submit', body, { hideErrorToast: true })

/** The node's own fields, and options for its page. */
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
  /** Some replies to the device report use this name. */
  nextRoutePath?: string
  [field: string]: unknown
}

export const nodeConfirm = (body: NodeConfirmBody, options?: { hideErrorToast?: boolean }) =>
  post<NodeConfirmReply>('/api/business-bff-product/merchant/loan/node/nodeConfirm', body, options)

export const commonInfoConfirm = (body: object) =>
  post<unknown>('/api/business-bff-product/merchant/loan/node/commonInfoConfirm', body)
