/*
 * Lets an upload report the address of its file to the page. WithBusinessInfo has to be the outer
 * wrapper, because HearsEdits reads the store that it provides.
 */
import {
  type PhotoUploadSectionProps as PhotoProps,
  PhotoUploadSection as PhotoSection,
} from '../../businessInfo/photo/PhotoUploadSection'
import { UploadFile as Upload, type UploadFileProps as UploadProps } from '../../businessInfo/photo/UploadFile'
import type { BusinessInfo } from '../../businessInfo/record'
import { HearsEdits, WithBusinessInfo } from './store'

/** The form's uploads for any page: outside a store they get their own, and each new file calls a listener. */
export const UploadFile = ({ onUploaded, ...props }: UploadProps & { onUploaded?: (address: string) => void }) => (
  <WithBusinessInfo>
    <HearsEdits onDataChange={(changes: BusinessInfo) => onUploaded?.(changes[props.keyName] ?? '')}>
      <Upload {...props} />
    </HearsEdits>
  </WithBusinessInfo>
)

/**
 * The listener looks up the section's own key, with the same fallback if no `keyName` is given. A
 * cleared photo, or an edit without that key, reports ''.
 */
export const PhotoUploadSection = ({
  onPhotoUpload,
  ...props
}: PhotoProps & { onPhotoUpload?: (address: string) => void }) => (
  <WithBusinessInfo>
    <HearsEdits onDataChange={changes => onPhotoUpload?.(changes[props.keyName ?? 'businessAddressPhoto'] ?? '')}>
      <PhotoSection {...props} />
    </HearsEdits>
  </WithBusinessInfo>
)
