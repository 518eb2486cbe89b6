/*
 * Simulates a member's debit cards: their home, the check before an application, the card details
 * and the payment history. The state is in debitCards, where a kind without an entry counts as
 * Status.未领卡. Visits to the card web pages, not the handlers, move a card from one status to the
 * next, and the first activated card together with a credit line sets off one purchase. Loading
 * the module also adds a cards part to homeOtherParts and a record to transactions.
 */
import { rnPrefix } from 'app/bridge/links'
import { ACCOUNT_TYPE } from 'app/constants'
import { CardType, CreditPayStatus, ErrorCode, CardShipperStatusEnum as Status } from 'app/pages/cards/debit/constants'
import type { CardDetail, CardHomeInfo, CardTransaction, MemberCardInfo } from 'app/pages/cards/debit/records'
import { HOUR } from 'app/utils'
import { onVisit } from '../host/visits'
import type { Examples } from '.'
import { CODE_TOKEN } from './businessLoan/nodePages'
import { openBills, owedOn } from './loans/book'
import { homeOtherParts } from './loans/veltoPay'
import { cardHolders, cycleOf, spendFirst, veltoPay, veltoPayAccount } from './loans/veltoPayAccount'
import { fail, get, ok, post, type Reply, remember } from './reply'
import { balanceOf } from './savings/ledger'
import { copies, row } from './transactionDetails/items'
import { transactions } from './transactionDetails/records'

const { PurpleCard, VirtualCard, BlackCard, AfrigoCard, BlueCard } = CardType
const KINDS = [PurpleCard, BlackCard, BlueCard, AfrigoCard, VirtualCard]

export const debitCards = remember(() => ({
  statuses: {} as Partial<Record<CardType, Status>>,
  /** Merged over the home's record. */
  home: {} as CardHomeInfo,
  /** The reply of the check before an application, or its refusal. */
  check: {} as MemberCardInfo,
  refusal: undefined as Reply | undefined,
  /** How many of `PAYMENTS` exist. */
  payments: 5,
  /** The member's first card has just been activated. */
  isNewHolder: false,
}))

const statusOf = (kind: CardType) => debitCards.statuses[kind] ?? Status.未领卡

const DELIVERY: Partial<Record<Status, string>> = {
  [Status.领卡未发货]: 'We are making your card. It will ship within 2 working days.',
  [Status.已发货]: 'Your card has left our Ikeja hub and is on its way to you.',
  [Status.已收货]: 'Your card was delivered and signed for.',
}

/**
 * The virtual card is not shipped and gets no delivery text. Without a text, the time stays
 * undefined as well, so the three fields appear or vanish together.
 */
function detailOf(cardType: CardType): CardDetail {
  const cardStatus = statusOf(cardType)
  const word = cardType === VirtualCard ? undefined : DELIVERY[cardStatus]
  return { cardType, cardStatus, cardStatusDesc: word, msgEng: word, time: word && Date.now() - 5 * HOUR }
}

/**
 * A kind can be bought when it has no card yet or when its card was cancelled or closed.
 * debitCards.home comes last, so an example can override the stock flags and the derived lists.
 */
const home = (): CardHomeInfo => ({
  cardDetailDTOS: KINDS.map(detailOf),
  canBuyCardType: KINDS.filter(kind => [Status.未领卡, Status.已取消, Status.已注销].includes(statusOf(kind))),
  hasDayStock: true,
  hasBlueCardDayStock: true,
  hasBlackCardDayStock: true,
  hasAfgCardDayStock: true,
  hasCardCare: true,
  ...debitCards.home,
})

