import { failureOf, isLeftToHost, type ResponseEnvelope } from 'app/request'

/** The order that a reply tells of. The back-end sends it with some of its refusals too. */
export const orderIn = <Order>(request: Promise<ResponseEnvelope<Order>>) =>
  request.then(
    ({ data }) => ({ order: data, isRefused: false }),
    error => {
      const order = failureOf(error).data as Order | undefined
      if (!order || isLeftToHost(error)) throw error
      return { order, isRefused: true }
    },
  )

/** What the checkout needs of a new order. */
export interface NewOrder {
  orderNo?: string
  /** In minor units. */
  orderAmount?: number
  transType?: string
  calculationExtInfo?: string
}
