import { withReadLoading } from 'app/bridge/hostLoader'
import { useOpenCard } from 'app/components/coupon'
import { dataOf, useLoad } from 'app/request'
import { querySceneCouponList } from './service'

/** The coupons on offer, each with what its card takes. */
export function useSceneCoupons() {
  const { openIndex, expandItemByIndex } = useOpenCard()
  const coupons = useLoad(() => querySceneCouponList().then(dataOf))
  return {
    cards: (coupons.data ?? []).map((item, index) => ({
      item,
      index,
      viewDetailEvent: expandItemByIndex,
      layoutExpand: index === openIndex,
    })),
    /** Reads them again, behind the loader. */
    loadingCall: () => void withReadLoading(coupons.reload),
  }
}
