/*
 * Draws a waiver on loan cards, from the small badge, button and summary to the complete block
 * that joins them with a countdown. The block takes a parsed WaiverInfo and passes its fields
 * down; pieces without a text draw nothing. Only the countdown changes by itself, through
 * useWaiverCountdown, so its ticks do not redraw the rest of the block.
 */
import { img_waiver_bg } from 'app/assets/loan/home/cards'
import { SvgImageView } from 'app/components'
import { mediumFont, numberFont } from 'app/utils'
import { Box, Button, type ButtonSize, type ColorToken, Flex, palette, Text } from 'design-kit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useWaiverCountdown } from './hooks'
import { getWaiverHomeCountdownText, type WaiverCountdownParts, type WaiverInfo } from './model'

interface WaiverHomeOutstandingBlockProps {
  waiver: WaiverInfo
  /** Gets minor units. */
  formatAmount: (amount: number) => string
  /**
   * Passed on with ctaDisabled to the action button; the block does nothing of its own on a press.
   */
  onPressCta?: () => void
  ctaDisabled?: boolean
  /** The amount without the waiver is beside the amount, not below it. */
  strikeBesideAmount?: boolean
}

/** A running waiver, for use inside a card. */
export function WaiverHomeOutstandingBlock(props: WaiverHomeOutstandingBlockProps) {
  // The struck amount appears only if the original is above the current one. An original of 5000
  // with 3000 to pay shows both; 5000 with 5000 shows just one.
  const { waiver, formatAmount, onPressCta, ctaDisabled, strikeBesideAmount = false } = props
  return (
    <View>
      <Flex justifyContent="space-between" flexWrap="wrap" gap="spacingX2">
        <WaiverBadge text={waiver.badgeText} />
        <WaiverHomeCountdown validUntil={waiver.validUntil} />
      </Flex>
      {!!waiver.amountLabel && (
        <Text marginTop="spacingX4" color="colorTextNormal" fontSize={12}>
          {waiver.amountLabel}
        </Text>
      )}
      <Flex marginTop="spacingX2" justifyContent="space-between">
        <View style={[styles.amounts, strikeBesideAmount && styles.sideBySide]}>
          <Text color="colorTextMain" style={styles.amount}>
            {formatAmount(waiver.currentOutstandingAmount)}
          </Text>
          {waiver.originalOutstandingAmount > waiver.currentOutstandingAmount && (
            <Text color="colorTextAssist" style={[styles.struck, strikeBesideAmount && styles.beside]}>
              {formatAmount(waiver.originalOutstandingAmount)}
            </Text>
          )}
        </View>
        <WaiverActionButton
          ctaText={waiver.ctaText}
          fallbackTitle="Settle Now"
          onPress={onPressCta}
          disabled={ctaDisabled}
          style={styles.action}
        />
      </Flex>
      <Box marginTop="spacingX4">
        <WaiverSummaryText text={waiver.summaryText} fontSize={12} color="colorTextMain" />
      </Box>
    </View>
  )
}

interface WaiverActionButtonProps {
  /**
   * An empty text counts as missing, so the button is never left without the fallback title.
   */
  ctaText?: string
  fallbackTitle: string
  onPress?: () => void
  disabled?: boolean
  size?: ButtonSize
  style?: StyleProp<ViewStyle>
  /** Overrides any colour in `style`. */
  backgroundColor?: string
}

export function WaiverActionButton(props: WaiverActionButtonProps) {
  const { ctaText, fallbackTitle, onPress, disabled, size = 'small', style, backgroundColor = palette.teal } = props
  // The order of the styles matters: the caller's layout first, then one colour for background and
  // border, then the dimming. A disabled button thus keeps its colour at half opacity.
  return (
    <Button
      size={size}
      title={ctaText || fallbackTitle}
      onPress={onPress}
      disabled={disabled}
      // The kit's label of a disabled button only suits the kit's pale background.
      textStyle={styles.white}
      style={[style, { backgroundColor, borderColor: backgroundColor }, disabled && styles.dimmed]}
    />
  )
}

