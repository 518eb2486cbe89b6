import { mapPayStatusToResultStatus, onPayResult, type PayOutcome, type PayResultNotice } from 'app/bridge'
import { amountFormat, fromJson, is_obj } from 'app/utils'
import { REMIT_CASHIER_TRANS_TYPE } from './constants'
import { normalizeCrossBorderItemList, updatedBy } from './model'
import type { OrderItem, OrderItems, PaymentState } from './service'

/** The host's notice. Later data of the back-end is merged over it. */
export type PayResult = PayResultNotice

/** The order's fields in the notice. */
interface PaidOrder {
  orderId?: string
  orderStatus?: string | number
  payId?: string
  payAmount?: number
  payCurrencySymbol?: string
  tips?: string
  failReason?: string
  firstItems?: OrderItems
  secondItems?: OrderItems
}

export interface TransferResult {
  status: PayOutcome
  /** As text, ready to display; empty if unknown. */
  payAmount: string
  subtitle?: string
  firstItems: OrderItem[]
  secondItems: OrderItem[]
  orderId: string
  transType: string
  payId?: string
}

/** Listens for the outcomes of all cross-border payments. Returns the unsubscribe function. */
export const subscribeRemitPayResult = (callback: (result: PayResult) => void) =>
  onPayResult(result => {
    if (result.transType === REMIT_CASHIER_TRANS_TYPE) callback(result)
  })

/** The order may be a record, or the JSON text of one. */
function readOrder(value: unknown): PaidOrder {
  const order = fromJson(value)
  return is_obj(order) ? order : {}
}

export function buildRemitTransferResult(result: PayResult = {}): TransferResult {
  const order = readOrder(result.orderData)
  const { payAmount, payCurrencySymbol } = order
  return {
    status: mapPayStatusToResultStatus(result.payStatus ?? order.orderStatus),
    payAmount: payAmount == null ? '' : `${payCurrencySymbol || '₦'}${amountFormat(payAmount)}`,
    subtitle: result.tips || result.failReason || order.tips || order.failReason,
    firstItems: normalizeCrossBorderItemList(order.firstItems),
    secondItems: normalizeCrossBorderItemList(order.secondItems),
    orderId: result.orderNo || order.orderId || '',
    transType: result.transType || REMIT_CASHIER_TRANS_TYPE,
    payId: order.payId || result.payId,
  }
}

/** The status in a reply about the payment. */
export const statusOf = ({ payStatus, orderStatus, status }: PaymentState) => payStatus ?? orderStatus ?? status

/** The payment to ask the back-end about. */
export type Payment = Required<Pick<PaymentState, 'orderNo' | 'transType' | 'payId'>>

/** The notice, with the final result from the back-end. */
export const settledBy = (result: PayResult, reply: PaymentState, payment: Payment): PayResult => ({
  ...updatedBy(result, reply),
  payStatus: statusOf(reply),
  tips: reply.tips || reply.failReason || result.tips,
  orderNo: reply.orderNo || result.orderNo || payment.orderNo,
  transType: reply.transType || result.transType || payment.transType,
  payId: reply.payId || reply.payOrderId || result.payId || payment.payId,
})
