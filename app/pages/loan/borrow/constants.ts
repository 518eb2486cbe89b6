/** The minimum loan on a cash-loan account, in minor units, whatever the back-end says. */
export const CASH_ACCOUNT_MIN_LOAN_AMT_CENTS = 100_000

/** Loans are multiples of ₦100. */
export const AMOUNT_STEP = 10_000

/** An amount is priced once it has not changed for this time, in ms. */
export const TYPING_PAUSE = 280

/** The `reductionWay` of a plan with the discount for borrowing the whole limit. Such a plan has no coupon. */
export const BORROW_ALL_REDUCTION = 2

/** Events of the business loan's borrow page. */
export const BorrowEventName = { PAGE_SHOW: 'BusiLoanBorrowPageShow', PAGE_CLICK: 'BusiLoanBorrowPageClick' } as const

export const BorrowModuleName = {
  BACK: 'BusiLoanBorrowBackClick',
  AMOUNT_ALL: 'BusiLoanBorrowAmountAllClick',
  TERM: 'BusiLoanBorrowTermClick',
  REPAYMENT_PLAN: 'BusiLoanRepaymentPlanClick',
  REPAY_OPTION_DAILY: 'BusiLoanRepayOptionDailyClick',
  REPAY_OPTION_WEEKLY: 'BusiLoanRepayOptionWeeklyClick',
  REPAY_OPTION_DUE_DATE: 'BusiLoanRepayOptionDueDateClick',
  COUPON: 'BusiLoanCouponClick',
  RECEIVE_ACCOUNT: 'BusiLoanReceiveAccountClick',
  AGREEMENT: 'BusiLoanAgreementClick',
  AGREEMENT_CHECK: 'BusiLoanAgreementCheckClick',
  SUBMIT: 'BusiLoanBorrowSubmitClick',
} as const
