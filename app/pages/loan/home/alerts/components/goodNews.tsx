/*
 * Draws the bodies of the alerts that tell a member about something new they can use.
 * `UnfreezeBody` is the common layout, and the other two only choose its message, button and
 * action. The cash loan also fills the space above the button with the amount and, when the
 * back-end supplied a plan, a table of costs. Nothing is loaded or stored here, and a press just
 * calls the function that was passed in.
 */
import { palette } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatLoanHomeAmount } from '../../../shared/amounts'
import type { CashLoanOpenPayload, DirectBorrowPayload } from '../openingPayloads'
import { INK } from '../texts'
import { PrimaryButton } from './AlertModalShell'
import { Accent, STRUCK, Words } from './Words'

/** The alerts with good news, for the plain card of `AlertModalShell`. */

interface GoodNewsProps {
  message: string
  cta: string
  onPress: () => void
  /** Between the message and the button. */
  children?: ReactNode
}

export const UnfreezeBody = ({ message, cta, onPress, children }: GoodNewsProps) => (
  <>
    <View style={styles.mark}>
      <Words size={26} face="medium" color={INK.white}>
        ✓
      </Words>
    </View>
    <Words size={20} face="medium">
      Congratulations!
    </Words>
    <Words color={INK.grey} style={styles.message}>
      {message}
    </Words>
    {children}
    <PrimaryButton title={cta} marginTop={20} onPress={onPress} />
  </>
)

/**
 * The amount is left out at 0. Comparing with 0 matters, since a bare number outside a text is an
 * error in React Native. The costs need `hasRepaymentPlan`, because without a plan the payload
 * carries example figures that must not appear as the member's own.
 */
export const CashLoanOpenBody = ({ payload, onBorrow }: { payload: CashLoanOpenPayload; onBorrow: () => void }) => (
  <UnfreezeBody message="Your cash loan is ready to use." cta="Borrow" onPress={onBorrow}>
    {payload.amount > 0 && (
      <Words size={34} face="number" color={INK.teal} style={styles.message}>
        {formatLoanHomeAmount(payload.amount)}
      </Words>
    )}
    {payload.variant === 'directBorrow' && payload.hasRepaymentPlan && <Costs {...payload} />}
  </UnfreezeBody>
)

/**
 * Only a missing amount stays undefined and so loses its row; an amount of 0 still goes through
 * the formatter.
 */
const amountIfAny = (amount?: number) => (amount === undefined ? undefined : formatLoanHomeAmount(amount))

function Costs(plan: DirectBorrowPayload) {
  // A row without a value is dropped. A term of 30 becomes "30 Days", while a term of 0 or none
  // removes the row. Only the interest can have a struck-out earlier amount.
  const rows = [
    { label: 'Loan Term', value: plan.loanTermDays && `${plan.loanTermDays} Days` },
    { label: 'Interest', value: amountIfAny(plan.interestAmount), before: amountIfAny(plan.interestOriginalAmount) },
    { label: 'Service Fee', value: amountIfAny(plan.serviceFee) },
    { label: 'Stamp Duty', value: amountIfAny(plan.stampDuty) },
  ].filter(({ value }) => value)
  return (
    <View style={styles.costs}>
      {rows.map(({ label, value, before }) => (
        <View key={label} style={styles.row}>
          <Words size={13} color={INK.grey}>
            {label}
          </Words>
          <Words size={13}>
            <Accent style={STRUCK}>{before}</Accent> {value}
          </Words>
        </View>
      ))}
      {!!plan.stampDutyText && (
        <Words size={11} color={INK.grey}>
          {plan.stampDutyText}
        </Words>
      )}
    </View>
  )
}

interface InstallmentChangeProps {
  /** The member may borrow while the last loan is still open. */
  allowJoinBorrow: boolean
  onBorrow: () => void
  onClose: () => void
}

/**
 * One flag decides the message, the button's title and its action, and the three must change
 * together: a button that says "OK" closes the alert and never starts a loan.
 */
export const InstallmentChangeBody = ({ allowJoinBorrow, onBorrow, onClose }: InstallmentChangeProps) => (
  <UnfreezeBody
    message={`Your loan account now offers installments. ${allowJoinBorrow ? 'You can borrow now.' : 'They apply from your next loan.'}`}
    cta={allowJoinBorrow ? 'Borrow' : 'OK'}
    onPress={allowJoinBorrow ? onBorrow : onClose}
  />
)

const styles = StyleSheet.create({
  mark: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    marginBottom: 12,
    borderRadius: 28,
    backgroundColor: INK.teal,
  },
  message: { marginTop: 6 },
  costs: { gap: 8, marginTop: 12, padding: 12, borderRadius: 12, backgroundColor: palette.mist },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
})
