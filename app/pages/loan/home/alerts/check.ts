import { LOAN_SWITCHES } from '../../shared/switches'

interface AlertCheck {
  start(): void
  cancel(): void
}

/** Those of the loan homes that are open and show alerts; the last one is on top. */
const checks: AlertCheck[] = []

/** Returns the function that takes it out again. */
export function bindAlertCheck(check: AlertCheck) {
  checks.push(check)
  return () => void checks.splice(checks.indexOf(check), 1)
}

/** Has the loan home ask for pop-ups once more. */
export const checkLoanHomeAlerts = () => checks.at(-1)?.start()

/** A pop-up that is on its way does not come, and one that shows goes. */
export const cancelLoanHomeAlertCheck = () => checks.at(-1)?.cancel()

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
