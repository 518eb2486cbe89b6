/*
 * Describes the data of the salary hub and sends its requests, all through `pageRequest`. The
 * three reads give just a url, while the four writes post. The fields of the replies are optional,
 * so code that uses them needs its own fallback, as model.ts does with 0 or '--'.
 */
import type { PlatformLink } from 'app/bridge/links'
import type { MinorUnits } from 'app/components/periods'
import { pageRequest } from 'app/request'

/** Amounts are minor units, rates are fractions, and months count from 1. */
export interface SalaryInfo {
  hasSalaryInput?: boolean
  /** The month of `monthlySalary`. */
  month?: number
  /**
   * A value of 100 is ₦1.00.
   */
  monthlySalary?: number
  annualIncome?: number
  bankCode?: string
  bankName?: string
  bankIconUrl?: string
  /** Whether a part of this month's salary was saved. If it is missing, neither tip shows. */
  hasDeposit?: boolean
  depositAmount?: number
  depositRate?: number
  /**
   * Multiplied by `monthlySalary` to get the suggested amount: 0.07 of 8,000,000 is 560,000 minor
   * units, or ₦5,600.
   */
  suggestedDepositRate?: number
  accountNumber?: string
}

export interface SteadyProduct extends PlatformLink {
  icon?: string
  iconDark?: string
  highlight?: string
  productName?: string
  /** The rate is a maximum. */
  upTo?: boolean
  rate?: number
}

export interface AdvancedProduct extends PlatformLink {
  riskType?: string
  fundName?: string
  trendChart?: string
  rate?: number
}

export interface SalaryBannerItem extends PlatformLink {
  picUrl?: string
  productName?: string
}

export interface SalaryLoanOffer extends PlatformLink {
  icon?: string
  productName?: string
  upTo?: boolean
  loanableAmount?: number
}

export interface MoreServiceItem extends PlatformLink {
  icon?: string
  description?: string
}

export interface SalaryProducts {
  steady?: SteadyProduct[]
  advanced?: AdvancedProduct[]
  banners?: SalaryBannerItem[]
  loan?: SalaryLoanOffer
  moreService?: MoreServiceItem[]
}

/**
 * One entry of a year's list. The year is not in it, so the caller has to remember which year it
 * asked for.
 */
export interface SalaryMonth {
  month?: number
  salaryAmount?: MinorUnits
}

export const getSalaryInfo = () =>
  pageRequest<SalaryInfo>({ url: '/api/finance-activity-product/v1/salary/hub/salaryInfo' })

export const getRecommendProducts = () =>
  pageRequest<SalaryProducts>({ url: '/api/finance-activity-product/v1/salary/hub/recommendProducts' })

export const getSalaryDetail = (year: number) =>
  pageRequest<SalaryMonth[]>({ url: `/api/finance-activity-product/v1/salary/hub/salaryDetail?year=${year}` })

/**
 * `isChooseBank` needs both the code and the name, so a bank saved without one of them does not
 * count as chosen.
 */
export const postBankInfo = (data: Pick<SalaryInfo, 'bankCode' | 'bankName' | 'bankIconUrl'>) =>
  pageRequest({ url: '/api/finance-activity-product/v1/salary/hub/saveBankInfo', method: 'post', data })

export const postDepositRecord = () =>
  pageRequest({ url: '/api/finance-activity-product/v1/salary/hub/depositRecord', method: 'post' })

/** Both salary requests need minor units as text. */
export const handleConfirmSalary = (monthlySalary: string) =>
  pageRequest({
    url: '/api/finance-activity-product/v1/salary/hub/inputSalary',
    method: 'post',
    data: { monthlySalary },
  })

/**
 * For a salary whose year is known; `dealMonthlySalary` sends year 0 to `handleConfirmSalary`
 * instead.
 */
export const updateMonthlySalary = (data: { salaryAmount: string; year: number; month?: number }) =>
  pageRequest({ url: '/api/finance-activity-product/v1/salary/hub/updateMonthlySalary', method: 'post', data })
