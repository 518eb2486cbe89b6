import { pageRequest } from 'app/request'
import type { SceneCoupon } from './model'

// UNCONFIRMED(back-end): the body.
export const sceneCouponClaim = (data: Pick<SceneCoupon, 'couponId'>) =>
  pageRequest({ url: '/api/scene-activity-product/rewards/claim', method: 'post', data })
