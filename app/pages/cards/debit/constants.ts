import { staticFile } from 'app/constants'
import { palette } from 'design-kit'

// UNCONFIRMED(back-end): the codes and tables of this file, but for `CardType`.
// UNCONFIRMED(operations): the pictures, and the names of the cards.

export const cardPicture = (name: string) => staticFile(`debit-card/${name}.png`)

export enum CardType {
  PurpleCard = 1,
  VirtualCard = 2,
  BlackCard = 3,
  AfrigoCard = 4,
  BlueCard = 5,
}

const { PurpleCard, VirtualCard, BlackCard, AfrigoCard, BlueCard } = CardType

/** Order matters: every status between the first one and "activated" means that the card has never worked. */
export enum CardShipperStatusEnum {
  /** Not applied for. */
  未领卡 = 1,
  /** Applied for, not yet shipped. */
  领卡未发货,
  /** Shipped. */
  已发货,
  /** Delivered. */
  已收货,
  /** Being activated. */
  激活中,
  /** The activation has failed. */
  激活失败,
  /** The order was cancelled. */
  已取消,
  /** Activated. */
  已激活,
  /** Locked by its holder. */
  已锁卡,
  /** Frozen by risk control. */
  已冻结,
  /** Closed. */
  已注销,
}

/** The reason for the credit offer: a card was ordered, a card was activated, or a normal visit. */
export enum CreditOfferSource {
  KOVALO_CARD_OPEN = 1,
  KOVALO_CARD_ACTIVE,
  KOVALO_CARD_DAILY,
}

export const CreditPayStatus = { Open: 1 } as const

/** Why an application was stopped, for analytics. */
export enum EventType {
  /** The KYC level is too low. */
  kyc需要升级 = 1,
  /** Out of stock. */
  库存不足,
  /** The face check has failed. */
  人脸识别不通过,
  /** The BVN check has failed. */
  bvn认证不通过,
  /** The NIN check has failed. */
  nin认证不通过,
}

/** Refusals of the check before an application. */
export enum ErrorCode {
  /** Not on the white list. */
  非白名单用户 = 'QRC_CARD_001',
  /** This person already has a card. */
  自然人已领卡 = 'QRC_CARD_002',
  /** The BVN could not be verified. */
  BVN认证失败 = 'QRC_CARD_003',
  /** The NIN could not be verified. */
  NIN认证失败 = 'QRC_CARD_004',
}

/** The server may send a type that this version does not know. */
type ByCardType<Value> = Record<number, Value | undefined>

const look = (name: string, key: string) => ({
  name,
  img: cardPicture(`card-${key}`),
  headerImg: cardPicture(`header-${key}`),
})

export const CardDetailConfig: ByCardType<ReturnType<typeof look>> = {
  [PurpleCard]: look('Kovalo Purple Card', 'purple'),
  [VirtualCard]: look('Kovalo Virtual Card', 'virtual'),
  [BlackCard]: look('Kovalo Black Card', 'black'),
  [AfrigoCard]: look('Kovalo Afrigo Card', 'afrigo'),
  [BlueCard]: look('Kovalo Blue Card', 'blue'),
}

export type CardScheme = 'Verve' | 'Afrigo' | 'Virtual'

export const CardSchemeMap: ByCardType<CardScheme> = {
  [PurpleCard]: 'Verve',
  [VirtualCard]: 'Virtual',
  [BlackCard]: 'Verve',
  [AfrigoCard]: 'Afrigo',
  [BlueCard]: 'Verve',
}

export const MENU_TITLE = {
  managePin: 'Manage PIN',
  transactionLimit: 'Transaction Limit',
  cardSetting: 'Card Settings',
  veltoPayAccount: 'VeltoPay Limit',
  cardPartner: 'Card Partner',
}

export type CardMenuKey = keyof typeof MENU_TITLE

export const MENU_ICON_URI: Record<CardMenuKey, string> = {
  managePin: cardPicture('tile-lock'),
  transactionLimit: cardPicture('tile-gauge'),
  cardSetting: cardPicture('tile-sliders'),
  veltoPayAccount: cardPicture('tile-card'),
  cardPartner: cardPicture('tile-shop'),
}

/** The page below "/kovalo-card" with the details of a transaction, by transaction type. */
type RouterMap = Record<string, { url: string } | undefined>

// UNCONFIRMED(web pages): the pages of both maps.
export const PhysicalCardRouterMap: RouterMap = {
  x0: { url: '/order-detail/purchase' },
  y1: { url: '/order-detail/withdrawal' },
  z0: { url: '/order-detail/refund' },
  z7: { url: '/order-detail/fee' },
}

export const VirtualCardRouterMap: RouterMap = {
  x0: { url: '/virtual-card/order-detail/purchase' },
  z0: { url: '/virtual-card/order-detail/refund' },
}

export const defaultParams = { pageNum: 1, cardForm: 'PHYSICAL' }
export const defaultVirtualCardParams = { pageNum: 1, cardForm: 'VIRTUAL' }

export const PageTheme = {
  pageBackground: '#EFEEFF',
  titleColor: palette.navy,
  backIcon: 'dark',
  barStyle: 'dark-content',
  tabActiveColor: palette.purple,
  tabColor: palette.navy,
} as const

/** With this parameter, the credit line's screens go back to the card home. */
export const FROM_CARD_HOME = { isFromKovaCardHomePage: 2 } as const
