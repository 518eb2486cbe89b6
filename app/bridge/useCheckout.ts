import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { useRef } from 'react'
import { CHECKOUT_COMES, useOwnPayResult } from './cashier'
import { mapPayStatusToResultStatus, type PayOutcome, type PayResultNotice } from './notices'
import { RETURN_SHOWS, useOnComeBack, useSight } from './sight'

interface Order {
  /** Without one there is nothing to pay: the attempt fails. */
  orderNo?: string
  /** Opens the checkout for the order. */
  open: (orderNo: string) => unknown
}

export interface CheckoutOptions {
  /**
   * Runs when the member is back from the checkout. Reset the form here, so that nothing is ordered twice: often the
   * amount and the tick. Without an `outcome` the order may have been paid: the member has left the checkout, or the
   * host reports none. If the host reports it only after the return, this runs a second time.
   */
  onReturn: (outcome?: PayOutcome) => unknown
  /** Runs when the host reports the outcome of this order, which not every checkout does. It mostly opens the result. */
  onResult?: (result: PayResultNotice & { orderNo: string }) => void
}

/** How long a slow phone may take to show the checkout, in ms. Until then no second order may start. */
const SLOWEST = 3000

/**
 * Creates an order and opens the host's checkout for it. `pay` takes the function that creates the order, with its
 * loader and any question before it. If that function returns nothing, the checkout does not open; if it rejects, so
 * does `pay`. Until the checkout shows, further calls of `pay` and `run` do nothing. Nothing opens once the screen has
 * closed. Open a page of the host, such as the PIN page, before the request that creates the order: a page that closes
 * right before the checkout opens looks like the return from the checkout.
 */
export function useCheckout({ onReturn, onResult }: CheckoutOptions) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const screen = useSight()
  const isOpen = useIsOpen()
  /** The order that the checkout was opened for, until the member is back. */
  const opened = useRef<{ outcome?: PayOutcome }>(undefined)
  const awaitOrder = useOwnPayResult(result => {
    const outcome = mapPayStatusToResultStatus(result.payStatus)
    if (opened.current) opened.current.outcome = outcome
    else onReturn(outcome)
    onResult?.(result)
  })
  useOnComeBack(() => {
    const order = opened.current
    opened.current = undefined
    if (order) onReturn(order.outcome)
  })

  const pay = (create: () => Promise<Order | undefined>) =>
    run(async () => {
      // This press may come before `onReturn` has reset the form: it would pay the same again.
      const last = opened.current
      if (last) await pause(RETURN_SHOWS)
      if (last !== opened.current) return
      const order = await create()
      if (!order || !isOpen.current) return
      if (!order.orderNo) throw new Error('The reply names no order')
      await screen.untilInFront()
      if (!isOpen.current) return
      awaitOrder(order.orderNo)
      opened.current = {}
      const isCovered = screen.covered(SLOWEST)
      await order.open(order.orderNo)
      // A screen that is being covered still takes presses.
      await Promise.all([isCovered, pause(CHECKOUT_COMES)])
    })

  return { pay, run, isRunning }
}
