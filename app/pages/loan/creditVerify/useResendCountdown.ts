import { useCountdown } from 'app/utils'
import { useState } from 'react'

const RESEND_AFTER = 60_000

/** The wait before another code may be sent. `seconds` is 0 while none runs. */
export function useResendCountdown() {
  const [isWaiting, setIsWaiting] = useState(false)
  const countdown = useCountdown({ milliseconds: isWaiting ? RESEND_AFTER : 0, onFinish: () => setIsWaiting(false) })
  return {
    seconds: isWaiting ? Math.round((countdown.remaining || RESEND_AFTER) / 1000) || 1 : 0,
    start: () => (isWaiting ? countdown.start() : setIsWaiting(true)),
    stop: () => setIsWaiting(false),
  }
}
