import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'

/** Beside the request layer's own toast, where the request has one. */
export const tellFailure = (error: unknown) =>
  toastFailure(error, 'Sorry, something went wrong, please try again later.')

interface Purchase<Order> {
  /** May give nothing, or an order without a number: then there is none to pay. */
  createOrder: () => Promise<Order | undefined>
  openCheckout: (order: Order, orderNo: string) => void
  onFailure?: (error: unknown) => void
  /** Before the order, while a dialog closes, and from the order to its checkout, in ms. */
  orderDelay?: number
  checkoutDelay?: number
}

/** From an order to its checkout. No other order is made until the checkout has come, and none is opened after leaving. */
export function useCheckout() {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()

  function pay<Order extends { orderNo?: string }>({ createOrder, openCheckout, ...purchase }: Purchase<Order>) {
    const { orderDelay = 0, checkoutDelay = 0, onFailure = tellFailure } = purchase
    run(async () => {
      if (orderDelay) await pause(orderDelay)
      const order = await withPageLoading(createOrder)
      if (!order?.orderNo) return
      await pause(checkoutDelay)
      openCheckout(order, order.orderNo)
      await pause(CHECKOUT_COMES)
    }).catch(onFailure)
  }

  /** `isPaying` lasts until the checkout has come. */
  return { pay, isPaying: isRunning }
}
