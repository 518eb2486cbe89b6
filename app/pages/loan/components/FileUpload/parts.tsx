import { PrivateImage, UploadSourceSheet } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { type ActionSheetChoice, Box, type BoxProps, IconFont, Overlay, px, Text, useTheme } from 'design-kit'
import Gallery from 'lucide-react-native/icons/image'
import { useState } from 'react'
import { Image, Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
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

interface SampleImageProps {
  url: string
  /** The user's own photo, not a sample. */
  isReal?: boolean
  /** In design units. */
  size: number
  labelText?: string
  labelContainerStyle?: StyleProp<ViewStyle>
  labelTextStyle?: StyleProp<TextStyle>
  borderRadius?: BoxProps['borderRadius']
}

/** Shows what a document should look like. */
export function SampleImage({ url, isReal, size, borderRadius = 'borderRadiusX6', ...label }: SampleImageProps) {
  const isDark = useTheme().theme === 'dark'
  const [settledUrl, setSettledUrl] = useState<string>()
  return (
    <Box width={px(size)} height={px(size)} marginLeft="spacingX4" borderRadius={borderRadius} overflow="hidden">
      <Image
        source={{ uri: url }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setSettledUrl(url)}
      />
      {settledUrl === url ? (
        <View style={[styles.label, label.labelContainerStyle]}>
          <Text style={[styles.labelText, label.labelTextStyle]}>
            {label.labelText || (isReal ? 'Retake' : 'Sample')}
          </Text>
        </View>
      ) : (
        <View style={[styles.cover, { backgroundColor: isDark ? '#121212' : '#F6F6FA' }]}>
          <Gallery size={px(40)} strokeWidth={1.4} color={isDark ? '#F6F6FA' : '#9F9FA2'} />
        </View>
      )}
    </Box>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = AdaptStyleSheet.create({
  veil: { ...centred, flex: 1, backgroundColor: 'rgba(0,0,0,.7)' },
  preview: { width: '100%', height: '85%' },
  cover: { ...centred, flex: 1 },
  label: { ...centred, height: 34, marginTop: 'auto', backgroundColor: 'rgba(0,0,0,.5)' },
  labelText: { fontSize: 14, lineHeight: 18, color: '#FFFFFF' },
})
