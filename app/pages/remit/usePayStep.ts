import type { Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { untilInFront } from 'app/bridge/sight'
import { useCheckout } from 'app/bridge/useCheckout'
import { dataOf, toastFailure } from 'app/request'
import { usePause } from 'app/utils'
import { isIOS, Toast } from 'design-kit'
import { useRef } from 'react'
import { showAlert, showRateChanged } from './alerts'
import { buildCashierExtras } from './checkout'
import { CROSS_BORDER_COMPARE_RESULT, type CROSS_BORDER_INPUT_TYPE, REMIT_CASHIER_TRANS_TYPE } from './constants'
import { updatedBy } from './model'
import { compareCrossBorderRate, type Order } from './service'

/** The created order, and which amount the member has typed. */
export type ConfirmedOrder = Order & { inputType?: CROSS_BORDER_INPUT_TYPE }

/** On iOS the host needs this time before it can open the checkout on top of the layer. */
const IOS_CHECKOUT_DELAY = 500

/** Pays the order: checks whether its rate is still valid, and then opens the host's checkout. */
export function usePayStep(navigation: Navigation, onOrderChange: (order: ConfirmedOrder) => void) {
  // A member who has left the checkout can pay the same order again; it is only charged once.
  const { pay, isRunning } = useCheckout({ onReturn() {} })
  const pause = usePause()
  const hasOpenedCheckout = useRef(false)

  const handlePay = (shown: ConfirmedOrder) =>
    pay(async () => {
      const { orderId, inputType } = shown
      if (!orderId) return
      const reply = await compareCrossBorderRate({ orderId, isBlackBox: true, inputType }).then(dataOf)
      await untilInFront(navigation)
      if (!navigation.isFocused()) return
      const order = updatedBy(shown, reply)
      onOrderChange(order)

      const { compareResult, sourceOrderAmount } = reply
      if (compareResult === CROSS_BORDER_COMPARE_RESULT.CHANGED) return void showRateChanged()
      if (compareResult === CROSS_BORDER_COMPARE_RESULT.LOCK_FAILED) {
        return void showAlert({
          title: 'Service Updating',
          content: 'Please refresh and try again. If the issue persists, please try again later.',
          okText: 'Refresh',
          onPress: () => void handlePay(order),
        })
      }
      if (compareResult !== CROSS_BORDER_COMPARE_RESULT.SAME) return
      if (!sourceOrderAmount) return void Toast.middle({ content: 'Pay Amount is required' })

      const lines = buildCashierExtras(order.firstItems, order.secondItems)
      const payeeAccountType = String(reply.payeeAccountType || reply.accountType || '')
      return {
        orderNo: order.orderId,
        async open(orderNo) {
          if (isIOS()) await pause(IOS_CHECKOUT_DELAY)
          hasOpenedCheckout.current = true
          openNewCashier(sourceOrderAmount, orderNo, REMIT_CASHIER_TRANS_TYPE, '', lines, { payeeAccountType })
        },
      }
    }).catch(toastFailure)

  return { isPaying: isRunning, handlePay, hasOpenedCheckout }
}
