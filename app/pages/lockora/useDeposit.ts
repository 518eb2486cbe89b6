import { useCheckout } from 'app/bridge/useCheckout'
import { Keyboard } from 'react-native'
import { orderDeposit } from './deposit'

/** Gives what pays so many minor units in. `onResult` gets the parameters of the result page. */
export function useDeposit(onResult: (order: { transType?: string; orderId: string }) => void) {
  const { pay } = useCheckout({
    // The result covers the form or takes its place; whoever left the checkout finds the form as it was.
    onReturn: () => {},
    onResult: ({ transType, orderNo }) => onResult({ transType, orderId: orderNo }),
  })
  return (amount: number) => {
    Keyboard.dismiss()
    void pay(() => orderDeposit(amount))
  }
}
