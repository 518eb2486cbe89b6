/*
 * Requests the income totals, the calendar figures by year, month and day, and the product
 * breakdown for one date. These calls pass no flag against the error toast, unlike those of the
 * monthly report.
 */
import type { PlatformLink } from 'app/bridge/links'
import type { MinorUnits } from 'app/components/periods'
import { pageRequest } from 'app/request'

// UNCONFIRMED(back-end): the three amounts of this record.
export interface TotalIncome {
  isNoTotalIncome?: boolean
  totalIncome?: MinorUnits
  yesterdayIncome?: MinorUnits
  monthIncome?: MinorUnits
}

/**
 * Not exported: other modules get this type only through the result of `getIncomeBreakdown`.
 */
interface BreakdownRow extends PlatformLink {
  productName?: string
  income?: MinorUnits
}

export const getTotalIncome = () =>
  pageRequest<TotalIncome>({ url: '/api/finance-bff-product/v1/saving/finance/totalIncome' })

export const getIncomeCalendarYear = (year: number) =>
  pageRequest<{ year?: number; yearIncome?: MinorUnits }[]>({
    url: `/api/finance-bff-product/v1/saving/finance/incomeCalendarYear?year=${year}`,
  })

export const getIncomeCalendarMonth = (year: number) =>
  pageRequest<{ month?: number; monthIncome?: MinorUnits }[]>({
    url: `/api/finance-bff-product/v1/saving/finance/incomeCalendarMonth?year=${year}`,
  })

/**
 * Each row has a day and its income but no year or month, so the caller must keep the requested
 * pair to build a full date.
 */
export const getMonthlyIncome = (data: { year: number; month: number }) =>
  pageRequest<{ day?: number; dailyIncome?: MinorUnits }[]>({
    url: '/api/finance-bff-product/v1/saving/finance/monthlyIncome',
    method: 'post',
    data,
  })

// UNCONFIRMED(back-end): the path and the body of the breakdown.
/** `date` is YYYYMMDD for `type` 1, YYYYMM for 2 and YYYY for 3. */
export const getIncomeBreakdown = (data: { date: number; type: number }) =>
  pageRequest<BreakdownRow[]>({
    url: '/api/finance-bff-product/v1/saving/finance/incomeBreakdown',
    method: 'post',
    data,
  })
