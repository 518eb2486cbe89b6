import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { useRef } from 'react'
import { CHECKOUT_COMES, useOwnPayResult } from './cashier'
import { mapPayStatusToResultStatus, type PayOutcome, type PayResultNotice } from './notices'
import { useOnComeBack, useSight } from './sight'

interface Order {
  /** Without one there is nothing to pay: the attempt fails. */
  orderNo?: string
  /** Hands the order to the checkout. */
  open: (orderNo: string) => unknown
}

export interface CheckoutOptions {
  /**
   * What holds when the member is back, by whichever way: often an empty amount and no tick, so that nothing is ordered
   * twice. Without an outcome the checkout was left, or its host page tells none: then the order may have been paid. It runs
   * once more when the host tells only after the return.
   */
  onReturn: (outcome?: PayOutcome) => unknown
  /** The host's word on this order, where its checkout gives one: mostly opens the result. */
  onResult?: (result: PayResultNotice & { orderNo: string }) => void
}

/** A slow phone shows the checkout within this time, in ms: a second order must not come before it. */
const SLOWEST = 3000

/** A slow phone tells of the return from the checkout within this time, in ms. */
const RETURN_SHOWS = 200

/**
 * The step from a press to the host's checkout. `pay` takes what creates the order, with its loader and all that is asked
 * before; nothing ends the attempt. It rejects with what fails. While it runs, until the checkout has come, a second press
 * does nothing, and neither does another action given to `run`. Nothing is opened once the screen has closed. A page of the
 * host, such as the PIN's, comes before the request: closing right before the checkout, it would pass for the return.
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
      // A press that overtakes the return is for what was paid: it would pay that again.
      const last = opened.current
      if (last) await pause(RETURN_SHOWS)
      if (last !== opened.current) return
      const order = await create()
      if (!order || !isOpen.current) return
      if (!order.orderNo) throw new Error('The reply names no order')
      awaitOrder(order.orderNo)
      opened.current = {}
      const isCovered = screen.covered(SLOWEST)
      await order.open(order.orderNo)
      // A screen that is being covered still takes presses.
      await Promise.all([isCovered, pause(CHECKOUT_COMES)])
    })

  return { pay, run, isRunning }
}
