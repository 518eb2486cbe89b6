/*
 * Takes a restock order from price to delivery: calculateAmount quotes, createOptionalOrder checks
 * that quote and stores an unpaid order, and payment starts a timed delivery. After that,
 * confirmReceipt closes the order and puts its cards into agent.stock. The status runs 0, 10, 20,
 * 30, or from 0 to 40 when cancelled, and handlers refuse a step that does not fit the present
 * status. The move from 10 to 20 needs no timer, because a paid order works out its status from
 * the clock when read.
 */
import type { NewRestockOrder } from 'app/pages/cards/agent/service'
import type { Examples, Pages } from '..'
import { rowsOfPage } from '../lists'
import { whenPaid } from '../payments'
import { fail, get, ok, post, remember } from '../reply'
import { agent, BONUS, barcodes, CARD_PRICE, cardOf, homeInfo, type Order, openOrder, orderOf, priceOf } from './agent'

/** A paid order is delivered this many ms later. */
export const courier = remember(() => ({ takes: 15_000 }))

const NOT_FOUND = fail('10101010', 'This order was not found')
const TOO_LATE = fail('10101011', 'The status of this order has changed')

const byId = (applyOrderId?: string) => agent.orders.find(order => order.applyOrderId === applyOrderId)
/**
 * Derives an order's barcodes from its id, so they need not be stored and come out the same on
 * each call. Ids lie 100 numbers apart, which leaves room for the largest batch of 50: order 7002
 * with 20 cards has 5061230700201 to 5061230700220.
 */
const cardsOf = ({ id, quantity }: Order) => barcodes(5061230000001 + id * 100, quantity)

/**
 * Used for a new order and for a later attempt to pay an old one. The reply goes out at once; the
 * callback changes the order when the payment for its orderNo comes in.
 */
function paymentFor(order: Order) {
  whenPaid(order.orderNo, () => {
    const paidAt = Date.now()
    // Reads courier.takes at each call, so a change to it also affects orders that are already on
    // their way.
    const hasArrived = () => Date.now() >= paidAt + courier.takes
    order.transactionID = `PAY88417${order.id}`
    // Turns both fields into getters on the order itself. They stay enumerable because the
    // properties already existed, so a spread still copies their current values. They have no
    // setter, and assigning applyStatus on a paid order would throw in a module.
    Object.defineProperties(order, {
      applyStatus: { get: () => (hasArrived() ? 20 : 10) },
      expressStatus: { get: () => (hasArrived() ? 3 : 4) },
    })
  })
  return ok({ orderNo: order.orderNo, orderAmount: order.orderAmount, transType: 'bc' })
}

/**
 * The spread reads the getters and puts plain values into the reply, fixed at the moment of the
 * request.
 */
const detailOf = (order?: Order) => (order ? ok({ ...order }) : NOT_FOUND)

