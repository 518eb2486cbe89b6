import RNBridge from 'app/bridge'
import { dataOf, failureOf, isUntold, markTold, REQ_SUCCESS, type ResponseEnvelope, toastFailure } from 'app/request'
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
import { type BusinessLoanRouteNode, isRecord, type NodeKey } from './model'
import { standingOf } from './standing'
import { noteEnd } from './underWay'

export interface NodeConfirmRequest extends NodeKey {
  isSkip: boolean
  /** False saves the node's data without finishing the node. */
  isFinalSubmit?: boolean
  /** A record, or its JSON text. */
  nodeConfirmParam?: object | string
}

export interface NodeConfirmResult {
  isSuccess: boolean
  message?: string
  nextNodePath?: string
  data?: NodeConfirmReply
  /** Only when the back-end has refused. */
  respCode?: string
  respMsg?: string
  /** The back-end's own words, where `respMsg` falls back on ours. */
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
  /** Whoever asks tells of a failure: neither the request layer nor this file shows a toast. */
  isQuiet?: boolean
  /** For a failure that has no words of its own. */
  errorMessage?: string
}

const SUBMIT_FAILED = 'Submit Failed'

/** What takes the place of a failure has been told when that has. */
const inPlaceOf = <Copy>(failure: unknown, copy: Copy) => (isUntold(failure) ? copy : markTold(copy))

/** An error for the pages, which choose their dialog by `respCode` and show `respMsg`. */
export function routeFailure(message: string, result: { respCode?: string; respMsg?: string }) {
  const { respCode, respMsg } = result
  return inPlaceOf(result, Object.assign(new Error(message), { ...(respCode && { respCode }), respMsg }))
}

/** The error of a confirm, a skip or a hand-in. What nobody has told yet is shown here. */
export function refusalOf(result: NodeConfirmResult, isQuiet?: boolean) {
  if (!isQuiet) toastFailure(result, SUBMIT_FAILED, RNBridge.showLongToast)
  return routeFailure(result.respMsg || SUBMIT_FAILED, result)
}

function failedResult(error: unknown, fallback = SUBMIT_FAILED): NodeConfirmResult {
  const { respCode, respMsg: reason, data } = failureOf(error) as Partial<ResponseEnvelope<NodeConfirmReply>>
  const words = { message: failureText(error, fallback), respMsg: reason || fallback, reason }
  return inPlaceOf(error, { isSuccess: false, ...words, respCode, data })
}

/** The dialog "Application failed" answers the refusals that are its own. */
export function tellIfApplicationFailed(operation: string, error: unknown, fallback = `${operation} failed`) {
  if (!shouldHandleApplicationFailedModal(operation, error)) return
  showApplicationFailedModal(failureText(error, fallback))
  markApplicationFailedModalShown(error)
}

/** A reply that does not say "success" fails, also where the request layer has let it through. */
const settled = <Data>(operation: RouteOperation, request: Promise<ResponseEnvelope<Data>>, fallback?: string) =>
  request
    .then(reply => (reply.respCode === REQ_SUCCESS ? reply : Promise.reject(reply)))
    .catch(error => {
      tellIfApplicationFailed(operation, error, fallback)
      Logger.RouteNodeApi.error(OperationType.API, `${operation} failed with exception`, error)
      throw error
    })

/** Never rejects: the result tells. */
export async function requestNodeConfirm(
  request: NodeConfirmRequest,
  { isQuiet, errorMessage = SUBMIT_FAILED }: Telling = {},
): Promise<NodeConfirmResult> {
  const { isFinalSubmit = true, nodeConfirmParam } = request
  const fields = fromJson(nodeConfirmParam)
  const body = { ...request, isFinalSubmit, nodeConfirmParam: isRecord(fields) ? fields : {} }
  try {
    const asking = nodeConfirm(body, { hideErrorToast: isQuiet })
    const { data, respMsg } = await settled(RouteOperation.CONFIRM, asking, errorMessage)
    return { isSuccess: true, message: respMsg, nextNodePath: data?.nextNodePath, data }
  } catch (error) {
    return failedResult(error, errorMessage)
  }
}

/** Rejects when it is refused: a reply without a next path would hand the application in. */
export async function requestSkipNode({ applyId, nodeId }: NodeKey, telling: Telling = {}) {
  const result = await requestNodeConfirm({ applyId, nodeId, isSkip: true }, telling)
  if (!result.isSuccess) throw refusalOf(result, telling.isQuiet)
  return result
}

/** Never rejects: the result tells. */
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

/** Hands the application in. */
export async function requestSubmit(applyId: string, isQuiet?: boolean) {
  // Asked beside the hand-in, which it must not hold up.
  const wasReturned = standingOf(applyId).then(
    standing => standing === 'returned',
    () => false,
  )
  await settled(RouteOperation.SUBMIT, routeSubmit({ applyId })).catch(async error => {
    // It may have arrived all the same, or at an earlier press, and even be decided by now.
    const standing = await standingOf(applyId).catch(() => 'open')
    const isOldVerdict = standing === 'returned' && (await wasReturned)
    if (standing === 'open' || isOldVerdict) throw refusalOf(failedResult(error), isQuiet)
  })
  await noteEnd(applyId)
}
