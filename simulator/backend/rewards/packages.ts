/*
 * Simulates a shop that sells packs of coupons for a limited time. `onSale` combines the fixed
 * packs with the end times in `shop`, and both the shop page and a new order go through it. An
 * order is stored without an outcome, and `settled` fills that in from the payments when orders
 * are read. The coupons reach the member's wallet through a callback for the payment, not when the
 * order is made.
 */
import type { CouponPackage, PackageCoupon } from 'app/pages/rewards/packages/service'
import { HOUR } from 'app/utils'
import type { Examples, Pages } from '..'
import { sum } from '../lists'
import { type Outcome, paymentOf, settledOrder, whenPaid } from '../payments'
import { fail, get, ok, post, remember } from '../reply'
import { grantCoupon, inDays } from './coupons'

/**
 * Takes whole naira and stores minor units, so 300 becomes 30,000. `from` is text for display and
 * is not checked against an amount.
 */
const coupon = (couponName: string, naira: number, from: string, cornerContent?: string): PackageCoupon => ({
  couponName,
  couponPrice: naira * 100,
  useLimits: `From ₦${from}`,
  effectiveDays: '14 days',
  cornerContent,
})

/**
 * Each pack is tied by its position to an entry of `shop.ends`, so a new pack needs an end time at
 * the same place.
 */
const PACKAGES = [
  {
    packageId: 'bills',
    packageName: 'Bill Saver Pack',
    salePrice: 20_000,
    couponDTOs: [
      coupon('Electricity Coupon', 300, '3,000', 'HOT'),
      coupon('TV Coupon', 200, '2,500'),
      coupon('Data Coupon', 100, '1,000'),
      coupon('Airtime Coupon', 50, '500'),
      coupon('Betting Coupon', 50, '500'),
    ],
  },
  {
    packageId: 'airtime',
    packageName: 'Talk More Pack',
    salePrice: 5000,
    couponDTOs: [coupon('Airtime Coupon', 100, '1,000', 'NEW'), coupon('Data Coupon', 50, '500')],
  },
] satisfies CouponPackage[]

/**
 * `outcome` and `time` are set for the past order, which was not paid in this run. Orders made
 * here leave them out, and `settled` finds them.
 */
type Order = { orderNo: string; couponName: string; payAmount: number; outcome?: Outcome; time?: number }

const PAST_ORDER = 'CB26000000418'

const shop = remember(() => ({
  isSubscribed: false,
  /** Of each package's sale, in ms. */
  ends: [Date.now() + 5.5 * HOUR, Date.now() + 27 * HOUR],
  orders: [
    { orderNo: PAST_ORDER, couponName: 'Talk More Pack', payAmount: 5000, outcome: 'paid', time: inDays(-19) },
  ] as Order[],
}))

/**
 * Stored values win over the payments. For a new order the outcome is looked up at every reading,
 * and `payFinishTime` stays undefined while there is no settled payment.
 */
const settled = (order: Order) => ({
  ...order,
  outcome: order.outcome ?? paymentOf(order.orderNo),
  payFinishTime: order.time ?? settledOrder(order.orderNo)?.paidAt,
})

/**
 * Filtering comes after the mapping, because the index has to match the position in `PACKAGES`. A
 * pack without an end time counts as ended at 0 and drops out. The bills pack is worth 300 + 200 +
 * 100 + 50 + 50 = 700 naira, so its `totalValue` is 70,000.
 */
const onSale = () =>
  PACKAGES.map((item, index) => ({
    ...item,
    totalValue: sum(item.couponDTOs, row => row.couponPrice),
    packageRemainExpireTime: (shop.ends[index] ?? 0) - Date.now(),
  })).filter(item => item.packageRemainExpireTime > 0)

const STATUS = { paid: 'Successful', refused: 'Failed', running: 'Pending' }

export const handlers = [
  get('/api/order-support/v1/couponPackage/couponActivity', () =>
    ok({
      subscriptionSwitch: shop.isSubscribed,
      couponPackageDTOs: onSale(),
      couponOrderDTOs: shop.orders.map(settled).filter(({ outcome }) => outcome === 'paid'),
    }),
  ),
  post<{ packageId: string }>('/api/order-support/v1/couponPackage/createCouponOrder', ({ body }) => {
    // The sale is checked again here, so a pack that ended after the page was loaded is refused.
    // An unknown id gets the same reply.
    const item = onSale().find(({ packageId }) => packageId === body.packageId)
    if (!item) return fail('10400002', 'This sale has ended.')
    // The past order is counted too, so the first new one is CB26000001001.
    const orderNo = `CB${26_000_001_000 + shop.orders.length}`
    shop.orders.unshift({ orderNo, couponName: item.packageName, payAmount: item.salePrice })
    // The coupons are granted inside the callback, and their 14 days are counted from the moment
    // it runs. As each one is put at the top of the wallet, the last coupon of the pack ends up
    // first.
    whenPaid(orderNo, () => {
      for (const { couponName, couponPrice, useLimits } of item.couponDTOs) {
        grantCoupon({
          couponType: 'CASH',
          couponName,
          couponSubhead: useLimits,
          nominaValue: couponPrice,
          endTime: inDays(14),
        })
      }
    })
    return ok({ orderNo, orderAmount: item.salePrice, transType: 'cb' })
  }),
  get('/api/order-support/v1/couponPackage/couponOrderDetail', ({ query }) => {
    // Searches the settled orders, so the reply contains the present outcome and the text from
    // `STATUS` fits it.
    const order = shop.orders.map(settled).find(({ orderNo }) => orderNo === query.orderNo)
    if (!order) return fail('10400001', 'This order cannot be found')
    return ok({
      ...order,
      payeeName: 'Kovalo Coupon Package',
      orderStatusDesc: STATUS[order.outcome ?? 'running'],
      transTypeDesc: 'Coupon Package',
      paymentMethodDesc: 'Kovalo Balance',
      beneficiaryAccount: '08031647725',
    })
  }),
  get('/api/order-support/v1/couponPackage/subscription', ({ query }) => {
    // Parameters of the URL are texts, so the comparison is with '1'. Any other value, or none,
    // ends the subscription.
    shop.isSubscribed = query.subscriptType === '1'
    return ok()
  }),
]

export const pages: Pages = { CouponPackageOrderDetail: { orderNo: PAST_ORDER } }

/**
 * `runningOut` replaces the end of the first pack with a time 8 seconds after the setup, after
 * which `onSale` leaves it out. `nothingOnSale` removes the end times rather than the packs, which
 * has the same effect for all of them.
 */
export const examples: Examples = {
  CouponPackagePage: {
    runningOut: { given: () => shop.ends.splice(0, 1, Date.now() + 8000) },
    nothingOnSale: { given: () => Object.assign(shop, { ends: [], orders: [] }) },
  },
  CouponPackageOrderDetail: { unknown: { params: { orderNo: 'CB0' } } },
}
