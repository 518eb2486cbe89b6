import { loanRequest, type Manner, QUIET } from '../bank/request'
import type { WithdrawPreCheck } from './homeService'

/** The endpoints of the cash loan. Amounts are minor units. */

export const fetchCashFirstLoan = (data: {
  productSubId: number
  loanAmount: number
  queryFirstLoan: true
  loanSource: number
}) =>
  loanRequest<WithdrawPreCheck & { firstLoan?: { firstLoanFlag?: boolean } }>({
    url: '/api/velto-service/api/231215/queryWithdrawPreCheckV3',
    method: 'post',
    data,
    ...QUIET,
  })

export interface CashLoanPlan {
  /** The plan that the back-end proposes. */
  select?: boolean
  productSubId?: number
  loanAmount?: number
  loanDays?: number
  interestSum?: number
  discountInterestSum?: number
  serviceFeeSum?: number
  stampDuty?: number
  managementFeeSum?: number
  stampDutyText?: string
  /** 2: the discount for borrowing the whole limit, by `discountRatio`, a fraction. */
  reductionWay?: number
  discountRatio?: number
  coupon?: { couponId?: string; discountType?: number; couponDiscountInfo?: string }
  repaymentPlanList?: { repaymentDate?: number | string }[]
}

interface Plans {
  borrowAllDiscountInfo?: { discountLimit?: number }
  calcRepayPlanForFCAndCouponDTOS?: CashLoanPlan[]
}

/** The plans can be in any of three places. */
type CashLoanPlans = Plans & { cashRepayPlanAndCoupon?: Plans; infoList?: Plans[] }

export const getCashLoanRepaymentPlan = (data: { loanAmount: number; ifUseBorrowAllDiscount: boolean }) =>
  loanRequest<CashLoanPlans>({
    url: '/api/velto-service/v3/velto/cash/repayment-plan',
    method: 'post',
    data,
    ...QUIET,
  })

/** The status of an application. */
export interface ApplyStatusRecord {
  /** One of `APPLY_STATUS`. */
  applyStatus?: number
  /** 0: a person is reviewing the pending application. */
  checkStatus?: number
  /** Why it was refused. */
  respCode?: string
  applyRespCode?: string
  /** The granted credit has moved to another system. */
  migrateFlag?: boolean
  migrateUrl?: string
  creditLimit?: number
  productSubId?: number
  accountType?: number
  /** The terms of a raised offer. */
  veltoCashRiskLevel?: { term?: number; termSpan?: number; termSpanUnit?: string }
  maxLoanDay?: number
  installmentLoanInfo?: { cashExampleAmount?: number; cashMinInterestRate?: number }
}

export const queryApplyData = (data: { applyId: string }, manner?: Manner) =>
  loanRequest<ApplyStatusRecord>({
    url: '/api/cfront/cashLoan/queryApplyStatusV2',
    method: 'post',
    data,
    alwaysSettles: true,
    ...manner,
  })
