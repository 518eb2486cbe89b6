import { useState } from 'react'
import { useCountdown } from './useCountdown'

/** The wait before another code may be sent. `seconds` is 0 while none runs. */
export function useResendCountdown(waitSeconds = 60) {
  const total = waitSeconds * 1000
  const [isWaiting, setIsWaiting] = useState(false)
  const countdown = useCountdown({ milliseconds: isWaiting ? total : 0, onFinish: () => setIsWaiting(false) })
  return {
    seconds: isWaiting ? Math.round((countdown.remaining || total) / 1000) || 1 : 0,
    start: () => (isWaiting ? countdown.start() : setIsWaiting(true)),
    stop: () => setIsWaiting(false),
  }
}
