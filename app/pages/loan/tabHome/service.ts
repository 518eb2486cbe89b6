import type { PlatformLinks } from '../actions/jumpLinks'
import { loanRequest } from '../bank/request'
import type { AdvertisementIds, LoanHomeProduct, LoanNotice } from '../shared/homeModel'

/** The endpoints of the loan home with two tabs. Amounts are minor units, times ms. */

export interface LoanTabProduct extends LoanHomeProduct {
  androidLink2?: string
  // UNCONFIRMED(back-end): the fields from here on, which the normal card shows.
  /** On the corner of the button. */
  rateTag?: string
  couponTitle?: string
  couponButton?: string
  /** For `parseProductTheme`. */
  themeConfig?: unknown
  themeConfigDark?: unknown
}

export interface LoanTabOutstandingInfo extends PlatformLinks {
  title?: string
  subTitle?: string
  button?: string
  /** 1: it can be pressed. */
  enable?: number
  repaymentDate?: number
  waiverInfo?: unknown
  outstandingAccounts?: { billId?: number; cardNo?: string; loanProduct?: string }[]
  /** A query text. */
  jumpParams?: string
}

export interface LoanTabHomeData extends AdvertisementIds {
  productContentInfo?: LoanTabProduct[]
  outstandingContentInfo?: LoanTabOutstandingInfo
  notifyInfo?: LoanNotice
  /** The partner bank's logos. UNCONFIRMED(back-end): the two for the top. */
  topVMB?: string
  topVMBDark?: string
  bottomVMB?: string
  bottomVMBDark?: string
  showOnboarding?: boolean
  onboardingLight?: string[]
  onboardingDark?: string[]
}

/** A bill. */
export interface LoanTabRepaymentDetail {
  billId?: number | string
  loanNo?: string
  iosLink?: string
  androidLink?: string
  /** The current term is paid. */
  currentCleared?: boolean
  nextCycleInstallmentAmount?: number
  currentOutstandingAmount?: number
  totalOutstandingAmount?: number
  repaymentDateStamp?: number
  unpaidPenalty?: number
  waiverInfo?: unknown
}

/** An account with a debt. */
export interface LoanTabRepaymentItem {
  loanProduct?: string
  accountType?: number
  cardNo?: string
  productTitle?: string
  productIcon?: string
  productIconDark?: string
  title?: string
  outstandingBillCount?: number
  waiverInfo?: unknown
  detailList?: LoanTabRepaymentDetail[]
}

export interface LoanTabRepaymentData {
  repaymentList?: LoanTabRepaymentItem[]
}

/** Turns a failure into the state of a tab, even an expired sign-in. */
const ask = <T>(url: string) =>
  loanRequest<T>({ url, method: 'post', data: {}, hideErrorToast: true, alwaysSettles: true })

export const queryLoanTabHome = () => ask<LoanTabHomeData>('/api/scene-lending-product/loanTab/home')

export const queryLoanTabRepayment = () =>
  ask<LoanTabRepaymentData>('/api/scene-lending-product/loanTab/repayment/aggregate')

export const loanTabOnboardingRead = () => ask<unknown>('/api/scene-lending-product/loanTab/onboarding/read')
