export const CreditLimitCenterApplySimpleStatus = {
  /** The task can be done now. */
  VERIFY: 'VERIFY',
  UNDER_REVIEW: 'UNDER_REVIEW',
  APPROVAL: 'APPROVAL',
  FAILED: 'FAILED',
  LIMIT_UNCHANGED: 'LIMIT_UNCHANGED',
  UNKNOWN: 'UNKNOWN',
} as const

export const CreditLimitCenterMaterialType = {
  NIN: 'NIN',
  BVN: 'BVN',
  /** The account's tiers. */
  T2_AUTH: 'T2_AUTH',
  T3_AUTH: 'T3_AUTH',
  PERSONAL_INFO: 'PERSONAL_INFO',
  BANK_STATEMENT: 'BANK_STATEMENT',
  PAYSLIP: 'PAYSLIP',
  EMPLOYMENT_OFFER: 'EMPLOYMENT_OFFER',
  KOVALO_CARD_CONTACT_VERIFY: 'KOVALO_CARD_CONTACT_VERIFY',
  LINKED_BANK_ACCOUNT: 'LINKED_BANK_ACCOUNT',
  UNKNOWN: 'UNKNOWN',
} as const

export const qbcardContactIncreaseResultUrl = '/kovalo-card/credit/increase-credit-result'

/** The product of contacts that raise the cash loan's amount. */
export const CONTACT_VERIFY = 'CONTACT_VERIFY'

/** The `applySource` of a task. */
export const TASK_SOURCE = 2

export const APPLY_FAILED_TEXT = 'Failed to apply, please try again later'
