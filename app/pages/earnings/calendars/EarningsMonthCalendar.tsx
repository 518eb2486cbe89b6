/*
 * Shows a year's earnings by month and lets the user step between years. The year in state is the
 * key of the request, and loaded points may set a first selection through a callback. Presses,
 * year changes and that callback all use one function, so the highlighted month and the value
 * reported to the parent change together.
 */
import { type ChartPoint, monthAbbreviations, PeriodHeader, usePeriod } from 'app/components/periods'
import dayjs from 'dayjs'
import { useState } from 'react'
import { FIRST_YEAR, firstOfMonth, TypeStyle } from '../model'
import { getIncomeCalendarMonth } from '../service'
import { cellOf } from './cells'
import { type CalendarProps, EarningsStartNote, GridOrChart } from './parts'

/** The months of one year. It reports "20243" for March 2024, and "" when no month is chosen. */
export function EarningsMonthCalendar({ typeStyle, itemClick, yearParam, monthParam }: CalendarProps<string>) {
  const now = dayjs()
  const [year, setYear] = useState(yearParam ?? now.year())
  const [selected, setSelected] = useState<number | undefined>(monthParam ?? now.month() + 1)

  // The month is not padded, so December 2024 gives "202412". Undefined clears the highlight.
  function choose(month: number | undefined) {
    setSelected(month)
    itemClick(month ? `${year}${month}` : '')
  }

  // Here a point's day holds a month number. In the current year the last point wins, so points 1
  // to 5 select May; an earlier year or an empty list selects nothing.
  function chooseFirst(points: ChartPoint[]) {
    // The month that the view was opened with stays selected in every year.
    if (!monthParam) choose(year === now.year() ? points.at(-1)?.day : undefined)
  }

  // Clears the choice along with the year, so a month of the old year is not left highlighted.
  function changeYear(step: number) {
    choose(undefined)
    setYear(year + step)
  }

  const months = usePeriod(
    year,
    () => getIncomeCalendarMonth(year),
    ({ month, monthIncome }) => [month, monthIncome],
    chooseFirst,
  )

  return (
    <>
      <PeriodHeader canGoBack={year > FIRST_YEAR} canGoOn={year < now.year()} onStep={changeYear}>
        {typeStyle === TypeStyle.Chart ? firstOfMonth(year, selected ?? 1).format('MMM, YYYY') : year}
      </PeriodHeader>
      <GridOrChart
        load={months}
        typeStyle={typeStyle}
        columns={4}
        cellOf={({ day, dailyIncome }) => ({
          ...cellOf(dailyIncome, day === selected),
          title: monthAbbreviations[day - 1],
          onPress: () => choose(day),
        })}
        onSelectCallBack={point => choose(point?.day ?? 1)}
      />
      <EarningsStartNote />
    </>
  )
}
