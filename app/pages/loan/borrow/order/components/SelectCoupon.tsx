/*
 * Draws loan coupons as tickets and lets the member pick one of them, or none, in a sheet. The
 * exported sheets are one shared component with different looks. A tap changes just the sheet's
 * own highlight; the caller learns of it when Confirm calls `onChange`. The highlight is worked
 * out on each render from the last tap, the coupon of the chosen plan and the list, so a new plan
 * coupon replaces an old tap.
 */
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { px } from 'design-kit'
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { LoanCouponTicket } from '../../../components/LoanCouponTicket'
import { type DialogRef, useDialog } from '../../../components/useDialog'
import type { BorrowCoupon } from '../../service'
import { isBusinessLoanAccount } from '../plans'
import { ChoiceMark, Sheet } from './sheets'

const UNITS: Record<number, string> = { 1: 'Days Free', 2: '% Off' }

/** The sheet needs this time to lay out its rows, in ms. */
const BEFORE_SCROLLING = 80

interface SheetProps {
  ref: DialogRef
  couponList?: BorrowCoupon[]
  /** The coupon of the chosen plan. */
  lastCoupon?: BorrowCoupon | null
  /** -1 and null: no coupon. */
  onChange: (index: number, coupon: BorrowCoupon | null) => void
}

interface Look {
  isBusiness?: boolean
  /** The ticket wears the loan brand's colours. */
  isBranded: boolean
  /** If the member has no coupon yet, the first one is selected. */
  proposesFirst?: boolean
}

function CouponItem({ item, isBusiness, isBranded }: Look & { item: BorrowCoupon }) {
  const accent = useLoanAccent(isBusiness)
  // A missing type counts as 0, which has no unit. `stub` is then undefined, and spreading it
  // passes no value or unit to the ticket.
  const unit = UNITS[item.discountType ?? 0]
  const stub = unit ? { value: item.couponDiscountInfo, unit } : undefined
  return <LoanCouponTicket coupon={item} isBranded={isBranded} highlight={accent} {...stub} style={styles.ticket} />
}

function CouponSheet({ ref, couponList = [], lastCoupon, onChange, ...look }: SheetProps & Look) {
  const { visible, hide } = useDialog(ref)
  const accent = useLoanAccent(look.isBusiness)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // The y position of each row by its place, filled in by `onLayout` and read by the scroll below.
  // It is a ref, so that measuring causes no render.
  const tops = useRef<number[]>([])

  // -1 without a plan coupon, and also when the list does not contain its id.
  const applied = lastCoupon ? couponList.findIndex(({ couponId }) => couponId === lastCoupon.couponId) : -1
  const [touched, setTouched] = useState<{ applied: number; index: number }>()
  // A tap counts as long as `applied` is what it was at the tap. If the plan's coupon moves from
  // place 2 to 0, a tap on 3 is dropped and 0 is highlighted.
  if (touched && touched.applied !== applied) setTouched(undefined)
  // `??` keeps a touched -1, so tapping the chosen coupon again really clears it, even where the
  // first one would be proposed.
  const index = touched?.index ?? (applied < 0 && look.proposesFirst && couponList.length ? 0 : applied)

  useEffect(() => {
    // Place 0 is at the top anyway, and -1 has no row to scroll to.
    if (!visible || index <= 0) return
    const scroll = () => list.current?.scrollTo({ y: Math.max(tops.current[index] ?? 0, 0), animated: true })
    const timer = setTimeout(scroll, BEFORE_SCROLLING)
    // Closing the sheet or choosing another row within the delay cancels the pending scroll.
    return () => clearTimeout(timer)
  }, [visible, index])

  return (
    <Sheet visible={visible} title="Select Coupon" onClose={hide}>
      <ScrollView ref={list} showsVerticalScrollIndicator={false} style={styles.list}>
        {couponList.map((coupon, place) => (
          <View
            key={coupon.couponId ?? `coupon_${place}`}
            style={styles.row}
            onLayout={event => {
              tops.current[place] = event.nativeEvent.layout.y
            }}
          >
            <CouponItem item={coupon} {...look} />
            <Pressable
              accessibilityRole="radio"
              aria-checked={place === index}
              aria-label={coupon.couponName}
              hitSlop={12}
              onPress={() => setTouched({ applied, index: place === index ? -1 : place })}
            >
              <ChoiceMark isChosen={place === index} color={accent} />
            </Pressable>
          </View>
        ))}
      </ScrollView>
      <LoanButton
        title="Confirm"
        marginTop="spacingX8"
        useThemePrimary={look.isBusiness}
        onPress={() => {
          hide()
          // With nothing chosen, `couponList[-1]` is undefined, so the caller gets -1 and null.
          onChange(index, couponList[index] ?? null)
        }}
      />
    </Sheet>
  )
}

/** Picks one coupon, or none, on the installment and business-loan screen. */
export function SelectCoupon({ accountType, ...props }: SheetProps & { accountType: number }) {
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  const isBusiness = isBusinessLoanAccount(accountType)
  return <CouponSheet {...props} isBusiness={isBusiness} isBranded={isAppV710OrAbove && !isBusiness} />
}

/** The same on the cash-loan screen. */
export const VeltoLoanSelectCoupon = (props: SheetProps) => <CouponSheet {...props} isBranded proposesFirst />

/** One ticket as that sheet draws it. */
export const VeltoLoanCouponItem = ({ item }: { item: BorrowCoupon }) => <CouponItem item={item} isBranded />

const styles = StyleSheet.create({
  list: { minHeight: px(150), maxHeight: px(300) },
  row: { flexDirection: 'row', alignItems: 'center', gap: px(8), marginBottom: px(12) },
  ticket: { flex: 1 },
})
