import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { twoDigits } from '../text/numbers'

/** A time in ms as a clock shows it: two digits each, and more for 100 hours and above. */
export function clockOf(milliseconds: number) {
  const total = Math.max(Math.floor(milliseconds / 1000), 0)
  return {
    hours: twoDigits(Math.floor(total / 3600)),
    minutes: twoDigits(Math.floor((total % 3600) / 60)),
    seconds: twoDigits(total % 60),
  }
}

interface CountdownSettings {
  milliseconds: number
  onFinish?: () => void
  /** Between two ticks, in ms. */
  interval?: number
}

/**
 * Counts down on the phone's clock. It starts when the component mounts, and again whenever `milliseconds` changes. Every
 * tick reads the clock, so time spent in the background counts.
 */
export function useCountdown({ milliseconds, onFinish, interval = 1000 }: CountdownSettings) {
  const [remaining, setRemaining] = useState<number>()
  const ticking = useRef<ReturnType<typeof setInterval>>(undefined)
  const finish = useEffectEvent(() => onFinish?.())

  const stop = () => clearInterval(ticking.current)
  const reset = () => {
    stop()
    setRemaining(Math.max(milliseconds, 0))
  }
  const start = () => {
    reset()
    if (milliseconds <= 0) return finish()
    const deadline = Date.now() + milliseconds
    ticking.current = setInterval(() => {
      const left = deadline - Date.now()
      setRemaining(Math.max(left, 0))
      if (left > 0) return
      stop()
      finish()
    }, interval)
  }
  useEffect(() => {
    start()
    return stop
  }, [milliseconds, interval])

  return { ...clockOf(remaining ?? 0), remaining: remaining ?? 0, isFinished: remaining === 0, start, stop, reset }
}
