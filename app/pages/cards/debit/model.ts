import { failureOf } from 'app/request'
import { accMul, DAY, type Today } from 'app/utils'
import dayjs from 'dayjs'
import {
  type CardMenuKey,
  CardType,
  CreditOfferSource,
  CreditPayStatus,
  CardShipperStatusEnum as Status,
} from './constants'
import type { CardCredit, CardDetail, CardHomeInfo, CardHomeOtherInfo } from './records'

const { PurpleCard, VirtualCard, BlackCard, AfrigoCard, BlueCard } = CardType

export type Step = 'apply' | 'admin'

export const failureText = (error: unknown) =>
  failureOf(error).respMsg || 'Something went wrong. Please check your network and try again.'

// Cards

const isApplied = (card?: CardDetail) => (card?.cardStatus ?? 0) > Status.未领卡
export const isActivated = (card?: CardDetail) => (card?.cardStatus ?? 0) >= Status.已激活
const isOnItsWay = (card?: CardDetail) => isApplied(card) && !isActivated(card)

export const cardsOf = (data?: CardHomeInfo) => data?.cardDetailDTOS ?? []
export const appliedCards = (data?: CardHomeInfo) => cardsOf(data).filter(card => card.cardType && isApplied(card))
export const cardOf = (data?: CardHomeInfo, cardType?: CardType) =>
  cardsOf(data).find(card => card.cardType === cardType)

/**
 * The card that is new in the second of two loads: an additional one, or the replacement of a closed or cancelled one.
 */
export function findNewCard(previous: CardHomeInfo, next: CardHomeInfo) {
  const isLive = (card?: CardDetail) =>
    isApplied(card) && card?.cardStatus !== Status.已注销 && card?.cardStatus !== Status.已取消
  return cardsOf(next).find(card => isLive(card) && !isLive(cardOf(previous, card.cardType)))
}

/** Groups of four digits, starting from the end. */
export const formatCardNo = (cardNo?: string) => (cardNo ?? '').replace(/(\w)(?=(?:\d{4})+$)/g, '$1 ')

/** Empty unless it is base64. */
export function decodeCvv(cvv2 = '') {
  try {
    const text = atob(cvv2)
    // A plain "123" can be decoded too, but the result is not text.
    return /^[ -~]+$/.test(text) ? text : ''
  } catch {
    return ''
  }
}

const OVERLAY_TEXTS: Partial<Record<Status, string>> = {
  [Status.已锁卡]: 'Locked',
  [Status.已注销]: 'No Card',
  [Status.已冻结]: 'Frozen',
  [Status.已取消]: 'Cancelled',
  [Status.激活中]: 'Activating',
  [Status.激活失败]: 'Activation Failed',
  [Status.已收货]: 'To be activated',
}

/** The text on a card's picture; undefined for a card that works. */
export function resolveOverlayText(cardType?: CardType, cardStatus: Status = Status.已激活) {
  const onItsWay = cardType === VirtualCard ? 'To be activated' : 'Shipping'
  return OVERLAY_TEXTS[cardStatus] ?? (cardStatus < Status.已激活 ? onItsWay : '')
}

/** The physical cards that a member with only a virtual card can order. */
export function getCanBuyPhysicalCardTypeList({ cardType, data }: { cardType?: CardType; data?: CardHomeInfo }) {
  if (cardType !== VirtualCard || cardsOf(data).some(card => card.cardType !== VirtualCard && isApplied(card)))
    return []
  return [BlackCard, PurpleCard, BlueCard, AfrigoCard].filter(kind => data?.canBuyCardType?.includes(kind))
}

/** Another card to offer when today's stock of one is used up. */
export function findAlternative(cardType: CardType, data: CardHomeInfo) {
  const inStock = {
    [PurpleCard]: data.hasDayStock,
    [BlueCard]: data.hasBlueCardDayStock,
    [BlackCard]: data.hasBlackCardDayStock,
    [AfrigoCard]: data.hasAfgCardDayStock,
    [VirtualCard]: true,
  }
  if (inStock[cardType]) return undefined
  return [PurpleCard, BlueCard].find(kind => inStock[kind] && data.canBuyCardType?.includes(kind))
}

/** Up to four entries. If there are two extra ones, the PIN is left out. */
export function buildMenuOrder(hasCreditEntry: boolean, hasAgentEntry: boolean): CardMenuKey[] {
  return [
    ...(hasCreditEntry ? (['veltoPayAccount'] as const) : []),
    ...(hasAgentEntry ? (['cardPartner'] as const) : []),
    ...(hasCreditEntry && hasAgentEntry ? [] : (['managePin'] as const)),
    'transactionLimit',
    'cardSetting',
  ]
}

// The credit account

export const carriesCredit = (cardType?: CardType) =>
  [BlackCard, PurpleCard, BlueCard, VirtualCard].some(kind => kind === cardType)

export const isCreditOpen = (other?: CardHomeOtherInfo) => other?.openVeltoStatus === CreditPayStatus.Open
export const canOpenCredit = (other?: CardHomeOtherInfo) => !!other?.canOpenVeltoAccount && !isCreditOpen(other)

/** "0.07%"; the usual rate if there is none. */
export const dailyInterestText = (rate?: number) => `${accMul(rate ?? 0, 100) || 0.1}%`

export const dueDaysText = (credit?: CardCredit) => credit?.repaymentDate || '1st & 16th'

export const daysOverdue = ({ repaymentDateStamp: due }: CardCredit, today: Today) =>
  due ? Math.round(dayjs(today).startOf('day').diff(due) / DAY) : 0

const CREDIT_CHANNELS: Partial<Record<CardType, string>> = {
  [BlackCard]: 'KOVALO_CARD_OPEN_BLACK',
  [VirtualCard]: 'KOVALO_CARD_OPEN_VIRTUAL',
  [BlueCard]: 'KOVALO_CARD_OPEN_BLUE',
}

/** The host's parameters to open the credit account from this card. */
export const creditOpening = (cardType: CardType): [channel: string, resultPath: string] => [
  CREDIT_CHANNELS[cardType] ?? 'KOVALO_CARD_OPEN_PURPLE',
  `/kovalo-card/credit/credit-result?cardType=${cardType}&back=ATM_CARD_RN`,
]

export interface CreditOffer {
  cardType: CardType
  source: CreditOfferSource
}

/** The first card that was ordered or activated between two loads. */
export function findNonAfrigoCreditOfferTransition(
  previous?: CardHomeInfo,
  next?: CardHomeInfo,
): CreditOffer | undefined {
  for (const card of cardsOf(next)) {
    const { cardType } = card
    const before = cardOf(previous, cardType)
    if (!cardType || cardType === AfrigoCard) continue
    if (before?.cardStatus === Status.未领卡 && isOnItsWay(card) && cardType !== VirtualCard) {
      return { cardType, source: CreditOfferSource.KOVALO_CARD_OPEN }
    }
    if (isOnItsWay(before) && isActivated(card)) return { cardType, source: CreditOfferSource.KOVALO_CARD_ACTIVE }
  }
}
