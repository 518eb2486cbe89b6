import { failureOf, isLeftToHost, type ResponseEnvelope } from 'app/request'

/** The order in a reply. Some refusals of the back-end contain one too. */
export const orderIn = <Order>(request: Promise<ResponseEnvelope<Order>>) =>
  request.then(
    ({ data }) => ({ order: data, isRefused: false }),
    error => {
      const order = failureOf(error).data as Order | undefined
      if (!order || isLeftToHost(error)) throw error
      return { order, isRefused: true }
    },
  )

/** The data of a new order for the checkout. */
export interface NewOrder {
  orderNo?: string
  /** In minor units. */
  orderAmount?: number
  transType?: string
  calculationExtInfo?: string
}
