/** The checkout's code for the repayment of a loan. */
export const REPAYMENT_TRANS_TYPE = 'j7'

/** In minor units. A smaller repayment is only possible if the debt is smaller. */
export const MIN_REPAYMENT = 10_000
export const BELOW_MINIMUM_TEXT = 'The minimum repayment amount is ₦100'
