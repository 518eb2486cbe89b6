// The parts that pages are built with. Exported by name, so that a page only runs the files that it uses.
export {
  getChannelEnumFromStore,
  getChannelEnumWithPriority,
  getScenario,
  getTrackingScenarioFromStore,
  setChannelEnumToStore,
  setScenario,
} from './channel'
export { keepEntries, useKeptEntries } from './data/drafts'
export type { PageData, StepInfo } from './data/fields'
export { showGuarantorNodeConfirmErrorModal } from './dialogs'
export type { ValidationStatus } from './frame/autoConfig'
export {
  BusinessLoanDebugPageContainer,
  BusinessLoanFormPageContainer,
  BusinessLoanFormPageContainerWithStatusBar,
  BusinessLoanPageContainer,
  type BusinessLoanPageProps,
  BusinessLoanPrePageContainer,
  BusinessLoanResultPageContainer,
} from './frame/BusinessLoanPageContainer'
export { CommonRouteNodeSteps } from './frame/CommonRouteNodeSteps'
export { BUSINESS_LOAN_STATUS_BAR_PRESETS, BusinessLoanPageType, BusinessLoanStatusBarManager } from './frame/statusBar'
export { type LocationError, LocationErrorType, locationFailureText, useGetLocation } from './location'
export type { BusinessLoanRouteNode } from './model'
export { navigateToBusinessLoanResult } from './navigation'
export {
  type NodeRouteParams,
  OptimizedEnhancedRouteNodeProvider,
  type RouteNode,
  type RouteNodeConfig,
  useOptimizedRouteNode,
  useOptimizedRouteNodeSafe,
} from './provider'
export { useBusinessLoanRoute } from './start'
export { BusinessLoanCreditApplicationModalHost } from './stepsSheet/BusinessLoanCreditApplicationModalHost'
export {
  dispatchBusinessLoanCreditApplicationModal,
  registerCreditAppCountdownCallback,
  unregisterCreditAppCountdownCallback,
} from './stepsSheet/channel'
export { ModalCreditApplication } from './stepsSheet/sheets'
export { useBusinessLoanPreparationTracking } from './stepsSheet/tracking'
export { NodeElementName, useBusinessLoanNodeTracking } from './tracking'
export { VersionGate } from './VersionGate'
