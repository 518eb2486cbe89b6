import type { BillDetailData } from 'app/components'
import { post } from '../service'

export interface DetailRequest {
  orderNo?: string
  /** Which kind of transaction the order is, in the back-end's codes. */
  transType?: string
  /** The member of a ward account, when the bill is the ward's. */
  wardMemberId?: string
}

const BILL = '/api/c-bff-product/bill/v2'

export const queryCommonDetail = (request: DetailRequest) =>
  post<BillDetailData>(request.wardMemberId ? `${BILL}/wardBill/detail` : `${BILL}/detail`, request)
