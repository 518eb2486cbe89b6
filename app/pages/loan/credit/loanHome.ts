import RNBridge, { type BridgeReply, type Navigation, QB_BRIDGE_RESP_CODE } from 'app/bridge'
import { rnPrefix } from 'app/bridge/links'
import { isIOS } from 'design-kit'
import { frontId, noteClosed, whenInFront } from 'design-kit/overlay/portal'
import { getLoanHomeRnScreenAsync, isLoanBankAuthEnabledAsync } from '../bank/flags'
import { LOAN_TAB_HOME_SCREEN } from '../shared/constants'
import { openLoanTab, showFinanceTab } from '../shared/loanTab'
import { CreditRouteSession } from './route/CreditRouteSession'
import { creditRun } from './route/creditRun'
import { resolveStackNavigation, truncateStackToIndex } from './route/stack'

/** The loan homes of this layer, by route name. */
export const LOAN_HOME_SCREENS = [LOAN_TAB_HOME_SCREEN, 'LoanHome']

/**
 * Goes back to the lowest loan home below the top screen, and keeps its parameters. Returns false if there is none.
 * `resolveStack`: also look beyond a navigator inside the screen.
 */
export function popToLoanHomeIfInStack(
  navigation: Pick<Navigation, 'getState' | 'dispatch'> | undefined = CreditRouteSession.getInstance().getNavigation(),
  resolveStack = true,
): boolean {
  if (!navigation) return false
  try {
    const stack = resolveStack ? resolveStackNavigation(navigation) : navigation
    const home = stack.getState().routes.findIndex(({ name }) => LOAN_HOME_SCREENS.includes(name))
    return truncateStackToIndex(stack, home)
  } catch {
    return false
  }
}

/** Ends a credit application that is still running. */
export function cleanupCreditManagerIfNeeded(navigation?: Navigation) {
  const session = CreditRouteSession.getInstance()
  if (!session.getNavigation() && !navigation) return
  if (!creditRun().isCreditFromRN() && !session.hasActiveRoute()) return
  session.clear()
  creditRun().clearData()
}

/** Goes back to the loan home, wherever it is: on this stack, in another container, or in the host. */
export async function backToLoanHome(navigation?: Navigation, resolveStack = true): Promise<void> {
  cleanupCreditManagerIfNeeded(navigation)
  if (!popToLoanHomeIfInStack(navigation, resolveStack)) await openLoanHome()
}

/** Opens the loan home outside this stack: in another container, or in the host. */
export async function openLoanHome() {
  if (isIOS()) return openLoanTab()
  const isGateOpen = await isLoanBankAuthEnabledAsync().catch(() => false)
  if (isGateOpen) await backToLoanHomeContainer()
  else showFinanceTab()
}

interface HomeContainerOptions {
  /** Route parameters for the loan home. */
  params?: object
  /** What to do if the host does not answer: close this container, or open the host's finance tab. */
  unavailable?: 'finishSelf' | 'deepLink'
}

/** Brings the container with a loan home to the front, or opens a loan home if there is none. */
export async function backToLoanHomeContainer({ params, unavailable = 'finishSelf' }: HomeContainerOptions = {}) {
  const extras = params && { extras: JSON.stringify(params) }
  const container = frontId()
  try {
    await RNBridge.nativeBridge({
      group: 'credit',
      id: 'backToRnModule',
      args: { moduleNames: LOAN_HOME_SCREENS, ...extras },
    })
    noteClosed(container)
  } catch (reply) {
    if ((reply as Partial<BridgeReply> | undefined)?.code === QB_BRIDGE_RESP_CODE.FAILED) {
      const screen = await getLoanHomeRnScreenAsync().catch(() => undefined)
      // Close this container: otherwise it would stay below the new loan home, and going back would show it.
      if (screen) RNBridge.navigateToPage(`${rnPrefix()}${screen}`, { ...params, closeSelf: true })
      else showFinanceTab(params)
      // The host may have opened the page without an answer: another container may be in front by now.
    } else if (unavailable === 'deepLink') whenInFront(container, () => showFinanceTab(params))
    else whenInFront(container, RNBridge.exit)
  }
}
