/*
 * Answers the betting endpoints from a fixed list of sites, a table of the user's accounts and a
 * small state of orders and one coupon. Creating an order stores it and describes it to the
 * payments module; once that module calls it paid, the order's site and account lead the history
 * in the biller list. Claiming the coupon changes what the home reply says. Amounts are in
 * hundredths of a naira, so `100_00` is ₦100.
 */
import { staticFile } from 'app/constants'
import type {
  BettingAmountOption,
  BettingBiller,
  BettingHomeInfo,
  BettingOrderRequest,
  BettingPaymentItem,
} from 'app/pages/bills/betting/service'
import { DAY } from 'app/utils'
import type { Pages } from '.'
import { describeOrder, paymentOf } from './payments'
import { fail, get, ok, post, remember } from './reply'

const BETTING = '/api/betting-product'
const BENEFITS = '/api/online-agent-product/bettingHomeBenefits'

const picture = (name: string) => staticFile(`betting/${name}.png`)

/**
 * `items` is for use in here: `show` and `home` take it off before a biller is sent.
 */
interface Site extends BettingBiller {
  billerId: string
  billerName: string
  items: BettingPaymentItem[]
}

/**
 * `more` is spread last and replaces whole fields: a site that passes `items` loses the default
 * Wallet item. The logo's name comes from the short name, so 'Talking Drum' gives `talking-drum`.
 */
const site = (billerId: string, billerName: string, shortName: string, more: Partial<Site> = {}): Site => ({
  billerId,
  billerName,
  shortName,
  institutionLogo: picture(shortName.toLowerCase().replaceAll(' ', '-')),
  status: 1,
  userIdTips: `Your ${shortName} User ID`,
  items: [{ paymentItemId: `${billerId}-1`, paymentItemName: 'Wallet', minAmount: 100_00, maxAmount: 500_000_00 }],
  ...more,
})

/**
 * The order matters: replies list the sites in it, and `home` takes the first as the default. A
 * `billerLabelPicture` also puts a site among the recommended ones.
 */
const sites: Site[] = [
  site('BT01', 'Palmwin Sports', 'Palmwin', { amountTip: 'From ₦100' }),
  site('BT02', 'Eko Odds', 'Eko Odds', {
    billerLabelPicture: picture('hot-label'),
    amountTip: '2% back today',
    items: [
      { paymentItemId: 'BT02-S', paymentItemName: 'Sports', minAmount: 100_00, maxAmount: 1_000_000_00 },
      { paymentItemId: 'BT02-G', paymentItemName: 'Games', minAmount: 500_00, maxAmount: 50_000_00 },
      { paymentItemId: 'BT02-V', paymentItemName: 'Virtual League', minAmount: 200_00, maxAmount: 20_000_00 },
    ],
  }),
  site('BT03', 'Savanna Picks International', 'Savanna', { billerLabelPicture: picture('new-label') }),
  site('BT04', 'Talking Drum Games', 'Talking Drum'),
  site('BT05', 'Harmattan Sports', 'Harmattan', { status: 0 }),
  site('BT06', 'Lagoon League', 'Lagoon League'),
  site('BT07', 'Golden Whistle', 'Golden Whistle', { billerLabelPicture: picture('hot-label') }),
  site('BT08', 'Agbada Kicks and Odds', 'Agbada'),
  site('BT09', 'Delta Derby', 'Delta Derby'),
  site('BT10', 'Zuma Rock Predictions', 'Zuma Rock'),
  site('BT11', 'Kano Riders Club', 'Kano Riders'),
  site('BT12', 'Midfield Nigeria', 'Midfield'),
]

/**
 * A missing id becomes an empty text, which matches no site, so the result is undefined.
 */
const siteOf = (billerId = '') => sites.find(candidate => candidate.billerId === billerId)

/** The user's own accounts from earlier deposits. */
const accounts: Record<string, string> = { BT01: '5520917', BT02: 'chidinma_o' }

/** The last characters decide: these accounts are unknown to the sites, those belong to other people. */
const isUnknown = (customerId = '') => customerId.length < 4 || customerId.endsWith('000')
/**
 * `5520917` ends in 7 but is the user's own, so it passes; `5520927` counts as somebody else's.
 * The accounts of all sites are compared, not just those of the site being paid.
 */
const isSomebodyElses = (customerId = '') => customerId.endsWith('7') && !Object.values(accounts).includes(customerId)

/** Only accepts whole hundreds of naira. */
const WHOLE_HUNDREDS = 'BT03'

/**
 * `getPromotion` hands out this id and `claimCoupon` accepts no other.
 */
const COUPON = 'WC-DEPOSIT-300'

export const betting = remember(() => ({
  hasClaimed: false,
  orders: [] as ({ orderNo: string } & Partial<BettingOrderRequest>)[],
}))

/**
 * Takes whole naira: 1000 becomes 100000 with '₦20 back', while 500 gets no discount text. The
 * first argument gets the popular label, whatever its size.
 */
const amounts = (...naira: number[]): BettingAmountOption[] =>
  naira.map((amount, index) => ({
    amountOption: amount * 100,
    discountText: amount >= 1000 ? `₦${amount / 50} back` : '',
    cornerMarkUrl: index === 0 ? picture('popular-label') : '',
  }))

/**
 * Drops the fields that the item list and `getBettingInfo` endpoints give separately.
 */
const show = ({ items: _, userIdTips: _tips, amountTip: _amount, ...biller }: Site): BettingBiller => biller

