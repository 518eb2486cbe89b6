import RNBridge from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { failureOf, toastFailure } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Modal, useLatest } from 'design-kit'
import { useState } from 'react'
import { WRONG_NETWORK } from '../phones'

/** From "Continue" to the repeated order, in ms. */
const DIALOG_LEAVES = 500

interface Payment {
  /** Of the dialog in which the user confirms the number. */
  events: Record<'ok' | 'cancel' | 'close', string>
  /** The number and its operator: what the user confirms counts for them alone. */
  target: string
  /** A confirmed target stays confirmed; otherwise that holds for the one order that follows. */
  staysConfirmed?: boolean
  /** Creates the order from what the screen shows, and gives what opens its checkout; nothing when there is no order. */
  createOrder: (verifyNetwork: boolean) => Promise<(() => void) | undefined>
  /** From the order to its checkout, in ms. */
  checkoutDelay: number
  setIsLoading: (isLoading: boolean) => void
}

/** From the press on pay to the checkout: one order at a time, and nothing after the screen has closed. */
export function usePay({ events, target, staysConfirmed, createOrder, checkoutDelay, setIsLoading }: Payment) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [confirmed, setConfirmed] = useState<string>()
  const latest = useLatest({ target, createOrder })

  const order = (verifyNetwork: boolean, delay: number) =>
    run(async () => {
      await pause(delay)
      // The operator of the number may have been found only now: what it sells has not been chosen yet.
      if (latest.current.target !== target) return
      setIsLoading(true)
      const openCheckout = await latest.current.createOrder(verifyNetwork).finally(() => setIsLoading(false))
      if (!openCheckout) return
      await pause(checkoutDelay)
      openCheckout()
      await pause(CHECKOUT_COMES)
    })

  async function pay(isSure: boolean, delay: number) {
    try {
      await order(!isSure, delay)
    } catch (error) {
      const { respCode, respMsg } = failureOf(error)
      if (respCode === WRONG_NETWORK && (staysConfirmed || !isSure)) confirmNumber(respMsg)
      else toastFailure(error, 'Failed to create order, please try again.')
    }
  }

  function confirmNumber(message?: string) {
    const log = (event: string) => RNBridge.logEvent(event, { event_type: 'Click_Event' })
    Modal.confirm({
      animationType: 'fade',
      title: 'Confirm Mobile Information',
      content: message || 'Please confirm your mobile number information.',
      okText: 'Continue',
      cancelText: 'Change',
      onOk() {
        log(events.ok)
        if (staysConfirmed) setConfirmed(target)
        void pay(true, DIALOG_LEAVES)
      },
      onCancel: () => log(events.cancel),
      onClose: () => log(events.close),
    })
  }

  return { isPaying: isRunning, pay: () => void pay(confirmed === target, 0) }
}
