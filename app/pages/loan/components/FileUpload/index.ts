export { FileUpload, type FileUploadHandle, type FileUploadProps, type UploadReport } from './FileUpload'
export { isPdfUrl, splitUrlsByType } from './links'
export { FileUploadTypeDialog, PreviewDialog, SampleImage } from './parts'
