import { ACCOUNT_TYPE, APPLY_STATUS } from 'app/constants'
import { wait } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { queryCashLoanData, queryCommonOutstanding, queryInstallmentLoanData } from '../api/homeService'
import type { OutstandingAccount } from '../shared/homeModel'
import { runningWaiverOf } from '../waiver'
import type { RepayData } from './service'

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
  currentCashLoanBill?: CurrentBill & {
    loanNo?: string
    unpaidPenalty?: number
    repaymentDate?: number
    waiverInfo?: unknown
  }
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

/** The bills to which the back-end attaches its waivers; undefined if they could not be read. */
async function waivableBills(accountType?: number): Promise<{ loanNo?: string; waiverInfo?: unknown }[] | undefined> {
  try {
    if (accountType === ACCOUNT_TYPE.CASH_LOAN) return [(await loadCashAccount())?.currentCashLoanBill ?? {}]
    if (accountType !== ACCOUNT_TYPE.INSTALLMENT_LOAN) return []
    return (await loadInstallmentAccount())?.currentRepaymentDetail?.loanAreasDetailList ?? []
  } catch {
    return undefined
  }
}

/** How long a debt waits for the data of its account if it can show without, in ms. */
const PATIENCE = 3000

/**
 * Adds a loan's running waiver to its debt. It is in the data of the account: if its type is known, both load at once.
 * If that data cannot be read, the debt counts as one without a waiver. But the promise rejects if the page has `shown`
 * a waiver that still runs, or if the debt is 0: a loan that is waived in full may read as repaid, although the member
 * still has to accept the offer.
 */
export async function withWaiver(asked: Promise<RepayData>, accountType?: number, shown: RepayData = {}) {
  const read = keepAsker(waivableBills)
  const early = accountType && read(accountType)
  const debt = await asked
  if (runningWaiverOf(debt)) return debt
  const reading = early || read(debt.accountType)
  const isNeeded = !!runningWaiverOf(shown) || !(debt.totalUnpaidAmount ?? debt.unpaidAmount)
  const bills = await (isNeeded ? reading : Promise.race([reading, wait(PATIENCE).then(() => undefined)]))
  if (!bills && isNeeded) throw new Error('The waiver is unknown')
  const bill = bills?.find(({ loanNo = debt.loanNo }) => loanNo === debt.loanNo)
  return { ...debt, waiverInfo: bill && runningWaiverOf(bill) }
}

const NOT_OPEN: unknown[] = [APPLY_STATUS.INACTIVE, APPLY_STATUS.PENDING, APPLY_STATUS.FAILED]

export const hasUsableLoan = (account?: Account) => !!account && !NOT_OPEN.includes(account.applyStatus)

const isOwed = (bill: { waiverInfo?: unknown } = {}, amount?: number) => !!amount || !!runningWaiverOf(bill)

export const owesOnCash = (account?: CashAccount) =>
  hasUsableLoan(account) && isOwed(account?.currentCashLoanBill, account?.currentCashLoanBill?.outstandingAmount)

export const owesOnInstallment = (account?: InstallmentAccount) =>
  hasUsableLoan(account) && !!account?.currentRepaymentDetail?.loanAreasDetailList?.length

export const dueOnBusiness = ({ currentRepaymentDetail: detail }: BusinessAccount = {}) =>
  detail?.unpaidAmount ?? detail?.cashRepaymentInfo?.outstandingAmount

export const owesOnBusiness = (account?: BusinessAccount) => hasUsableLoan(account) && !!dueOnBusiness(account)

/** As the loan home lists it. */
export type ListedAccount = OutstandingAccount & { waiverInfo?: unknown }

export const owesOnListed = (account: ListedAccount) => isOwed(account, account.billOutstandingAmount)
