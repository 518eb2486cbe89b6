/*
 * Turns a priced loan into the three things that borrowing needs: the body of the order request,
 * the parameters of the checkout and those of the contract shown beforehand. All of them take the
 * amount from the loan itself, so what is signed, ordered and paid out agrees. The order and the
 * contract share the last repayment date and the discount fields, but the contract hides the
 * discount of an installment plan while the order still sends it.
 */
import { ACCOUNT_TYPE, AgreementType, PRODUCT_TYPE } from 'app/constants'
import { asReceived } from 'app/request'
import { accMul } from 'app/utils'
import type { BankCashierOrder } from '../../bank/sdk'
import {
  AGREEMENT_TAB_TITLES,
  type EarlyPayOption,
  earlyDeductOf,
  getDeductionAgreementTypeByEarlyPayOption,
} from '../agreements'
import { BORROW_ALL_REDUCTION } from '../constants'
import type { BorrowAllDiscount, RepaymentPlan } from '../service'
import { isBusinessLoanAccount } from './plans'

/**
 * A plan, with the amount that it was priced for. Build orders and contracts from this, never from the amount field.
 */
export interface PricedLoan {
  amount: number
  plan: RepaymentPlan
  discount?: BorrowAllDiscount
}

/** A priced loan, with the data that its screen adds. */
export interface Borrowing extends PricedLoan {
  loanProduct?: string
  /**
   * Decides, together with the plan's product, whether the contract states a number of terms.
   */
  accountType?: number
  /** The card number of the loan account that pays out. */
  payerAccountId?: string
  /**
   * Spread over the default `orderExtend` of the request, so a key such as `purpose` or `term`
   * given here replaces the default.
   */
  orderExtend?: object
  /**
   * Selects both the early deduction in the order and the second agreement in the contract, so the
   * two must come from the same loan object.
   */
  earlyPayOption?: EarlyPayOption
}

/**
 * Relies on the schedule being in order of date, because it takes the last row without comparing.
 * A missing or empty schedule gives undefined.
 */
const lastDateOf = (plan: RepaymentPlan) => plan.repaymentPlanList?.at(-1)?.repaymentDate

/** A plan has the borrow-all discount or its coupon, never both. The discount is sent in per cent. */
function discountFieldsOf({ plan, discount }: PricedLoan) {
  const { reductionWay, discountType, discountRatio, coupon } = plan
  if (reductionWay === BORROW_ALL_REDUCTION) {
    // A ratio of 0.07 must become exactly 7; plain floating-point multiplication by 100 would give
    // 7.000000000000001.
    return { discountType, couponDiscountInfo: accMul(discountRatio, 100), nominaValue: discount?.discountLimit }
  }
  return {
    discountType: coupon?.discountType,
    couponDiscountInfo: coupon?.couponDiscountInfo,
    nominaValue: coupon?.nominaValue,
  }
}

/**
 * The order of the spreads in `orderExtend` matters: the screen's own values replace the defaults,
 * then the agreement and the early deduction replace both. Those last two are left out entirely
 * when there is none, and a plan without a reduction is sent as 0.
 */
export function getOrderReq(loan: Borrowing, preOrderNo: string | null, agreementId?: string) {
  const { amount, plan, loanProduct } = loan
  const early = earlyDeductOf(plan.earlyDeductInfo, loan.earlyPayOption)
  return {
    amount,
    repaymentDate: lastDateOf(plan),
    preOrderNo,
    couponId: plan.coupon?.couponId,
    ...discountFieldsOf(loan),
    reductionWay: plan.reductionWay ?? 0,
    scene: 1,
    loanProduct,
    orderExtend: {
      largeRepaymentPlan: plan.repaymentPlanList && asReceived(plan.repaymentPlanList),
      purpose: null,
      term: plan.term,
      productSubId: plan.productSubId,
      freePasswordFlag: false,
      managementFee: plan.managementFeeSum,
      ...loan.orderExtend,
      ...(agreementId && { agreementId }),
      ...(early && {
        earlyDeductType: early.earlyDeductType,
        earlyDeductAmount: early.earlyDeductAmount,
        earlyDeductRatio: early.earlyDeductRatio,
      }),
    },
  }
}

/**
 * Each platform gets the same order number and amount under its own field names, so a change to
 * either value has to reach all three objects.
 */
export function checkoutOf({ amount, payerAccountId }: Borrowing, orderNo: string): BankCashierOrder {
  const bank = { orderNo, transType: 'j6', orderAmount: amount, isNoPullCashier: true, payerAccountId }
  return {
    bank,
    qbIos: {
      ...bank,
      orderType: '37',
      payTips: 'from Velto Cash Limit',
      isRedeemPoint: true,
      isUseCoupon: true,
      isNewCashInterface: true,
    },
    qbAndroid: { cl_borrow_order_id: orderNo, cl_borrow_amount: amount, mOrderNo: orderNo, mOrderAmount: amount },
  }
}

/**
 * Explicit nulls, spread in place of the discount when the plan is an installment product.
 */
const NO_DISCOUNT = { reductionWay: null, discountType: null, couponDiscountInfo: null, nominaValue: null }

/**
 * The parameters of `AgreementCommonPage` for a loan that does not exist yet; undefined for a plan without a schedule.
 */
export function agreementParamsOf(loan: Borrowing) {
  const { amount, plan, accountType, loanProduct } = loan
  const repaymentDate = lastDateOf(plan)
  if (!repaymentDate) return undefined
  const isInstallmentPlan = plan.productSubId === PRODUCT_TYPE.INSTALLMENT
  // Wider than the test that hides the discount: another product on an installment account states
  // its terms and keeps its discount.
  const hasTerms =
    isInstallmentPlan || accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN || isBusinessLoanAccount(accountType)
  // The plan's own `discountType` comes after the spread and wins, so for a coupon the contract
  // carries the plan's type where the order carries the coupon's.
  const discount = { ...discountFieldsOf(loan), reductionWay: plan.reductionWay, discountType: plan.discountType }
  return {
    tabTitles: [...AGREEMENT_TAB_TITLES],
    agreementTypes: [AgreementType.BORROW_CONTRACT, getDeductionAgreementTypeByEarlyPayOption(loan.earlyPayOption)],
    loanProduct,
    contractInfo: {
      loanAmount: amount,
      repaymentDate,
      couponId: plan.coupon?.couponId,
      largeLoanTerm: hasTerms ? plan.term : null,
      productSubId: plan.productSubId,
      ...(isInstallmentPlan ? NO_DISCOUNT : discount),
      accountType,
    },
  }
}
