/*
 * Holds the prize draws and derives from them what the pages show: countdowns, details, buttons
 * and the history of entries. Current draws are stored in `lottery` and can be changed by the
 * request handlers, while past ones are built anew on every call. `allDraws` joins the two, and
 * both `drawOf` and `entries` read from it. An entry has no record of its own: it is a draw whose
 * member status is Entered, with its result worked out from the draw time.
 */
import { staticFile } from 'app/constants'
import {
  type Draw,
  type HistoryItem,
  LotteryStatus,
  LotteryType,
  MemberStatus,
  type PrizeDetail,
  KovaPrizeHistoryItemStatus as Status,
} from 'app/pages/rewards/prize/service'
import { formatLocalTime, getAmountWithCurrency, HOUR, thousandNumberFilter } from 'app/utils'
import { settledOrder } from '../payments'
import { remember } from '../reply'
import { inDays } from './coupons'
import { prizePicture, rulesPicture, type Thing } from './prizePictures'

/**
 * Makes the fields required that the code here relies on, such as the draw time for countdowns and
 * results.
 */
type KnownDraw = Draw & { lotteryId: string; thing: Thing; registrationAmount: number; lotteryDrawTime: number }

/**
 * `more` overrides the defaults above it, but not the id, the thing or the fee below it. A fee of
 * 100 naira is stored as 10,000 and gives 1,284 + 700 = 1,984 entries to begin with.
 */
function draw(lotteryId: string, thing: Thing, name: string, naira: number, days: number, more: Draw = {}): KnownDraw {
  return {
    lotteryType: LotteryType.Regular,
    lotteryStatus: LotteryStatus.Open,
    memberStatus: MemberStatus.NotEntered,
    prizeImg: prizePicture(thing),
    prizeContent: name,
    prizeName: name,
    registerCount: 1284 + naira * 7,
    sellingMessage: 'Delivered free to your door',
    lotteryStartTime: inDays(days - 5),
    lotteryEndTime: inDays(days - 0.1),
    ...more,
    lotteryId,
    thing,
    registrationAmount: naira * 100,
    lotteryDrawTime: more.lotteryDrawTime ?? inDays(days),
  }
}

const PREMIUM = { lotteryType: LotteryType.Premium, sellingMessage: 'For Premium members' }
const NOT_OPEN = { lotteryStatus: LotteryStatus.NotOpen, registerCount: 0 }
/**
 * A draw whose entries have ended, with the member among them. `hours` counts from now to the
 * draw, and a negative number means that it has taken place.
 */
const closed = (hours: number): Draw => ({
  lotteryStatus: LotteryStatus.Closed,
  memberStatus: MemberStatus.Entered,
  lotteryDrawTime: Date.now() + hours * HOUR,
})

/**
 * L104 and L105 are entered and still to be drawn, so they are pending in the history. L107 was
 * drawn 12 minutes ago, and its later `memberStatus` overrides the one from `closed`, which keeps
 * it out of the history.
 */
export const lottery = remember(() => ({
  draws: [
    draw('L101', 'phone', 'Smartphone, 128 GB', 100, 3),
    draw('L102', 'headphones', 'Wireless Headphones', 50, 7, NOT_OPEN),
    draw('L103', 'television', '55-inch Smart TV', 500, 4, PREMIUM),
    draw('L104', 'cash', '₦100,000 Cash', 100, 0, { ...closed(25.5), sellingMessage: 'Paid into your balance' }),
    draw('L105', 'fridge', 'Double-door Fridge', 200, 0, { ...PREMIUM, ...closed(55.5) }),
    draw('L106', 'phone', 'Flagship Phone, 256 GB', 1000, 9, { ...PREMIUM, ...NOT_OPEN }),
    draw('L107', 'television', '32-inch TV', 100, 0, { ...closed(-0.2), memberStatus: MemberStatus.NotEntered }),
  ],
  /** The order numbers of the entries since the start, by draw. */
  orderNos: {} as Record<string, string>,
  hasPast: true,
}))

/** The countdown starts when the entries of a draw have closed. */
export const withCountdown = (known: KnownDraw): KnownDraw => ({
  ...known,
  drawCountDown: known.lotteryStatus === LotteryStatus.Closed ? Math.max(known.lotteryDrawTime - Date.now(), 0) : 0,
})

const PAST: [Thing, string][] = [
  ['phone', 'Smartphone, 64 GB'],
  ['headphones', 'Wireless Headphones'],
  ['cash', '₦50,000 Cash'],
]
/**
 * These have to match the ids that `pastDraws` gives to its first two draws.
 */
export const [LOST_DRAW, WON_DRAW] = ['L001', 'L002']

/**
 * One draw every 96 hours, newest first: L001 was drawn 4 days ago and L024 96 days ago. The times
 * are counted from the moment of the call, and a change made to one of these objects is lost with
 * the next call.
 */
