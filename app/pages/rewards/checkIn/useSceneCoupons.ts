/*
 * Loads the scene coupons and gives each one the properties of its card, along with the flags and
 * calls for the empty and failed states. One card at most is expanded, the one whose index equals
 * openIndex.
 */
import { withReadLoading } from 'app/bridge/hostLoader'
import { type SceneCoupon, useOpenCard } from 'app/components/coupon'
import { useLastData, useLoad } from 'app/request'
import { querySceneCouponList } from './service'

/** The available coupons, each with the properties of its card. */
export function useSceneCoupons() {
  const { openIndex, expandItemByIndex } = useOpenCard()
  const dataOrLast = useLastData<SceneCoupon[]>([])
  // While there is no data yet, cards is empty but isEmpty is false, so that loading is not taken
  // for having no coupons.
  const coupons = useLoad(() => querySceneCouponList().then(dataOrLast), { keepsFresh: true })
  return {
    cards: (coupons.data ?? []).map((item, index) => ({
      item,
      index,
      viewDetailEvent: expandItemByIndex,
      layoutExpand: index === openIndex,
    })),
    isEmpty: coupons.data?.length === 0,
    hasFailed: coupons.hasFailed,
    retry: coupons.reload,
    /** Loads them again, with the loader. */
    loadingCall: () => void withReadLoading(coupons.reload),
  }
}
