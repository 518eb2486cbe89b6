import { isVerdict } from 'app/request'
import { useState } from 'react'
import { queryPhoneNumValid } from '../../api/applicationService'

/** Whether a mobile network knows the number. */
export const verifyPhoneWithApi = async (number: string) => !!(await queryPhoneNumValid(number)).data

/**
 * Looks phone numbers up: nothing comes when the question had no answer, which says nothing against a number. An answer
 * lasts as long as the screen; without one the next call asks again.
 */
export function useNumberLookUp() {
  const [answers] = useState(() => new Map<string, Promise<boolean | undefined>>())
  return (number: string) => {
    const answer =
      answers.get(number) ?? verifyPhoneWithApi(number).catch(error => (isVerdict(error) ? false : undefined))
    answers.set(number, answer)
    void answer.then(isKnown => isKnown === undefined && answers.delete(number))
    return answer
  }
}
