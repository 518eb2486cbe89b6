/*
 * Draws the label-and-value rows and notices around a loan: coupon, receiving account, saved
 * interest, the amount paid out and the warning about an expiring credit. The views take their
 * data as props and keep no choice; taps go to the caller's handlers, except on the information
 * mark, which owns its dialog. Coupon and account are built on the same row and can stand inside a
 * block or be one. Saved interest and the payout draw nothing when the plan has no such amounts.
 */
import { accAdd, accSub, amountFormat, getAmountWithCurrency, mediumFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { BorrowInfoDialog, type LoanInfo } from '../../../components/LoanInfoDialog'
import { Arrow } from '../../../components/parts'
import type { DialogControls } from '../../../components/useDialog'
import type { BorrowCoupon, CreditValidity, RepaymentPlan } from '../../service'
import { hasPlanCoupon } from '../plans'

/** The rows above and below the amount and the plan. */

interface InfoMarkProps {
  label: string
  info?: LoanInfo
  size?: number
  useThemePrimary?: boolean
}

/** An information icon with the dialog that it opens. */
export function InfoMark({ label, info, size = 14, useThemePrimary }: InfoMarkProps) {
  // The text travels with `show` at the tap. Without `info` the icon is still drawn, but a tap
  // does nothing.
  const dialog = useRef<DialogControls<LoanInfo>>(null)
  return (
    <>
      <IconFont
        name="information"
        size={px(size)}
        color={palette.grey}
        accessibilityLabel={label}
        onPress={() => info && dialog.current?.show(info)}
      />
      <BorrowInfoDialog ref={dialog} useThemePrimary={useThemePrimary} />
    </>
  )
}

interface RowProps {
  label: string
  /** Behind the label. */
  mark?: ReactNode
  value?: string
  /** Behind the value. */
  children?: ReactNode
  onPress?: () => void
}

/** A label and its value, within a block. */
export function Row({ label, mark, value, children, onPress }: RowProps) {
  // Without `onPress` the row is disabled and is no accessible element of its own, so a screen
  // reader can reach the texts and a mark inside it separately. The value takes the free width,
  // which pushes `children` to the right edge.
  return (
    <Pressable
      accessible={!!onPress}
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
    >
      <Text variant="fontT3" color="colorTextMain">
        {label}
      </Text>
      {mark}
      <Text color="colorTextMain" style={styles.value}>
        {value}
      </Text>
      {children}
    </Pressable>
  )
}

interface CouponViewProps {
  curRepaymentPlanData?: RepaymentPlan
  couponList?: BorrowCoupon[]
  /** The row is inside a block; otherwise it is a block itself. */
  isInnerStyle?: boolean
  onCouponViewClick: () => void
}

export function BorrowCouponView({ curRepaymentPlanData: plan, couponList = [], ...props }: CouponViewProps) {
  const offer = couponList.length ? `${couponList.length} available` : ''
  // A coupon on the plan outranks the count: its discount is shown with a minus. Without one,
  // three coupons read '3 available', and an empty list gives an empty string, for which the
  // orange label is not drawn.
  const value = hasPlanCoupon(plan) ? `- ${getAmountWithCurrency(plan?.coupon?.actualDiscountAmount)}` : offer
  return (
    <Box backgroundColor="white" style={!props.isInnerStyle && [styles.own, { height: px(50) }]}>
      <Row
        label="Coupon"
        mark={<IconFont name="information" size={px(16)} color={palette.grey} />}
        onPress={props.onCouponViewClick}
      >
        {!!value && (
          <Flex backgroundColor="colorAssistBackground" borderRadius="borderRadiusX2" style={styles.label}>
            <IconFont name="CouponsFill" size={px(16)} color={palette.orange} />
            <Text color="colorTextMain" style={mediumFont(px(12))}>
              {value}
            </Text>
          </Flex>
        )}
        <Arrow color={palette.grey} />
      </Row>
    </Box>
  )
}

interface ReceiveAccountProps {
  /**
   * 'Kovalo' is shown if this is missing or empty.
   */
  receiveAccount?: string
  /** The row is inside a block; otherwise it is a block itself. */
  itemType?: boolean
  /**
   * A minimum, so the row may grow with larger text.
   */
  height?: number
  onPress?: () => void
}

export const ReceiveAccountView = ({ receiveAccount, itemType, height = 50, onPress }: ReceiveAccountProps) => (
  <Box backgroundColor="white" justifyContent="center" minHeight={px(height)} style={!itemType && styles.own}>
    <Row label="Receiving Account" value={receiveAccount || 'Kovalo'} onPress={onPress} />
  </Box>
)

export function SavingInterestView({ currentRepaymentPlan: plan }: { currentRepaymentPlan?: RepaymentPlan }) {
  // Covers a missing plan as well as a discount that is missing or 0.
  if (!plan?.discountInterestSum) return null
  return (
    <Flex gap="spacingX2" paddingVertical="spacingX1" marginTop="spacingX2">
      <IconFont name="InterestSet" size={px(16)} color={palette.orange} />
      <Text variant="fontT1" color="colorTextMain" flexShrink={1}>
        Saving <Text style={styles.saved}>{getAmountWithCurrency(plan.discountInterestSum)}</Text> interest by fully
        borrowing
      </Text>
    </Flex>
  )
}

/** The amount that is paid out, if something is deducted from the loan. */
export function StampDutyView(props: { selectedRepaymentPlan?: RepaymentPlan; useThemePrimary?: boolean }) {
  // Both deductions default to 0, so one alone is enough for the box. The received amount is the
  // loan less their sum: 10,000 with a fee of 500 and a duty of 50 leaves 9,450. A missing loan
  // amount counts as 0.
  const { loanAmount, managementFeeSum: fee = 0, stampDuty = 0, stampDutyText } = props.selectedRepaymentPlan ?? {}
  const accent = useLoanAccent(props.useThemePrimary)
  // Without a deduction the payout equals the loan amount, and there is nothing to explain.
  if (!(fee > 0 || stampDuty > 0)) return null
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" style={styles.received}>
      <Text variant="fontT2" style={{ color: accent }}>
        Received amount：₦{amountFormat(accSub(loanAmount ?? 0, accAdd(stampDuty, fee)))}
      </Text>
      <Flex flexWrap="wrap" columnGap="spacingX5" rowGap="spacingX1">
        {fee > 0 && (
          <Text variant="fontT2" color="colorTextNormal">
            Management fee: ₦{amountFormat(fee)}
          </Text>
        )}
        {stampDuty > 0 && (
          <Flex gap="spacingX2">
            <Text variant="fontT2" color="colorTextNormal">
              Stamp duties: ₦{amountFormat(stampDuty)}
            </Text>
            <InfoMark
              label="About stamp duties"
              info={stampDutyText ? { title: 'Regarding stamp duties', content: stampDutyText } : undefined}
              useThemePrimary={props.useThemePrimary}
            />
          </Flex>
        )}
      </Flex>
    </Box>
  )
}

