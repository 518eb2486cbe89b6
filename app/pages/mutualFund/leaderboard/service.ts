import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'
import { post, QUIET } from '../service'

// Amounts are minor units, rates fractions.

export enum RankType {
  ReturnRate = 1,
  TotalReturn = 2,
}

export enum DateType {
  AllTime = 1,
  PastWeek = 2,
  PastMonth = 3,
}

export interface Returns {
  totalIncome?: number
  totalIncomeRate?: number
}

// UNCONFIRMED(back-end): all fields but `fundId`.
export interface TradedFund extends Returns {
  fundId?: string
  fundName?: string
  amount?: number
}

// UNCONFIRMED(back-end): that the member's own ranking has these fields too.
export interface Trader extends Returns {
  ranking?: number
  nickName?: string
  icon?: string
  /** Identifies the trader's portfolio. */
  bizId?: string
  /** The list shows `recentTransaction` for 1, otherwise `topReturn`. */
  type?: number
  recentTransaction?: TradedFund
  topReturn?: TradedFund
}

export interface TraderPortfolio {
  icon?: string
  nickName?: string
  amount?: number
  fundRankMemberAggr?: {
    ranking?: number
    dateType?: number
    rankingType?: number
    rankingList?: (Returns & { dateType?: number })[]
  }
  fundHoldingProportionInfoList?: { fundName?: string; proportion?: number }[]
  fundRankHoldingInfoList?: TradedFund[]
}

type Ranking = { rankType: RankType; dateType: DateType }

export const getIsJoinRanking = () =>
  pageRequest<{ joinRanking?: number }>({
    url: '/api/finance-fund-product/v1/rank/getIsJoinRanking',
    method: 'post',
    hideErrorToast: true,
  }).then(withSavingsNumbers)

export const getRankDetail = (body: { bizId?: string }) =>
  post<TraderPortfolio>('/api/finance-fund-product/v1/rank/getRankDetail', body)

export const joinRanking = (join: boolean) =>
  post('/api/finance-fund-product/v1/rank/joinRanking', { joinRanking: join ? 1 : 0 })

/** Has no data while the member has no rank. */
export const myRanking = (body: Ranking) => post<Trader>('/api/finance-fund-product/v1/rank/myRanking', body, QUIET)

export const rankList = (body: Ranking & { pageNum: number; pageSize: number }) =>
  post<{ list?: Trader[]; total?: number }>('/api/finance-fund-product/v1/rank/rankList', body, QUIET)

// UNCONFIRMED(back-end): where the list stands.
export const rankTop = (topNum: number, type = 1) =>
  post<Trader[]>('/api/finance-fund-product/v1/rank/rank/top', { topNum, type }, QUIET)
