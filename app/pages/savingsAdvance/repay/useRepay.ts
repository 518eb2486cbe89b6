import RNBridge from 'app/bridge'
import { CashierShowExtra, CHECKOUT_COMES, openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { tellFailure } from '../actions'
import type { RepayConfig } from '../kinds'
import { formatAmount } from '../model'

/** Orders the repayment of a whole advance and opens the checkout. `awaitOrder` is told the order before that. */
export function useRepay(awaitOrder: (orderId: string, config: RepayConfig) => void) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()

  const repay = (config: RepayConfig, advanceNo: string, event: string) =>
    void run(async () => {
      RNBridge.logEvent(event)
      const { data } = await withBlockingLoader(() => config.createOrder({ advanceNo }))
      if (!isOpen.current) return
      if (!data?.orderId) throw new Error('There is no order to pay')
      const lines = [
        CashierShowExtra('Advance Amount', formatAmount(data.repayPrincipal)),
        CashierShowExtra('Total Service Fee', formatAmount(data.repayInterest)),
      ]
      awaitOrder(data.orderId, config)
      openNewCashier(data.paymentAmount ?? 0, data.orderId, config.transType, '', lines, {
        stableAmountTitle: 'Total Repayable Amount',
      })
      await pause(CHECKOUT_COMES)
    }).catch(tellFailure)

  return { repay, isRepaying: isRunning }
}
