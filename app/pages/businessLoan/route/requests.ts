import RNBridge from 'app/bridge'
import {
  dataOf,
  failureOf,
  isAnswered,
  isUntold,
  markTold,
  REQ_SUCCESS,
  type ResponseEnvelope,
  toastFailure,
} from 'app/request'
import { fromJson, Logger, OperationType } from 'app/utils'
import {
  type NodeConfirmReply,
  nodeConfirm,
  type RouteInitApplyBody,
  type RouteStart,
  routeInitApply,
  routeSubmit,
} from '../api'
import {
  markApplicationFailedModalShown,
  shouldHandleApplicationFailedModal,
  showApplicationFailedModal,
} from '../shared/dialogs'
import { failureText } from '../shared/errors'
import { RouteOperation } from './constants'
import { type BusinessLoanRouteNode, extractNextNodePath, isRecord, type NodeKey } from './model'
import { standingOf } from './standing'
import { noteEnd, noteStep } from './underWay'

export interface NodeConfirmRequest extends NodeKey {
  isSkip: boolean
  /** If false, saves the node's data without finishing the node. */
  isFinalSubmit?: boolean
  /** A record, or its JSON text. */
  nodeConfirmParam?: object | string
}

export interface NodeConfirmResult {
  isSuccess: boolean
  message?: string
  nextNodePath?: string
  data?: NodeConfirmReply
  /** Only set if the back-end has refused. */
  respCode?: string
  respMsg?: string
  /** The back-end's own message; `respMsg` may be ours instead. */
  reason?: string
}

export interface RouteInitResult {
  success: boolean
  applyId?: string
  data: RouteStart<BusinessLoanRouteNode>
  message?: string
  error?: string
  respCode?: string
  respMsg?: string
}

export interface Telling {
  /** The caller reports a failure: neither the request layer nor this file shows a toast. */
  isQuiet?: boolean
  /** For a failure without a message. */
  errorMessage?: string
}

const SUBMIT_FAILED = 'Submit Failed'

/** Marks `copy` as reported if `failure` has been. */
const inPlaceOf = <Copy>(failure: unknown, copy: Copy) => (isUntold(failure) ? copy : markTold(copy))

/** The error that the pages get. They choose their dialog by `respCode`, and show `respMsg`. */
export function routeFailure(message: string, result: { respCode?: string; respMsg?: string }) {
  const { respCode, respMsg } = result
  return inPlaceOf(result, Object.assign(new Error(message), { ...(respCode && { respCode }), respMsg }))
}

/** The error of a confirm, a skip or a submission. Shows a toast if nothing else has reported it. */
export function refusalOf(result: NodeConfirmResult, isQuiet?: boolean) {
  if (!isQuiet) toastFailure(result, SUBMIT_FAILED, RNBridge.showLongToast)
  return routeFailure(result.respMsg || SUBMIT_FAILED, result)
}

function failedResult(error: unknown, fallback = SUBMIT_FAILED): NodeConfirmResult {
  const { respCode, respMsg: reason, data } = failureOf(error) as Partial<ResponseEnvelope<NodeConfirmReply>>
  const words = { message: failureText(error, fallback), respMsg: reason || fallback, reason }
  return inPlaceOf(error, { isSuccess: false, ...words, respCode, data })
}

/** Opens the "Application failed" dialog for the refusals that have it. */
export function tellIfApplicationFailed(operation: string, error: unknown, fallback = `${operation} failed`) {
  if (!shouldHandleApplicationFailedModal(operation, error)) return
  showApplicationFailedModal(failureText(error, fallback))
  markApplicationFailedModalShown(error)
}

/** Rejects for a reply without the success code, even if the request layer has accepted it. */
const settled = <Data>(operation: RouteOperation, request: Promise<ResponseEnvelope<Data>>, fallback?: string) =>
  request
    .then(reply => (reply.respCode === REQ_SUCCESS ? reply : Promise.reject(reply)))
    .catch(error => {
      tellIfApplicationFailed(operation, error, fallback)
      Logger.RouteNodeApi.error(OperationType.API, `${operation} failed with exception`, error)
      throw error
    })

/** Never rejects: check the result. */
export async function requestNodeConfirm(
  request: NodeConfirmRequest,
  { isQuiet, errorMessage = SUBMIT_FAILED }: Telling = {},
): Promise<NodeConfirmResult> {
  const { isFinalSubmit = true, nodeConfirmParam } = request
  const fields = fromJson(nodeConfirmParam)
  const body = { ...request, isFinalSubmit, nodeConfirmParam: isRecord(fields) ? fields : {} }
  try {
    const asking = nodeConfirm(body, { hideErrorToast: isQuiet })
    const reply = await settled(RouteOperation.CONFIRM, asking, errorMessage)
    if (isFinalSubmit) void noteStep(request.applyId)
    return { isSuccess: true, message: reply.respMsg, nextNodePath: extractNextNodePath(reply), data: reply.data }
  } catch (error) {
    void noteStep(request.applyId, error)
    return failedResult(error, errorMessage)
  }
}

/** Rejects after a refusal. Otherwise the missing next path would submit the application. */
export async function requestSkipNode({ applyId, nodeId }: NodeKey, telling: Telling = {}) {
  const result = await requestNodeConfirm({ applyId, nodeId, isSkip: true }, telling)
  if (!result.isSuccess) throw refusalOf(result, telling.isQuiet)
  return result
}

/** Never rejects: check the result. */
export async function requestRouteInit(params: RouteInitApplyBody): Promise<RouteInitResult> {
  try {
    const data = dataOf(await settled(RouteOperation.INIT, routeInitApply<BusinessLoanRouteNode>(params)))
    const applyId = String(data.applyId || params.applyId || '')
    if (!applyId) throw new Error('The reply names no application')
    return { success: true, applyId, data }
  } catch (failure) {
    return failedStart(failure, params.applyId)
  }
}

export function failedStart(failure: unknown, applyId = ''): RouteInitResult {
  const error = failure instanceof Error ? failure.message : 'Unknown error occurred'
  const { respCode, respMsg } = failureOf(failure)
  return inPlaceOf(failure, {
    success: false,
    data: { applyId, routeInfoList: [] },
    message: `Route initialization failed: ${error}`,
    error,
    respCode,
    respMsg,
  })
}

/** Applications that were submitted without a reply. The back-end may have them, and then refuses the next attempt. */
export const unanswered = new Set<string>()

/** Submits the application. */
export async function requestSubmit(applyId: string, isQuiet?: boolean) {
  await settled(RouteOperation.SUBMIT, routeSubmit({ applyId })).catch(async error => {
    if (!isAnswered(error)) unanswered.add(applyId)
    if (unanswered.has(applyId) && (await standingOf(applyId).catch(() => 'open')) === 'handedIn') return
    void noteStep(applyId, error)
    throw refusalOf(failedResult(error), isQuiet)
  })
  await noteEnd(applyId)
}
