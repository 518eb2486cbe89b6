import { billRequest } from '../request'

export interface BillHistoryRecord {
  orderNo?: string
  categoryId?: string
  orderStatus?: number
  createTime?: number | string
  payTime?: number | string
  /** In minor units, like `businessAmount`. */
  payAmount?: number
  businessAmount?: number
  icon?: string
  billerId?: string
  billerLogo?: string
  billerName?: string
  paymentItemId?: string
  paymentItemName?: string
  dataBundleItemName?: string
  /** The phone number of a data bundle. */
  customerId?: string
}

export interface BillHistoryPageData {
  list?: BillHistoryRecord[]
  total?: number
}

export interface BillHistoryQuery {
  pageNum: number
  pageSize: number
  categoryId: string
}

export const queryBillHistory = (data: BillHistoryQuery) =>
  billRequest<BillHistoryPageData>({ url: '/api/cfront/quickteller/queryAllList', method: 'post', data })

/** A biller whose `status` is 1 can be bought now. */
export const getBillerList = (
  params: Pick<BillHistoryRecord, 'billerId' | 'categoryId' | 'businessAmount' | 'paymentItemId'>,
) => billRequest<{ billerId?: string; status?: number }[]>({ url: '/api/cfront/quickteller/queryFistClass', params })

// Coins, points, commodities and their orders: the argument is passed on as it is.

const posting = (url: string) => (data?: object) => billRequest({ url, method: 'post', data })
const getting = (url: string) => (params?: object) => billRequest({ url, params })

export const createOrder = posting('/api/cfront/businessOrder/order')
export const queryExchangeHistory = posting('/api/cfront/businessOrder/queryOrderList')
export const getCoinAccountDetail = posting('/api/cfront/coin/getCoinAccountDetail')
export const queryCoinHistory = posting('/api/cfront/coin/getCoinAccountWaters')
export const claimCoinTask = posting('/api/cfront/coin/coinTaskClaim')
export const queryCoinTaskResp = getting('/api/cfront/coin/queryCoinTaskClaimInfo')
export const getCoinEarnPop = posting('/api/cfront/coin/coinEarnPop')
export const queryEarnCoinResp = getCoinEarnPop
export const getCoinCommodityList = posting('/api/cfront/coin-commodity/list')
export const queryCommodityDetail = getting('/api/cfront/coin-commodity/detail')
export const pointExchangeCoin = posting('/api/cfront/coin/pointExchangeCoin')
export const getCoinSwitch = () => billRequest({ url: '/api/marketing/coinTrade/getCoinSwitch' })
export { pointAccountDetail as getPointAccountDetail } from 'app/pages/rewards/points/service'
