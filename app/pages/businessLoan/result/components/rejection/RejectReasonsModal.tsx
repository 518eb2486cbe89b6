/*
 * Shows the full list of reasons in a popup that scrolls, with two optional buttons under it.
 * Whether it is open is up to the parent: each way out only calls `onClose`.
 */
import { AdaptStyleSheet } from 'app/utils'
import { Box, Button, Flex, Popup, Text } from 'design-kit'
import { Dimensions, ScrollView } from 'react-native'
import { trimDisplayValue } from '../../model'

/**
 * Read once when the module loads, so a later change of the window's size does not affect it.
 */
const MAX_HEIGHT = 0.8 * Dimensions.get('window').height

export interface SheetButtons {
  leftButtonText?: string
  rightButtonText?: string
  /** The sheet closes after this. */
  onRightButtonPress?: () => void
  showButtons?: boolean
}

interface Props extends SheetButtons {
  visible: boolean
  onClose: () => void
  reasons: string[]
}

/** All reasons in full. */
export function RejectReasonsModal({ visible, onClose, reasons, onRightButtonPress, ...buttons }: Props) {
  // The defaults also apply to undefined, so a parent can pass on its own optional properties
  // unchecked.
  const { leftButtonText = 'Confirm', rightButtonText = 'Resubmit', showButtons = true } = buttons
  // The action runs first and the sheet closes after it. Without an action the button merely
  // closes.
  const act = () => {
    onRightButtonPress?.()
    onClose()
  }
  // A blank reason is shown as a space, so it still takes up a line in the list.
  return (
    <Popup visible={visible} title="Reasons" maxHeight={MAX_HEIGHT} titleStyle={styles.title} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        {reasons
          .map((reason, place) => ({ text: trimDisplayValue(reason) ? reason : ' ', place }))
          .map(({ text, place }) => (
            <Text key={place} color="colorTextNormal" style={styles.reason}>
              {text}
            </Text>
          ))}
      </ScrollView>
      {showButtons && (
        <Flex gap="spacingX6" paddingHorizontal="spacingX8" paddingVertical="spacingX6">
          <Box flex={1}>
            <Button block type="secondary" title={leftButtonText} onPress={onClose} />
          </Box>
          <Box flex={1}>
            <Button block title={rightButtonText} onPress={act} />
          </Box>
        </Flex>
      )}
    </Popup>
  )
}

const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  list: { paddingHorizontal: 16, paddingVertical: 4 },
  reason: { marginBottom: 12, fontSize: 14, lineHeight: 18.2 },
})
