import { onAppActiveChange } from 'app/platform/appState'
import { useInterval } from 'app/utils'
import { useEffect, useState } from 'react'
import { getWaiverCountdownParts, parseWaiverInfo, type WaiverCountdownParts } from './model'

/** A timer that is set for longer, in ms, fires at once. */
const LONGEST_TIMER = 2 ** 31 - 1

/** Looks at the clock whenever the record is another one, or the view has been woken. */
function judge(raw: unknown, wokenAt: number) {
  const offer = parseWaiverInfo(raw)
  const isActive = !!offer?.waiverEnable && offer.validUntil > Math.max(wokenAt, Date.now())
  return { waiverInfo: isActive ? offer : undefined, isActive, isExpired: !!offer && !isActive }
}

/** The waiver of a record at this moment, for who acts on it. */
export const runningWaiverOf = (record: { waiverInfo?: unknown }) => judge(record.waiverInfo, 0).waiverInfo

/** The waiver of a record while it runs. The view is woken at its end, or when the app comes back: timers may stand still. */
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

/** The time left. Looks at the clock every second, and draws its view anew only when `shown` gives something else. */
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
