import { useEffect, useEffectEvent, useState } from 'react'

/** Puts `callback` off: the returned function runs it once, `delay` ms later, unless the screen has closed by then. */
export function useDelayed(callback: () => void, delay: number) {
  const [due, setDue] = useState<object>()
  const run = useEffectEvent(callback)
  useEffect(() => {
    if (!due) return
    const timer = setTimeout(() => run(), delay)
    return () => clearTimeout(timer)
  }, [due])
  return () => setDue({})
}
