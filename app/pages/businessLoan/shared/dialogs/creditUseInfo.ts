import { CommonActions, StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { BUSINESS_LOAN_ROUTES } from 'app/constants'
import { failureOf, markTold } from 'app/request'
import { isCreditAlreadyApprovedRespCode } from 'app/request/responseCodes'

/** The screen of an approved business loan and its use. */
const CREDIT_USE_INFO = BUSINESS_LOAN_ROUTES.BusinessLoanCreditUseInfo

interface Route {
  name?: string
  params?: object
  state?: { routes: Route[] }
}

/** Not every navigator offers all that a screen's does: the one of the container cannot replace, for example. */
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

/** Goes back to the credit-use screen when it lies in the stack; tells whether it shows now. */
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

/** Makes the stack anew, with the credit-use screen on top of `below`; tells whether it could. */
function resetToCreditUseInfo(navigation: Navigator, below: Route[] = []) {
  const kept = below.flatMap(({ name, params }) => (name ? { name, ...(params && { params }) } : []))
  const state = { index: kept.length, routes: [...kept, { name: CREDIT_USE_INFO }] }
  if (navigation.reset) navigation.reset(state)
  else if (navigation.dispatch) navigation.dispatch(CommonActions.reset(state))
  else return false
  return true
}

/** Back to the credit-use screen. Without one in the stack this screen is left; where it cannot be, the stack begins anew. */
export function navigateToBusinessLoanCreditUseInfo(navigation: Navigation | undefined) {
  if (!navigation || returnToCreditUseInfo(navigation)) return
  if (navigation.canGoBack() || routesOf(navigation).length <= 1) RNBridge.pop(navigation)
  else resetToCreditUseInfo(navigation)
}

/** Shows the credit-use screen in place of this one; tells whether it could. */
export function replaceCurrentWithCreditUseInfo(navigation: Navigator | undefined) {
  if (!navigation) return false
  if (returnToCreditUseInfo(navigation)) return true
  if (!navigation.replace) return resetToCreditUseInfo(navigation, routesOf(navigation).slice(0, -1))
  navigation.replace(CREDIT_USE_INFO)
  return true
}

/**
 * Answers the refusal that says that the credit is approved already. `guard` belongs to the page: it keeps several such
 * replies from redirecting more than once.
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
