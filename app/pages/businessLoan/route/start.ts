import RNBridge, { type Navigation } from 'app/bridge'
import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { REQ_SUCCESS } from 'app/request'
import { useIsOpen, wait } from 'app/utils'
import type { RouteInitApplyBody } from '../api'
import { handleSubmitNavigation, openNodePath } from './navigation'
import { type RouteInitResult, requestRouteInit, requestSubmit, routeFailure } from './requests'
import { useRouteStore } from './routeStore'
import { standingOf } from './standing'
import { applicationFor, noteEnd, noteStart } from './underWay'

/** Further fields go into the request's body. */
interface RouteStartRequest extends RouteInitApplyBody {
  /** Without it a start that names no node leads nowhere. */
  navigation?: Navigation
}

interface SystemNodeStats {
  processed: number
  failed: number
  total: number
}

const routeStore = useRouteStore.getState

let storedRoutes: Promise<void> | undefined

function loadStoredRoutesOnce() {
  storedRoutes ??= routeStore().initializeStore()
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
  const nodes = routeStore().getSystemRouteNodeList(applyId) ?? []
  let processed = 0
  for (const node of nodes) {
    if (await routeStore().handleSystemRouteNode(node, applyId, open)) processed++
  }
  return { processed, failed: nodes.length - processed, total: nodes.length }
}

/** A summary for developers, with a toast in their language. The start does not show it. */
export function buildSpecialNodeConfirmation(applyId: string, specialNodeStats: SystemNodeStats) {
  try {
    const { processed, failed, total } = specialNodeStats
    RNBridge.showShortToast(`已成功处理 ${processed}/${total} 个节点`)
    const data = {
      applyId,
      processedNodes: processed,
      failedNodes: failed,
      totalNodes: total,
      completionRate: total ? ((processed / total) * 100).toFixed(1) : '0',
      timestamp: Date.now(),
      status: 'COMPLETED',
      specialNodeStats,
    }
    const message = `Successfully processed ${processed} special nodes locally`
    return { success: true, type: 'SPECIAL_NODE_CONFIRMATION', data, message }
  } catch (failure) {
    const error = failure instanceof Error ? failure.message : 'Special node confirmation processing failed'
    return { success: false, type: 'ERROR', error, message: `Failed to process special nodes: ${error}` }
  }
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
    const start = await requestRouteInit({ ...body, applyId: await applicationFor(body) })
    await noteStart(body, start)
    const { applyId = '' } = start
    if (start.success) routeStore().processRouteNodeListByApi(start, applyId)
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
