import { usePoll } from 'app/request'
import { useState } from 'react'

interface OrderPollOptions<Order> {
  /** Without it, nothing is requested. */
  orderNo?: string
  isSettled: (order: Order) => boolean
  /** Called with every record. */
  onOrder?: (order: Order) => void
}

/**
 * Polls a borrow or repayment order: at once, then every two seconds until it is settled, up to 90 times. A failure or
 * a reply without a record keeps the last one. `isLoading` is false after the first reply of any kind.
 */
export function useOrderPoll<Order>(
  ask: (orderNo: string) => Promise<{ data?: Order }>,
  { orderNo = '', isSettled, onOrder }: OrderPollOptions<NoInfer<Order>>,
) {
  const [heard, setHeard] = useState<{ orderNo: string; order?: Order }>()
  const hear = (order?: Order) => setHeard(last => (!order && last?.orderNo === orderNo ? last : { orderNo, order }))

  usePoll(() => ask(orderNo), {
    key: orderNo,
    enabled: !!orderNo,
    startsAtOnce: true,
    interval: 2000,
    tries: 90,
    until: ({ data }) => !!data && isSettled(data),
    onAnswer({ data }) {
      hear(data)
      if (data) onOrder?.(data)
    },
    onFailure: () => hear(),
  })

  const isHeard = heard?.orderNo === orderNo
  return { order: isHeard ? heard.order : undefined, isLoading: !!orderNo && !isHeard }
}
