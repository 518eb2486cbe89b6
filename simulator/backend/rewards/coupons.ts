/*
 * Simulates the member's coupon wallet. Coupons enter it as generated samples, through a redeem
 * code, or through `grantCoupon`, which check-in rewards and coupon packages also call. Each one
 * carries a `state`, and the list request filters by it. Using a cash coupon changes that state
 * and places a deposit in the savings ledger, so this code also writes to the shared `saver`.
 */
import type { UserCoupon } from 'app/pages/rewards/coupons/service'
import dayjs from 'dayjs'
import type { Examples } from '..'
import { fail, ok, post, type Reply, remember } from '../reply'
import { beNewMember, pageOf, placeOrder, saver } from '../savings/ledger'

/**
 * The `type` of a list request is compared directly with these numbers, so they have to match what
 * the layer sends for its tabs.
 */
const [AVAILABLE, USED, EXPIRED] = [1, 9, 10]

type Held = UserCoupon & { state: number }

/**
 * Gives a timestamp in milliseconds at the present time of day. Negative days lie in the past.
 */
export const inDays = (days: number) => dayjs().add(days, 'day').valueOf()

const ONCE = 'It can be used once, and not together with another coupon.'

const KINDS: UserCoupon[] = [
  {
    couponType: 'RECHARGE',
    couponName: 'Tillora Cash Coupon',
    couponSubhead: 'Paid into your savings',
    couponDesc: 'The amount goes into your Tillora account, where it earns interest daily.',
    nominaValue: 50_000,
  },
  {
    couponType: 'PRIZE',
    couponName: 'Lucky Spin Prize',
    couponSubhead: 'Free airtime, any network',
    couponDesc: 'Confirm with your PIN, then choose the number to top up.',
    nominaValue: 100_000,
  },
  {
    couponType: 'DISCOUNT',
    couponName: 'Data Discount',
    couponSubhead: 'On bundles from ₦500',
    couponDesc: ONCE,
    discountRate: 15,
  },
  { couponType: 'DAYS', couponName: 'Interest-free Days', couponSubhead: 'On your next loan', preferentialDays: 7 },
  {
    couponType: 'CASH',
    couponName: 'Electricity Coupon',
    couponSubhead: 'On bills from ₦2,000',
    couponDesc: ONCE,
    nominaValue: 20_000,
  },
]

/**
 * The generated fields come first, so a coupon with its own id or end date keeps them. Otherwise
 * id 1 gives the coupon id 88001, the code CP7311 and an end in 7 + 1 = 8 days. The remainder
 * keeps end dates between 7 and 26 days ahead, while expired coupons ended 15 days ago.
 */
const held = (coupon: UserCoupon, id: number, state: number): Held => ({
  id,
  couponId: 88_000 + id,
  couponCode: `CP${7310 + id}`,
  actNo: 'ACT2026',
  createTime: inDays(state === AVAILABLE ? -2 : -45),
  endTime: inDays(state === EXPIRED ? -15 : 7 + (id % 20)),
  androidLinkUrl: '/bills/home',
  state,
  ...coupon,
})

/**
 * Repeats the kinds in order, so five coupons give one of each and the sixth is a cash coupon
 * again. Callers choose first ids that are far enough apart to keep the ids distinct.
 */
const some = (count: number, state: number, firstId: number) =>
  Array.from({ length: count }, (_, index) => held(KINDS[index % KINDS.length] ?? {}, firstId + index, state))

/**
 * Starts with 8 coupons, so the first one from `grantCoupon` gets the id 1008. Used coupons stay
 * in the list with another state, which keeps the length growing and those ids distinct.
 */
const wallet = remember(() => ({
  coupons: [...some(5, AVAILABLE, 1), ...some(3, EXPIRED, 101)],
  isCodeUsed: false,
  /** The refusal of every Tillora order. */
  refusal: undefined as Reply | undefined,
}))

/** Adds a coupon at the top of the member's wallet. */
export const grantCoupon = (coupon: UserCoupon) =>
  void wallet.coupons.unshift(held(coupon, 1000 + wallet.coupons.length, AVAILABLE))

/** The one code that can be redeemed. */
const CODE = 'KOVA2026'

/**
 * The list is filtered before it is cut into pages, so page numbers count the coupons of the
 * requested state alone.
 */
export const handlers = [
  post<{ type: number; pageNum: number; pageSize: number }>('/api/cfront/coupon/userCouponList', ({ body }) =>
    ok(
      pageOf(
        wallet.coupons.filter(({ state }) => state === body.type),
        body.pageNum,
        body.pageSize,
      ),
    ),
  ),
  post<{ couponId: string }>('/api/finance-saving-product/cash/saving/createCashCoupon', ({ body }) => {
    // Comes before the coupon is touched, so a refused deposit leaves it available for another
    // try.
    if (wallet.refusal) return wallet.refusal
    // The request carries the id as text, while the wallet stores a number, hence the conversion.
    const coupon = wallet.coupons.find(({ couponId }) => String(couponId) === body.couponId)
    // An unknown id gives undefined, which is not AVAILABLE either, so it is refused in the same
    // way as a used or expired coupon.
    if (coupon?.state !== AVAILABLE) return fail('14003055', 'This coupon has already been used.')
    coupon.state = USED
    // A deposit by coupon also opens the savings account, and this happens before the order is
    // placed in the ledger.
    saver.isTilloraOpen = true
    const deposit = { transType: 't1', title: 'Cash Coupon Deposit', amount: coupon.nominaValue ?? 0 }
    return ok({ orderId: placeOrder({ ...deposit, kind: 'deposit', to: 'tillora' }, 'successful') })
  }),
  post<{ redeemCode: string }>('/api/scene-activity-product/redeemCode/exchangeRedeemCode', ({ body }) => {
    if (body.redeemCode !== CODE) return fail('10300011', 'This code is not valid. Please check it.')
    // A wrong code is refused earlier, so this reply is for the right code when it is sent a
    // second time.
    if (wallet.isCodeUsed) return fail('10300012', 'This code has already been redeemed.')
    wallet.isCodeUsed = true
    // No id or end date is given, so `held` generates them. As the first grant, with id 1008, it
    // ends in 7 + 8 = 15 days.
    grantCoupon({ couponType: 'CASH', couponName: 'Welcome Gift', couponSubhead: 'On any bill', nominaValue: 30_000 })
    return ok()
  }),
]

/**
 * Makes the setup of an example. The refusal stays in the wallet and answers all later cash coupon
 * requests until it is replaced.
 */
const refused = (code: string, message: string) => ({
  given: () => Object.assign(wallet, { refusal: fail(code, message) }),
})

/**
 * The setups replace `wallet.coupons` as a whole. This works because the handlers read it from
 * `wallet` on each request and keep no reference to the old array.
 */
export const examples: Examples = {
  Coupon: {
    newcomer: { given: beNewMember },
    severalPages: { given: () => Object.assign(wallet, { coupons: some(47, AVAILABLE, 1) }) },
    empty: { given: () => Object.assign(wallet, { coupons: [] }) },
    // These show after "Use" on the Tillora coupon.
    noSlots: refused('14003057', 'All places for today are taken. Please come back tomorrow.'),
    overLimit: refused('14003054', 'Your Tillora balance has reached its limit.'),
    switchAccount: refused('fb_open_error_code', 'Tillora is open on another account of yours.'),
    refused: refused('14003000', 'The deposit could not be made. Please try again later.'),
  },
}
