/*
 * Requests a receipt with the `post` that the transaction screens share.
 */
import type { BillDetailData } from 'app/components'
import { post } from '../service'

/**
 * Both fields are optional, because the page can be opened without parameters.
 */
export interface ReceiptRequest {
  orderNo?: string
  transType?: string
}

export const queryCommonReceipt = (body: ReceiptRequest) =>
  post<BillDetailData>('/api/c-bff-product/bill/v2/receipt', body)
