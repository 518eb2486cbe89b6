import { HOUR, useCountdown } from 'app/utils'
import { splitSeconds } from '../texts'

/** Counts down one hour from the moment the component mounts. Not related to any time of the server. */
export function useHourCountdown() {
  // Ticks are slightly late, so rounding down would skip a second.
  const { remaining } = useCountdown({ milliseconds: HOUR })
  return splitSeconds(Math.round(remaining / 1000))
}
