/*
 * Renders a granted application for a higher installment limit. The new limit is announced first,
 * then comes a card with what can be borrowed now, followed by a temporary amount and an offer of
 * cash loans if there are any. The figures come from raiseFigures in the model, where missing
 * numbers are 0, so most parts appear only above 0. The available balance is the exception: it
 * stays undefined until the cash data is loaded.
 */
import { Card } from 'app/components'
import { daysFromToday, getAmountWithCurrency, useToday, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { CreditPicture } from '../components/CreditPicture'
import { AmountAndPeriod, Strong, TickLine } from './components/parts'
import { type RaiseFigures, spanText } from './model'

/**
 * Without onBorrow the borrow button is not drawn. Without onViewCash the cash offer is still
 * drawn, but pressing it has no effect.
 */
type Actions = { onBorrow?: () => void; onViewCash?: () => void }

/**
 * The hint announces the new credit limit, whereas the card below it shows the available balance,
 * so the two amounts can differ. raiseFigures copies cashCreditLimit from creditLimit, which means
 * the cash offer appears for any limit above 0.
 */
export function InstallmentRaiseOpenSuccess({ onBorrow, onViewCash, ...offer }: RaiseFigures & Actions) {
  return (
    <Box paddingVertical="spacingX8">
      <Box alignItems="center" gap="spacingX4">
        <CreditPicture name="credit-success" width={72} />
        <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain">
          Successfully!
        </Text>
        <InstallmentRaiseHint amount={offer.creditLimit} day={offer.maxLoanDay} terms={offer.term} />
      </Box>
      <BorrowCard {...offer} amount={offer.availableBalance} period={offer.maxLoanDay} onBorrow={onBorrow} />
      {offer.cashCreditLimit > 0 && (
        <MoreLoanService amount={offer.cashExampleAmount} interest={offer.cashMinInterestRate} onView={onViewCash} />
      )}
    </Box>
  )
}

/**
 * The parent centres its children; stretching this box to the full width lets the ticked lines
 * start at the left and wrap within the page.
 */
export function InstallmentRaiseHint({ amount, day, terms }: { amount: number; day: number; terms: number }) {
  const color = useLoanAccent()
  return (
    <Box gap="spacingX4" marginVertical="spacingX2" alignSelf="stretch" paddingHorizontal="spacingX8">
      <TickLine color={color}>
        The loanable amount is <Strong>{getAmountWithCurrency(amount, true)}</Strong>
      </TickLine>
      <TickLine color={color}>
        Borrowing term of <Strong>{day}</Strong> days, repayment in <Strong>{terms}</Strong> installments
      </TickLine>
    </Box>
  )
}

type BorrowCardProps = Pick<
  RaiseFigures,
  | 'exampleAmount'
  | 'exampleLoanDailyAmount'
  | 'tempQuota'
  | 'tempQuotaExpirationDate'
  | 'termSpanUnit'
  | 'termSpan'
  | 'term'
> & {
  /** Not shown while it is undefined. */
  amount?: number
  period: number
  onBorrow?: () => void
}

/**
 * The remaining props stay together in more, from which the expiry date, the daily cost and
 * onBorrow are read below.
 */
export function BorrowCard({
  amount,
  period,
  term,
  termSpan,
  termSpanUnit,
  exampleAmount,
  tempQuota,
  ...more
}: BorrowCardProps) {
  // A missing date counts as 0 days, and so does a date already past: -2 would be raised to 0.
  // useToday is a hook, so this line must run on every render, whether or not there is a temporary
  // amount to show.
  const daysLeft = Math.max(daysFromToday(more.tempQuotaExpirationDate, useToday()) ?? 0, 0)
  // Each line has a condition of its own, so any of them can be absent. The amount is compared
  // with undefined so that a balance of 0 still shows, while a term or example of 0 means there is
  // nothing to tell. A term of 3 with a termSpan of 30 and the unit "D" reads "3 terms of 30
  // days".
  return (
    <>
      <Card marginTop="spacingX6" gap="spacingX4">
        {amount !== undefined && <AmountAndPeriod label="Available Amount" amount={amount} days={period} />}
        {term > 0 && (
          <Text variant="fontT2" color="colorTextNormal">
            {spanText(term, 'term')} of {spanText(termSpan, termSpanUnit === 'M' ? 'month' : 'day')}
          </Text>
        )}
        {exampleAmount > 0 && (
          <Text variant="fontT2" color="colorTextNormal">
            {wholeNaira(exampleAmount)} costs {getAmountWithCurrency(more.exampleLoanDailyAmount)} a day
          </Text>
        )}
        {more.onBorrow && <LoanButton title="Borrow Now" marginTop="spacingX2" onPress={more.onBorrow} />}
      </Card>
      {tempQuota > 0 && <TempAmountCard amount={tempQuota} days={daysLeft} />}
    </>
  )
}

/**
 * Expects days to be 0 or more, which BorrowCard sees to. The strip, the point and the flame are
 * absolutely positioned ornaments and don't move the text.
 */
export function TempAmountCard({ amount, days }: { amount: number; days: number }) {
  const { colors, theme } = useTheme()
  // The fixed brown is for the light theme; the dark theme uses its own accent.
  const color = theme === 'dark' ? colors.colorAssist : '#906948'
  return (
    <Card paddingVertical="spacingX6" marginTop="spacingX8">
      <LinearGradient colors={['#FFF4E5', '#FFCB7F']} style={styles.tab} />
      <CreditPicture name="cl_top_point" width={16} height={7} style={styles.point} />
      <CreditPicture name="cl_temp_amount_fire" width={20} style={styles.flame} />
      <Flex justifyContent="space-between" flexWrap="wrap" gap="spacingX2">
        <Flex gap="spacingX2">
          <Text variant="fontT2" style={{ color }}>
            Temporary Amount: {getAmountWithCurrency(amount)}
          </Text>
          <IconFont name="WarningOutline" size={px(12)} color={color} />
        </Flex>
        <Text variant="fontT1" color="colorTextAssist">
          Limited time: <Text color="colorAssist">{spanText(days, 'day')}</Text>
        </Text>
      </Flex>
    </Card>
  )
}

/** `interest` is the daily rate, as a fraction. */
export function MoreLoanService({
  amount,
  interest,
  onView,
}: {
  amount: number
  interest: number
  onView?: () => void
}) {
  const backgroundColor = useLoanAccent()
  // The whole card is the button, and the "View" box is only drawn to look like one. The daily
  // interest is the example amount times the rate: 5000 at 0.001 comes to 5, in the same unit as
  // the amount.
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onView}>
      <Card marginTop="spacingX6" flexDirection="row" alignItems="center" gap="spacingX4">
        <Box flex={1} gap="spacingX3">
          <Flex gap="spacingX3">
            <CreditPicture name="cl_duel_cash_header" width={20} />
            <Text variant="fontT3_M" color="colorTextMain">
              More Loan Services
            </Text>
          </Flex>
          <Text variant="fontT2" color="colorTextAssist">
            Borrow {getAmountWithCurrency(amount)} Daily interest only{' '}
            <Text color="colorAssist">{getAmountWithCurrency(amount * interest, true)}</Text>
          </Text>
        </Box>
        <Box
          paddingHorizontal="spacingX6"
          paddingVertical="spacingX2"
          borderRadius="borderRadiusX8"
          style={{ backgroundColor }}
        >
          <Text variant="fontT2" color="iconWhite">
            View
          </Text>
        </Box>
      </Card>
    </TouchableOpacity>
  )
}

/**
 * The negative tops place the point and the flame partly above the card's upper edge, so the card
 * must not clip its contents, and the margin above it leaves them room. Lengths are passed through
 * px by hand, because React Native's own StyleSheet does no scaling.
 */
const styles = StyleSheet.create({
  tab: { position: 'absolute', right: 0, top: px(10), bottom: px(10), width: px(4) },
  point: { position: 'absolute', left: px(32), top: px(-6) },
  flame: { position: 'absolute', right: px(12), top: px(-10) },
})