// Web pages: opening one counts as completing it.
onVisit(address => {
  // An address that does not match leaves page undefined, so none of the card steps below apply,
  // but the credit check at the end still runs. A page without a leading cardType digit counts as
  // the virtual card.
  const [, page, type = VirtualCard] =
    address.match(/\/kovalo-card\/(?:virtual-card\/)?(\w+)\?(?:cardType=(\d))?/) ?? []
  const kind: CardType = Number(type)
  const status = statusOf(kind)
  if (page === 'apply') debitCards.statuses[kind] = Status.领卡未发货
  // Each visit moves the card one step, relying on the numeric order of Status, and stops at 已收货.
  if (page === 'delivery' && status < Status.已收货) debitCards.statuses[kind] = status + 1
  // Must come before the status is set to 已激活 below, because afterwards the test would find an
  // active card and no member would count as new. The history is emptied until the first purchase.
  if (page === 'activate' && KINDS.every(each => statusOf(each) < Status.已激活)) {
    Object.assign(debitCards, { isNewHolder: true, payments: 0 })
  }
  // Opening the settings of a locked card unlocks it; for other statuses that page changes
  // nothing.
  if (page === 'activate' || (page === 'setting' && status === Status.已锁卡)) debitCards.statuses[kind] = Status.已激活

  // A new card holder makes purchases as soon as card and credit line work, so that there is something to repay.
  const hasCredit = veltoPayAccount() || /^credit\/application\?.*loanProduct=KOVALO_CARD/.test(address)
  // Card and credit line may come in either order, since this runs on each visit until both are
  // there. The address test also accepts the visit to the credit application itself.
  if (!debitCards.isNewHolder || !hasCredit) return
  // 1,245,000 in minor units is the ₦12,450.00 of the first entry in PAYMENTS, so the debt and the
  // history agree.
  spendFirst(1_245_000)
  // Clearing isNewHolder makes the purchase happen once. A count of 1 shows just the newest
  // payment, CD260001.
  Object.assign(debitCards, { isNewHolder: false, payments: 1 })
})

/**
 * Picks the first open bill whose cycle has ended and whose due time is still ahead, so a bill
 * past its due time gives no notice. The pop-up is left out once something has been paid, and
 * without such a bill the result is undefined.
 */
function billNotice() {
  const bill = openBills(ACCOUNT_TYPE.KOVALO_CARD).find(one => cycleOf(one).end < Date.now() && one.dueAt > Date.now())
  return bill && { popUp: !bill.paid, amount: owedOn(bill), date: bill.dueAt }
}

// Added as a function, so the balance, the credit status and the bill are worked out at the time
// of the call.
Object.assign(homeOtherParts, {
  cards: () => ({
    debitAccountAmount: balanceOf('balance'),
    openVeltoStatus: veltoPayAccount() ? CreditPayStatus.Open : 0,
    creditPopUpDTO: billNotice(),
    cashConfigDTO: {
      title: 'Cash Loan',
      subTitle: 'Paid out in minutes',
      maxCreditLimitTitle: 'Borrow up to',
      maxCreditLimitAmount: '₦500,000',
      dailyInterestTitle: 'Daily interest',
      dailyInterest: '0.6%',
      buttonTitle: 'Get Cash',
      jumpUrl: `${rnPrefix()}LoanHome`,
      iosJumpUrl: `${rnPrefix()}LoanHome`,
    },
  }),
})

/**
 * Newest first, with the age in hours last; 0.01 is 36 seconds. The order matters because the
 * history takes its entries from the front.
 */
const PAYMENTS = [
  ['u4', 'Marina Foodmart', '-₦12,450.00', 'Successful', 0.01],
  ['04', 'Airtime top-up', '-₦1,000.00', 'Pending', 24],
  ['y1', 'ATM withdrawal, Allen Avenue', '-₦20,000.00', 'Failed', 75],
  ['z0', 'Refund from Yaba Pharmacy', '+₦3,200.00', 'Refunded', 220],
  ['34', 'Electricity bill', '-₦15,000.00', 'Successful', 700],
] as const

const payments = (): CardTransaction[] =>
  PAYMENTS.map(([transType, transTypeDesc, displayAmount, orderStatus, hoursAgo], index) => ({
    orderNo: `CD26000${index + 1}`,
    transType,
    transTypeDesc,
    displayAmount,
    orderStatus,
    createTime: Date.now() - hoursAgo * HOUR,
  }))

// The key has to match the orderNo that payments() gives its first entry, CD26000 followed by
// index + 1.
transactions.CD260001 = {
  transType: 'u4',
  title: 'Marina Foodmart',
  amount: '-₦12,450.00',
  standing: 'Successful',
  paidAt: Date.now(),
  cards: [[row('Payment Method', 'Kovalo Card'), row('Transaction No.', 'CD260001', copies)]],
}

