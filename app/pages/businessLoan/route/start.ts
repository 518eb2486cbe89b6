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
import { applicationFor, hasStepsLeft, noteEnd, noteStart } from './underWay'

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

/**
 * Runs the system nodes. `isOver`: one of them has already opened the next screen, or has ended the route. `isUnreported`:
 * the device report has not arrived.
 */
async function runSystemNodes(applyId: string, start: RouteInitResult, mayOpen: () => boolean) {
  const outcome = { isOver: false, isUnreported: false }
  await processSystemRouteNodes(applyId, start, (path, isUnreported) => {
    if (mayOpen()) openNodePath(path)
    outcome[isUnreported ? 'isUnreported' : 'isOver'] = true
  })
  return outcome
}

const now = <Result>(work: () => Promise<Result>) => work()

export function useBusinessLoanRoute() {
  const isOpen = useIsOpen()

  /**
   * All steps are confirmed, but the submission after the last one may have been lost, and nothing else would repeat
   * it.
   */
  async function finish(applyId: string) {
    if ((await standingOf(applyId)) === 'handedIn') await noteEnd(applyId)
    else await requestSubmit(applyId)
  }

  async function begin({ navigation, ...body }: RouteStartRequest) {
    await loadStoredRoutesOnce()
    const known = await applicationFor(body)
    // Stored first, because the phone may end the app before the reply arrives.
    if (!known) await noteStart(body, {})
    const start = await requestRouteInit({ ...body, applyId: known })
    await noteStart(body, start)
    const { applyId = '' } = start
    if (start.success) processRouteNodeListByApi(start, applyId)
    if (start.success && !isOpen.current) return start
    const { isOver, isUnreported } = await runSystemNodes(applyId, start, () => isOpen.current)
    if (isOver) return start
    // The back-end may name a step only after the one before it was confirmed.
    const [firstStep] = (await hasStepsLeft(applyId)) ? filterUserConfirmRoutes(getRouteNodeList(applyId) ?? []) : []
    const nextNodePath = start.data.nextNodePath || firstStep?.nodePath
    if (!nextNodePath) {
      // Without the report, the back-end may not name the next step either: perhaps none is confirmed yet.
      if (isUnreported) return start
      await finish(applyId)
    }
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
