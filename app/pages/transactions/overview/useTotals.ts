import { dataOr, useLoad } from 'app/request'
import { useState } from 'react'
import { readTotals, type Totals } from './model'
import { getTotalOverview } from './service'

/** The last month of the chart. Each pick asks anew, also for the same month. */
interface ChartEnd {
  month: string
  picks: number
}

/**
 * The months up to the chart's end, and what there is to say about them; nothing before the first answer. They stay the
 * same while the user goes from month to month on the chart, and an answer that comes after such a step is dropped: the
 * chart would jump away from the month that is shown.
 */
export function useTotals(end: ChartEnd, shownMonth: string) {
  const [totals, setTotals] = useState<Totals>()
  const { hasFailed, reload } = useLoad(() => getTotalOverview({ selectDate: end.month }).then(dataOr({})), {
    key: end,
    keepsFresh: true,
    onData(overview) {
      if (!totals || end.month === shownMonth) setTotals(readTotals(overview))
    },
  })
  return { data: totals, hasFailed: !totals && hasFailed, reload }
}
