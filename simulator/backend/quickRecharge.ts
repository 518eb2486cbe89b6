/*
 * Simulates the backend for recharging airtime and data bundles with a limited-time coupon. The
 * home replies are built from the fixed operator table and a countdown. An order request passes
 * through `refusalOf` and then `placeOrder`, which appends to the shared `quickRecharge.orders`.
 * Payment happens elsewhere: `paymentOf` is asked again whenever the recent numbers or the coupon
 * are needed, so an unpaid order changes neither. Amounts in the table are in naira, while replies
 * carry minor units, so conversions by 100 sit at the borders.
 */
import { CATEGORY_ID_TYPE, staticFile } from 'app/constants'
import type {
  AirtimeHomeInfo,
  AirtimeOrderRequest,
  DataHomeInfo,
  DataOrderRequest,
  PackageItem,
} from 'app/pages/bills/quickRecharge/service'
import { amountFmt, formatPhone, wait } from 'app/utils'
import type { Pages } from '.'
import { recordOncePaid } from './bills/history'
import { describeOrder, paymentOf } from './payments'
import { fail, get, ok, post, remember } from './reply'

interface Operator {
  code: string
  name: string
  /** The first digits of its numbers. */
  prefixes: string[]
  /** Temporarily not available. */
  isSuspended?: boolean
  /** The delay of its offers, in ms. */
  delay?: number
  /** Packages by name, with their prices in naira. */
  packages: Record<string, number>
  /** The discount on each data order in naira, and how many seconds it lasts from the start. */
  discount?: { amount: number; seconds: number }
}

/**
 * The order matters. The first entry supplies the packages of the data home page and the countdown
 * for airtime, and it has to agree with `defaultBillerId`. The position of a package within its
 * operator decides its item id.
 */
const operators: Operator[] = [
  {
    code: 'WVC',
    name: 'Wavecord',
    prefixes: ['0803', '0806', '0703', '0706', '0813', '0816'],
    packages: {
      '1.5GB - 30 Days': 1_200,
      '500MB - 1 Day': 200,
      '1GB + 500MB Night Bonus - 7 Days': 650,
      '3.2GB - 30 Days': 2_000,
      '7GB - 30 Days': 3_500,
      '16.5GB + 2GB for Videos and Music - 30 Days': 6_500,
      '75GB - 30 Days': 18_000,
      '150GB Family Plan, up to 5 Numbers - 60 Days': 40_000,
    },
    discount: { amount: 100, seconds: 900 },
  },
  {
    code: 'PLM',
    name: 'Palmnet',
    prefixes: ['0805', '0807', '0811', '0705', '0812'],
    packages: { '2GB - 30 Days': 1_000, '750MB - 14 Days': 500, '4.5GB - 30 Days': 2_000, '11GB - 30 Days': 4_000 },
    discount: { amount: 75, seconds: 20 },
  },
  { code: 'SHL', name: 'Sahel Mobile', prefixes: ['0802', '0808', '0902', '0701'], packages: {} },
  {
    code: 'LGN',
    name: 'Lagoon Mobile',
    prefixes: ['0809', '0818', '0913', '0908'],
    isSuspended: true,
    delay: 3_000,
    packages: { '1GB - 30 Days': 950, '5GB - 30 Days': 3_000 },
  },
]

/**
 * Both values are in naira. The home reply multiplies the amount, so 500 is sent as 50,000 minor
 * units, and `placeOrder` converts the discount in the same way.
 */
const AIRTIME = { amount: 500, discount: 10 }
const COUPON = 'QR-SAVE'

/** Tests move the start into the past, so that a discount ends. */
export const quickRecharge = remember(() => ({
  openedAt: Date.now(),
  orders: [] as { orderNo: string; phone: string; discount: number }[],
}))

/** The latest recharged number is first, once it has been paid. */
const earlier = ['08031647725', '08123309956', '07038820164', '08056692038']
/**
 * Orders are stored oldest first, so the paid ones are reversed. The Set keeps the first
 * occurrence, which moves a number that was recharged again to its newest place instead of listing
 * it twice. `filter` and `map` make new arrays, so `reverse` leaves the stored orders as they are.
 */
const recentPhones = () => {
  const paid = quickRecharge.orders.filter(({ orderNo }) => paymentOf(orderNo) === 'paid').map(({ phone }) => phone)
  return [...new Set([...paid.reverse(), ...earlier])]
}

/** Finds the operator of a local number, with or without its leading 0. */
export const operatorOf = (phone = '') =>
  operators.find(({ prefixes }) => prefixes.includes(phone.replace(/^0?/, '0').slice(0, 4)))
