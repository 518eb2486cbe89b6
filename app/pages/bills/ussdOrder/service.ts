import { billRequest } from '../request'

/** Amounts are in minor units. */
export interface UssdChargeOrder {
  orderNo?: string
  payAmount?: number
  paymentMethodDesc?: string
  orderStatusDesc?: string
  completionTime?: number
  orderStatusInfo?: { faqLink?: string }
  // UNCONFIRMED(back-end): the fields from here on.
  title?: string
  orderAmount?: number
  fee?: number
  phone?: string
  network?: string
}

export const queryUssdChargeOrderDetial = (params: { orderNo?: string }) =>
  billRequest<UssdChargeOrder>({ url: '/api/innovate-bff-product/ussd/getOrderDetailByNo', params })
