import type { Navigation } from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { REQ_SUCCESS } from 'app/request'
import { useIsOpen, wait } from 'app/utils'
import type { RouteInitApplyBody } from '../api'
import { handleSubmitNavigation, openNodePath } from './navigation'
import { type RouteInitResult, requestRouteInit, requestSubmit, routeFailure } from './requests'
import { initializeStore, processRouteNodeListByApi } from './routeCache'
import { standingOf } from './standing'
import { getSystemRouteNodeList, handleSystemRouteNode } from './systemNodes'
import { applicationFor, noteEnd, noteStart } from './underWay'

/** Further fields go into the request's body. */
interface RouteStartRequest extends RouteInitApplyBody {
  /** Without it a start that names no node leads nowhere. */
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

/** Runs an application's system nodes one after another; one that fails does not stop the others. */
export async function processSystemRouteNodes(
  applyId: string,
  start?: Partial<RouteInitResult> & { code?: string },
  open = openNodePath,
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

/** Runs the system nodes, and tells whether one of them has led to the first screen already, or has ended the way. */
async function runSystemNodes(applyId: string, start: RouteInitResult, mayOpen: () => boolean) {
  let isOver = false
  await processSystemRouteNodes(applyId, start, path => {
    if (mayOpen()) openNodePath(path)
    isOver = true
  })
  return isOver
}

const now = <Result>(work: () => Promise<Result>) => work()

export function useBusinessLoanRoute() {
  const isOpen = useIsOpen()

  /** All steps are confirmed. The hand-in after the last one may have been lost, and nobody else would repeat it. */
  async function finish(applyId: string) {
    if ((await standingOf(applyId)) === 'handedIn') await noteEnd(applyId)
    else await requestSubmit(applyId)
  }

  async function begin({ navigation, ...body }: RouteStartRequest) {
    await loadStoredRoutesOnce()
    const known = await applicationFor(body)
    // The phone may end the app before the reply names the application.
    if (!known) await noteStart(body, {})
    const start = await requestRouteInit({ ...body, applyId: known })
    await noteStart(body, start)
    const { applyId = '' } = start
    if (start.success) processRouteNodeListByApi(start, applyId)
    if (start.success && !isOpen.current) return start
    const isOver = await runSystemNodes(applyId, start, () => isOpen.current)
    if (isOver) return start
    if (!start.data.nextNodePath) await finish(applyId)
    if (isOpen.current) handleSubmitNavigation(start, applyId, navigation)
    return start
  }

  /**
   * Starts an application, or resumes the one of `applyId` or the one that the same request has started before, and opens
   * its first open node or else the result. Ends when that has come: a button that stays busy until then is pressed once.
   * `behind` may show a loader, which ends sooner. A refused start rejects with `respCode` and `respMsg`.
   */
  async function requestAndHandleRoute(request: RouteStartRequest, behind = now) {
    const start = await behind(() => begin(request))
    if (isOpen.current) await wait(HOST_PAGE_COMES)
    return start
  }
  return { requestAndHandleRoute }
}

export default useBusinessLoanRoute
