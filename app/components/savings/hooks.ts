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
 * For fees that depend on the day in Nigeria. Put `day` into the `key` of the page's loads. Call `hasPassed` when the
 * member presses the button: if the day is over, it returns true and changes `day`, which reloads everything.
 */
export function usePricedDay() {
  const today = useToday()
  const [day, setDay] = useState(() => nigerianDay())
  const hasPassed = () => {
    const newDay = nigerianDay()
    setDay(newDay)
    return newDay !== day
  }
  // The phone's day may begin at another hour. This only makes sure that a page which stays open overnight looks again.
  useEffect(() => void hasPassed(), [today])
  return { day, hasPassed }
}

const readNewcomer = async () => !!dataOf(await getTilloraNewcomer({ hideErrorToast: true })).tilloraMemberStatus

/** Whether the member has no Tillora account yet. */
export function useTilloraNewcomer() {
  const newcomer = useLoad(readNewcomer, { keepsFresh: true })
  /** For a press that pays into Tillora. Loads the answer if it is missing, and rejects if that fails. */
  async function ask() {
    if (newcomer.data !== undefined) return newcomer.data
    const isNewcomer = await withBlockingLoader(readNewcomer)
    newcomer.setData(isNewcomer)
    return isNewcomer
  }
  return { ...newcomer, ask }
}
