import { onAppActiveChange } from 'app/platform/appState'
import dayjs from 'dayjs'
import { useSyncExternalStore } from 'react'

/** A calendar day on the phone's clock: "2026-03-05". */
export type Day = `${number}-${number}-${number}`

export const today = () => dayjs().format('YYYY-MM-DD') as Day

/** Calls back at midnight, and when the member returns to the app on another day. Returns what ends this. */
export function onNewDay(handler: () => void): () => void {
  let day = today()
  let midnight: ReturnType<typeof setTimeout>
  function look() {
    clearTimeout(midnight)
    midnight = setTimeout(look, dayjs().endOf('day').diff() + 1)
    if (day === today()) return
    day = today()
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

/** The day on the phone's clock. The screen is drawn again when it changes. */
export const useToday = () => useSyncExternalStore(onNewDay, today)
