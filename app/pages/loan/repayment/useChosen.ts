import { useState } from 'react'

/** What the member has chosen to pay of a debt. Once that has changed, as after a payment, there is no choice any more. */
export function useChosen<Choice>(owed: number | string | undefined) {
  const [chosen, setChosen] = useState<{ choice: Choice; owed?: number | string }>()
  return [
    chosen && chosen.owed === owed ? chosen.choice : undefined,
    (choice: Choice) => setChosen({ choice, owed }),
  ] as const
}
