import { ACCOUNT_TYPE, LOAN_PRODUCT } from 'app/constants'
import { pageRequest } from 'app/request'
import type { DebitAccount } from '../../api/autoRepaymentService'
import type { LoanDetail } from '../../api/recordsService'
import {
  type CreatedOrder,
  type PlanRequest,
  post,
  queryCurrentRepaymentPlan,
  type RepayOrderRequest,
} from '../service'

// Amounts are minor units, times ms.
// UNCONFIRMED(back-end): the paths of this file but those of `getAutoDebitAccountList` and `queryFaq`.

export const PHONE = { accountType: ACCOUNT_TYPE.MOBILE_INSTALLMENT }

/** The screen reports a refusal. */
const QUIET = { ...PHONE, hideErrorToast: true }

export interface VirtualAccount {
  virtualAccountNo?: string
  accountName?: string
  bankName?: string
}

/** The status of a financed phone. In a plan, the effect of a payment. */
export interface MobileInstallmentRepaymentInfo extends VirtualAccount {
  loanNo?: string
  cardNo?: string
  /** The amount due now. In a plan, its price. */
  unpaidAmount?: number
  totalUnpaidAmount?: number
  /** For the current period. */
  repayPlanAmount?: number
  /** The price of one day of use. */
  dayRepayAmount?: number
  /** The days that a plan pays for, and the three parts of its price. */
  unlockDay?: number
  totalDayRepayAmount?: number
  backWardSettleAmount?: number
  penalty?: number
  /** 1: the phone is locked, for `lockDay` days. */
  overDueStatus?: number
  lockDay?: number
  remainingDays?: number
  lockDate?: number | string
  /** 1: a partial payment unlocks the phone for some days. */
  tempUnlock?: number
  lastTerm?: boolean
  /** One of `REPAY_FLAG`. */
  loanTermSpanUnit?: string
  marketName?: string
  brand?: string
  type?: string
  /** UNCONFIRMED(back-end): this field. Its own fields may also stand here. */
  virtualAccount?: VirtualAccount
}

export const queryMobileInstallmentRepaymentInfo = () =>
  post<MobileInstallmentRepaymentInfo>(
    '/api/velto-service/hirePurchase/queryRepaymentInfo',
    { loanProduct: LOAN_PRODUCT.HIRE_PURCHASE },
    QUIET,
  )

/** The account to which a repayment can be transferred from any bank. Without a number if the back-end names none. */
export async function queryVirtualAccount(): Promise<VirtualAccount> {
  const { data } = await queryMobileInstallmentRepaymentInfo()
  const { virtualAccountNo, accountName, bankName } = data?.virtualAccount ?? data ?? {}
  return { virtualAccountNo, accountName, bankName }
}

export const queryPlan = (data: PlanRequest) => queryCurrentRepaymentPlan<MobileInstallmentRepaymentInfo>(data, QUIET)

export const createMobileInstallmentRepayOrder = (data: RepayOrderRequest) =>
  post<CreatedOrder>('/api/velto-service/hirePurchase/createRepayOrder', data, QUIET)

export interface RepaymentPlanTerm {
  currentTerm?: number
  repaymentDate?: number
  /** One of `REPAYMENT_STATUS`. */
  repaymentStatus?: number
  unpaidAmount?: number
  paidAmount?: number
  unPaidReschedulingFee?: number
  paidReschedulingFee?: number
}

export interface MobileInstallmentLoanDetail extends LoanDetail {
  /** The phone's price. */
  orderAmount?: number
  /** These three and the management fee were paid at the purchase. The deposit pays a part of the last term. */
  downPayment?: number
  membershipFee?: number
  guaranteeDepositFee?: number
  totalAmount?: number
  paidReschedulingFee?: number
  unPaidReschedulingFee?: number
  serviceFeeRatio?: number
  /** The rate of the management fee. */
  serviceFeeRate?: number
  maxServiceFee?: number
  minServiceFee?: number
  interestPrompt?: string
  repaymentPlanList?: RepaymentPlanTerm[]
}

export const queryLoanDetail = (data: { applyId?: string; billId?: number | string; loanNo?: string }) =>
  post<MobileInstallmentLoanDetail>('/api/velto-service/hirePurchase/queryLoanDetail', data, PHONE)

export interface Transaction {
  totalAmount?: number
  createTime?: number
  status?: number
}

export const queryMobileInstallmentTransactions = (data: { pageNum: number; pageSize: number }) =>
  post<{ list?: Transaction[]; total?: number }>('/api/velto-service/hirePurchase/queryRepayTransactions', data, PHONE)

/** Asks Kovalo's back-end, also where the partner bank serves the loans. */
export const getAutoDebitAccountList = () =>
  pageRequest<{ accountList?: DebitAccount[] }>({
    url: '/api/velto-service/api/v1/velto/query/auto-debit/account/list',
  })

/** Returns a JSON text for each scene. */
export const queryFaq = (data: { scenes: string[] }) =>
  post<Record<string, string>>('/api/velto-service/mainLoan/v1/queryBusinessConfig', data, PHONE)
