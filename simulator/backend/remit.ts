/*
 * Simulates sending naira to bank accounts and mobile wallets in Ghana at a rate that changes with
 * time. The layer asks for a rate and validates the recipient, then sends the rate back with its
 * order. `place` stores the request with the rate of that moment, and `priceOrder` calculates the
 * amounts and rows from what is stored. Before payment the rate can be compared and renewed, and
 * the payment queries finally settle the order. `remit` holds the market, while `placed` holds the
 * orders and the query counts.
 */
import { staticFile } from 'app/constants'
import {
  CROSS_BORDER_COMPARE_RESULT,
  CROSS_BORDER_CREATE_STATUS,
  CROSS_BORDER_INPUT_TYPE,
  CROSS_BORDER_ITEM_FUNCTION_TYPE,
} from 'app/pages/remit/constants'
import { applyCrossBorderQuote } from 'app/pages/remit/quote'
import type { Bank, NewOrder, Order, OrderItem } from 'app/pages/remit/service'
import { amountFormat } from 'app/utils'
import type { Examples, Pages } from '.'
import { describeOrder, orderOf, paymentOf, settledOrder, settlePayment } from './payments'
import { fail, get, ok, post, remember } from './reply'

/** How many cedis one naira buys. The market changes between these. */
const RATES = ['0.0123', '0.0124', '0.0122', '0.0125']
/**
 * The rate request sends this value to the layer and `priceOrder` calculates with it, so both
 * sides work with one fee.
 */
const FEE_RATE = '0.015'
/** How long a rate is valid, in ms. */
const HOLDS = 120_000

/** The market and the member. Tests change them before the layer sends requests. */
export const remit = remember(() => ({
  openedAt: Date.now(),
  /** Additional changes of the rate, besides those that happen with time. */
  moves: 0,
  needsBvn: false,
  /** An order keeps its rate while it is being paid. */
  canLockRates: true,
}))

/**
 * Moves one step through `RATES` per hold and starts again after the last. At 250 seconds with
 * `moves` at 1, the index is 2 + 1 = 3, which gives 0.0125; one hold later it is 4 % 4 = 0. The
 * sum must not become negative, because `%` keeps the sign and the lookup would give undefined.
 */
const rateNow = () => RATES[(Math.floor((Date.now() - remit.openedAt) / HOLDS) + remit.moves) % RATES.length] as string

/**
 * Codes follow the position, from GH301 on. `defaultBank` takes index 9, Kente Bank with the code
 * GH310, so a bank inserted above it changes the default as well as the codes that follow.
 */
const banks: Bank[] = [
  '1st Harbour Savings',
  'Adinkra Bank',
  'Akosombo Rural Bank',
  'Black Star Bank',
  'Cape Coast Mutual',
  'Densu Community Bank',
  'Élan Microfinance',
  'Gold Coast Merchant Bank',
  'Golden Stool Bank',
  'Kente Bank',
  'Kumasi Traders Bank',
  'Labadi Savings and Loans',
  'Mole Rural Bank',
  'Northern Savanna Bank',
  'Obuasi Miners Bank',
  'Sankofa Bank',
  'Sunyani Farmers Bank',
  'Tema Port Bank',
  'Volta River Bank',
  'Wli Falls Rural Bank',
].map((bankName, index) => ({
  bankCode: `GH${301 + index}`,
  bankName,
  bankPic: staticFile(`banks/${bankName.toLowerCase().replaceAll(' ', '-')}-logo.png`),
}))

/** By the last digit of the account or wallet. Accounts with other digits do not exist. */
const holders: Record<string, string> = {
  1: 'Ama Serwaa Mensah',
  2: 'Kofi Boateng',
  3: 'Akosua Owusu-Ansah',
  4: 'Yaw Darko Asante',
  5: 'Efua Nyarko',
}

/**
 * Looks at the last character alone, so 1441002387651 and any other account ending in 1 have the
 * same holder. A missing account has no holder.
 */
const holderOf = (account = '') => holders[account.slice(-1)]

const BANK_ACCOUNT = 81
const WALLET = 82
/**
 * An account that does not exist gets a successful reply, not a `fail`. Both validation requests
 * share it.
 */
const NOBODY = ok({ accountName: '' })

/**
 * The request stays as the member sent it, and the rate is the part that gets replaced. Calculated
 * amounts are not stored here.
 */
interface Placed {
  rate: string
  request: Partial<NewOrder>
}

/**
 * The name is `holders[1]` because the account ends in 1. If the account changes, the name has to
 * follow the last digit, or validation would return another one.
 */
const defaultBank = { ...banks[9], bankAccount: '1441002387651', accountName: holders[1], accountType: BANK_ACCOUNT }

