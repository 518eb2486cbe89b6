// How every application starts. By name: a page runs only what it takes.
export {
  ApplicationErrorType,
  ApplicationFlowStep,
  handleBusinessLoanStatus,
  useBusinessLoanApplicationCore,
} from './core'
export { LocationNotFoundModal, openLocationNotFound, useLocationFailTracking } from './locationDialog'
export { useAndroidLocationService } from './locationService'
export { DesignToastHost, hidePageToastLoading, registerPageToastController, showPageToastLoading } from './pageToast'
export { useBusinessLoanPreVerifyV2 } from './preVerify'
export {
  buildCreditLoanPurposeRouteParams,
  navigateToCreditLoanPurpose,
  navigateToIncreaseLoanPurpose,
} from './purposePage'
