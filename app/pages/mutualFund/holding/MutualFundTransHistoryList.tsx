/*
 * Lists fund transactions with filters for type and status, either for one fund or for all of
 * them. The shared history page handles filters, dates and paging; this component supplies the
 * options, the request and the look of a row.
 */
import { FundIcon } from 'app/assets/mutualFund/pictures'
import type { Navigation } from 'app/bridge'
import { FilteredHistoryPage, FUND_STATUS_FILTER, FundOrderRow, UNIT_REDEMPTION } from 'app/components/savings'
import { formatLocalTime } from 'app/utils'
import { FIRST_FUND_DAY, type FundParams } from '../constants'
import { fundOf } from '../navigation'
import { type FundTransaction, queryFundList } from '../service'

/**
 * The keys are the values of the subTransType filter, and the filter's first value has to be one
 * of them.
 */
const TYPES = [
  { label: 'All', key: '' },
  { label: 'Mutual Fund Purchase', key: 'x6_02' },
  { label: 'Mutual Fund Redeem', key: UNIT_REDEMPTION },
  { label: 'Mutual Fund Auto-Invest', key: 'x6_01' },
  { label: 'Fund Redeem (Withdraw On-hold)', key: 'x7_02' },
]

interface Props {
  navigation: Navigation
  /** Without a fund it lists them all. */
  route: { params?: FundParams }
}

export default function MutualFundTransHistoryList({ navigation, route }: Props) {
  // The route may carry no params, as when the portfolio page opens this one; fundOf takes care of
  // that case.
  const { fundId } = fundOf(route.params)
  return (
    <FilteredHistoryPage
      navigation={navigation}
      filters={{
        subTransType: { options: TYPES, first: '' },
        transactionStatus: FUND_STATUS_FILTER,
      }}
      firstDay={formatLocalTime(FIRST_FUND_DAY, 'YYYY-MM-DD')}
      read={async query => {
        // The fund id is spread in last, so a filter value cannot replace it. Without data both
        // fields are undefined.
        const { data } = await queryFundList({ ...query, fundId })
        return { list: data?.list, lastPage: data?.totalPage }
      }}
      timeOf={(row: FundTransaction) => row.gmtCreated}
      keyOf={row => row.orgOrderNo}
      renderRow={row => (
        <FundOrderRow order={row} icon={<FundIcon name="finance" size={32} />} subtitle={row.fundName} />
      )}
    />
  )
}
