import { rewardsRequest } from '../request'

export interface ClaimablePoints {
  bizId?: string
  /** At 0 there is nothing to tap. */
  pointCount?: number
  /** The business that earned them. */
  bizType?: string
  willExpired?: boolean
}

export interface PointAccountDetail {
  response?: { claimablePointInfoList?: ClaimablePoints[]; totalPoint?: number }
}

export interface StatementQuery {
  /** In ms: the first instant of a month, and of the one after it. */
  startDate: number
  endDate: number
  pageNum: number
  pageSize: number
  /** The category and the flow type; 0 takes all. */
  transTypeNum: number
  pointWaterType: number
}

/** Times are ms, and 0 where there is none. Amounts are minor units. */
export interface StatementRow {
  loyaltyOrderId?: string | number
  cashbackBusinessChannel?: string
  claimTime?: number
  createTime?: number
  obtainTime?: number
  /** "C" for a credit. */
  dcType?: string
  drCrAmount?: number
  accountAmount?: number
}

/** Credited and debited. */
export type MonthTotals = { C?: number; D?: number }

export const pointAccountDetail = () =>
  rewardsRequest<PointAccountDetail>({ url: '/api/cfront/coin/getPointAccountDetail' })

export const pointStatementList = (data: StatementQuery) =>
  rewardsRequest<{ list?: StatementRow[]; extData?: MonthTotals }>({
    url: '/api/cfront/loyalty/statementView',
    method: 'post',
    data,
  })

export const batchClaimAllPoint = (data: { bizIdList: string[] }) =>
  rewardsRequest({ url: '/api/marketing-service/loyalty/account/batchClaimPoint', method: 'post', data })
