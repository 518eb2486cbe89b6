/*
 * Holds the state of one simulated card agent, with builders for its orders, retrievals, prices
 * and card numbers. The home, restock and sales handlers read and change the one agent object, so
 * a sale or a delivery shows up in the counts that homeInfo derives from it on its next call.
 * Builders take an age in days and turn it into a time before now. Lists run newest first, so new
 * entries go to the front.
 */
import type { Delivery, IssueCardStore, RestockOrder, Retrieval } from 'app/pages/cards/agent/model'
import { DAY } from 'app/utils'
import { remember } from '../reply'

/** In minor units. */
export const CARD_PRICE = 100_000
export const BONUS = 30_000

/** The barcode that the scanner reads. */
export const SCANNED = '5061234567890'

/**
 * Gives consecutive numbers as strings. Thirteen digits stay far below 2^53, so the addition is
 * exact: a first of 5061234567890 and a count of 2 give 5061234567890 and 5061234567891.
 */
export const barcodes = (first: number, count: number) =>
  Array.from({ length: count }, (_, place) => String(first + place))
export const cardOf = (barCode = '') => ({ barCode, showCardNo: `5061 **** **** ${barCode.slice(-4)}` })

/**
 * One object is shared by agent.delivery and the seeded orders. A new address has to replace
 * agent.delivery, because a change inside this object would show up in past orders too.
 */
const DELIVERY: Delivery = {
  consigneeFirstName: 'Chidinma',
  consigneeLastName: 'Okafor',
  consigneeMobile: '023408031647725',
  agentAddressDTO: {
    consigneeAddress: '14 Adeniyi Jones Avenue',
    consigneeState: 'Lagos',
    consigneeStateId: 'NG04',
    consigneeLga: 'Ikeja',
    consigneeLgaId: 'NG0403',
    consigneeCity: 'Adeniyi Jones',
    consigneeCityId: 'NG040301',
    consigneeReserveMobile: '023408122904417',
  },
}

export type Order = RestockOrder & { id: number; quantity: number; orderNo: string }

/**
 * Prices an order in minor units. 20 cards to Lagos cost 2,000,000 - 200,000 + 150,000 - 50,000 =
 * 1,900,000. From 50 cards on, the delivery discount equals the fee, so 50 cards cost 4,500,000
 * whatever the state.
 */
export const priceOf = (quantity: number, state = 'Lagos') => {
  const totalAmount = quantity * CARD_PRICE
  const cardDiscountAmount = totalAmount / 10
  const deliveryFeeAmount = state === 'Lagos' ? 150_000 : 300_000
  const deliveryDiscountAmount = quantity >= 50 ? deliveryFeeAmount : 50_000
  const orderAmount = totalAmount - cardDiscountAmount + deliveryFeeAmount - deliveryDiscountAmount
  return { totalAmount, cardDiscountAmount, deliveryFeeAmount, deliveryDiscountAmount, orderAmount }
}

/**
 * Prices are those for Lagos; a caller with another state must spread its own price over the
 * result. Statuses 0 and 40 leave no remainder by 40 and so get no transactionID. From status 30
 * on, the completion lies 3 days after the creation: an age of 24 completes 21 days ago.
 */
export const orderOf = (id: number, quantity: number, applyStatus: number, age = 0): Order => ({
  ...priceOf(quantity),
  id,
  quantity,
  applyStatus,
  applyOrderId: `RS2610${id}`,
  orderNo: `BC2610${id}`,
  applyType: 2,
  grade: 2,
  agentDTO: DELIVERY,
  sellCardCommissionAmount: BONUS,
  createTime: Date.now() - age * DAY,
  completeTime: applyStatus >= 30 ? Date.now() - (age - 3) * DAY : undefined,
  transactionID: applyStatus % 40 ? `PAY88417${id}` : undefined,
  expressStatus: { 10: 4, 15: 0, 20: 3, 30: 3 }[applyStatus],
})