/** An order that is older than this run. */
const EXAMPLE = 'CT2406180042'
const example: Placed = {
  rate: rateNow(),
  request: {
    inputType: CROSS_BORDER_INPUT_TYPE.TARGET,
    targetAmount: 150_000,
    accountType: BANK_ACCOUNT,
    remark: 'School fees',
    bankInfo: defaultBank,
  },
}

/**
 * The example is copied because `compareRate` assigns a new rate to the stored order. Without the
 * copy that would change `example` itself. The request inside is still shared.
 */
const placed = remember(() => ({
  orders: { [EXAMPLE]: { ...example } } as Record<string, Placed>,
  queries: {} as Record<string, number>,
}))

const { NONE, COPY, CASHIER_AND_PREORDER, CASHIER_ONLY } = CROSS_BORDER_ITEM_FUNCTION_TYPE
const item = (contentKey: string, contentValue = '', functionType = NONE, leftValuePic?: string): OrderItem => ({
  contentKey,
  contentValue,
  functionType,
  leftValuePic,
})

/**
 * Turns the rate around to naira for one cedi and rounds up to two decimals: 100 / 0.0123 is about
 * 8130.08, rounded up to 8131, which shows ₦81.31.
 */
const rateRows = (rate: string) => [item('Exchange rate', `GH₵1.00 = ₦${Math.ceil(100 / Number(rate)) / 100}`)]

/** The order at the current rate. The amount that the member typed stays the same, the other one is calculated. */
function priceOrder(orderId: string): Order {
  // The rate is the one stored with the order, not `rateNow()`, so a caller who wants the present
  // rate must store it first. The id has to exist, since destructuring a missing order throws.
  const { rate, request } = placed.orders[orderId] as Placed
  const { inputType, sourceAmount, targetAmount, bankInfo, walletInfo } = request
  // The input type tells which of the two amounts was typed. Without one, the target amount counts
  // as typed.
  const quote = applyCrossBorderQuote(
    { rateQuery: rate, feeRate: FEE_RATE },
    { inputType: inputType || CROSS_BORDER_INPUT_TYPE.TARGET, sourceAmount, targetAmount },
  )
  // Bank details win over wallet details. A wallet number is shown in international form, so
  // 0233244718302 becomes +233244718302. The order of the rows matters, because the description
  // below cuts them by position.
  const order = {
    orderId,
    targetAmount: quote.targetAmount,
    sourceAmount: quote.sourceAmount,
    targetCurrencySymbol: 'GH₵',
    sourceCurrencySymbol: '₦',
    accountType: request.accountType,
    firstItems: [
      ...rateRows(rate),
      item('Fee', `₦${amountFormat(quote.feeAmount)}`, CASHIER_AND_PREORDER),
      item('Arrives', 'Within minutes'),
    ],
    secondItems: [
      item('Recipient', bankInfo?.accountName ?? walletInfo?.accountName, CASHIER_AND_PREORDER),
      bankInfo ? item('Bank', bankInfo.bankName, NONE, bankInfo.bankPic) : item('Receive by', 'Mobile Wallet'),
      item('Account', bankInfo?.bankAccount ?? walletInfo?.walletPhone?.replace(/^0/, '+')),
      ...(request.remark ? [item('Remark', request.remark)] : []),
      item('Recipient gets', `GH₵${amountFormat(quote.targetAmount)}`, CASHIER_ONLY),
    ],
  }
  // Rearranges the rows for the order's description. `slice(0, 2)` keeps the rate and the fee and
  // drops the arrival time, and `slice(0, -1)` drops "Recipient gets", which is already the first
  // row here. As this runs with each pricing, the description follows a renewed rate.
  describeOrder(orderId, {
    firstItems: [item('Recipient gets', `GH₵${amountFormat(quote.targetAmount)}`), ...order.firstItems.slice(0, 2)],
    secondItems: [...order.secondItems.slice(0, -1), item('Transaction No.', orderId, COPY)],
  })
  return order
}

function place(request: Partial<NewOrder>) {
  // The example order is counted too, so the first new order is CT24061800101.
  const orderId = `CT24061800${100 + Object.keys(placed.orders).length}`
  placed.orders[orderId] = { rate: rateNow(), request }
  return priceOrder(orderId)
}

/** A slow payment is completed after this many queries. */
const QUERIES_UNTIL_PAID = 2