/**
 * The picture name follows from the operator name: "Sahel Mobile" gives
 * `operators/sahel-mobile.png`. Renaming an operator therefore needs a picture with the new name.
 */
const logoOf = ({ name }: Operator) => staticFile(`operators/${name.toLowerCase().replaceAll(' ', '-')}.png`)
const naira = (amount: number) => amountFmt(amount * 100)

/** The coupon can only be used once. */
const isCouponUsed = () => quickRecharge.orders.some(order => order.discount && paymentOf(order.orderNo) === 'paid')

/**
 * Counts down from `openedAt` and stops at 0. With a 20-second discount, 5 seconds after the start
 * gives -5 + 20 = 15, and 30 seconds after it gives -10, raised to 0. An operator without a
 * discount and a coupon that is used up also give 0, so callers can treat 0 as "no discount".
 */
const secondsLeft = ({ discount }: Operator) =>
  discount && !isCouponUsed()
    ? Math.max(Math.round((quickRecharge.openedAt - Date.now()) / 1000) + discount.seconds, 0)
    : 0

/**
 * Ids are made from the position: the first Wavecord package is WVC100 and costs 1,200 * 100 =
 * 120,000 minor units. The order handler finds a package by calling this again, so inserting a
 * package in the middle shifts the ids after it.
 */
const itemsOf = ({ code, packages }: Operator): PackageItem[] =>
  Object.entries(packages).map(([name, price], place) => ({
    itemId: `${code}${100 + place}`,
    itemName: name,
    businessAmount: price * 100,
  }))

/**
 * Both home replies start with these. The number belongs to the same operator as the biller id, by
 * its prefix 0803.
 */
const defaults = { defaultPhone: earlier[0], defaultBillerId: 'WVC' }

/**
 * The countdown is read once, so the seconds and the coupon in one reply cannot contradict each
 * other. When it is 0, spreading `0 && …` adds nothing, and the reply has neither `discountItem`
 * nor `couponCode`.
 */
function dataHome(operator: Operator): DataHomeInfo {
  const remainSeconds = secondsLeft(operator)
  return {
    ...defaults,
    remainSeconds,
    billerList: operators.map(each => ({
      operatorCode: each.code,
      operatorName: each.name,
      operatorUrl: logoOf(each),
      status: each.isSuspended ? 0 : 1,
    })),
    gatherPageItemRight: {
      itemList: itemsOf(operator),
      ...(remainSeconds && { discountItem: `-${naira(operator.discount?.amount ?? 0)}`, couponCode: COUPON }),
    },
  }
}

/**
 * Airtime has no clock of its own. It borrows the countdown of the first operator, here 900
 * seconds, but takes the discount amount from `AIRTIME`.
 */
const airtimeHome = (): AirtimeHomeInfo => {
  const remainSeconds = secondsLeft(operators[0] as Operator)
  return {
    ...defaults,
    remainSeconds,
    billerList: operators.map(operator => ({
      billerId: operator.code,
      name: operator.name,
      network: operator.name.toUpperCase(),
      logo: logoOf(operator),
      suspend: operator.isSuspended,
    })),
    gatherPageItem: {
      itemAmount: AIRTIME.amount * 100,
      rechargeItem: `${naira(AIRTIME.amount)} Airtime`,
      ...(remainSeconds && { discountItem: `-${naira(AIRTIME.discount)}`, couponCode: COUPON }),
    },
  }
}

/**
 * All fields are optional because request bodies arrive as partial objects. `refusalOf` has to
 * cope with missing ones.
 */
interface Wanted {
  phone?: string
  billerId?: string
  verifyNetwork?: boolean
}

/** The reason why an order is refused. */
function refusalOf({ phone = '', billerId, verifyNetwork }: Wanted) {
  // The first failing check decides the reply, and undefined means that the order may go on. The
  // form of the number is checked more strictly than in `operatorOf`: 8031647725 finds Wavecord
  // there, but is refused here because an order needs 11 digits starting with 0.
  const operator = operators.find(({ code }) => code === billerId)
  const owner = operatorOf(phone)
  if (!/^0\d{10}$/.test(phone)) return fail('BILL_0001', 'Enter a valid mobile number.')
  if (!operator) return fail('BILL_0002', 'Choose the operator of the number.')
  // This is a question rather than a final refusal: the same order without `verifyNetwork` passes
  // this check. For example, 08031647725 with the biller PLM is reported as a Wavecord number. A
  // prefix that no operator has leaves `owner` undefined, which also differs from the operator and
  // leads to the question.
  if (verifyNetwork && owner !== operator) {
    const network = owner ? `a ${owner.name} number` : 'a number of another network'
    return fail(
      'CFRONT_800101',
      `${formatPhone(phone)} seems to be ${network}. Do you want to recharge it with ${operator.name}?`,
    )
  }
  // Comes last, so a wrong number or network is reported before the suspension.
  if (operator.isSuspended) return fail('BILL_0003', `${operator.name} is not available now. Please try again later.`)
}

