import { pageRequest } from 'app/request'
import { type AboutDebt, loanRequest } from '../bank/request'
import { withLoanNumbers } from '../shared/numbers'

/** The history of a member's loans. Amounts are minor units, times ms. */

export interface CreditChange {
  desc?: string
  createTime?: number
  /** Above 0 the limit was raised. */
  changeQuota?: number
}

/** Never goes to the partner bank, although the loan home requests the same path there. */
export const creditManagement = () =>
  pageRequest<CreditChange[]>({ url: '/api/loan/api/v1/cashLoan/queryRaiseRecord', method: 'get' }).then(
    withLoanNumbers,
  )

/** The costs of a loan, or of one of its terms. */
export type LoanCosts = Partial<Record<`${'paid' | 'unpaid'}${'Interest' | 'ServiceFee' | 'Penalty'}`, number>>

export interface LoanTerm extends LoanCosts {
  /** From 1. */
  currentTerm?: number
  /** One of `REPAYMENT_STATUS`. */
  repaymentStatus?: number
  repaymentDate?: number
  settlementTime?: number
  principal?: number
}

/** The early deductions that a merchant has chosen. */
export interface EarlyDeductResultInfo {
  selectedDesc?: string
  deductLabel?: string
  earlyDeductAmount?: number | null
  deductUnit?: string
  leftOnDueDateDesc?: string
}

/** UNCONFIRMED(back-end): the fields from `repaymentPlanList` on. */
export interface LoanDetail extends LoanCosts {
  loanNo?: string
  accountType?: number
  /** One of `LOAN_TYPE`. */
  loanType?: number
  productSubId?: number
  loanAmount?: number
  discountInterestSum?: number
  /** Both are taken off the payout. */
  managementFee?: number
  stampDuty?: number
  /** The account that the loan was paid to. */
  loanAccount?: string
  loanStartDate?: number
  loanEndDate?: number
  extensionRepaymentDate?: number
  loanDays?: number
  /** For a day, as a fraction. */
  interestRatio?: number
  largeLoanTerm?: number
  repaymentDate?: number
  couponId?: string
  reductionWay?: number
  discountType?: number
  couponDiscountInfo?: number
  nominaValue?: number
  repaymentPlanList?: LoanTerm[]
  totalTerm?: number
  /** The amount that is still to be repaid. */
  // UNCONFIRMED(back-end): that a waiver is taken off already.
  unpaidAmount?: number
  stampDutyText?: string
  earlyDeductType?: number
  earlyDeductResultInfo?: EarlyDeductResultInfo
  /** For `useWaiverInfo`. */
  waiverInfo?: unknown
}

/** The loan of a financed phone needs its `accountType`. */
export const loanAmountDetail = (data: { loanNo?: string; applyId?: string }, about?: Partial<AboutDebt>) =>
  loanRequest<LoanDetail>({
    url: '/api/cfront/cashLoan/query/borrow_detail',
    method: 'post',
    data,
    alwaysSettles: true,
    ...about,
  })

export { loanAmountDetail as queryBorrowDetail }

export interface BorrowRecord {
  loanNo?: string
  loanAmount?: number
  createTime?: number
  /** One of `REPAYMENT_STATUS`; 0 or a missing value means paid off. */
  repaymentStatus?: number
  unpaidAmount?: number
}

export const loanAmountRecords = (data: { pageNum: number; pageSize: number }, options?: { hideErrorToast: true }) =>
  pageRequest<{ list?: BorrowRecord[] }>({
    url: '/api/cfront/cashLoan/query/borrow_record',
    method: 'post',
    data,
    ...options,
  }).then(withLoanNumbers)

export interface RepaymentDetail {
  loanNo?: string
  /** From here on only for a financed phone: the days of use that the payment has unlocked. */
  unlockDay?: number
  repaymentAmount?: number
  postpayOrder?: { amount?: number; createTime?: number }
  dayRepayAmount?: number
  /** The part of the payment that went to arrears. */
  backWardSettleAmount?: number
  penalty?: number
}

export const repaymentDetail = <Detail = RepaymentDetail>(
  data: { cardNo?: string; reference?: string; payId?: string },
  about: AboutDebt,
) =>
  loanRequest<Detail>({
    url: '/api/cfront/cashLoan/query/repayment/detail',
    method: 'post',
    data,
    alwaysSettles: true,
    ...about,
  })
