import { pageToFeedback, pageToOrderCustomerService } from 'app/bridge/links'
import { unlessFastClick } from 'app/utils'
import { Flex, type GlyphName, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Card } from '../layout/Card'

interface HelpEntry {
  text: string
  icon: GlyphName
  /** Runs once for a double tap, which would otherwise open its page twice. */
  onPress: () => void
}

export const customerServiceEntry = (onPress: () => void): HelpEntry => ({
  text: 'Customer Service',
  icon: 'CustomerService',
  onPress,
})

interface TransactionHelpBlockProps {
  title?: string
  /** Replaces the two entries that the properties below create. */
  entries?: HelpEntry[]
  /** Of the host's chat. */
  customerUrl?: string
  /** What the feedback is about. */
  orderNo?: string
  showFeedback?: boolean
}

/** The card that ends the detail of an order, with the ways to ask about it. */
export function TransactionHelpBlock({
  title = 'Any question about this transaction?',
  entries,
  customerUrl,
  orderNo,
  showFeedback = true,
}: TransactionHelpBlockProps) {
  const { colors } = useTheme()
  const chat = customerServiceEntry(() => customerUrl && pageToOrderCustomerService(customerUrl))
  const feedback: HelpEntry = {
    text: 'Feedback Now',
    icon: 'information',
    onPress: () => orderNo && pageToFeedback(orderNo),
  }

  return (
    <Card padding="spacingX6" paddingBottom="spacingX1">
      <Text variant="fontT3" color="colorTextNormal">
        {title}
      </Text>
      <Flex>
        {(entries ?? (showFeedback ? [chat, feedback] : [chat])).map(({ text, icon, onPress }) => (
          <TouchableOpacity
            key={text}
            accessibilityRole="button"
            onPress={unlessFastClick(() => onPress())}
            style={styles.entry}
          >
            <IconFont name={icon} size={px(18)} color={colors.colorPrimary} />
            <Text variant="fontT3" color="colorPrimary">
              {text}
            </Text>
          </TouchableOpacity>
        ))}
      </Flex>
    </Card>
  )
}

const styles = StyleSheet.create({
  entry: { flex: 1, height: px(44), flexDirection: 'row', alignItems: 'center', gap: px(6) },
})
