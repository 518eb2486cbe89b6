/** Screens that something opens and nobody has built yet: one a line, sorted. Whoever builds one takes it off. */
export interface PlannedRoutes {
  AddContactResult: true
  FinanceEarnings: true
  FinanceManager: true
  KovaloPremium: true
  LoanLimitCenter: true
  LoanRepaymentRecords: true
}
