// The form's components, hooks and tables. Exported by name: importing one part does not run the others.

export { BusinessFormSection } from '../../businessInfo/basic/BusinessFormSection'
export { BusinessNameInput, useBusinessNameValidation } from '../../businessInfo/basic/BusinessNameInput'
export * from '../../businessInfo/constants'
export {
  BusinessInfoContent,
  BusinessInformationErrorCard,
  NavigatorBottomButton,
} from '../../businessInfo/page/content'
export { AnimatedFormContainer, useKeyboardHandler } from '../../businessInfo/page/keyboard'
export {
  BusinessInformationEditFirstPageClick,
  BusinessInformationEditSecondPageClick,
  BusinessInfoStep1PageShow,
  BusinessInfoStep2PageShow,
  useBusinessInfoTracking,
} from '../../businessInfo/page/tracking'
export { useBusinessInfoNavigation } from '../../businessInfo/page/useBusinessInfoNavigation'
export { ModalManager, useModalManager } from '../../businessInfo/photo/ModalManager'
export { SAMPLE_SIZE, SAMPLE_URLS } from '../../businessInfo/photo/PhotoUploadSection'
export { BusinessInfoProvider } from '../../businessInfo/store'
export { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
export { SectionHeader } from '../../form/fields/SectionHeader'
export {
  clearPhotoData,
  hideValidationLoading,
  setUpdateBusinessInfoFn,
  setValidationErrorDialogRef,
  showValidationErrorDialog,
  showValidationLoading,
  validateBusinessPremisePhoto,
  validateCacCertificatePhoto,
  validateOcr,
} from '../form/uploads/photoChecks'
export { useQueryRemainUserInfoForBusinessLoan } from '../shared/remainInfoService'
export { useLegacyBusinessInfoAdapter, useRouteNodeBusinessInfoAdapter } from './adapters'
export { BusinessDescriptionForm } from './BusinessDescriptionForm'
export * from './constants'
export { SmartStepsSelector, useBusinessInfoPageState } from './page'
export { CACCertificateUpload } from './proofs/CACCertificateUpload'
export { PDFUpload } from './proofs/PDFUpload'
export { StepContentRenderer } from './steps'
export { useBusinessInfo } from './store'
export { PhotoUploadSection } from './uploads'
