import { LOAN_PRODUCT } from 'app/constants'
import { dataOf } from 'app/request'
import { queryLoanRouteDetail } from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import { parseApiResponse } from './model'

/** The caller reports failures: the waiting page sends this every few seconds. */
export async function loadRouteDetail(applyId: string, channel?: string, showButton = false) {
  const channelEnum = channel || DEFAULT_CHANNEL_ENUM
  const query = { applyId, product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN, channelEnum, showButton }
  return parseApiResponse(dataOf(await queryLoanRouteDetail(query, { hideErrorToast: true })))
}
