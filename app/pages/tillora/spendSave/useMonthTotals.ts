import { useOnComeBack } from 'app/bridge'
import { useRef, useState } from 'react'
import { type HistoryQuery, queryAmountSummary, type Totals } from './service'

export type MonthTotals = ReturnType<typeof useMonthTotals>

const keyOf = ({ startTime, transactionType }: HistoryQuery) => `${startTime} ${transactionType}`

/** The totals of each month of a history. They are stored in the page, because the list recycles the month headers. */
export function useMonthTotals() {
  const [known, setKnown] = useState<Record<string, Totals>>({})
  const asked = useRef(new Map<string, HistoryQuery>())

  async function ask(query: HistoryQuery) {
    const round = asked.current
    const key = keyOf(query)
    round.set(key, query)
    const { data = {} } = await queryAmountSummary(query)
    if (round === asked.current) setKnown(before => ({ ...before, [key]: data }))
  }

  /** Reloads all of them. If that fails, the old ones stay. Ignores a late answer to an earlier request. */
  async function readAll() {
    const queries = [...asked.current.values()]
    asked.current = new Map()
    await Promise.all(queries.map(ask))
  }
  useOnComeBack(() => readAll().catch(() => {}))

  /** `of` returns undefined until the totals have loaded. */
  return { of: (query: HistoryQuery): Totals | undefined => known[keyOf(query)], ask, readAll }
}
