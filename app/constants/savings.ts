/** A refusal whose `respMsg` the savings screens show in an alert, not in a toast. */
export const FB_OPEN_ERROR_CODE = 'fb_open_error_code'

/** A limit of this size is no limit; it also stands in for one that the server leaves out. */
export const UNLIMITED = 999999999

export const ONE_DAY_INTERVAL = 86_400_000
/** The shortest span of a target that is saved for daily. */
export const START_DAILY_INTERVAL = 7 * ONE_DAY_INTERVAL
/** The shortest span of a target that is saved for weekly or monthly. */
export const START_INTERVAL = 31 * ONE_DAY_INTERVAL
export const START_UPDATE_INTERVAL = 32 * ONE_DAY_INTERVAL
/** The longest span of a target. */
export const END_INTERVAL = 500 * ONE_DAY_INTERVAL

/** As the host's pickers take their rows: the codes count from "1". */
const pickerRows = (names: string[]) => names.map((stateName, index) => ({ stateCode: String(index + 1), stateName }))

export const weekInfoArry = pickerRows(['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'])

export const fundingSourceArry = pickerRows(['Kovalo Balance', 'Tillora', 'Kovalo Balance and Tillora'])

export const savingFrequencyType = [
  { value: 'Daily', key: 1 },
  { value: 'Weekly', key: 2 },
  { value: 'Monthly', key: 3 },
]

export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]

/** The accounts from which a plan takes its money. */
export enum SourceType {
  BALANCE = 'Kovalo Balance Only',
  TILLORA = 'Tillora Only',
  ALL = 'Kovalo Balance and Tillora',
}

/** Account types, as the back-end and the checkout know them. */
export enum PayeeAccountType {
  KOVALO_BALANCE = 1,
  TILLORA = 40,
  SPEND_SAVE = 45,
  LOCKORA = 58,
}

export const CREATE_TARGET_MENUS = [
  { type: 1, title: 'Private Target', describe: 'Only you can view and save toward this goal' },
  { type: 2, title: 'Public Target', describe: 'Others can view and join, saving individually' },
]
export const CREATE_TARGET_SUCCESS = 'Target created successfully'
export const ADJUST_TARGET_SUCCESS = 'Target adjusted successful'
export const TargetSaving_WELL_DONE =
  "Well done! You've already reached your target amount. Keep saving until end date to earn higher interest!"

/** A link inside a sentence. */
export const TERMS_CONDITIONS = ' Terms and Conditions '
export const ACCEPT_TC = 'Please Accept Terms and Conditions'

/** Storage key, behind a fund's id: when its risk reminder was last shown. */
export const SHOW_INVEST_KEY = 'show_invest_key'
/** Storage key, before the member's id: the member's limits for targets. */
export const TARGET_SAVING_CONFIG_KEY = 'targetSaving_config'

/** The earnings bar charts: the slot of one bar, the height, and the zero line. */
export const ITEM_WIDTH = 36
export const CHART_HEIGHT = 147
export const BASELINE_Y = CHART_HEIGHT / 2
