export { PrivateImage, type PrivateImageProps, usePrivateLinks } from './PrivateImage'
export { SelectUploadType, type SelectUploadTypeHandle } from './SelectUploadType'
