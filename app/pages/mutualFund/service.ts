import type { DayIncome, FundEntry, RankingType } from 'app/components/funds'
import type { LevelCheck, PlanBody, PlanParams, PlanReply } from 'app/components/savings'
import { withSavingsNumbers } from 'app/components/savings/numbers'
import { pageRequest } from 'app/request'

// Amounts and unit prices are minor units, rates fractions.
// UNCONFIRMED(back-end): the methods and paths of this file but those of `getFundList`, `pageFundRankingList`,
// `getPriceHistory`, `getIncomePerUnitHistory`, `getFundAccount`, `myHoldingFundList`, `myHoldingFundDetail` and
// `dailyIncomeHistoryList`.

export const get = <T>(url: string, params?: object, hideErrorToast = false) =>
  pageRequest<T>({ url, params, hideErrorToast }).then(withSavingsNumbers)
export const post = <T>(url: string, data: object, hideErrorToast = false) =>
  pageRequest<T>({ url, method: 'post', data, hideErrorToast }).then(withSavingsNumbers)

/** No toast for a refusal: the caller reports it. */
export const QUIET = true

type FundId = string | undefined
type PageBody = { pageNum: number; pageSize: number }

// The market

export const getFundList = () =>
  post('/api/finance-fund-product/v1/fund/getFundList', { pageNum: 1, pageSize: 5, type: 1 })

export const getRecommendedFund = () =>
  get<FundEntry & { isRecommend?: boolean }>('/api/finance-fund-product/v1/fund/getRecommendedFund')

export const getListRankingListType = () => get<RankingType[]>('/api/finance-fund-product/v1/fund/listRankingListType')

export const pageFundRankingList = (body: PageBody & { type?: number }) =>
  post<{ list?: FundEntry[] }>('/api/finance-fund-product/v1/fund/pageFundRankingList', body)

export interface TagRecord {
  tag?: string
  /** The label of a tag without `tag`. */
  typeName?: string
  color?: string
  bgColor?: string
  typeDesc?: string
  descColor?: string
}

export interface FundRecord extends FundEntry {
  /** 1 open, 0 closed. */
  allowSubscription?: number
  fundSize?: string | number
  fundTrustee?: string
  fundCustodian?: string
  minHoldingPeriod?: string | number
  minHoldingPeriodDesc?: string
  managementFeeRate?: number
  composition?: { compositionName?: string; compositionRate?: number }[]
  termsOfUser?: string
  suitability?: string
  // UNCONFIRMED(back-end): these fields, which the head of the detail shows.
  annualizedReturnRate?: number
  tagInfoList?: TagRecord[]
  allTagInfoList?: TagRecord[]
  lastBuyPrice?: number
  lastDate?: number
  purchaseMinAmount?: number
}

export const getFundBaseInfo = (fundId: FundId) =>
  get<FundRecord>('/api/finance-fund-product/v1/fund/getFundBaseInfo', { fundId }, QUIET)

/** Unlike all other prices, those of a chart are naira. */
export interface HistoryReply {
  titleTypeList?: number[]
  navInfos?: { date?: string; price?: number }[]
  incomePerUnitList?: { date?: string; incomePerUnit?: number }[]
}

/** `type` is the period, -1 for the first that the server offers; `num` is the maximum number of points. */
type HistoryBody = { fundId: FundId; type: number; num: number; priceType: number | null }

export const getPriceHistory = (body: HistoryBody) =>
  post<HistoryReply>('/api/finance-fund-product/v1/fund/getPriceHistory', body)

export const getIncomePerUnitHistory = (body: HistoryBody) =>
  post<HistoryReply>('/api/finance-fund-product/v1/fund/getIncomePerUnitHistory', body)

interface Recommendation {
  fundBaseInfoDetail?: FundRecord
  topPicUrl?: string
  knowledgePicUrl?: string
  fundPriceHistory?: HistoryReply
  fundType?: number
}

export const fundRecommendPage = (query: { fundId: FundId }) =>
  get<Recommendation>('/api/finance-fund-product/v1/fund/fundRecommendPage', query, QUIET)

// The portfolio

export interface FundAccount {
  holdingAmount?: number
  yesterdayReturn?: number
  totalReturn?: number
  totalReturnRate?: number
  /** The cash on hold. */
  toBeWithdrawAmount?: number
  /** How many orders are processing, and a text about them. */
  processingOrder?: number
  processingContent?: string
  /** Says when returns are updated. */
  incomeUpdateContent?: string
}

export const getFundAccount = () => get<FundAccount>('/api/finance-bff-product/v1/fund/account/info')

export interface Holding {
  fundId?: string
  fundName?: string
  fundType?: number
  amount?: number
  totalReturn?: number
  yesterdayReturnAmount?: number
  quarterlyDividendAmount?: number
  dividendContent?: string
}

export const myHoldingFundList = () => get<Holding[]>('/api/finance-fund-product/v1/fund/myHoldingFundList')

export interface HoldingDetail {
  fundName?: string
  fundType?: number
  /** 0 closed. */
  allowSubscription?: number
  holdingAmount?: number
  yesterdayReturnAmount?: number
  quarterlyDividendAmount?: number
  totalReturnAmount?: number
  totalReturnRate?: number
  /** Explains the dividend or yesterday's return, whichever shows. */
  quarterlyReturnDesc?: string
  totalReturnDesc?: string
  dividendContent?: string
  /** How many orders are processing. */
  processingOrder?: number
  holdingUnits?: number
  /** What can be redeemed now. */
  availableUnits?: number
  costPerUnit?: number
  /** The sell price, and its date in ms. */
  price?: number
  lastDate?: number
}

