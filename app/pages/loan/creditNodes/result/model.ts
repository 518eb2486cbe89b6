import { LOAN_PRODUCT } from 'app/constants'
import type { ApplyStatusRecord, CashLoanPlan } from '../../api/cashLoanService'
import type { CashLoanData, InstallmentLoanData } from '../../api/homeService'

/** The host may pass the flags as texts. */
export interface CreditResultParams {
  loanProduct?: string
  creditApplyId?: string
  /** The Velto limit was applied for together with the cash loan. */
  duelOpen?: boolean | string
  isHighValueIncrease?: boolean | string
  /** The back-end's reply to a first application, or to one for a higher limit, as JSON text. */
  submitData?: string
  raiseAmountData?: string
  /** The page that an application for the card continues on. */
  successUrl?: string
  errorUrl?: string
}

export function panelOf({ loanProduct, submitData, isHighValueIncrease }: CreditResultParams) {
  if (loanProduct === LOAN_PRODUCT.KOVALO_CARD) return 'card'
  if (loanProduct === LOAN_PRODUCT.KOVALO_BUSINESS_LOAN) return 'business'
  if (loanProduct !== LOAN_PRODUCT.INSTALLMENT_LOAN) return 'cash'
  if (!submitData) return 'raise'
  return String(isHighValueIncrease) === 'true' ? 'highValue' : 'installment'
}

/** A granted application, with those of its terms that could be loaded. */
export interface Offer {
  record: ApplyStatusRecord
  cash?: CashLoanData
  installment?: InstallmentLoanData
  /** For a loan over the whole limit; empty for members who have borrowed before. */
  firstLoan?: { plan?: CashLoanPlan; discountLimit?: number }
}

/** `availableBalance` is undefined while the loan's terms are unknown. */
export function installmentFigures({ cash, installment }: Offer) {
  const { maxLoanDays = 0, loanRatio = 0, riskLevelResp = {} } = installment?.loanConfig ?? {}
  const { term = 0, termSpan = 0, termSpanUnit = 'M' } = riskLevelResp
  return {
    availableBalance: installment && (installment.installmentLoanCardInfo?.availableBalance ?? 0),
    installInterest: loanRatio,
    cashInterest: cash?.creditCard?.interestRatio ?? 0,
    maxLoanDays,
    term,
    termSpan,
    termSpanUnit,
  }
}

export function raiseFigures({ record, cash }: Offer) {
  const { creditLimit = 0, maxLoanDay = 0 } = record
  const { term = 0, termSpan = 0, termSpanUnit = 'D' } = record.veltoCashRiskLevel ?? {}
  const { cashExampleAmount = 0, cashMinInterestRate = 0 } = record.installmentLoanInfo ?? {}
  const { availableBalance = 0, exampleAmount = 0, exampleLoanDailyAmount = 0 } = cash?.productSubs?.[0] ?? {}
  const { tempQuota = 0, tempQuotaExpirationDate = 0 } = cash ?? {}
  return {
    ...{ creditLimit, maxLoanDay, term, termSpan, termSpanUnit },
    ...{ exampleAmount, exampleLoanDailyAmount, tempQuota, tempQuotaExpirationDate },
    availableBalance: cash && availableBalance,
    ...{ cashCreditLimit: creditLimit, cashExampleAmount, cashMinInterestRate },
  }
}

export function cashFigures({ record, firstLoan = {} }: Offer) {
  const { plan = {}, discountLimit = 0 } = firstLoan
  const {
    loanDays = 0,
    serviceFeeSum = 0,
    interestSum = 0,
    discountInterestSum = 0,
    stampDuty = 0,
    stampDutyText = '',
  } = plan
  const { couponId = '', discountType = 0, couponDiscountInfo = '' } = plan.coupon ?? {}
  return {
    ...{ loanDays, serviceFeeSum, interestSum, discountInterestSum, stampDuty, stampDutyText },
    ...{ couponId, couponDiscountType: discountType, couponDiscountInfo, discountLimit, nominaValue: discountLimit },
    creditLimit: record.creditLimit ?? 0,
    productSubId: Number(plan.productSubId ?? 0),
    // UNCONFIRMED(back-end): that the plan's amount is in naira, unlike all others. The agreement is drawn up for it.
    loanAmount: plan.loanAmount ?? 0,
    repaymentDate: plan.repaymentPlanList?.[0]?.repaymentDate ?? 0,
    reductionWay: plan.reductionWay,
    discountRatio: plan.discountRatio ?? 0,
  }
}

export type InstallmentFigures = ReturnType<typeof installmentFigures>
export type RaiseFigures = ReturnType<typeof raiseFigures>
export type CashFigures = ReturnType<typeof cashFigures>

/** "1 Day", "0 Day", "2 Days". */
export const spanText = (count: number, unit: string) => `${count} ${unit}${count > 1 ? 's' : ''}`
