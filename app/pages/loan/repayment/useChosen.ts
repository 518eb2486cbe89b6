import { useState } from 'react'

/**
 * The amount that the member has selected to pay. It is reset when the debt `owed` changes, for example after a
 * payment.
 */
export function useChosen<Choice>(owed: number | string | undefined) {
  const [chosen, setChosen] = useState<{ choice: Choice; owed?: number | string }>()
  return [
    chosen && chosen.owed === owed ? chosen.choice : undefined,
    (choice: Choice) => setChosen({ choice, owed }),
  ] as const
}
