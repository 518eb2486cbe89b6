/*
 * Collects what the alerts for a new cash or installment account display, and makes do with less
 * when the back-end does not answer. For a cash loan, the quota of the pop-up leads to a
 * sub-product and then to a repayment plan. Without the first the payload is "simple", and without
 * the second it carries example costs. For an installment loan, a single reply is laid over the
 * offer of the pop-up, field by field.
 */
import { nn_arr, parseFiniteNumber } from 'app/utils'
import { innerData } from '../../actions/model'
import { type CashLoanPlan, fetchCashFirstLoan, getCashLoanRepaymentPlan } from '../../api/cashLoanService'
import type { LoanHomePopUps } from '../../api/financeService'
import { type LoanProductSub, queryCashLoanData, queryInstallmentLoanData } from '../../api/homeService'
import { figure } from './figures'

/** The data of the alerts about a newly opened account. Amounts are minor units. None of these functions rejects. */

export interface DirectBorrowPayload {
  variant: 'directBorrow'
  amount: number
  productSubId: number
  /** If false, the figures below are examples, not the member's own costs. */
  hasRepaymentPlan: boolean
  loanTermDays?: number
  interestAmount?: number
  /** Before the discount. */
  interestOriginalAmount?: number
  serviceFee?: number
  stampDuty?: number
  stampDutyText?: string
}

export type CashLoanOpenPayload = { variant: 'simple'; amount: number } | DirectBorrowPayload

/** The sub-products that offer a first loan immediately. */
const FIRST_LOAN_SUB_IDS = [1, 3]
const FIRST_LOAN_SOURCE = 20

/**
 * Used only together with `hasRepaymentPlan: false`, which tells the card not to show them as real
 * costs.
 */
const EXAMPLE_COSTS = {
  loanTermDays: 30,
  serviceFee: 50000,
  interestAmount: 50000,
  interestOriginalAmount: 60000,
  stampDuty: 5000,
}

/**
 * The id comes under either of two spellings. If both are missing the result is NaN, which matches
 * none of the allowed ids.
 */
const subIdOf = (product: LoanProductSub) => Number(product.productSubId ?? product.productSubID)

/** The sub-product that offers the member exactly this amount as a first loan. */
async function findFirstLoan(loanAmount: number) {
  // Both queries run at once, and if either fails the whole search rejects. The caller then falls
  // back to "simple".
  const replies = await Promise.all([queryCashLoanData({}), queryInstallmentLoanData({})])
  // The first balance field that is present counts, even if it is 0. Cash products come before
  // installment ones, so they win when both match.
  const productSubId = replies
    .flatMap(reply => nn_arr(innerData(reply).productSubs))
    .filter(product => figure(product.availableBalance ?? product.amount ?? product.creditQuota) === loanAmount)
    .map(subIdOf)
    .find(id => FIRST_LOAN_SUB_IDS.includes(id))
  // An unreadable quota or balance becomes 0, so the two could match each other. The check for a
  // positive amount stops such a match here.
  if (!productSubId || loanAmount <= 0) return undefined
  const { firstLoan, canCredit, loanPreCheck } = innerData(
    await fetchCashFirstLoan({ productSubId, loanAmount, queryFirstLoan: true, loanSource: FIRST_LOAN_SOURCE }),
  )
  // All three conditions must hold, and the two flags must be exactly true, so a missing flag
  // means no direct loan.
  return firstLoan?.firstLoanFlag === true && canCredit?.can === true && loanPreCheck?.cardNo ? productSubId : undefined
}

async function findPlan(loanAmount: number) {
  const data = innerData(await getCashLoanRepaymentPlan({ loanAmount, ifUseBorrowAllDiscount: false }))
  // The list of plans can sit in three places, and the first one present is used. The selected
  // plan is preferred, then the first; an empty list gives undefined.
  const plans = nn_arr(
    data.cashRepayPlanAndCoupon?.calcRepayPlanForFCAndCouponDTOS ??
      data.infoList?.[0]?.calcRepayPlanForFCAndCouponDTOS ??
      data.calcRepayPlanForFCAndCouponDTOS,
  )
  return plans.find(plan => plan.select === true) ?? plans[0]
}

