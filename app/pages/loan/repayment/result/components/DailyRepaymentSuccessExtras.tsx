/*
 * Adds two cards to the result of a daily repayment: a running countdown to the next lock, and the
 * amount paid beside what is still overdue. The lock date of the order is parsed once per render
 * and handed to the countdown, which keeps its own clock. For other orders nothing is rendered.
 */
import { Card, Figure } from 'app/components'
import { getAmountWithCurrency, twoDigits, useInterval } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Heading, Note } from '../../components/parts'
import { formatLockLabel, parseLockDate } from '../../model'
import type { RepaymentOrder } from '../../service'
import { isDailyRepaymentOrder, partsUntil } from '../model'

const Cell = ({ value, unit }: { value: number; unit: string }) => (
  <Box
    flex={1}
    alignItems="center"
    paddingVertical="spacingX4"
    borderRadius="borderRadiusX4"
    backgroundColor="colorBackgroundGray"
  >
    <Figure size={20}>{twoDigits(value)}</Figure>
    <Text variant="fontT1" color="colorTextNormal">
      {unit}
    </Text>
  </Box>
)

/**
 * Ticks inside its own component, so that each second renders only the four cells again.
 */
function LockCountdown({ target }: { target: number }) {
  // Passes the function itself, which React calls for the first render only.
  const [now, setNow] = useState(Date.now)
  // Reads the clock at each tick instead of subtracting a second, so a late tick catches up by
  // itself. Once `now` reaches the target the delay becomes null and the ticking ends.
  useInterval(() => setNow(Date.now()), target > now ? 1000 : null)
  const { days, hrs, mins, secs } = partsUntil(target, now)
  return (
    <Flex role="timer" gap="spacingX4">
      <Cell value={days} unit="Days" />
      <Cell value={hrs} unit="Hrs" />
      <Cell value={mins} unit="Mins" />
      <Cell value={secs} unit="Secs" />
    </Flex>
  )
}

const Half = ({ title, amount }: { title: string; amount?: number }) => (
  <Box flex={1} alignItems="center" gap="spacingX2">
    <Note>{title}</Note>
    <Figure>{getAmountWithCurrency(amount)}</Figure>
  </Box>
)

/** Shown after a daily repayment of a financed phone: how long it stays unlocked, and what is still overdue. */
export function DailyRepaymentSuccessExtras({ orderData }: { orderData: RepaymentOrder }) {
  // Has to stay above the early return, because hooks must run in the same order on each render.
  const { colors } = useTheme()
  if (!isDailyRepaymentOrder(orderData)) return null
  // Undefined for a date that cannot be read. The lock card is then left out, while the amounts
  // still show.
  const target = parseLockDate(orderData.lockDate)
  return (
    <>
      {!!target && (
        <Card gap="spacingX6">
          <Heading textAlign="center">Next Lock in</Heading>
          <LockCountdown target={target} />
          <Flex
            alignSelf="center"
            gap="spacingX2"
            paddingHorizontal="spacingX6"
            paddingVertical="spacingX3"
            borderRadius="borderRadiusX8"
            backgroundColor="colorPrimarySecondary"
          >
            <IconFont name="LockFill" size={px(14)} color={colors.colorPrimary} />
            <Note numberOfLines={1} color="colorPrimary">
              Next Lock Time : {formatLockLabel(orderData.lockDate)}
            </Note>
          </Flex>
        </Card>
      )}
      <Card gap="spacingX6" flexDirection="row">
        <Half title="Amount Paid" amount={orderData.amountInfo?.amount} />
        <Box width={0.5} backgroundColor="colorSeparateLine" />
        <Half title="Overdue Remain" amount={orderData.backWardAmount} />
      </Card>
    </>
  )
}
