import { remember } from './reply'

/** 'running': the payment was taken, and its end is not yet known. */
export type Outcome = 'paid' | 'refused' | 'running'

const memory = remember(() => ({
  outcomes: {} as Record<string, Outcome>,
  orders: {} as Record<string, object>,
}))

/** How the payment of an order ended at the host's checkout; nothing while it is open. */
export const paymentOf = (orderNo: string): Outcome | undefined => memory.outcomes[orderNo]

/** What the checkout's result tells of an order, beside its number and amount; a reply that creates the order sets it. */
export const describeOrder = (orderNo: string, data: object) => {
  memory.orders[orderNo] = data
}

export const orderOf = (orderNo: string): object => memory.orders[orderNo] ?? {}

/** For the checkout. */
export const settlePayment = (orderNo: string, outcome: Outcome) => {
  memory.outcomes[orderNo] = outcome
}
