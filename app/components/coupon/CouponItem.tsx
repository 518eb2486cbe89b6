import { type CouponCardProps, CouponTicket } from './CouponTicket'
import { useSceneCouponAction } from './hooks'
import type { SceneCoupon } from './model'

interface CouponItemProps extends CouponCardProps<SceneCoupon> {
  /** Without its button. */
  justShow?: boolean
  /** Reloads the list after a claim. */
  loadingCall?: () => unknown
}

/** A coupon that is claimed, or used, on its own card. It has no margins. */
export function CouponItem({ justShow, loadingCall, ...card }: CouponItemProps) {
  const { act, isClaiming } = useSceneCouponAction(loadingCall)
  const isHeld = !!card.item.status
  const action = {
    title: isHeld ? 'Use' : 'Claim',
    isFilled: isHeld,
    loading: isClaiming,
    onPress: () => act(card.item),
  }
  return <CouponTicket {...card} hasBoldAmount action={justShow ? undefined : action} />
}
