import type { PayOutcome } from 'app/bridge/notices'
import { useCheckout } from 'app/bridge/useCheckout'
import { Keyboard } from 'react-native'
import { orderDeposit } from './deposit'

interface DepositOptions {
  /** As for `useCheckout`. */
  onReturn: (outcome?: PayOutcome) => unknown
  /** Gets the parameters of the result page. */
  onResult: (order: { transType?: string; orderId: string }) => void
}

/** Gives what pays so many minor units in. */
export function useDeposit({ onReturn, onResult }: DepositOptions) {
  const { pay } = useCheckout({
    onReturn,
    onResult: ({ transType, orderNo }) => onResult({ transType, orderId: orderNo }),
  })
  return (amount: number) => {
    Keyboard.dismiss()
    void pay(() => orderDeposit(amount))
  }
}
