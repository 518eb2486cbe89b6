import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { useVersion } from 'app/components/brand'
import { LOAN_PRODUCT } from 'app/constants'
import { usePause } from 'app/utils'
import { isIOS } from 'design-kit'
import { type RouteEvent, routeConfirm } from '../../api/applicationService'
import { HOST_PAGE_COMES } from '../useHandOver'
import { askHostForNext, type CreditStepParams, driverOf, sessionAbove } from './driver'
import { isHostBusinessRoute, navigatePre, navigatePreFromRN } from './host'
import { goOnWithIncrease } from './increase'

interface DeclineReasons {
  ngReturnResultDetailList?: { secondReasonCode?: string; secondReasonDesc?: string | null }[] | null
}

/** The texts for the given reasons, one per line; null when there are no reasons. */
export function getDeclineDesc(result?: DeclineReasons | null, codes?: string[] | null): string | null {
  const details = result?.ngReturnResultDetailList
  if (!details?.length || !codes?.length) return null
  return details
    .filter(
      ({ secondReasonCode = '', secondReasonDesc }) => codes.includes(secondReasonCode) && secondReasonDesc != null,
    )
    .map(({ secondReasonDesc }) => secondReasonDesc)
    .join('\n')
}

function titleOf({ scene, loanProduct }: CreditStepParams) {
  if (scene === 'LOAN_BORROW') return 'Improve Loan Information'
  if (scene !== 'LOAN_CREDIT') return ''
  return loanProduct === LOAN_PRODUCT.KOVALO_CARD ? 'Apply credit for card' : 'Apply Loan Amount'
}

/**
 * Lets the screen of a step confirm it and go on or back, whether this layer or the host drives the route. Does nothing
 * once the screen is no longer on top, so a second tap or a late confirmation does no harm. `isMovedByHost`: the host
 * opens the next step, even in a run of this layer.
 */
export function useCreditRoute(navigation: Navigation, { isMovedByHost = false } = {}) {
  const params = (useRoute().params ?? {}) as CreditStepParams
  const { applyId, routeId, routePath, customerTag, loanProduct, routeInfo } = params
  const versionCode = useVersion()
  const pause = usePause()

  const leave = (closeScreens: () => void) => {
    if (!navigation.isFocused()) return
    const { driver, stepId } = driverOf(params)
    if (driver === 'nobody') RNBridge.pop(navigation)
    else if (driver !== 'session') closeScreens()
    // The host can only close a whole container.
    else if (isMovedByHost && isIOS() && !navigation.canGoBack()) navigatePreFromRN(stepId)
    else sessionAbove(navigation).prev(stepId)
  }

  const closeTwoScreens = () => {
    if (navigation.getState().index >= 2) navigation.pop(2)
    else RNBridge.exit()
  }

  return {
    /** Whether the screen is a step of an application. */
    isUseCredit: applyId != null,
    pageTitle: titleOf(params),

    creditRouteExit: () =>
      leave(() => {
        if (isHostBusinessRoute(loanProduct, versionCode)) navigatePre(routeInfo)
        else RNBridge.pop(navigation)
      }),

    /** Also closes the screen below, unless the session knows where the step began. */
    creditRouteExitWithPop: () =>
      leave(() => {
        if (!isHostBusinessRoute(loanProduct, versionCode)) return closeTwoScreens()
        RNBridge.pop(navigation)
        navigatePre(routeInfo)
      }),

    /** `routeName` tells the host which screen is finished. Resolves once the next screen shows. */
    creditRouteNext: async (routeName?: string): Promise<void> => {
      if (!navigation.isFocused()) return
      const { driver, stepId } = driverOf(params)
      if (driver === 'increase') return goOnWithIncrease(navigation, params)
      if (driver === 'session' && !isMovedByHost) sessionAbove(navigation).next(stepId)
      else askHostForNext({ navigation, step: params, versionCode, routeName })
      await pause(HOST_PAGE_COMES)
    },

    /** Never rejects: the user continues even if this fails. */
    creditRouteConfirm: async (event: RouteEvent['event']): Promise<void> => {
      if (!applyId || !routeId) return
      const step = { applyId, customerTag, routePath, event, routeId }
      await routeConfirm(step, { hideErrorToast: true }).catch(() => {})
    },

    getDeclineDesc,
  }
}
