import { readText, writeText } from 'app/platform/storage'
import { EXCLUSIVE_REMINDER_DEBUG_ALWAYS_SHOW } from './constants'

/** If the storage fails the reminder does not show: otherwise it would show every time. */
export async function shouldShowExclusiveReminder(key?: string) {
  if (!key || EXCLUSIVE_REMINDER_DEBUG_ALWAYS_SHOW) return !!key
  const stored = await readText(key)
  return stored !== undefined && stored !== '1'
}

export async function markExclusiveReminderShown(key?: string) {
  if (key && !EXCLUSIVE_REMINDER_DEBUG_ALWAYS_SHOW) await writeText(key, '1')
}
