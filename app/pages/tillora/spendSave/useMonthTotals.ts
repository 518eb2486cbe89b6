import { useOnComeBack } from 'app/bridge'
import { useRef, useState } from 'react'
import { type HistoryQuery, queryAmountSummary, type Totals } from './service'

export type MonthTotals = ReturnType<typeof useMonthTotals>

const keyOf = ({ startTime, transactionType }: HistoryQuery) => `${startTime} ${transactionType}`

/** The totals of a history's months. The list recycles their headers, so the page keeps what these have asked for. */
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

  /** Reads them all again; what was read stays when that fails. A slow answer from before does not count any more. */
  async function readAll() {
    const queries = [...asked.current.values()]
    asked.current = new Map()
    await Promise.all(queries.map(ask))
  }
  useOnComeBack(() => readAll().catch(() => {}))

  /** `of` gives nothing until they were read. */
  return { of: (query: HistoryQuery): Totals | undefined => known[keyOf(query)], ask, readAll }
}
