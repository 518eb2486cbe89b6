export { PrivateImage, usePrivateLinks } from './PrivateImage'
export { SelectUploadType, type SelectUploadTypeHandle } from './SelectUploadType'
export { PDF_SOURCE, UploadSourceSheet } from './UploadSourceSheet'
