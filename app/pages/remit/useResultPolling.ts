import { mapPayStatusToResultStatus } from 'app/bridge'
import { dataOf, usePoll } from 'app/request'
import { type Payment, statusOf, type TransferResult } from './payResult'
import { type PaymentState, queryPayRlt } from './service'

const isSettled = (reply: PaymentState) => mapPayStatusToResultStatus(statusOf(reply)) !== 'pending'

/** While a payment is pending, polls its result a few times. Each request waits for the previous answer. */
export function useResultPolling(
  { status, orderId, transType, payId }: TransferResult,
  onSettled: (reply: PaymentState, payment: Payment) => void,
) {
  const query = { endFlag: false, orderNo: orderId, payId: payId ?? '', queryMaxSec: 0, transType, verifyMethod: 0 }
  usePoll(() => queryPayRlt(query).then(dataOf), {
    key: query,
    enabled: status === 'pending' && !!orderId && !!transType && !!payId,
    interval: 3000,
    tries: 5,
    until: isSettled,
    onAnswer: reply => isSettled(reply) && onSettled(reply, query),
  })
}
