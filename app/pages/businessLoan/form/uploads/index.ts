// Exported by name, so that a page only runs the files that it uses.
export { BankListDialog, type BankListHandle, loadStatementBanks, type StatementBank } from './BankListDialog'
export { CACCertificateHelpDialog, CACStatusReportHelpDialog } from './CacHelpDialog'
export { type ImagePreviewHandle, ImagePreviewModal } from './ImagePreviewModal'
export { SamplePhotoTile } from './SamplePhotoTile'
export { SampleSheet } from './SampleSheet'
export { CAC_SAMPLES } from './samples'
export { UploadFile, type UploadFileProps } from './UploadFile'
export { ErrorIcon, ValidationErrorDialog, type ValidationErrorHandle } from './ValidationErrorDialog'
