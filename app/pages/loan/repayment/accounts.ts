import { APPLY_STATUS } from 'app/constants'
import { queryCashLoanData, queryCommonOutstanding, queryInstallmentLoanData } from '../api/homeService'
import type { OutstandingAccount } from '../shared/homeModel'
import { runningWaiverOf } from '../waiver'

/** The three loan accounts, with the fields that the repayment screens use. Amounts are minor units, times ms. */

export interface CurrentBill {
  billId?: number | string
  outstandingAmount?: number
  /** This period is paid; the outstanding amount belongs to the next one. */
  currentCleared?: boolean
}

/** "₦… a day for a loan of ₦…" */
interface Example {
  exampleAmount?: number
  exampleLoanDailyAmount?: number
}

interface Account {
  applyStatus?: number
  cardNo?: string
}

export interface CashAccount extends Account, Example {
  currentCashLoanBill?: CurrentBill & { unpaidPenalty?: number; repaymentDate?: number; waiverInfo?: unknown }
  creditCard?: { accountStatus?: number; cardNo?: string; repaymentDateStamp?: number }
  productSubs?: { productSubId?: number; maxLoanAmt?: number; maxLoanDay?: number }[]
}

export interface InstallmentItem {
  billId?: number | string
  loanNo?: string
  currentOutstandingAmount?: number
  totalOutstandingAmount?: number
  currentCleared?: boolean
  repaymentDateStamp?: number
  unpaidPenalty?: number
  waiverInfo?: unknown
}

export interface InstallmentAccount extends Account {
  currentRepaymentDetail?: { loanAreasDetailList?: InstallmentItem[] }
  installmentLoanCardInfo?: { cardNo?: string }
  multiLoanInfo?: unknown
  loanConfig?: {
    availableAmount?: number
    maxLoanDays?: number
    minLoanAmount?: number
    /** Per day, as a fraction. */
    loanRatio?: number
    riskLevelResp?: { term?: number; termSpan?: number; termSpanUnit?: string }
  }
}

export interface BusinessAccount extends Account {
  currentRepaymentDetail?: {
    unpaidAmount?: number
    unpaidPenalty?: number
    repaymentDate?: number
    cashRepaymentInfo?: CurrentBill
  }
  currentLoanCardInfo?: { billId?: number | string; cardNo?: string; accountStatus?: number }
  loanConfig?: Example & { availableAmount?: number; maxLoanDays?: number }
}

const QUIET = { hideErrorToast: true, alwaysSettles: true }

export const loadCashAccount = async () => (await queryCashLoanData<CashAccount>({}, QUIET)).data

export const loadInstallmentAccount = async (request = {}) =>
  (await queryInstallmentLoanData<InstallmentAccount>(request, QUIET)).data

export const loadBusinessAccount = async () =>
  (await queryCommonOutstanding<BusinessAccount>({ productId: 'KBL' }, QUIET)).data

const NOT_OPEN: unknown[] = [APPLY_STATUS.INACTIVE, APPLY_STATUS.PENDING, APPLY_STATUS.FAILED]

export const hasUsableLoan = (account?: Account) => !!account && !NOT_OPEN.includes(account.applyStatus)

const isOwed = (bill: { waiverInfo?: unknown } = {}, amount?: number) => !!amount || !!runningWaiverOf(bill)

export const owesOnCash = (account?: CashAccount) =>
  hasUsableLoan(account) && isOwed(account?.currentCashLoanBill, account?.currentCashLoanBill?.outstandingAmount)

export const owesOnInstallment = (account?: InstallmentAccount) =>
  hasUsableLoan(account) && !!account?.currentRepaymentDetail?.loanAreasDetailList?.length

export const owesOnBusiness = (account?: BusinessAccount) =>
  hasUsableLoan(account) && !!account?.currentRepaymentDetail?.unpaidAmount

/** As the loan home lists it. */
export type ListedAccount = OutstandingAccount & { waiverInfo?: unknown }

export const owesOnListed = (account: ListedAccount) => isOwed(account, account.billOutstandingAmount)
