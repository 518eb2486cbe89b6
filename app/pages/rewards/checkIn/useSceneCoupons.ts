import { withReadLoading } from 'app/bridge/hostLoader'
import { useOpenCard } from 'app/components/coupon'
import { dataOr, useLoad } from 'app/request'
import { querySceneCouponList } from './service'

/** The coupons on offer, each with what its card takes. */
export function useSceneCoupons() {
  const { openIndex, expandItemByIndex } = useOpenCard()
  const coupons = useLoad(() => querySceneCouponList().then(dataOr([])), { keepsFresh: true })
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
    /** Reads them again, behind the loader. */
    loadingCall: () => void withReadLoading(coupons.reload),
  }
}
