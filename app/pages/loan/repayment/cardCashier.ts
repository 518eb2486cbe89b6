import RNBridge, { type Navigation } from 'app/bridge'
import { AppEnv, BASE_URL, H5_HREFS, H5_HREFS_ENUM } from 'app/bridge/environment'
import { pageToWebView } from 'app/bridge/links'
import type { RouteParams } from 'app/bridge/navigation'
import { formatLocalTime, obtainDayInMonth, type Time } from 'app/utils'
import { isIOS } from 'design-kit'

/** The checkouts of the card-credit line. They tell nothing of the outcome. */

const TRANS_TYPE = 'g7'
const ORDER_TYPE = '33'

interface CardRepaymentOrder {
  orderNo: string
  /** In minor units. */
  amount: number
  cardNo?: string
  billId?: number | string
}

export function callVeltoNativeCashier(order: CardRepaymentOrder) {
  const { orderNo, amount, cardNo, billId } = order
  if (isIOS()) {
    RNBridge.navigateToPage('pay/preview', {
      orderNo,
      transType: TRANS_TYPE,
      orderType: ORDER_TYPE,
      orderAmount: amount,
      calculationExtInfo: order,
      cardNo,
      payTips: 'for Velto Cash Repayment',
      payeeAccountType: '28',
      isRedeemPoint: false,
      isUseCoupon: false,
      isNewCashInterface: true,
    })
  } else {
    RNBridge.navigateToPage('/credit_score/ya_repay_preview_activity', {
      ya_card_repay_amount: amount,
      ya_card_repay_bill_id: billId,
      ya_card_repay_card_no: cardNo,
      ya_card_repay_order_no: orderNo,
    })
  }
}

export const jumpKovaloCardRepaymentPage = (navigation: Navigation, params: RouteParams<'KovaloCardRepaymentHome'>) =>
  navigation.navigate('KovaloCardRepaymentHome', params)

/** UNCONFIRMED(web pages): the sites that serve the checkout. */
export function callCommonH5Cashier({ orderAmount, orderNo }: { orderAmount: number | string; orderNo: string }) {
  const site = H5_HREFS[H5_HREFS_ENUM.OLD][RNBridge.getAppEnv() === AppEnv.Release ? BASE_URL.PROD : BASE_URL.DAILY]
  const order = `orderAmount=${orderAmount}&orderNo=${orderNo}&showDetails=true&transType=${TRANS_TYPE}&orderType=${ORDER_TYPE}`
  pageToWebView(`${site}/single-page/checkout?${order}${isIOS() ? '&callbackUrl=kovalo://yac/tab_home' : ''}`)
}

/** "March 1st"; empty for what is no date. */
export function getDateWithFullMonth(date: Time) {
  const month = formatLocalTime(date, 'MMMM')
  return month && `${month} ${obtainDayInMonth(Number(formatLocalTime(date, 'D')))}`
}
