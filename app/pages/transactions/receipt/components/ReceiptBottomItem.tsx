/*
 * Draws the bar with the two things a user can do with a receipt. Both buttons come from one list,
 * so they share their look and the guard against quick repeated taps. What a press does is left to
 * the callbacks of the page.
 */
import { ShareImageIcon, SharePdfIcon } from 'app/assets/transactions/pictures'
import { AdaptStyleSheet, pxToDp, unlessFastClick } from 'app/utils'
import { Box, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'

/**
 * The callbacks get no arguments and their results are ignored, so they have to deal with their
 * own failures.
 */
interface ReceiptBottomItemProps {
  shareImageCallback: () => void
  saveImageCallback: () => void
}

/** The buttons for a receipt. */
export function ReceiptBottomItem({ shareImageCallback, saveImageCallback }: ReceiptBottomItemProps) {
  const { colors } = useTheme()
  // The title is also the React key, so no two buttons may have the same one.
  const buttons = [
    { title: 'Share as Image', Icon: ShareImageIcon, onPress: shareImageCallback },
    { title: 'Save as PDF', Icon: SharePdfIcon, onPress: saveImageCallback },
  ]
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.bar}>
      {buttons.map(({ title, Icon, onPress }) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="button"
          hitSlop={12}
          onPress={unlessFastClick(onPress)}
          style={styles.button}
        >
          <Icon size={pxToDp(20)} color={colors.colorPrimary} />
          <Text variant="fontT3" color="colorPrimary">
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
})
