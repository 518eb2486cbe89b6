import { useRoute } from '@react-navigation/native'
import RNBridge from 'app/bridge'
import { getBridgeParams, getConfigByKey } from 'app/bridge/commands'
import { useLoad } from 'app/request'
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

/** Without `currentIndex`, no step is finished or current. */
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

/** The steps of an application that this layer controls. */
export const CreditSteps = () => <StepsBar {...useSessionSteps()} />

async function readProcess() {
  const command = isIOS() ? getConfigByKey('processInfo') : getBridgeParams('credit', 'processinfo')
  return (await RNBridge.nativeBridge<ProcessRecord | undefined>(command)).entry
}

/** The host's route at the time when the page opened. */
export function useLoanRoute() {
  const { data } = useLoad(readProcess)
  if (!Array.isArray(data?.routeInfoList)) return { loanRoute: { currentIndex: 0 }, routeInfoList: [] }
  // The host counts from 1. The removed step does not change the position.
  const currentIndex = typeof data.currentIndex === 'number' ? data.currentIndex - 1 : undefined
  return {
    loanRoute: { ...data, currentIndex },
    routeInfoList: data.routeInfoList.filter(step => step && step.routeName !== 'SYSTEM_PERMISSION'),
  }
}

/** The steps of an application that the host controls. */
export function ExtensionCreditSteps() {
  const { loanRoute, routeInfoList } = useLoanRoute()
  return <StepsBar routeInfoList={routeInfoList} currentIndex={loanRoute.currentIndex} />
}

/** The progress of an application, of this layer or of the host. A premium increase has no such steps. */
export function CreditStepsGate() {
  const { isHighValueIncrease } = (useRoute().params ?? {}) as CreditStepParams
  if (isHighValueIncrease) return null
  const isInSession = CreditRouteSession.getInstance().getStepsSnapshot().routeInfoList.length > 0
  return isInSession ? <CreditSteps /> : <ExtensionCreditSteps />
}
