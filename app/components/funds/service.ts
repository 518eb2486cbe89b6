import { pageRequest } from 'app/request'
import { withSavingsNumbers } from '../savings/numbers'

export interface FundEntry {
  fundId?: string
  fundName?: string
  /** 1 is priced by the unit, 2 pays an income. */
  fundType?: number
  /** A fraction. */
  returnRate?: number
  /** The period of that return, as the member reads it. */
  returnType?: string
}

export interface RankingType {
  type?: number
  name?: string
}

interface TopProducts {
  /** In minor units. */
  holdingAmount?: number
  rankingListTypeList?: (RankingType & { fundInfoList?: FundEntry[] })[]
  recommendedFundInfoList?: FundEntry[]
}

// UNCONFIRMED(back-end): this path.
export const getListRankingListTypeWithFund = (data: { entry: string }) =>
  pageRequest<TopProducts>({
    url: '/api/finance-fund-product/v1/fund/listRankingListTypeWithFund',
    method: 'post',
    data,
  }).then(withSavingsNumbers)
