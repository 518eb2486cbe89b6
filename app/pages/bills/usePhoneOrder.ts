import RNBridge from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useSight } from 'app/bridge/sight'
import { type CheckoutOptions, useCheckout } from 'app/bridge/useCheckout'
import { confirmInTurn } from 'app/components'
import { failureOf, type ResponseEnvelope, toastSorry } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import type { ConfirmProps } from 'design-kit'
import { useRef, useState } from 'react'

/** Refuses an order because the number does not seem to belong to the operator. */
const WRONG_NETWORK = 'CFRONT_800101'
/** The pause between the question and the repeated order, in ms. */
const DIALOG_LEAVES = 500

/**
 * Airtime or data for a number, as it is on the page when the member presses "Pay". Nothing in it changes after that.
 */
export interface PhoneOrder<Reply> {
  /** After a yes, this number and operator are not asked about again. */
  phone: string
  operator?: string
  /** With `verifyNetwork` the back-end refuses a number of another network. Without a reply, nothing else happens. */
  create: (verifyNetwork: boolean) => Promise<ResponseEnvelope<Reply> | undefined>
  /** Opens the checkout. */
  open: (orderNo: string, reply: Partial<Reply>) => unknown
}

interface PhoneOrderOptions {
  /** The dialog that asks whether the number is right. Its content is the back-end's reason, if there is one. */
  question: Pick<ConfirmProps, 'animationType' | 'title' | 'content' | 'okText'>
  /** The analytics events of its three answers. */
  events?: Record<'ok' | 'cancel' | 'close', string>
  /** Asks for each order. Otherwise a yes is valid for that number and operator while the screen is mounted. */
  asksEachTime?: boolean
  tell?: (error: unknown) => void
  /** As in `useCheckout`. Without it the page does not change, and can be used for the next order. */
  onReturn?: CheckoutOptions['onReturn']
}

/**
 * Creates an order, once, and opens the host's checkout. If the back-end thinks that the number belongs to another
 * network, the member is asked; after a yes, the order is created without that check.
 */
export function usePhoneOrder(options: PhoneOrderOptions) {
  const { question, events, asksEachTime, tell = toastSorry, onReturn = () => {} } = options
  const { pay, isRunning } = useCheckout({ onReturn })
  const pause = usePause()
  const isOpen = useIsOpen()
  const screen = useSight()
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
      await screen.untilInFront()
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
     * For a change by the page itself, such as the operator that was found for the number. An order in progress must
     * stay on screen, so the change waits until the order has failed or was cancelled. Otherwise it is dropped.
     */
    changeForm(change: () => void) {
      if (isRunning) postponed.current = change
      else change()
    },
    isPaying: isRunning,
  }
}
