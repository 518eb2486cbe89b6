/*
 * Wraps the current route hook: the credit flag, title and decline text pass through, while
 * leaving, advancing and confirming are done here. Leaving and advancing first ask `driverOf` who
 * drives the step. A session above the screen moves by step id; otherwise the move goes to the
 * host, by platform and product.
 */
import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import { type RouteEvent, routeConfirm } from '../api/applicationService'
import { type CreditStepParams, driverOf, sessionAbove } from '../credit/route/driver'
import { navigateNext, navigateNextFromRN, navigatePre } from '../credit/route/host'
import { useCreditRoute as useCurrentRoute } from '../credit/route/useCreditRoute'

/**
 * The route hook in the version of the bank-card step. It does not check the app's version, on iOS it identifies the
 * step by its id, and it rejects when a confirmation fails.
 */
export function useCreditRoute(navigation: Navigation) {
  const params = (useRoute().params ?? {}) as CreditStepParams
  const { applyId, routeId, routePath, customerTag, loanProduct, routeInfo } = params
  const { isUseCredit, pageTitle, getDeclineDesc } = useCurrentRoute(navigation)
  const isBusinessOnIOS = isIOS() && loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN

  return {
    isUseCredit,
    pageTitle,
    getDeclineDesc,

    creditRouteExit: () => {
      // A screen that has lost focus ignores the call, so a late press cannot go back a second
      // time.
      if (!navigation.isFocused()) return
      const { driver, stepId } = driverOf(params)
      if (driver === 'session') sessionAbove(navigation).prev(stepId)
      else if (isBusinessOnIOS) navigatePre(routeInfo)
      else RNBridge.pop(navigation)
    },

    creditRouteNext: (screenName?: string) => {
      // The order of the cases matters: the session comes before the platform, and the iOS
      // business loan, which moves by `routeInfo`, before other iOS products.
      const { driver, stepId } = driverOf(params)
      if (driver === 'session') sessionAbove(navigation).next(stepId)
      else if (!isIOS()) RNBridge.jump2NextRouter(screenName)
      else if (isBusinessOnIOS) navigateNext(routeInfo)
      else navigateNextFromRN(stepId)
    },

    creditRouteConfirm: async (event: RouteEvent['event']) => {
      // Without both ids nothing is sent and the promise resolves.
      if (applyId && routeId) await routeConfirm({ applyId, customerTag, routePath, event, routeId })
    },
  }
}
