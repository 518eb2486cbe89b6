import { isLeftToHost } from 'app/request'
import { useEffect, useEffectEvent } from 'react'
import { mapPayStatusToResultStatus, type Payment, statusOf, type TransferResult } from './payResult'
import { type PaymentState, queryPayRlt } from './service'

const INTERVAL = 3000
const MAX_ATTEMPTS = 5

/** While a payment is pending, asks the back-end how it ended: a few times, each after the answer before. */
export function useResultPolling(
  { status, orderId, transType, payId }: TransferResult,
  onSettled: (reply: PaymentState, payment: Payment) => void,
) {
  const settle = useEffectEvent(onSettled)

  useEffect(() => {
    if (status !== 'pending' || !orderId || !transType || !payId) return
    let attempts = 0
    let timer = setTimeout(ask, INTERVAL)
    let isOpen = true

    async function ask() {
      attempts += 1
      const query = { endFlag: false, orderNo: orderId, payId: payId ?? '', queryMaxSec: 0, transType, verifyMethod: 0 }
      let reply: PaymentState | null = null
      try {
        reply = (await queryPayRlt(query)).data
      } catch (error) {
        if (isLeftToHost(error)) return
      }
      if (!isOpen) return
      if (reply && mapPayStatusToResultStatus(statusOf(reply)) !== 'pending') settle(reply, query)
      else if (attempts < MAX_ATTEMPTS) timer = setTimeout(ask, INTERVAL)
    }
    return () => {
      isOpen = false
      clearTimeout(timer)
    }
  }, [status, orderId, transType, payId])
}
