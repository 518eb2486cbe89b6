import { FundIcon } from 'app/assets/mutualFund/pictures'
import type { Navigation } from 'app/bridge'
import {
  HistoryFilters,
  HistoryRow,
  MonthHeader,
  MonthHistory,
  openTransactionDetail,
  SavingsPage,
} from 'app/components/savings'
import { usePagedRows } from 'app/request'
import {
  amountFormat,
  formatLocalTime,
  getTransactionStatusText,
  getTransactionStatusTextColor,
  isFastClick,
  readDecimal,
} from 'app/utils'
import dayjs from 'dayjs'
import { useState } from 'react'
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
  const [type, setType] = useState<string>()
  const [status, setStatus] = useState<string>()
  const [endTime, setEndTime] = useState(-1)
  const query = { subTransType: type ?? '', transactionStatus: status ?? '0', endTime, fundId }
  const list = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { list: rows = [], totalPage = 1 } = (await queryFundList({ pageNum, pageSize, ...query })).data ?? {}
      return { rows, hasMore: rows.length >= pageSize && pageNum < totalPage }
    },
    { key: query, pageSize: 20, end: 'hasMore' },
  )

  return (
    <SavingsPage
      isWhite
      isNotUseScroll
      navigation={navigation}
      title="Transaction History"
      viewStyle={{ paddingHorizontal: 0 }}
    >
      <HistoryFilters
        filters={[
          { options: TYPES, chosen: type, onChoose: setType },
          { title: 'Status', options: STATUSES, chosen: status, onChoose: setStatus },
        ]}
      >
        <MonthHistory
          list={list}
          pickedTime={endTime}
          timeOf={row => row.gmtCreated}
          keyOf={row => row.orgOrderNo}
          renderMonth={month => (
            <MonthHeader
              month={month}
              firstTime={FIRST_FUND_DAY}
              onPick={({ end }) => setEndTime(dayjs(end).subtract(1, 'day').valueOf())}
            />
          )}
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
      </HistoryFilters>
    </SavingsPage>
  )
}
