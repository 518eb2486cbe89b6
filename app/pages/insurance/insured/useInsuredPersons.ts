import { withReadLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { getInsuredList } from '../service'
import type { Insured } from '../types'

/** The member's insured persons. They load when their sheet first opens, which it does after a failure too. */
export function useInsuredPersons() {
  const { run } = useOneAtATime()
  const [persons, setPersons] = useState<Insured[]>([])
  const [sheet, setSheet] = useState({ isShown: false, openings: 0 })

  async function read() {
    const { data = [] } = await getInsuredList()
    if (data.length > 0) setPersons(data)
    return data
  }

  return {
    persons,
    ...sheet,
    refresh: () => void read().catch(() => {}),
    /** The member's own record. Rejects if there is none. */
    async own() {
      const [own] = persons.length > 0 ? persons : await read()
      if (!own) throw new Error('The member has no record')
      return own
    },
    show: () =>
      void run(async () => {
        if (persons.length === 0) await withReadLoading(read).catch(toastFailure)
        setSheet({ isShown: true, openings: sheet.openings + 1 })
      }),
    hide: () => setSheet(shown => ({ ...shown, isShown: false })),
  }
}
