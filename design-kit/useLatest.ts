import { useLayoutEffect, useRef } from 'react'

/** What the last drawing was given, for handlers and timers that outlive it. */
export function useLatest<T>(value: T) {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
