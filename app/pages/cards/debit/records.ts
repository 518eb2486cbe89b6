import type { Time } from 'app/utils'
import type { CardShipperStatusEnum, CardType } from './constants'

/** What the back-end says of debit cards. Amounts are minor units. */

export interface MemberCardInfo {
  needUpgradeLevel?: boolean
  hasDayStock?: boolean
  needBVNValidation?: boolean
  needBvnOrNin?: boolean
  needWhiteListValidation?: boolean
  needCredit?: boolean
}

export interface CardCredit {
  /** For a day, as a fraction. */
  defaultInterestRate?: number
  /** From when on the member may apply again. */
  remainingDate?: Time
  /** The due days of the month, in words. */
  repaymentDate?: string
  repaymentDateStamp?: Time
  availableBalance?: number
  unpaidAmount?: number
  overduePenalty?: number
  freeze?: boolean
}

export interface CardDetail {
  cardType?: CardType
  cardScheme?: number
  cardSchemeDesc?: string
  cardStatus?: CardShipperStatusEnum
  cardStatusDesc?: string
  hasApplyCancel?: boolean
  orderId?: string
  /** The latest word of the courier, and its time. */
  msgEng?: string
  time?: Time
  openVeltoStatus?: number
  cardCreditDTO?: CardCredit
}

export interface Announcement {
  content?: string
  /** 0 no link, 1 a page of the host, 2 a web page. */
  jumpType?: number
  androidJumpUrl?: string
  iosJumpUrl?: string
  h5JumpUrl?: string
}

export interface CardHomeInfo {
  /** One for each kind, held or not. */
  cardDetailDTOS?: CardDetail[]
  canBuyCardType?: CardType[]
  /** Of the purple card. */
  hasDayStock?: boolean
  hasBlueCardDayStock?: boolean
  hasBlackCardDayStock?: boolean
  hasAfgCardDayStock?: boolean
  // UNCONFIRMED(back-end): the fields from here on.
  hasCardCare?: boolean
  /** Taken off the price of a card. */
  couponAmount?: number
  couponExpireTime?: number
  announcement?: Announcement
}

export interface CreditPopUpDTO {
  popUp?: boolean
  amount?: number
  date?: Time
}

/** All of it is shown as it comes. */
export interface CashConfigDTO {
  title?: string
  subTitle?: string
  maxCreditLimitTitle?: string
  maxCreditLimitAmount?: string
  dailyInterestTitle?: string
  dailyInterest?: string
  buttonTitle?: string
  /** For Android. */
  jumpUrl?: string
  iosJumpUrl?: string
}

export interface CardHomeOtherInfo {
  canOpenVeltoAccount?: boolean
  openVeltoStatus?: number
  creditLimitAmount?: number
  defaultCreditLimitAmount?: number
  cardCreditDTO?: CardCredit
  creditPopUpDTO?: CreditPopUpDTO
  cashConfigDTO?: CashConfigDTO
  /** The wallet's balance, which the card spends. */
  debitAccountAmount?: number
  hasContactH5?: boolean
  hasAgentIdentity?: boolean
}

/** Never stored, logged or put into an event. */
export interface RevealedCard {
  cardType?: CardType
  cardNo?: string
  expiryDate?: string
  /** Base64 text. */
  cvv2?: string
  careExpiryTime?: Time
}

export interface CardTransaction {
  orderNo?: string
  transType?: string
  transTypeDesc?: string
  createTime?: Time
  displayAmount?: string
  orderStatus?: string
}