const pastDraws = () =>
  Array.from({ length: lottery.hasPast ? 24 : 0 }, (_, index) => {
    const [thing, name] = PAST[index % PAST.length] ?? ['cash', '']
    return draw(`L${String(index + 1).padStart(3, '0')}`, thing, name, 100, 0, closed(-96 * (index + 1)))
  })

const allDraws = () => [...lottery.draws, ...pastDraws()]

/**
 * For a current draw this is the stored object, so callers can change it and the change lasts.
 */
export const drawOf = (id: string | undefined) => allDraws().find(({ lotteryId }) => lotteryId === id)

const OUTCOMES = {
  [Status.pending]: { lotteryDesc: 'Your wish is in. Good luck!', lotteryIcon: staticFile('status/pending.png') },
  [Status.won]: { lotteryDesc: 'Your wish came true', lotteryIcon: staticFile('status/success.png') },
  [Status.notWon]: { lotteryDesc: 'Not this time. Thank you for joining.', returnRightContent: '₦50 Airtime Coupon' },
}

export const entries = (): HistoryItem[] =>
  allDraws()
    .filter(({ memberStatus }) => memberStatus === MemberStatus.Entered)
    .map(({ lotteryId, prizeImg, prizeContent, registrationAmount, lotteryDrawTime: drawTime }) => {
      // A draw that is still to come is pending, whichever it is. Among those that have taken
      // place, only `WON_DRAW` is won.
      const status = drawTime > Date.now() ? Status.pending : lotteryId === WON_DRAW ? Status.won : Status.notWon
      // Entries made here have a real order number. The others get one derived from the draw, such
      // as KP2600104900 for L104, and without a settled order they are dated 72 hours before the
      // draw.
      const orderNo = lottery.orderNos[lotteryId] ?? `KP2600${lotteryId.slice(1)}900`
      return {
        lotteryId,
        prizeImg,
        prizeContent,
        registrationAmount,
        drawTime,
        status,
        ...OUTCOMES[status],
        registrationTime: settledOrder(orderNo)?.paidAt ?? drawTime - 72 * HOUR,
        payMethodDesc: 'Kovalo Balance',
        orderNo,
      }
    })

export const RULES = [
  rulesPicture('How to join', '1. Pick a prize and pay its entry fee.', '2. Each member has one entry in a draw.'),
  rulesPicture(
    'The draw',
    'The winner is picked at random at the draw time.',
    'We tell you in the app, and call to deliver.',
  ),
  rulesPicture('If you do not win', 'Choose a consolation reward in My Wishes.'),
]

/**
 * The state of the draw goes before that of the member: L104 is closed and entered, and its button
 * says "Entries Closed". Only an open draw that was not entered gets an active button.
 */
function buttonOf({ lotteryStatus, memberStatus, lotteryType }: KnownDraw) {
  const isPremium = lotteryType === LotteryType.Premium
  const inert = (buttonName: string) => ({
    buttonStatus: 0,
    buttonName,
    buttonColor: isPremium ? '#8E8779' : '#9673FF',
  })
  if (lotteryStatus === LotteryStatus.NotOpen) return inert('Coming Soon')
  if (lotteryStatus === LotteryStatus.Closed) return inert('Entries Closed')
  if (memberStatus === MemberStatus.Entered) return inert('Awaiting Draw')
  return { buttonStatus: 1, buttonName: 'Make a Wish', buttonColor: isPremium ? '#B9852A' : '#6A35FF' }
}

/**
 * Adds to the draw what only its own page needs. The fee, the draw time and the number of entries
 * are read from the draw on each call, so a new entry shows up at once.
 */
export const detailOf = (known: KnownDraw): PrizeDetail => ({
  ...withCountdown(known),
  detailButtonDTO: buttonOf(known),
  lotteryLeftExtraDTOList: [
    { leftBoldContent: getAmountWithCurrency(known.registrationAmount, true, 0), rightContent: 'Entry fee' },
    { leftBoldContent: '1', rightContent: 'Winner' },
    { leftContent: 'Draw on', rightBoldContent: formatLocalTime(known.lotteryDrawTime, 'DD MMM, HH:mm') },
    { leftBoldContent: thousandNumberFilter(known.registerCount), rightContent: 'Entries' },
  ],
  prizeImages: ['#ECE6FA', '#FDF0E1', '#E4F5F1'].map(ground => prizePicture(known.thing, ground)),
  winners: [
    { avatar: staticFile('avatars/member.png'), userName: 'Chi***ka', phone: '080****4412', prizeName: 'Smart TV' },
  ],
  faqTitle: 'How does it work?',
  faqContent:
    'Pay the entry fee to make your wish. One winner is picked at the draw time, and everyone else gets a reward.',
  faqImages: RULES,
})
