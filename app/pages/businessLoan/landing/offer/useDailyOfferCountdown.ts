import { readJson, writeJson } from 'app/platform/storage'
import { clockOf, formatLocalTime } from 'app/utils'
import { useEffect, useState } from 'react'
import { getUserKey } from '../../shared/host'

/** On the phone's clock, not Nigeria's. */
export const localDay = () => formatLocalTime(Date.now(), 'YYYY-MM-DD')

/** The time of the user's first visit today: now, unless an earlier one is stored. */
async function firstVisitOf(key: string) {
  const visit = { dateKey: localDay(), firstEnterAtMs: Date.now() }
  const stored = await readJson<Partial<typeof visit>>(key)
  if (stored?.dateKey === visit.dateKey && typeof stored.firstEnterAtMs === 'number') return stored.firstEnterAtMs
  await writeJson(key, visit)
  return visit.firstEnterAtMs
}

interface Options {
  totalSecondsPerDay?: number
  storageKeyPrefix?: string
  userKey?: string
}

/** Counts down from the user's first visit of the day. Re-renders its component every second. */
export function useDailyOfferCountdown(options: Options = {}) {
  const {
    totalSecondsPerDay = 86_399,
    storageKeyPrefix = 'BUSINESS_LOAN_PREAPPLY_OFFER_COUNTDOWN_V1',
    userKey,
  } = options
  const [secondsLeft, setSecondsLeft] = useState(totalSecondsPerDay)

  useEffect(() => {
    let isOpen = true
    let timer: ReturnType<typeof setInterval> | undefined
    void firstVisitOf(`${storageKeyPrefix}:${userKey || getUserKey()}`).then(start => {
      if (!isOpen) return
      // The phone's clock may have been set back.
      const passed = () => Math.max(0, Math.floor((Date.now() - start) / 1000))
      const tick = () => setSecondsLeft(Math.max(0, totalSecondsPerDay - passed()))
      tick()
      timer = setInterval(tick, 1000)
    })
    return () => {
      isOpen = false
      clearInterval(timer)
    }
  }, [storageKeyPrefix, totalSecondsPerDay, userKey])

  const { hours: hh, minutes: mm, seconds: ss } = clockOf(secondsLeft * 1000)
  return { secondsLeft, countdown: { hh, mm, ss } }
}
