/*
 * Serves a gift card shop: a generated catalog of billers, countries with their prices, orders,
 * and coupons to claim. A customer goes from a biller to its countries, then to the items of one
 * country, and the order finds the item again by its id. Orders go to the shared bill history,
 * which adds them once they are paid. Claimed coupon codes are kept in memory and move a coupon
 * from the claimable list to the held list.
 */
import { CATEGORY_ID_TYPE, staticFile } from 'app/constants'
import type { PullNewCoupon } from 'app/pages/bills/coupons/service'
import type { GiftCardOrderRequest } from 'app/pages/bills/giftCard/service'
import { GiftCardStore } from 'app/pages/bills/giftCard/store'
import { DAY } from 'app/utils'
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { fail, get, ok, post, remember } from '../reply'
import { giftCardLogo, placeBillOrder } from './history'

/** The number is the price of one unit of the currency, in kobo. */
const COUNTRIES = [
  { countryCode: 'US ', countryName: 'United States', currencySymbol: '$', unitPrice: 158_025 },
  { countryCode: 'GB', countryName: 'United Kingdom', currencySymbol: '£', unitPrice: 201_000 },
  { countryCode: 'DE', countryName: 'Germany', currencySymbol: '€', unitPrice: 172_500 },
].map(country => ({
  ...country,
  nationalFlag: staticFile(`flags/${country.countryName.toLowerCase().replace(' ', '-')}.png`),
  tips: `Redeemable only with an account in ${country.countryName}.`,
}))

const FIRST_WORDS =
  'Play Tune Shop Book Cine Aero Dash Echo Fable Glow Halo Indie Jolly Kite Luna Metro Nova Orbit Quest Ride Urban Vivid Wander Zest 24'
const LAST_WORDS =
  'Nest Box Hub Pass Club Mart Zone Wave Spot Land Lane Port Store World Point Star Base Gate Park Works'

/**
 * Combines 25 first words with 20 last words into 500 names, and the first word changes fastest:
 * GC0 is Play Nest, GC25 is Play Box. Ids follow position, so a new or moved word shifts them,
 * while GC2 in countriesOf and GC4, Cine Nest, in the bill history are fixed. Short names keep
 * capitals and digits, as in PN. Places 5, 52, 99 and so on are suspended. Each biller is in tab 1
 * and one of tabs 2 to 4, which leaves the fifth tab, Travel, empty.
 */
const billers = LAST_WORDS.split(' ')
  .flatMap(last => FIRST_WORDS.split(' ').map(first => `${first} ${last}`))
  .map((billerName, place) => ({
    billerId: `GC${place}`,
    billerName,
    billerShortName: billerName.replace(/[a-z ]/g, ''),
    billerLogo: giftCardLogo(billerName),
    suspend: place % 47 === 5,
    tabIds: [1, 2 + (place % 3)],
  }))

/** The third biller sells in no country. */
const countriesOf = (billerId?: string) => (billerId === 'GC2' ? [] : COUNTRIES)

const CLAIMABLE: PullNewCoupon[] = [
  { couponCode: 'GIFT500', couponName: 'First gift card', nominaValue: 50_000, actNo: 'ACT1' },
  { couponCode: 'GIFT200', couponName: 'Weekend treat', nominaValue: 20_000, actNo: 'ACT2' },
]

/**
 * Building this state also empties the app's own store, so that a pending biller or a catalog kept
 * there doesn't carry over into the fresh state.
 */
const memory = remember(() => {
  GiftCardStore.clearPendingBiller()
  GiftCardStore.setBillerCatalog([])
  return { claimed: [] as (string | undefined)[], refusesOrders: false }
})

/**
 * Splits the coupons in two: those claimed go to the statistics reply and the rest to the
 * claimable list, so a coupon is never in both. Claiming a code twice adds it twice but changes
 * neither list.
 */
const isClaimed = ({ couponCode }: PullNewCoupon) => memory.claimed.includes(couponCode)

/** The second fixed amount has a 5% discount. */
function itemsOf({ countryCode, currencySymbol, unitPrice }: (typeof COUNTRIES)[number]) {
  // Prices are in kobo. For the United States, 10 units cost 10 × 158,025 = 1,580,250. The second
  // item, 25 units, costs 3,950,625, and 95% of that, 3,753,093.75, is rounded to 3,753,094. The
  // other items have no discountAmount at all, and the order handler relies on that to choose the
  // amount.
  return [10, 25, 50, 100, 200].map((volume, place) => ({
    itemId: `${countryCode.trim()}${volume}`,
    volume,
    paymentItemName: String(volume),
    currencySymbol,
    price: volume * unitPrice,
    ...(place === 1 && { discountAmount: Math.round(volume * unitPrice * 0.95), remark: '5% off' }),
  }))
}

