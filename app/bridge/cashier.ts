import { isIOS } from 'design-kit/platform'
import { useEffect, useEffectEvent, useRef } from 'react'
import { holdScreenUntilCovered, PAGE_COMES } from './hostLoader'
import RNBridge from './index'
import { onPayResult, type PayResultNotice } from './notices'

/** One line that the checkout shows for the order: a label, and a value as the user reads it. */
export interface CashierLine {
  key: string
  value: string
  /** The host's style code. */
  style?: number
  subValue?: string
  tagIv?: string
}

export const CashierShowExtra = (key: string, value: string, style = 2, subValue = '', tagIv = ''): CashierLine => ({
  key,
  value,
  style,
  subValue,
  tagIv,
})

interface CashierOptions {
  /** Shown unless false. */
  showCashierPreview?: boolean
  payeeAccountType?: string
  displayOrderAmount?: string
  subTransType?: string
  /** The heading above the amount; the older checkout has none. */
  stableAmountTitle?: string
}

export interface CashierAccounts {
  payeeAccountType?: string
  payerAccountType?: string
  subTransType?: string
}

/** How long the host may take to show the checkout, in ms. A second press on "pay" before that would pay twice. */
export const CHECKOUT_COMES = PAGE_COMES

/**
 * The functions below open the host's checkout and return nothing. The outcome comes with the notice
 * "NoticePayResultToRn", or from the back-end. Amounts are in minor units; `calculationExtInfo` is the text from the
 * order's reply, unchanged. The screen is blocked until the checkout shows: a member who went back before would not see
 * how the payment ends.
 */
const open = (group: string, args: { orderAmount: number; orderNo: string; [field: string]: unknown }) => {
  if (!isPayable(args.orderAmount)) return
  holdScreenUntilCovered()
  RNBridge.nativeBridge({ group, id: 'open', args }).catch(() => {})
}

/** An amount of 0 means that a reply or a form lacked it. A toast then says that no checkout opens. */
function isPayable(amount: number) {
  if (amount > 0) return true
  RNBridge.showLongToast('We could not open the payment. Please try again.')
  return false
}

/** The current checkout. */
export function openNewCashier(
  orderAmount: number,
  orderNo: string,
  transType: string,
  calculationExtInfo?: string,
  extras: CashierLine[] = [],
  options: CashierOptions = {},
) {
  open('new_cashier', {
    orderNo,
    transType,
    orderAmount,
    orderType: '999',
    payeeAccountType: options.payeeAccountType ?? '',
    displayOrderAmount: options.displayOrderAmount ?? '',
    calculationExtInfo,
    subTransType: options.subTransType ?? '',
    stableAmountTitle: options.stableAmountTitle ?? '',
    showCashierPreview: options.showCashierPreview ?? true,
    jsonExtras: JSON.stringify(extras),
  })
}

/** The current checkout, for money that leaves a savings product for another account. */
export function openNewWithdrawalCashier(
  orderAmount: number,
  orderNo: string,
  transType: string,
  accounts: CashierAccounts = {},
  calculationExtInfo?: string,
) {
  open('new_withdrawal_cashier', {
    orderNo,
    transType,
    orderAmount,
    payeeAccountType: accounts.payeeAccountType ?? '',
    payerAccountType: accounts.payerAccountType ?? '',
    subTransType: accounts.subTransType ?? '',
    calculationExtInfo,
    orderType: '999',
  })
}

/** The older checkout, for order types of a feature's own and for hosts that lack the current one. */
export function pageToCashier(
  orderAmount: number,
  orderNo: string,
  transType: string,
  orderType: string,
  calculationExtInfo?: string,
  extras: CashierLine[] = [],
  options: CashierOptions = {},
) {
  if (!isPayable(orderAmount)) return
  const { subTransType = '', payeeAccountType = '', displayOrderAmount = '', showCashierPreview = true } = options
  const mJSONExtras = JSON.stringify(extras)
  holdScreenUntilCovered()
  if (isIOS()) {
    RNBridge.navigateToPage('pay/preview', {
      orderNo,
      transType,
      subTransTypeCode: subTransType,
      orderType,
      orderAmount,
      payeeAccountType,
      displayOrderAmount,
      calculationExtInfo,
      mJSONExtras,
    })
  } else {
    RNBridge.navigateToPage('/core/rn_preview', {
      mOrderNo: orderNo,
      mTransType: transType,
      mOrderType: orderType,
      mOrderAmount: orderAmount,
      mPayeeAccountType: payeeAccountType,
      mDisplayOrderAmount: displayOrderAmount,
      mCalculationExtInfo: calculationExtInfo,
      mSubTransType: subTransType,
      mShowCashierPreview: showCashierPreview,
      mJSONExtras,
    })
  }
}

/**
 * Returns a function: call it with the number of the order that goes to the checkout. `onResult` then runs once, for that
 * order only. The host itself notifies every screen of every payment.
 */
// UNCONFIRMED(host): that it sends "NoticePayResultToRn" after every checkout.
export function useOwnPayResult(onResult: (result: PayResultNotice & { orderNo: string }) => void) {
  const awaited = useRef<string>(undefined)
  const hear = useEffectEvent((result: PayResultNotice) => {
    const orderNo = awaited.current
    // The host may turn an order number that has only digits into a number.
    if (!orderNo || String(result.orderNo || result.orderId) !== String(orderNo)) return
    awaited.current = undefined
    onResult({ ...result, orderNo })
  })
  useEffect(() => onPayResult(result => hear(result)), [])
  return (orderNo: string) => {
    awaited.current = orderNo
  }
}
