// Exported by name, so that a page with one kind of dialog does not run them all.
export {
  CREDIT_REASSESSMENT_NOT_ELIGIBLE_DEFAULT_MESSAGE,
  handleApplicationFailedApiError,
  hasApplicationFailedModalShown,
  markApplicationFailedModalShown,
  popApplicationFailedNavigation,
  shouldHandleApplicationFailedModal,
  showApplicationFailedModal,
} from './applicationFailed'
export {
  CustomConfirmModal,
  CustomConfirmModalWithRef,
} from './CustomConfirmModal'
export {
  handleCreditAlreadyApprovedRedirect,
  navigateToBusinessLoanCreditUseInfo,
  replaceCurrentWithCreditUseInfo,
} from './creditUseInfo'
export {
  customConfirmModalManager,
  isCustomConfirmModalReady,
  showCustomConfirm,
  waitForCustomConfirmModalReady,
} from './customConfirm'
export { FadingOverlay } from './FadingOverlay'
export {
  FeatureOfflineModal,
  FeatureOfflineModalWithRef,
  featureOfflineModalManager,
  showFeatureOfflineModal,
} from './FeatureOfflineModal'
export { GlobalModalContainer, reregisterGlobalModalRefs } from './GlobalModalContainer'
