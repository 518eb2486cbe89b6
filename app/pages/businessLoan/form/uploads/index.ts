// By name: a page runs only what it draws.
export { BankListDialog, type BankListHandle, loadStatementBanks, type StatementBank } from './BankListDialog'
export { CACCertificateHelpDialog, CACStatusReportHelpDialog } from './CacHelpDialog'
export { type ImagePreviewHandle, ImagePreviewModal } from './ImagePreviewModal'
export { SamplePhotoTile } from './SamplePhotoTile'
export { SampleSheet } from './SampleSheet'
export { CAC_SAMPLES } from './samples'
export { UploadFile, type UploadFileProps } from './UploadFile'
export { ErrorIcon, ValidationErrorDialog, type ValidationErrorHandle } from './ValidationErrorDialog'
