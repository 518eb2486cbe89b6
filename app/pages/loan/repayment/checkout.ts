import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { isIOS } from 'design-kit'
import type { AboutDebt } from '../bank/request'
import { readPosition } from '../shared/device'
import { REPAYMENT_TRANS_TYPE } from './constants'
import { rememberOrder } from './order'
import { type CreatedOrder, type RepayOrderRequest, uploadDeviceLocation } from './service'

interface Checkout extends CreatedOrder {
  amount: number
  cardNo?: string
}

/** The checkout of financed phones, on both platforms. */
export const openRepaymentPreview = ({ amount, orderId, calculationExtInfo }: Checkout) =>
  RNBridge.navigateToPage('/credit_score/cl_repayment_preview_activity', {
    mOrderAmount: amount,
    mOrderNo: orderId,
    mTransType: REPAYMENT_TRANS_TYPE,
    mCalculationExtInfo: calculationExtInfo,
    cl_repay_amount: amount,
    cl_repay_order_no: orderId,
  })

export function openLoanCheckout(order: Checkout) {
  if (!isIOS()) return openRepaymentPreview(order)
  RNBridge.navigateToPage('pay/preview', {
    orderNo: order.orderId,
    transType: REPAYMENT_TRANS_TYPE,
    orderType: '38',
    orderAmount: order.amount,
    calculationExtInfo: order.calculationExtInfo,
    cardNo: order.cardNo,
    payTips: 'for Velto Cash Repayment',
    payeeAccountType: '29',
    isRedeemPoint: true,
    isUseCoupon: true,
    isNewCashInterface: true,
  })
}

type Order = Pick<RepayOrderRequest, 'amount' | 'cardNo' | 'loanProduct'> & AboutDebt & { extension: object }

interface RepayCheckout {
  create: (order: RepayOrderRequest, about: AboutDebt) => Promise<{ data?: CreatedOrder }>
  open: (order: Checkout) => void
  /**
   * Call `doubt()` here for all data that a payment changes: the checkout does not report its outcome. See `useChosen`
   * too.
   */
  doubt: () => void
}

/** `useCheckout` for the repayment of a loan. `pay` rejects if the order cannot be created. */
export function useRepayCheckout({ create, open, doubt }: RepayCheckout) {
  const checkout = useCheckout({ onReturn() {} })

  const pay = ({ accountType, amount, cardNo, loanProduct, extension }: Order) =>
    checkout.pay(async () => {
      const extensionInfo = JSON.stringify(extension)
      const order: RepayOrderRequest = { amount, cardNo, billId: 0, operateType: 2, loanProduct, extensionInfo }
      const { data } = await behindHostLoader(() => create(order, { accountType }))
      void rememberOrder({ orderNo: data?.orderId, accountType })
      doubt()
      return { orderNo: data?.orderId, open: () => open({ ...data, amount, cardNo }) }
    })

  return { ...checkout, pay }
}

/** Reports when the phone last knew its position, but never the position itself. */
export async function uploadLocation() {
  try {
    const position = await readPosition()
    if (position) await uploadDeviceLocation({ source: 'LOAN_OVERVIEW', locateTime: position.locateTime })
  } catch {
    // The repayment does not depend on this.
  }
}
