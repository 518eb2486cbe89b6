import type { RouteEndType } from '../../shared/constants'

/** What a route needs of the credit run that it belongs to. */
export interface CreditRun {
  /** Whether a run that this layer started is under way. */
  isCreditFromRN(): boolean
  /** Whether its application was handed in. Its steps may still be open beneath the result. */
  isHandedIn(): boolean
  onRouteEndAction(endType: RouteEndType): void
  /** Gives the run up, with its route. */
  clearData(): void
}

const none: CreditRun = {
  isCreditFromRN: () => false,
  isHandedIn: () => false,
  onRouteEndAction() {},
  clearData() {},
}
let current = none

/** The credit manager registers itself, so that a step that the host opens does not load the whole engine. */
export const bindCreditRun = (run: CreditRun) => {
  current = run
}

export const creditRun = () => current
