/** Runs a caller's function, and ignores its errors: the code after it must still run. */
export function quietly(action?: () => unknown) {
  try {
    action?.()
  } catch {
    // The caller has to handle it.
  }
}
