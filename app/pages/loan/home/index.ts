/** What the loan home offers to the other homes. */
export { useLoanHomeAlerts } from './alerts/useLoanHomeAlerts'
export { LoanHomeNavRight } from './components/LoanHomeNavRight'