/**
 * 0 is given, but null and '' are not. The test is needed because `Number` turns both into 0,
 * which would pass as a valid count of days.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

/**
 * False unless the period and both counts are present; a missing record counts as having none.
 */
export function hasBorrowCreditValidityNotice(record?: CreditValidity) {
  const { validityPeriod, daysUntilValidityExpiry: days, creditReevaluationAdvanceDays: advance } = record ?? {}
  // The counts may be numbers or numeric strings. Text such as 'soon' becomes NaN and is turned
  // away.
  const areNumbers = [days, advance].every(value => isGiven(value) && Number.isFinite(Number(value)))
  // The limit is included: with an advance of 7, the notice appears at 7 days left but not at 8.
  return isGiven(validityPeriod) && areNumbers && Number(days) <= Number(advance)
}

export const getBorrowCreditValidityNoticeText = (days?: number | string) => `Your credit will expire in ${days} days.`

/**
 * Prints whatever it receives. `hasBorrowCreditValidityNotice` is a separate test that has to come
 * first, or missing days would read 'undefined'.
 */
export function BorrowCreditValidityBanner(props: Pick<CreditValidity, 'daysUntilValidityExpiry'>) {
  const { theme } = useTheme()
  return (
    <Flex style={[styles.banner, { backgroundColor: theme === 'dark' ? '#3D2E1A' : '#FFF4E5' }]}>
      <IconFont name="warningFilled" size={px(16)} color={palette.orange} />
      <Text variant="fontT3" flexShrink={1} style={{ color: palette.orange }}>
        {getBorrowCreditValidityNoticeText(props.daysUntilValidityExpiry)}
      </Text>
    </Flex>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(4), minHeight: px(40), paddingVertical: px(4) },
  value: { flex: 1, textAlign: 'right', ...mediumFont(px(14)) },
  own: { justifyContent: 'center', marginTop: px(12), paddingHorizontal: px(16) },
  label: { gap: px(4), height: px(24), paddingHorizontal: px(8) },
  saved: { color: palette.orange, fontWeight: '500' },
  received: { gap: px(2), marginTop: px(10), paddingHorizontal: px(12), paddingVertical: px(8) },
  banner: { gap: px(8), paddingVertical: px(10), paddingHorizontal: px(16) },
})
