import { type ResponseEnvelope, useLoad } from 'app/request'
import { ok_arr } from 'app/utils'
import { type ChartPoint, type MinorUnits, numberOf } from './model'

/**
 * The points of the shown period; empty until its own reply has arrived. The array stays the same until the next reply:
 * the chart relies on that. `read` returns an entry's name and figure.
 */
export function usePeriod<Entry>(
  period: unknown,
  ask: () => Promise<ResponseEnvelope<Entry[]>>,
  read: (entry: Entry) => [name: number | string | undefined, figure: MinorUnits],
  onData?: (points: ChartPoint[]) => void,
) {
  function pointOf(entry: Entry): ChartPoint[] {
    const [name, dailyIncome] = read(entry)
    const day = numberOf(name)
    return day ? [{ day, dailyIncome }] : []
  }
  const readPoints = async () =>
    ok_arr<Entry>(await ask(), 'data')
      .filter(Boolean)
      .flatMap(pointOf)
      .sort((one, other) => one.day - other.day)
  return useLoad(readPoints, { key: period, onData })
}
