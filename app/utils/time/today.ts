import { onAppActiveChange } from 'app/platform/appState'
import { useSyncExternalStore } from 'react'
import { twoDigits } from '../text/numbers'

// Without the library for dates, which would then run with the first screen.
function getToday() {
  const now = new Date()
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-')
}

/**
 * Open pages look for the new day a minute after midnight: the phone's clock may run ahead of the back-end's, whose prices
 * would still be yesterday's. The seconds differ from phone to phone, so that not all ask at once.
 */
const SECONDS = Math.random() * 30
const nextMidnight = () => new Date().setHours(24, 1, SECONDS, 0)

/** Calls back soon after midnight, and when the member returns to the app on another day. Returns what ends this. */
export function onNewDay(handler: () => void): () => void {
  let day = getToday()
  let midnight: ReturnType<typeof setTimeout>
  function look() {
    clearTimeout(midnight)
    midnight = setTimeout(look, nextMidnight() - Date.now())
    if (day === getToday()) return
    day = getToday()
    handler()
  }
  look()
  // In the background a timer may stand still.
  const stop = onAppActiveChange(isActive => (isActive ? look() : clearTimeout(midnight)))
  return () => {
    clearTimeout(midnight)
    stop()
  }
}

/**
 * The day on the phone's clock, as a text for the date helpers. The screen is drawn again when it changes: React Compiler
 * would otherwise keep "in 2 days" for as long as the due time stays the same.
 */
export const useToday = () => useSyncExternalStore(onNewDay, getToday)