/**
 * parseWaiverInfo turns a missing badge text into an empty one, which draws no badge. The picture
 * comes first so that it lies behind the text.
 */
export function WaiverBadge({ text }: { text?: string }) {
  if (!text) return null
  return (
    <View style={styles.badge}>
      <SvgImageView xml={img_waiver_bg} style={StyleSheet.absoluteFill} />
      <Text numberOfLines={1} style={styles.badgeText}>
        {text}
      </Text>
    </View>
  )
}

/**
 * The hook compares this value from one second to the next and redraws when it differs. With
 * 86,410 seconds left it is "Ends in 1 day" and stays so down to 86,401. From 86,400 on the text
 * is undefined and the seconds take its place, so the clock moves every second.
 */
const shownOnHome = (parts: WaiverCountdownParts) => getWaiverHomeCountdownText(parts) ?? parts.remainingSeconds

/** Days and hours as text; a clock on the last day. */
export function WaiverHomeCountdown({ validUntil }: { validUntil: number }) {
  // The selector has to cover whatever is drawn below; a part that it leaves out would go stale on
  // screen.
  const parts = useWaiverCountdown(validUntil, shownOnHome)
  if (!parts) return null
  // More than a day is left here, so getWaiverHomeCountdownText returns a text and not undefined.
  if (!parts.usesBoxedHms) {
    return (
      <Text role="timer" color="colorTargetStatus3" style={styles.words}>
        {getWaiverHomeCountdownText(parts)}
      </Text>
    )
  }
  // One element, used in both gaps of the clock.
  const colon = (
    <Text color="colorTargetStatus3" style={styles.colon}>
      :
    </Text>
  )
  // The texts cover all the time left, so at exactly one day the boxes read 24, 00 and 00.
  return (
    <Flex role="timer">
      <Text color="colorTargetStatus3" style={styles.label}>
        Ends in
      </Text>
      <DigitBox text={parts.hourText} />
      {colon}
      <DigitBox text={parts.minuteText} />
      {colon}
      <DigitBox text={parts.secondText} />
    </Flex>
  )
}

/**
 * The box has a fixed size, so its digits ignore the system's font scaling; larger ones would not
 * fit.
 */
export const DigitBox = ({ text }: { text: string }) => (
  <Box backgroundColor="colorTargetStatus3" style={styles.digitBox}>
    <Text allowFontScaling={false} style={styles.digits}>
      {text}
    </Text>
  </Box>
)

interface WaiverSummaryTextProps {
  text?: string
  fontSize?: number
  color?: ColorToken
}

/**
 * Draws nothing for an empty text, which is what parseWaiverInfo gives when the server sends no
 * summary.
 */
export function WaiverSummaryText({ text, fontSize = 14, color = 'colorTextNormal' }: WaiverSummaryTextProps) {
  if (!text) return null
  return (
    <Text color={color} fontSize={fontSize}>
      {text}
    </Text>
  )
}

/**
 * The amounts may shrink to leave room for the button, and when side by side they wrap if the row
 * is too narrow.
 */
const styles = StyleSheet.create({
  amounts: { flexShrink: 1 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  amount: numberFont(24),
  struck: { fontSize: 12, textDecorationLine: 'line-through' },
  beside: { marginTop: 4, marginLeft: 4 },
  action: { alignSelf: 'center' },
  white: { color: '#FFFFFF' },
  dimmed: { opacity: 0.5 },
  badge: { height: 18, maxWidth: '100%', paddingHorizontal: 8, justifyContent: 'center' },
  badgeText: { ...numberFont(12, '#FFFFFF', 'center'), lineHeight: 16 },
  words: mediumFont(12),
  label: { ...mediumFont(12), marginRight: 4 },
  colon: { ...mediumFont(12), width: 10, textAlign: 'center' },
  digitBox: { width: 16, height: 16, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  digits: mediumFont(10, '#FFFFFF'),
})
