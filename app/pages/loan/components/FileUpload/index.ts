export { FileUpload, type FileUploadHandle, type FileUploadProps, type UploadReport } from './FileUpload'
export { isPdfUrl } from './links'