function home(): BettingHomeInfo {
  // The first site must stay BT01, because the reply pairs it with `accounts.BT01`.
  const [palmwin] = sites as [Site]
  const { items, ...defaultBiller } = palmwin
  return {
    bettingHome: {
      defaultBiller,
      defaultItem: items[0],
      amtLimit: { minAmount: 100_00, maxAmount: 1_000_000_00 },
      customerId: accounts.BT01,
      amountList: amounts(1000, 500, 2000, 5000, 10_000, 20_000),
      itemCount: items.length,
    },
    worldCupCfg: { title: 'World Cup Deposits' },
    matchInfo: {
      homeName: 'Nigeria',
      homeLogo: picture('teams/nigeria'),
      awayName: 'Korea Republic',
      awayLogo: picture('teams/korea-republic'),
      scheduledTime: String(new Date().setHours(20, 0, 0, 0) + DAY),
    },
    couponInfo: {
      status: betting.hasClaimed ? 'Claimed' : 'Unclaimed',
      nominaValue: 300_00,
      couponName: 'Deposit coupon',
      couponSubhead: 'For deposits of ₦2,000 or more',
    },
  }
}

function history(): BettingBiller[] {
  // Orders are stored oldest first, so reversing puts the latest payment on top. `filter` has made
  // a new array, which leaves the stored order alone.
  const paid = betting.orders.filter(({ orderNo }) => paymentOf(orderNo) === 'paid').reverse()
  const known = Object.entries(accounts).map(([billerId, customerId]) => ({ billerId, customerId }))
  const seen = new Set<string>()
  return [...paid, ...known].flatMap(({ billerId, customerId }) => {
    const biller = siteOf(billerId)
    // The same account at two sites makes two entries, but a paid order for BT01 with `5520917`
    // hides the equal entry from `accounts`. Paid orders come first, so theirs is the one kept.
    const key = `${billerId} ${customerId}`
    if (!biller || seen.has(key)) return []
    seen.add(key)
    return [{ ...show(biller), customerId }]
  })
}

export const handlers = [
  get(`${BETTING}/worldCup/getWorldCupHome`, () => ok(home())),
  get(`${BETTING}/home/v4/billerList`, () =>
    ok({
      recommendBillers: sites.filter(({ billerLabelPicture }) => billerLabelPicture).map(show),
      historyBillers: history(),
      allBillers: sites.map(show),
    }),
  ),
  post<{ billerId: string }>(`${BETTING}/biller/v2/itemsList`, ({ body }) => ok(siteOf(body.billerId)?.items ?? [])),
  get(`${BETTING}/home/v4/getBettingInfo`, ({ query }) => {
    // The empty object lets an unknown site answer with both tips undefined instead of throwing.
    const { userIdTips, amountTip } = siteOf(query.billerId) ?? {}
    return ok({ userIdTips, amountTip })
  }),
  get(`${BETTING}/worldCup/getAmountList`, ({ query }) =>
    ok(query.billerId === 'BT01' ? amounts(1000, 500, 2000, 5000, 10_000, 20_000) : amounts(500, 1000, 3000)),
  ),
  get('/api/cfront/airtime/v2/customerId', ({ query }) => ok(accounts[query.billerId ?? ''] ?? '')),
  post<{ billerId: string }>(`${BETTING}/customer/v2/getCustomerId`, ({ body }) =>
    ok({ paymentItemId: body.billerId === 'BT02' ? 'BT02-G' : undefined }),
  ),
  get(`${BENEFITS}/getPromotion`, () => ok({ claimId: COUPON })),
  post<{ claimId: string }>(`${BENEFITS}/claimCoupon`, ({ body }) => {
    // The coupon can be claimed once; a second try fails, and `home` then shows it as 'Claimed'.
    if (body.claimId !== COUPON || betting.hasClaimed) return fail('BEN_0003', 'This coupon can no longer be claimed')
    betting.hasClaimed = true
    return ok()
  }),
  post<BettingOrderRequest>('/api/gateway/betting/createBizOrder', ({ body }) => {
    const { billerId, billerName = '', customerId = '', businessAmount = 0, verifyPhone } = body
    // An unknown account is a successful reply with `exists: false`, and no order is stored.
    if (isUnknown(customerId)) return ok({ validateCustomerResp: { exists: false } })
    // Asked only while `verifyPhone` is set, so the same request without it goes on to the next
    // check.
    if (verifyPhone && isSomebodyElses(customerId)) {
      return fail('BET00001', `${customerId} is registered with another phone number. Do you want to go on?`)
    }
    // 250_00 leaves 50_00 and is refused; 300_00 leaves 0 and passes, as does a missing amount.
    if (billerId === WHOLE_HUNDREDS && businessAmount % 100_00) {
      return fail('A000009', `${billerName} takes whole hundreds of naira. Go on with a smaller amount?`)
    }
    // The first order ends in 100, the next in 101. The number comes from the length of the list,
    // so removing an order would make a later number repeat.
    const orderNo = `BET2406180${100 + betting.orders.length}`
    betting.orders.push({ ...body, orderNo })
    describeOrder(orderNo, { firstItems: [{ contentKey: 'User ID', contentValue: customerId }] })
    return ok({ orderNo, calculationExtInfo: 'bet', validateCustomerResp: { exists: true } })
  }),
]

export const pages: Pages = { BettingDeposit: {} }
