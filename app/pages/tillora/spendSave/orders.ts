import type { DetailRow } from 'app/components/savings'
import { TRANS_TYPE } from 'app/constants'
import { useLoad } from 'app/request'
import { amountFmt, formatLocalTime } from 'app/utils'
import { TransactionStatusType } from './constants'
import {
  LATEST,
  type Order,
  queryDepositOrderDetial,
  queryInterestOrderDetial,
  queryTransactions,
  queryWithdrawOrderDetial,
} from './service'

export function getOrderInfo(transType: string | undefined, orderNo: string) {
  if (transType === TRANS_TYPE.SPEND_SAVE_WITHDRAW) return queryWithdrawOrderDetial({ orderNo })
  if (transType === TRANS_TYPE.SPEND_SAVE_DEPOSIT) return queryDepositOrderDetial({ orderNo })
  return queryInterestOrderDetial({ orderNo })
}

const STATUS_TEXTS: Record<number, string> = {
  [TransactionStatusType.SUCCESS]: 'Successful',
  [TransactionStatusType.FAILED]: 'Failed',
  [TransactionStatusType.REFUNDED]: 'Refunded',
}

/** An unknown status must not look like a success. */
export const statusTextOf = (status = 0) => STATUS_TEXTS[status] ?? 'Processing'

/**
 * A `TransactionStatusType`. Only the history tells it for certain, so it is undefined until the order is found among the
 * latest entries. An older one keeps the status that it had in the history when it was opened there.
 */
export function useOrderStatus(orderNo: string | undefined, statusInHistory?: number) {
  async function readStatus() {
    const { data } = await queryTransactions({ ...LATEST, pageSize: 20 }, { hideErrorToast: true })
    // An order number that has only digits may come as a number.
    const entry = data?.list?.find(({ orgOrderNo }) => String(orgOrderNo) === String(orderNo))
    return entry?.transactionStatus ?? statusInHistory
  }
  return useLoad(readStatus, { key: orderNo, enabled: !!orderNo, keepsFresh: true }).data
}

const timeOf = (time: number | undefined) => formatLocalTime(time, 'HH:mm, MMM DD, YYYY')

export function detailRowsOf(transType: string | undefined, order: Order): DetailRow[] {
  const type = { title: 'Transaction Type', value: order.transactionName }
  const id = { title: 'Transaction ID', value: order.orderNo, isCopyable: true }
  const created = { title: 'Creation Time', value: timeOf(order.createTime) }
  const completed = order.completeTime ? [{ title: 'Completion Time', value: timeOf(order.completeTime) }] : []

  if (transType === TRANS_TYPE.SPEND_SAVE_INTEREST) {
    return [type, { title: 'Credited to', value: order.payeeAccountName }, id, ...completed]
  }
  if (transType === TRANS_TYPE.SPEND_SAVE_DEPOSIT) {
    const spent = { title: 'Amount Spent', value: amountFmt(order.spendAmount) }
    return [type, spent, { title: 'Funding Source', value: order.payerAccountName }, id, ...completed]
  }
  return [type, { title: 'Withdraw to', value: order.payeeAccountName }, id, created, ...completed]
}
