import { UploadFile as Uploader, type UploadFileProps as UploaderProps } from '../../form/uploads'
import type { UploadKey } from '../constants'
import { type BusinessInfoVariant, useBusinessInfoField, useNoteUpload, WithBusinessInfo } from '../store'

interface UploadFileProps extends Pick<UploaderProps, 'callBack' | 'size' | 'children'> {
  /** The field of the record that holds the file's address. */
  keyName: UploadKey
  fileType: 'image' | 'pdf'
  /** Of the store that it works on. */
  variant?: BusinessInfoVariant
  onUploaded?: (address: string) => void
}

function StoredUpload({ keyName, onUploaded, ...uploader }: Omit<UploadFileProps, 'variant'>) {
  const value = useBusinessInfoField(keyName)
  const updateInfo = useBusinessInfoField('updateInfo')
  const noteUpload = useNoteUpload()

  // The old file stays until a new one has come.
  function change(address: string) {
    if (!address) return
    updateInfo(keyName, address)
    onUploaded?.(address)
  }

  return <Uploader {...uploader} value={value} onChange={change} onUploadingChange={noteUpload} />
}

/** Uploads into the business-information record; outside a page's store, into one of its own. */
export const UploadFile = ({ variant, ...props }: UploadFileProps) => (
  <WithBusinessInfo variant={variant}>
    <StoredUpload {...props} />
  </WithBusinessInfo>
)
