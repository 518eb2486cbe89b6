/*
 * Answers the simulated requests of the prize draws: the home page, reminders, entering a draw,
 * the payment result, the history and the consolation reward. The draws live in `lottery`, while
 * `memory` holds the switches, the orders and the win notice. An entry starts with createOrder,
 * which records an order and leaves a callback for its payment. Only that callback marks the draw
 * as entered, after which `entries` lists it in the history. The examples change the same two
 * objects to bring about rarer states.
 */
import { staticFile } from 'app/constants'
import {
  AutoType,
  HistoryType,
  LotteryStatus,
  LotteryType,
  MemberStatus,
  KovaPrizeHistoryItemStatus as Status,
  type WinNotice,
} from 'app/pages/rewards/prize/service'
import type { Examples, Pages } from '..'
import { type Outcome, paymentOf, whenPaid } from '../payments'
import { endPremium, isPremiumMember } from '../premium/membership'
import { fail, get, ok, post, remember } from '../reply'
import { pageOf } from '../savings/ledger'
import { detailOf, drawOf, entries, LOST_DRAW, lottery, RULES, WON_DRAW, withCountdown } from './prizeDraws'
import { HEADER_PICTURE, prizePicture } from './prizePictures'

/**
 * The three orders here have a fixed outcome, so that each result can be shown without a payment.
 * Orders created later have none, and their result comes from the payment.
 */
const memory = remember(() => ({
  wishReminderSwitch: true,
  autoEnterSwitch: false,
  /** A reminder is too late, because the draw has just opened. */
  opensMeanwhile: false,
  win: undefined as WinNotice | undefined,
  hasConsolation: true,
  orders: {
    KP1: { lotteryId: 'L101', outcome: 'paid' },
    KP2: { lotteryId: 'L101', outcome: 'refused' },
    KP3: { lotteryId: 'L101', outcome: 'running' },
  } as Record<string, { lotteryId: string; outcome?: Outcome }>,
}))

const RESULTS = {
  paid: { orderStatus: 1, orderStatusDesc: 'Successful', orderDesc: 'Your wish is in. Good luck!' },
  refused: { orderStatus: 2, orderStatusDesc: 'Failed', orderDesc: 'Your balance is too low for this payment.' },
  running: { orderStatus: 3, orderStatusDesc: 'Processing', orderDesc: 'This may take a minute.' },
}

/**
 * Belongs to the past draw that was lost, so it is offered only while `lottery.hasPast` holds.
 */
const CONSOLATION = {
  lotteryId: LOST_DRAW,
  returnRightLeftTitle: 'Not this time',
  returnRightRightTitle: 'pick a reward',
  returnRightDTOList: [
    { rightType: 1, content: 'Airtime', amountContent: '₦50', icon: staticFile('categories/airtime.png') },
    { rightType: 2, content: 'Cashback', amountContent: '₦30', icon: staticFile('categories/savings.png') },
    { rightType: 3, content: 'Data', amountContent: '100MB', icon: staticFile('categories/goal.png') },
  ],
}

const BULLETIN = ['Chi***ka won a Smart TV', 'Ade***le won ₦50,000', 'Hal***ma won a Smartphone']
/**
 * `undefined` stands for no filter, so the first tab shows every entry, lost ones included.
 */
const STATUS_OF_TAB = {
  [HistoryType.All]: undefined,
  [HistoryType.AwaitingDraw]: Status.pending,
  [HistoryType.Won]: Status.won,
}
const noDraw = fail('10200001', 'This draw cannot be found')

