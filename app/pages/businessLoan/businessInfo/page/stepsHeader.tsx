import RNBridge from 'app/bridge'
import { getBridgeParams, getConfigByKey } from 'app/bridge/commands'
import { useLoad } from 'app/request'
import { Box, isIOS } from 'design-kit'
import { CommonRouteNodeSteps, type StepInfo } from '../../route'
import type { BusinessInfoParams } from '../params'

interface ProcessRecord {
  routeInfoList?: { routeName?: string; tips?: string }[]
  currentIndex?: number
}

/** The business loan's route. If the host has none, the route of any credit application. */
async function readProcess() {
  const [own, general] = isIOS()
    ? [getConfigByKey('businessLoanProcessInfo'), getConfigByKey('processInfo')]
    : [getBridgeParams('businessLoan', 'processInfo'), getBridgeParams('credit', 'processinfo')]
  const ask = RNBridge.nativeBridge<ProcessRecord | undefined>
  const { entry: record } = await ask(own).catch(() => ask(general))
  if (!record?.routeInfoList?.length) throw new Error('The host walks no route')
  return {
    // The host counts from 1. The step that is left out does not change the position.
    loanRoute: { ...record, currentIndex: (record.currentIndex ?? 1) - 1 },
    routeInfoList: record.routeInfoList.filter(step => step?.routeName !== 'SYSTEM_PERMISSION'),
  }
}

/**
 * The host's route at the time the page opened, only for display. Not the hook of the same name in `route`, which
 * starts one.
 */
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

/** The given values take precedence over the host's route. */
export function BusinessLoanSteps({ index, steps }: Place) {
  const { loanRoute, routeInfoList } = useBusinessLoanRoute()
  const length = Number(steps) || routeInfoList.length
  if (length === 0) return null
  const current = Number(index ?? loanRoute.currentIndex) || 0
  return <NodeSteps currentIndex={Math.max(0, Math.min(current, length - 1))} totalLength={length} />
}
