// A file that is exported by name runs when it is first used: hooks, and files that need the decimal or date library.
// `export *` runs a file at start-up. For files as small as these, that takes no measurable time.

export * from './data/logging'
export * from './data/model'
export * from './data/parameters'
export * from './data/readers'
export * from './interaction/taps'
export { useFormScroll } from './interaction/useFormScroll'
export { useIsOpen } from './interaction/useIsOpen'
export { useOneAtATime } from './interaction/useOneAtATime'
export * from './layout/colors'
export * from './layout/platform'
export * from './layout/scaling'
export * from './layout/scroll'
export * from './layout/styles'
export { useKeyboardHeight } from './layout/useKeyboardHeight'
export { useNavigationBar, usePageContainer } from './layout/usePageContainer'
export { useScreenWidth } from './layout/useScreenWidth'
export * from './money/amounts'
export { accAdd, accDiv, accMul, accSub, Exact, readDecimal } from './money/decimals'
export * from './money/transactionStatus'
export * from './text/letters'
export * from './text/masks'
export * from './text/names'
export * from './text/numbers'
export * from './text/phoneNumbers'
export * from './text/validators'
export { ageOf } from './time/age'
export {
  DAY,
  DisplayFormatEnum,
  dateFmt,
  daysFromToday,
  fetchShareDateWithColor,
  fetchShareDateWithOverdue,
  formatDateTime,
  formatDateTimeFriendly,
  formatLocalTime,
  formatTimestamp,
  getDateFormatAbsolute,
  getDayWithCode,
  getMonthData,
  HOUR,
  HourFormatEnum,
  intervalDiffDays,
  isToday,
  isYesterday,
  nigerianDay,
  obtainDayInMonth,
  type Time,
  type Today,
} from './time/dates'
export { isDueOncePer, openDialogOnceEveryDay, openDialogOnceEveryPeriod } from './time/oncePerPeriod'
export { useToday } from './time/today'
export { clockOf, useCountdown } from './time/useCountdown'
export { useInterval } from './time/useInterval'
export { usePause } from './time/usePause'
export { useResendCountdown } from './time/useResendCountdown'
export * from './time/wait'
