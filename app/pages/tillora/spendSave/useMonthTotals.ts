import { useRef, useState } from 'react'
import { type HistoryQuery, queryAmountSummary, type Totals } from './service'

export type MonthTotals = ReturnType<typeof useMonthTotals>

const keyOf = ({ startTime, transactionType }: HistoryQuery) => `${startTime} ${transactionType}`

/** The totals of a history's months. Headers are recycled, so the page keeps them: each month is asked for once. */
export function useMonthTotals() {
  const [known, setKnown] = useState<Record<string, Totals>>({})
  const asked = useRef(new Set<string>())
  return {
    /** Nothing until the reply has come; an empty record when it failed. */
    of: (query: HistoryQuery): Totals | undefined => known[keyOf(query)],
    ask(query: HistoryQuery) {
      const key = keyOf(query)
      const round = asked.current
      if (round.has(key)) return
      round.add(key)
      const keep = (totals: Totals = {}) =>
        round === asked.current && setKnown(before => ({ ...before, [key]: totals }))
      queryAmountSummary(query).then(
        ({ data }) => keep(data),
        () => keep(),
      )
    },
    forget() {
      asked.current = new Set()
      setKnown({})
    },
  }
}
