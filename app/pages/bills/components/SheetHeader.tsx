/*
 * Draws the head of a sheet, a centred title with a close button, in the colours of `light`
 * whatever the theme.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { View } from 'react-native'
import { light } from '../look'

export function SheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <IconFont
        name="close"
        size={px(20)}
        color={light.colorTextAssist}
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      />
    </View>
  )
}

/**
 * The button is placed absolutely, so it takes no width from the title, which stays in the middle.
 */
const styles = AdaptStyleSheet.create({
  header: { height: 48, alignItems: 'center', justifyContent: 'center' },
  title: mediumFont(18, light.colorTextMain),
  close: { position: 'absolute', right: 16 },
})
