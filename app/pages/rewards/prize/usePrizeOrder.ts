import RNBridge, { type Navigation } from 'app/bridge'
import { CHECKOUT_COMES, openNewCashier, useOwnPayResult } from 'app/bridge/cashier'
import { dataOf, TRY_AGAIN, toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { useState } from 'react'
import { PRIZE_TRANS_TYPE } from './constants'
import { createPrizeOrder } from './service'

/** Entering a draw: the number sheet, the order, the checkout, and from there the result. */
export function usePrizeOrder(navigation: Navigation, lotteryId: string | undefined) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()
  const [asksNumber, setAsksNumber] = useState(false)
  const awaitOrder = useOwnPayResult(({ orderNo }) =>
    navigation.replace('KovaPrizeTransactionResult', { orderId: orderNo }),
  )

  const enter = (phoneNumber: string) =>
    void run(async () => {
      const reply = await createPrizeOrder({ lotteryId, phoneNumber, isBlackBox: true }).finally(() =>
        setAsksNumber(false),
      )
      const { orderNo, orderAmount, calculationExtInfo } = dataOf(reply)
      if (!orderNo || orderAmount === undefined) throw new Error('There is no order to pay')
      if (!isOpen.current) return
      awaitOrder(orderNo)
      openNewCashier(orderAmount, orderNo, PRIZE_TRANS_TYPE, calculationExtInfo)
      await pause(CHECKOUT_COMES)
    }).catch(error => {
      toastFailure(error, TRY_AGAIN, RNBridge.showLongToast)
    })

  return {
    asksNumber,
    /** Opens or closes the number's sheet, which stays as it is while an order is on its way to the checkout. */
    askNumber: (asks: boolean) => !isRunning && setAsksNumber(asks),
    enter,
    isRunning,
  }
}
