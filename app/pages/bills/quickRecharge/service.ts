import { TRANS_TYPE } from 'app/constants'
import { billRequest } from '../request'
import type { AirtimeBillerRecord, DataBillerRecord } from './billers'

/* Amounts are in minor units. */

/** The initial data of both pages. */
export interface QuickStart {
  defaultPhone?: string
  /** The code of the operator. */
  defaultBillerId?: string
  /** The remaining time of the discount, in seconds. */
  remainSeconds?: number
}

export interface PackageItem {
  itemId?: string
  itemName?: string
  businessAmount?: number
}

/** The current offers of one operator. */
interface DataOffers {
  itemList?: PackageItem[]
  /** The discount as text. Only set while a discount is running. */
  discountItem?: string
  couponCode?: string
}

export interface DataHomeInfo extends QuickStart {
  billerList?: DataBillerRecord[]
  gatherPageItemRight?: DataOffers
}

// UNCONFIRMED(back-end): that this reply has the fields of `QuickStart` too. Without them the page has no number and no countdown.
export interface AirtimeHomeInfo<Biller = AirtimeBillerRecord> extends QuickStart {
  billerList?: Biller[]
  gatherPageItem?: {
    itemAmount?: number
    couponCode?: string
    /** The package and its discount, as text. */
    rechargeItem?: string
    discountItem?: string
  }
}

export interface DataOrderRequest {
  billerId: string
  billerName: string
  icon: string
  /** The number to recharge. */
  customerId: string
  paymentItemId?: string
  paymentItemName: string
  businessAmount: number
  couponCode: string
  /** Refuse a number of another network. */
  verifyNetwork: boolean
}

interface DataOrder {
  orderNo?: string
  orderAmount?: number
  businessAmount?: number
  calculationExtInfo?: string
}

export interface AirtimeOrderRequest {
  billerId: string
  network: string
  icon: string
  phone: string
  amount: number
  couponCode: string
  /** Refuse a number of another network. */
  verifyNetwork: boolean
}

interface AirtimeOrder {
  orderNo?: string
  amount?: number
  transType?: string
  calculationExtInfo?: string
}

export const getGatherPageHomeInfo = () =>
  billRequest<DataHomeInfo>({ url: '/api/scene-data-product/gather/page/getGatherPageHomeInfo' })

/** The same record for another operator, by its code. */
// UNCONFIRMED(back-end): the reply of `getGatherPageByBiller`.
export const getGatherPageByBiller = (billerId: string) =>
  billRequest<DataHomeInfo & DataOffers>({
    url: '/api/scene-data-product/gather/page/getGatherPageByBiller',
    params: { billerId },
  })

/** The pages report refusals themselves, here and for airtime. */
export const createDataOrder = (order: DataOrderRequest) =>
  billRequest<DataOrder>({
    url: '/api/scene-data-product/gather/page/gatherPageCreateOrder',
    method: 'post',
    data: { ...order, businessType: 5, categoryID: '6', isBlackBox: true, sourceCategoryId: 'BillerCombo' },
    hideErrorToast: true,
  })

export const getAirtimeHomeData = () =>
  billRequest<AirtimeHomeInfo>({ url: '/api/airtime/gather/page/getGatherPageHomeInfo' })

export const creatAirtimeOrder = (order: AirtimeOrderRequest) =>
  billRequest<AirtimeOrder>({
    url: '/api/airtime/gather/page/gatherPageCreateOrder',
    method: 'post',
    data: { ...order, transType: TRANS_TYPE.AIRTIME, sourceCategoryId: 'BillerCombo' },
    hideErrorToast: true,
  })
