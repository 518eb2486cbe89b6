export const PAGE_SIZE = 10

/** The maximum number of plans in one application. */
export const MAX_SELECTED = 10

/** In minor units: for a target's advance, and if the back-end has no minimum. */
export const MIN_ADVANCE = 20_000

/** The daily rate of the fee for savings of less than a year. For longer ones it is lower. */
export const HIGHEST_DAILY_RATE = 0.003

export const FIXED_PLAN_TRANS_TYPE = 'r1'

export const DEFAULT_POLL_TIMEOUT = 3000

export enum BATCH_ITEM_STATUS {
  SUCCESS = 1,
  FAIL = 2,
  PENDING = 3,
  /** Only for a whole batch. */
  PARTIAL = 4,
}

export const SAVINGS_TYPE_TEXT: Record<string, string> = { FIXED: 'Fixed Savings', TARGET: 'Target Savings' }

export const ADVANCE_STATUS_TEXT: Record<string, string> = { ACTIVE: 'Active', REPAID: 'Repaid' }

export interface InfoText {
  title: string
  content: string
}

const FEE_RULE = 'Service fee accumulates daily until full repayment.\nCalculated as: Advance Amount x Daily Rate'

export const DUE_RULE =
  'If you do not complete repayment by the due date, any unrepaid amount will be automatically deducted from your savings plan at maturity.'

export const RATE_TITLE = 'Service Fee Daily Rate'

export const ADVANCE_INFO_TEXTS = {
  dailyRate: {
    title: RATE_TITLE,
    content:
      'If collateral is a savings plan with a duration shorter than 365 days, the rate is 0.3%. For a 365 days or more duration, the rate is 0.2%.',
  },
  serviceFee: { title: 'Service Fee', content: FEE_RULE },
}

/** For an advance that was paid out. */
export const DETAIL_INFO_TEXTS = {
  dailyRate: { title: 'Daily Service Fee', content: FEE_RULE },
  serviceFee: ADVANCE_INFO_TEXTS.serviceFee,
  totalServiceFee: {
    title: 'Total Service Fee',
    content: 'Calculated as: Advance Amount x Number of Days Used x Daily Rate',
  },
  totalRepayableAmount: {
    title: 'Total Repayable Amount',
    content:
      'You need to pay the full Total Repayable Amount in one go.\nCalculated as: Advance Amount + Total Service Fee',
  },
  startDate: { title: 'Start Date', content: 'The date this savings advance started.' },
  dueDate: { title: 'Due Date', content: DUE_RULE },
  repayment: { title: 'Repaid Date', content: DUE_RULE },
}

// UNCONFIRMED(web pages): this address.
export const TERMS_PAGE = '/h5/conditions/ng/savings-advance'
