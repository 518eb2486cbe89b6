export { PrivateImage, usePrivateLinks } from './PrivateImage'
export { SelectUploadType, type SelectUploadTypeHandle } from './SelectUploadType'
