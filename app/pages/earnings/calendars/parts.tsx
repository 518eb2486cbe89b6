/*
 * Holds what the calendars share: their props, the note under them and the switch between grid and
 * chart. The year and month views pass their load and a function that makes cells, and the switch
 * draws the loaded points in the chosen style.
 */
import { VerticalBarChart, type VerticalBarChartProps, WhenRead } from 'app/components'
import { type ChartPoint, type PeriodCell, PeriodGrid } from 'app/components/periods'
import type { Load } from 'app/request'
import { Box, px, Text } from 'design-kit'
import { TypeStyle } from '../model'

/**
 * Chosen is the type of the reported value, which differs by view: a date, a string or a year
 * number.
 */
export interface CalendarProps<Chosen> {
  typeStyle: TypeStyle
  itemClick: (chosen: Chosen) => void
  /** The initial year and month; the month counts from 1. */
  yearParam?: number
  monthParam?: number
}

/**
 * The date is plain text and does not follow FIRST_YEAR, so change both together.
 */
export const EarningsStartNote = () => (
  <Text variant="fontT1" color="colorTextDisable" textAlign="center" style={{ marginTop: px(6) }}>
    Earnings view only displays data starting from January 2024
  </Text>
)

interface GridOrChartProps extends Pick<VerticalBarChartProps, 'onSelectCallBack'> {
  load: Load<ChartPoint[]>
  typeStyle: TypeStyle
  columns: number
  /**
   * Passed straight to map, so it also receives the index as a second argument; a function with an
   * optional second parameter would pick that up.
   */
  cellOf: (point: ChartPoint) => PeriodCell
}

/** Months or years, in the chosen style. */
export function GridOrChart({ load, typeStyle, columns, cellOf, onSelectCallBack }: GridOrChartProps) {
  return (
    <WhenRead load={load}>
      {points =>
        typeStyle === TypeStyle.Chart ? (
          <VerticalBarChart data={points} type={2} onSelectCallBack={onSelectCallBack} />
        ) : (
          <Box marginTop="spacingX6">
            <PeriodGrid columns={columns} cells={points.map(cellOf)} />
          </Box>
        )
      }
    </WhenRead>
  )
}
