import { DisplayFormatEnum, digitsOnly, formatTimestamp, HourFormatEnum } from 'app/utils'
import { type AgentType, WhiteListType } from './constants'

// Amounts are minor units, times are ms.

export interface AgentAddress {
  consigneeAddress?: string
  consigneeState?: string
  consigneeStateId?: string
  /** The City row. */
  consigneeLga?: string
  consigneeLgaId?: string
  /** The Area row. */
  consigneeCity?: string
  consigneeCityId?: string
  consigneeReserveMobile?: string
  email?: string
}

/** The address and person that receive a restock. */
export interface Delivery {
  consigneeFirstName?: string
  consigneeLastName?: string
  consigneeMobile?: string
  agentAddressDTO?: AgentAddress
}

export interface RestockOrder {
  id?: number
  applyOrderId?: string
  applyStatus?: number
  applyType?: number
  quantity?: number
  /** Of the cards, before discounts. */
  totalAmount?: number
  deliveryFeeAmount?: number
  deliveryDiscountAmount?: number
  /** Less than 0: the cards are free. */
  cardDiscountAmount?: number
  orderAmount?: number
  grade?: number
  isFirstApply?: boolean
  transactionID?: string
  createTime?: number
  completeTime?: number
  agentDTO?: Delivery
  // UNCONFIRMED(back-end): these three fields.
  expressStatus?: number
  remark?: string
  sellCardCommissionAmount?: number
}

export interface AgentHomeInfo {
  /** The partner level; 0 is none. */
  grade?: number
  /** The previous level, if the agent has to be told about a change. */
  lastGrade?: number
  /** The number of cards to sell in a period to keep Pro, and to keep Master. */
  gardeSaleCardNum?: number[]
  saleCardNum?: number
  copyWritingType?: number
  agentCardStat?: Partial<
    Record<'stockNum' | 'toBeDeliveredNum' | 'issuedNum' | 'toBeActivatedNum' | 'activatedNum', number>
  >
  agentMaxStockNum?: number
  /** If the stock is below this, the home suggests a restock. */
  preSetNum?: number
  /** The current restock. */
  agentApplyDTO?: RestockOrder
  retrieveDTO?: { retrieveOrderNo?: string }
  agentDTO?: Delivery
  earnAmount?: number
  bdPhone?: string
  type?: number
}

export interface WhiteListResult {
  /** The member is an agent. */
  applyCardFlag?: boolean
  canApplyCard?: boolean
}

export interface Question {
  question?: string
  answer?: string[]
}

export interface AddressNode {
  name?: string
  code?: string
}

/** The price of a batch. */
export interface Calculation {
  orderAmount?: number
  agentOptionalPrice?: number
  agentOptionalActualPrice?: number
  sellCardCommissionAmount?: number
  earnAmount?: number
}

/** The data that opens the checkout. */
export interface PaymentOrder {
  orderAmount?: number
  orderNo?: string
  transType?: string
  calculationExtInfo?: string
}

export interface StockCard {
  barCode?: string
  showCardNo?: string
}

export interface IssuedCard {
  orderId?: string
  showCardNo?: string
  cardChannelStatus?: number
  memberName?: string
  agentSalesTime?: number
}

export interface SaleDetail extends StockCard {
  orderId?: string
  headPortrait?: string
  cardChannelStatus?: number
  userName?: string
  phone?: string
  issueTime?: number
}

export interface Enterprise {
  id?: number | string
  attributeName?: string
}

export interface Eligibility extends StockCard {
  type?: number
  phone?: string
  memberName?: string
  /** Null means a normal agent. If the field is missing, nothing can be sold. */
  agentType?: AgentType | null
  upToAmount?: number
  list?: Enterprise[]
}

export interface Sale {
  creditWhiteListFlag?: boolean
  memberId?: string
  addressFilledFlag?: boolean
  type?: WhiteListType
  /** The agent's bonus. */
  amount?: number
  newUserFlag?: boolean
}

export interface Retrieval {
  retrieveOrderNo?: string
  applyStatus?: number
  retrieveNum?: number
  totalAmount?: number
  gmtCreated?: number
  retrievePriceNumList?: string[]
}

export interface Notice {
  content?: string
}

export class CommissionWallet {
  unclaimedAmount = 0
  claimedAmount = 0
}

export class CommissionWalletDTO extends CommissionWallet {
  upToAmount = 0
  recruitNewUserAmount = 0
  hasWithdraw = false
  extraEarnAmount = 0
}

export class WhiteListInfo {
  type = WhiteListType.NONE
  amount = 0
  sellCardCommissionAmount = 0
  pullNewUserCommissionAmount = 0
  cardAmount = 0
  upToAmount = 0
}

export class IssueCardStore {
  shopName = ''
  ownerName = ''
  ownerPhone = ''
  shopPhone = ''
  picture = ''
  photo = ''
  /** If both are 0, the store has no position. */
  longitude = 0
  latitude = 0
  stateId = ''
  stateName = ''
  cityId = ''
  cityName = ''
  areaId = ''
  areaName = ''
  fullAddress = ''
  shippingStateId = ''
  shippingStateName = ''
  shippingCityId = ''
  shippingCityName = ''
  shippingAreaId = ''
  shippingAreaName = ''
  shippingFullAddress = ''
  copyWriting = ''
}

/** Bonuses of a sale are not rounded, and have no commas: 150 is "₦1.5". */
export const plainNaira = (amount = 0) => `₦${amount / 100}`

export const timeOf = (time: number | undefined, pattern = 'MM DD, HH:mm') =>
  time ? formatTimestamp(time, pattern, DisplayFormatEnum.ENGLISH, HourFormatEnum.H12) : ''

/** Counts digits, not characters: a shorter number would be padded with zeros, and become another person's. */
export const isMobileNumber = (text: string) => digitsOnly(text).length >= 10

export const hasBonus = (type?: WhiteListType) =>
  type === WhiteListType.ALL || type === WhiteListType.NEW_USER || type === WhiteListType.SELL_CARD
