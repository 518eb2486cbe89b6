import type { NewOrder } from '../model'
import { rewardsRequest } from '../request'

// UNCONFIRMED(back-end): `couponPackageDTOs` and the fields of a package, the body of an order, `orderAmount` and
// `transType` in its reply, and the values of `subscriptType`. Amounts are minor units.

export interface PackageCoupon {
  couponName?: string
  couponPrice?: number
  useLimits?: string
  /** On the ribbon across its corner. */
  cornerContent?: string
  /** With its unit: "7 days". */
  effectiveDays?: string
}

export interface CouponPackage {
  packageId?: string
  packageName?: string
  salePrice?: number
  /** The total value of its coupons. */
  totalValue?: number
  /** The remaining time of its flash sale, in ms. */
  packageRemainExpireTime?: number
  couponDTOs?: PackageCoupon[]
}

export interface CouponOrderDTO {
  couponName?: string
  payFinishTime?: number | string
  payAmount?: number
}

export class CouponPackageHome {
  memberId = ''
  subscriptionSwitch = false
  couponOrderDTOs: CouponOrderDTO[] = []
  couponPackageDTOs?: CouponPackage[]
}

export interface CouponPackageOrderDetail extends CouponOrderDTO {
  payeeName?: string
  iconurl?: string
  orderStatusDesc?: string
  transTypeDesc?: string
  paymentMethodDesc?: string
  orderNo?: string
  beneficiaryAccount?: string
}

export const getCouponPackageHome = () =>
  rewardsRequest<Partial<CouponPackageHome>>({ url: '/api/order-support/v1/couponPackage/couponActivity' })

export const createCouponPackageOrder = (data: { packageId?: string; amount?: number; isBlackBox: boolean }) =>
  rewardsRequest<NewOrder>({ url: '/api/order-support/v1/couponPackage/createCouponOrder', method: 'post', data })

export const couponPackageOrderDetails = (orderNo: string) =>
  rewardsRequest<CouponPackageOrderDetail>({
    url: '/api/order-support/v1/couponPackage/couponOrderDetail',
    params: { orderNo },
  })

/** "1" switches it on, "0" off. */
export const changeSubscription = (subscriptType: '1' | '0') =>
  rewardsRequest({ url: '/api/order-support/v1/couponPackage/subscription', params: { subscriptType } })
