import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { subscribePayResult } from 'app/components/savings'
import { useOneAtATime, usePause } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'
import { Keyboard } from 'react-native'
import { deposit } from './deposit'

/** Gives what pays so many minor units in. `onResult` gets the parameters of the result page. */
export function useDeposit(onResult: (order: { transType?: string; orderId?: string }) => void) {
  const { run } = useOneAtATime()
  const pause = usePause()
  const hear = useEffectEvent(onResult)
  useEffect(
    () => subscribePayResult(({ transType, orderNo, orderId }) => hear({ transType, orderId: orderNo || orderId })),
    [],
  )

  return (amount: number) =>
    void run(async () => {
      Keyboard.dismiss()
      await deposit(amount)
      await pause(CHECKOUT_COMES)
    })
}
