import { onAppActiveChange } from 'app/platform/appState'
import { nigerianDay } from 'app/utils'
import { useEffect, useState } from 'react'
import { getInterestConfig } from './service'

/** The interest switch, read again on each return to the app: the member changes it on a web page. */
export function useInterestSwitch(initialStatus: number | undefined) {
  const [status, setStatus] = useState(initialStatus)
  useEffect(
    () =>
      onAppActiveChange(isActive => {
        if (!isActive) return
        getInterestConfig().then(
          ({ data }) => data && setStatus(data.switchStatus),
          () => {},
        )
      }),
    [],
  )
  return status
}

/**
 * For fees that depend on the day. `day` belongs into the key of what a page reads; `hasPassed`, asked at the press, is
 * true when it is over, and has it all read again.
 */
export function usePricedDay() {
  const [day, setDay] = useState(() => nigerianDay())
  const hasPassed = () => {
    const today = nigerianDay()
    setDay(today)
    return today !== day
  }
  return { day, hasPassed }
}
