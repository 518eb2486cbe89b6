/** The scenario in the analytics of node pages if the route has none. */
export const DEFAULT_SCENARIO = 'ApplyForCredit'
export const TRACKING_SOURCE = 'BusinessInformation'
