import { onAppActiveChange } from 'app/platform/appState'
import { useInterval } from 'app/utils'
import { useEffect, useState } from 'react'
import { getWaiverCountdownParts, parseWaiverInfo, type WaiverCountdownParts } from './model'

/** The longest delay of a timer, in ms: a longer one fires at once. */
const LONGEST_TIMER = 2 ** 31 - 1

/** Decides whether a record's waiver is running. */
function judge(raw: unknown, wokenAt: number) {
  const offer = parseWaiverInfo(raw)
  const isActive = !!offer?.waiverEnable && offer.validUntil > Math.max(wokenAt, Date.now())
  return { waiverInfo: isActive ? offer : undefined, isActive, isExpired: !!offer && !isActive }
}

/** A record's waiver if it is running now. For event handlers; components use `useWaiverInfo`. */
export const runningWaiverOf = (record: { waiverInfo?: unknown }) => judge(record.waiverInfo, 0).waiverInfo

/**
 * A record's waiver while it runs. Re-renders at its end, and when the app becomes active: timers may have been
 * suspended.
 */
export function useWaiverInfo(record: { waiverInfo?: unknown } | null | undefined) {
  const [wokenAt, setWokenAt] = useState(0)
  const state = judge(record?.waiverInfo, wokenAt)
  const end = state.waiverInfo?.validUntil
  useEffect(() => {
    if (!end) return
    const wake = () => setWokenAt(Date.now())
    const timer = setTimeout(wake, Math.min(Math.max(end - Date.now(), 1), LONGEST_TIMER))
    const stopListening = onAppActiveChange(wake)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [end, wokenAt])
  return state
}

const partsAfter = (validUntil: number, drawnAt: number) =>
  getWaiverCountdownParts(validUntil, Math.max(drawnAt, Date.now()))

/** The remaining time. Checks the clock every second, but only re-renders when the result of `shown` changes. */
export function useWaiverCountdown(validUntil: number, shown: (parts: WaiverCountdownParts) => unknown) {
  const [drawnAt, setDrawnAt] = useState(0)
  const parts = partsAfter(validUntil, drawnAt)
  const tick = () => {
    const now = getWaiverCountdownParts(validUntil)
    if (!now || !parts || shown(now) !== shown(parts)) setDrawnAt(Date.now())
  }
  useInterval(tick, parts ? 1000 : null)
  return parts
}
