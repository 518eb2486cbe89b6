/*
 * Shows one card in two forms: a coupon with its voucher, or a reminder with the amount to be
 * repaid. The type string is first resolved to flags, and these together with the pop-up data
 * yield the amounts, the button title and the fields of the due line. The flags then decide which
 * parts are drawn and whether the button leads to borrowing or to repaying. The card keeps no
 * state of its own and leaves closing to its caller.
 */
import { Celebration, VoucherGround } from 'app/assets/loan/home/offers'
import { getAmountWithCurrency, useToday } from 'app/utils'
import { LinearGradient } from 'design-kit'
import Calendar from 'lucide-react-native/icons/calendar'
import { StyleSheet, View } from 'react-native'
import type { LoanHomePopUps } from '../../../api/financeService'
import { getDayInfo, INK, resolveCouponGuideFlags, resolveGuideAmounts, stripCurrencySymbol } from '../texts'
import { AlertModalShell, BARE_CARD, CloseRing, PrimaryButton } from './AlertModalShell'
import { Ribbon } from './InstallmentOpenAlertContent'
import { Accent, Words } from './Words'

interface CouponGuideProps {
  type: string
  pop: LoanHomePopUps
  onClose: () => void
  onBorrow: () => void
  onRepay: () => void
}

/** A coupon for the next loan or repayment, or a reminder to repay with its reward. */
export function CouponGuideAlertContent({ type, pop, onClose, onBorrow, onRepay }: CouponGuideProps) {
  const flags = resolveCouponGuideFlags(type)
  // `isCoupon` selects the form of the card, `isRepay` the voucher's wording and the button's
  // handler, and `isNotifyA` the promotion text with its reward amount.
  const { isCoupon, isRepay, isNotifyA } = flags
  // The flags must be resolved first, since the amounts depend on them. `due` collects the
  // remaining fields and is spread into `DueLine`, so it has to keep satisfying the props of that
  // component.
  const { amount, maxReduceAmount, buttonTitle, ...due } = resolveGuideAmounts(pop, flags)
  return (
    <AlertModalShell visible onClose={onClose} showClose={false} cardStyle={[BARE_CARD, styles.frame]}>
      <Celebration />
      <Ribbon>Limited time benefits</Ribbon>
      <View style={styles.card}>
        <LinearGradient colors={[INK.wash, INK.white]} style={styles.wash} />
        {isCoupon ? (
          <Coupon amount={amount} isRepay={isRepay} />
        ) : (
          <>
            <Words color={INK.grey}>Amount to be repaid</Words>
            <Words size={32} face="number" color={INK.teal}>
              {getAmountWithCurrency(amount)}
            </Words>
          </>
        )}
        <DueLine {...due} />
        {!isCoupon && (
          <View style={styles.promotion}>
            <Words size={12}>
              {isNotifyA ? 'Repay and get a loan increase ' : 'Pay now to activate the 6-month installment service'}
              {isNotifyA && <Accent color={INK.teal}>{getAmountWithCurrency(maxReduceAmount)}</Accent>}
            </Words>
          </View>
        )}
        <PrimaryButton title={buttonTitle} marginTop={isCoupon ? 12 : -25} onPress={isRepay ? onRepay : onBorrow} />
      </View>
      <CloseRing onPress={onClose} style={styles.close} />
    </AlertModalShell>
  )
}

/** The `amount` of a voucher is in minor units, that of an interest discount in hundredths of a percent. */
function Coupon({ amount, isRepay }: { amount: number; isRepay: boolean }) {
  const word = stripCurrencySymbol(getAmountWithCurrency(amount))
  // The voucher shows the amount as money with a minus sign. The discount is cut to a whole
  // percentage, not rounded: 1250 / 100 is 12.5, which shows as 12%, and anything below 100 shows
  // as 0%.
  return (
    <>
      <Words face="medium">
        {isRepay
          ? `Congratulations on receiving the ${word} repayment voucher, valid for the day`
          : `Congratulations on getting a ${word} discount loan coupon`}
      </Words>
      <View style={styles.voucher}>
        <VoucherGround />
        <View style={styles.value}>
          <Words size={22} face="number" color={INK.white}>
            {isRepay ? `-${getAmountWithCurrency(amount)}` : `${Math.trunc(amount / 100)}%`}
            {!isRepay && <Accent style={styles.off}> off</Accent>}
          </Words>
          <Words size={12} color={INK.white}>
            {isRepay ? 'Repayment Voucher' : 'Interest discount'}
          </Words>
        </View>
        <Words size={11} color={INK.white} style={styles.stub}>
          {'Valid for\nthe day'}
        </Words>
      </View>
    </>
  )
}

/**
 * An overdue fee takes precedence over the day text, and with neither of them the line is left
 * out.
 */
function DueLine({ overdueDays, fee, timestamp }: { overdueDays: number; fee: number; timestamp: number }) {
  // Calls its hook before the returns below, so the order of hooks is the same on every render.
  const day = getDayInfo(timestamp, useToday())
  // Both values must be non-zero. With 3 overdue days but a fee of 0, the code goes on to the day
  // text. One day reads 'day', and 2 or more read 'days'.
  if (overdueDays && fee) {
    return (
      <Words size={12} color={INK.grey} style={styles.due}>
        Overdue <Accent color={INK.red}>{overdueDays}</Accent> {overdueDays > 1 ? 'days' : 'day'}, Overdue fee{' '}
        <Accent color={INK.red}>{getAmountWithCurrency(fee)}</Accent>
      </Words>
    )
  }
  // Without day information there is nothing to say, and the button moves up.
  if (!day) return null
  return (
    <View style={[styles.day, styles.due]}>
      <Calendar size={14} color={day.color} />
      <Words size={12} color={day.color}>
        {day.text}
      </Words>
    </View>
  )
}

/**
 * On a reminder the button has a top margin of -25 and so covers part of the promotion box. The
 * box's bottom padding of 33 makes up for it: 33 - 25 = 8 stays free below the text, the same as
 * its other paddings.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: 360 },
  card: { padding: 20, paddingTop: 36, borderRadius: 24, overflow: 'hidden', backgroundColor: INK.white },
  wash: { position: 'absolute', top: 0, left: 0, right: 0, height: 120 },
  voucher: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', width: 208, height: 72, marginTop: 12 },
  value: { width: 144 },
  off: { fontSize: 14 },
  stub: { flex: 1 },
  due: { marginTop: 10 },
  day: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  promotion: { marginTop: 16, padding: 8, paddingBottom: 33, borderRadius: 12, backgroundColor: INK.wash },
  close: { width: 22, height: 22, marginTop: 18 },
})
