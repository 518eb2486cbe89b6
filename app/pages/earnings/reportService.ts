/*
 * Declares the response shapes for the monthly earnings report and sends its six requests. Five of
 * them take no parameters and go through one helper that needs only a URL; the ranking request
 * posts a body instead. All six pass the same flag against the error toast. The response fields
 * declared here are optional, so a screen has to cope with any of them being absent.
 */
import type { PlatformLink } from 'app/bridge/links'
import type { MinorUnits } from 'app/components/periods'
import { pageRequest } from 'app/request'
import type { TextStyle } from 'react-native'

export interface MonthReportSummary {
  title?: string
  monthIncome?: MinorUnits
}

export interface ProductMonth extends PlatformLink {
  productType?: number
  productName?: string
  amount?: MinorUnits
  topEarnerPic?: string
  topEarnerPicDarkmode?: string
}

/**
 * Extends the summary, so a value of this type also fits wherever only the title and the month's
 * income are read.
 */
export interface MonthReportEarning extends MonthReportSummary {
  profitDifference?: MinorUnits
  compareMonth?: string
  productMonthList?: ProductMonth[]
}

export interface InvestTipsShow {
  tips?: string
  /** For both platforms. */
  androidJumpUrl?: string
}

export interface MonthReportInvest {
  title?: string
  monthEndTotalInvest?: MinorUnits
  investTipsShow?: InvestTipsShow
  productMonthList?: ProductMonth[]
}

/** `fontFamily` only selects the medium font. */
export type TitleSegment = Omit<TextStyle, 'fontFamily'> & { text?: string; fontFamily?: unknown }

export interface RecommendationTag {
  icon?: string
  name?: string
}

export interface IntelligentRecommendation {
  productName?: string
  /**
   * An array because each segment brings its own text style: a title with one coloured word in the
   * middle takes three segments.
   */
  majorTitle?: TitleSegment[]
  secondaryTitle?: TitleSegment[]
  tagList?: RecommendationTag[]
  bgColor?: string[]
  buttonContent?: string
  /** For both platforms. */
  androidJumpUrl?: string
}

export interface LastMonth {
  monthDesc?: string
  year?: number
  month?: number
}

export interface RankingBottomAd {
  icon?: string
  title?: string
  subTitle?: string
  buttonContent?: string
  /**
   * Separate from the Android address here, unlike the recommendation above, whose single address
   * serves both platforms.
   */
  iosJumpUrl?: string
  androidJumpUrl?: string
}

export interface LastMonthConfig {
  lastMonthList?: LastMonth[]
  rankingBottomAd?: RankingBottomAd
}

export interface IncomeRankingEntry {
  /** Masked by the back-end. */
  mobileNo?: string
  monthIncome?: MinorUnits
}

export interface SavingIncomeRanking {
  /**
   * May arrive as text, so narrow the type before comparing it or calculating with it.
   */
  myRanking?: number | string
  encourageText?: string
  /**
   * The entries sit one level down, beside the count. Both the wrapper and its list can be absent,
   * so reading them takes two optional steps.
   */
  incomeRankingList?: { list?: IncomeRankingEntry[]; totalCount?: number }
}

/**
 * `first` selects the shape. With `true` there is no page number or month to give; with `false` a
 * `pageNum` is required, as in `{ first: false, pageNum: 2, pageSize: 20 }`, while the year and
 * month stay optional.
 */
type RankingQuery =
  { first: true; pageSize: number } | { first: false; pageNum: number; pageSize: number; year?: number; month?: number }

/** The screens report a failure. */
const read = <Data>(url: string) => pageRequest<Data>({ url, hideErrorToast: true })

export const getMonthReport = () =>
  read<MonthReportSummary>('/api/finance-bff-product/v1/saving/monthReport/getMonthReport')

export const getMonthReportEarning = () =>
  read<MonthReportEarning>('/api/finance-bff-product/v1/saving/monthReport/getMonthReportEarning')

export const getMonthReportInvest = () =>
  read<MonthReportInvest>('/api/finance-bff-product/v1/saving/monthReport/getMonthReportInvest')

/**
 * One response brings both the list of months and the advert, so a screen that needs the two calls
 * this once.
 */
export const getRankTitle = () =>
  read<LastMonthConfig>('/api/finance-bff-product/v1/saving/monthReport/getLastMonthConfig')

export const getIntelligentRecommendation = () =>
  read<IntelligentRecommendation[]>('/api/finance-bff-product/v1/saving/monthReport/getIntelligentRecommendationList')

/**
 * The query is posted unchanged, including the `first` flag, so renaming a field of `RankingQuery`
 * also changes the request body.
 */
export const getSavingIncomeRanking = (data: RankingQuery) =>
  pageRequest<SavingIncomeRanking>({
    url: '/api/finance-bff-product/v1/saving/monthReport/getSavingIncomeRanking',
    method: 'post',
    data,
    hideErrorToast: true,
  })
