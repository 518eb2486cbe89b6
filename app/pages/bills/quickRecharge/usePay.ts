import RNBridge, { useOnPageResume } from 'app/bridge'
import { failureOf } from 'app/request'
import { isIOS, Modal } from 'design-kit'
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

/** What comes next, in `delay` ms: by then a dialog or loader has left the screen, or the checkout covers it. */
type Step = { delay: number } & ({ next: 'order' } | { next: 'checkout'; open: () => void } | { next: 'ready' })

/** From the press on pay to the checkout: one order at a time, and nothing after the screen has closed. */
export function usePay({ page, target, staysConfirmed, createOrder, checkoutDelay, setIsLoading }: Payment) {
  const [step, setStep] = useState<Step>()
  const [confirmed, setConfirmed] = useState<string>()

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
        setConfirmed(target)
        setStep({ next: 'order', delay: DIALOG_LEAVES })
      },
      onCancel: () => log('Change'),
      onClose: () => log('Close'),
    })
  }

  const order = useEffectEvent((isClosed: () => boolean) => {
    const verifyNetwork = confirmed !== target
    const end = (next?: Step) => {
      if (!staysConfirmed) setConfirmed(undefined)
      setIsLoading(false)
      setStep(next)
    }
    setIsLoading(true)
    createOrder(verifyNetwork).then(
      open => {
        if (!isClosed()) end(open && { next: 'checkout', delay: checkoutDelay, open })
      },
      error => {
        if (isClosed()) return
        end()
        const { respCode, respMsg } = failureOf(error)
        if (respCode === WRONG_NETWORK && (verifyNetwork || staysConfirmed)) confirmNumber(respMsg)
        else RNBridge.showShortToast(respMsg || 'Failed to create order, please try again.')
      },
    )
  })

  useEffect(() => {
    if (!step) return
    let isClosed = false
    const timer = setTimeout(() => {
      if (step.next === 'order') order(() => isClosed)
      else if (step.next === 'ready') setStep(undefined)
      else {
        step.open()
        setStep({ next: 'ready', delay: CHECKOUT_COMES })
      }
    }, step.delay)
    return () => {
      isClosed = true
      clearTimeout(timer)
    }
  }, [step])

  // On iOS a request that finds the session ended gets no answer: the host signs the user in and shows the page again.
  useOnPageResume(() => {
    if (!isIOS()) return
    setIsLoading(false)
    if (step?.next === 'order') setStep(undefined)
  })

  return {
    isPaying: !!step,
    pay: () => setStep(current => current ?? { next: 'order', delay: 0 }),
  }
}
