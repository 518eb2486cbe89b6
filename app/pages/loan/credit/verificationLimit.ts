import { getSignedInUser } from 'app/bridge'
import { readText, writeText } from 'app/platform/storage'
import dayjs from 'dayjs'

/**
 * Counts today's attempts at verifying the account, by the phone's calendar. Resolves with false after `limit`
 * attempts, and when the count cannot be stored.
 */
export async function cacheFailTimes(limit: number): Promise<boolean> {
  const key = `verify_account_cache_${getSignedInUser().phoneNumber ?? ''}_`
  const today = dayjs().format('YYYY-MM-DD-')
  const stored = await readText(key)
  if (stored === undefined) return false
  const attempts = stored?.includes(today) ? Number(stored.replace(today, '')) || 0 : 0
  return attempts < limit && writeText(key, `${today}${attempts + 1}`)
}
