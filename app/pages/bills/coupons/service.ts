import type { SceneCoupon } from 'app/components/coupon'
import { billRequest } from '../request'

/** A coupon that can be claimed. */
export interface PullNewCoupon {
  couponCode?: string
  couponName?: string
  /** In kobo. */
  nominaValue?: number
  actNo?: string
}

/** A coupon that the user holds. */
export interface CouponStatisticsItem extends SceneCoupon {
  id?: string | number
  couponCode?: string
}

/** `showLocation` is the transaction type of the page, here and in the claim. */
export const getCouponListInApp = (params: { showLocation?: string }) =>
  billRequest<PullNewCoupon[]>({
    url: '/api/scene-activity-product/bill/pullNew/insidePullNewList',
    params,
    hideErrorToast: true,
  })

export const getClaimedCouponListInApp = (data: { transType?: string; pageNum: number; pageSize: number }) =>
  billRequest<{ list?: CouponStatisticsItem[] }>({ url: '/api/cfront/coupon/statistics', method: 'post', data })

export const claimCouponInApp = (data: {
  showLocation?: string
  phone: string
  actCode?: string
  couponCode?: string
}) => billRequest({ url: '/api/scene-activity-product/bill/pullNew/inside/claim', method: 'post', data })
