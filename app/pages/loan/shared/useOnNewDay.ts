import { onAppActiveChange } from 'app/platform/appState'
import { nigerianDay } from 'app/utils'
import { useEffect, useEffectEvent } from 'react'

/** Calls back when the member returns on another day: what a loan costs, and what is owed, is worked out by the day. */
export function useOnNewDay(callback: () => unknown) {
  const renew = useEffectEvent(callback)
  useEffect(() => {
    let day = nigerianDay()
    return onAppActiveChange(isActive => {
      const today = nigerianDay()
      if (!isActive || today === day) return
      day = today
      renew()
    })
  }, [])
}
