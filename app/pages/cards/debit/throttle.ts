import { readText, writeText } from 'app/platform/storage'
import { ageOf, DAY } from 'app/utils'

/**
 * Whether a dialog may show now: once every `days` times 24 hours. If it resolves with true, that counts as shown. Also
 * true when the storage fails.
 */
export async function shouldShowByDays(id: string, days: number | string) {
  const period = Number(days) * DAY
  if (!id || !Number.isFinite(period) || period <= 0) return true
  const key = `ATM_CARD_DIALOG_TIME:${id}`
  if (ageOf(Number(await readText(key))) < period) return false
  await writeText(key, String(Date.now()))
  return true
}
