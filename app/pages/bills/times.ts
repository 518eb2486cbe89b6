import { daysFromToday, formatLocalTime, type Time, type Today } from 'app/utils'

const NEAR_DAYS: Record<string, string> = { '0': 'Today', '-1': 'Yesterday' }

/** "Today, 03:07 PM", "Yesterday, 03:07 PM", else "Mar 05, 2025,03:07 PM"; empty for a missing time. */
export function createTimeString(time: Time, today: Today) {
  const day = NEAR_DAYS[String(daysFromToday(time, today))]
  return day ? `${day}, ${formatLocalTime(time, 'hh:mm A')}` : formatLocalTime(time, 'MMM DD, YYYY,hh:mm A')
}
