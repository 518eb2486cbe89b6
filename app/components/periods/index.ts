export {
  type ChartPoint,
  COMPACT_FROM,
  compactAmount,
  type MinorUnits,
  magnified,
  monthAbbreviations,
  NOT_YET,
  numberOf,
} from './model'
export { type PeriodCell, PeriodGrid } from './PeriodGrid'
export { PeriodHeader } from './PeriodHeader'
export { usePeriod } from './usePeriod'
