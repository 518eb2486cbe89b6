import { PrivateImage, UploadSourceSheet } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { type ActionSheetChoice, IconFont, Overlay, px } from 'design-kit'
import { Pressable } from 'react-native'
import { type DialogRef, useDialog } from '../useDialog'

interface TypeDialogProps {
  ref?: DialogRef
  needShowPdf?: boolean
  onChange: (item: ActionSheetChoice) => void
}

/** Asks where a file is to come from. */
export function FileUploadTypeDialog({ ref, needShowPdf = true, onChange }: TypeDialogProps) {
  const { visible, hide } = useDialog(ref)
  return (
    <UploadSourceSheet
      visible={visible}
      title="How would you like to upload a file"
      offersPdf={needShowPdf}
      onChange={onChange}
      onClose={hide}
    />
  )
}

/** A private photo over the whole screen. */
export function PreviewDialog({ ref }: { ref?: DialogRef<string> }) {
  const { visible, content: link, hide } = useDialog(ref)
  if (!visible) return null
  return (
    <Overlay statusBarTranslucent onBack={hide}>
      <Pressable role="button" aria-label="Close" style={styles.veil} onPress={hide}>
        <PrivateImage isPrivate privateUri={link} resizeMode="contain" style={styles.preview} />
        <IconFont name="close" size={px(28)} color="#FFFFFF" />
      </Pressable>
    </Overlay>
  )
}

const styles = AdaptStyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,.7)' },
  preview: { width: '100%', height: '85%' },
})
