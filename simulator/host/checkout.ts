import { getAmountWithCurrency } from 'app/utils/money/amounts'
import { STANDINGS, titleOf } from '../backend/history'
import { orderOf, settledOrder, settlePayment } from '../backend/payments'
import { isIOS } from './facts'
import { sendNotice } from './notices'
import { ask, type CheckoutOrder } from './stage'

/** The name of a payment's result, by transaction type, for screens that tell results apart by it. */
const resultNames: Record<string, string> = { bf: 'LockoraDeposit', cq: 'TargetSavingRepayAdvance' }

/** The screens of the layer that the host opens after a payment, by transaction type. */
const resultPages: Record<string, string> = {
  j7: 'LoanRepayResult',
  g7: 'KovaloCardRepaymentResult',
  j6: 'LoanBorrowResult',
}

/** Airtime, all other bills, and pay codes. The host has its own result page for them. */
const BILLS = ['04', '34', 'pc']

const PAY_STATUS = { paid: 1, refused: 2, running: 3 }

let lastPayment = 0

/** Takes the payment, informs the back-end, and sends the result to the layer. Sends nothing if the user leaves. */
export async function checkout(order: CheckoutOrder) {
  const outcome = await ask('checkout', { order })
  if (!outcome) return
  settlePayment(order, outcome)
  const payStatus = PAY_STATUS[outcome]
  const payId = `PAY${Date.now()}${++lastPayment}`
  const result = {
    resultNoticeName: resultNames[order.transType] ?? order.transType,
    transType: order.transType,
    orderNo: order.orderNo,
    payStatus,
    tips: '',
    failReason: outcome === 'refused' ? 'Insufficient balance' : '',
    payId,
    orderData: {
      orderId: order.orderNo,
      orderStatus: payStatus,
      payId,
      payAmount: order.amount,
      payCurrencySymbol: '₦',
      ...orderOf(order.orderNo),
    },
  }
  sendNotice('NoticePayResultToRn', isIOS() ? result : { rn_key_params: JSON.stringify(result) })
  if (outcome === 'paid') sendNotice('NoticeFundPurchasePayResult')
  const pageName = resultPages[order.transType]
  const { accountType } = orderOf(order.orderNo) as { accountType?: number }
  if (pageName) void ask('layer', { pageName, params: { orderNo: order.orderNo, accountType } })
  if (BILLS.includes(order.transType)) void showBillResult(order.orderNo)
}

async function showBillResult(orderNo: string) {
  const order = settledOrder(orderNo)
  if (!order) return
  const { transType, outcome, amount } = order
  const text = `${titleOf(order)}, ${getAmountWithCurrency(amount)}`
  if (await ask('page', { title: `Payment ${STANDINGS[outcome]}`, text, action: 'View Details' })) {
    await ask('layer', { pageName: 'CommonDetail', params: { orderNo, transType } })
  }
}

/** The display lines are passed as JSON text. */
export const readLines = (text?: string): CheckoutOrder['lines'] => (text ? JSON.parse(text) : [])
