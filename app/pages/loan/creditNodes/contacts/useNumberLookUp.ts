import { isVerdict } from 'app/request'
import { usePause } from 'app/utils'
import { useState } from 'react'
import { queryPhoneNumValid } from '../../api/applicationService'

/** Whether the number belongs to a mobile network. */
export const verifyPhoneWithApi = async (number: string) => !!(await queryPhoneNumValid(number)).data

/** The longest wait for an answer, in ms. */
const PATIENCE = 10_000

/**
 * Looks up phone numbers. Resolves with undefined if there was no answer: accept the number then. A known number is
 * cached while the screen is mounted; any other is looked up again.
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
