/** A table in which each value equals its name. */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Key in Name]: Key }

/** Loan products: the `loanProduct` of requests and records. */
// UNCONFIRMED(back-end): the texts of CASH_INSTANT_LOAN, YA_CARD, HIRE_PURCHASE, LOAN_WITHDRAW and OUPAY_INFO_AUTH.
export const LOAN_PRODUCT = named(
  'CASH_LOAN',
  'CASH_INSTANT_LOAN',
  'INSTALLMENT_LOAN',
  'KOVALO_BUSINESS_LOAN',
  'KOVALO_CARD',
  /** The Velto card-credit line. */
  'YA_CARD',
  /** Phone financing. */
  'HIRE_PURCHASE',
  /** A withdrawal that needs the credit engine. */
  'LOAN_WITHDRAW',
  /** Verification of the member's account at another wallet. */
  'OUPAY_INFO_AUTH',
)

/** Loan accounts: the `accountType` of records. */
export const ACCOUNT_TYPE = {
  /** The Velto card-credit line. */
  VELTO: 6,
  CASH_LOAN: 7,
  INSTALLMENT_LOAN: 9,
  /** Phone financing. */
  MOBILE_INSTALLMENT: 11,
  KOVALO_CARD: 13,
  BUSINESS_LOAN: 14,
} as const

/** Where a credit application was made: the `applySource` of requests. */
export const APPLY_SOURCE = {
  /** This app. */
  Kovalo: 2,
} as const

/** The state of a credit application. */
// UNCONFIRMED(back-end): these states.
export const APPLY_STATUS = { INACTIVE: 0, PENDING: 1, ACTIVE: 2, FAILED: 3 } as const

/** The state of a loan account. */
// UNCONFIRMED(back-end): OVERDUE and FROZEN.
export const ACCOUNT_STATUS = { NORMAL: 0, OVERDUE: 1, FROZEN: 2 } as const

/** The types of plan of an account: the `productSubId` of records. */
export const PRODUCT_TYPE = { CASH: 1, INSTALLMENT: 2, SHORT_CASH: 3 } as const

/** The result of a borrow order's checkout, and of its payout. Any other number means that it is in progress. */
// UNCONFIRMED(back-end): both sets of states.
export const PAY_STATUS = { SUCCESS: 1, FAILED: 2, CLOSED: 4 } as const
export const WITHDRAW_STATUS = { FAILED: 2, CLOSED: 4 } as const

/** Whether repayment dates are added to the member's calendar. Neither may be 2, which means "not loaded yet". */
// UNCONFIRMED(back-end): these states.
export const CALENDAR_REMIND_STATUS = { OFF: 0, ON: 1 } as const

/** Route names of loan screens that other features open. */
export const RN_ROUTER = named(
  'LoanBorrowHome',
  'LoanBorrowVeltoLoan',
  'LoanFullWaiverClearedResult',
  'LoanOutstandingBill',
  'LoanRepayHome',
  'LoanRepayMix',
  'MobileInstallmentDailyRepaymentHome',
)

/** Route names of the business-loan screens. */
export const BUSINESS_LOAN_ROUTES = named(
  'BusinessInfo',
  'BusinessInfoUnified',
  'BusinessLoanApproved',
  'BusinessLoanCreditApplyCompt',
  'BusinessLoanCreditLimit',
  'BusinessLoanCreditPreApply',
  'BusinessLoanCreditUseInfo',
  'BusinessLoanGuarantorBoostApplication',
  'BusinessLoanGuarantorStatus',
  'BusinessLoanNodeContactInfo',
  'BusinessLoanPre',
  'BusinessLoanPurpose',
  'BusinessLoanRejection',
  'BusinessLoanResult',
  'BusinessLoanResultDetail',
  'BusinessLoanReview',
  'IncreaseLoanPurpose',
  'LoanBusinessInfo',
)

/** The purpose for which a merchant's business information is loaded or saved. */
// UNCONFIRMED(back-end): these sources.
export const BUSINESS_INFO_SOURCE = {
  CreditFlow: 'CREDIT_FLOW',
  /** A correction of the contact before a limit increase or a reassessment. */
  PreVerifyForIncrease: 'PRE_VERIFY_FOR_INCREASE',
} as const

/** The loan agreements of the back-end, by their type in requests. */
export const AgreementType = {
  ...named(
    'CREDIT_CONTRACT',
    'PRIVACY_AGREEMENT',
    'BORROW_CONTRACT',
    'DEDUCTION_AGREEMENT',
    /** The mandate of a business loan that is repaid daily or weekly. */
    'DEDUCTION_AGREEMENT_V2',
    'TERMS_AND_CONDITIONS',
    'QB_DATA_SHARING_NOTICE',
    /** The partner bank's authorisation agreement. */
    'VELTO_VOD_AUTHORIZATION',
  ),
  /** In the back-end this type ends with a blank. */
  EXTENSION_CONTRACT: 'EXTENSION_CONTRACT ',
} as const
