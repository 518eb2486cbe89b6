import { withBlockingLoader } from 'app/bridge/hostLoader'
import { onAppActiveChange } from 'app/platform/appState'
import { dataOf, useLoad } from 'app/request'
import { nigerianDay } from 'app/utils'
import { useEffect, useState } from 'react'
import { getInterestConfig, getTilloraNewcomer } from './service'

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

const readNewcomer = async () => !!dataOf(await getTilloraNewcomer()).tilloraMemberStatus

/** Whether the member has no Tillora account yet. */
export function useTilloraNewcomer() {
  const newcomer = useLoad(readNewcomer)
  /** For the press that pays into Tillora: asks again when the answer has not come, and rejects when it still does not. */
  async function ask() {
    if (newcomer.data !== undefined) return newcomer.data
    const isNewcomer = await withBlockingLoader(readNewcomer)
    newcomer.setData(isNewcomer)
    return isNewcomer
  }
  return { ...newcomer, ask }
}
