import { withReadLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { getInsuredList } from '../service'
import type { Insured } from '../types'

/** The member's insured persons, read when their sheet is first opened. It opens after a failure too. */
export function useInsuredPersons() {
  const { run } = useOneAtATime()
  const [persons, setPersons] = useState<Insured[]>([])
  const [sheet, setSheet] = useState({ isShown: false, openings: 0 })

  const read = () => getInsuredList().then(({ data }) => data?.length && setPersons(data), toastFailure)

  return {
    persons,
    ...sheet,
    refresh: () => void read(),
    show: () =>
      void run(async () => {
        if (persons.length === 0) await withReadLoading(read)
        setSheet({ isShown: true, openings: sheet.openings + 1 })
      }),
    hide: () => setSheet(shown => ({ ...shown, isShown: false })),
  }
}
