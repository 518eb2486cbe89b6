import { rewardsRequest } from '../request'

export const queryExpiredPoint = () => rewardsRequest({ url: '/api/cfront/loyalty/accountDetail' })
