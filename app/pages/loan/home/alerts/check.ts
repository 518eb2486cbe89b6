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
