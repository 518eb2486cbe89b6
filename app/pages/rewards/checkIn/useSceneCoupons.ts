import { withReadLoading } from 'app/bridge/hostLoader'
import { type SceneCoupon, useOpenCard } from 'app/components/coupon'
import { useLoad } from 'app/request'
import { useRef } from 'react'
import { querySceneCouponList } from './service'

/** The available coupons, each with the properties of its card. */
export function useSceneCoupons() {
  const { openIndex, expandItemByIndex } = useOpenCard()
  /** A reply without data leaves the last list. */
  const last = useRef<SceneCoupon[]>([])
  async function ask() {
    last.current = (await querySceneCouponList()).data ?? last.current
    return last.current
  }
  const coupons = useLoad(ask, { keepsFresh: true })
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
