import type { Navigation } from 'app/bridge'
import { CHECKOUT_COMES, openNewCashier } from 'app/bridge/cashier'
import { dataOf, toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { isIOS, Toast } from 'design-kit'
import { useState } from 'react'
import { showAlert, showRateChanged } from './alerts'
import { buildCashierExtras } from './checkout'
import { CROSS_BORDER_COMPARE_RESULT, type CROSS_BORDER_INPUT_TYPE, REMIT_CASHIER_TRANS_TYPE } from './constants'
import { updatedBy } from './model'
import { compareCrossBorderRate, type Order, type RateComparison } from './service'

/** The created order, and which of its amounts the member has typed. */
export type ConfirmedOrder = Order & { inputType?: CROSS_BORDER_INPUT_TYPE }

/** The host on iOS needs a moment before it can lay the checkout over the layer. */
const IOS_CHECKOUT_DELAY = 500

/** Pays the order: asks whether its rate still holds, and opens the host's checkout when it does. */
export function usePayStep(navigation: Navigation, onOrderChange: (order: ConfirmedOrder) => void) {
  const { run } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()
  /** The step itself ends later, when the checkout has come. */
  const [loading, setLoading] = useState(false)

  const handlePay = (order: ConfirmedOrder) =>
    run(async () => {
      const { orderId, inputType } = order
      if (!orderId) return
      setLoading(true)
      const reply = await compareCrossBorderRate({ orderId, isBlackBox: true, inputType })
        .then(dataOf)
        .catch(toastFailure)
      setLoading(false)
      if (reply && isOpen.current && navigation.isFocused()) await act(updatedBy(order, reply), reply)
    })

  async function act(order: ConfirmedOrder, { compareResult, sourceOrderAmount, ...reply }: RateComparison) {
    onOrderChange(order)
    if (compareResult === CROSS_BORDER_COMPARE_RESULT.CHANGED) return showRateChanged()
    // The lock has failed, or the outcome is one that this version does not know.
    if (compareResult !== CROSS_BORDER_COMPARE_RESULT.SAME) {
      return showAlert({
        title: 'Service Updating',
        content: 'Please refresh and try again. If the issue persists, please try again later.',
        okText: 'Refresh',
        onPress: () => void handlePay(order),
      })
    }
    if (!sourceOrderAmount) return void Toast.middle({ content: 'Pay Amount is required' })

    if (isIOS()) await pause(IOS_CHECKOUT_DELAY)
    openNewCashier(
      sourceOrderAmount,
      order.orderId ?? '',
      REMIT_CASHIER_TRANS_TYPE,
      '',
      buildCashierExtras(order.firstItems, order.secondItems),
      { payeeAccountType: String(reply.payeeAccountType || reply.accountType || '') },
    )
    await pause(CHECKOUT_COMES)
  }

  return { loading, handlePay }
}
