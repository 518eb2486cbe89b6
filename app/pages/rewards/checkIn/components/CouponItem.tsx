import { type CouponCardProps, CouponTicket, type SceneCoupon } from 'app/components/coupon'

interface CouponItemProps extends CouponCardProps<SceneCoupon> {
  /** Hides the button. */
  justShow?: boolean
  /** "Claim" or "Use" was pressed. */
  onClaim: (coupon: SceneCoupon) => void
}

/** A coupon whose screen asks before it is claimed or used. */
export function CouponItem({ justShow, onClaim, ...card }: CouponItemProps) {
  const isHeld = !!card.item.status
  const action = { title: isHeld ? 'Use' : 'Claim', isFilled: isHeld, onPress: () => onClaim(card.item) }
  return <CouponTicket {...card} action={justShow ? undefined : action} />
}
