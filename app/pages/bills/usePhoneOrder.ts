import RNBridge from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { type CheckoutOptions, useCheckout } from 'app/bridge/useCheckout'
import { confirmInTurn } from 'app/components'
import { failureOf, type ResponseEnvelope, toastSorry } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import type { ConfirmProps } from 'design-kit'
import { useRef, useState } from 'react'

/** The refusal of an order whose number does not seem to belong to the operator. */
const WRONG_NETWORK = 'CFRONT_800101'
/** From the question to the repeated order, in ms. */
const DIALOG_LEAVES = 500

/** Airtime or data for a number, as the page shows it when the member presses "Pay". Nothing of it changes from then on. */
export interface PhoneOrder<Reply> {
  /** For this number with this operator a yes is remembered. */
  phone: string
  operator?: string
  /** `verifyNetwork` asks the back-end to refuse a number of another network. Without a reply nothing follows. */
  create: (verifyNetwork: boolean) => Promise<ResponseEnvelope<Reply> | undefined>
  /** Opens the checkout. */
  open: (orderNo: string, reply: Partial<Reply>) => unknown
}

interface PhoneOrderOptions {
  /** The dialog that asks whether the number is right. Its content is the back-end's reason, where there is one. */
  question: Pick<ConfirmProps, 'animationType' | 'title' | 'content' | 'okText'>
  /** The events of its three ways out. */
  events?: Record<'ok' | 'cancel' | 'close', string>
  /** A yes holds for one order; otherwise for that number and operator while the screen is open. */
  asksEachTime?: boolean
  tell?: (error: unknown) => void
  /** As for `useCheckout`. Without it the page stays as it is, for the next order. */
  onReturn?: CheckoutOptions['onReturn']
}

/**
 * The way of an order from the press to the host's checkout: it is created, once; where the back-end takes the number for
 * one of another network, the member is asked, and a yes creates it without that check; then it is paid.
 */
export function usePhoneOrder(options: PhoneOrderOptions) {
  const { question, events, asksEachTime, tell = toastSorry, onReturn = () => {} } = options
  const { pay, isRunning } = useCheckout({ onReturn })
  const pause = usePause()
  const isOpen = useIsOpen()
  const [confirmed, setConfirmed] = useState<string>()
  const postponed = useRef<() => void>(undefined)
  const catchUp = () => void postponed.current?.()

  const isNumberRight = (reason?: string) =>
    new Promise<boolean>(resolve => {
      const end = (way: 'ok' | 'cancel' | 'close') => () => {
        if (events) RNBridge.logEvent(events[way], { event_type: 'Click_Event' })
        resolve(way === 'ok')
      }
      confirmInTurn({
        ...question,
        content: reason || question.content,
        cancelText: 'Change',
        onOk: end('ok'),
        onCancel: end('cancel'),
        onClose: end('close'),
      })
    })

  async function createChecked<Reply>({ phone, operator, create }: PhoneOrder<Reply>) {
    const target = `${operator} ${phone}`
    const isSure = confirmed === target
    try {
      return await withPageLoading(() => create(!isSure))
    } catch (error) {
      const { respCode, respMsg } = failureOf(error)
      if (respCode !== WRONG_NETWORK || isSure) throw error
      if (!isOpen.current || !(await isNumberRight(respMsg))) return
    }
    if (!asksEachTime) setConfirmed(target)
    await pause(DIALOG_LEAVES)
    return withPageLoading(() => create(false))
  }

  const placeOrder = <Reply extends { orderNo?: string }>(order: PhoneOrder<Reply>) =>
    void pay(async () => {
      postponed.current = undefined
      const reply = await createChecked(order).catch(error => {
        catchUp()
        throw error
      })
      if (!reply) return catchUp()
      return {
        orderNo: reply.data?.orderNo,
        open: orderNo => order.open(orderNo, reply.data ?? {}),
      }
    }).catch(tell)

  return {
    placeOrder,
    /**
     * For a change that the page makes by itself, such as the operator that was found for the number. What is being
     * ordered stays on the screen: the change waits until the order has failed or was given up, and is dropped otherwise.
     */
    changeForm(change: () => void) {
      if (isRunning) postponed.current = change
      else change()
    },
    isPaying: isRunning,
  }
}
