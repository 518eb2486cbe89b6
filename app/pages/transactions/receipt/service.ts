import type { BillDetailData } from 'app/components'
import serviceInstance from 'app/request'

export interface ReceiptRequest {
  orderNo?: string
  transType?: string
}

export const queryCommonReceipt = (body: ReceiptRequest) =>
  serviceInstance<BillDetailData>({ url: '/api/c-bff-product/bill/v2/receipt', method: 'post', data: body })
