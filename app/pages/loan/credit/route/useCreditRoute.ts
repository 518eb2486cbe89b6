import { useRoute } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { type RouteEvent, routeConfirm } from '../../applicationService'
import { useVersion } from '../../brand'
import { CreditRouteSession } from './CreditRouteSession'
import { creditRun } from './creditRun'
import { isHostBusinessRoute, navigatePre, smartNavigateNext } from './host'

/** What a step's screen is opened with: by the session, by the host, or outside any route with none of it. */
export interface CreditStepParams {
  applyId?: string
  routeId?: number | string
  routePath?: string
  customerTag?: string
  loanProduct?: string
  /** The host's record of the step, on iOS; perhaps as JSON text. */
  routeInfo?: unknown
  /** Only the session gives it. */
  curRouteId?: string
  scene?: string
}

interface DeclineReasons {
  ngReturnResultDetailList?: { secondReasonCode?: string; secondReasonDesc?: string | null }[] | null
}

/** The texts that belong to the given reasons, each on its line; nothing when there are no reasons to look for. */
export function getDeclineDesc(result?: DeclineReasons | null, codes?: string[] | null): string | undefined {
  const details = result?.ngReturnResultDetailList
  if (!details?.length || !codes?.length) return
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
 * For the screen of a step: how it confirms its step and moves on or back, whoever drives the route. A screen that has
 * left the top moves nothing, so a second tap does no harm, nor does a confirmation that ends after the user went back.
 */
export function useCreditRoute(navigation: Navigation) {
  const params = (useRoute().params ?? {}) as CreditStepParams
  const { applyId, routeId, routePath, customerTag, loanProduct, routeInfo, curRouteId } = params
  const versionCode = useVersion()
  // Behind a step that leaves the move to the host, the host opens the session's next step, without `curRouteId`.
  const stepId = curRouteId ?? routeId?.toString()

  /** The session, bound to this screen, when it drives the route. */
  const ownSession = () => {
    const session = CreditRouteSession.getInstance()
    // A run that was left behind at its first sheet must not catch the steps that the host opens.
    const isUnderWay = session.hasActiveRoute()
      ? session.isRouteOf(applyId)
      : curRouteId && creditRun().isCreditFromRN()
    if (!stepId || !isUnderWay) return
    session.bindNavigation(navigation)
    return session
  }

  const leave = (closeScreens: () => void) => {
    if (!navigation.isFocused()) return
    const session = ownSession()
    if (session) session.prev(stepId)
    else closeScreens()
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

    /** Takes the screen beneath along, unless the session knows where the step began. */
    creditRouteExitWithPop: () =>
      leave(() => {
        if (!isHostBusinessRoute(loanProduct, versionCode)) return closeTwoScreens()
        RNBridge.pop(navigation)
        navigatePre(routeInfo)
      }),

    /** The host wants to know which screen is done, by its route name. */
    creditRouteNext: (routeName?: string) => {
      if (!navigation.isFocused()) return
      const session = ownSession()
      if (session) session.next(stepId)
      else smartNavigateNext({ loanProduct, versionCode, routeInfo, defaultNextPath: routeName })
    },

    /** Never fails: the user goes on whether it worked or not. */
    creditRouteConfirm: async (event: RouteEvent['event']): Promise<void> => {
      if (!applyId || !routeId) return
      const step = { applyId, customerTag, routePath, event, routeId }
      await routeConfirm(step, { hideErrorToast: true }).catch(() => {})
    },

    getDeclineDesc,
  }
}
