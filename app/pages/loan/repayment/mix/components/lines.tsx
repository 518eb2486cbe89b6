import { Figure } from 'app/components'
import { daysFromToday, formatLocalTime, type Time, type Today, useToday } from 'app/utils'
import { Box, Flex, palette, px, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import { amountText } from '../../../shared/amounts'
import {
  WaiverActionButton,
  WaiverBadge,
  WaiverHomeCountdown,
  type WaiverInfo,
  WaiverSummaryText,
} from '../../../waiver'
import { Heading, Note } from '../../components/parts'
import { daysSince } from '../../model'

const OVERDUE_INK = { color: palette.red }

export const AmountRow = ({
  amount,
  hasArrow = true,
  onPress,
}: {
  amount?: number
  hasArrow?: boolean
  onPress: () => void
}) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={{ alignSelf: 'flex-start' }}>
    <Flex gap="spacingX2">
      <Figure size={20}>{amountText(amount)}</Figure>
      {hasArrow && <Arrow />}
    </Flex>
  </Pressable>
)

export function LoanOverdueView({ repaymentDate, overdueFee }: { repaymentDate?: number; overdueFee?: number }) {
  const days = daysSince(repaymentDate, useToday())
  return (
    <Box width="80%" gap="spacingX2">
      <Note style={OVERDUE_INK}>
        Late Repayment Fee {amountText(overdueFee)} for {days} {days > 1 ? 'days' : 'day'}.
      </Note>
      <Flex gap="spacingX6">
        {['Manual Reminder', 'Auto Deduct'].map(measure => (
          <Flex key={measure} gap="spacingX2">
            <Box width={px(4)} height={px(4)} borderRadius="borderRadiusX1" backgroundColor="colorError" />
            <Note style={OVERDUE_INK}>{measure}</Note>
          </Flex>
        ))}
      </Flex>
    </Box>
  )
}

/** Whether the date is exactly `days` calendar days after today. */
export const getLeftDays = (date: Time, days: number, today: Today) => daysFromToday(date, today) === days

function dueLabel(date: number, today: Today) {
  const day = `Due date ${formatLocalTime(date, 'MMM DD')}`
  const soon = [3, 2].find(days => getLeftDays(date, days, today))
  if (soon) return [`${day} (in ${soon} days)`, 'colorAssist'] as const
  if (getLeftDays(date, 1, today)) return ['Due Date (Tomorrow)', 'colorAssist'] as const
  return getLeftDays(date, 0, today)
    ? (['Due Date (Today)', 'colorError'] as const)
    : ([day, 'colorTextAssist'] as const)
}

interface LoanRepaymentDateViewProps {
  repaymentDate?: number
  repayAmount?: number
  /** This period is paid; the amount belongs to the next one. */
  clearAndHasNextPay?: boolean
}

export function LoanRepaymentDateView({ repaymentDate, repayAmount, clearAndHasNextPay }: LoanRepaymentDateViewProps) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const today = useToday()
  const [label, color = 'colorTextAssist'] = repaymentDate ? dueLabel(repaymentDate, today) : []
  const lines = [clearAndHasNextPay && `Next Payment: ${amountText(repayAmount)}`, label].filter(Boolean)
  if (!lines.length) return null
  return (
    <Heading size={12} style={{ lineHeight: px(16), color: clearAndHasNextPay ? accent : colors[color] }}>
      {lines.join('\n')}
    </Heading>
  )
}

interface WaiverMixOutstandingBlockProps {
  waiver: WaiverInfo
  onPressAmount: () => void
  onPressCta: () => void
  showCta?: boolean
}

export const WaiverMixOutstandingBlock = ({
  waiver,
  onPressAmount,
  onPressCta,
  showCta = true,
}: WaiverMixOutstandingBlockProps) => (
  <Box gap="spacingX4">
    <Flex justifyContent="space-between" flexWrap="wrap" gap="spacingX2">
      <WaiverBadge text={waiver.badgeText} />
      <WaiverHomeCountdown validUntil={waiver.validUntil} />
    </Flex>
    <Flex justifyContent="space-between">
      <AmountRow amount={waiver.currentOutstandingAmount} onPress={onPressAmount} />
      {showCta && <WaiverActionButton ctaText={waiver.ctaText} fallbackTitle="Settle Now" onPress={onPressCta} />}
    </Flex>
    <WaiverSummaryText text={waiver.summaryText} fontSize={12} />
  </Box>
)
