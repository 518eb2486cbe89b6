import type { ActionSheetChoice } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { UploadSourceSheet } from './UploadSourceSheet'

export interface SelectUploadTypeHandle {
  show(): void
}

interface SelectUploadTypeProps {
  ref?: Ref<SelectUploadTypeHandle>
  /** The item's `index` is the source that `uploadPhotoFrom` takes. */
  onChange?: (item: ActionSheetChoice) => void
}

/** Asks whether a photo is to come from the camera or from the album. */
export function SelectUploadType({ ref, onChange }: SelectUploadTypeProps) {
  const [visible, setVisible] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }))

  return (
    <UploadSourceSheet
      visible={visible}
      title="How would you like to upload a photo"
      onChange={onChange}
      onClose={() => setVisible(false)}
    />
  )
}

SelectUploadType.displayName = 'SelectUploadType'
