import { get, post } from '../service'

/** Amounts are in minor units, times in ms. */
export interface Order {
  orderNo?: string
  payAmount?: number
  orderStatusDesc?: string
  orderStatusFontColor?: string
  createTime?: number | string
}

interface TransferOrder extends Order {
  payeeName?: string
  transType?: string
  singleId?: string
  queryId?: string
}

/** Kovalo takes an advance back in parts, when money arrives in the wallet. */
export interface AutoDeduction {
  deductAmount?: number
  createTime?: number | string
}

export interface CompensationRefundDetail {
  transferOrderDTO?: TransferOrder
  /** Only set once the user has applied for a refund. */
  // UNCONFIRMED(back-end): the fields of `compensationOrderDTO` but `orderNo`.
  compensationOrderDTO?: Order
  // UNCONFIRMED(back-end): `autoDeductList`.
  autoDeductList?: AutoDeduction[]
  isApplyRefund?: boolean
  /** The user has the safeguard, and has therefore accepted its terms. */
  guaranteeSuccess?: boolean
  compensationIcon?: string
  darkCompensationIcon?: string
}

export const queryOrderRefundDetail = (query: { orderNo?: string }) =>
  get<CompensationRefundDetail>('/api/transfer-product/transfer/compensation/compensationRefundPage', query)

export const queryOrderRefundDetailV2 = (query: { compensationOrderNo: string }) =>
  get<CompensationRefundDetail>('/api/transfer-product/transfer/compensation/compensationRefundDetail', query)

/** Applies for the advance refund of a transfer. */
export const createOrder = (body: {
  isBlackBox: true
  refundOrderNo?: string
  transType?: string
  singleId?: string
  queryId?: string
}) => post('/api/order-support/compensate/createOrder', body)
