/*
 * Shows a picture over the whole screen when the parent calls `show` through the ref. `useDialog`
 * keeps the visibility and the address, and its `hide` serves both the tap and the back action.
 */
import { IconFont, Overlay, px } from 'design-kit'
import { Image, type ImageProps, Pressable, StyleSheet } from 'react-native'
import { type DialogControls, type DialogRef, useDialog } from '../../../loan/components/useDialog'

export type ImagePreviewHandle = DialogControls<string>

/** One full-screen picture: `show(address)`. Any tap closes it. */
export function ImagePreviewModal({
  ref,
  resizeMode = 'contain',
}: {
  ref: DialogRef<string>
  resizeMode?: ImageProps['resizeMode']
}) {
  const { visible, content: uri, hide } = useDialog(ref)
  // Nothing is mounted while closed, so no picture is requested before `show`.
  if (!visible) return null
  return (
    <Overlay statusBarTranslucent onBack={hide}>
      <Pressable accessibilityRole="button" accessibilityLabel="Close preview" onPress={hide} style={styles.backdrop}>
        <Image source={{ uri }} resizeMode={resizeMode} style={styles.picture} />
        <IconFont name="close" size={px(24)} color="#FFFFFF" />
      </Pressable>
    </Overlay>
  )
}

/**
 * The picture takes 80% of the height, which leaves room for the icon below it.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(16),
    paddingVertical: px(20),
    backgroundColor: 'rgba(0,0,0,.7)',
  },
  picture: { width: '100%', height: '80%' },
})
