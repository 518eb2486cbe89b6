/*
 * Shows earnings by year, with their total above the grid or the selected year above the chart.
 * One request covers all years, so there is nothing to step through. Once points arrive, the
 * latest is selected and reported to the parent.
 */
import { numberOf, PeriodHeader, usePeriod } from 'app/components/periods'
import { accAdd, amountFmt } from 'app/utils'
import dayjs from 'dayjs'
import { Text } from 'design-kit'
import { useState } from 'react'
import { TypeStyle } from '../model'
import { getIncomeCalendarYear } from '../service'
import { yearCellOf } from './cells'
import { type CalendarProps, EarningsStartNote, GridOrChart } from './parts'

/** Every year that has earnings. */
export function EarningsYearCalendar({ typeStyle, itemClick }: CalendarProps<number>) {
  // Starts at the current year, so the chart header has a value before any point arrives.
  const [selected, setSelected] = useState(() => dayjs().year())

  function choose(year: number | undefined) {
    // An empty list or a chart callback without a point ends here, which leaves the earlier year
    // selected and the parent undisturbed.
    if (!year) return
    setSelected(year)
    itemClick(year)
  }

  // The key is constant because no state of this view alters the request.
  const years = usePeriod(
    'all',
    () => getIncomeCalendarYear(dayjs().year()),
    ({ year, yearIncome }) => [year, yearIncome],
    points => choose(points.at(-1)?.day),
  )
  // A figure without a number adds 0. The total stays undefined until data exists, whereas an
  // empty list gives 0.
  const total = years.data?.reduce((sum, point) => accAdd(sum, numberOf(point.dailyIncome) ?? 0), 0)

  return (
    <>
      <PeriodHeader>
        {typeStyle === TypeStyle.Chart ? (
          selected
        ) : (
          <>
            <Text variant="fontT3_M" color="colorTextMain">
              Total:
            </Text>{' '}
            {amountFmt(total) || '--'}
          </>
        )}
      </PeriodHeader>
      <GridOrChart
        load={years}
        typeStyle={typeStyle}
        columns={3}
        cellOf={({ day, dailyIncome }) => ({
          ...yearCellOf(dailyIncome, day === selected),
          title: String(day),
          onPress: () => choose(day),
        })}
        onSelectCallBack={point => choose(point?.day)}
      />
      <EarningsStartNote />
    </>
  )
}
