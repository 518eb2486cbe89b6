/*
 * Presents the state of a financed phone and the make-up of a payment for it. The header chooses
 * one of two looks from the lock state, the breakdown lists the parts of an amount through a
 * shared row, and the hint tells what a temporary unlock costs. Nothing is fetched or stored here:
 * the pieces render what the caller passes, and a header or breakdown without a plan renders
 * nothing.
 */
import { CachedImageView, Card, Figure } from 'app/components'
import { staticFile } from 'app/constants'
import { counted, getAmountWithCurrency, numberFont, payableNaira } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { Heading, Line, Note } from '../../components/parts'
import { formatLockDate } from '../../model'
import { dayCount, formatNairaLabel, isLocked } from '../model'
import type { MobileInstallmentRepaymentInfo } from '../service'

// UNCONFIRMED(operations): this address.
const PHONE = staticFile('loan/cards/phone.png')

/**
 * Has the same keys as ACTIVE, so the header can take either without further cases. `color` does
 * double duty: with "Background" appended it must also name a colour of the theme.
 */
const LOCKED = { word: 'Locked', when: 'Lock in ', count: 'Locked', icon: 'LockFill', color: 'colorError' } as const
const ACTIVE = {
  word: 'Active',
  when: 'Active Until: ',
  count: 'Usage Left',
  icon: 'checkCircleFilled',
  color: 'colorSuccess',
} as const

/** The phone, and how long it has been locked or stays unlocked. */
export function DeviceStatusHeader({
  plan,
  onRefresh,
}: {
  plan?: MobileInstallmentRepaymentInfo
  onRefresh?: () => void
}) {
  const { colors } = useTheme()
  if (!plan) return null
  const locked = isLocked(plan)
  const { word, when, count, icon, color } = locked ? LOCKED : ACTIVE
  // Falls back to brand and type, leaving out an absent one so that no stray space remains. If the
  // result is empty, the heading is omitted and the status badge stands alone.
  const name = plan.marketName || [plan.brand, plan.type].filter(Boolean).join(' ')
  // If this comes out empty, the line under the name shows the bare status word, since "Lock in "
  // or "Active Until: " would otherwise lead to nothing.
  const date = formatLockDate(plan.lockDate, !locked)
  const card = (
    <Card flexDirection="row" alignItems="center" gap="spacingX5">
      <CachedImageView source={{ uri: PHONE }} style={{ width: px(22), height: px(39) }} />
      <Box flex={1} gap="spacingX2">
        <Flex gap="spacingX3">
          {!!name && (
            <Heading numberOfLines={1} flexShrink={1}>
              {name}
            </Heading>
          )}
          <Flex
            gap="spacingX1"
            paddingHorizontal="spacingX2"
            paddingVertical="spacingX1"
            borderRadius="borderRadiusX2"
            backgroundColor={`${color}Background`}
          >
            <IconFont name={icon} size={px(10)} color={colors[color]} />
            <Text variant="fontT1" color={color}>
              {word}
            </Text>
          </Flex>
        </Flex>
        <Flex gap="spacingX2">
          <Note flexShrink={1}>{date ? when + date : word}</Note>
          {locked && onRefresh && <IconFont name="Refresh" size={px(12)} color={colors.colorTextNormal} />}
        </Flex>
      </Box>
      <Box alignItems="flex-end" gap="spacingX2">
        <Figure color={color}>{(locked ? plan.lockDay : plan.remainingDays) ?? 0} Days</Figure>
        <Note>{count}</Note>
      </Box>
    </Card>
  )
  // The same condition shows the refresh icon inside the card, so icon and press go together. An
  // active phone gets the plain card even when a handler is passed.
  return locked && onRefresh ? (
    <Pressable accessibilityRole="button" onPress={onRefresh}>
      {card}
    </Pressable>
  ) : (
    card
  )
}

export function DetailRow({ label, amountCents, badge }: { label: string; amountCents?: number; badge?: string }) {
  // Undefined hides the row, while 0 is a real amount and is shown. The breakdown replaces missing
  // figures by 0 before calling, so its rows stay in place.
  if (amountCents === undefined) return null
  const chip = badge && (
    <Box paddingHorizontal="spacingX2" borderWidth={0.5} borderColor="colorPrimary" borderRadius="borderRadiusX2">
      <Text variant="fontT1" color="colorPrimary">
        {badge}
      </Text>
    </Box>
  )
  return (
    <Line
      title={label}
      mark={chip}
      value={getAmountWithCurrency(amountCents)}
      valueStyle={{ fontFamily: 'KovaloNum-Medium' }}
    />
  )
}

interface AmountBreakdownProps {
  plan?: Pick<
    MobileInstallmentRepaymentInfo,
    'unpaidAmount' | 'totalDayRepayAmount' | 'backWardSettleAmount' | 'penalty'
  >
  /**
   * Comes from the caller and not from the plan, whose picked fields do not include a number of
   * days.
   */
  unlockDay: number
}

/** The parts of a payment for a financed phone. */
export const AmountBreakdown = ({ plan, unlockDay }: AmountBreakdownProps) =>
  plan && (
    <Box gap="spacingX5">
      <Flex justifyContent="space-between">
        <Heading>Repayment Amount</Heading>
        <Text color="colorTextMain" style={numberFont(px(14))}>
          {plan.unpaidAmount === undefined ? '-' : getAmountWithCurrency(plan.unpaidAmount)}
        </Text>
      </Flex>
      <DetailRow label="Unlock Amount" amountCents={plan.totalDayRepayAmount ?? 0} badge={dayCount(unlockDay)} />
      <DetailRow label="Overdue Catch-up Amount" amountCents={plan.backWardSettleAmount ?? 0} />
      <DetailRow label="Default Interest" amountCents={plan.penalty ?? 0} />
    </Box>
  )

interface TempUnlockHint {
  /** "min": the minimum amount that unlocks the phone. */
  type: string
  /**
   * Read for the type "min" alone; any other type uses `inputAmount` and `days`, where missing
   * days count as 0.
   */
  minAmount?: number
  inputAmount?: number
  days?: number
}

export function TempUnlockHintView({ data: { type, minAmount, inputAmount, days } }: { data: TempUnlockHint }) {
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX3" padding="spacingX4" borderRadius="borderRadiusX4" backgroundColor="colorErrorBackground">
      <IconFont name="Unlock" size={px(14)} color={colors.colorError} />
      <Note flex={1} color="colorError">
        {type === 'min'
          ? `Only repay ${formatNairaLabel(payableNaira(minAmount))} to unlock the phone`
          : `Repay ${formatNairaLabel(payableNaira(inputAmount))} to unlock ${counted(days ?? 0, 'day')}`}
      </Note>
    </Flex>
  )
}
