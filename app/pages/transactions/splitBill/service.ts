import { get, post } from '../service'
import type { SplitBillOrderStatus } from './constants'

/* A member who asks others to pay their shares of a bill is the requester, the others are payers. Amounts are in kobo. */

export interface Member {
  payerMemberId?: string
  payerHeadPortrait?: string
  payerName?: string
  payerKovaloTag?: string
  payerPhone?: string
}

/** One member's share. */
export interface Share extends Member {
  orderStatus?: SplitBillOrderStatus
  orderAmount?: number
  orderNo?: string
  /** The requester's own share. */
  owner?: boolean
  /** The payment has failed, and can be tried again. */
  showPayAgain?: boolean
  awardPoint?: number
}

export interface SplitBill {
  splitMemberId?: string
  splitMemberName?: string
  splitMemberPhone?: string
  splitMemberHeadPortrait?: string
  splitStatus?: SplitBillOrderStatus
  totalAmount?: number
  /** How many members share the bill. */
  splitNum?: number
  splitRemark?: string
  /** Shows the picture from the configuration. */
  mystery?: boolean
  /** The requester's reward after paying their own share. */
  awardPoint?: number
  splitBillOrderBos?: Share[]
}

export interface SplitBillConfig {
  keyValue?: { mysteryJoinIcon?: string }
}

export interface NewSplitBill {
  totalAmount: number
  splitNum: number
  splitRemark: string
  splitBillOrderBos: Share[]
}

export const queryBillDetail = (query: { splitNo?: string }) =>
  get<SplitBill>('/api/cfront/split/bill/querySplitBillDetail', query)

export const querySplitBillConfig = (body: { transType: string }) =>
  post<SplitBillConfig>('/api/cfront/split/bill/queryTransferConfig', body)

/** Reminds everyone who has not paid yet. */
export const pushBillRemind = (query: { splitNo?: string }) => get('/api/cfront/split/bill/addressBookRemind', query)

export const cancelBill = (query: { splitNo?: string }) => get('/api/cfront/split/bill/billCancelled', query)

/** Makes a failed payment payable again; `orderId` is the share's order number. */
export const retryPayOrder = (body: { orderId?: string }) => post('/api/cfront/split/bill/retry/pay', body)

// UNCONFIRMED(back-end): the body and reply of `createSplitbill`.
export const createSplitbill = (body: NewSplitBill) =>
  post<{ splitNo?: string | number } | string | number>('/api/v2/transfer-product/split/createSplitBill', body)

/** The members of a group that the user has in the app. */
// UNCONFIRMED(back-end): the reply of `queryGroupInfo`.
export const queryGroupInfo = (query: { groupId: string }) =>
  get<{ memberList?: Member[] } | Member[]>('/api/cfront/member/queryGroupByGroupId', query)
