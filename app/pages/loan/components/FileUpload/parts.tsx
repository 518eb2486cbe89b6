/*
 * Draws the pieces of a file field: the tile that starts an upload, the sheet that asks for a
 * source and the photo preview. The tile depends on its props and the theme alone, so the parent
 * owns the uploading state. The two dialogs take their visibility from `useDialog`, so a parent
 * opens them through the ref it passes, and they hand `hide` to their own closing controls.
 */
import { AnimatedIconLoading, PrivateImage, UploadSourceSheet } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { type ActionSheetChoice, IconFont, Overlay, px, Text, useTheme } from 'design-kit'
import { Pressable, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { type DialogRef, useDialog } from '../useDialog'

/** The background of marks on a file's tile. */
export const DIM = 'rgba(0,0,0,.5)'

/** The empty tile, which adds a file, and shows a loader while it uploads. */
export function AddTile({
  label,
  isUploading,
  isLocked,
  style,
  onPress,
}: {
  label: string
  /**
   * Swaps the plus icon for the loader, dims the tile and blocks presses, so that a second press
   * cannot start another upload here.
   */
  isUploading: boolean
  /**
   * Blocks presses too, but leaves the look alone: the plus icon stays and no loader appears.
   */
  isLocked?: boolean
  style: StyleProp<ViewStyle>
  onPress: () => void
}) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      aria-busy={isUploading}
      disabled={isUploading || isLocked}
      style={[style, isUploading && { backgroundColor: DIM }]}
      onPress={onPress}
    >
      {isUploading ? (
        <>
          <AnimatedIconLoading size={px(20)} color="#FFFFFF" />
          <Text variant="fontT2" color="iconWhite" marginTop="spacingX2">
            Loading...
          </Text>
        </>
      ) : (
        <IconFont name="add" size={px(28)} color={colors.colorTextNormal} />
      )}
    </TouchableOpacity>
  )
}

interface TypeDialogProps {
  ref?: DialogRef
  /**
   * Left out, it counts as true; only an explicit false withdraws the PDF choice.
   */
  needShowPdf?: boolean
  onChange: (item: ActionSheetChoice) => void
}

/** Asks for the source of a file. */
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
  // `Overlay` gets no `visible` property, so it has to be left out of the tree while closed.
  if (!visible) return null
  return (
    <Overlay statusBarTranslucent onBack={hide}>
      <Pressable accessibilityRole="button" aria-label="Close" style={styles.veil} onPress={hide}>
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
