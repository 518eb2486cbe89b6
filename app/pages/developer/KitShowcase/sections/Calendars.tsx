/*
 * Shows the calendars of the kit with marks that lie in the month after the current one. The dates
 * are worked out once, when the module loads, and the period calendar then keeps its own marks in
 * state. The popup is opened by a button and closed both by confirming and by its close callback.
 */
import dayjs from 'dayjs'
import { Box, Button, Calendar, type Marks, SingleCalendar, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Starting from the first of the month keeps the days asked of dateOf within the same month.
 */
const nextMonth = dayjs().add(1, 'month').startOf('month')
const dateOf = (day: number) => nextMonth.date(day).format('YYYY-MM-DD')
/**
 * Marks the inner days 9 to 12 as plain selected; the two lines below add day 8 as the start and
 * day 13 as the end, which gives one period of six days.
 */
const holiday: Marks = Object.fromEntries([9, 10, 11, 12].map(day => [dateOf(day), { selected: true }]))
holiday[dateOf(8)] = { selected: true, startingDay: true }
holiday[dateOf(13)] = { selected: true, endingDay: true }
const dotted = dateOf(4)

export function Calendars() {
  const { colors } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  // Each press replaces the marks with those the calendar hands back, so the holiday is only the
  // starting value.
  const [period, setPeriod] = useState(holiday)
  const close = () => setIsOpen(false)
  return (
    <>
      <Specimen title="Calendar: one day, with a dot" isWide>
        <Calendar current={nextMonth} markedDates={{ [dotted]: { dotColor: colors.colorError } }} markingType="dot" />
      </Specimen>
      <Specimen title="Calendar: a period" isWide>
        <Calendar
          current={nextMonth}
          markingType="period"
          markedDates={period}
          onDayPress={(_, marks) => setPeriod(marks)}
        />
      </Specimen>
      <Specimen title="Calendar.List" isWide>
        <Box height={420}>
          <Calendar.List markingType="dot" />
        </Box>
      </Specimen>
      <Specimen title="Calendar.Popup" inRow>
        <Button size="large" type="secondary" title="Choose a day" onPress={() => setIsOpen(true)} />
      </Specimen>
      <Specimen title="SingleCalendar: a day of the month" isWide>
        <SingleCalendar date={15} />
      </Specimen>
      <Calendar.Popup
        visible={isOpen}
        showConfirm
        onConfirm={close}
        popupProps={{ title: 'First payment', onClose: close }}
      />
    </>
  )
}
