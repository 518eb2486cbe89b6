/** What this build does itself, and what it leaves to the host. Only tests and the simulator change them. */
export const LOAN_SWITCHES = {
  /** Credit applications run in the layer's credit engine, on hosts that are new enough. */
  USE_RN_CREDIT_APPLY: true,
  /** The layer checks whether the member may borrow now. */
  USE_RN_BORROW_PREPARE: false,
  /** The layer shows the loan home's pop-up alerts. */
  USE_RN_LOAN_HOME_ALERTS: false,
  /** The due alert and the coupon alert each show once a day at most. */
  ENABLE_LOAN_HOME_ALERT_DAILY_LIMIT: false,
  /** For developers: the check that runs once for each start of the layer can run again after three seconds. */
  DEBUG_FORCE_LOAN_HOME_AD_EVERY_TIME: false,
}
