import RNBridge from 'app/bridge'
import { weekInfoArry } from 'app/constants'
import { fromJson, getDayWithCode, getMonthData, nn_int, obtainDayInMonth } from 'app/utils'

export enum SaveFrequency {
  Daily = 1,
  Weekly = 2,
  Monthly = 3,
}

/** When a plan saves. Both days are kept while another frequency is chosen; 0 is none. */
export interface Schedule {
  frequency: SaveFrequency
  /** 1 Monday to 7 Sunday. */
  weekday: number
  dayOfMonth: number
}

type Code = number | string | undefined

/** From the two fields of a plan; daily without them. */
export function scheduleOf(savingFrequencyType?: Code, savingFrequencyDate?: Code): Schedule {
  const frequency = nn_int(savingFrequencyType) || SaveFrequency.Daily
  const day = nn_int(savingFrequencyDate)
  return {
    frequency,
    weekday: frequency === SaveFrequency.Weekly ? day : 0,
    dayOfMonth: frequency === SaveFrequency.Monthly ? day : 0,
  }
}

/** The day of the chosen frequency; a daily plan has 0. */
export const getSavingFrequencyDateByType = ({ frequency, weekday, dayOfMonth }: Schedule) =>
  ({ [SaveFrequency.Daily]: 0, [SaveFrequency.Weekly]: weekday, [SaveFrequency.Monthly]: dayOfMonth })[frequency] ?? 0

/** The request's fields for a schedule. */
export const scheduleFields = (schedule: Schedule) => ({
  savingFrequencyType: schedule.frequency,
  savingFrequencyDate: getSavingFrequencyDateByType(schedule),
})

/** "5th"; empty while none is chosen. */
export const dayOfMonthText = ({ dayOfMonth }: Schedule) => (dayOfMonth ? obtainDayInMonth(dayOfMonth) : '')

/** The error text for a weekly or monthly plan without a day; undefined when the schedule is complete. */
export function missingDayError({ frequency, weekday, dayOfMonth }: Schedule) {
  if (frequency === SaveFrequency.Weekly && !weekday) return 'Please select a day of the week'
  if (frequency === SaveFrequency.Monthly && !dayOfMonth) return 'Please select a day of the month'
}

/** "Daily", "Every Friday", "Monthly on the 5th". */
export function describeSchedule(schedule: Schedule) {
  const { frequency, weekday, dayOfMonth } = schedule
  if (frequency === SaveFrequency.Weekly) return weekday ? `Every ${getDayWithCode(weekday)}` : 'Weekly'
  if (frequency === SaveFrequency.Monthly) return dayOfMonth ? `Monthly on the ${dayOfMonthText(schedule)}` : 'Monthly'
  return 'Daily'
}

export interface PickerRow {
  stateCode: string
  stateName: string
}

/** Opens the host's picker at its first row. Resolves with undefined when the member leaves it. */
export const pickRow = (title: string, listData: PickerRow[]) =>
  RNBridge.showSingleColumnPopView({ listData, selectedIndex: 0, title }).then(
    row => (fromJson(row) ?? undefined) as PickerRow | undefined,
    () => undefined,
  )

/** Resolves with the weekday's code; with 0 when the member leaves the picker. */
export const showDayOfWeekDialog = async () =>
  nn_int((await pickRow('Select a Day of the Week', weekInfoArry))?.stateCode)

/** Every month has these days. */
const LAST_DAY = 28

/** Resolves with the day's number; with 0 when the member leaves the picker. */
export const showDayOfMonthDialog = (chosenDay: number) =>
  RNBridge.showCommonPopViewWithArray({
    listData: Array.from({ length: LAST_DAY }, (_, index) => obtainDayInMonth(index + 1)),
    selectedIndex: Math.min(Math.max(chosenDay, 1), LAST_DAY) - 1,
    title: 'Select a Day of the Month',
  }).then(getMonthData, () => 0)
