import { mapPayStatusToResultStatus, type PayOutcome, type PayResultNotice } from 'app/bridge'
import { amountFormat, fromJson, is_obj } from 'app/utils'
import { REMIT_CASHIER_TRANS_TYPE } from './constants'
import { normalizeCrossBorderItemList, updatedBy } from './model'
import type { OrderItem, OrderItems, PaymentState } from './service'

/** The host's notice; what the back-end tells later is laid over it. */
export type PayResult = PayResultNotice

/** What the notice tells of the order. */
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
  /** As it is shown; empty when unknown. */
  payAmount: string
  subtitle?: string
  firstItems: OrderItem[]
  secondItems: OrderItem[]
  orderId: string
  transType: string
  payId?: string
}

/** The order comes as a record or as the JSON text of one. */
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

/** The status that a reply about the payment tells. */
export const statusOf = ({ payStatus, orderStatus, status }: PaymentState) => payStatus ?? orderStatus ?? status

/** The payment that the back-end is asked about. */
export type Payment = Required<Pick<PaymentState, 'orderNo' | 'transType' | 'payId'>>

/** The notice after the back-end has told how the payment ended. */
export const settledBy = (result: PayResult, reply: PaymentState, payment: Payment): PayResult => ({
  ...updatedBy(result, reply),
  payStatus: statusOf(reply),
  tips: reply.tips || reply.failReason || result.tips,
  orderNo: reply.orderNo || result.orderNo || payment.orderNo,
  transType: reply.transType || result.transType || payment.transType,
  payId: reply.payId || reply.payOrderId || result.payId || payment.payId,
})
