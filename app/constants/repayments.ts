/** The state of a repayment order. */
// UNCONFIRMED(back-end): these states.
export const REPAYMENT_STATUS_ENUM = { INIT: 0, REPAYMENT_SUCCESS: 1, FAILED: 2, REFUND_SUCCESS: 3 } as const

/** The state of one term of a repayment plan. */
export const REPAYMENT_STATUS = { Unpaid: 1, Overdue: 2, 'Paid Off': 3, 'Overdue Paid Off': 4 } as const

/** The unit of a loan's terms. */
// UNCONFIRMED(back-end): these units.
export const REPAY_FLAG = { DAY: 'DAY', WEEK: 'WEEK', MONTH: 'MONTH' } as const

/** A loan with an extension contract. */
export const LOAN_TYPE = { Extension: 2 } as const

/** The state of a job that raises the credit limit. */
// UNCONFIRMED(back-end): these states.
export const RAISE_JOB_STATUS = { NotApplied: 0, Pending: 1, Success: 2, Failed: 3 } as const
