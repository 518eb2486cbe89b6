import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { type ResponseEnvelope, toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { useState } from 'react'

/** Beside the request layer's own toast, where the request has one. */
export const tellFailure = (error: unknown) =>
  toastFailure(error, 'Sorry, something went wrong, please try again later.')

interface Purchase<Order> {
  createOrder: () => Promise<ResponseEnvelope<Order>>
  openCheckout: (order: Order, orderNo: string) => void
  onFailure?: (error: unknown) => void
}

/** From an order to its checkout. No other order is made until the checkout has come, and none is opened after leaving. */
export function useCheckout() {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()
  const [isOrdering, setIsOrdering] = useState(false)

  function pay<Order extends { orderNo?: string }>({ createOrder, openCheckout, onFailure }: Purchase<Order>) {
    run(async () => {
      setIsOrdering(true)
      const { data } = await createOrder().finally(() => setIsOrdering(false))
      if (!data) throw new Error('The reply holds no order')
      if (!data.orderNo || !isOpen.current) return
      openCheckout(data, data.orderNo)
      await pause(CHECKOUT_COMES)
    }).catch(onFailure ?? tellFailure)
  }

  /** `isOrdering` is the time of the loader; `isPaying` lasts until the checkout has come. */
  return { pay, isOrdering, isPaying: isRunning }
}
