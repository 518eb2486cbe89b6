import type { BillDetailData } from 'app/components'
import { post } from '../service'

export interface DetailRequest {
  orderNo?: string
  /** Which kind of transaction the order is, in the back-end's codes. */
  transType?: string
  /** The member of a ward account, when the bill is the ward's. */
  wardMemberId?: string
}

export const queryCommonDetail = (request: DetailRequest) =>
  post<BillDetailData>(
    request.wardMemberId ? '/api/c-bff-product/bill/v2/wardBill/detail' : '/api/c-bff-product/bill/v2/detail',
    request,
  )
