import type { CheckoutOrder } from '../host/stage'
import { remember } from './reply'

/** 'running': the payment was taken, and its end is not yet known. */
export type Outcome = 'paid' | 'refused' | 'running'

export type SettledOrder = CheckoutOrder & { outcome: Outcome; paidAt: number }

const memory = remember(() => ({
  orders: {} as Record<string, object>,
  payments: {} as Record<string, SettledOrder>,
  effects: new Map<string, () => void>(),
}))

/** How the payment of an order ended at the host's checkout; nothing while it is open. */
export const paymentOf = (orderNo: string): Outcome | undefined => memory.payments[orderNo]?.outcome

/** What the checkout knew of an order, and how its payment ended. */
export const settledOrder = (orderNo: string) => memory.payments[orderNo]

/** Oldest first. */
export const settledOrders = () => Object.values(memory.payments).sort((one, other) => one.paidAt - other.paidAt)

/** What the checkout's result tells of an order, beside its number and amount; a reply that creates the order sets it. */
export const describeOrder = (orderNo: string, data: object) => {
  memory.orders[orderNo] = data
}

export const orderOf = (orderNo: string): object => memory.orders[orderNo] ?? {}

/** What happens, once, when an order is paid; a reply that creates the order sets it. */
export const whenPaid = (orderNo: string, effect: () => void) => void memory.effects.set(orderNo, effect)

/** For the checkout. */
export const settlePayment = (order: CheckoutOrder, outcome: Outcome) => {
  memory.payments[order.orderNo] = { ...order, outcome, paidAt: Date.now() }
  if (outcome !== 'paid') return
  memory.effects.get(order.orderNo)?.()
  memory.effects.delete(order.orderNo)
}
