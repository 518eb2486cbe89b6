import { billRequest } from '../request'

/* Amounts are in minor units. */

/** A betting site. */
export interface BettingBiller {
  billerId?: string
  billerName?: string
  shortName?: string
  abbreviatedName?: string
  billerIcon?: string
  institutionLogo?: string
  /** Addresses of a small mark beside the site, for example for a promotion. The spelling is the back-end's. */
  billerLabelDarkPicture?: string
  billerLabelPicture?: string
  billerLable?: string
  /** 1: the site accepts deposits. */
  status?: number
  /** The user's account there, if they have deposited to it before. */
  customerId?: string
  /** The placeholders for this site. */
  userIdTips?: string
  amountTip?: string
}

export interface BettingBillerLists {
  recommendBillers?: BettingBiller[]
  historyBillers?: BettingBiller[]
  allBillers?: BettingBiller[]
}

export interface AmountRange {
  minAmount?: number
  maxAmount?: number
}

/** An account of a site that can get a deposit, such as its sports or its games account. */
export interface BettingPaymentItem extends AmountRange {
  paymentItemId?: string
  paymentItemName?: string
  amount?: number
}

/** A preset amount. */
export interface BettingAmountOption {
  amountOption?: number
  discountText?: string
  /** Addresses of a small picture for the corner. */
  cornerMarkUrl?: string
  darkCornerMarkUrl?: string
}

export interface BettingMatchInfo {
  homeName?: string
  homeLogo?: string
  awayName?: string
  awayLogo?: string
  /** In ms, also as text. */
  scheduledTime?: number | string
}

export interface BettingCouponInfo {
  /** "Claimed" if the user has the coupon. */
  status?: string
  /** The spelling is the back-end's. */
  nominaValue?: number
  couponName?: string
  couponSubhead?: string
}

/** The look of the page during a tournament. */
// UNCONFIRMED(back-end): the fields of `WorldCupConfig`.
interface WorldCupConfig {
  title?: string
  /** The address of a picture behind the title. */
  topPicture?: string
}

/** The initial data of the form. */
export interface BettingHome {
  defaultBiller?: BettingBiller
  defaultItem?: BettingPaymentItem
  amtLimit?: AmountRange
  customerId?: string
  businessAmount?: number
  amountList?: BettingAmountOption[]
  /** How many payment items the site has. */
  itemCount?: number
}

export interface BettingHomeInfo {
  bettingHome?: BettingHome
  worldCupCfg?: WorldCupConfig
  matchInfo?: BettingMatchInfo
  couponInfo?: BettingCouponInfo
}

// UNCONFIRMED(back-end): the fields of `BettingOrderRequest`.
export interface BettingOrderRequest {
  billerId: string
  billerName: string
  paymentItemId: string
  /** The account on the site. */
  customerId: string
  businessAmount: number
  /** Refuse an account that seems to belong to somebody else, so that the user can confirm it. */
  verifyPhone: boolean
}

interface BettingOrder {
  orderNo?: string
  calculationExtInfo?: string
  /** `exists` is false if the site does not know the account. */
  validateCustomerResp?: { exists?: boolean }
}

export const queryBettingHomeInfo = () =>
  billRequest<BettingHomeInfo>({ url: '/api/betting-product/worldCup/getWorldCupHome' })

export const createBettingOrder = (order: BettingOrderRequest) =>
  billRequest<BettingOrder>({
    url: '/api/gateway/betting/createBizOrder',
    method: 'post',
    data: { ...order, isBlackBox: true, useSignV2: true },
  })

export const getBettingBillerList = () =>
  billRequest<BettingBillerLists>({ url: '/api/betting-product/home/v4/billerList' })

// UNCONFIRMED(back-end): the replies of all endpoints here but the home and the order.
export const getPaymentItemList = (billerId: string) =>
  billRequest<BettingPaymentItem[]>({
    url: '/api/betting-product/biller/v2/itemsList',
    method: 'post',
    data: { billerId, categoryId: '8' },
  })

/** The site's offers for deposits, as placeholder texts. */
export const queryBettingDiscount = (billerId: string) =>
  billRequest<Pick<BettingBiller, 'userIdTips' | 'amountTip'>>({
    url: '/api/betting-product/home/v4/getBettingInfo',
    params: { billerId },
  })

export const queryOptionsAmount = (billerId: string, itemId: string) =>
  billRequest<BettingAmountOption[]>({
    url: '/api/betting-product/worldCup/getAmountList',
    params: { billerId, itemId },
  })

/** The user's account on a site, if it is known. */
export const queryUserID = (billerId: string, itemId: string) =>
  billRequest<string>({ url: '/api/cfront/airtime/v2/customerId', params: { billerId, itemId } })

/** The item of the user's last payment to a site. */
export const queryRecentItem = (data: { billerId: string }) =>
  billRequest<Pick<BettingPaymentItem, 'paymentItemId'>>({
    url: '/api/betting-product/customer/v2/getCustomerId',
    method: 'post',
    data,
  })

/** The promotion whose coupon the user can claim. */
export const getBettingPromotion = (transType: string) =>
  billRequest<{ claimId?: string }>({
    url: '/api/online-agent-product/bettingHomeBenefits/getPromotion',
    params: { transType },
  })

export const claimBettingCoupon = (claimId: string, memberId: string) =>
  billRequest({
    url: '/api/online-agent-product/bettingHomeBenefits/claimCoupon',
    method: 'post',
    data: { claimId, isBlackBox: true, memberId },
  })
