import RNBridge from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, failureOf, isUntold, markTold, REQ_SUCCESS, type ResponseEnvelope, toastFailure } from 'app/request'
import { fromJson, Logger, OperationType } from 'app/utils'
import { useState } from 'react'
import {
  type NodeConfirmReply,
  nodeConfirm,
  queryLoanRouteDetail,
  type RouteInitApplyBody,
  type RouteStart,
  routeInitApply,
  routeSubmit,
} from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import {
  hasApplicationFailedModalShown,
  markApplicationFailedModalShown,
  shouldHandleApplicationFailedModal,
  showApplicationFailedModal,
} from '../shared/dialogs'
import { failureText } from '../shared/errors'
import { getChannelEnumFromStore } from './channel'
import { RouteOperation } from './constants'
import { type BusinessLoanRouteNode, isRecord, type NodeKey } from './model'
import { standingOf } from './standing'
import { noteEnd } from './underWay'

interface RequestOptions<Reply = never> {
  onSuccess?: (reply: Reply) => void
  onError?: (error: unknown) => void
  /** For a failure that has no words of its own. */
  errorMessage?: string
  enableLogging?: boolean
}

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

interface NodeConfirmOptions extends RequestOptions<NodeConfirmResult> {
  /** The request layer does not show the back-end's refusal. */
  hideNodeConfirmInterceptorErrorToast?: boolean
}

/** Whether a failure that nobody else has told is shown as a toast; it is unless this says no. */
type ToastOption = { showErrorToast?: boolean }

export interface RouteInitResult {
  success: boolean
  applyId?: string
  data: RouteStart<BusinessLoanRouteNode>
  message?: string
  error?: string
  respCode?: string
  respMsg?: string
}

interface RouteInitOptions extends RequestOptions<ResponseEnvelope<RouteInitResult['data']>> {
  requestBodyBuilder?: (params: RouteInitApplyBody) => RouteInitApplyBody
  responseHandler?: typeof readStart
}

const SUBMIT_FAILED = 'Submit Failed'

/** What takes the place of a failure has been told when that has. */
const inPlaceOf = <Copy>(failure: unknown, copy: Copy) => (isUntold(failure) ? copy : markTold(copy))

/** An error for the pages, which choose their dialog by `respCode` and show `respMsg`. */
export function routeFailure(message: string, result: { respCode?: string; respMsg?: string }) {
  const { respCode, respMsg } = result
  return inPlaceOf(result, Object.assign(new Error(message), { ...(respCode && { respCode }), respMsg }))
}

/** The error of a confirm, a skip or a submit. What nobody has told yet is shown here. */
export function refusalOf(result: Partial<NodeConfirmResult>, { showErrorToast = true }: ToastOption = {}) {
  if (showErrorToast) toastFailure(result, SUBMIT_FAILED, RNBridge.showLongToast)
  return routeFailure(result.respMsg || SUBMIT_FAILED, result)
}

function failedResult(error: unknown, fallback = SUBMIT_FAILED): NodeConfirmResult {
  const { respCode, respMsg: reason, data } = failureOf(error) as Partial<ResponseEnvelope<NodeConfirmReply>>
  const words = { message: failureText(error, fallback), respMsg: reason || fallback, reason }
  return inPlaceOf(error, { isSuccess: false, ...words, respCode, data })
}

function tellIfApplicationFailed(type: string, error: unknown, fallback: string) {
  if (!shouldHandleApplicationFailedModal(type, error)) return
  showApplicationFailedModal(failureText(error, fallback))
  markApplicationFailedModalShown(error)
}

/** A reply that does not say "success" fails, also where the request layer has let it through. */
const succeeded = <Data>(reply: ResponseEnvelope<Data>) =>
  reply.respCode === REQ_SUCCESS ? reply : Promise.reject(reply)

/** Never rejects: the result tells. */
async function requestNodeConfirm(
  request: NodeConfirmRequest,
  fields = request.nodeConfirmParam,
  { onSuccess, onError, errorMessage = SUBMIT_FAILED, hideNodeConfirmInterceptorErrorToast }: NodeConfirmOptions = {},
): Promise<NodeConfirmResult> {
  const param = fromJson(fields)
  const body = {
    ...request,
    isFinalSubmit: request.isFinalSubmit ?? true,
    nodeConfirmParam: isRecord(param) ? param : {},
  }
  try {
    const { data, respMsg } = await nodeConfirm(body, { hideErrorToast: hideNodeConfirmInterceptorErrorToast }).then(
      succeeded,
    )
    const result = { isSuccess: true, message: respMsg, nextNodePath: data?.nextNodePath, data }
    onSuccess?.(result)
    return result
  } catch (error) {
    tellIfApplicationFailed(RouteOperation.CONFIRM, error, errorMessage)
    onError?.(error)
    return failedResult(error, errorMessage)
  }
}

