/*
 * Holds two pieces of small print with links: a consent sentence with two inline links, and a
 * prefix followed by a pressable text with an arrow. Both draw nothing until their deciding prop
 * is there, and both leave navigation to the caller's handlers. A missing handler makes a press do
 * nothing.
 */
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native'
import { SvgIcon } from '../../shared/components'
import { BusinessLoanPreUI as UI } from '../../shared/landingConstants'

export interface ConsentLinks {
  onShowAgreement?: () => void
  onShowPrivacyPolicy?: () => void
}

interface ConsentProps extends ConsentLinks {
  visible?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Reaches the sentence but not the size of the links, because each link sets its own font size
   * and line height.
   */
  textStyle?: StyleProp<TextStyle>
}

/**
 * A Text instead of a touchable, so that it flows and wraps inside the surrounding sentence.
 */
const Link = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Text
    accessibilityRole="link"
    color="colorTextMain"
    style={[styles.sentence, styles.link]}
    onPress={() => onPress?.()}
  >
    {title}
  </Text>
)

export function ConsentAgreement({
  visible,
  onShowAgreement,
  onShowPrivacyPolicy,
  containerStyle,
  textStyle,
}: ConsentProps) {
  // Hidden unless the value is exactly true. OfferCard passes undefined while there is no
  // applyInfo, and no consent is shown then.
  if (visible !== true) return null
  return (
    <Box alignItems="center" marginTop="spacingX4" style={containerStyle}>
      <Text color="colorTextAssist" style={[styles.sentence, textStyle]}>
        By clicking, you agree to our <Link title="Credit Limitation Agreement" onPress={onShowAgreement} /> and{' '}
        <Link title="Privacy Policy" onPress={onShowPrivacyPolicy} />
      </Text>
    </Box>
  )
}

interface CheckLimitProps {
  linkText?: string
  /**
   * Blocks the press and fades the link to 0.4, while the prefix beside it keeps its full
   * strength.
   */
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function CheckLimitTextLink({ linkText, disabled = false, onPress, style }: CheckLimitProps) {
  const { colors } = useTheme()
  // A text of spaces counts as missing, and then the prefix disappears as well. The trimmed text
  // also goes into the accessibility label, which reads prefix and link as one phrase.
  const title = linkText?.trim()
  if (!title) return null
  return (
    <Flex flexWrap="wrap" justifyContent="center" style={[styles.checkLimit, style]}>
      <Text color="colorTextMain" style={styles.checkText}>{`${UI.CHECK_LIMIT_PREFIX} `}</Text>
      <TouchableOpacity
        style={[styles.checkLink, disabled && styles.disabled]}
        hitSlop={12}
        disabled={disabled}
        onPress={() => onPress?.()}
        accessibilityRole="button"
        accessibilityLabel={`${UI.CHECK_LIMIT_PREFIX} ${title}`}
      >
        <Text color="colorPrimary" style={styles.checkText}>
          {title}
        </Text>
        <SvgIcon name="arrowIcon" size={px(UI.CHECK_LIMIT_ARROW_SIZE)} color={colors.colorPrimary} />
      </TouchableOpacity>
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  sentence: { fontSize: 12, lineHeight: 18, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  checkLimit: {
    paddingHorizontal: 16,
    marginTop: UI.CHECK_LIMIT_MARGIN_TOP,
    marginBottom: UI.CHECK_LIMIT_MARGIN_BOTTOM,
  },
  checkText: { fontSize: UI.CHECK_LIMIT_FONT_SIZE, lineHeight: UI.CHECK_LIMIT_LINE_HEIGHT, fontWeight: '400' },
  checkLink: { flexDirection: 'row', alignItems: 'center', gap: UI.CHECK_LIMIT_LINK_GAP },
  disabled: { opacity: 0.4 },
})