export const handlers = [
  get('/api/scene-offline-product/kovalo/getOptionalQuantityV2', () =>
    ok({ quantityList: [10, 20, 30, 50], isFirstApply: !agent.orders.length }),
  ),
  get('/api/scene-offline-product/kovalo/calculateAmount', ({ query }) => {
    const quantity = Number(query.quantity)
    // Catches a missing quantity, text that is not a number and 0 alike, since NaN and 0 are both
    // falsy.
    if (!quantity) return fail('10101001', 'Choose a quantity')
    return ok({
      orderAmount: priceOf(quantity, query.stateName).orderAmount,
      agentOptionalPrice: CARD_PRICE,
      agentOptionalActualPrice: CARD_PRICE * 0.9,
      sellCardCommissionAmount: BONUS,
      earnAmount: quantity * 90_000,
    })
  }),
  post<NewRestockOrder>('/api/scene-offline-product/kovalo/createOptionalOrder', ({ body }) => {
    // The fields named here are kept out of address, which takes the rest of the body and becomes
    // the agentAddressDTO.
    const {
      firstName,
      lastName,
      consigneeMobile,
      quantity = 0,
      amount,
      remark,
      applyType,
      cardType,
      isBlackBox,
      ...address
    } = body
    // Priced again from the body. The amount has to match the quote for the same state: 20 cards
    // cost 1,900,000 in Lagos but 2,050,000 elsewhere.
    const price = priceOf(quantity, address.consigneeState)
    if (applyType === 3) return fail('10101054', 'No rider serves your area today. Logistics delivery takes 1-7 days.')
    if (openOrder()) return fail('10101002', 'There is an order in progress')
    if (amount !== price.orderAmount) return fail('10101003', 'The price has changed. Please try again.')
    // Happens after the refusals, so a rejected order leaves the saved address alone. It assigns a
    // new object, so earlier orders keep theirs.
    agent.delivery = {
      consigneeFirstName: firstName,
      consigneeLastName: lastName,
      consigneeMobile,
      agentAddressDTO: address,
    }
    // The id follows from the number of orders, so three seeded ones give 7003. The price must be
    // spread after orderOf, which assumes Lagos, and isFirstApply has to be read before the order
    // joins the list.
    const order = {
      ...orderOf(7000 + agent.orders.length, quantity, 0),
      ...price,
      remark,
      agentDTO: agent.delivery,
      isFirstApply: !agent.orders.length,
    }
    agent.orders.unshift(order)
    return paymentFor(order)
  }),
  post<{ applyId: number }>('/api/scene-offline-product/kovalo/createBizOrder', ({ body }) => {
    const order = agent.orders.find(({ id }) => id === body.applyId)
    return order?.applyStatus === 0 ? paymentFor(order) : TOO_LATE
  }),
  get('/api/scene-offline-product/kovalo/queryOrderDetail', ({ query }) =>
    detailOf(agent.orders.find(({ orderNo }) => orderNo === query.orderId)),
  ),
  get('/api/scene-offline-product/kovalo/queryApplyDetail', ({ query }) => detailOf(byId(query.applyOrderId))),
  post<{ applyOrderId: string }>('/api/scene-offline-product/kovalo/confirmReceipt', ({ body }) => {
    const order = byId(body.applyOrderId)
    if (order?.applyStatus !== 20) return TOO_LATE
    // Replaces the order with a plain copy instead of assigning to it, because a paid order has
    // getters without setters. The spread turns them into values, and 30 then stays fixed whatever
    // the clock says.
    agent.orders[agent.orders.indexOf(order)] = { ...order, applyStatus: 30, completeTime: Date.now() }
    agent.stock.push(...cardsOf(order))
    return ok(true)
  }),
  post<{ applyOrderId: string }>('/api/scene-offline-product/kovalo/cancelApplyOrder', ({ body }) => {
    const order = byId(body.applyOrderId)
    if (order?.applyStatus !== 0) return TOO_LATE
    // Assigning in place works here because an order with status 0 has not been paid and still has
    // plain fields.
    Object.assign(order, { applyStatus: 40, completeTime: Date.now() })
    return ok(true)
  }),
  post<{ applyOrderId: string; pageNum: number }>('/api/scene-offline-product/kovalo/queryCard', ({ body }) => {
    const order = byId(body.applyOrderId)
    // Without a matching order the list shows the agent's whole stock. Paging comes first, so just
    // the barcodes of the requested page become cards.
    return ok(rowsOfPage(order ? cardsOf(order) : agent.stock, body).map(barCode => cardOf(barCode)))
  }),
  post<{ applyStatus: number; pageNum: number }>('/api/scene-offline-product/kovalo/queryApplyRecord', ({ body }) => {
    // Compares with undefined because 0 is a real filter here, for unpaid orders.
    const orders = agent.orders.filter(
      order => body.applyStatus === undefined || order.applyStatus === body.applyStatus,
    )
    return ok(rowsOfPage(orders, body))
  }),
]

/**
 * The status is a plain value, so an example with status 10 stays there and does not move on to
 * delivered. The id 7003 is what makes the applyOrderId in params match.
 */
const inStatus = (status: number) => ({
  params: { applyOrderId: 'RS26107003' },
  given: () => agent.orders.unshift({ ...orderOf(7003, 20, status, 2), remark: 'Please call before you come.' }),
})

export const pages: Pages = {
  RestockCardsPage: { homeInfo: homeInfo(), applyType: 2 },
  StockCardAddAddressPage: { agentDTO: agent.delivery },
  QBStockCardOrderDetailPage: { applyOrderId: 'RS26107002' },
  RestockCardCardNumberListPage: { applyStatus: 30, applyOrderId: 'RS26107002', total: 20 },
}

export const examples: Examples = {
  RestockCardsPage: {
    firstOrder: { params: { homeInfo: { earnAmount: 90_000 } }, given: () => agent.orders.splice(0) },
    flashDelivery: { params: { applyType: 3 } },
  },
  StockCardAddAddressPage: { empty: { params: { agentDTO: {} } } },
  QBStockCardOrderDetailPage: {
    unpaid: inStatus(0),
    paid: inStatus(10),
    delivered: inStatus(20),
    cancelled: { params: { applyOrderId: 'RS26107001' } },
  },
  RestockHistoryPage: { unpaid: { given: inStatus(0).given }, empty: { given: () => agent.orders.splice(0) } },
}
