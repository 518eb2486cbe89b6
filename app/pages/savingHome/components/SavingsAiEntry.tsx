/*
 * Loads one marketing message and shows it in a bubble beside the mascot; a tap leads to the link
 * that came with the message. The request hides its error toast and nothing is drawn without data,
 * so a failed load goes unannounced.
 */
import { Mascot } from 'app/assets/savings/Mascot'
import { useScreenView } from 'app/bridge/analytics'
import { dataOf, useLoad } from 'app/request'
import { Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { follow, logClick } from '../links'
import { getMarketingPosition } from '../service'

/** The assistant's message. Takes no room until it has loaded. */
export function SavingsAiEntry() {
  const { colors } = useTheme()
  const { data } = useLoad(() => getMarketingPosition({ scene: 2 }).then(dataOf))
  useScreenView('SavingsPage_AI_View', 'evetType')
  // Has to stay below the hooks, because React needs the same hooks at every render. The view
  // event is therefore set up even when there is no message.
  if (!data) return null

  const open = () => {
    // Logged before the link is followed, so the tap counts even if `follow` then opens nothing.
    logClick('SavingsPage_AI_Click', { element_name: data.id ?? '' })
    follow(data)
  }
  return (
    <Flex gap="spacingX4">
      <Mascot size={48} />
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={open} style={{ flex: 1 }}>
        <LinearGradient
          colors={[colors.colorBackgroundWhite, colors.colorPrimarySecondary]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.bubble}
        >
          <Text variant="fontT2" color="colorTextMain" numberOfLines={2} flex={1}>
            {data.content}
          </Text>
          <IconFont name="ArrowRight" size={px(14)} color={colors.colorPrimary} />
        </LinearGradient>
      </TouchableOpacity>
    </Flex>
  )
}

const styles = StyleSheet.create({
  bubble: {
    minHeight: px(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(4),
    paddingHorizontal: px(12),
    borderRadius: px(16),
    borderBottomLeftRadius: px(2),
  },
})
