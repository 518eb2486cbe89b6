/*
 * Turns an application status into the control for the merchant's next step: a pressable card for
 * review or rejection, and otherwise one or two buttons. Both forms call the same onButtonPress.
 * The same table of card looks also feeds two strips without any press handling, for callers that
 * have nowhere to lead. Colours are passed around as token names and looked up in the current
 * theme only when drawing.
 */
import { AdaptStyleSheet, regularFont } from 'app/utils'
import { Box, Button, type ColorToken, Flex, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { SvgIcon } from '../../shared/components'
import { BusinessLoanApplyStatus } from '../../shared/status'

/**
 * The values double as keys of CARDS and as test IDs, so a renamed value must change in the table
 * as well.
 */
export const ActionAreaMode = { REVIEW_CARD: 'review_card', REJECTED_CARD: 'rejected_card', BUTTON: 'button' } as const

/**
 * In the pressable card, accent colours the icons and ink the text. The strips use accent for both
 * and ignore ink and icon.
 */
const CARDS = {
  review_card: {
    icon: 'reviewIcon',
    accent: 'colorTargetStatus3',
    ground: 'colorAssistBackground',
    ink: 'colorAssist',
    text: 'Review completed within 1 hour',
  },
  rejected_card: {
    icon: 'errorIcon',
    accent: 'colorError',
    ground: 'colorErrorBackground',
    ink: 'colorError',
    text: 'Please Resubmit Application',
  },
} as const

/**
 * Any other status, also a missing one, ends in the button. PDF_REVIEW is among these, so a caller
 * wanting a review look for it must use the strip.
 */
function modeOf(status?: number) {
  if (status === BusinessLoanApplyStatus.CREDIT_REVIEW) return ActionAreaMode.REVIEW_CARD
  return status === BusinessLoanApplyStatus.CREDIT_REJECTED ? ActionAreaMode.REJECTED_CARD : ActionAreaMode.BUTTON
}

/** Replaces the kit's colours. */
export interface ButtonColors {
  buttonColor?: ColorToken
  buttonDisabledColor?: ColorToken
  textColor?: ColorToken
  textDisabledColor?: ColorToken
}

interface UnifiedActionAreaProps extends ButtonColors {
  applyStatus?: number
  buttonText?: string
  /** These two only apply to the button, not to a card. */
  buttonDisabled?: boolean
  buttonLoading?: boolean
  /**
   * Also runs when a card is pressed, even if buttonDisabled is set.
   */
  onButtonPress?: () => unknown
  /** False keeps the kit's corners. */
  isPill?: boolean
  /**
   * Only button mode shows this second button, and an empty title leaves it out.
   */
  secondaryButtonTitle?: string
  secondaryButtonDisabled?: boolean
  onSecondaryButtonPress?: () => void
}

/** The main button. For an application that is under review or was returned, a card replaces it. */
export function UnifiedActionArea(props: UnifiedActionAreaProps) {
  const { buttonText, buttonDisabled, isPill = true, secondaryButtonTitle } = props
  const { colors, borderRadii } = useTheme()
  const mode = modeOf(props.applyStatus)
  // Drops the press event and whatever the handler returns, so a promise is not awaited here.
  const press = () => void props.onButtonPress?.()

  if (mode !== ActionAreaMode.BUTTON) {
    const card = CARDS[mode]
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        testID={mode}
        style={styles.wide}
        onPress={press}
      >
        <Flex backgroundColor={card.ground} paddingHorizontal="spacingX6" style={styles.row}>
          <SvgIcon name={card.icon} size={24} color={colors[card.accent]} />
          <Text color={card.ink} marginLeft="spacingX2" marginRight="spacingX3" style={styles.text}>
            {buttonText || card.text}
          </Text>
          <SvgIcon name="arrowIcon" size={16} color={colors[card.accent]} style={styles.arrow} />
        </Flex>
      </TouchableOpacity>
    )
  }

  const borderRadius = isPill ? borderRadii.borderRadiusX12 : undefined
  // A disabled button without its own disabled colour keeps buttonColor. If neither applies, the
  // result is undefined and the kit's own ground stays.
  const ground = (buttonDisabled && props.buttonDisabledColor) || props.buttonColor
  // On a replaced ground, a disabled label without its own colour becomes iconWhite. On the kit's
  // ground it stays undefined, so the kit decides.
  const ink = buttonDisabled ? (props.textDisabledColor ?? (ground && 'iconWhite')) : props.textColor
  return (
    <Box gap="spacingX8" style={styles.wide}>
      <Button
        block
        title={buttonText || 'Apply Now'}
        borderRadius={borderRadius}
        disabled={buttonDisabled}
        loading={props.buttonLoading}
        style={ground && { backgroundColor: colors[ground], borderWidth: 0 }}
        textStyle={ink && { color: colors[ink] }}
        onPress={press}
      />
      {!!secondaryButtonTitle && (
        <Button
          block
          type="secondary"
          title={secondaryButtonTitle}
          borderRadius={borderRadius}
          disabled={props.secondaryButtonDisabled}
          onPress={props.onSecondaryButtonPress}
        />
      )}
    </Box>
  )
}

interface StatusCardProps {
  message?: string
  visible?: boolean
}

/**
 * Only a missing message falls back to the table's text. An empty string would show an empty
 * strip, which is why OfferCard turns it into undefined first. The pressable card differs: there
 * an empty text falls back too.
 */
function StatusStrip({ isReview, message, visible = true }: StatusCardProps & { isReview: boolean }) {
  const { colors } = useTheme()
  if (!visible) return null
  const card = CARDS[isReview ? 'review_card' : 'rejected_card']
  const ground = colors[card.ground]
  // Colours the text and the drawn sign. Review is a filled disc with the tick cut out in the
  // ground colour; rejected is an outlined ring with an exclamation mark.
  const ink = colors[card.accent]
  return (
    <Flex
      gap="spacingX3"
      marginVertical="spacingX4"
      paddingHorizontal="spacingX4"
      paddingVertical="spacingX3"
      style={[styles.wide, styles.row, { backgroundColor: ground }]}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" strokeWidth={1.8} strokeLinecap="round">
        <Circle cx={12} cy={12} r={9} stroke={ink} fill={isReview ? ink : 'none'} />
        <Path d={isReview ? 'M8 12.3l2.8 2.8L16 9.5' : 'M12 7.5v5.5M12 16.3v.1'} stroke={isReview ? ground : ink} />
      </Svg>
      <Text style={[styles.text, { color: ink }]}>{message ?? card.text}</Text>
    </Flex>
  )
}

/** These two only show information, and cannot be pressed. */
export const ReviewStatusCard = (props: StatusCardProps) => <StatusStrip {...props} isReview />
export const RejectedStatusCard = (props: StatusCardProps) => <StatusStrip {...props} isReview={false} />

const styles = AdaptStyleSheet.create({
  wide: { width: '100%' },
  row: { minHeight: 48, borderRadius: 12 },
  text: { ...regularFont(14), flex: 1, lineHeight: 18.2, includeFontPadding: false },
  arrow: { margin: 4 },
})
