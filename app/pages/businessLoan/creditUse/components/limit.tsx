/*
 * Draws the parts of a credit page that concern the limit: a ticker of messages, a card with the
 * gauge and its figures, and the buttons to borrow and to reassess. The buttons and the notice
 * above them follow from one expiry state, resolved anew on each render, which decides the labels,
 * what is disabled and whether a card surrounds them. The notice and the reassess button share one
 * handler. Where that handler is undefined, the button is disabled and the notice loses its arrow.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { Arrow } from '../../../loan/components/parts'
import {
  getCreditLimitExpiryNoticeText,
  resolveCreditLimitExpiryCtaState,
  shouldUseExpiryPrimaryCardLayout,
} from '../expiry'
import { pressFor } from '../links'
import {
  type CreditUsagePageDTO,
  getAvailableRatioForGauge,
  getTickerMessages,
  getUsedArcRatioForGauge,
  type HealthyPage,
} from '../model'
import { filled } from '../readers'
import { useCreditReassessmentApplyFlow } from '../reassessment/useCreditReassessmentApplyFlow'
import { CreditLimitSemicircleGauge } from './CreditLimitSemicircleGauge'
import { CreditUseTickerCarousel } from './CreditUseTickerCarousel'
import { DetailRows, Touch } from './cards'

/**
 * The theme hook runs before the early return, because React needs the same hooks in the same
 * order on each render, also when the messages run out.
 */
export function Ticker({ data }: { data: CreditUsagePageDTO }) {
  const { colors } = useTheme()
  const messages = getTickerMessages(data)
  // Without messages the whole bar goes; its minimum height would otherwise leave an empty grey
  // strip.
  if (!messages.length) return null
  return (
    <Flex gap="spacingX4" backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" style={styles.ticker}>
      <IconFont name="notification" size={px(16)} color={colors.colorTextNormal} />
      <CreditUseTickerCarousel messages={messages} textColor={colors.colorTextNormal} />
    </Flex>
  )
}

/** The gauge and the key figures, with `children` between them. */
export const LimitCard = ({ data, children }: { data: HealthyPage; children?: ReactNode }) => (
  <Card paddingTop="spacingX10" paddingBottom="spacingX4">
    {/* The lower part of the gauge's box is empty. */}
    <Box style={styles.gauge}>
      <CreditLimitSemicircleGauge
        width={px(304)}
        availableRatio={getAvailableRatioForGauge(data)}
        usedArcRatio={getUsedArcRatioForGauge(data)}
        availableLimitLabel={data.availableLimitLabel}
        availableLimitValue={data.availableLimitValue}
        usedLimitLabel={data.usedLimitLabel}
        usedLimitValue={data.usedLimitValue}
      />
    </Box>
    {children}
    <DetailRows rows={data.limitDetailRows} />
  </Card>
)

/**
 * The circle's radius of 6 plus half the stroke of 1.2 reaches 6.6 from the centre at 8, so 1.4
 * units stay free on each side and the line is not cut off.
 */
export const CreditLimitNoticeClockIcon = ({ size, color }: { size: number; color: string }) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 16 16"
    fill="none"
    stroke={color}
    strokeWidth={1.2}
    strokeLinecap="round"
  >
    <Circle cx={8} cy={8} r={6} />
    <Path d="M8 8V4.8M8 8h2.8" />
  </Svg>
)

/**
 * The arrow depends on `onPress`, so a notice that leads nowhere does not look as if it did.
 */
function NoticeBar({ text, isError, onPress }: { text: string; isError: boolean; onPress?: () => void }) {
  const { colors } = useTheme()
  const color = isError ? colors.colorError : colors.colorTargetStatus3
  return (
    <Touch onPress={onPress} style={styles.notice}>
      <CreditLimitNoticeClockIcon size={px(16)} color={color} />
      <Text numberOfLines={1} style={[styles.noticeText, { color }]}>
        {text}
      </Text>
      {onPress && <Arrow />}
    </Touch>
  )
}

/**
 * A missing `onPress` is the only sign of being disabled: it blocks the press and selects the
 * paler colours. A long label shrinks to 0.75 of its size at the least, from 16 to 12, before it
 * is cut.
 */
