import type { Time } from 'app/utils'

// Amounts are minor units and rates fractions throughout.

export type AdvanceKind = 'FIXED' | 'TARGET'

/** A list may arrive as the `list` of a record, or on its own. */
export type Listed<Row, More = object> = Row[] | ({ list?: Row[] } & More)

export interface PlanKey {
  productType?: string
  uniqueId?: string
}

/** A fixed-savings plan or a target that can secure an advance. */
export interface CollateralPlan extends PlanKey {
  productName?: string
  maxAdvanceAmount?: number | string
  principal?: number
  maturityTime?: Time
}

export interface BatchResultItem extends PlanKey {
  productName?: string
  allocatedAmount?: number
  itemStatus?: number
  advanceNo?: string
  orderId?: string
}

export interface AdvanceKey {
  advanceNo?: string
  productType?: string
}

export interface UnpaidAdvance extends AdvanceKey {
  totalRepayableAmount?: number
  startDate?: Time
  dueDate?: Time
}

export interface RepaidAdvance extends AdvanceKey {
  totalRepayableAmount?: number
  repaidTime?: Time
}

export interface AdvanceOrder {
  orderId?: string
  paymentAmount?: number
}

export interface RepayOrder extends AdvanceOrder {
  repayPrincipal?: number
  repayInterest?: number
}

/** The result of a payout or a repayment. */
export interface OrderRecord {
  payStatus?: number
  amount?: number
  paymentAmount?: number
  advanceNo?: string
  transType?: string
  completionTime?: Time
  failReason?: string
}

/** Compares an advance on one plan with breaking the plan. */
export interface BreakFigures {
  maxAdvanceAmount?: number
  /** The amount that the plan pays at maturity. */
  totalPayback?: number
  currentPrincipal?: number
  advanceDailyFeeRate?: number
  earlyWithdrawalAmount?: number
  earlyWithdrawalFee?: number
  earlyWithdrawalFeeRate?: number
}

// UNCONFIRMED(back-end): the fields from here on, and that a target's `preAdvance` holds `BreakFigures`.

export interface PlanDetail extends BreakFigures {
  planName?: string
  maturityTime?: Time
  minAdvanceAmount?: number
}

/** The parameters from a target's detail page. */
export interface TargetOffer extends BreakFigures {
  targetName?: string
  actualSaveTotalAmount?: number
  incomeEndDate?: Time
}

export interface FeeQuote {
  dailyFeeRate?: number
  /** Per day. */
  serviceFee?: number
}

export interface MixPreview {
  minAdvanceAmount?: number
  maxAdvanceAmount?: number
}

export interface BatchResult {
  overallStatus?: number | string
  applyTime?: Time
  items?: BatchResultItem[]
}

/** The plan that secures an advance. A fixed plan has `planOrderNo`, a target has `tsId`. */
export interface BackingPlan extends CollateralPlan {
  planOrderNo?: string
  tsId?: string
}

export interface AdvanceRecord extends UnpaidAdvance, RepaidAdvance, FeeQuote {
  status?: string
  advanceAmount?: number
  daysUsed?: number
  totalServiceFee?: number
  plan?: BackingPlan
}
