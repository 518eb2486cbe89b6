import type { CheckoutOrder } from '../host/stage'
import { remember } from './reply'

/** 'running': the payment was accepted, but its result is not known yet. */
export type Outcome = 'paid' | 'refused' | 'running'

export type SettledOrder = CheckoutOrder & { outcome: Outcome; paidAt: number }

const memory = remember(() => ({
  orders: {} as Record<string, object>,
  payments: {} as Record<string, SettledOrder>,
  effects: new Map<string, () => void>(),
}))

/** The result of an order's payment at the host's checkout; undefined while it is open. */
export const paymentOf = (orderNo: string): Outcome | undefined => memory.payments[orderNo]?.outcome

/** The data of an order at the checkout, and the result of its payment. */
export const settledOrder = (orderNo: string) => memory.payments[orderNo]

/** Oldest first. */
export const settledOrders = () => Object.values(memory.payments).sort((one, other) => one.paidAt - other.paidAt)

/** Sets additional data for the checkout's result. Call it in the reply that creates the order. */
export const describeOrder = (orderNo: string, data: object) => {
  memory.orders[orderNo] = data
}

export const orderOf = (orderNo: string): object => memory.orders[orderNo] ?? {}

/** `effect` runs once, when the order is paid. Call this in the reply that creates the order. */
export const whenPaid = (orderNo: string, effect: () => void) => void memory.effects.set(orderNo, effect)

/** Called by the checkout. */
export const settlePayment = (order: CheckoutOrder, outcome: Outcome) => {
  memory.payments[order.orderNo] = { ...order, outcome, paidAt: Date.now() }
  if (outcome !== 'paid') return
  memory.effects.get(order.orderNo)?.()
  memory.effects.delete(order.orderNo)
}
