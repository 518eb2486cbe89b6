/*
 * Derives from the calendar's fields which day is current, what its button says and does, and how
 * a cell looks. The functions are pure, so the same reply gives the same screen.
 */
import { type CheckInCalendar, type CheckInDay, CheckInStatus } from './service'

/** The day that the prize line is about. */
export const currentDay = ({ signInDetailList: days = [] }: CheckInCalendar = {}) =>
  days.find(day => day.isShowCurentTag) ?? days.find(day => day.isToday)

type DayButton = { label: string; action?: 'checkIn' | 'showTasks' }

const BUTTONS = new Map<unknown, DayButton>([
  [CheckInStatus.Open, { label: 'Claim', action: 'checkIn' }],
  [CheckInStatus.CheckedIn, { label: 'Claimed' }],
  [CheckInStatus.MakeUp, { label: 'Re-Claim', action: 'checkIn' }],
  [CheckInStatus.NeedsTask, { label: 'Re-Claim', action: 'showTasks' }],
])

export const buttonOf = (day: CheckInDay | undefined): DayButton =>
  day?.isFutureDay ? { label: 'Claimed' } : (BUTTONS.get(day?.checkInStatus) ?? { label: 'Unclaimed' })

export function lookOf({ checkInStatus, isStreakDay }: CheckInDay) {
  // Has to come before the streak test: a streak day that is checked in would otherwise still
  // count as 'streak' and keep its prize covered.
  if (checkInStatus === CheckInStatus.CheckedIn) return 'checkedIn'
  if (isStreakDay) return 'streak'
  return checkInStatus === CheckInStatus.MakeUp || checkInStatus === CheckInStatus.NeedsTask ? 'makeUp' : 'default'
}
