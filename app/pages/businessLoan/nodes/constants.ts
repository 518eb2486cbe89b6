/** What the events of node pages say where the route says nothing. */
export const DEFAULT_SCENARIO = 'ApplyForCredit'
export const TRACKING_SOURCE = 'BusinessInformation'
