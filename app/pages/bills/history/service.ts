import { billRequest } from '../request'

export interface BillHistoryRecord {
  orderNo?: string
  categoryId?: string
  orderStatus?: number
  createTime?: number | string
  payTime?: number | string
  /** In minor units, like `businessAmount`. */
  payAmount?: number
  businessAmount?: number
  icon?: string
  billerId?: string
  billerLogo?: string
  billerName?: string
  paymentItemId?: string
  paymentItemName?: string
  dataBundleItemName?: string
  /** The phone number of a data bundle. */
  customerId?: string
}

export interface BillHistoryPageData {
  list?: BillHistoryRecord[]
  total?: number
}

export interface BillHistoryQuery {
  pageNum: number
  pageSize: number
  categoryId: string
}

export const queryBillHistory = (data: BillHistoryQuery) =>
  billRequest<BillHistoryPageData>({ url: '/api/cfront/quickteller/queryAllList', method: 'post', data })

/** If a biller's `status` is 1, it can be bought now. */
export const getBillerList = (
  params: Pick<BillHistoryRecord, 'billerId' | 'categoryId' | 'businessAmount' | 'paymentItemId'>,
) => billRequest<{ billerId?: string; status?: number }[]>({ url: '/api/cfront/quickteller/queryFistClass', params })
