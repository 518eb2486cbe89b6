import { HOUR, useCountdown } from 'app/utils'
import { splitSeconds } from '../texts'

/** Hours, minutes and seconds of an hour that begins when its view shows. It stands for no time of the server. */
export function useHourCountdown() {
  // Ticks come a little late: rounding down would skip a second.
  const { remaining } = useCountdown({ milliseconds: HOUR })
  return splitSeconds(Math.round(remaining / 1000))
}
