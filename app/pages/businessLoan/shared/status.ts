/** The status of a merchant's application. Other loans use different numbers. */
export enum BusinessLoanApplyStatus {
  /** There is no application yet. */
  NOT_ACTIVATED = -1,
  CREDIT_REVIEW = 0,
  /** Returned: the merchant can submit it again. */
  CREDIT_REJECTED = 1,
  CREDIT_FAILED = 2,
  /** After a failed application the merchant has to wait some days: both are the same status. */
  COOLING_PERIOD = CREDIT_FAILED,
  PDF_REVIEW = 3,
}

export const shouldNavigateToResubmit = (status?: number) => status === BusinessLoanApplyStatus.CREDIT_REJECTED

export const shouldNavigateToReview = (status?: number) => status === BusinessLoanApplyStatus.CREDIT_REVIEW

/**
 * Whether an application is approved or has failed. Takes the numbers of the merchant's records, which differ from
 * those above.
 */
export const isDecided = (recordStatus?: number | string) => [1, 2, 5].includes(Number(recordStatus))
