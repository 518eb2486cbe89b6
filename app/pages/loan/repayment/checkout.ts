import RNBridge from 'app/bridge'
import { CHECKOUT_COMES } from 'app/bridge/cashier'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { isIOS } from 'design-kit'
import { readPosition } from '../shared/device'
import { REPAYMENT_TRANS_TYPE } from './constants'
import { type CreatedOrder, type RepayOrderRequest, uploadDeviceLocation } from './service'

interface Checkout extends CreatedOrder {
  amount: number
  cardNo?: string
}

/** Financed phones open this page on both platforms. */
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

type Order = Pick<RepayOrderRequest, 'amount' | 'cardNo' | 'loanProduct'> & { extension: object }

/**
 * The step from an amount to the host's checkout. `pay` rejects when the order fails; `run` keeps the screen's other
 * requests from running beside it.
 */
export function useRepayCheckout(
  create: (order: RepayOrderRequest) => Promise<{ data?: CreatedOrder }>,
  open: (order: Checkout) => void,
) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()

  const pay = ({ amount, cardNo, loanProduct, extension }: Order) =>
    run(async () => {
      const extensionInfo = JSON.stringify(extension)
      const { data } = await behindHostLoader(() =>
        create({ amount, cardNo, billId: 0, operateType: 2, loanProduct, extensionInfo }),
      )
      if (!data?.orderId) throw new Error('The reply names no order')
      if (!isOpen.current) return
      open({ ...data, amount, cardNo })
      await pause(CHECKOUT_COMES)
    })

  return { pay, run, isRunning }
}

/** Tells the back-end when the phone last knew where it is; never where. */
export async function uploadLocation() {
  try {
    const position = await readPosition()
    if (position) await uploadDeviceLocation({ source: 'LOAN_OVERVIEW', locateTime: position.locateTime })
  } catch {
    // Repaying does not depend on it.
  }
}
