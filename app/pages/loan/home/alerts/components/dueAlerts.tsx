/*
 * Builds the contents of the alerts that ask a member to repay: one for a due date, one for a
 * temporary limit and one for a coupon. Each takes its own data out of the props, hands the
 * remaining actions on to `DueAlterShell` and fills that shell with text. The first two share the
 * layout of `Warning`, while the coupon has its own, with a struck-out amount and a bar with a
 * clock. Which alert applies is decided before this point; only the amount left after the coupon
 * and the one-hour clock are worked out here. Amounts stay in minor units until they are
 * formatted.
 */
import { getAmountWithCurrency } from 'app/utils'
import { IconCoupons } from 'design-kit'
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LoanDuePayload, OverdueCouponPayload } from '../duePayloads'
import { INK, pad2 } from '../texts'
import { type DueAlertActions, DueAlterShell } from './DueAlterShell'
import { useHourCountdown } from './useHourCountdown'
import { Accent, STRUCK, Words } from './Words'

const Red = ({ children }: { children: ReactNode }) => <Accent color={INK.red}>{children}</Accent>

interface WarningProps {
  title: ReactNode
  figure: ReactNode
  unit?: string
  color?: string
  children?: ReactNode
}

/**
 * The unit is nested in the figure's text, so both stay on one line and shrink together if it gets
 * too narrow. It sets no colour of its own and takes that of the figure. Without children there is
 * no note, as for "today".
 */
const Warning = ({ title, figure, unit, color = INK.red, children }: WarningProps) => (
  <>
    <Words size={18} face="medium">
      {title}
    </Words>
    <Words size={34} face="number" color={color} style={styles.figure}>
      {figure}
      <Accent style={styles.unit}>{unit}</Accent>
    </Words>
    {children && (
      <Words color={INK.grey} style={styles.note}>
        {children}
      </Words>
    )}
  </>
)

/** Warns that a due date is near, today, or past. */
export function LoanDueAlertContent({ payload, ...actions }: DueAlertActions & { payload: LoanDuePayload }) {
  // A payload for "today" has no `days`, and its branch does not read the default of 0. For
  // "overdue" the number is already positive, because `createLoanDuePayload` turns the sign round.
  const { variant, days = 0, feeCents } = payload
  const unit = days > 1 ? ' Days' : ' Day'
  return (
    <DueAlterShell {...actions}>
      {variant === 'overdue' && (
        <Warning title="You are Overdue" figure={days} unit={unit}>
          Repay Now to avoid bad penalties <Red>(Long overdue record will be reported to Credit Bureau)</Red>
        </Warning>
      )}
      {variant === 'today' && (
        <Warning
          title={
            <>
              Your Due Date is <Red>Today</Red>
              {'\nRepay now to avoid late fees'}
            </>
          }
          figure={getAmountWithCurrency(feeCents)}
          unit="/day"
        />
      )}
      {variant === 'countdown' && (
        <Warning title="Due Date Count Down" figure={days} unit={unit} color={INK.teal}>
          Repay on time to <Red>avoid late fees</Red>
          {' and\nincrease loan amount'}
        </Warning>
      )}
    </DueAlterShell>
  )
}

/** Offers a temporary limit to an overdue member who repays now. `tempQuota` is in minor units. */
export const TempQuotaAlertContent = ({ tempQuota, ...actions }: DueAlertActions & { tempQuota: number }) => (
  <DueAlterShell {...actions}>
    <Warning title="Temporary Loan Amount" figure={getAmountWithCurrency(tempQuota)} color={INK.teal}>
      Repay your overdue bill to unlock it
    </Warning>
  </DueAlterShell>
)

/** Offers a coupon against the late fees. */
export function OverDueCouponAlertContent({
  payload,
  ...actions
}: DueAlertActions & { payload: OverdueCouponPayload }) {
  // Both are minor units. The result stops at 0 when the coupon is worth more than the fees: 30000
  // less a coupon of 50000 shows zero, not a negative amount.
  const { unpaidPenalty, couponAmount } = payload
  return (
    <DueAlterShell {...actions} repayTopGap={40} footer={<RepayCouponCountDownBar amountCents={couponAmount} />}>
      <Words size={18}>{'One-Time Repay Coupon\nYour Repay:'}</Words>
      <Words size={44} face="number" color={INK.red}>
        {getAmountWithCurrency(Math.max(unpaidPenalty - couponAmount, 0))}
      </Words>
      <Words size={16} style={STRUCK}>
        {getAmountWithCurrency(unpaidPenalty)}
      </Words>
      <Words size={13} color={INK.grey} style={styles.note}>
        Repay-coupon can offset part of late fees
      </Words>
    </DueAlterShell>
  )
}

/** Partly hidden behind the button. */
export function RepayCouponCountDownBar({ amountCents }: { amountCents: number }) {
  // The parts are drawn in the order in which `splitSeconds` creates them: hour, min, sec. Each
  // part except the hour gets a colon before it, so 3599 seconds become 0, 59 and 59 with two
  // colons between them.
  const clock = useHourCountdown()
  return (
    <View style={styles.bar}>
      <IconCoupons size={12} color={INK.red} />
      <Words size={10} color={INK.red} style={styles.offer}>
        Up to {getAmountWithCurrency(amountCents)}
      </Words>
      <Words size={10} color={INK.red}>
        Count Down
      </Words>
      {Object.entries(clock).map(([part, value]) => (
        <Fragment key={part}>
          {part !== 'hour' && (
            <Words size={10} color={INK.red}>
              :
            </Words>
          )}
          <Words size={10} color={INK.white} style={styles.digits}>
            {pad2(value)}
          </Words>
        </Fragment>
      ))}
    </View>
  )
}

/**
 * In `bar`, the bottom padding of 21 keeps the contents in the upper 23 of its 44 points, clear of
 * the part that is covered. It takes no touches, so it cannot block what lies under it. In
 * `digits`, the hidden overflow makes the rounded corners clip the background of a text.
 */
const styles = StyleSheet.create({
  figure: { marginTop: 10 },
  unit: { fontSize: 28 },
  note: { marginTop: 6 },
  bar: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 47,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 1.5,
    paddingHorizontal: 5,
    paddingBottom: 21,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#FFF0F0',
    pointerEvents: 'none',
  },
  offer: { flex: 1, textAlign: 'left' },
  digits: { width: 15, borderRadius: 3, overflow: 'hidden', backgroundColor: INK.red },
})
