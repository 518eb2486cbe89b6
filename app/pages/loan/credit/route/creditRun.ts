import type { RouteEndType } from '../../shared/constants'

/** The part of the credit manager that a route uses. */
export interface CreditRun {
  /** Whether a run that this layer has started is active. */
  isCreditFromRN(): boolean
  /** Whether its application has been submitted. Its steps may still be mounted below the result. */
  isHandedIn(): boolean
  onRouteEndAction(endType: RouteEndType): void
  /** Ends the run and its route. */
  clearData(): void
}

const none: CreditRun = {
  isCreditFromRN: () => false,
  isHandedIn: () => false,
  onRouteEndAction() {},
  clearData() {},
}
let current = none

/** Called by the credit manager. So a step that the host opens does not have to load the whole engine. */
export const bindCreditRun = (run: CreditRun) => {
  current = run
}

export const creditRun = () => current
