import { FundIcon } from 'app/assets/mutualFund/pictures'
import type { Navigation } from 'app/bridge'
import { FilteredHistoryPage, HistoryRow, openTransactionDetail } from 'app/components/savings'
import {
  amountFormat,
  formatLocalTime,
  getTransactionStatusText,
  getTransactionStatusTextColor,
  isFastClick,
  readDecimal,
} from 'app/utils'
import { FIRST_FUND_DAY, type FundParams } from '../constants'
import { fundOf } from '../navigation'
import { type FundTransaction, queryFundList } from '../service'

const REDEMPTION = 'x7_01'

const TYPES = [
  { label: 'All', key: '' },
  { label: 'Mutual Fund Purchase', key: 'x6_02' },
  { label: 'Mutual Fund Redeem', key: REDEMPTION },
  { label: 'Mutual Fund Auto-Invest', key: 'x6_01' },
  { label: 'Fund Redeem (Withdraw On-hold)', key: 'x7_02' },
]

const STATUSES = [
  { label: 'All', key: '0' },
  { label: 'Successful', key: '2' },
  { label: 'Processing', key: '1' },
  { label: 'Fail', key: '3' },
]

/** A redemption is counted in units: its price is not known when it is placed. */
function amountLine({ subTransType, transactionDirection, units, amount }: FundTransaction) {
  const sign = transactionDirection === 1 ? '+' : '-'
  if (subTransType !== REDEMPTION) return sign + amountFormat(amount)
  return `${sign}${readDecimal(units)?.toDecimalPlaces(4).toFixed() ?? 0} Units`
}

interface Props {
  navigation: Navigation
  /** Without a fund it lists them all. */
  route: { params?: FundParams }
}

export default function MutualFundTransHistoryList({ navigation, route }: Props) {
  const { fundId } = fundOf(route.params)
  return (
    <FilteredHistoryPage
      navigation={navigation}
      filters={{
        subTransType: { options: TYPES, first: '' },
        transactionStatus: { title: 'Status', options: STATUSES, first: '0' },
      }}
      firstDay={formatLocalTime(FIRST_FUND_DAY, 'YYYY-MM-DD')}
      read={async query => {
        const { data } = await queryFundList({ ...query, fundId })
        return { list: data?.list, lastPage: data?.totalPage }
      }}
      timeOf={(row: FundTransaction) => row.gmtCreated}
      keyOf={row => row.orgOrderNo}
      renderRow={row => (
        <HistoryRow
          icon={<FundIcon name="finance" size={32} />}
          title={row.transactionName}
          subtitle={row.fundName}
          date={formatLocalTime(row.gmtCreated, 'MMM, DD YYYY')}
          amount={amountLine(row)}
          note={getTransactionStatusText(row.transactionStatus)}
          noteColor={getTransactionStatusTextColor(row.transactionStatus)}
          onPress={() => isFastClick() || openTransactionDetail(row.transType, row.orgOrderNo)}
        />
      )}
    />
  )
}
