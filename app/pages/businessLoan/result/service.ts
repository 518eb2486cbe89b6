import { LOAN_PRODUCT } from 'app/constants'
import { dataOf } from 'app/request'
import { queryLoanRouteDetail } from '../api'
import { DEFAULT_CHANNEL_ENUM } from '../shared/channels'
import { parseApiResponse } from './model'

export const loadRouteDetail = (applyId: string, channelEnum?: string) =>
  queryLoanRouteDetail({
    applyId,
    product: LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
    channelEnum: channelEnum || DEFAULT_CHANNEL_ENUM,
    showButton: false,
  }).then(reply => parseApiResponse(dataOf(reply)))