export const handlers = [
  get('/api/finance-qrc-product/qbCard/getQbCardHomeInfo', () => ok(home())),
  post(
    '/api/finance-qrc-product/qbCard/queryMemberCardInfo',
    () => debitCards.refusal ?? ok({ hasDayStock: true, needCredit: !veltoPayAccount(), ...debitCards.check }),
  ),
  post('/api/finance-qrc-product/qbCard/eventReport', () => ok()),
  post('/api/finance-qrc-product/qbCard/queryTransactionHistory', () =>
    ok({ list: payments().slice(0, debitCards.payments) }),
  ),
  post<{ token: string }>('/api/finance-qrc-product/qbCard/getQbCardV3', ({ body }) => {
    // Without the token of a completed verification no card details are returned. Cards below 已激活
    // are left out of the list further down.
    if (body.token !== CODE_TOKEN) return fail('QRC_CARD_401', 'Please verify again')
    return ok(
      KINDS.filter(kind => statusOf(kind) >= Status.已激活).map(cardType => ({
        cardType,
        cardNo: `500000${cardType}234567890${cardType === VirtualCard ? '' : '123'}`,
        expiryDate: '09/29',
        cvv2: btoa(`48${cardType}`),
        careExpiryTime: cardType === PurpleCard ? Date.now() + 4000 * HOUR : undefined,
      })),
    )
  }),
]

type Memory = Partial<typeof debitCards>

/**
 * The clone keeps an example reusable: visits write into debitCards.statuses, and without it they
 * would change the example's own object. The memory must be cloneable, as structuredClone throws
 * on functions. Fields that it does not name keep their present values, and more runs last, so it
 * can build on them.
 */
const member = (memory: Memory, more?: () => unknown) => ({
  given() {
    Object.assign(debitCards, structuredClone(memory))
    more?.()
  },
})
const purple = (status: Status, more?: () => unknown) => member({ statuses: { [PurpleCard]: status } }, more)
const refused = (code: string, message = '') => member({ refusal: fail(code, message) })
/**
 * Returns a function instead of merging at once, so homeOther changes when the example is set up
 * and not when the module loads.
 */
const other = (fields: object) => () => Object.assign(veltoPay.homeOther, fields)

const HOLDER = { [PurpleCard]: Status.已激活, [BlackCard]: Status.已发货, [VirtualCard]: Status.已激活 }
const content = 'Card deliveries to Lagos and Abuja now take two working days. Order yours today.'

export const examples: Examples = {
  ATMCardHome: {
    default: member({ statuses: HOLDER, home: { announcement: { content, jumpType: 0 } } }),
    noCard: member({ home: { announcement: { content, jumpType: 2, h5JumpUrl: '/kovalo-card/news' } } }),
    coupon: member({}, () => {
      // Worked out when the example is chosen, so the coupon has its full 10 hours left however
      // long the simulator has been open.
      debitCards.home = { couponAmount: 150_000, couponExpireTime: Date.now() + 10 * HOUR }
    }),
    outOfStock: member({ home: { hasDayStock: false } }),
    soldOut: member({ check: { hasDayStock: false } }),
    tier1: member({ check: { needUpgradeLevel: true } }),
    needsBvn: member({ check: { needBVNValidation: true } }),
    needsBvnOrNin: member({ check: { needBvnOrNin: true } }),
    lowVolume: member({ check: { needWhiteListValidation: true } }),
    notOnWhiteList: refused(ErrorCode.非白名单用户),
    faceHasCard: refused(ErrorCode.自然人已领卡),
    bvnFailed: refused(ErrorCode.BVN认证失败, 'Your BVN does not match your account.'),
    ninFailed: refused(ErrorCode.NIN认证失败, 'Your NIN could not be verified.'),
    shipping: purple(Status.已发货),
    cancelled: purple(Status.已取消),
    locked: purple(Status.已锁卡),
    frozen: purple(Status.已冻结, cardHolders.frozen),
    closed: purple(Status.已注销),
    afrigo: member({ statuses: { [AfrigoCard]: Status.已激活 }, payments: 0 }),
    virtualOnly: member({ statuses: { [VirtualCard]: Status.已激活 } }),
    reapplyLater: purple(Status.已激活, () => other({ cardCreditDTO: { remainingDate: Date.now() + 300 * HOUR } })()),
    billReady: purple(Status.已激活, cardHolders.twoBills),
    overdue: purple(Status.已激活, cardHolders.overdue),
    agent: purple(Status.已激活, () => {
      // The credit account is settled first and the agent flag is merged into homeOther after it.
      cardHolders.owesNothing()
      other({ hasAgentIdentity: true })()
    }),
  },
}
