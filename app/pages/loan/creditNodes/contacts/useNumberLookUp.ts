import { isVerdict } from 'app/request'
import { usePause } from 'app/utils'
import { useState } from 'react'
import { queryPhoneNumValid } from '../../api/applicationService'

/** Whether a mobile network knows the number. */
export const verifyPhoneWithApi = async (number: string) => !!(await queryPhoneNumValid(number)).data

/** How long a member waits for an answer, in ms. */
const PATIENCE = 10_000

/**
 * Looks phone numbers up: nothing comes when the question had no answer, which says nothing against a number. One that is
 * known stays so as long as the screen; any other is asked about again.
 */
export function useNumberLookUp() {
  const pause = usePause()
  const [asked] = useState(() => new Map<string, Promise<boolean | undefined>>())
  const ask = (number: string) =>
    Promise.race([
      verifyPhoneWithApi(number).catch(error => (isVerdict(error) ? false : undefined)),
      pause(PATIENCE).then(() => undefined),
    ])
  return (number: string) => {
    const answer = asked.get(number) ?? ask(number)
    asked.set(number, answer)
    void answer.then(isKnown => isKnown || asked.delete(number))
    return answer
  }
}
