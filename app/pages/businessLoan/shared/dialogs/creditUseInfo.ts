import { CommonActions, StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { BUSINESS_LOAN_ROUTES } from 'app/constants'
import { failureOf, markTold } from 'app/request'
import { isCreditAlreadyApprovedRespCode } from 'app/request/responseCodes'

/** The screen of a merchant whose business loan is approved. */
const CREDIT_USE_INFO = BUSINESS_LOAN_ROUTES.BusinessLoanCreditUseInfo

interface Route {
  name?: string
  params?: object
  state?: { routes: Route[] }
}

/** Not every navigator has all methods of a screen's: the container's cannot `replace`, for example. */
interface Navigator extends Partial<Pick<Navigation, 'dispatch' | 'pop' | 'replace'>> {
  getState?(): { routes: Route[] } | undefined
  reset?(state: { index: number; routes: { name: string; params?: object }[] }): void
}

function routesOf(navigation: Navigator) {
  try {
    return navigation.getState?.()?.routes ?? []
  } catch {
    return []
  }
}

const holdsCreditUseInfo = ({ name, state }: Route): boolean =>
  name === CREDIT_USE_INFO || !!state?.routes.some(holdsCreditUseInfo)

/** Goes back to the credit-use screen if it is in the stack. Returns whether it shows now. */
function returnToCreditUseInfo(navigation: Navigator) {
  const routes = routesOf(navigation)
  const index = routes.findIndex(holdsCreditUseInfo)
  if (index < 0) return false
  const above = routes.length - 1 - index
  if (above === 0) return true
  if (navigation.dispatch) navigation.dispatch(StackActions.pop(above))
  else if (navigation.pop) navigation.pop(above)
  else return false
  return true
}

/** Resets the stack to `below` and the credit-use screen. Returns false if it cannot. */
function resetToCreditUseInfo(navigation: Navigator, below: Route[] = []) {
  const kept = below.flatMap(({ name, params }) => (name ? { name, ...(params && { params }) } : []))
  const state = { index: kept.length, routes: [...kept, { name: CREDIT_USE_INFO }] }
  if (navigation.reset) navigation.reset(state)
  else if (navigation.dispatch) navigation.dispatch(CommonActions.reset(state))
  else return false
  return true
}

/** Goes back to the credit-use screen. If it is not in the stack, leaves this screen, or else resets the stack. */
export function navigateToBusinessLoanCreditUseInfo(navigation: Navigation | undefined) {
  if (!navigation || returnToCreditUseInfo(navigation)) return
  if (navigation.canGoBack() || routesOf(navigation).length <= 1) RNBridge.pop(navigation)
  else resetToCreditUseInfo(navigation)
}

/** Replaces this screen with the credit-use screen. Returns false if it cannot. */
export function replaceCurrentWithCreditUseInfo(navigation: Navigator | undefined) {
  if (!navigation) return false
  if (returnToCreditUseInfo(navigation)) return true
  if (!navigation.replace) return resetToCreditUseInfo(navigation, routesOf(navigation).slice(0, -1))
  navigation.replace(CREDIT_USE_INFO)
  return true
}

/**
 * Handles the refusal of a merchant whose credit is already approved. `guard` belongs to the page, and prevents several
 * such replies from redirecting more than once.
 */
export function handleCreditAlreadyApprovedRedirect(
  error: unknown,
  navigation: Navigation | undefined,
  guard?: { current: boolean },
) {
  if (!isCreditAlreadyApprovedRespCode(failureOf(error).respCode)) return false
  markTold(error)
  if (guard?.current) return true
  if (guard) guard.current = true
  replaceCurrentWithCreditUseInfo(navigation)
  return true
}
