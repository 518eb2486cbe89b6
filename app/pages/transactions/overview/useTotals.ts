import { useEffect, useEffectEvent, useState } from 'react'
import { readTotals, type Totals } from './model'
import { getTotalOverview } from './service'

/** The last month of the chart. A new record asks anew, also for the same month. */
export interface ChartEnd {
  month: string
}

/**
 * The months up to the chart's end, and what there is to say about them; nothing before the first answer. They stay the
 * same while the user goes from month to month on the chart, and an answer that comes after such a step is dropped: the
 * chart would jump away from the month that is shown.
 */
export function useTotals(end: ChartEnd, shownMonth: string): Totals | undefined {
  const [totals, setTotals] = useState<Totals>()
  const take = useEffectEvent((next: Totals | undefined) => {
    if (!totals || (next && end.month === shownMonth)) setTotals(next ?? { months: [] })
  })
  useEffect(() => {
    let isWanted = true
    getTotalOverview({ selectDate: end.month }).then(
      ({ data }) => isWanted && take(data ? readTotals(data) : undefined),
      () => isWanted && take(undefined),
    )
    return () => {
      isWanted = false
    }
  }, [end])
  return totals
}
