import serviceInstance from 'app/request'

/** Amounts are in minor units, times in ms. */
interface Order {
  orderNo?: string
  payAmount?: number
  orderStatusDesc?: string
  orderStatusFontColor?: string
  createTime?: number | string
}

export interface TransferOrder extends Order {
  payeeName?: string
  transType?: string
  singleId?: string
  queryId?: string
}

/** Kovalo takes an advance back in parts, as money comes into the wallet. */
export interface AutoDeduction {
  deductAmount?: number
  createTime?: number | string
}

export interface CompensationRefundDetail {
  transferOrderDTO?: TransferOrder
  /** There once the user has applied for a refund. */
  compensationOrderDTO?: Order | null
  autoDeductList?: AutoDeduction[] | null
  isApplyRefund?: boolean
  /** The user has the safeguard, and with it agreed to its terms. */
  guaranteeSuccess?: boolean
  compensationIcon?: string
  darkCompensationIcon?: string
}

const COMPENSATION = '/api/transfer-product/transfer/compensation'

export const queryOrderRefundDetail = (params: { orderNo?: string }) =>
  serviceInstance<CompensationRefundDetail | null>({ url: `${COMPENSATION}/compensationRefundPage`, params })

export const queryOrderRefundDetailV2 = (params: { compensationOrderNo: string }) =>
  serviceInstance<CompensationRefundDetail | null>({ url: `${COMPENSATION}/compensationRefundDetail`, params })

/** Applies for the advance refund of a transfer. */
export const createOrder = (data: {
  isBlackBox: true
  refundOrderNo?: string
  transType?: string
  singleId?: string
  queryId?: string
}) => serviceInstance({ url: '/api/order-support/compensate/createOrder', method: 'post', data })

export const getRefund2Detail = (data: object) =>
  serviceInstance({ url: '/api/cfront/bill/traHisRefundDetailNew', method: 'post', data })
