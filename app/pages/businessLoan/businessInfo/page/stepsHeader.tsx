import RNBridge from 'app/bridge'
import { getBridgeParams, getConfigByKey } from 'app/bridge/commands'
import { useLoad } from 'app/request'
import { fromJson } from 'app/utils'
import { Box, isIOS } from 'design-kit'
import { CommonRouteNodeSteps, type StepInfo } from '../../route'
import type { BusinessInfoParams } from '../params'

interface ProcessRecord {
  routeInfoList?: { routeName?: string; tips?: string }[]
  currentIndex?: number
}

/** The business loan's route; from a host that has none, that of any credit application. */
async function readProcess() {
  const [own, general] = isIOS()
    ? [getConfigByKey('businessLoanProcessInfo'), getConfigByKey('processInfo')]
    : [getBridgeParams('businessLoan', 'processInfo'), getBridgeParams('credit', 'processinfo')]
  const { entry } = await RNBridge.nativeBridge(own).catch(() => RNBridge.nativeBridge(general))
  const record = fromJson(entry) as ProcessRecord | undefined
  if (!record?.routeInfoList?.length) throw new Error('The host walks no route')
  return {
    // The host counts from 1, and the position is not shifted for the step that is left out.
    loanRoute: { ...record, currentIndex: (record.currentIndex ?? 1) - 1 },
    routeInfoList: record.routeInfoList.filter(step => step?.routeName !== 'SYSTEM_PERMISSION'),
  }
}

/** The host's route as it stood when the page opened. Only for display: the hook of this name in `route` starts one. */
export function useBusinessLoanRoute() {
  const { data, hasFailed } = useLoad(readProcess)
  return { loanRoute: { currentIndex: 0 }, routeInfoList: [], ...data, isError: hasFailed }
}

export const NodeSteps = ({ currentIndex, totalLength }: StepInfo) => (
  <Box marginTop="spacingX4" marginBottom="spacingX6">
    <CommonRouteNodeSteps curNodeIndex={currentIndex} totalNodeLength={totalLength} />
  </Box>
)

export type Place = Pick<BusinessInfoParams, 'index' | 'steps'>

/** What is given comes before the host's route. */
export function BusinessLoanSteps({ index, steps }: Place) {
  const { loanRoute, routeInfoList } = useBusinessLoanRoute()
  const length = Number(steps) || routeInfoList.length
  if (length === 0) return null
  const current = Number(index ?? loanRoute.currentIndex) || 0
  return <NodeSteps currentIndex={Math.max(0, Math.min(current, length - 1))} totalLength={length} />
}
