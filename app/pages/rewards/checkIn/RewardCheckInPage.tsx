/*
 * Shows the daily check-in above a card of coupons. The two parts load separately, so a failure of
 * one leaves the other usable. If only the module list fails, it gets a retry card of its own; if
 * the coupons fail too, that card stays away and the single retry below reloads both.
 */
import type { Navigation } from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import { CouponItem } from 'app/components/coupon'
import { useLoad } from 'app/request'
import { Text } from 'design-kit'
import { CheckInView } from './components/CheckInView'
import { NoRewards, RewardFrame } from './components/RewardFrame'
import { queryCheckInView } from './service'
import { useSceneCoupons } from './useSceneCoupons'

/** The daily check-in, where the back-end has switched it on, above the coupons on offer. */
export default function RewardCheckInPage({ navigation }: { navigation: Navigation }) {
  // The check-in block needs an entry `checkIn` with `moduleEnable` set. Without data, so also
  // during the first load, it is left out.
  const modules = useLoad(queryCheckInView, { keepsFresh: true })
  // `state` carries what is left of the coupon load, including `hasFailed` and `retry`, on to
  // `NoRewards`; the page replaces its `retry` with one that covers both loads.
  const { cards, loadingCall, ...state } = useSceneCoupons()
  return (
    <RewardFrame navigation={navigation}>
      {modules.data?.data?.some(({ moduleName, moduleEnable }) => moduleName === 'checkIn' && moduleEnable) && (
        <CheckInView />
      )}
      {modules.hasFailed && !state.hasFailed && (
        <Card padding="spacingX6">
          <LoadFailed onRetry={modules.reload} style={{ marginTop: 0 }} />
        </Card>
      )}
      <Card padding="spacingX6" gap="spacingX6">
        <Text accessibilityRole="header" variant="fontT4" fontWeight="700" color="colorTextMain">
          Coupon
        </Text>
        {cards.map(card => (
          <CouponItem key={card.item.couponId ?? card.index} {...card} loadingCall={loadingCall} />
        ))}
        <NoRewards {...state} retry={() => Promise.all([modules.reload(), state.retry()])} />
      </Card>
    </RewardFrame>
  )
}
