/*
 * Sends the gift card requests and the trip order through `billRequest`, with a type for the
 * reply. `useSelection` asks for a biller's countries and for the amounts of one country, and the
 * bill history uses the order list and the status check. Only the detail query has steps of its
 * own: it checks its country code before sending and passes the reply through `withVolumes`.
 */
import { numbersIn } from 'app/request'
import type { BillHistoryPageData, BillHistoryQuery } from '../history/service'
import { billRequest } from '../request'
import type { GiftCardCountryData, GiftCardOperatorData, GiftCardOrderData, GiftCardTagData } from './model'

export const queryGiftCardHomeV2 = () =>
  billRequest<{ defaultBillers?: GiftCardOperatorData[] }>({ url: '/api/live-product/giftcard/homepage/v2' })

export const queryGiftCardAllBillerList = () =>
  billRequest<{ billers?: GiftCardOperatorData[] }>({ url: '/api/live-product/giftcard/bill/all', method: 'post' })

/** `billerInfoVos` are the hot billers. */
export const queryGiftCardTagList = () =>
  billRequest<{ tabs?: GiftCardTagData[]; billerInfoVos?: GiftCardOperatorData[] }>({
    url: '/api/live-product/giftcard/tab/list',
    method: 'post',
  })

export const queryGiftCardBillerCountries = (billerId?: string) =>
  billRequest<{ countries?: GiftCardCountryData[] }>({
    url: '/api/live-product/giftcard/biller/countries',
    params: { billerId },
  })

/** Elsewhere, the volume of a data bundle is a text to show. */
const withVolumes = numbersIn(field => field === 'volume')

/** The country with its amounts. */
export async function queryGiftCardBillerDetail(query: { billerId?: string; countryCode?: string }) {
  // A code of blanks becomes an empty text, which the next line refuses like a missing one. The
  // trimmed code is also the one that is sent.
  const countryCode = query.countryCode?.trim()
  // Since the function is async, callers get a rejected promise and not an exception at the call.
  if (!countryCode) throw new Error('Gift card countryCode is required')
  return billRequest<GiftCardCountryData>({
    url: '/api/live-product/giftcard/biller/detail/v2',
    params: { billerId: query.billerId, countryCode },
  }).then(withVolumes)
}

/** `result` is true if the biller can be bought. */
export const checkGiftCardBillerStatus = (params: { billerId?: string }) =>
  billRequest<{ result?: boolean }>({ url: '/api/live-product/giftcard/biller/check', params })

export interface GiftCardOrderRequest {
  billerId?: string
  itemId?: string
  itemName?: string
  /** In kobo, before discounts. */
  orderAmount?: number
  volume?: number
}

export const createGiftCardOrder = (data: GiftCardOrderRequest) =>
  billRequest<GiftCardOrderData>({ url: '/api/live-product/gateway/giftcard/order/create', method: 'post', data })

/**
 * Takes the same query and gives the same page type as `queryBillHistory`, so that the history
 * page can use either one.
 */
export const queryGiftCardHistoryList = (data: BillHistoryQuery) =>
  billRequest<BillHistoryPageData>({ url: '/api/live-product/gateway/giftcard/order/page', method: 'post', data })

export interface TripOrderRequest {
  billerId?: string
  billerName?: string
  paymentItemId?: string
  paymentItemName?: string
  transType: string
  /** The booking page's message, unparsed. */
  tripComExtraInfo: string
  /**
   * The literal type makes a caller state it: leaving it out or passing false does not compile.
   */
  isBlackBox: true
}

interface TripOrder {
  orderNo?: string
  businessAmount?: number
  calculationExtInfo?: string
  fullName?: string
  phone?: string
}

export const createTripOrder = (data: TripOrderRequest) =>
  billRequest<TripOrder>({ url: '/api/airtime/tripCom/createBizOrder', method: 'post', data })
