import { type ActionSheetChoice, Flex, px, QBActionSheet, Text, useTheme } from 'design-kit'
import Camera from 'lucide-react-native/icons/camera'
import FileText from 'lucide-react-native/icons/file-text'
import Gallery from 'lucide-react-native/icons/image'

export const PDF_SOURCE = 2

const SOURCES = [
  { text: 'Take a Picture', Icon: Camera },
  { text: 'Select from the album', Icon: Gallery },
  { text: 'Select a pdf file', Icon: FileText },
]

interface UploadSourceSheetProps {
  visible: boolean
  title: string
  offersPdf?: boolean
  /** The item's `index` is `PDF_SOURCE`, or the source that `uploadPhotoFrom` takes. */
  onChange?: (item: ActionSheetChoice) => void
  onClose: () => void
}

/** Asks where a photo or a file is to come from. */
export function UploadSourceSheet({ visible, title, offersPdf, onChange, onClose }: UploadSourceSheetProps) {
  const { colors } = useTheme()
  return (
    <QBActionSheet
      visible={visible}
      title={title}
      titleStyle={{ color: colors.colorTextMain }}
      items={SOURCES.slice(0, offersPdf ? undefined : PDF_SOURCE).map(({ text, Icon }) => ({
        text,
        render: () => (
          <Flex gap="spacingX4">
            <Icon size={px(24)} strokeWidth={1.6} color={colors.colorTextMain} />
            <Text fontSize={px(18)} color="colorTextMain">
              {text}
            </Text>
          </Flex>
        ),
      }))}
      // The sheet can still be pressed while it slides away.
      onPress={choice => visible && onChange?.(choice)}
      onCancel={onClose}
    />
  )
}
