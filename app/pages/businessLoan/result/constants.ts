import { staticFile } from 'app/constants'

/** `checkStatus` of the route detail. For other values the rows and reasons decide the outcome. */
export const CHECK_STATUS = { APPROVED: 1, REJECTED: 2, RETURNED: 3, FINALLY_REJECTED: 5 } as const

// UNCONFIRMED(operations): the addresses of these pictures.
export const STATUS_PICTURES = {
  review: staticFile('business_loan_status_review.png'),
  approved: staticFile('business_loan_status_approved.png'),
  failed: staticFile('business_loan_status_failed.png'),
}

export const RESUBMIT_TITLE = 'Please Review the Following Reasons and Resubmit'