export const handlers = [
  get('/api/live-product/giftcard/homepage/v2', () =>
    ok({ defaultBillers: billers.slice(0, 3).map(biller => ({ ...biller, countries: countriesOf(biller.billerId) })) }),
  ),
  post('/api/live-product/giftcard/bill/all', () => ok({ billers })),
  post('/api/live-product/giftcard/tab/list', () =>
    ok({
      tabs: ['All', 'Games', 'Shopping', 'Streaming', 'Travel'].map((tabName, place) => ({
        tabId: place + 1,
        tabName,
      })),
      billerInfoVos: billers.slice(0, 7),
    }),
  ),
  get('/api/live-product/giftcard/biller/countries', ({ query }) => ok({ countries: countriesOf(query.billerId) })),
  get('/api/live-product/giftcard/biller/detail/v2', ({ query }) => {
    // The stored code for the United States ends in a space, so it is trimmed before it is
    // compared; the requested code must come without one.
    const country = COUNTRIES.find(({ countryCode }) => countryCode.trim() === query.countryCode)
    if (!country) return fail('GIFT_0002', 'This country is not available')
    const { currencySymbol, unitPrice } = country
    // The customer picks the amount of this item. Its id ends in -ANY, which itemsOf never
    // produces, so an order for it finds no fixed item and is charged the amount in the request.
    const customItem = { itemId: `${query.countryCode}-ANY`, minAmount: 5, maxAmount: 1000, currencySymbol, unitPrice }
    return ok({ ...country, items: itemsOf(country), customItem })
  }),
  get('/api/live-product/giftcard/biller/check', ({ query }) =>
    ok({ result: billers.some(({ billerId }) => billerId === query.billerId) }),
  ),
  post<GiftCardOrderRequest>('/api/live-product/gateway/giftcard/order/create', ({ body }) => {
    if (memory.refusesOrders) return fail('GIFT_0003', 'This gift card is out of stock')
    // Item ids begin with the country code, so US25 and GB25 differ and the search needs no
    // country.
    const item = COUNTRIES.flatMap(itemsOf).find(({ itemId }) => itemId === body.itemId)
    // A discounted item costs its discountAmount, whatever the request says. Otherwise the
    // requested amount counts, rounded up to a whole kobo, or 0 if there is none.
    const payAmount = item?.discountAmount ?? Math.ceil(body.orderAmount ?? 0)
    // The empty object keeps the destructuring from throwing when the biller is unknown; the order
    // is then placed without a biller's id, name or logo.
    const { billerId, billerName, billerLogo } = billers.find(biller => biller.billerId === body.billerId) ?? {}
    const categoryId = CATEGORY_ID_TYPE.GIFT_CARD
    const orderNo = placeBillOrder({ categoryId, billerId, billerName, billerLogo, payAmount })
    return ok({ orderNo, orderAmount: payAmount })
  }),

  get('/api/scene-activity-product/bill/pullNew/insidePullNewList', () =>
    ok(CLAIMABLE.filter(coupon => !isClaimed(coupon))),
  ),
  post<PullNewCoupon>('/api/scene-activity-product/bill/pullNew/inside/claim', ({ body }) => {
    memory.claimed.push(body.couponCode)
    return ok()
  }),
  post('/api/cfront/coupon/statistics', () =>
    ok({
      list: CLAIMABLE.filter(isClaimed).map(coupon => ({
        ...coupon,
        couponSubhead: 'For gift cards',
        couponDesc: 'Taken off at the checkout of your next gift card.',
        startTime: Date.now() - 60_000,
        endTime: Date.now() + 7 * DAY,
      })),
    }),
  ),
]

export const pages: Pages = { GiftCardHome: {}, GiftCardBillerList: {}, GiftCardSearch: {} }

/**
 * Turns the pop-up ads off before it applies the changes, so that they don't cover the page an
 * example is meant to show.
 */
const given = (changes: Partial<typeof memory>) => () => {
  facts.hasPopUpAds = false
  Object.assign(memory, changes)
}

/**
 * The default example passes no changes but still needs given, to turn the ads off; popUpAd leaves
 * that setting alone. The biller in noCountries is GC2, whose list of countries is empty.
 */
export const examples: Examples = {
  GiftCardHome: {
    default: { given: given({}) },
    popUpAd: {},
    noCountries: { params: { biller: billers[2] }, given: given({}) },
    couponsHeld: { given: given({ claimed: ['GIFT500', 'GIFT200'] }) },
    orderRefused: { given: given({ refusesOrders: true }) },
  },
}
