/*
 * Sends the coupon screens' requests as POSTs through rewardsRequest: a paged list, a deposit made
 * from a coupon and the exchange of a code. The two that change something set hideErrorToast,
 * because their callers show a refusal themselves; the list does not set it.
 */
import type { CouponFace } from 'app/components/coupon'
import { rewardsRequest } from '../request'

export { getTilloraNewcomer } from 'app/components/savings/service'

/**
 * The numbers go to the back-end as the type of a list request, so they cannot be renumbered here
 * alone.
 */
export enum CouponState {
  Available = 1,
  Used = 9,
  Expired = 10,
}

/**
 * Each field declared here may be absent, so users fill the gaps themselves: openPrize sends an
 * empty categoryId without a spreaderId.
 */
export interface UserCoupon extends CouponFace {
  id?: string | number
  couponId?: string | number
  couponCode?: string
  actNo?: string
  spreaderId?: string | number
  createTime?: number
  /** For the host's coupon router, on both platforms. */
  androidLinkUrl?: string
}

export const queryUserCouponList = (data: {
  pageNum: number
  pageSize: number
  type: CouponState
  showCountType: boolean
}) =>
  rewardsRequest<{ list?: UserCoupon[]; totalPage?: number; curPage?: number }>({
    url: '/api/cfront/coupon/userCouponList',
    method: 'post',
    data,
  })

/** Turns a coupon into a deposit. The screen reports a refusal. */
export const createTilloraCouponOrder = (data: { couponId: string; fromType: number; isBlackBox?: boolean }) =>
  rewardsRequest<{ orderId?: string }>({
    url: '/api/finance-saving-product/cash/saving/createCashCoupon',
    method: 'post',
    data,
    hideErrorToast: true,
  })

/** The sheet reports a refusal. */
export const exchangeRedeemCode = (data: { itemType: number; redeemCode: string; isBlackBox: boolean }) =>
  rewardsRequest({
    url: '/api/scene-activity-product/redeemCode/exchangeRedeemCode',
    method: 'post',
    data,
    hideErrorToast: true,
  })
