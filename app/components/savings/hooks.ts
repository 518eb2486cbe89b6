import { withBlockingLoader } from 'app/bridge/hostLoader'
import { dataOf, useLoad } from 'app/request'
import { nigerianDay, useToday } from 'app/utils'
import { useEffect, useState } from 'react'
import { getInterestConfig, getTilloraNewcomer } from './service'

const readSwitch = async () => dataOf(await getInterestConfig()).switchStatus ?? 0

/** The interest switch, from `initialStatus` on: the member changes it on a web page. */
export const useInterestSwitch = (initialStatus = 0) =>
  useLoad(readSwitch, { given: initialStatus, keepsFresh: true }).data

/**
 * For fees that depend on the day in Nigeria. `day` belongs into the key of what a page reads; `hasPassed`, asked at the
 * press, is true when it is over, and has it all read again.
 */
export function usePricedDay() {
  const today = useToday()
  const [day, setDay] = useState(() => nigerianDay())
  const hasPassed = () => {
    const newDay = nigerianDay()
    setDay(newDay)
    return newDay !== day
  }
  // The phone's own day may begin at another hour: what matters is that the page has stood for a night.
  useEffect(() => void hasPassed(), [today])
  return { day, hasPassed }
}

const readNewcomer = async () => !!dataOf(await getTilloraNewcomer({ hideErrorToast: true })).tilloraMemberStatus

/** Whether the member has no Tillora account yet. */
export function useTilloraNewcomer() {
  const newcomer = useLoad(readNewcomer, { keepsFresh: true })
  /** For the press that pays into Tillora: asks again when the answer has not come, and rejects when it still does not. */
  async function ask() {
    if (newcomer.data !== undefined) return newcomer.data
    const isNewcomer = await withBlockingLoader(readNewcomer)
    newcomer.setData(isNewcomer)
    return isNewcomer
  }
  return { ...newcomer, ask }
}
