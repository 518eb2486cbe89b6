import { useBusinessLoanNodeTracking, useOptimizedRouteNode } from '../../route'
import { DEFAULT_SCENARIO, TRACKING_SOURCE } from '../constants'

/** Reports a click on this node's page to analytics. `step` is for nodes with several steps. */
export function useNodeClicks(defaultNodeId: string) {
  const { nodeId, scenario } = useOptimizedRouteNode().routeParams
  const { trackNodeClick } = useBusinessLoanNodeTracking()
  const context = { scenario: scenario || DEFAULT_SCENARIO, source: TRACKING_SOURCE }
  return (element: string, order = '1', step?: string) =>
    trackNodeClick(nodeId || defaultNodeId, order, element, context, step)
}
