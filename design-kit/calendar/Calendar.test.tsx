/*
 * Runs the calendars through the rendered page: the tests press days by their accessibility labels
 * and read back which cells are marked as selected. They cover a single day, a period whose marks
 * its owner feeds back, the scrolling list, and the popup for a day of every month. All depend on
 * the frozen date set before each test, since the calendar takes today as its earliest day.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import dayjs from 'dayjs'
import { Calendar, type CalendarProps, type Marks, SingleCalendar } from 'design-kit'
import { useState } from 'react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

// Months count from 0 here, so this is 5 March 2025, 15:00 local time. Only `Date` is faked;
// timers stay real, so asynchronous rendering is not held up.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2025, 2, 5, 15), toFake: ['Date'] }))
afterEach(() => void vi.useRealTimers())

/**
 * Throws unless exactly one element has the label, so a test that presses by date must show that
 * date once.
 */
const day = (label: string) => screen.getByLabelText(label)
const press = (...labels: string[]) => {
  for (const label of labels) fireEvent.click(day(label))
}
/**
 * Searches the whole document, in document order, so it finds the cells of each calendar on the
 * page.
 */
const selectedCells = () => [...document.querySelectorAll('[aria-selected=true]')]
const selected = () => selectedCells().map(cell => cell.getAttribute('aria-label'))

test('a press selects one day, and hands it over with its marks', () => {
  const onDayPress = vi.fn()
  renderInKit(<Calendar onDayPress={onDayPress} />)
  // 4 March lies before today and is disabled, so three presses make two calls.
  press('4 March 2025', '5 March 2025', '12 March 2025')
  expect(onDayPress).toHaveBeenCalledTimes(2)
  expect(onDayPress).toHaveBeenLastCalledWith(
    { year: 2025, month: 3, day: 12, timestamp: new Date(2025, 2, 12).getTime(), dateString: '2025-03-12' },
    { '2025-03-12': { selected: true } },
  )
  expect(selected()).toEqual(['12 March 2025'])

  // A day of the next month first turns the page, and the new month drops the marks of that press.
  // Only the second press, made within April, leaves the day selected.
  press('2 April 2025')
  expect(screen.getByText('April 2025')).toBeTruthy()
  expect(selected()).toEqual([])
  press('2 April 2025')
  expect(selected()).toEqual(['2 April 2025'])
})

test('a press does what the owner asks for at that moment, and keeps to the limits of that moment', () => {
  const [first, second] = [vi.fn(), vi.fn()]
  const { rerender } = renderInKit(<Calendar onDayPress={first} />)
  rerender(<Calendar onDayPress={second} maxDate="2025-03-20" />)
  // 10 March reaches the newer handler, and 21 March lies past the new limit and reaches neither.
  press('10 March 2025', '21 March 2025')
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1])
})

test('a period, fed back by its owner with elements under its days', () => {
  function Trip(props: CalendarProps) {
    const [marks, setMarks] = useState<Marks>({})
    const markedDates = Object.fromEntries(
      Object.entries(marks).map(([date, marking]) => [
        date,
        marking.endingDay ? { ...marking, extra: <b>End</b> } : marking,
      ]),
    )
    return <Calendar {...props} markedDates={markedDates} onDayPress={(_, next) => setMarks(next)} />
  }
  renderInKit(<Trip markingType="period" />)
  // The later day is pressed first, and the period still runs from the 10th to the 12th. The next
  // press, on the 20th, starts a new one.
  press('12 March 2025', '10 March 2025')
  expect(selected()).toEqual(['10 March 2025', '11 March 2025', '12 March 2025'])
  expect(screen.getByText('End')).toBeTruthy()
  press('20 March 2025')
  expect(selected()).toEqual(['20 March 2025'])
})

test('a list shows the starting month and its neighbours, each with its own days', async () => {
  await act(async () => void renderInKit(<Calendar.List current={dayjs('2025-03-05')} firstDay={1} />))
  const titles = screen.getAllByText(/^\w+ 20\d\d$/).map(title => title.textContent)
  expect(titles).toContain('March 2025')
  expect(titles.length).toBeLessThanOrEqual(3)
  // One "Mon" and one "Sun" show that the names are drawn once for the whole list, and their order
  // shows that the week starts on Monday.
  expect(screen.getAllByText(/^(Mon|Sun)$/).map(name => name.textContent)).toEqual(['Mon', 'Sun'])
})

test('a day of every month, in a popup that confirms', () => {
  const [onDayPress, onConfirm] = [vi.fn(), vi.fn()]
  renderInKit(
    <>
      <SingleCalendar date={15} />
      <Calendar.Popup visible showConfirm calendarProps={{ date: 31, onDayPress }} onConfirm={onConfirm} />
    </>,
  )
  const chosen = () => selectedCells().map(cell => cell.textContent)
  expect(chosen()).toEqual(['15', '31'])
  // Both calendars have a cell "1"; the last one belongs to the popup, which comes second. The
  // first calendar must keep its 15.
  fireEvent.click(screen.getAllByText('1').at(-1) as HTMLElement)
  fireEvent.click(screen.getByRole('button', { name: 'Confirm' }))
  expect(chosen()).toEqual(['15', '1'])
  expect([onDayPress.mock.calls, onConfirm.mock.calls.length]).toEqual([[[1]], 1])
})
