/*
 * Builds request functions that are each bound to one address. Those made by `posting` send their
 * argument as the body, those made by `getting` send it as query parameters. The argument may be
 * left out, and the replies have no type.
 */
import { billRequest } from '../request'

// Coins, points, commodities and their orders. The argument is sent unchanged.

const posting = (url: string) => (data?: object) => billRequest({ url, method: 'post', data })
const getting = (url: string) => (params?: object) => billRequest({ url, params })

export const createOrder = posting('/api/cfront/businessOrder/order')
export const queryExchangeHistory = posting('/api/cfront/businessOrder/queryOrderList')
export const getCoinAccountDetail = posting('/api/cfront/coin/getCoinAccountDetail')
export const queryCoinHistory = posting('/api/cfront/coin/getCoinAccountWaters')
export const claimCoinTask = posting('/api/cfront/coin/coinTaskClaim')
export const queryCoinTaskResp = getting('/api/cfront/coin/queryCoinTaskClaimInfo')
export const getCoinEarnPop = posting('/api/cfront/coin/coinEarnPop')
/**
 * The same function under a second name, so a change to `getCoinEarnPop` changes both.
 */
export const queryEarnCoinResp = getCoinEarnPop
export const getCoinCommodityList = posting('/api/cfront/coin-commodity/list')
export const queryCommodityDetail = getting('/api/cfront/coin-commodity/detail')
export const pointExchangeCoin = posting('/api/cfront/coin/pointExchangeCoin')
/**
 * Takes no argument, unlike the functions above.
 */
export const getCoinSwitch = () => billRequest({ url: '/api/marketing/coinTrade/getCoinSwitch' })
export { pointAccountDetail as getPointAccountDetail } from 'app/pages/rewards/points/service'
