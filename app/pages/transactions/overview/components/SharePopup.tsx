/*
 * Previews a text in a popup above a button. It neither sends nor closes anything itself: the
 * button calls onOK, and the parent controls visible.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Button, Popup, Text } from 'design-kit'
import { ScrollView } from 'react-native'

interface SharePopupProps {
  visible: boolean
  /** The text to send. */
  message?: string
  onOK: () => void
  onClose: () => void
}

/** Shows the message before it is sent with WhatsApp. */
export function SharePopup({ visible, message, onOK, onClose }: SharePopupProps) {
  // The check turns an empty message into false, because React Native wants strings inside a Text.
  // The button stays even without a message.
  return (
    <Popup visible={visible} title="Share your month" titleStyle={styles.title} onClose={onClose}>
      {!!message && (
        <ScrollView style={styles.scroll}>
          <Box backgroundColor="colorBackgroundGray" style={styles.message}>
            <Text color="colorTextMain" style={styles.text}>
              {message}
            </Text>
          </Box>
        </ScrollView>
      )}
      <Box style={styles.foot}>
        <Button block title="Share on WhatsApp" onPress={onOK} />
      </Box>
    </Popup>
  )
}

/**
 * A ScrollView grows to fill its parent by default. With flexGrow 0 a short message takes only the
 * height it needs.
 */
const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  scroll: { flexGrow: 0, marginHorizontal: 16 },
  message: { padding: 16, borderRadius: pxToDp(12) },
  text: { fontSize: 14, lineHeight: 20 },
  foot: { padding: 16 },
})
