import { useBusinessLoanNodeTracking, useOptimizedRouteNode } from '../../route'
import { DEFAULT_SCENARIO, TRACKING_SOURCE } from '../constants'

/** Records a click on this node's page. `step` is for nodes of several steps. */
export function useNodeClicks(defaultNodeId: string) {
  const { nodeId, scenario } = useOptimizedRouteNode().routeParams
  const { trackNodeClick } = useBusinessLoanNodeTracking()
  const context = { scenario: scenario || DEFAULT_SCENARIO, source: TRACKING_SOURCE }
  return (element: string, order = '1', step?: string) =>
    trackNodeClick(nodeId || defaultNodeId, order, element, context, step)
}
