interface AlertCheck {
  start(): void
  cancel(): void
}

/** The checks of all mounted loan homes that show alerts. The last one belongs to the top screen. */
const checks: AlertCheck[] = []

/** Returns the function that removes it. */
export function bindAlertCheck(check: AlertCheck) {
  checks.push(check)
  return () => void checks.splice(checks.indexOf(check), 1)
}

/** Makes the loan home look for pop-ups again. */
export const checkLoanHomeAlerts = () => checks.at(-1)?.start()

/** Cancels a pop-up that is loading, and closes one that shows. */
export const cancelLoanHomeAlertCheck = () => checks.at(-1)?.cancel()