export const handlers = [
  post('/api/transfer-product/cross-border/queryRate', () =>
    ok({
      targetCountry: 'GH',
      sourceCountry: 'NG',
      rateQuery: rateNow(),
      feeRate: FEE_RATE,
      items: [...rateRows(rateNow()), item('Arrives', 'within minutes')],
      needBvnValidation: remit.needsBvn,
      remarkList: ['Family support', 'School fees', 'Rent', 'Gift', 'Business'],
      minSourceAmount: 100_000,
      maxSourceAmount: 200_000_000,
    }),
  ),
  get('/api/transfer-product/cross-border/bankList', () => ok(banks)),
  get('/api/transfer-product/cross-border/bankDefault', () => ok(defaultBank)),
  get('/api/transfer-product/cross-border/walletDefault', () => ok({ walletPhone: '0233244718302' })),
  post<{ bankAccount: string }>('/api/transfer-product/cross-border/bankValidate', ({ body }) => {
    const accountName = holderOf(body.bankAccount)
    return accountName ? ok({ accountName, accountType: BANK_ACCOUNT }) : NOBODY
  }),
  post<{ walletPhone: string }>('/api/transfer-product/cross-border/walletValidate', ({ body }) => {
    // A wallet number needs 13 characters, such as 0233244718302. Another length gives false and
    // ends in the same reply as an unknown holder.
    const accountName = body.walletPhone?.length === 13 && holderOf(body.walletPhone)
    return accountName ? ok({ accountName, accountType: WALLET }) : NOBODY
  }),
  post<NewOrder>('/api/transfer-product/cross-border/createOrder', ({ body }) => {
    const account = body.bankInfo?.bankAccount ?? body.walletInfo?.walletPhone
    // The recipient is checked before the rate, so an account without a holder is refused even if
    // the rate has changed too.
    if (!holderOf(account)) return fail('10001067', 'This account cannot receive money')
    // Rates are compared as texts and must be identical. If a quote from second 110 comes back at
    // second 130, the hold has ended: the reply succeeds with RATE_CHANGED, and no order is
    // stored.
    if (body.rateQuery !== rateNow()) return ok({ createStatus: CROSS_BORDER_CREATE_STATUS.RATE_CHANGED })
    return ok({ ...place(body), createStatus: CROSS_BORDER_CREATE_STATUS.SUCCESS })
  }),
  post<{ orderId: string }>('/api/transfer-product/cross-border/compareRate', ({ body: { orderId = '' } }) => {
    const order = placed.orders[orderId]
    if (!order) return fail('10001001', 'This order has expired')
    // Leaves before the stored rate is touched, so the order keeps its old rate when locking
    // fails.
    if (!remit.canLockRates) return ok({ compareResult: CROSS_BORDER_COMPARE_RESULT.LOCK_FAILED })
    // The comparison has to come before the new rate is stored, and pricing after it. In another
    // order, the reply would always say SAME or carry the old amounts. A second request within the
    // same hold finds the rate it stored and gets SAME.
    const hasMoved = order.rate !== rateNow()
    order.rate = rateNow()
    const now = priceOrder(orderId)
    return ok({
      ...now,
      compareResult: hasMoved ? CROSS_BORDER_COMPARE_RESULT.CHANGED : CROSS_BORDER_COMPARE_RESULT.SAME,
      sourceOrderAmount: now.sourceAmount,
      payeeAccountType: String(now.accountType),
    })
  }),
  post<{ orderNo: string }>('/api/cashier/pay/queryPayRlt', ({ body: { orderNo = '' } }) => {
    // Queries are counted per order. For a payment that is still running, the first query returns
    // `payStatus` 3, and the second reaches the limit and reports success.
    placed.queries[orderNo] = (placed.queries[orderNo] ?? 0) + 1
    const isPaid = paymentOf(orderNo) === 'paid' || placed.queries[orderNo] >= QUERIES_UNTIL_PAID
    const order = settledOrder(orderNo)
    // Settles a running order only, so an outcome that was already reached is not overwritten.
    if (isPaid && order?.outcome === 'running') settlePayment(order, 'paid')
    return ok(isPaid ? { payStatus: 1, tips: 'The money has arrived.' } : { payStatus: 3 })
  }),
  post('/api/bill/v2/globals/conditions/get/code', ({ body }) => ok({ transType: body.transType, category: 'remit' })),
]

/**
 * Prices the example while the module loads, which also passes it to `describeOrder` before
 * `pages` reads it with `orderOf`. The amounts are a snapshot and do not follow a later change of
 * the rate.
 */
const priced = priceOrder(EXAMPLE)

export const pages: Pages = {
  RemitHome: {},
  RemitConfirmDetails: { orderData: { ...priced, inputType: CROSS_BORDER_INPUT_TYPE.TARGET } },
  RemitTransferResult: {
    payResult: {
      transType: 'ct',
      payStatus: 1,
      orderNo: EXAMPLE,
      orderData: { payAmount: priced.sourceAmount, ...orderOf(EXAMPLE) },
    },
  },
}

/**
 * Changes `remit` in place, because the handlers read that same object when a request arrives.
 */
export const examples: Examples = {
  RemitHome: { needsBvn: { given: () => Object.assign(remit, { needsBvn: true }) } },
}
