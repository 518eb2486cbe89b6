/*
 * Shows one month of daily earnings as a grid or a bar chart and lets the user step between
 * months. The month and the selected day are local state, and the month shown drives the request
 * made through usePeriod. The grid is built from whatever figures are present, even none, while
 * the chart goes through WhenRead. A press in either style ends in the same handler, which updates
 * the selection and tells the parent.
 */
import { VerticalBarChart, WhenRead } from 'app/components'
import { PeriodGrid, PeriodHeader, usePeriod } from 'app/components/periods'
import dayjs from 'dayjs'
import { Flex, px, Text, TextLink } from 'design-kit'
import { useState } from 'react'
import { FIRST_YEAR, firstOfMonth, startDateOf, TypeStyle } from '../model'
import { getMonthlyIncome } from '../service'
import { dayCellsOf } from './cells'
import { type CalendarProps, EarningsStartNote } from './parts'

const WEEKDAYS = ['Sun.', 'Mon.', 'Tue.', 'Wed.', 'Thu.', 'Fri.', 'Sat.']

/** The days of one month. It reports the start of the chosen day, and "" after a change of month. */
export function Calendar({ typeStyle, itemClick, yearParam, monthParam }: CalendarProps<Date | ''>) {
  // Fixed when the view mounts, so the month limit and the grid keep agreeing on the date even if
  // midnight passes.
  const [today] = useState(() => dayjs())
  const [start] = useState(() => startDateOf(yearParam, monthParam))
  const [month, setMonth] = useState(start.startOf('month'))
  // This first selection is not reported through itemClick; the parent hears of later presses and
  // changes of month.
  const [selectedDay, setSelectedDay] = useState<number | undefined>(start.date())
  // dayjs counts months from 0, so March is 2 there and 3 in the request.
  const shown = { year: month.year(), month: month.month() + 1 }
  const days = usePeriod(
    shown,
    () => getMonthlyIncome(shown),
    ({ day, dailyIncome }) => [day, dailyIncome],
  )
  const isChart = typeStyle === TypeStyle.Chart
  // Blocks stepping back: true in January of FIRST_YEAR or earlier, comparing whole months.
  const isDateQueryEndLimit = !month.isAfter(firstOfMonth(FIRST_YEAR, 1), 'month')
  // Blocks stepping forward once the current month is shown, so no future month can be reached
  // from it.
  const isDateQueryStartLimit = !month.isBefore(today, 'month')

  // The month is held as its first day at midnight, and date() returns a copy, so the state itself
  // is not altered.
  function choose(day: number) {
    setSelectedDay(day)
    itemClick(month.date(day).toDate())
  }

  // A day number belongs to its month, and 31 may not exist in the next one, so the selection is
  // dropped.
  function changeMonth(step: number) {
    setMonth(month.add(step, 'month'))
    setSelectedDay(undefined)
    itemClick('')
  }

  return (
    <>
      <PeriodHeader canGoBack={!isDateQueryEndLimit} canGoOn={!isDateQueryStartLimit} onStep={changeMonth}>
        {isChart && selectedDay ? month.date(selectedDay).format('MMM DD, YYYY') : month.format('MMM. YYYY')}
      </PeriodHeader>
      {isChart ? (
        <WhenRead load={days}>
          {points => <VerticalBarChart data={points} onSelectCallBack={point => choose(point?.day ?? 1)} />}
        </WhenRead>
      ) : (
        <>
          <Flex style={{ height: px(44), marginHorizontal: px(6) }}>
            {WEEKDAYS.map(name => (
              <Text key={name} variant="fontT2" color="colorTextMain" textAlign="center" flex={1}>
                {name}
              </Text>
            ))}
          </Flex>
          <PeriodGrid isDays columns={7} cells={dayCellsOf(month, today, days.data, selectedDay, choose)} />
          {days.hasFailed && (
            <TextLink
              accessibilityRole="button"
              variant="fontT2"
              color="colorPrimary"
              textAlign="center"
              padding="spacingX4"
              onPress={days.reload}
            >
              Loading failed. Tap to retry
            </TextLink>
          )}
        </>
      )}
      <EarningsStartNote />
    </>
  )
}
