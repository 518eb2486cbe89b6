import { StackActions } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { BUSINESS_LOAN_ROUTES } from 'app/constants'
import { failureOf } from 'app/request'
import { isCreditAlreadyApprovedRespCode } from 'app/request/responseCodes'

/** The screen of an approved business loan and its use. */
const CREDIT_USE_INFO = BUSINESS_LOAN_ROUTES.BusinessLoanCreditUseInfo

/** Goes back to the credit-use screen when it lies in the stack; tells whether it does. */
function returnToCreditUseInfo(navigation: Navigation) {
  const { routes } = navigation.getState()
  const index = routes.findIndex(({ name }) => name === CREDIT_USE_INFO)
  if (index < 0) return false
  const above = routes.length - 1 - index
  if (above > 0) navigation.dispatch(StackActions.pop(above))
  return true
}

/** Back to the credit-use screen; without one in the stack, this screen is left. */
export function navigateToBusinessLoanCreditUseInfo(navigation: Navigation | undefined) {
  if (navigation && !returnToCreditUseInfo(navigation)) RNBridge.pop(navigation)
}

/** Shows the credit-use screen in place of this one; tells whether it could. */
export function replaceCurrentWithCreditUseInfo(navigation: Navigation | undefined) {
  if (!navigation) return false
  if (!returnToCreditUseInfo(navigation)) navigation.replace(CREDIT_USE_INFO)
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
  if (guard?.current) return true
  if (guard) guard.current = true
  replaceCurrentWithCreditUseInfo(navigation)
  return true
}
