/*
 * Two loyalty requests: one reads the account detail, the other claims by a single bizId.
 */
import { rewardsRequest } from '../request'

export const queryExpiredPoint = () => rewardsRequest({ url: '/api/cfront/loyalty/accountDetail' })

// UNCONFIRMED(back-end): the body.
export const batchClaimSinglePoint = (data: { bizId?: string }) =>
  rewardsRequest({ url: '/api/marketing-service/loyalty/account/claimPoint', method: 'post', data })