function costsOf(plan: CashLoanPlan) {
  // The original interest exists only with a discount: a sum of 50000 and a discount of 10000 give
  // 60000 to strike out. Otherwise it stays undefined and nothing is struck out.
  const interestAmount = parseFiniteNumber(plan.interestSum)
  const discount = figure(plan.discountInterestSum)
  return {
    loanTermDays: parseFiniteNumber(plan.loanDays),
    interestAmount,
    interestOriginalAmount: interestAmount !== undefined && discount > 0 ? interestAmount + discount : undefined,
    serviceFee: parseFiniteNumber(plan.serviceFeeSum),
    stampDuty: parseFiniteNumber(plan.stampDuty ?? plan.managementFeeSum),
    stampDutyText: typeof plan.stampDutyText === 'string' ? plan.stampDutyText : undefined,
  }
}

export async function resolveCashLoanOpen({ businessInfo }: LoanHomePopUps): Promise<CashLoanOpenPayload> {
  const amount = figure(businessInfo?.cashCreditQuota)
  const productSubId = await findFirstLoan(amount).catch(() => undefined)
  if (!productSubId) return { variant: 'simple', amount }
  const plan = await findPlan(amount).catch(() => undefined)
  if (!plan) return { variant: 'directBorrow', amount, productSubId, hasRepaymentPlan: false, ...EXAMPLE_COSTS }
  // UNCONFIRMED(back-end): the unit of a plan's amount. The credit result reads it as naira, so both are taken here.
  const planned = parseFiniteNumber(plan.loanAmount) ?? amount
  // With a quota of 500000, a plan of 5000 is the same amount in the larger unit, so the quota is
  // kept. A plan of 400000 does not match and is taken as it is. Rounding absorbs the
  // floating-point error of the multiplication.
  return {
    variant: 'directBorrow',
    amount: Math.round(planned * 100) === amount ? amount : planned,
    productSubId: parseFiniteNumber(plan.productSubId) ?? productSubId,
    hasRepaymentPlan: true,
    ...costsOf(plan),
  }
}

export interface InstallmentOpenPayload {
  amount: number
  /** The daily rate. */
  interestRatio?: number | string
  maxLoanDays?: number
  term?: number
  termSpan?: number
  /** "D" for days, otherwise months. */
  termSpanUnit?: string
}

export type InstallmentOpenAlertResult =
  { kind: 'open'; payload: InstallmentOpenPayload } | { kind: 'change'; payload: { allowJoinBorrow: boolean } }

/** The member's cash loan has become an installment loan with a repayment. */
export const INSTALLMENT_CHANGE_TRAFFIC = 'REPAYMENT_OPEN_INSTALLMENT_LOAN_DEL'

/** The account's own terms take precedence over those of the pop-up. */
export async function resolveInstallmentOpen(popUps: LoanHomePopUps): Promise<InstallmentOpenAlertResult> {
  const offer = popUps.installmentLoanInfo ?? {}
  // A failed query leaves `data` undefined, and each field below then falls back to the offer.
  const { data } = await queryInstallmentLoanData({}).catch(() => ({ data: undefined }))
  const { installmentLoanCardInfo: card, loanConfig: config } = data ?? {}
  if (offer.trafficChannel === INSTALLMENT_CHANGE_TRAFFIC) {
    const allowJoinBorrow = figure(data?.ifJointDebit ?? card?.ifJointDebit ?? config?.ifJointDebit) === 1
    return { kind: 'change', payload: { allowJoinBorrow } }
  }
  const { term, termSpan, termSpanUnit } = config?.riskLevelResp ?? {}
  const available = figure(card?.availableBalance)
  // The length of all terms in their own unit: 3 terms of 30 days give 90, 3 terms of 1 month give
  // 3. `periodUnit` recognises this product by multiplying again, so both calculations must stay
  // the same.
  const period = term != null && termSpan != null ? term * termSpan : undefined
  return {
    kind: 'open',
    payload: {
      amount: available > 0 ? available : figure(offer.creditQuota ?? offer.loanAmount),
      interestRatio: config?.loanRatio ?? offer.interestRatio,
      maxLoanDays: config?.maxLoanDays ?? period ?? offer.maxLoanDays ?? offer.termSpan,
      term: term ?? offer.term,
      termSpan: termSpan ?? offer.termSpan,
      termSpanUnit: termSpanUnit ?? offer.termSpanUnit,
    },
  }
}
