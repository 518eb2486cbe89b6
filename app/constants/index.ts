export * from './claims'
export * from './loans'
export * from './oneTimeCodes'
export * from './repayments'
export * from './responses'
// Exported by name, so that the file only runs with the first savings screen.
export {
  ACCEPT_TC,
  ADJUST_TARGET_SUCCESS,
  BASELINE_Y,
  CHART_HEIGHT,
  CREATE_TARGET_MENUS,
  CREATE_TARGET_SUCCESS,
  END_INTERVAL,
  FB_OPEN_ERROR_CODE,
  fundingSourceArry,
  ITEM_WIDTH,
  MONTHS,
  ONE_DAY_INTERVAL,
  PayeeAccountType,
  SHOW_INVEST_KEY,
  SourceType,
  START_DAILY_INTERVAL,
  START_INTERVAL,
  START_UPDATE_INTERVAL,
  savingFrequencyType,
  TARGET_SAVING_CONFIG_KEY,
  TargetSaving_WELL_DONE,
  TERMS_CONDITIONS,
  UNLIMITED,
  weekInfoArry,
} from './savings'
export * from './staticFiles'
export * from './transactions'
export * from './webPages'
