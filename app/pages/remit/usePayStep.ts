import type { Navigation } from 'app/bridge'
import { openNewCashier } from 'app/bridge/cashier'
import { useCheckout } from 'app/bridge/useCheckout'
import { dataOf, toastFailure } from 'app/request'
import { usePause } from 'app/utils'
import { isIOS, Toast } from 'design-kit'
import { showAlert, showRateChanged } from './alerts'
import { buildCashierExtras } from './checkout'
import { CROSS_BORDER_COMPARE_RESULT, type CROSS_BORDER_INPUT_TYPE, REMIT_CASHIER_TRANS_TYPE } from './constants'
import { updatedBy } from './model'
import type { PayResult } from './payResult'
import { compareCrossBorderRate, type Order } from './service'

/** The created order, and which of its amounts the member has typed. */
export type ConfirmedOrder = Order & { inputType?: CROSS_BORDER_INPUT_TYPE }

/** The host on iOS needs a moment before it can lay the checkout over the layer. */
const IOS_CHECKOUT_DELAY = 500

/** Pays the order: asks whether its rate still holds, and opens the host's checkout when it does. */
export function usePayStep(
  navigation: Navigation,
  onOrderChange: (order: ConfirmedOrder) => void,
  onResult: (result: PayResult) => void,
) {
  // Whoever has left the checkout may pay the same order, which can be paid once.
  const { pay, isRunning } = useCheckout({ onReturn() {}, onResult })
  const pause = usePause()

  const handlePay = (shown: ConfirmedOrder) =>
    pay(async () => {
      const { orderId, inputType } = shown
      if (!orderId) return
      const reply = await compareCrossBorderRate({ orderId, isBlackBox: true, inputType }).then(dataOf)
      if (!navigation.isFocused()) return
      const order = updatedBy(shown, reply)
      onOrderChange(order)

      const { compareResult, sourceOrderAmount } = reply
      if (compareResult === CROSS_BORDER_COMPARE_RESULT.CHANGED) return void showRateChanged()
      // The lock has failed, or the outcome is one that this version does not know.
      if (compareResult !== CROSS_BORDER_COMPARE_RESULT.SAME) {
        return void showAlert({
          title: 'Service Updating',
          content: 'Please refresh and try again. If the issue persists, please try again later.',
          okText: 'Refresh',
          onPress: () => void handlePay(order),
        })
      }
      if (!sourceOrderAmount) return void Toast.middle({ content: 'Pay Amount is required' })

      const lines = buildCashierExtras(order.firstItems, order.secondItems)
      const payeeAccountType = String(reply.payeeAccountType || reply.accountType || '')
      return {
        orderNo: order.orderId,
        async open(orderNo) {
          if (isIOS()) await pause(IOS_CHECKOUT_DELAY)
          openNewCashier(sourceOrderAmount, orderNo, REMIT_CASHIER_TRANS_TYPE, '', lines, { payeeAccountType })
        },
      }
    }).catch(toastFailure)

  return { isPaying: isRunning, handlePay }
}
