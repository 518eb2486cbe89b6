/** Where a merchant's application stands. Other loans number theirs differently. */
export enum BusinessLoanApplyStatus {
  /** There is no application yet. */
  NOT_ACTIVATED = -1,
  CREDIT_REVIEW = 0,
  /** Returned: the merchant may hand it in again. */
  CREDIT_REJECTED = 1,
  CREDIT_FAILED = 2,
  /** A failed application is followed by days without a new one: both are one state. */
  COOLING_PERIOD = CREDIT_FAILED,
  PDF_REVIEW = 3,
}

export const shouldNavigateToResubmit = (status?: number) => status === BusinessLoanApplyStatus.CREDIT_REJECTED

export const shouldNavigateToReview = (status?: number) => status === BusinessLoanApplyStatus.CREDIT_REVIEW

/** Whether an application is approved or has failed, by the numbers of the merchant's records, which are not those above. */
export const isDecided = (recordStatus?: number | string) => [1, 2, 5].includes(Number(recordStatus))
