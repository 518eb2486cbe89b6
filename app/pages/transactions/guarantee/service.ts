import type { FeedbackStatusEnum } from 'app/constants'
import { post } from '../service'

/*
 * A claim under the safety guarantee is an "application" to the user, and a "feedback" to the back-end. Amounts are in
 * minor units, times in ms.
 */

export type ClaimStatus = (typeof FeedbackStatusEnum)[keyof typeof FeedbackStatusEnum]

/** A step that the claim has taken or will take. */
// UNCONFIRMED(back-end): the fields of `ClaimNode`.
export interface ClaimNode {
  nodeName?: string
  nodeDesc?: string
  /** When the claim reached this step. */
  nodeTime?: number
}

export interface Claim {
  feedbackNo?: string
  gmtCreated?: number
  /** The requested amount. */
  totalAmount?: number
  /** The granted amount. */
  compensationAmount?: number
  status?: ClaimStatus
  nodeList?: ClaimNode[]
}

/** A transaction that the claim covers. */
export interface ClaimOrder {
  orderAmount?: number
  orderTypeName?: string
  orderCreatedTime?: number
  companyIconUrl?: string
}

interface ClaimPage {
  list?: Claim[]
  totalPage?: number
}

export const getFeedbackCompensationDetail = (body: { feedbackNo: string }) =>
  post<Claim>('/api/c-bff-product/kovalo/api/cfront/customer/getFeedbackCompensationDetail', body)

export const getFeedbackCompensationOrder = (body: { feedbackNo?: string }) =>
  post<ClaimOrder[]>('/api/c-bff-product/kovalo/api/cfront/customer/listFeedbackCompensationOrder', body)

export const pageFeedbackCompensation = (body: {
  source: number
  closeFlag: number
  pageNum: number
  pageSize: number
}) => post<ClaimPage>('/api/c-bff-product/kovalo/api/cfront/customer/pageFeedbackCompensation', body)

export const detail = (body: object) => post('/api/member-product/right/guarantee/detail', body)
