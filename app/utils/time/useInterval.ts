import { useEffect, useEffectEvent } from 'react'

/** Calls back every `delay` ms while the screen is mounted; pauses while `delay` is missing. */
export function useInterval(callback: () => void, delay: number | null | undefined) {
  const tick = useEffectEvent(callback)
  useEffect(() => {
    if (typeof delay !== 'number') return
    const timer = setInterval(() => tick(), delay)
    return () => clearInterval(timer)
  }, [delay])
}
