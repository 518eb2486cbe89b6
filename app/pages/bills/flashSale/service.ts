import { billRequest } from '../request'

/* Prices are in kobo. */

interface Network {
  billerId?: string
  billerName?: string
  billerIcon?: string
}

interface Bundle {
  itemId?: string
  itemName?: string
  price?: number
}

/** An offer of the flash sale. */
export interface DiscountPackageItem extends Network, Bundle {
  discountPackageId?: string | number
  remainingStock?: number
  // UNCONFIRMED(back-end): the price before the sale.
  originalPrice?: number
}

/** One period of the sale. */
export interface DiscountPackageBatch {
  startTime?: number
  // UNCONFIRMED(back-end): the field that holds the offers.
  itemList?: DiscountPackageItem[]
}

/** Its network is that of the standard bundles. */
export interface DiscountPackageZone extends Network {
  rules?: string
  /** The title of the rules. */
  title?: string
  topImage?: string
  topIosImage?: string
  batchList?: DiscountPackageBatch[]
}

export type DiscountPackageStock = Pick<DiscountPackageItem, 'discountPackageId' | 'remainingStock'>

/** A standard bundle. */
export interface DataBundleItem extends Bundle {
  volume?: string | number
  volumeUnit?: string
  validity?: string
  validityExtDesc?: string
  description?: string
  remark?: string
  image?: string
  color?: string
}

export interface DataBundleOrderRequest {
  billerId?: string
  billerName?: string
  icon?: string
  businessAmount?: number
  discountPackageId?: string | number
  sourceCategoryId: string
  /** "0234" and the number. */
  customerId: string
  dataBundleItemName?: string
  paymentItemId?: string
  paymentItemName?: string
  businessType: number
  categoryId: string
  currency: string
  fullName?: string
  familyAccountCheck: boolean
  /** Refuse a number of another network. */
  verifyNetwork: boolean
  isBlackBox: boolean
  isClearMemberId: boolean
  outSourceId?: string
}

export interface DataBundleOrderResult {
  orderNo?: string
  businessAmount?: number
  calculationExtInfo?: string
}

export const queryDataBundleFlashSaleListResult = () =>
  billRequest<DiscountPackageZone>({ url: '/api/airtime/discountPackage/zone' })

// UNCONFIRMED(back-end): where the list stands, in this reply and the next.
export const queryDataBundleFlashSaleStockResult = () =>
  billRequest<DiscountPackageStock[]>({ url: '/api/airtime/discountPackage/zone/stock' })

export const queryDataBundleNormalListResult = () =>
  billRequest<DataBundleItem[]>({ url: '/api/airtime/discountPackage/zone/bundle' })

/** The page reports a refusal. */
export const createDataBundleFlashSaleOrder = (data: DataBundleOrderRequest) =>
  billRequest<DataBundleOrderResult>({
    url: '/api/airtime/data/discountPackage/createBizOrder',
    method: 'post',
    data,
    hideErrorToast: true,
  })

export const createDataBundleOrder = (data: DataBundleOrderRequest) =>
  billRequest<DataBundleOrderResult>({ url: '/api/data/bundle/createBizOrder', method: 'post', data })
