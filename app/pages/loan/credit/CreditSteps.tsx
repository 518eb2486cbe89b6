import { useRoute } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { getBridgeParams, getConfigByKey } from 'app/bridge/commands'
import { useLoad } from 'app/request'
import { fromJson } from 'app/utils'
import { Box, isIOS } from 'design-kit'
import { useSyncExternalStore } from 'react'
import type { RouteInfo } from '../api/applicationService'
import { CreditStepNode, CreditStepsGift, creditStepsStyles } from './CreditStepNode'
import { CreditRouteSession } from './route/CreditRouteSession'
import type { CreditStepParams } from './route/driver'

interface ProcessRecord {
  routeInfoList?: RouteInfo[]
  currentIndex?: number
}

/** Without a position no step is done, and none current. */
function StepsBar({ routeInfoList: steps = [], currentIndex = -1 }: ProcessRecord) {
  if (steps.length === 0) return null
  return (
    <Box
      accessible
      accessibilityLabel={`Step ${Math.min(currentIndex + 1, steps.length)} of ${steps.length}`}
      marginTop="spacingX4"
      style={creditStepsStyles.container}
    >
      {steps
        .map(({ routeId }, at) => ({ key: `${routeId}-${at}`, at }))
        .map(({ key, at }) => (
          <CreditStepNode
            key={key}
            isFirst={at === 0}
            isCompleted={at < currentIndex}
            isCurrent={at === currentIndex}
          />
        ))}
      <CreditStepsGift />
    </Box>
  )
}

function useSessionSteps() {
  const session = CreditRouteSession.getInstance()
  return useSyncExternalStore(session.subscribeSteps, session.getStepsSnapshot)
}

/** The steps of an application that this layer walks. */
export const CreditSteps = () => <StepsBar {...useSessionSteps()} />

async function readProcess() {
  const command = isIOS() ? getConfigByKey('processInfo') : getBridgeParams('credit', 'processinfo')
  return fromJson((await RNBridge.nativeBridge(command)).entry) as ProcessRecord | undefined
}

/** The host's route as it stood when the page opened. */
export function useLoanRoute() {
  const { data } = useLoad(readProcess)
  if (!Array.isArray(data?.routeInfoList)) return { loanRoute: { currentIndex: 0 }, routeInfoList: [] }
  // The host counts from 1, and the position is not shifted for the step that is left out.
  const currentIndex = typeof data.currentIndex === 'number' ? data.currentIndex - 1 : undefined
  return {
    loanRoute: { ...data, currentIndex },
    routeInfoList: data.routeInfoList.filter(step => step && step.routeName !== 'SYSTEM_PERMISSION'),
  }
}

/** The steps of an application that the host walks. */
export function ExtensionCreditSteps() {
  const { loanRoute, routeInfoList } = useLoanRoute()
  return <StepsBar routeInfoList={routeInfoList} currentIndex={loanRoute.currentIndex} />
}

/** How far an application has come, whoever walks it. A premium increase has no such steps. */
export function CreditStepsGate() {
  const { isHighValueIncrease } = (useRoute().params ?? {}) as CreditStepParams
  if (isHighValueIncrease) return null
  const isInSession = CreditRouteSession.getInstance().getStepsSnapshot().routeInfoList.length > 0
  return isInSession ? <CreditSteps /> : <ExtensionCreditSteps />
}
