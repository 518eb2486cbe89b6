/** A refusal whose `respMsg` the savings screens show in an alert, not in a toast. */
export const FB_OPEN_ERROR_CODE = 'fb_open_error_code'

/** A limit of this size means "no limit". Also used if the server leaves a limit out. */
export const UNLIMITED = 999999999

export const ONE_DAY_INTERVAL = 86_400_000
/** The shortest duration of a target with daily deposits. */
export const START_DAILY_INTERVAL = 7 * ONE_DAY_INTERVAL
/** The shortest duration of a target with weekly or monthly deposits. */
export const START_INTERVAL = 31 * ONE_DAY_INTERVAL
export const START_UPDATE_INTERVAL = 32 * ONE_DAY_INTERVAL
/** The longest duration of a target. */
export const END_INTERVAL = 500 * ONE_DAY_INTERVAL

/** The format of the host's pickers. The codes start with "1". */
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

/** The accounts that a plan can take its money from. */
export enum SourceType {
  BALANCE = 'Kovalo Balance Only',
  TILLORA = 'Tillora Only',
  ALL = 'Kovalo Balance and Tillora',
}

/** Account types of the back-end and the checkout. */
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

/** Storage key, after a fund's id: when its risk reminder last showed. */
export const SHOW_INVEST_KEY = 'show_invest_key'
/** Storage key, followed by the member's id: the member's limits for targets. */
export const TARGET_SAVING_CONFIG_KEY = 'targetSaving_config'

/** For the bar charts of the earnings: the width of one bar's column, the height, and the zero line. */
export const ITEM_WIDTH = 36
export const CHART_HEIGHT = 147
export const BASELINE_Y = CHART_HEIGHT / 2
