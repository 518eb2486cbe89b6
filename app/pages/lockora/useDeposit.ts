import { type CheckoutOptions, useCheckout } from 'app/bridge/useCheckout'
import { Keyboard } from 'react-native'
import { orderDeposit } from './deposit'

interface DepositOptions extends Pick<CheckoutOptions, 'onReturn'> {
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
