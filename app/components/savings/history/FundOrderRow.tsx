import {
  amountFormat,
  formatLocalTime,
  getTransactionStatusText,
  getTransactionStatusTextColor,
  isFastClick,
  readDecimal,
  type Time,
} from 'app/utils'
import type { ReactNode } from 'react'
import { openTransactionDetail } from '../steps'
import { HistoryRow } from './rows'

/** An entry in the history of a mutual fund or of Wisegain. */
interface FundOrder {
  orgOrderNo?: string
  transType?: string
  subTransType?: string
  transactionName?: string
  transactionStatus?: number
  /** 1 is money in. */
  transactionDirection?: number
  /** In minor units. */
  amount?: number
  units?: number | string
  gmtCreated?: Time
}

export const UNIT_REDEMPTION = 'x7_01'

export const FUND_STATUS_FILTER = {
  title: 'Status',
  first: '0',
  options: [
    { label: 'All', key: '0' },
    { label: 'Successful', key: '2' },
    { label: 'Processing', key: '1' },
    { label: 'Fail', key: '3' },
  ],
}

/** A redemption is counted in units: its price is not known when it is placed. */
export function fundOrderAmount({ subTransType, transactionDirection, units, amount }: FundOrder) {
  const sign = transactionDirection === 1 ? '+' : '-'
  if (subTransType !== UNIT_REDEMPTION) return sign + amountFormat(amount)
  return `${sign}${readDecimal(units)?.toDecimalPlaces(4).toFixed() ?? 0} Units`
}

export const FundOrderRow = ({ order, ...row }: { order: FundOrder; icon: ReactNode; subtitle?: string }) => (
  <HistoryRow
    {...row}
    title={order.transactionName}
    date={formatLocalTime(order.gmtCreated, 'MMM, DD YYYY')}
    amount={fundOrderAmount(order)}
    note={getTransactionStatusText(order.transactionStatus)}
    noteColor={getTransactionStatusTextColor(order.transactionStatus)}
    onPress={() => isFastClick() || openTransactionDetail(order.transType, order.orgOrderNo)}
  />
)
