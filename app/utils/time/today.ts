import { onAppActiveChange } from 'app/platform/appState'
import { useSyncExternalStore } from 'react'
import { twoDigits } from '../text/numbers'

// Without the date library, which would then load with the first screen.
function getToday() {
  const now = new Date()
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-')
}

/**
 * Open pages reload a minute after midnight, not at once: the phone's clock may be ahead of the back-end's, which would
 * still return yesterday's prices. The seconds are random, so that not all phones send their requests at the same time.
 */
const SECONDS = Math.random() * 30
const nextMidnight = () => new Date().setHours(24, 1, SECONDS, 0)

/** Calls back soon after midnight, or when the member returns to the app on a new day. Returns the unsubscribe function. */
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
  // Timers may be paused in the background.
  const stop = onAppActiveChange(isActive => (isActive ? look() : clearTimeout(midnight)))
  return () => {
    clearTimeout(midnight)
    stop()
  }
}

/**
 * The day on the phone's clock, as a text for the date helpers. The screen re-renders when it changes. Without it, React
 * Compiler would keep a memoised "in 2 days" for as long as the due time stays the same.
 */
export const useToday = () => useSyncExternalStore(onNewDay, getToday)
