/*
 * Gives bottom sheets a common header with a title and a close button, and the padding for their
 * lower end. The caller chooses the colours and owns the visibility; the header merely reports the
 * press through `onClose`.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface SheetHeaderProps {
  title: string
  color: string
  closeColor: string
  onClose: () => void
}

export const SheetHeader = ({ title, color, closeColor, onClose }: SheetHeaderProps) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" style={[styles.title, { color }]}>
      {title}
    </Text>
    <IconFont
      name="close"
      size={px(20)}
      color={closeColor}
      accessibilityLabel="Close"
      onPress={onClose}
      style={styles.close}
    />
  </View>
)

/** Leaves room for the system's bar below a sheet's content. */
export const useSheetFoot = () => ({ paddingBottom: useSafeAreaInsets().bottom + px(16) })

/**
 * `close` is positioned absolutely so that it takes no room in the layout and the title stays
 * centred over the full width.
 */
const styles = AdaptStyleSheet.create({
  header: { paddingTop: 10, paddingHorizontal: 16 },
  title: { ...mediumFont(18, undefined, 'center'), lineHeight: 28 },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
