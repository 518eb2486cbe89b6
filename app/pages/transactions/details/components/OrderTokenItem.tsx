/*
 * Draws a centred text in a grey box, with an optional title above it and a copy badge in the
 * corner. The whole box is the tap target and the badge is just a sign: the action itself is left
 * to itemCallback.
 */
import { ADDITIONAL_FUNC_COPY, type BillDetailItem, RunText } from 'app/components'
import { AdaptStyleSheet, mediumFont, numberFont, pxToDp } from 'app/utils'
import { Box, IconFont, Text, useTheme } from 'design-kit'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { isNumericContent } from '../model'

interface OrderTokenItemProps {
  item: BillDetailItem
  itemCallback?: () => void
  style?: StyleProp<ViewStyle>
}

/** A text that the user has to enter or show somewhere: a meter's token, a PIN, a code. */
export function OrderTokenItem({ item, itemCallback, style }: OrderTokenItemProps) {
  const { colors } = useTheme()
  const { title, content, additionalFunc } = item
  const token = content?.content
  // Blanks are accepted only after the digits: "1234 " gets the number font, "1234 5678" the
  // medium one.
  const font = isNumericContent(token) ? numberFont : mediumFont
  // A token with a jump can be tapped as well, but shows no badge.
  const canCopy = !!token && additionalFunc?.func === ADDITIONAL_FUNC_COPY
  // Without an additionalFunc the box is not announced as a button.
  return (
    <TouchableOpacity
      accessible={!!additionalFunc}
      accessibilityRole={additionalFunc && 'button'}
      activeOpacity={itemCallback ? 0.5 : 1}
      onPress={() => itemCallback?.()}
      style={[styles.card, { backgroundColor: colors.colorBackgroundGray }, style]}
    >
      {!!title?.content && (
        <Text variant="fontT2" color="colorTextMain" textAlign="center">
          {` ${title.content} `}
        </Text>
      )}
      <RunText run={content} color="colorTextMain" textAlign="center" style={font(pxToDp(18))} />
      {canCopy && (
        <Box backgroundColor="colorSeparateLineDark" style={styles.badge}>
          <IconFont name="Copy" size={pxToDp(16)} color={colors.colorTextAssist} />
        </Box>
      )}
    </TouchableOpacity>
  )
}

/**
 * The badge's upper right radius equals the card's, so it follows the corner.
 */
const styles = AdaptStyleSheet.create({
  card: { padding: 12, borderRadius: 12, alignItems: 'center', gap: 4 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 4,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
  },
})
