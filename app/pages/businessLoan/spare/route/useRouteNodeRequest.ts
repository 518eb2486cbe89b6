/*
 * Sends the route's requests and keeps loading, error and last request in one React state.
 * `createApiRequest` wraps an API function so that a refusal in the reply becomes a thrown error,
 * and so that start, failure and end are reported to the state. Route init and detail are built on
 * it. Submit does the same reporting itself, while confirm and skip leave the state alone.
 */
import { LOAN_PRODUCT } from 'app/constants'
import { dataOf, REQ_SUCCESS, type ResponseEnvelope } from 'app/request'
import { Logger, OperationType } from 'app/utils'
import { useState } from 'react'
import { queryLoanRouteDetail, type RouteInitApplyBody, routeInitApply } from '../../api'
import { getChannelEnumFromStore } from '../../route/channel'
import { RouteOperation } from '../../route/constants'
import { type BusinessLoanRouteNode, isRecord } from '../../route/model'
import {
  failedStart,
  type NodeConfirmRequest,
  type NodeConfirmResult,
  type RouteInitResult,
  requestNodeConfirm,
  requestSkipNode,
  requestSubmit,
  tellIfApplicationFailed,
} from '../../route/requests'
import { DEFAULT_CHANNEL_ENUM } from '../../shared/channels'
import { hasApplicationFailedModalShown } from '../../shared/dialogs'

interface RequestOptions<Reply = never> {
  onSuccess?: (reply: Reply) => void
  onError?: (error: unknown) => void
  /** For a failure without a message. */
  errorMessage?: string
  enableLogging?: boolean
}

interface NodeConfirmOptions extends RequestOptions<NodeConfirmResult> {
  /** If true, the request layer does not show the back-end's refusal. */
  hideNodeConfirmInterceptorErrorToast?: boolean
}

interface RouteInitOptions extends RequestOptions<ResponseEnvelope<RouteInitResult['data']>> {
  requestBodyBuilder?: (params: RouteInitApplyBody) => RouteInitApplyBody
  responseHandler?: (reply: ResponseEnvelope<RouteInitResult['data']>, params: RouteInitApplyBody) => RouteInitResult
}

/**
 * `lastRequest` is replaced when a request starts and stays after it has ended.
 */
interface RequestState {
  loading: boolean
  error?: string
  lastRequest?: { type: string; params: unknown; options: object }
}

/**
 * The id in the reply wins over the one that was sent. With neither, `applyId` is an empty string.
 */
function readStart(reply: ResponseEnvelope<RouteInitResult['data']>, params: RouteInitApplyBody): RouteInitResult {
  const data = dataOf(reply)
  return { success: true, applyId: String(data.applyId || params.applyId || ''), data }
}

/**
 * Logs the problem and returns the error for the caller to throw. If `params` is a record, the
 * details hold its key names without the values.
 */
function unavailable(apiName: string, send: unknown, params: unknown) {
  const names = isRecord(params) ? Object.keys(params) : params
  const details = JSON.stringify({ apiName, apiFunctionType: typeof send, hasApiFunction: !!send, params: names })
  Logger.RouteNodeApi.error(OperationType.API, `${apiName} function not available`, details)
  return new Error(`API function ${apiName} is not available or not a function. Details: ${details}`)
}

/**
 * Uses `report` and nothing else from a component, so one set of functions can serve many renders.
 */
