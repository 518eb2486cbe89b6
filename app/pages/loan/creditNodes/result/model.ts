import { LOAN_PRODUCT } from 'app/constants'
import type { ApplyStatusRecord, CashLoanPlan } from '../../api/cashLoanService'
import type { CashLoanData, InstallmentLoanData } from '../../api/homeService'

/** The host may hand the flags over as texts. */
export interface CreditResultParams {
  loanProduct?: string
  creditApplyId?: string
  /** The Velto limit was applied for together with the cash loan. */
  duelOpen?: boolean | string
  isHighValueIncrease?: boolean | string
  /** What the back-end answered, as JSON text: to a first application, or to one for a higher limit. */
  submitData?: string
  raiseAmountData?: string
  /** Where an application for the card goes on. */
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

/** A granted application, with as much of its terms as could be read. */
export interface Offer {
  record: ApplyStatusRecord
  cash?: CashLoanData
  installment?: InstallmentLoanData
  /** Over the whole limit; empty for whoever has borrowed before. */
  firstLoan?: { plan?: CashLoanPlan; discountLimit?: number }
}

/** `availableBalance` is missing as long as the loan's terms are not known. */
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
