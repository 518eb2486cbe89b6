import RNBridge from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import type { Load } from 'app/request'
import { tellAdvanceFailure } from '../actions'
import type { RepayConfig } from '../kinds'
import { formatAmount } from '../model'

interface RepayOptions {
  /** The load of the debt on the page. */
  load: Pick<Load<unknown>, 'doubt'>
  /** Called with the order before the checkout opens. */
  onOrder?: (orderId: string, config: RepayConfig) => void
  onResult?: (orderId: string) => void
}

/** Orders the repayment of a whole advance, and opens the checkout. */
export function useRepay({ load, onOrder, onResult }: RepayOptions) {
  const { pay, isRunning } = useCheckout({
    // `doubt()` has already been called, so the page shows no debt until it has reloaded.
    onReturn: () => {},
    onResult: ({ orderNo }) => onResult?.(orderNo),
  })

  const repay = (config: RepayConfig, advanceNo: string, event: string) =>
    void pay(async () => {
      RNBridge.logEvent(event)
      const { data } = await withBlockingLoader(() => config.createOrder({ advanceNo }))
      load.doubt()
      return {
        orderNo: data?.orderId,
        open(orderNo) {
          const lines = [
            CashierShowExtra('Advance Amount', formatAmount(data?.repayPrincipal)),
            CashierShowExtra('Total Service Fee', formatAmount(data?.repayInterest)),
          ]
          onOrder?.(orderNo, config)
          openNewCashier(data?.paymentAmount ?? 0, orderNo, config.transType, '', lines, {
            stableAmountTitle: 'Total Repayable Amount',
          })
        },
      }
    }).catch(tellAdvanceFailure)

  return { repay, isRepaying: isRunning }
}
