import { useOnComeBack } from 'app/bridge'
import { toastFailure } from 'app/request'
import { useRef, useState } from 'react'
import { type HistoryQuery, queryAmountSummary, type Totals } from './service'

export type MonthTotals = ReturnType<typeof useMonthTotals>

const keyOf = ({ startTime, transactionType }: HistoryQuery) => `${startTime} ${transactionType}`

/** The totals of a history's months. Headers are recycled, so the page keeps them: each is read once, and on a return. */
export function useMonthTotals() {
  const [known, setKnown] = useState<Record<string, Totals>>({})
  const asked = useRef(new Map<string, HistoryQuery>())

  async function read(query: HistoryQuery) {
    const round = asked.current
    const key = keyOf(query)
    const { data = {} } = await queryAmountSummary(query)
    if (round === asked.current) setKnown(before => ({ ...before, [key]: data }))
  }
  useOnComeBack(() => {
    // A slow answer from before does not count any more; what was read stays when this fails.
    asked.current = new Map(asked.current)
    for (const query of asked.current.values()) read(query).catch(() => {})
  })

  return {
    /** Nothing until they were read. */
    of: (query: HistoryQuery): Totals | undefined => known[keyOf(query)],
    ask(query: HistoryQuery) {
      const key = keyOf(query)
      const round = asked.current
      if (round.has(key)) return
      round.set(key, query)
      read(query).catch(error => {
        // They are asked for again when their header is next drawn.
        round.delete(key)
        toastFailure(error)
      })
    },
    forget() {
      asked.current = new Map()
      setKnown({})
    },
  }
}