/** Rejects when it is refused: a reply without a next path would hand the application in. */
async function requestSkipNode(applyId: string, nodeId: string, options: NodeConfirmOptions & ToastOption = {}) {
  const result = await requestNodeConfirm({ applyId, nodeId, isSkip: true }, {}, options)
  if (!result.isSuccess) throw refusalOf(result, options)
  return result
}

function readStart(reply: ResponseEnvelope<RouteInitResult['data']>, params: RouteInitApplyBody): RouteInitResult {
  const data = dataOf(reply)
  const applyId = String(data.applyId || params.applyId || '')
  if (!applyId) throw new Error('The reply names no application')
  return { success: true, applyId, data }
}

function failedStart(failure: unknown, applyId = ''): RouteInitResult {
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

interface RequestState {
  loading: boolean
  error?: string
  lastRequest?: { type: string; params: unknown; options: object }
}

function createRequests(report: (change: Partial<RequestState>) => void) {
  const createApiRequest =
    <Params, Data>(
      send: (params: Params) => Promise<ResponseEnvelope<Data>>,
      type: string,
      defaults?: RequestOptions<ResponseEnvelope<Data>>,
    ) =>
    async (params: Params, callOptions?: typeof defaults) => {
      const options = { ...defaults, ...callOptions }
      const { onSuccess, onError, errorMessage = `${type} failed`, enableLogging = true } = options
      report({ loading: true, error: undefined, lastRequest: { type, params, options } })
      try {
        if (typeof send !== 'function') throw unavailable(type, send, params)
        const reply = await send(params)
        if (reply.respCode !== REQ_SUCCESS) throw Object.assign(new Error(reply.respMsg || errorMessage), reply)
        onSuccess?.(reply)
        return reply
      } catch (error) {
        tellIfApplicationFailed(type, error, errorMessage)
        report({ error: error instanceof Error ? error.message : errorMessage })
        if (error instanceof Error && !hasApplicationFailedModalShown(error)) onError?.(error)
        if (enableLogging) Logger.RouteNodeApi.error(OperationType.API, `${type} failed with exception`, error)
        throw error
      } finally {
        report({ loading: false })
      }
    }

  return {
    createApiRequest,
    requestNodeConfirm,
    requestSkipNode,

    /** Never rejects: the result tells. */
    async requestRouteInit(params: RouteInitApplyBody, options: RouteInitOptions = {}) {
      const { requestBodyBuilder = body => body, responseHandler = readStart, ...others } = options
      const send = createApiRequest(routeInitApply<BusinessLoanRouteNode>, RouteOperation.INIT, others)
      try {
        const result = responseHandler(await send(requestBodyBuilder(params)), params)
        const { success, applyId, data } = result
        const nodes = data?.routeInfoList?.length
        Logger.RouteNodeApi.info(OperationType.API, 'RouteInitApply completed', { success, applyId, nodes })
        return result
      } catch (failure) {
        Logger.RouteNodeApi.error(OperationType.API, 'RouteInitApply failed', failure)
        return failedStart(failure, params.applyId)
      }
    },

    async requestSubmit(applyId: string, options?: ToastOption) {
      const send = createApiRequest(routeSubmit, RouteOperation.SUBMIT)
      // Asked beside the hand-in, which it must not hold up.
      const wasReturned = standingOf(applyId).then(
        standing => standing === 'returned',
        () => false,
      )
      await send({ applyId }).catch(async error => {
        // It may have arrived all the same, or at an earlier press, and even be decided by now.
        const standing = await standingOf(applyId).catch(() => 'open')
        const isOldVerdict = standing === 'returned' && (await wasReturned)
        if (standing === 'open' || isOldVerdict) throw refusalOf(failedResult(error), options)
      })
      await noteEnd(applyId)
    },

    requestRouteDetail: (applyId: string, showButton = true) =>
      createApiRequest(
        queryLoanRouteDetail,
        RouteOperation.DETAIL,
      )({
        applyId,
        showButton,
        product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
        channelEnum: getChannelEnumFromStore() ?? DEFAULT_CHANNEL_ENUM,
      }),
  }
}

function unavailable(apiName: string, send: unknown, params: unknown) {
  const names = isRecord(params) ? Object.keys(params) : params
  const details = JSON.stringify({ apiName, apiFunctionType: typeof send, hasApiFunction: !!send, params: names })
  Logger.RouteNodeApi.error(OperationType.API, `${apiName} function not available`, details)
  return new Error(`API function ${apiName} is not available or not a function. Details: ${details}`)
}

/** The requests of the route. `loading` and `error` follow all of them but confirm and skip. */
export function useRouteNodeRequest() {
  const [state, setState] = useState<RequestState>({ loading: false })
  const [requests] = useState(() => createRequests(change => setState(current => ({ ...current, ...change }))))
  return { ...state, ...requests }
}
