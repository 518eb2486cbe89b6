import RNBridge from 'app/bridge'
import { failureOf } from 'app/request'
import { Modal } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'

/** The number does not seem to belong to the operator. */
const WRONG_NETWORK = 'CFRONT_800101'
/** From "Continue" to the repeated order, in ms. */
const DIALOG_LEAVES = 500
/** Until the host shows the checkout it was asked for, in ms; a tap would order again. */
const CHECKOUT_COMES = 800

interface Payment {
  /** Begins the names of the events. */
  page: 'DataQuickRecharge' | 'AirtimeQuickRecharge'
  /**
   * Creates the order from what the screen shows, and gives what opens its checkout; nothing when there is no order.
   * `isConfirmed`: the user has just said that the number is right.
   */
  createOrder: (isConfirmed: boolean) => Promise<(() => void) | undefined>
  /** From the order to its checkout, in ms. */
  checkoutDelay: number
  /** A confirmed number that is refused again is asked about again; otherwise the refusal is told. */
  asksAgain?: boolean
  onConfirm?: () => void
  setIsLoading: (isLoading: boolean) => void
}

/** What comes next, in `delay` ms: by then a dialog or loader has left the screen, or the checkout covers it. */
type Step = { delay: number } & (
  | { next: 'order'; isConfirmed: boolean }
  | { next: 'checkout'; open: () => void }
  | { next: 'ready' }
)

/** From the press on pay to the checkout: one order at a time, and nothing after the screen has closed. */
export function usePay({ page, createOrder, checkoutDelay, asksAgain, onConfirm, setIsLoading }: Payment) {
  const [step, setStep] = useState<Step>()

  const order = useEffectEvent(async (isConfirmed: boolean, isClosed: () => boolean) => {
    setIsLoading(true)
    try {
      const openCheckout = await createOrder(isConfirmed)
      if (isClosed()) return
      setStep(openCheckout && { next: 'checkout', delay: checkoutDelay, open: openCheckout })
    } catch (error) {
      if (isClosed()) return
      setStep(undefined)
      const { respCode, respMsg } = failureOf(error)
      if (respCode === WRONG_NETWORK && (asksAgain || !isConfirmed)) confirmNumber(respMsg)
      else RNBridge.showShortToast(respMsg || 'Failed to create order, please try again.')
    }
    setIsLoading(false)
  })

  useEffect(() => {
    if (!step) return
    let isClosed = false
    const timer = setTimeout(() => {
      if (step.next === 'order') return void order(step.isConfirmed, () => isClosed)
      if (step.next === 'checkout') {
        step.open()
        setStep({ next: 'ready', delay: CHECKOUT_COMES })
      } else setStep(undefined)
    }, step.delay)
    return () => {
      isClosed = true
      clearTimeout(timer)
    }
  }, [step])

  function confirmNumber(message?: string) {
    const log = (choice: string) => RNBridge.logEvent(`${page}_PhonePopUp_${choice}`, { event_type: 'Click_Event' })
    Modal.confirm({
      animationType: 'fade',
      title: 'Confirm Mobile Information',
      content: message || 'Please confirm your mobile number information.',
      okText: 'Continue',
      cancelText: 'Change',
      onOk() {
        log('Continue')
        onConfirm?.()
        setStep({ next: 'order', delay: DIALOG_LEAVES, isConfirmed: true })
      },
      onCancel: () => log('Change'),
      onClose: () => log('Close'),
    })
  }

  return {
    isPaying: !!step,
    pay: () => setStep(current => current ?? { next: 'order', delay: 0, isConfirmed: false }),
  }
}
