/** What this build does itself, and what the host does instead. Only tests and the simulator change these. */
export const LOAN_SWITCHES = {
  /** Credit applications run in the layer's credit engine, if the host is new enough. */
  USE_RN_CREDIT_APPLY: true,
  /** The layer checks whether the member may borrow now. */
  USE_RN_BORROW_PREPARE: false,
  /** The layer shows the loan home's pop-up alerts. */
  USE_RN_LOAN_HOME_ALERTS: false,
  /** Limits the due alert and the coupon alert to one a day each. */
  ENABLE_LOAN_HOME_ALERT_DAILY_LIMIT: false,
  /** For developers: repeats the check that otherwise runs once per start, after three seconds. */
  DEBUG_FORCE_LOAN_HOME_AD_EVERY_TIME: false,
}
