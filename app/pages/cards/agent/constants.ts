import { staticFile } from 'app/constants'
import { adjustRatio } from 'app/utils'

// UNCONFIRMED(operations): the names of all pictures in this folder of the static-file host.
export const pictureOf = (name: string) => staticFile(`card-agent/${name}.png`)

export enum CardPartnerLevel {
  Rookie = 1,
  Pro = 2,
  Master = 3,
}

const badge = (name: string, width: number) => ({
  url: pictureOf(`level-${name}`),
  width: adjustRatio(width),
  height: adjustRatio(20),
})

/** A level's badge is entry `level - 1`. */
export const levelUrl = [badge('rookie', 65), badge('pro', 47), badge('master', 66)]

/** How a restock is delivered. */
export enum ApplyType {
  Express = 2,
  Takeout = 3,
}

/**
 * The `applyType` of an order that the agent's business developer (BD) delivers, and the `type` of an agent who has a
 * BD.
 */
export const SERVED_BY_BD = 1

export enum RestockCardOrderStatus {
  AGENT_TO_BE_PAID = 0,
  PENDING = 5,
  AGENT_PAID = 10,
  ASSIGNED_ORDERS = 15,
  BD_DELIVERED = 20,
  AGENT_CONFIRMED = 30,
  AGENT_CANCELS_ORDER = 40,
}

export enum ApplyStatus {
  AGENT_TO_BE_PAID = 0,
  PENDING = 5,
  AGENT_PAID = 10,
  BD_DELIVERED = 20,
  AGENT_CONFIRMED = 30,
  AGENT_CANCELS_ORDER = 40,
}

export enum SaleStatus {
  ToBeActivated = 20,
  Activated = 30,
}

/** The status of a retrieval that the agent has to answer. */
export const RETRIEVAL_OPEN = 1

export enum AgentType {
  Normal = 1,
  Campus = 2,
  Enterprise = 3,
}

/** Whether a customer can buy a card. */
export enum CustomerType {
  NotRegistered = 1,
  NotVerified = 2,
  HasCard = 3,
  MayBuy = 4,
}

/** The type of bonus for an agent. */
export enum WhiteListType {
  ALL = 1,
  NEW_USER = 2,
  SELL_CARD = 3,
  NONE = 4,
}

export enum APP_SOURCE_NG {
  Kovalo = 0,
  Agent = 1,
  Mintapp = 26,
}

export enum StoreAddressType {
  shop = 'shop',
  shipping = 'shipping',
}

/** The initial position on the map for a store without one. */
export const LagosLocation = { latitude: 6.51873, longitude: 3.367922 }

export const ISSUE_CARD_REFRESH_CODE = {
  ISSUE_CARD: 'ISSUE_CARD_NEED_REFRESH',
  RESTOCK_CARD: 'RESTOCK_CARD_NEED_REFRESH',
} as const

/** These keys do not contain a member id. */
export const STORAGE_KEYS = {
  /** Followed by the retrieval's order number. */
  retrievalAnswered: 'NotFirstRetrievalPop',
  bdPhone: 'issueCard_bdPhone',
  storeOpened: 'HasGoToIssueCardStoreHome',
  storeGuideSeen: 'IssueCardStoreGuideShown',
  downgradeRisk: 'Card_Partner_Level_Will_Downgrade',
  sellAndEarn: 'Card_Sell_And_Earn_Dialog',
  termsAccepted: 'keep_IssueCardAlreadyShowTerms',
}

export const WEB_PAGES = {
  levelBenefits: '/kovalo-card/card-partner/level/benefits?fromApp=kovalo',
  commission: '/kovalo-card/earn-cash/home?fromApp=true',
  sellAndEarn: '/kovalo-card/activity/sell-card-and-earn?fromApp=kovalo',
  creditApplication: '/kovalo-card/agent/credit-application/home',
  signUp: '/single-page/sign-up/home',
  terms: '/h5/policy/ng/kovalo-card-tc-agent?showTitle=true',
}

/** Precedes the 11 digits of a local number. */
export const PHONE_PREFIX = '0234'

/** A dialog's closing animation, in ms. */
export const DIALOG_CLOSES = 500
