/*
 * Lists the coupons and puts a question between the press on a card and its action. A card hands
 * its coupon to `onClaim`, which opens the dialog, and confirming passes the same coupon to `act`.
 * While a claim runs, the frame shows its loading state.
 */
import type { Navigation } from 'app/bridge'
import { type SceneCoupon, useSceneCouponAction } from 'app/components/coupon'
import { Modal, px } from 'design-kit'
import { CouponItem } from './components/CouponItem'
import { NoRewards, RewardFrame } from './components/RewardFrame'
import { useSceneCoupons } from './useSceneCoupons'

/** The coupons on offer, each claimed or used after a question. */
export default function RewardCouponPage({ navigation }: { navigation: Navigation }) {
  const { cards, loadingCall, ...state } = useSceneCoupons()
  // Takes `loadingCall` from the coupon hook, which ties the action to the list on this page.
  const { act, isClaiming } = useSceneCouponAction(loadingCall)

  // A coupon with a truthy `status` is asked about as one to use, any other as one to add. A
  // coupon named Lunch without a status gives `Add "Lunch" to your coupons?`; without a name the
  // text says "this coupon".
  function onClaim(coupon: SceneCoupon) {
    const name = coupon.couponName ? `"${coupon.couponName}"` : 'this coupon'
    Modal.alert({
      content: coupon.status ? `Use ${name} now?` : `Add ${name} to your coupons?`,
      okText: 'Confirm',
      maskClosable: true,
      bodyContainerStyle: { borderRadius: px(12), maxHeight: 500 },
      onPress: () => act(coupon),
    })
  }

  return (
    <RewardFrame navigation={navigation} loading={isClaiming}>
      {cards.map(card => (
        <CouponItem key={card.item.couponId ?? card.index} {...card} onClaim={onClaim} />
      ))}
      <NoRewards {...state} />
    </RewardFrame>
  )
}
