import type { Navigation } from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { REQ_SUCCESS } from 'app/request'
import { useIsOpen, wait } from 'app/utils'
import type { RouteInitApplyBody } from '../api'
import { filterUserConfirmRoutes } from './model'
import { handleSubmitNavigation, openNodePath } from './navigation'
import { type RouteInitResult, requestRouteInit, requestSubmit, routeFailure } from './requests'
import { getRouteNodeList, initializeStore, processRouteNodeListByApi } from './routeCache'
import { standingOf } from './standing'
import { getSystemRouteNodeList, handleSystemRouteNode, type OpenNext } from './systemNodes'
import { applicationFor, noteEnd, noteStart } from './underWay'

/** Any other fields are sent in the request's body. */
interface RouteStartRequest extends RouteInitApplyBody {
  /** Without it, the result cannot open if there is no next node. */
  navigation?: Navigation
}

export interface SystemNodeStats {
  processed: number
  failed: number
  total: number
}

let storedRoutes: Promise<void> | undefined

function loadStoredRoutesOnce() {
  storedRoutes ??= initializeStore()
  return storedRoutes
}

/** Runs an application's system nodes one after another. If one fails, the others still run. */
export async function processSystemRouteNodes(
  applyId: string,
  start?: Partial<RouteInitResult> & { code?: string },
  open: OpenNext = openNodePath,
): Promise<SystemNodeStats> {
  const respCode = start?.respCode ?? start?.code
  if (start && !start.success && respCode !== REQ_SUCCESS) {
    const message = `System route processing blocked due to non-success status: ${respCode || 'UNKNOWN'}`
    throw routeFailure(message, start)
  }
  const nodes = getSystemRouteNodeList(applyId) ?? []
  let processed = 0
  for (const node of nodes) {
    if (await handleSystemRouteNode(node, applyId, open)) processed++
  }
  return { processed, failed: nodes.length - processed, total: nodes.length }
}

/** Resolves with whether a system node has already opened the next screen, or has ended the route. */
async function runSystemNodes(applyId: string, start: RouteInitResult, mayOpen: () => boolean) {
  let isOver = false
  await processSystemRouteNodes(applyId, start, path => {
    if (mayOpen()) openNodePath(path)
    isOver = true
  })
  return isOver
}

/**
 * Called if the back-end names no next step. Resolves with the path of the first one, or with undefined if the result is
 * next. The entries are there, so the merchant can press on to the submission, which may have been lost.
 */
async function goOn(applyId: string, isNew: boolean) {
  if (!isNew && (await standingOf(applyId)) === 'handedIn') {
    await noteEnd(applyId)
    return undefined
  }
  const [firstStep] = filterUserConfirmRoutes(getRouteNodeList(applyId) ?? [])
  if (!firstStep && !isNew) await requestSubmit(applyId)
  return firstStep?.nodePath
}

const now = <Result>(work: () => Promise<Result>) => work()

export function useBusinessLoanRoute() {
  const isOpen = useIsOpen()

  async function begin({ navigation, ...body }: RouteStartRequest) {
    await loadStoredRoutesOnce()
    const known = await applicationFor(body)
    // Stored first, because the phone may end the app before the reply arrives.
    await noteStart(body)
    const start = await requestRouteInit({ ...body, applyId: known })
    await noteStart(body, start)
    const { applyId = '' } = start
    if (start.success) processRouteNodeListByApi(start, applyId)
    if (start.success && !isOpen.current) return start
    if (await runSystemNodes(applyId, start, () => isOpen.current)) return start
    const nextNodePath = start.data.nextNodePath || (await goOn(applyId, applyId !== known))
    if (isOpen.current) handleSubmitNavigation({ data: { nextNodePath } }, applyId, navigation)
    return start
  }

  /**
   * Starts an application, or resumes the one that an earlier start has begun. Opens its first open node, or else the
   * result. Resolves when that page has opened, so keep the button busy until then. `behind` can show a loader, which
   * ends earlier. Rejects with `respCode` and `respMsg` if the start is refused.
   */
  async function requestAndHandleRoute(request: RouteStartRequest, behind = now) {
    const start = await behind(() => begin(request))
    if (isOpen.current) await wait(HOST_PAGE_COMES)
    return start
  }
  return { requestAndHandleRoute }
}

export default useBusinessLoanRoute
