// The form's components, hooks and tables in one place. By name: a page runs only what it takes.
export { InfoGradientBanner } from '../form/fields/InfoGradientBanner'
export { SectionHeader } from '../form/fields/SectionHeader'
export { useQueryRemainUserInfoForBusinessLoan } from '../shared/remainInfoService'
export { BusinessFormSection } from './basic/BusinessFormSection'
export { BusinessNameInput, useBusinessNameValidation } from './basic/BusinessNameInput'
export * from './constants'
export { BusinessDescriptionForm } from './description/forms'
export {
  BusinessInfoContent,
  BusinessInformationErrorCard,
  NavigatorBottomButton,
  StepContentRenderer,
} from './page/content'
export { useBusinessInfoNavigation, useBusinessInfoPageState } from './page/hooks'
export { AnimatedFormContainer, useKeyboardHandler } from './page/keyboard'
export { SmartStepsSelector } from './page/stepsHeader'
export {
  BusinessInformationEditFirstPageClick,
  BusinessInformationEditSecondPageClick,
  BusinessInfoStep1PageShow,
  BusinessInfoStep2PageShow,
  useBusinessInfoTracking,
} from './page/tracking'
export { ModalManager, useModalManager } from './photo/ModalManager'
export { PhotoUploadSection, SAMPLE_SIZE, SAMPLE_URLS } from './photo/PhotoUploadSection'
export { CACCertificateUpload } from './proofs/CACCertificateUpload'
export { PDFUpload } from './proofs/PDFUpload'
export { BusinessInfoProvider, useBusinessInfo } from './store'
