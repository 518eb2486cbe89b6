import { type CouponCardProps, CouponTicket } from 'app/components/coupon'
import { Box } from 'design-kit'
import type { UserCoupon } from '../service'

interface CouponItemProps extends CouponCardProps<UserCoupon> {
  /** Missing for coupons that are used or expired. */
  onUse?: (coupon: UserCoupon) => void
}

/** One of the member's own coupons. */
export function CouponItem({ item, onUse, ...card }: CouponItemProps) {
  return (
    <Box paddingTop="spacingX8" paddingHorizontal="spacingX8">
      <CouponTicket
        {...card}
        item={{ startTime: item.createTime, ...item }}
        isSpent={!onUse}
        action={onUse && { title: 'Use', onPress: () => onUse(item) }}
      />
    </Box>
  )
}
