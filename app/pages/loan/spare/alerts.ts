import { checkLoanHomeAlerts } from '../home/alerts/check'
import { LOAN_SWITCHES } from '../shared/switches'

/** The products, as the quota service numbers them. */
export const QUOTA_ACCOUNT = { cashLoan: 1, yaCard: 2, installment: 3, qbcard: 4, businessLoan: 5 }

const DEBUG_REOPEN_MS = 3000

let hasChecked = false

/** Checks once for each start of the layer. */
export function showFinancePopUpOnce() {
  if (hasChecked) return
  hasChecked = true
  checkLoanHomeAlerts()
  if (!LOAN_SWITCHES.DEBUG_FORCE_LOAN_HOME_AD_EVERY_TIME) return
  setTimeout(() => {
    hasChecked = false
  }, DEBUG_REOPEN_MS)
}
