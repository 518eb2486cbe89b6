/** The state of a safety-guarantee claim. */
// UNCONFIRMED(back-end): these states.
export const FeedbackStatusEnum = {
  'Under Review': 1,
  'Awaiting Additional Information': 2,
  Successful: 3,
  Rejected: 4,
} as const
