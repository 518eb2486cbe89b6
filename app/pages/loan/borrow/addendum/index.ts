export { uploadGuarantorAgreementHtml, uploadToPrivateS3 } from './privateUpload'
