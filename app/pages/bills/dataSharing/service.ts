import { billRequest } from '../request'

/* Amounts are in kobo, times in ms. */

export interface BucketDataOffer {
  /** The volume, as text. */
  salesFormattingDataBundle?: string
  salesValidity?: string
  sellPrice?: number
  billerName?: string
  /** The commission for the sharer. */
  commissionRemark?: string
}

export interface BucketDataCommissionRecord {
  orderNo?: string
  orderTitle?: string
  payAmount?: number
  completeTime?: number
  /** Decides the month in the history. */
  gmtCreated?: number
}

export interface BucketDataHomeInfo {
  banner?: string
  billersPic?: string
  stepPic?: string
  /** The campaign is running. */
  activityStatus?: boolean
  /** Shown once it has ended. */
  activityMsg?: string
  itemList?: BucketDataOffer[]
  commission?: { todayCommission?: number; totalCommission?: number; commissionList?: BucketDataCommissionRecord[] }
}

export interface BucketDataCommissionPage {
  records?: BucketDataCommissionRecord[]
  /** If this is not greater than `current`, there are no more pages. */
  total?: number
  current?: number
}

export interface BucketDataCommissionDetail extends BucketDataCommissionRecord {
  /** Before tax. */
  businessAmount?: number
  withholdingTax?: number
  statusDesc?: string
  paymentMethodDesc?: string
  /** The buyer's order that earned the commission. */
  shareOrderNo?: string
  shareOrderUrl?: string
  faqUrl?: string
}

export const queryBucketDataHome = () =>
  billRequest<BucketDataHomeInfo>({ url: '/api/scene-share-product/data-share/sharer/homepage' })

/** The home reports the refusals that it knows. */
export const generateShareLink = (params: { memberId: string }) =>
  billRequest<string>({
    url: '/api/scene-share-product/data-share/sharer/generateShareLink',
    params,
    hideErrorToast: true,
  })

/** Returns the addresses of pictures. */
export const queryBucketDataRules = (params: { type: 'condition' | 'rule' }) =>
  billRequest<string[]>({ url: '/api/scene-share-product/data-share/sharer/docs', params })

export const queryBucketDataHistory = (params: { pageSize: number; pageNo: number }) =>
  billRequest<BucketDataCommissionPage>({ url: '/api/scene-share-product/data-share/sharer/commission/page', params })

export const getBucketDataOrderDetail = (params: { orderNo?: string }) =>
  billRequest<BucketDataCommissionDetail>({
    url: '/api/scene-share-product/data-share/sharer/commission/detail',
    params,
  })
