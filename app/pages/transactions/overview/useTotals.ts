import { dataOr, useLoad } from 'app/request'
import { useState } from 'react'
import { readTotals, type Totals } from './model'
import { getTotalOverview } from './service'

/** The last month of the chart. Each selection loads again, even of the same month. */
interface ChartEnd {
  month: string
  picks: number
}

/**
 * The months up to the chart's end, with the texts about them; undefined until they have loaded. They do not change
 * while the user selects a month on the chart. An answer that arrives after that is ignored, because the chart would
 * jump away from the selected month.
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
