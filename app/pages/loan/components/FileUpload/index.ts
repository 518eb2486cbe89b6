export {
  type FilesOwner,
  FileUpload,
  type FileUploadHandle,
  type FileUploadOptions,
  type UploadReport,
} from './FileUpload'
export { isPdfUrl } from './links'
export { AddTile } from './parts'
export { type UploadingChange, useUploading } from './useUploading'