function ReassessButton({ text, onPress }: { text: string; onPress?: () => void }) {
  const { colors, theme } = useTheme()
  const lightGround = onPress ? '#F1EBFF' : '#F0EAFD'
  const darkGround = onPress ? colors.colorPrimarySecondary : colors.colorPrimaryDisabled
  const backgroundColor = theme === 'dark' ? darkGround : lightGround
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.button, styles.reassess, { backgroundColor, opacity: pressed ? 0.9 : 1 }]}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        style={[styles.reassessText, { color: onPress ? colors.colorPrimary : '#B19AF0' }]}
      >
        {text}
      </Text>
    </Pressable>
  )
}

/**
 * `style` comes after the spread props, so the height and corners stay equal to those of the
 * reassess button below it.
 */
export const MainButton = (props: { title: string; disabled?: boolean; onPress?: () => void }) => (
  <Button block {...props} style={styles.button} />
)

interface ActionsProps {
  data: HealthyPage
  navigation: Navigation
  /** False on a page that shows its own notice of the expiry. */
  showsNotice?: boolean
}

/** The buttons to borrow and to reassess, below the notice of a limit that expires soon. */
export function LimitActions({ data, navigation, showsNotice = true }: ActionsProps) {
  const { creditLimitExpiryInfo: info, creditUsageStatus, primaryCtaText } = data
  // The hook runs also without expiry info, since hooks must not be conditional; the second id is
  // then undefined.
  const flow = useCreditReassessmentApplyFlow(navigation, data.applyId, info?.reassessmentApplyId)
  const state = resolveCreditLimitExpiryCtaState({ info, creditUsageStatus, primaryCtaText })
  // A legacy state has no field but its kind. As undefined, it lets the optional reads below fall
  // back to their defaults.
  const expiry = state.kind === 'legacy' ? undefined : state
  const notice = showsNotice && getCreditLimitExpiryNoticeText(state)
  // The comparison with false matters: in a legacy state `showPrimary` is undefined, and the
  // borrow button must still show if it has a label.
  const mainText = expiry?.showPrimary !== false && filled(primaryCtaText)
  // The override is set only where the borrow button is hidden, so the reassess button then stands
  // alone; otherwise it comes second.
  const reassessText = expiry?.primaryOverrideText ?? expiry?.secondaryText
  // While the flow is busy there is no handler, so neither the button nor the notice can start a
  // second one.
  const canReassess = reassessText && !expiry?.secondaryDisabled && !flow.isReassessFlowBusy
  const reassess = canReassess ? () => void flow.handleCreditReassessPress() : undefined

  // Falsy if neither button has a label, so that both layouts below can leave out the box and its
  // spacing.
  const buttons = (mainText || reassessText) && (
    <Box gap="spacingX6">
      {mainText && (
        <MainButton
          title={mainText}
          disabled={data.primaryCtaDisabled}
          onPress={pressFor(data.primaryCtaUrl, navigation)}
        />
      )}
      {reassessText && <ReassessButton text={reassessText} onPress={reassess} />}
    </Box>
  )
  // A page with its own notice gets the bare buttons in every state. Otherwise the card is used
  // for a notice, or for an expired limit without borrowing even if there is no notice text.
  if (!showsNotice || !shouldUseExpiryPrimaryCardLayout(state))
    return buttons && <Box marginTop="spacingX6">{buttons}</Box>
  // The notice bar is 40 high and takes the place of the top padding. With a notice and no buttons
  // both paddings are null, and the card is just as high as the bar.
  return (
    <Card
      marginTop="spacingX6"
      padding="spacingX6"
      paddingTop={notice ? 'spacingNull' : 'spacingX6'}
      paddingBottom={buttons ? 'spacingX6' : 'spacingNull'}
    >
      {notice && <NoticeBar text={notice} isError={expiry?.noticeTone === 'error'} onPress={reassess} />}
      {buttons}
    </Card>
  )
}

const styles = AdaptStyleSheet.create({
  ticker: { minHeight: px(40), paddingHorizontal: 10, marginBottom: 12 },
  gauge: { marginBottom: -22 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: px(8), height: 40 },
  noticeText: { ...mediumFont(12), flex: 1, lineHeight: 18 },
  button: { height: 48, borderRadius: px(12) },
  reassess: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  reassessText: { ...mediumFont(16), lineHeight: 22 },
})
