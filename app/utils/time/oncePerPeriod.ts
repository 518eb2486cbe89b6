import { readText, writeText } from 'app/platform/storage'
import dayjs from 'dayjs'

/** On the phone's clock; a week begins on Sunday. */
type CalendarPeriod = 'day' | 'week' | 'month' | 'year'

/**
 * Whether the notice with that key may show now. If it resolves with true, the notice counts as shown for this period.
 * Resolves with false when the storage fails.
 */
export async function isDueOncePer(period: CalendarPeriod, key: string) {
  const stored = await readText(key)
  if (stored === undefined || (stored && dayjs().isSame(Number(stored), period))) return false
  void writeText(key, String(Date.now()))
  return true
}

type Answer = (isDue: boolean) => void

export const openDialogOnceEveryPeriod = (
  { key, period }: { key: string; period?: CalendarPeriod | '' },
  callback: Answer,
) => void isDueOncePer(period || 'day', key).then(callback)

export const openDialogOnceEveryDay = (key: string, callback: Answer) => openDialogOnceEveryPeriod({ key }, callback)
