/*
 * Answers the requests for a transaction's details and its receipt. The order is looked up among
 * the fixed records, the prize draws and the checkout payments, all brought to the same
 * `Transaction` shape. One of two functions then lays it out as groups of components for the app,
 * so a new source of orders needs no layout of its own.
 */
import {
  ADDITIONAL_FUNC_JUMP,
  type BillDetailData,
  COMPONENT_LOGO,
  COMPONENT_TIPS,
  COMPONENT_WORD_AMOUNT,
  COMPONENT_WORD_STATUS,
  COMPONENT_WORD_TITLE,
  type DetailTextRun,
  STYLE_COMMON,
  STYLE_TIME,
} from 'app/components'
import { staticFile } from 'app/constants'
import { PRIZE_TRANS_TYPE } from 'app/pages/rewards/prize/constants'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import type { Pages } from '.'
import { STANDINGS, titleOf } from './history'
import { settledOrder } from './payments'
import { fail, ok, post } from './reply'
import { entries } from './rewards/prizeDraws'
import { button, copies, GREEN, ORANGE, RED, row, screen } from './transactionDetails/items'
import { type Transaction, transactions } from './transactionDetails/records'

interface Asked {
  orderNo: string
  transType: string
}

/** Payments at the simulator's checkout also have details. */
function fromCheckout(orderNo: string): Transaction | undefined {
  const order = settledOrder(orderNo)
  // Yields undefined for an order that was not settled, so that `find` can go on to its last
  // resort.
  return (
    order && {
      transType: order.transType,
      title: titleOf(order),
      amount: `-${getAmountWithCurrency(order.amount)}`,
      standing: STANDINGS[order.outcome],
      paidAt: order.paidAt,
      cards: [[...order.lines.map(({ key, value }) => row(key, value)), row('Transaction No.', orderNo, copies)]],
    }
  )
}

function fromDraw(orderNo: string): Transaction | undefined {
  // Read at each request, so entries made while the simulator runs are found as well.
  const entry = entries().find(each => each.orderNo === orderNo)
  return (
    entry && {
      transType: PRIZE_TRANS_TYPE,
      title: `Wish: ${entry.prizeContent}`,
      logo: 'prizes/prize',
      amount: `-${getAmountWithCurrency(entry.registrationAmount)}`,
      standing: 'Successful',
      paidAt: Number(entry.registrationTime),
      cards: [[row('Payment method', entry.payMethodDesc ?? ''), row('Transaction No.', orderNo, copies)]],
    }
  )
}

/** Finds the order. For an unknown number it returns an example of the same type. */
const find = ({ orderNo = '', transType }: Partial<Asked>) =>
  transactions[orderNo] ??
  fromDraw(orderNo) ??
  fromCheckout(orderNo) ??
  Object.values(transactions).find(transaction => transaction.transType === transType)

/**
 * Needs a key for every standing, since both layouts read a colour from it without a check.
 */
const looks = {
  Successful: { fontColor: GREEN, icon: 'success' },
  Pending: { fontColor: ORANGE, icon: 'pending' },
  Failed: { fontColor: RED, icon: 'failed' },
  Refunded: { fontColor: GREEN, icon: 'success' },
}

/**
 * `orderNo` is the number that was asked for. When `find` falls back on an example, the receipt
 * link carries this number, while the rows show the example's own.
 */
function detailsOf({ transType, logo, title, amount, standing, note, cards }: Transaction, orderNo = '') {
  const { fontColor, icon } = looks[standing]
  const receipt = screen('TransactionReceiptPage', { orderNo, transType })
  // The head comes first, then one group per card. The last group is empty unless the payment
  // succeeded, so only then is there a button to share the receipt.
  const details: BillDetailData = {
    component: [
      [
        { component: COMPONENT_LOGO, url: logo && staticFile(`${logo}.png`) },
        { component: COMPONENT_WORD_TITLE, value: { content: title } },
        { component: COMPONENT_WORD_AMOUNT, value: { content: amount } },
        {
          component: COMPONENT_WORD_STATUS,
          iconUrl: staticFile(`status/${icon}.png`),
          showName: standing,
          fontColor,
          tipsContent: note,
        },
      ],
      ...cards,
      standing === 'Successful' ? [button('Share Receipt', 'receipt', receipt)] : [],
    ],
  }
  return details
}

const NOTE = 'Kovalo answers questions about this payment in the app, day and night.'

/** Receipts have no cards for tokens, which are among the rows instead, and no links. */
function receiptOf({ title, amount, standing, paidAt, cards, codes = [] }: Transaction) {
  // Token cards and help panels have no `name`, so they drop out with the rows that link
  // elsewhere. Groups left empty must go before the first is taken as `facts`. For EL2606160730
  // the token group vanishes, so the meter rows become the facts, without the cashback row, and
  // the token returns through `codes`.
  const [facts = [], ...more] = cards
    .map(items => items.filter(({ name, additionalFunc }) => name && additionalFunc?.func !== ADDITIONAL_FUNC_JUMP))
    .filter(items => items.length)
  const centred = (style: string, value: DetailTextRun) => ({ component: COMPONENT_WORD_TITLE, style, value })
  // A receipt shows the amount without its sign: "-₦25,000.00" becomes "₦25,000.00". The note of
  // the transaction is not included.
  const receipt: BillDetailData = {
    component: [
      [
        { component: COMPONENT_WORD_AMOUNT, value: { content: amount.replace(/^[-+]/, '') } },
        centred(STYLE_COMMON, { content: standing, fontColor: looks[standing].fontColor }),
        centred(STYLE_TIME, { content: formatLocalTime(paidAt, 'MMM DD, YYYY h:mm A') }),
      ],
      [row('Transaction', title), ...codes, ...facts],
      ...more,
      [{ component: COMPONENT_TIPS, value: { content: NOTE } }],
    ],
  }
  return receipt
}

const answer =
  (describe: (transaction: Transaction, orderNo?: string) => BillDetailData) =>
  ({ body }: { body: Partial<Asked> }) => {
    // Fails only if neither the number nor the type matches. A body with neither gets the error,
    // as every record has a type.
    const transaction = find(body)
    return transaction ? ok(describe(transaction, body.orderNo)) : fail('10003001', 'This order cannot be found')
  }

export const handlers = [
  post<Asked>('/api/c-bff-product/bill/v2/detail', answer(detailsOf)),
  post<Asked>('/api/c-bff-product/bill/v2/wardBill/detail', answer(detailsOf)),
  post<Asked>('/api/c-bff-product/bill/v2/receipt', answer(receiptOf)),
]

/** One of many: every record in `./transactionDetails` opens by its `orderNo`. */
const example = { orderNo: 'TF2606181405', transType: '01' }
export const pages: Pages = { CommonDetail: example, TransactionReceiptPage: example }
