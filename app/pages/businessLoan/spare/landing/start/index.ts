/** A start with replaceable parts. Screens use `useLandingStart` and `locate` instead. */

export { navigateToIncreaseLoanPurpose } from '../../../landing/limit/useLimitActions'
export { LocationNotFoundModal } from '../../../landing/start/locationDialog'
export { useAndroidLocationService } from '../../../landing/start/locationService'
export {
  DesignToastHost,
  hidePageToastLoading,
  registerPageToastController,
  showPageToastLoading,
} from '../../../landing/start/pageToast'
export {
  ApplicationErrorType,
  ApplicationFlowStep,
  handleBusinessLoanStatus,
  useBusinessLoanApplicationCore,
} from './core'
export { openLocationNotFound, useLocationFailTracking } from './locationDialog'
export { useBusinessLoanPreVerifyV2 } from './preVerify'
export { buildCreditLoanPurposeRouteParams, navigateToCreditLoanPurpose } from './purposePage'