/** Without data when the member does not hold the fund. */
export const myHoldingFundDetail = (fundId: FundId) =>
  get<HoldingDetail>('/api/finance-fund-product/v1/fund/myHoldingFundDetail', { fundId })

export const dailyIncomeHistoryList = (body: PageBody & { fundId: FundId }) =>
  post<{ list?: DayIncome[] }>('/api/finance-fund-product/v1/fund/dailyIncomeHistoryList', body)

// UNCONFIRMED(back-end): the fields.
export interface LossReminder {
  title?: string
  content?: string
}

/** Has data while a new holding is at a loss. */
export const getLossEducationReminder = (body: { source: 0; fundId: FundId }) =>
  post<LossReminder>('/api/finance-fund-product/v1/fund/getLossEducationReminder', body, QUIET)

export interface FundTransaction {
  gmtCreated?: number
  transactionName?: string
  fundName?: string
  transType?: string
  subTransType?: string
  /** 1 for money or units that come in. */
  transactionDirection?: number
  units?: number
  amount?: number
  /** 1 processing, 2 successful, 3 failed. */
  transactionStatus?: number
  orgOrderNo?: string
}

/** `endTime` is the midnight with which the last day of a month begins, or -1. */
export const queryFundList = (
  body: PageBody & { subTransType: string; transactionStatus: string; endTime: number; fundId: FundId },
) => post<{ list?: FundTransaction[]; totalPage?: number }>('/api/finance-fund-product/v1/order/queryFundList', body)

// Buying

export const getFundLastPrice = (fundId: FundId) =>
  get<{ fundType?: number; lastBuyPrice?: number; lastSellPrice?: number }>(
    '/api/finance-fund-product/v1/fund/getFundLastPrice',
    { fundId },
  )

export interface PurchaseConfig {
  fundConfig?: { purchaseFeeRate?: number; purchaseMinAmount?: number }
  cashLevel?: number[]
}

/** `type` is 1 for a plan, 2 for a purchase. */
export const getProductBeforeOrder = (type: 1 | 2) =>
  get<PurchaseConfig>('/api/finance-fund-product/v1/order/getProductBeforeOrder', { type })

export interface RiskReminder {
  showContent?: boolean
  riskRemindContent?: string
}

export const riskRemind = (fundId: FundId) =>
  get<RiskReminder>('/api/finance-fund-product/v1/fund/riskRemind', { fundId }, QUIET)

type Purchase = { fundId: FundId; amount: number }

export const purchaseTrialCal = (body: Purchase) =>
  post<{ totalAmount?: number; feeAmount?: number }>('/api/finance-fund-product/v1/order/purchaseTrialCal', body, QUIET)

export const purchaseCheckPreAuto = (body: Purchase) =>
  post<LevelCheck>('/api/finance-fund-product/v1/order/checkPreOrder', body, QUIET)

export const createPurchaseOrder = (body: Purchase) =>
  post<{ orderId?: string; totalAmount?: number }>(
    '/api/finance-fund-product/v1/order/createPurchaseOrder',
    body,
    QUIET,
  )

// Paying out

export interface RedeemPreview {
  minSellPrice?: number
  maxSellPrice?: number
  minEstimatedAmount?: number
  maxEstimatedAmount?: number
  /** Over the past year. */
  returnRate?: number
  penaltyFee?: number
  penaltyFeeDesc?: string
  penaltyMsg?: string
  occuredDividendAmount?: number
}

export const getRedeemPreview = (body: { fundId: FundId; units: string }) =>
  post<RedeemPreview>('/api/finance-fund-product/v1/order/redeemPreview', body, QUIET)

/** `receiveAccountTyp` is the back-end's spelling. */
type Redemption = { fundId: FundId; units: string; receiveAccountTyp: number; isBlackBox: true }

export const checkRedeemAmountLimit = (body: Redemption) =>
  post('/api/finance-fund-product/v1/order/checkRedeemAmountLimit', body, QUIET)

export const createRedeemOrder = (body: Redemption & { isJoinRanking: boolean }) =>
  post<{ orderId?: string }>('/api/finance-fund-product/v1/order/createRedeemOrder', body, QUIET)

export const createWithdrawAmount = (body: { amount: number; receiveAccountType: number; isBlackBox: true }) =>
  post<{ orderId?: string | number }>('/api/finance-fund-product/v1/order/createWithdrawOrder', body, QUIET)

/** The consent after a redemption. The leaderboard has its own endpoint. */
export const joinRanking = () => post('/api/finance-fund-product/v1/fund/joinRanking', {}, QUIET)

// Plans

export interface FundPlan extends PlanParams {
  fundId?: string
  fundName?: string
  /** Purchases so far. */
  autoSaveTimes?: number
  allowSubscription?: number
}

type PlanOfFund = Partial<PlanBody> & { fundId: FundId }

export const investCheckPreAuto = (body: PlanOfFund) =>
  post<LevelCheck>('/api/finance-fund-product/v1/autoInvestment/checkPreAuto', body, QUIET)

export const createAutoInvestment = (body: PlanOfFund & { saveNow: 1 | null }) =>
  post<PlanReply>('/api/finance-fund-product/v1/autoInvestment/createAutoInvestment', body, QUIET)

export const updateAutoInvestment = (body: PlanOfFund) =>
  post<PlanReply>('/api/finance-fund-product/v1/autoInvestment/updateAutoInvestment', body, QUIET)

export const myAutoInvestmentList = (body: PageBody) =>
  post<FundPlan[]>('/api/finance-fund-product/v1/autoInvestment/myAutoInvestmentList', body)
