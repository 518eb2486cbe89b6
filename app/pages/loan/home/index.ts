/** Shared with the other loan homes. */
export { useLoanHomeAlerts } from './alerts/useLoanHomeAlerts'
export { LoanHomeNavRight } from './components/LoanHomeNavRight'
