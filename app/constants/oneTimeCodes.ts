/** How a one-time code is sent: the `voiceSms` of the request. */
// UNCONFIRMED(back-end): `SMS` and `VOICE`.
export const SMS_TYPE = { SMS: 1, VOICE: 2, EMAIL: 3 } as const

/** The purpose of a one-time code: the `businessType` of the request. */
// UNCONFIRMED(back-end): these codes.
export const SMS_BUSINESS_TYPE = {
  LOAN_PHONE: 34,
  BUSINESS_LOAN_EMAIL: 35,
  ISSUE_CARD_TYPE: 36,
  CARD_DETAILS: 37,
} as const
