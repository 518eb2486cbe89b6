import type { Time } from 'app/utils'
import type { CardShipperStatusEnum, CardType } from './constants'

/** The back-end's records of debit cards. Amounts are minor units. */

export interface MemberCardInfo {
  needUpgradeLevel?: boolean
  hasDayStock?: boolean
  needBVNValidation?: boolean
  needBvnOrNin?: boolean
  needWhiteListValidation?: boolean
  needCredit?: boolean
}

export interface CardCredit {
  /** Per day, as a fraction. */
  defaultInterestRate?: number
  /** The member can apply again from this time on. */
  remainingDate?: Time
  /** The due days of the month, as text. */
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
  /** The courier's latest message, and its time. */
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
  /** One for each type, even if the member does not have it. */
  cardDetailDTOS?: CardDetail[]
  canBuyCardType?: CardType[]
  /** For the purple card. */
  hasDayStock?: boolean
  hasBlueCardDayStock?: boolean
  hasBlackCardDayStock?: boolean
  hasAfgCardDayStock?: boolean
  // UNCONFIRMED(back-end): the fields from here on.
  hasCardCare?: boolean
  /** The discount on the price of a card. */
  couponAmount?: number
  couponExpireTime?: number
  announcement?: Announcement
}

export interface CreditPopUpDTO {
  popUp?: boolean
  amount?: number
  date?: Time
}

/** All of it is shown unchanged. */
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
  /** The balance of the wallet, which the card uses. */
  debitAccountAmount?: number
  hasContactH5?: boolean
  hasAgentIdentity?: boolean
}

/** Must never be stored, logged or sent to analytics. */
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
