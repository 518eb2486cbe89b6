/*
 * Supplies the cards of a Velto account: the notice of a frozen limit, the limits, the bill to
 * repay and the credit offer. They hold no state and request nothing. Values come in as props
 * taken from the finance page, and presses leave through callbacks, except in the freeze notice,
 * which navigates by itself. The caller decides which cards to draw and must have checked that the
 * account or debt is there.
 */
import RNBridge from 'app/bridge'
import { Card, Figure } from 'app/components'
import { formatLocalTime, getAmountWithCurrency, isFastClick } from 'app/utils'
import { Box, Flex, IconFont, isIOS, px, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { Arrow } from '../../components/parts'
import { Heading, Note } from '../../repayment'
import { amountText, formatLoanHomeAmount } from '../../shared/amounts'
import type { FinancePage } from '../service'

/**
 * The native side gets a full deep link on iOS and a plain route path on other platforms, so a
 * change of target has to be made in both.
 */
export const toUnfreeze = () =>
  RNBridge.navigateToPage(isIOS() ? 'kovalo://finance/unfreeze' : '/credit_score/unfreeze_activity')

/**
 * The whole card is one button. When isFastClick returns true, the || stops before toUnfreeze, so
 * a quick second tap does not open the page twice.
 */
export function Freeze() {
  const { colors } = useTheme()
  return (
    <Pressable accessibilityRole="button" onPress={() => isFastClick() || toUnfreeze()}>
      <Card flexDirection="row" alignItems="center" padding="spacingX6" gap="spacingX4">
        <Flex
          width={px(20)}
          height={px(20)}
          justifyContent="center"
          borderRadius="borderRadiusX5"
          backgroundColor="colorError"
        >
          <IconFont name="LockFill" size={px(12)} color="#FFFFFF" />
        </Flex>
        <Note flex={1} color="colorTextMain" fontSize={px(11)}>
          {'Your Velto credit limit has been frozen due to late\n repayment. '}
          <Heading size={11} textDecorationLine="underline">
            How to unfreeze
          </Heading>
        </Note>
        <Arrow color={colors.colorTextMain} />
      </Card>
    </Pressable>
  )
}

/**
 * Both amounts are optional in the account and go to amountText as they are, so a missing limit is
 * left to that helper.
 */
export function LimitCard({ account }: { account: NonNullable<FinancePage['yaCardAccount']> }) {
  const accent = useLoanAccent()
  return (
    <Card gap="spacingX2" paddingVertical="spacingX10" style={{ backgroundColor: accent }}>
      <Note color="iconWhite">Available Limit</Note>
      <Figure size={32} color="iconWhite">
        {amountText(account.availableBalance)}
      </Figure>
      <Note color="iconWhite">Total Limit {amountText(account.creditQuota)}</Note>
    </Card>
  )
}

/**
 * The due line is left out when repaymentDateStamp is missing or 0, which would otherwise be
 * formatted as a date. The amount itself is drawn even if it is 0.
 */
export const OutstandingBill = (props: {
  debt: NonNullable<FinancePage['userOutstandingInfoResp']>
  onRepay: () => void
}) => (
  <Card gap="spacingX6" flexDirection="row" alignItems="center">
    <Box flex={1} gap="spacingX1">
      <Note>Amount to Repay</Note>
      <Figure size={20}>{getAmountWithCurrency(props.debt.billOutstandingAmount)}</Figure>
      {!!props.debt.repaymentDateStamp && (
        <Note>Due on {formatLocalTime(props.debt.repaymentDateStamp, 'MMM DD')}</Note>
      )}
    </Box>
    <LoanButton block={false} size="small" title="Repay" style={{ alignSelf: 'center' }} onPress={props.onRepay} />
  </Card>
)

/** Without `onPress` the offer is not available until the bill is repaid. */
export function CreditBanner({ amount, onPress }: { amount: number; onPress?: () => void }) {
  // Whether onPress is given settles three things together: if the card can be pressed, which note
  // it shows and if it has an arrow. An amount of 0 gives the heading without a figure.
  const accent = useLoanAccent()
  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={onPress}>
      <Card gap="spacingX6" flexDirection="row" alignItems="center">
        <IconFont name="UpdateFill" size={px(28)} color={accent} />
        <Box flex={1} gap="spacingX1">
          <Heading>
            {amount ? `Get up to ${formatLoanHomeAmount(amount)} on your card` : 'Get credit on your card'}
          </Heading>
          <Note>{onPress ? 'Pay now and repay later with VeltoPay' : 'Repay your bill to upgrade to VeltoPay'}</Note>
        </Box>
        {onPress && <Arrow />}
      </Card>
    </Pressable>
  )
}
