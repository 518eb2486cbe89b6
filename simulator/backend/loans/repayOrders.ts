/*
 * Keeps repayment orders from their placing to their payment, and answers queries about them and
 * about past repayments. An order is first stored in memory; the book changes when the payment is
 * settled and the callback registered with whenPaid runs. From then on the repayment is read from
 * the book, and the order's entry in memory adds the details its product gave it.
 */
import { REPAYMENT_STATUS_ENUM } from 'app/constants'
import type { RepaymentDetail } from 'app/pages/loan/api/recordsService'
import type { RepaymentOrder } from 'app/pages/loan/repayment/service'
import { paymentOf, settledOrder, settlePayment, whenPaid } from '../payments'
import { fail, ok, post, remember } from '../reply'
import { isKeptHere } from './bank'
import { accountOf, type Bill, book, type Repayment, repay } from './book'

// Repayment orders of all products, and their history.

interface Order {
  accountType: number
  amount: number
  /** The account's open bills by default. */
  bills?: Bill[]
  /** Called when the order is paid. */
  onPaid?: () => void
  /** The product's fields for the order's record and for the repayment's details. */
  record?: () => RepaymentOrder
  detail?: RepaymentDetail
}

const memory = remember(() => ({ orders: {} as Record<string, Order & { queries: number }> }))

/** A payment that was still running at the checkout is completed by this query. */
const SETTLING_QUERY = 3

/** Returns the order's number. */
export function placeRepayOrder(order: Order) {
  // The number grows with the count of orders, and the first becomes RP260000073001. Removing
  // entries from memory.orders would give out a number twice.
  const orderId = `RP26${String(73_001 + Object.keys(memory.orders).length).padStart(10, '0')}`
  memory.orders[orderId] = { ...order, queries: 0 }
  whenPaid(orderId, () => {
    // The book is changed before onPaid, so that callback runs after the repayment.
    repay(order.accountType, order.amount, orderId, order.bills)
    order.onPaid?.()
  })
  return orderId
}

/** For examples: an order after its checkout, by default just now. */
export function checkedOut(orderNo: string, outcome: Parameters<typeof settlePayment>[1] = 'paid', paidAt?: number) {
  settlePayment({ orderNo, transType: 'j7', amount: memory.orders[orderNo]?.amount ?? 0, lines: [] }, outcome)
  // The lookup has to follow the settling, because the repayment gets into the book through the
  // callback above. Without a repayment, as after a refusal, paidAt is ignored.
  const repayment = book.repayments.find(one => one.orderNo === orderNo)
  if (repayment && paidAt) repayment.paidAt = paidAt
}

/**
 * A repayment over bills of several loans is assigned to the first of them in the book.
 */
const loanOf = ({ billIds }: Repayment) =>
  book.loans.find(loan => loan.bills.some(bill => billIds.includes(bill.billId)))

export const handlers = [
  post<{ orderId: string }>('/api/cfront/cashLoan/repayOrder/queryDetail', ({ body: { orderId = '' }, headers }) => {
    const order = memory.orders[orderId]
    if (!order || !isKeptHere(order.accountType, headers)) return fail('CL000404', 'We cannot find this repayment')
    const payment = settledOrder(orderId)
    // The counter rises only while the payment is running. Two queries report it as running; the
    // third settles it, and since paymentOf is read afterwards, that same reply can already report
    // success.
    if (payment?.outcome === 'running' && ++order.queries >= SETTLING_QUERY) settlePayment(payment, 'paid')
    const { INIT, REPAYMENT_SUCCESS, FAILED } = REPAYMENT_STATUS_ENUM
    // An order that has no payment yet counts as running.
    const outcome = paymentOf(orderId) ?? 'running'
    return ok({
      status: { paid: REPAYMENT_SUCCESS, refused: FAILED, running: INIT }[outcome],
      errorMsg: outcome === 'refused' ? 'Your balance is too low for this repayment.' : '',
      accountType: order.accountType,
      amountInfo: { amount: order.amount },
      ...order.record?.(),
    })
  }),
  post<{ loanNo: string }>('/api/cfront/cashLoan/queryRepayOrder', ({ body: { loanNo }, headers }) => {
    const list = book.repayments
      .filter(repayment => isKeptHere(repayment.accountType, headers))
      .filter(repayment => !loanNo || loanOf(repayment)?.loanNo === loanNo)
      .toSorted((one, other) => other.paidAt - one.paidAt)
      .map(({ orderNo, accountType, amount, paidAt }) => ({
        payId: orderNo,
        cardNo: accountOf(accountType)?.cardNo,
        amount,
        createTime: paidAt,
        bizDesc: 'Successful',
        unlockDays: memory.orders[orderNo]?.detail?.unlockDay,
      }))
    return ok({ list })
  }),
  post<{ payId: string; reference: string }>('/api/cfront/cashLoan/query/repayment/detail', ({ body, headers }) => {
    const repayment = book.repayments.find(({ orderNo }) => orderNo === (body.payId ?? body.reference))
    if (!repayment || !isKeptHere(repayment.accountType, headers))
      return fail('CL000404', 'We cannot find this repayment')
    const { orderNo, accountType, amount, paidAt, billIds } = repayment
    const loan = loanOf(repayment)
    // These details are spread last in the reply and win over its other fields. With them the term
    // count is 1, whatever loan was found.
    const phoneDetail = memory.orders[orderNo]?.detail
    return ok({
      accountType,
      loanNo: loan?.loanNo,
      billId: billIds[0],
      largeLoanTerm: phoneDetail ? 1 : loan?.bills.length,
      repaymentAmount: amount,
      postpayOrder: { amount, reference: orderNo, bizDesc: 'Successful', createTime: paidAt, updateTime: paidAt },
      ...phoneDetail,
    })
  }),
]
