import { UploadFile as Uploader, type UploadFileProps as UploaderProps } from '../../form/uploads'
import type { UploadKey } from '../constants'
import { useBusinessInfoStore } from '../store'

export interface UploadFileProps extends Pick<UploaderProps, 'callBack' | 'size' | 'children'> {
  /** The field of the record that contains the file's URL. */
  keyName: UploadKey
  fileType: 'image' | 'pdf'
}

/** Uploads into the business-information record. The old file is kept until the new one is uploaded. */
export function UploadFile({ keyName, ...uploader }: UploadFileProps) {
  const { info, setIsUploading } = useBusinessInfoStore()
  return (
    <Uploader
      {...uploader}
      value={info[keyName]}
      onChange={address => address && info.updateInfo(keyName, address)}
      onUploadingChange={setIsUploading}
    />
  )
}
