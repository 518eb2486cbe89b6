import RNBridge from 'app/bridge'
import { failureOf, toastFailure } from 'app/request'
import { Modal, useLatest } from 'design-kit'
import { useState } from 'react'
import { WRONG_NETWORK } from '../phones'
import { useCheckout } from '../useCheckout'

/** From "Continue" to the repeated order, in ms. */
const DIALOG_LEAVES = 500

interface Payment<Order> {
  /** Of the dialog in which the user confirms the number. */
  events: Record<'ok' | 'cancel' | 'close', string>
  /** The number and its operator: what the user confirms counts for them alone. */
  target: string
  /** A confirmed target stays confirmed; otherwise that holds for the one order that follows. */
  staysConfirmed?: boolean
  /** Orders what the screen shows. */
  createOrder: (verifyNetwork: boolean) => Promise<Order | undefined>
  openCheckout: (order: Order, orderNo: string) => void
  checkoutDelay: number
}

/** Orders a recharge. A number of another network has to be confirmed first. */
export function usePay<Order extends { orderNo?: string }>(payment: Payment<Order>) {
  const { events, target, staysConfirmed, openCheckout, checkoutDelay } = payment
  const { pay, isPaying } = useCheckout()
  const [confirmed, setConfirmed] = useState<string>()
  const latest = useLatest(payment)

  const order = (isSure: boolean, orderDelay?: number) =>
    pay({
      orderDelay,
      // The operator of the number may have been found only now: what it sells has not been chosen yet.
      createOrder: async () => (latest.current.target === target ? latest.current.createOrder(!isSure) : undefined),
      openCheckout,
      checkoutDelay,
      onFailure(error) {
        const { respCode, respMsg } = failureOf(error)
        if (respCode === WRONG_NETWORK && (staysConfirmed || !isSure)) confirmNumber(respMsg)
        else toastFailure(error, 'Failed to create order, please try again.')
      },
    })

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
        order(true, DIALOG_LEAVES)
      },
      onCancel: () => log(events.cancel),
      onClose: () => log(events.close),
    })
  }

  return { pay: () => order(confirmed === target), isPaying }
}
