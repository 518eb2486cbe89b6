import { type ActionSheetChoice, type ActionSheetItem, Flex, px, QBActionSheet, Text, useTheme } from 'design-kit'
import Camera from 'lucide-react-native/icons/camera'
import Gallery from 'lucide-react-native/icons/image'
import { type Ref, useImperativeHandle, useState } from 'react'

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
  const { colors } = useTheme()
  const [visible, setVisible] = useState(false)
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }))

  const item = (text: string, Icon: typeof Camera): ActionSheetItem => ({
    text,
    render: () => (
      <Flex gap="spacingX4">
        <Icon size={px(24)} strokeWidth={1.6} color={colors.colorTextMain} />
        <Text fontSize={px(18)} color="colorTextMain">
          {text}
        </Text>
      </Flex>
    ),
  })

  return (
    <QBActionSheet
      visible={visible}
      title="How would you like to upload a photo"
      titleStyle={{ color: colors.colorTextMain }}
      items={[item('Take a Picture', Camera), item('Select from the album', Gallery)]}
      // The sheet can still be pressed while it slides away.
      onPress={choice => visible && onChange?.(choice)}
      onCancel={() => setVisible(false)}
    />
  )
}

SelectUploadType.displayName = 'SelectUploadType'
