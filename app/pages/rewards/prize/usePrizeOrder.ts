import RNBridge, { type Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { useCheckout } from 'app/bridge/useCheckout'
import { dataOf, TRY_AGAIN, toastFailure } from 'app/request'
import { useState } from 'react'
import { PRIZE_TRANS_TYPE } from './constants'
import { createPrizeOrder, queryKovaPrizeTransactionResult } from './service'

/** The new order, with its amount: if the reply lacks it, the order's result has it. */
async function createOrder(lotteryId: string | undefined, phoneNumber: string) {
  const order = dataOf(await createPrizeOrder({ lotteryId, phoneNumber, isBlackBox: true }))
  if (order.orderAmount !== undefined || !order.orderNo) return order
  const { orderAmount } = dataOf(await queryKovaPrizeTransactionResult({ orderNo: order.orderNo }))
  return { ...order, orderAmount }
}

/**
 * Enters a draw: asks for the phone number, creates the order, and opens the checkout and then the result. `draw` is
 * the load of the detail page.
 */
export function usePrizeOrder(navigation: Navigation, lotteryId: string | undefined, draw: { doubt: () => void }) {
  const [asksNumber, setAsksNumber] = useState(false)
  const { pay, isRunning } = useCheckout({
    // The draw reloads, and then shows whether the member has entered.
    onReturn: () => {},
    onResult: ({ orderNo }) => navigation.replace('KovaPrizeTransactionResult', { orderId: orderNo }),
  })

  const enter = (phoneNumber: string) =>
    void pay(async () => {
      const { orderNo, orderAmount, calculationExtInfo } = await createOrder(lotteryId, phoneNumber).finally(() =>
        setAsksNumber(false),
      )
      if (orderAmount === undefined) throw new Error('There is no order to pay')
      draw.doubt()
      return { orderNo, open: order => openNewCashier(orderAmount, order, PRIZE_TRANS_TYPE, calculationExtInfo) }
    }).catch(error => toastFailure(error, TRY_AGAIN, RNBridge.showLongToast))

  return {
    asksNumber,
    /** Opens or closes the sheet for the phone number. Does nothing while an order is being created. */
    askNumber: (asks: boolean) => !isRunning && setAsksNumber(asks),
    enter,
    isRunning,
  }
}
