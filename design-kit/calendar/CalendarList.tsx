/*
 * Shows a long run of months in a scrolling list without drawing them all. The hook makes one row
 * for each month and flags those near the visible ones; the list draws a flagged row as a full
 * calendar and any other as a grey box of the same size. Scrolling reports the rows in view, which
 * moves the flags and so swaps boxes for calendars. The day names stand once above the list.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useCallback, useState } from 'react'
import { FlatList, type ListViewToken } from 'react-native'
import { deviceWidth, px } from '../helpers'
import { Box, Text } from '../primitives'
import { Calendar, type CalendarProps } from './Calendar'
import { WeekDays } from './CalendarHeader'
import { CALENDAR_HEIGHT } from './constants'
import { dateFormat } from './dates'

export type CalendarListProps = CalendarProps & {
  /** The months before and after the starting one. */
  pastScrollRange?: number
  futureScrollRange?: number
  horizontal?: boolean
  calendarWidth?: number
  calendarHeight?: number
}

/**
 * A month counts as visible once a tenth of it shows. The object lives outside the component
 * because the list does not support a changing configuration.
 */
const VISIBLE = { itemVisiblePercentThreshold: 10 }

/** The months of the list, of which only the visible ones and their neighbours are drawn. */
export function useCalendarList(current: Dayjs | undefined, past: number, future: number) {
  // State without a setter: a later `current` does not shift the rows under the user.
  const [start] = useState(() => current ?? dayjs())
  // With 12 past months this flags rows 11 to 13, the starting month and its neighbours.
  const [visible, setVisible] = useState({ first: past, last: past || 1 })
  // The list throws if this handler changes after the first render.
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ListViewToken[] }) => {
    const places = viewableItems.flatMap(({ index }) => index ?? [])
    // An empty report is ignored, so the last known range stays drawn.
    if (places.length) setVisible({ first: Math.min(...places), last: Math.max(...places) })
  }, [])

  // Row `past` is the starting month. With 12 and 12 there are 24 rows, from 12 months before it
  // to 11 after. Each date is counted from `start`, so a 31st that is cut short in February is
  // back in March.
  const rows = Array.from({ length: past + future }, (_, index) => ({
    date: start.add(index - past, 'month'),
    isShowDate: index >= visible.first - 1 && index <= visible.last + 1,
  }))
  return { rows, onViewableItemsChanged }
}

export function CalendarList({
  current,
  pastScrollRange = 12,
  futureScrollRange = 12,
  horizontal = false,
  calendarWidth = deviceWidth,
  calendarHeight = CALENDAR_HEIGHT,
  dayNamesStyle,
  ...calendarProps
}: CalendarListProps) {
  const { rows, onViewableItemsChanged } = useCalendarList(current, pastScrollRange, futureScrollRange)
  // The list computes offsets from this length instead of measuring, so each row must really have
  // it. A `style` from the caller replaces the calendar's size and has to keep to it.
  const length = horizontal ? calendarWidth : calendarHeight
  return (
    <Box flex={1}>
      <Box style={{ paddingHorizontal: px(12) }}>
        <WeekDays firstDay={calendarProps.firstDay} dayNamesStyle={dayNamesStyle} />
      </Box>
      <FlatList
        data={rows}
        keyExtractor={({ date }) => dateFormat(date)}
        renderItem={({ item: { date, isShowDate } }) =>
          isShowDate ? (
            <Calendar
              showWeek={false}
              hideExtraDays
              style={{ height: calendarHeight, width: calendarWidth }}
              {...calendarProps}
              current={date}
            />
          ) : (
            <Placeholder date={date} height={calendarHeight} width={calendarWidth} />
          )
        }
        getItemLayout={(_, index) => ({ length, offset: length * index, index })}
        initialScrollIndex={Math.max(0, Math.min(pastScrollRange, rows.length - 1))}
        horizontal={horizontal}
        pagingEnabled={horizontal}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        viewabilityConfig={VISIBLE}
        onViewableItemsChanged={onViewableItemsChanged}
      />
    </Box>
  )
}

function Placeholder({ date, height, width }: { date: Dayjs; height: number; width: number }) {
  return (
    <Box backgroundColor="colorTextDisable" alignItems="center" justifyContent="center" style={{ height, width }}>
      <Text variant="fontT3" color="gray500">
        {dateFormat(date)}
      </Text>
    </Box>
  )
}
