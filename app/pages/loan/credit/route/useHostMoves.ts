import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS } from 'design-kit'
import { useVersion } from '../../brand'
import { CreditRouteSession } from './CreditRouteSession'
import { creditRun } from './creditRun'
import { isHostBusinessRoute, navigateNext, navigateNextFromRN, navigatePre, navigatePreFromRN } from './host'
import { type CreditStepParams, useCreditRoute } from './useCreditRoute'

/** Before the host is asked for the next step: should there be none, the result of the layer's run opens above this screen. */
export function bindToOwnRun(navigation: Navigation) {
  if (creditRun().isCreditFromRN()) CreditRouteSession.getInstance().bindNavigation(navigation)
}

/** For a step that leaves its moves to the host, also in a run of this layer. The host knows the step as `routeName`. */
export function useHostMoves(navigation: Navigation, routeName?: string) {
  const { loanProduct, routeInfo, curRouteId } = (useRoute().params ?? {}) as CreditStepParams
  const { creditRouteExit } = useCreditRoute(navigation)
  const versionCode = useVersion()

  function moveOn() {
    bindToOwnRun(navigation)
    if (creditRun().isCreditFromRN() && isIOS()) navigateNextFromRN(curRouteId)
    else if (isHostBusinessRoute(loanProduct, versionCode)) navigateNext(routeInfo)
    else RNBridge.jump2NextRouter(routeName)
  }

  function goBack() {
    if (!isIOS()) creditRouteExit()
    else if (creditRun().isCreditFromRN()) {
      // The host can close only a whole container.
      if (navigation.canGoBack()) creditRouteExit()
      else navigatePreFromRN(curRouteId)
    } else if (isHostBusinessRoute(loanProduct, versionCode)) navigatePre(routeInfo)
    else RNBridge.pop(navigation)
  }

  return { moveOn, goBack }
}
