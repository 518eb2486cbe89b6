/** The parts of business-loan pages, in one export. */

export { Card } from '../businessInfo/components/Card'
export { PickerPopup, SelectInput } from '../form/pickers'
export {
  BUSINESS_LOAN_STATUS_BAR_PRESETS,
  BusinessLoanDebugPageContainer,
  BusinessLoanFormPageContainer,
  BusinessLoanFormPageContainerWithStatusBar,
  BusinessLoanPageContainer,
  BusinessLoanPageType,
  BusinessLoanPrePageContainer,
  BusinessLoanResultPageContainer,
  BusinessLoanStatusBarManager,
} from '../route'
export {
  ANTI_FRAUD_FLOATING_ENTRY_DEFAULT_TOP,
  AntiFraudFloatingEntry,
  AntiFraudTipsModal,
  shouldShowAntiFraudFloatingEntry,
} from '../shared/components'
export {
  FeatureOfflineModal,
  FeatureOfflineModalWithRef,
  featureOfflineModalManager,
  showFeatureOfflineModal,
} from '../shared/dialogs'
export { ContentType } from './businessInfo/components/EnhancedDescriptionModal'
export { HelpTextLink } from './businessInfo/components/HelpTextLink'
export { Picker } from './form/pickers/Picker'
