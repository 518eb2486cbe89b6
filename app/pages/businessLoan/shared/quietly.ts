/** Runs a caller's action, whose failure must not stop what comes after it. */
export function quietly(action?: () => unknown) {
  try {
    action?.()
  } catch {
    // The caller's own affair.
  }
}
