import { pageRequest } from 'app/request'
import type { Time } from 'app/utils'
import type { MonthSummary } from './chart/months'
import type { TabType } from './constants'

/* Months are "YYYYMM" texts, amounts kobo. */

/** The income or expenses in one category. */
export interface CategoryOverviewDTO {
  /** The category's code, for requesting its transactions. */
  businessFlag?: string
  title?: string
  amount?: number
  icon?: string
  iconDarkModeUrl?: string
}

/** A suggestion for using the money. */
export interface GrowTipsDTO {
  icon?: string
  title?: string
  content?: string
  buttonName?: string
  jumpUrl?: string
  iosJumpUrl?: string
}

export interface OverviewCouponDTO {
  couponIcon?: string
  nominaValue?: number
  couponName?: string
  iosLinkUrl?: string
  androidLinkUrl?: string
}

/** Has more fields than these: the host's order detail uses the others. */
export interface TransactionDetailDTO {
  title?: string
  amount?: number
  icon?: string
  createTime?: Time
  [field: string]: unknown
}

// UNCONFIRMED(back-end): the fields of `TotalOverview`, and what asks for it.
export interface TotalOverview {
  /** Oldest first, up to the month asked for. */
  monthlyBillSummaryDTOList?: MonthSummary[]
  /** One sentence about the month. */
  aiInsight?: string
}

export interface IncomeOverview {
  commonIncomeOverviewDTOList?: CategoryOverviewDTO[]
  growTipsDTOList?: GrowTipsDTO[]
}

export interface ExpenseOverview {
  commonExpenseOverviewDTOList?: CategoryOverviewDTO[]
  couponList?: OverviewCouponDTO[]
  /** The value of the rewards that were used in the month. */
  rewardUsed?: number
}

interface TransactionPage {
  /** The number of all transactions of the category in the month. */
  count?: number
  transactionDetailDTOList?: TransactionDetailDTO[]
}

export interface TransactionQuery {
  /** From 1. */
  pageNum: number
  pageSize: number
  businessFlag: string | undefined
  tabType: TabType
  selectDate: string
  sortType?: number
}

export interface ShareContent {
  shareContent?: string
}

/** The overview shows no toasts: each card reports its own failure. */
const query =
  <Body extends object, Data>(url: string) =>
  (data: Body) =>
    pageRequest<Data>({ url, method: 'post', data, hideErrorToast: true })

interface Month {
  selectDate: string
}

export const getTotalOverview = query<Month, TotalOverview>(
  '/api/scene-order-history-service/monthly/bill/totalOverview',
)
export const getIncomeOverview = query<Month, IncomeOverview>(
  '/api/scene-order-history-service/monthly/bill/incomeOverview',
)
export const getExpenseOverview = query<Month, ExpenseOverview>(
  '/api/scene-order-history-service/monthly/bill/expenseOverview',
)
export const getListTransaction = query<TransactionQuery, TransactionPage>(
  '/api/scene-order-history-service/monthly/bill/listTransactionDetail',
)
export const getOverviewShareContent = query<object, ShareContent>(
  '/api/scene-order-history-service/monthly/bill/overviewShareContent',
)
export const getSendCashDetail = query<{ orderNo: string }, object>('/api/marketing-service/lottery/getSendCashDetail')