export const retrievalOf = (id: number, applyStatus: number, retrieveNum: number, age = 0): Retrieval => ({
  retrieveOrderNo: `RT${id}`,
  applyStatus,
  retrieveNum,
  totalAmount: retrieveNum * 90_000,
  retrievePriceNumList: [`₦900.00 × ${retrieveNum}`],
  gmtCreated: Date.now() - age * DAY,
})

const BUYERS = [
  'Tunde Bakare',
  'Amina Yusuf',
  'Emeka Nwosu',
  'Folake Adeyemi',
  'Ibrahim Musa',
  'Ngozi Eze',
  'Segun Alabi',
]

/**
 * Of the 13 seeded sales, place 5 has status 50, places 0, 4, 8 and 12 have 20, and the other
 * eight have 30. Order numbers fall from SC26104820 to SC26104808, which leaves SC26104821 for the
 * next sale.
 */
export const agent = remember(() => ({
  isAgent: true,
  mayApply: true,
  /** Normal, campus or enterprise. */
  kind: 1,
  /** Merged over the home record. */
  home: {} as object,
  wallet: { claimedAmount: 1_860_000, unclaimedAmount: 420_000 },
  delivery: DELIVERY,
  stock: barcodes(Number(SCANNED), 12),
  /** Newest first, like the others. */
  sales: barcodes(5061234560101, 13).map((barCode, place) => ({
    ...cardOf(barCode),
    orderId: `SC2610${4820 - place}`,
    memberName: BUYERS[place % BUYERS.length] ?? '',
    phone: `0805${5120340 + place * 7919}`,
    cardChannelStatus: place === 5 ? 50 : place % 4 ? 30 : 20,
    agentSalesTime: Date.now() - (place + 0.3) * 1.1 * DAY,
  })),
  orders: [orderOf(7002, 20, 30, 24), orderOf(7001, 50, 40, 41), orderOf(7000, 10, 30, 66)],
  retrievals: [retrievalOf(302, 2, 4, 35), retrievalOf(301, 3, 6, 58), retrievalOf(300, 6, 2, 80)],
  shop: {
    shopName: 'Okafor Provisions',
    ownerName: 'Chidinma Okafor',
    shopPhone: '023408031647725',
    latitude: 6.6018,
    longitude: 3.3515,
    stateId: 'NG04',
    stateName: 'Lagos',
    cityId: 'NG0403',
    cityName: 'Ikeja',
    areaId: 'NG040302',
    areaName: 'Allen',
    fullAddress: '27 Allen Avenue',
  } as Partial<IssueCardStore>,
}))

/**
 * A missing status counts as 0 and therefore as open. Statuses 30 and 40 are both closed.
 */
export const openOrder = () => agent.orders.find(({ applyStatus = 0 }) => applyStatus < 30)

/**
 * Sales with status 50 stay in issuedNum but not in saleCardNum, so the seeded state gives 13 and
 * 4 + 8 = 12. An unpaid order has status 0 and adds nothing to toBeDeliveredNum. agent.home is
 * spread last, so an example can override any field, derived ones included.
 */
export function homeInfo() {
  const order = openOrder()
  const sold = (status: number) => agent.sales.filter(sale => sale.cardChannelStatus === status).length
  return {
    grade: 2,
    lastGrade: 0,
    gardeSaleCardNum: [20, 50],
    saleCardNum: sold(20) + sold(30),
    agentCardStat: {
      stockNum: agent.stock.length,
      toBeDeliveredNum: order?.applyStatus ? order.quantity : 0,
      issuedNum: agent.sales.length,
      toBeActivatedNum: sold(20),
      activatedNum: sold(30),
    },
    agentMaxStockNum: 60,
    preSetNum: 5,
    agentApplyDTO: order,
    retrieveDTO: agent.retrievals.find(({ applyStatus }) => applyStatus === 1),
    agentDTO: agent.delivery,
    earnAmount: 90_000,
    bdPhone: '023408094417260',
    type: 0,
    ...agent.home,
  }
}
