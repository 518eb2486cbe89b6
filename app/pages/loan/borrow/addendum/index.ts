export { ReliableModal, reliableModalManager, StateReset, stateResetManager } from 'app/dialogs'
export { uploadGuarantorAgreementHtml, uploadToPrivateS3 } from './privateUpload'
