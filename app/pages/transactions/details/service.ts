import type { BillDetailData } from 'app/components'
import { post } from '../service'

export interface DetailRequest {
  orderNo?: string
  /** The type of the transaction, as a code of the back-end. */
  transType?: string
  /** The member id of a ward, if the bill belongs to the ward's account. */
  wardMemberId?: string
}

export const queryCommonDetail = (request: DetailRequest) =>
  post<BillDetailData>(
    request.wardMemberId ? '/api/c-bff-product/bill/v2/wardBill/detail' : '/api/c-bff-product/bill/v2/detail',
    request,
  )