function createRequests(report: (change: Partial<RequestState>) => void) {
  const createApiRequest =
    <Params, Data>(
      send: (params: Params) => Promise<ResponseEnvelope<Data>>,
      type: string,
      defaults?: RequestOptions<ResponseEnvelope<Data>>,
    ) =>
    async (params: Params, callOptions?: typeof defaults) => {
      // Options of the call override the defaults. An `errorMessage` left undefined by both
      // becomes the type followed by 'failed'.
      const options = { ...defaults, ...callOptions }
      const { onSuccess, onError, errorMessage = `${type} failed`, enableLogging = true } = options
      report({ loading: true, error: undefined, lastRequest: { type, params, options } })
      try {
        // Thrown inside the `try`, so a missing function is reported and logged like a failed
        // request.
        if (typeof send !== 'function') throw unavailable(type, send, params)
        const reply = await send(params)
        // The reply's fields are copied onto the error, so that handlers can read `respCode` from
        // it. An empty `respMsg` gives way to `errorMessage`.
        if (reply.respCode !== REQ_SUCCESS) throw Object.assign(new Error(reply.respMsg || errorMessage), reply)
        // Runs before the caller gets the reply. An exception from this callback takes the failure
        // path below.
        onSuccess?.(reply)
        return reply
      } catch (error) {
        // Must come before the `hasApplicationFailedModalShown` test below, which leaves out
        // `onError` for an error that the dialog has already covered.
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

    /** Never rejects: check the result. */
    async requestNodeConfirm(
      request: NodeConfirmRequest,
      fields = request.nodeConfirmParam,
      options: NodeConfirmOptions = {},
    ) {
      const { onSuccess, onError, errorMessage, hideNodeConfirmInterceptorErrorToast: isQuiet } = options
      // Sends a copy with `fields` in it, so the caller's request object stays unchanged.
      const result = await requestNodeConfirm({ ...request, nodeConfirmParam: fields }, { errorMessage, isQuiet })
      // Both callbacks get the result object here, so `onError` receives no `Error` as it does
      // with the wrapped requests.
      if (result.isSuccess) onSuccess?.(result)
      else onError?.(result)
      return result
    },

    /** Rejects if the back-end refuses. */
    requestSkipNode: (applyId: string, nodeId: string, { errorMessage }: NodeConfirmOptions = {}) =>
      requestSkipNode({ applyId, nodeId }, { errorMessage }),

    /** Never rejects: check the result. */
    async requestRouteInit(params: RouteInitApplyBody, options: RouteInitOptions = {}) {
      // The builder and the handler are used here; the remaining options go to `createApiRequest`.
      const { requestBodyBuilder = body => body, responseHandler = readStart, ...others } = options
      const send = createApiRequest(routeInitApply<BusinessLoanRouteNode>, RouteOperation.INIT, others)
      try {
        // The handler gets the original `params`, not the body that the builder made from them.
        // `onSuccess` has already run by then.
        const result = responseHandler(await send(requestBodyBuilder(params)), params)
        const { success, applyId, data } = result
        const nodes = data?.routeInfoList?.length
        Logger.RouteNodeApi.info(OperationType.API, 'RouteInitApply completed', { success, applyId, nodes })
        return result
      } catch (failure) {
        Logger.RouteNodeApi.error(OperationType.API, 'RouteInitApply failed', failure)
        // Reached by a failed request and also by an exception from the builder or the handler.
        // The result is made with the id that the caller passed.
        return failedStart(failure, params.applyId)
      }
    },

    async requestSubmit(applyId: string) {
      report({
        loading: true,
        error: undefined,
        lastRequest: { type: RouteOperation.SUBMIT, params: { applyId }, options: {} },
      })
      try {
        // Calls the imported function: a method's name is not in scope in its own body, so this is
        // no recursion.
        await requestSubmit(applyId)
      } catch (error) {
        report({ error: (error as Error).message })
        throw error
      } finally {
        report({ loading: false })
      }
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

/** The requests of the route. `loading` and `error` belong to all of them except confirm and skip. */
export function useRouteNodeRequest() {
  const [state, setState] = useState<RequestState>({ loading: false })
  // The initialiser is skipped on later renders, so the functions keep their identity and can be
  // effect dependencies. Merging into `current` lets a report of `loading: false` keep the error
  // set just before it.
  const [requests] = useState(() => createRequests(change => setState(current => ({ ...current, ...change }))))
  return { ...state, ...requests }
}
