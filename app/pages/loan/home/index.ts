/** What the loan home offers to the other homes: its pop-ups, and the parts of its frame. */

export { cancelLoanHomeAlertCheck, checkLoanHomeAlerts, showFinancePopUpOnce } from './alerts/check'
export { useLoanHomeAlerts } from './alerts/useLoanHomeAlerts'
export { LoanHomeErrorView } from './components/LoanHomeErrorView'
export { LoanHomeNavRight } from './components/LoanHomeNavRight'