export const handlers = [
  get('/api/social-product/lottery/homepage', () =>
    ok({
      lotteryHomeHeaderImage: { contentImage: HEADER_PICTURE, luckWishStartBackGroundColor: '#5434A5' },
      lotteryDTOList: lottery.draws.map(withCountdown),
      wishReminderSwitch: memory.wishReminderSwitch,
      autoEnterSwitch: memory.autoEnterSwitch,
      ruleImages: RULES,
    }),
  ),
  get('/api/social-product/lottery/prize/bulletin', () => ok(BULLETIN.map(message => ({ message })))),
  get('/api/social-product/lottery/lotteryNotification', () => ok(memory.win)),
  post<{ autoType: AutoType; autoSwitch: string; pinToken: string }>(
    '/api/social-product/lottery/autoSwitch',
    ({ body }) => {
      // Only automatic entry needs a PIN. Any other type sets the wish reminder and passes without
      // one.
      const isAutoEnter = body.autoType === AutoType.AutoEnter
      if (isAutoEnter && !body.pinToken) return fail('10200010', 'Please enter your PIN.')
      // The switch arrives as text: '1' turns it on, and anything else turns it off.
      memory[isAutoEnter ? 'autoEnterSwitch' : 'wishReminderSwitch'] = body.autoSwitch === '1'
      return ok()
    },
  ),
  get('/api/social-product/lottery/subscribe', ({ query }) => {
    const draw = drawOf(query.lotteryId)
    if (!draw) return noDraw
    // Membership is checked before the status, so a non-member gets the offer to join even if the
    // draw is open already.
    if (draw.lotteryType === LotteryType.Premium && !isPremiumMember())
      return fail('10200056', 'This draw is for Premium members. Join now?')
    // Opens the stored draw itself, so the next line refuses the reminder and later requests see
    // the draw as open too.
    if (memory.opensMeanwhile) draw.lotteryStatus = LotteryStatus.Open
    if (draw.lotteryStatus !== LotteryStatus.NotOpen) return fail('10200055', 'This draw is open already.')
    // `drawOf` returns the stored object for a current draw, so this change lasts. Past draws
    // never get here, since they are closed.
    draw.memberStatus = MemberStatus.Subscribed
    return ok({})
  }),
  get('/api/social-product/lottery/info', ({ query }) => {
    const draw = drawOf(query.lotteryId)
    return draw ? ok(detailOf(draw)) : noDraw
  }),
  post<{ excludeLotteryId: string }>('/api/social-product/lottery/member/availableLottery', ({ body }) =>
    ok(
      lottery.draws.filter(
        draw => draw.lotteryId !== body.excludeLotteryId && draw.lotteryStatus !== LotteryStatus.Closed,
      ),
    ),
  ),
  post<{ lotteryId: string }>('/api/social-product/lottery/createOrder', ({ body }) => {
    const draw = drawOf(body.lotteryId)
    if (!draw) return noDraw
    // The status changes on payment, so an order that was never paid does not count as an entry.
    if (draw.memberStatus === MemberStatus.Entered) return fail('10200020', 'You have entered this draw already.')
    // Orders are never removed, so the count gives a new number each time. With the three fixed
    // orders, the first new one is KP2612000003.
    const orderNo = `KP${2_612_000_000 + Object.keys(memory.orders).length}`
    memory.orders[orderNo] = { lotteryId: draw.lotteryId }
    // Runs for the payment of this order. It raises the entry count, for example from 1,984 to
    // 1,985 for L101, and keeps the order number so that the history can show it.
    whenPaid(orderNo, () => {
      Object.assign(draw, { memberStatus: MemberStatus.Entered, registerCount: (draw.registerCount ?? 0) + 1 })
      lottery.orderNos[draw.lotteryId] = orderNo
    })
    return ok({ orderNo })
  }),
  post<{ orderNo: string }>('/api/social-product/lottery/lottery/orderPayResult', ({ body: { orderNo = '' } }) => {
    const order = memory.orders[orderNo]
    if (!order) return fail('10200030', 'This order cannot be found')
    // A fixed outcome comes first, then the result of the payment. With neither, the order counts
    // as still running.
    const { lotteryId, outcome = paymentOf(orderNo) ?? 'running' } = order
    // The draw may be gone, for instance after the `noDraws` example, and then the amount is left
    // out.
    return ok({ ...RESULTS[outcome], lotteryId, orderAmount: drawOf(lotteryId)?.registrationAmount })
  }),
  post<{ type: HistoryType; pageNum: number; pageSize: number }>(
    '/api/social-product/lottery/member/history',
    ({ body }) => {
      // A request without a type is treated as the tab of all entries.
      const wanted = STATUS_OF_TAB[body.type ?? HistoryType.All]
      const rows = entries().filter(({ status }) => wanted === undefined || status === wanted)
      return ok(pageOf(rows, body.pageNum, body.pageSize))
    },
  ),
  get('/api/social-product/lottery/member/history/detail', ({ query }) => {
    // Searches the entries rather than the draws, so a draw that exists but was not entered is
    // refused as well.
    const entry = entries().find(({ lotteryId }) => lotteryId === query.lotteryId)
    return entry ? ok(entry) : fail('10200040', 'You have not entered this draw')
  }),
  get('/api/social-product/lottery/lotteryConfigInfo', () =>
    ok(memory.hasConsolation && lottery.hasPast ? CONSOLATION : null),
  ),
  post('/api/social-product/lottery/selectReturnRight', () => {
    // The reward can be chosen once. After that, lotteryConfigInfo replies with null and a second
    // choice fails.
    if (!memory.hasConsolation) return fail('10200050', 'You have chosen your reward already.')
    memory.hasConsolation = false
    return ok()
  }),
]

/**
 * These ids have to exist from the start: L101 in `lottery.draws`, KP1 in `memory.orders`, and the
 * other two among the past draws.
 */
export const pages: Pages = {
  KovaPrizeDetail: { lotteryId: 'L101' },
  KovaPrizeTransactionResult: { orderId: 'KP1' },
  KovaPrizeWishDetail: { lotteryId: LOST_DRAW },
  KovaPrizeWinningPage: { lotteryId: WON_DRAW },
  PrizeRulesPage: { list: RULES },
  RulesImagePage: { list: RULES },
}

/**
 * The notice is spread last, so it could name another draw. Without a `lotteryId` of its own, it
 * points to the past draw that was won.
 */
const winner = (notice: WinNotice) => ({
  given: () => Object.assign(memory, { win: { lotteryId: WON_DRAW, ...notice } }),
})

/**
 * An empty history needs both `draws` and `hasPast` cleared, because the entries come from current
 * and past draws alike. `noDraws` clears only the current ones.
 */
export const examples: Examples = {
  KovaPrize: {
    wonPicture: winner({ buttonName: 'Claim Your Prize' }),
    wonPhysicalPrize: winner({ prizeImg: prizePicture('headphones', '#FFFFFF') }),
    opensMeanwhile: { given: () => Object.assign(memory, { opensMeanwhile: true }) },
    notPremium: { given: endPremium },
    unknownSwitches: { given: () => Object.assign(memory, { wishReminderSwitch: null, autoEnterSwitch: null }) },
    noDraws: { given: () => lottery.draws.splice(0) },
  },
  KovaPrizeDetail: {
    premium: { params: { lotteryId: 'L103' } },
    underTwoDays: { params: { lotteryId: 'L104' } },
    overTwoDays: { params: { lotteryId: 'L105' } },
  },
  KovaPrizeTransactionResult: { refused: { params: { orderId: 'KP2' } }, running: { params: { orderId: 'KP3' } } },
  PrizeHistory: { empty: { given: () => Object.assign(lottery, { draws: [], hasPast: false }) } },
  KovaPrizeWishDetail: { awaitingDraw: { params: { lotteryId: 'L104' } } },
}