/** `price` in minor units; `discount` in naira. */
function placeOrder(phone: string, price: number, discount: number) {
  // The number comes from the count of orders, so the first is QR26061800100. It stays unique as
  // long as orders are appended and not removed.
  const orderNo = `QR26061800${100 + quickRecharge.orders.length}`
  // The discount is stored with the order because `isCouponUsed` looks for a paid order with a
  // discount other than 0. Until payment, further orders can still use the coupon.
  quickRecharge.orders.push({ orderNo, phone, discount })
  describeOrder(orderNo, { customerId: phone })
  // The two units meet here: a package of 120,000 with a discount of 100 naira costs 120,000 -
  // 10,000 = 110,000.
  return { orderNo, amount: price - discount * 100 }
}

export const handlers = [
  get('/api/airtime/recharge/records/latest/v2', () => ok(recentPhones().map(phone => ({ phone })))),
  get('/api/cfront/quickteller/resolve/network/query', ({ query }) => ok(operatorOf(query.mobileNo)?.name ?? null)),

  get('/api/scene-data-product/gather/page/getGatherPageHomeInfo', () => ok(dataHome(operators[0] as Operator))),
  get('/api/scene-data-product/gather/page/getGatherPageByBiller', async ({ query }) => {
    const operator = operators.find(({ code }) => code === query.billerId)
    if (!operator) return fail('BILL_0002', 'This operator is not available.')
    // The delay of an operator is skipped in test mode, so tests do not wait the 3 seconds of
    // Lagoon Mobile.
    if (import.meta.env.MODE !== 'test') await wait(operator.delay ?? 0)
    return ok(dataHome(operator))
  }),
  post<DataOrderRequest>('/api/scene-data-product/gather/page/gatherPageCreateOrder', ({ body }) => {
    // Data orders carry the phone number as `customerId`, so it is renamed for the shared check.
    const refusal = refusalOf({ ...body, phone: body.customerId })
    if (refusal) return refusal
    // `refusalOf` has already refused unknown billers, which is why the cast holds. Keep this line
    // after that check.
    const operator = operators.find(({ code }) => code === body.billerId) as Operator
    // The price is taken from the table by item id, not from the request. An operator without
    // packages, such as Sahel Mobile, ends in the "sold out" refusal for any id.
    const item = itemsOf(operator).find(({ itemId }) => itemId === body.paymentItemId)
    if (!item?.businessAmount) return fail('BILL_0004', 'This package is sold out. Please choose another one.')
    // The countdown is checked again when the order is made. If it ran out after the page was
    // loaded, the order still succeeds, at the full price.
    const isDiscounted = body.couponCode === COUPON && secondsLeft(operator) > 0
    const { orderNo, amount } = placeOrder(
      body.customerId ?? '',
      item.businessAmount,
      isDiscounted ? (operator.discount?.amount ?? 0) : 0,
    )
    // `payAmount` is the amount after the discount, while `dataBundleItemName` is the package name
    // without its price.
    recordOncePaid(orderNo, {
      categoryId: CATEGORY_ID_TYPE.DATA_BUNDLE,
      billerId: operator.code,
      billerName: operator.name,
      icon: logoOf(operator),
      dataBundleItemName: item.itemName,
      payAmount: amount,
      customerId: body.customerId,
    })
    // `orderAmount` is what has to be paid and `businessAmount` is the price before the discount,
    // for example 110,000 and 120,000.
    return ok({ orderNo, orderAmount: amount, businessAmount: item.businessAmount, calculationExtInfo: orderNo })
  }),

  get('/api/airtime/gather/page/getGatherPageHomeInfo', () => ok(airtimeHome())),
  post<AirtimeOrderRequest>('/api/airtime/gather/page/gatherPageCreateOrder', ({ body }) => {
    const refusal = refusalOf(body)
    if (refusal) return refusal
    // The coupon works for airtime of any operator, since the first operator's countdown decides.
    // It is the same coupon as for data, so one paid use in either place ends both offers.
    const isDiscounted = body.couponCode === COUPON && secondsLeft(operators[0] as Operator) > 0
    const order = placeOrder(body.phone ?? '', body.amount ?? 0, isDiscounted ? AIRTIME.discount : 0)
    return ok({ ...order, transType: '04', calculationExtInfo: order.orderNo })
  }),
]

export const pages: Pages = { DataQuickRecharge: {}, AirtimeQuickRecharge: {} }
