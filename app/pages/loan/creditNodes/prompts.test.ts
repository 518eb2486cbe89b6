import { expect, test, vi } from 'vitest'
import { isTimestampExpired, saveTimestamp } from './prompts'

test('a prompt returns after three days', async () => {
  const hour = 3_600_000
  const now = Date.now()
  vi.setSystemTime(now)
  expect(await isTimestampExpired('offer')).toBe(true)
  await saveTimestamp('offer')
  vi.setSystemTime(now + 71 * hour)
  expect(await isTimestampExpired('offer')).toBe(false)
  vi.setSystemTime(now + 73 * hour)
  expect(await isTimestampExpired('offer')).toBe(true)
  vi.useRealTimers()
})
