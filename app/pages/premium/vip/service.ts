import { premiumRequest } from '../request'

// UNCONFIRMED(back-end): `Evaluation`, `Review`, `servicePhone`, `rules`, `phone` and `statusRemark` of the replies, the
// `customerStatus` of a single case, where the list of reviews stands, and the bodies of the two review requests.

export interface Evaluation {
  /** Stars, from 1 to 5. */
  score?: number
  serviceFeatures?: string[]
  suggestion?: string
}

export interface Review extends Evaluation {
  createTime?: number
}

export interface CustomerHome {
  /** The member's latest case. */
  specificNo?: string
  /** One of `CustomerServiceStatus`. */
  customerStatus?: number
  outBoundTaskEvaluateDefaultDTO?: Evaluation
  /** The agent's phone number. */
  servicePhone?: string
  rules?: string
}

export interface OutboundTask {
  specificNo?: string
  /** If it is missing, the case may be finished. */
  customerStatus?: number
  phone?: string
  /** Newest first. */
  customerStatusRemarkList?: { statusTitle?: string; statusRemark?: string; statusTime?: number }[]
}

export const queryPremiumCustomerHome = () =>
  premiumRequest<CustomerHome>({ url: '/api/wallet-base-service/premiumVip/homepage', method: 'post' })

export const queryPremiumCustomerCreate = (data: { phone: string }) =>
  premiumRequest({ url: '/api/wallet-base-service/premiumVip/confirm', method: 'post', data })

export const queryOutboundTaskList = (data: { pageNum: number; pageSize: number }) =>
  premiumRequest<{ list?: OutboundTask[]; totalPage?: number; curPage?: number }>({
    url: '/api/wallet-base-service/premiumVip/outboundTaskList',
    method: 'post',
    data,
  })

export const queryOutboundTaskDetail = ({ specificNo }: { specificNo: string }) =>
  premiumRequest<OutboundTask>({
    url: `/api/wallet-base-service/premiumVip/outboundTaskDetail?specificNo=${specificNo}`,
  })

/** If only the case number is sent, the member does not want to rate the call. */
export const submitOutboundReviewForCustomer = (data: Evaluation & { specificNo: string }) =>
  premiumRequest({ url: '/api/wallet-base-service/premiumVip/submitOutboundReviewForCustomer', method: 'post', data })

export const queryRatingList = (data: { specificNo: string }) =>
  premiumRequest<Review[]>({
    url: '/api/crm-customer-service/outboundTask/getOutboundReviewForCustomer',
    method: 'post',
    data,
  })
