/*
 * Opens the native checkout for a card repayment, or the card's own repayment screen. The platform
 * decides which host page opens, and each page reads the same order under different parameter
 * names. Control leaves for that page and no result comes back to the caller.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import type { RouteParams } from 'app/bridge/navigation'
import { isIOS } from 'design-kit'

/** The checkouts of the card-credit line. They do not report the outcome. */

const TRANS_TYPE = 'g7'
const ORDER_TYPE = '33'

/**
 * The amount is handed on unconverted, so 10000 means ₦100.
 */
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
    // This page has no parameter for the bill: `billId` travels only inside `calculationExtInfo`,
    // which is the whole order.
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
    // This page takes the bill's id directly and is given no transaction or order type.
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
