import { toastFailure } from 'app/request'
import { useRef, useState } from 'react'
import { type HistoryQuery, queryAmountSummary, type Totals } from './service'

export type MonthTotals = ReturnType<typeof useMonthTotals>

const keyOf = ({ startTime, transactionType }: HistoryQuery) => `${startTime} ${transactionType}`

/** The totals of a history's months. Headers are recycled, so the page keeps them: each month is read once. */
export function useMonthTotals() {
  const [known, setKnown] = useState<Record<string, Totals>>({})
  const asked = useRef(new Set<string>())
  return {
    /** Nothing until they were read. */
    of: (query: HistoryQuery): Totals | undefined => known[keyOf(query)],
    ask(query: HistoryQuery) {
      const key = keyOf(query)
      const round = asked.current
      if (round.has(key)) return
      round.add(key)
      queryAmountSummary(query).then(
        ({ data = {} }) => round === asked.current && setKnown(before => ({ ...before, [key]: data })),
        error => {
          // They are asked for again when their header is next drawn.
          round.delete(key)
          toastFailure(error)
        },
      )
    },
    forget() {
      asked.current = new Set()
      setKnown({})
    },
  }
}
